namespace Vantor.Client;

/// <summary>The card of one worn piece joins the deck, as long as the run does not have it.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_EquipmentCardSelection_Popup")]
public sealed class ChapterEquipmentCardSelectPopup : UIBasePopup
{
    private Toggle[] _equipToggles = [];   // by the kind of equipment
    private EquipmentSlot[] _cardSlots = [];

    [NotCloned] private List<UserEquipment> _offered = [];

    private static bool HasSeason => Player.HasOpened(Define.ContentsUnlockType.MultiMode);
    private EquipmentType Selected => (EquipmentType)Math.Max(0, Array.FindIndex(_equipToggles, toggle => toggle.IsOn));

    /// <param name="seqIds">the pieces whose cards can be had</param>
    public void Setup(List<long> seqIds)
    {
        _offered = [.. seqIds.Select(Player.GetEquipment).OfType<UserEquipment>()];
        _equipToggles[(int)EquipmentType.Season].Object.SetActive(HasSeason);
        int first = _offered.Count == 0 ? -1 : _offered.Min(piece => (int)piece.GetEquipmentType());
        for (int i = 0; i < _equipToggles.Length; i++) _equipToggles[i].SetSilently(i == first);
        SetEquipmentCardSlot();
    }

    public void OnChangeType(bool isOn)
    {
        if (isOn) SetEquipmentCardSlot();
    }

    private void SetEquipmentCardSlot()
    {
        EquipmentSlot.Fill(_cardSlots, Selected, CardSettingOption.ContainCharacterStat, OnclickSkillCard, OnClickReceive);
        foreach (var slot in _cardSlots) slot.Offer(_offered);
    }

    public void OnclickSkillCard(int index)
    {
        foreach (var (i, slot) in _cardSlots.Index()) slot.ShowTake(i == index);
    }

    /// <summary>The first place whose card can be had, and its name.</summary>
    public int FirstOfferedIndex => Math.Max(0, Array.FindIndex(_cardSlots, slot => slot.Offered != null));
    public string FirstOffered => _cardSlots[FirstOfferedIndex].Object.Name;

    public void TakeFirst()
    {
        if (_cardSlots[FirstOfferedIndex].Offered is { } piece) OnClickReceive(piece.Seq);
    }

    public void OnClickReceive(long seqId) =>
        NetworkManager.Instance.Request("ingame/reward-equipment-card", new RewardEquipmentCard { SeqId = seqId });

    // ---- leaving: whoever has not taken a card passes this reward over, and can go on ----

    public void OnClickBack()
    {
        PassOver();
        Close();
    }

    public override bool OnPreBack()
    {
        PassOver();
        return ExitOnBack;
    }

    private static void PassOver() => UIManager.Instance.FindPopup<RewardListPopup>()?.OnClickEquipmentCardSkip();
}
