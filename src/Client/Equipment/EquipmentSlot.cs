namespace Vantor.Client;

/// <summary>The place of one worn piece, which lies there as its card.</summary>
public sealed class EquipmentSlot : Component
{
    public CommonNormalCard _card = null!;
    /// <summary>Hidden where a kind of equipment has fewer places.</summary>
    public SceneObject _slot = null!;
    public SceneObject _lock = null!;
    public Label _lockLevelText = null!;
    /// <summary>Marks the places that a new piece can take.</summary>
    public SceneObject _targetEffect = null!;
    public Particles? _equipSetOnEffect, _equipSetOffEffect, _equpUnlockEffect;

    private static UserInfo Player => ClientGlobalData.Instance.UserInfo!;

    public void Init() => _targetEffect.SetActive(false);

    /// <summary>Shows what is worn in the places of one kind, and from which level the others open.</summary>
    internal static void Fill(EquipmentSlot[] places, EquipmentType type, CardSettingOption option, Action<int> onClickCard)
    {
        int level = Player.GetUserLevel();
        var opens = util.GetUserSlotUnlockLevels(Table.Get<TableEquipmentSlotUnlockLvsSetting>().GetData((int)type)?.UnlockLevels ?? "") ?? [];
        bool isRaceOpen = level >= Table.Get<TableContentsUnlockLevel>().GetUnlockLevel(Define.ContentsUnlockType.MultiMode);
        for (int i = 0; i < places.Length; i++)
        {
            var place = places[i];
            place._slot.SetActive(type != EquipmentType.Season || i == 0 && isRaceOpen);
            place._lock.SetActive(i < opens.Count && level < opens[i]);
            if (place._lock.ActiveSelf) place._lockLevelText.Text = StringHelper.GetStringFormat("아웃게임_컨텐츠해금_유저레벨", opens[i]);
            var piece = Player.GetSlotUserEquipment(type, i);
            place._card.Object.SetActive(piece != null);
            if (piece != null) place._card.SetEquipmentSkill(piece, i, option, onclickCard: onClickCard);
        }
    }

    /// <summary>The cards drop into their places.</summary>
    internal static void PlayCards(EquipmentSlot[] places) { foreach (var place in places) place.Object.Get<ClipPlayer>()?.Play("deal"); }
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
