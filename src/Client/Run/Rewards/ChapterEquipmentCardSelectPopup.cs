namespace Vantor.Client;

/// <summary>The card of one worn piece joins the deck, as long as the run does not have it.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_EquipmentCardSelection_Popup")]
public sealed class ChapterEquipmentCardSelectPopup : UIBasePopup
{
    private Toggle[] _equipToggles = [];   // by the kind of equipment
    private EquipmentSlot[] _cardSlots = [];

    [NotCloned] private List<UserEquipment> _offered = [];
    private bool _isSkip = true;

    private static UserInfo Player => ClientGlobalData.Instance.UserInfo!;
    private static bool HasSeason => Player.GetUserLevel() >= Table.Get<TableContentsUnlockLevel>().GetUnlockLevel(Define.ContentsUnlockType.MultiMode);
    private EquipmentType Selected => (EquipmentType)Math.Max(0, Array.FindIndex(_equipToggles, toggle => toggle.IsOn));

    /// <param name="seqIds">the pieces whose cards can be had</param>
    public void Setup(List<long> seqIds)
    {
        _isSkip = true;
        _offered = [.. seqIds.Select(Player.GetEquipment).OfType<UserEquipment>()];
        _equipToggles[(int)EquipmentType.Season].Object.SetActive(HasSeason);
        int first = _offered.Count == 0 ? -1 : _offered.Min(piece => (int)piece.GetEquipmentType());
        for (int i = 0; i < _equipToggles.Length; i++) _equipToggles[i].SetSilently(i == first);
        SetEquipmentCardSlot();
    }

    public void OnChangeType(bool isOn) { if (isOn) SetEquipmentCardSlot(); }

    private void SetEquipmentCardSlot()
    {
        var type = Selected;
        var levels = util.GetUserSlotUnlockLevels(Table.Get<TableEquipmentSlotUnlockLvsSetting>().GetData((int)type)?.UnlockLevels ?? "") ?? [];
        var worn = Player.GetUserEquipmentSlots(type);
        for (int i = 0; i < _cardSlots.Length; i++)
        {
            bool isThere = type != EquipmentType.Season || i == 0 && HasSeason;
            _cardSlots[i].Object.SetActive(isThere);
            if (!isThere) continue;
            var piece = Array.Find(worn, slot => slot.Index == i) is { } slot ? Player.GetEquipment(slot.EquipmentSeqId) : null;
            _cardSlots[i].Show(i, piece, levels.ElementAtOrDefault(i), piece != null && _offered.Contains(piece), OnclickSkillCard, OnClickReceive);
            _cardSlots[i].Object.ScaleTo(System.Numerics.Vector2.One, .2f, Eases.OutBack);
        }
    }

    public void OnclickSkillCard(int index) { foreach (var (i, slot) in _cardSlots.Index()) slot.ShowTake(i == index); }

    public void OnClickReceive(long seqId)
    {
        _isSkip = false;
        // Refused, nothing was taken: closing passes the card over again.
        NetworkManager.Instance.Request("ingame/reward-equipment-card", new RewardEquipmentCard { SeqId = seqId }, () => _isSkip = true);
    }

    public override void Close()
    {
        if (_isSkip) UIManager.Instance.FindPopup<RewardListPopup>()?.RefreshReward(RewardTypes.EquipmentCard, true);
        base.Close();
    }
}

/// <summary>A place for a piece of equipment, with the card that the piece brings.</summary>
public sealed class EquipmentSlot : Component
{
    private CommonNormalCard _card = null!;
    private SceneObject _lock = null!, _helpBtn = null!, _receivedObj = null!, _empty = null!;
    private Label _lockLevelText = null!;
    [NotCloned] private UserEquipment? _piece;
    private bool _isOffered;

    public void Show(int index, UserEquipment? piece, int unlockLevel, bool isOffered, Action<int> click, Action<long> take)
    {
        bool isLocked = ClientGlobalData.Instance.UserInfo!.GetUserLevel() < unlockLevel;
        (_piece, _isOffered) = (piece, isOffered);
        _lock.SetActive(isLocked);
        _lockLevelText.Text = StringHelper.GetStringFormat("아웃게임_컨텐츠해금_유저레벨", unlockLevel);
        _empty.SetActive(piece == null && !isLocked);
        _card.Object.SetActive(piece != null);
        _helpBtn.SetActive(piece != null);
        _receivedObj.SetActive(piece != null && !isOffered && piece.GetSkillCardId() != "-1");
        if (piece != null) _card.SetEquipmentSkill(piece, index, CardSettingOption.ContainCharacterStat, onclickCard: click, onReceive: take);
        Box.Scale = new(.8f);
    }

    /// <summary>Only a card that can be had offers itself.</summary>
    public void ShowTake(bool on) => _card.ShowReceive(on && _isOffered);

    public void OnClickHelp() { if (_piece != null) _ = ShowLarge(_piece); }

    private static async Task ShowLarge(UserEquipment piece) => (await UIManager.Instance.PushPopupAsync<CommonCardPopup>())?.Setup(piece, CardSettingOption.ContainCharacterStat, true);
}
