using System.Globalization;
using SkiaSharp;

namespace Vantor.Client;

/// <summary>The place of one worn piece, which lies there as its card: on the equipment page, in the hero's stats, and where a run lends such a card.</summary>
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

    /// <summary>Fills the places of one kind, and hides those that it doesn't have: of a season there is one piece, once the race is open.</summary>
    internal static void Fill(EquipmentSlot[] places, EquipmentType type, CardSettingOption option, Action<int> click, Action<long>? take = null)
    {
        var levels = util.GetUserSlotUnlockLevels(Table.Get<TableEquipmentSlotUnlockLvsSetting>().GetData((int)type)?.UnlockLevels ?? "") ?? [];
        bool isRaceOpen = Player.HasOpened(Define.ContentsUnlockType.MultiMode);
        for (int i = 0; i < places.Length; i++)
        {
            bool isThere = type != EquipmentType.Season || i == 0 && isRaceOpen;
            (places[i]._slot ?? places[i].Object).SetActive(isThere);
            if (places[i]._slot?.Find("Free") is { } free) foreach (var kind in free.Children) kind.SetActive(kind.Name == type.ToString());
            if (isThere) places[i].Show(i, Player.GetSlotUserEquipment(type, i), levels.ElementAtOrDefault(i), option, click, take);
        }
    }

    private void Show(int index, UserEquipment? piece, int unlockLevel, CardSettingOption option, Action<int> click, Action<long>? take)
    {
        _piece = piece;
        _lock.SetActive(Player.GetUserLevel() < unlockLevel);
        _lockLevelText.Text = StringHelper.GetStringFormat("아웃게임_컨텐츠해금_유저레벨", unlockLevel);
        _empty?.SetActive(piece == null && !_lock.ActiveSelf);
        _slot?.Find("Free")?.SetActive(piece == null && !_lock.ActiveSelf);
        _card.Object.SetActive(piece != null);
        if (piece != null) _card.SetEquipmentSkill(piece, index, option, onclickCard: click, onReceive: take);
        Object.Get<ClipPlayer>()?.Play("deal");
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

    /// <summary>Only a card that can be had offers itself.</summary>
    public void ShowTake(bool on) => _card.ShowReceive(on && _isOffered);

    public void OnClickHelp() { if (_piece != null) _ = ShowLarge(_piece); }

    private static async Task ShowLarge(UserEquipment piece) => (await UIManager.Instance.PushPopupAsync<CommonCardPopup>())?.Setup(piece, CardSettingOption.ContainCharacterStat, true);

    // ---- equipment is changed ----

    public void Init() => MarkAsTarget(null);

    /// <summary>A new piece can take this place; tells what that would change.</summary>
    public void MarkAsTarget(Wearing? wearing)
    {
        _targetEffect?.SetActive(wearing != null);
        if (wearing == null || _targetChange == null) return;
        int gain = wearing.Change(wearing.Piece?.GetEquipmentData()?.StatType is { } stat and not EquipmentBasicStatusType.ALL ? stat : EquipmentBasicStatusType.Attack);
        _targetChange.Text = gain.ToString("+0;-0;=", CultureInfo.InvariantCulture);
        _targetChange.Color = gain > 0 ? Theme.Of(World).Colors["better"] : gain < 0 ? Theme.Of(World).Colors["worse"] : SKColors.White;
    }

    /// <summary>Sparks for a piece that has come or gone.</summary>
    public void PlaySet(bool on) => (on ? _equipSetOnEffect : _equipSetOffEffect)?.Play();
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
        foreach (var o in (SceneObject?[])[_plus, _minus, _noChange]) o?.SetActive(o == form);
        if (text.Length > 0 && form?.Find(text)?.Get<Label>() is { } label) label.Text = value;
    }
}
