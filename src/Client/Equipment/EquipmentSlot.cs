using System.Globalization;
using SkiaSharp;

namespace Vantor.Client;

/// <summary>
/// The place of one worn piece, which lies there as its card: on the equipment page, in the hero's stats,
/// and where a run lends such a card.
/// </summary>
public sealed class EquipmentSlot : Component
{
    private CommonNormalCard _card = null!;
    private SceneObject? _slot, _empty, _helpBtn, _receivedObj, _targetEffect;
    private Label _lockLevelText = null!;
    private Label? _targetChange;
    private Particles? _equipSetOnEffect, _equipSetOffEffect, _equpUnlockEffect;
    [NotCloned] private UserEquipment? _piece;
    private bool _isOffered;

    public SceneObject _lock = null!;

    /// <summary>
    /// Fills the places of one kind, and hides those that it doesn't have: of a season there is one piece, once the race is open.
    /// </summary>
    internal static void Fill(
        EquipmentSlot[] places, EquipmentType type, CardSettingOption option, Action<int> click, Action<long>? take = null)
    {
        var cell = Table.Get<TableEquipmentSlotUnlockLvsSetting>().GetData((int)type)?.UnlockLevels;
        var levels = util.GetUserSlotUnlockLevels(cell ?? "") ?? [];
        bool isRaceOpen = Player.HasOpened(Define.ContentsUnlockType.MultiMode);

        foreach (var (i, place) in places.Index())
        {
            bool isOfSeason = type == EquipmentType.Season;
            bool isThere = !isOfSeason || (i == 0 && isRaceOpen);
            (place._slot ?? place.Object).SetActive(isThere);
            if (!isThere) continue;

            // A free place shows a picture of what belongs there.
            var pictures = place._slot?.Find("Free")?.Children ?? [];
            foreach (var picture in pictures) picture.SetActive(picture.Name == type.ToString());
            place.Show(i, Player.GetSlotUserEquipment(type, i), levels.ElementAtOrDefault(i), option, click, take);
        }
    }

    private void Show(
        int index, UserEquipment? piece, int unlockLevel, CardSettingOption option, Action<int> click, Action<long>? take)
    {
        bool isOther = piece?.Seq != _piece?.Seq;
        _piece = piece;
        bool isLocked = Player.GetUserLevel() < unlockLevel;
        _lock.SetActive(isLocked);
        _lockLevelText.Text = StringHelper.GetStringFormat("아웃게임_컨텐츠해금_유저레벨", unlockLevel);
        _empty?.SetActive(piece == null && !isLocked);
        _slot?.Find("Free")?.SetActive(piece == null && !isLocked);
        _card.Object.SetActive(piece != null);
        if (piece != null) _card.SetEquipmentSkill(piece, index, option, onclickCard: click, onReceive: take);
        if (isOther) Object.Get<ClipPlayer>()?.Play("deal");
    }

    // ---- a run lends the card ----

    /// <param name="offered">the pieces whose cards can be had</param>
    public void Offer(List<UserEquipment> offered)
    {
        _isOffered = _piece != null && offered.Contains(_piece);
        _helpBtn?.SetActive(_piece != null);
        _receivedObj?.SetActive(_piece != null && !_isOffered && _piece.GetSkillCardId() != "-1");
    }

    /// <summary>The piece whose card can be had here.</summary>
    public UserEquipment? Offered => _isOffered ? _piece : null;

    /// <summary>Shows or hides the button that takes the card, where it can be had.</summary>
    public void ShowTake(bool on) => _card.ShowReceive(on && _isOffered);

    public void OnClickHelp()
    {
        if (_piece != null) _ = ShowLarge(_piece);
    }

    private static async Task ShowLarge(UserEquipment piece)
    {
        var popup = await UIManager.Instance.PushPopupAsync<CommonCardPopup>();
        popup?.Setup(piece, CardSettingOption.ContainCharacterStat, isSymbol: true);
    }

    // ---- equipment is changed ----

    public void Init() => MarkAsTarget(null);

    /// <summary>A new piece can take this place; tells what that would change.</summary>
    public void MarkAsTarget(Wearing? wearing)
    {
        _targetEffect?.SetActive(wearing != null);
        if (wearing == null || _targetChange == null) return;

        int gain = wearing.OwnChange;
        _targetChange.Text = gain.ToString("+0;-0;=", CultureInfo.InvariantCulture);
        _targetChange.Color = gain switch
        {
            > 0 => Theme.Of(World).Colors["better"],
            < 0 => Theme.Of(World).Colors["worse"],
            _ => SKColors.White,
        };
    }

    /// <summary>Sparks for a piece that has come or gone.</summary>
    public void PlaySet(bool on)
    {
        var sparks = on ? _equipSetOnEffect : _equipSetOffEffect;
        sparks?.Play();
    }

    public void PlayUnlock() => _equpUnlockEffect?.Play();
}

/// <summary>What a change of equipment did to one stat.</summary>
public sealed class StatChangeEffect : IOwnedData
{
    public SceneObject? _plus { get; set; }
    public SceneObject? _minus { get; set; }
    public SceneObject? _noChange { get; set; }

    public void SetPlus(string statValue) => Show(_plus, "Text_PlusStat", statValue);
    public void SetMinus(string statValue) => Show(_minus, "Text_MinusStat", statValue);
    public void SetNoChange() => Show(_noChange);

    /// <summary>One of the three, or none.</summary>
    public void Show(SceneObject? form, string text = "", string value = "")
    {
        _plus?.SetActive(form == _plus);
        _minus?.SetActive(form == _minus);
        _noChange?.SetActive(form == _noChange);
        if (text.Length > 0 && form?.Find(text)?.Get<Label>() is { } label) label.Text = value;
    }
}
