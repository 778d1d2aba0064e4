using System.Collections;

namespace Vantor.Client;

// On the stages without a battle, and over what a battle gives.

/// <summary>The rest place: one card is made better together.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_18_Rest_Stage")]
public sealed class Tutorial_18_Rest_Stage : TutorialBase
{
    /// <summary>The step that is over when the deck opens, and the card of the deck that is improved.</summary>
    public int _enchantPopupIndex, _cardIndex;

    public void OnClickEnchantCard() => _ = OpenDeck();

    private async Task OpenDeck()
    {
        if (On<RestPopup>() is not { } camp) return;
        camp.OnClickEnchantCard();
        while (On<EventCardListPopup>() == null) await World.NextFrame();
        OnClick_NextStep(_enchantPopupIndex);
    }

    public void OnClickCard()
    {
        On<EventCardListPopup>()?.OnclickSkillCard(_cardIndex);
        OnClick_NextStep(_enchantPopupIndex + 1);
    }

    public void OnClickEnchant()
    {
        On<EnchantCardPopup>()?.OnClickEnchant();
        OnClickClose();
    }
}

/// <summary>The first order at the food truck.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_19_Food_Truck_Gacha")]
public sealed class Tutorial_19_Food_Truck_Gacha : TutorialBase
{
    public override void OnClickClose()
    {
        On<CookPopup>()?.OnClickGachaCook(isRetry: false);
        base.OnClickClose();
    }
}

/// <summary>A snack can be sent back. That costs badges, so a tap beside the button keeps it.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_20_Food_Truck_Finish")]
public sealed class Tutorial_20_Food_Truck_Finish : TutorialBase
{
    public void OnClickKeep()
    {
        On<SnackResultPopup>()?.OnClickOk();
        base.OnClickClose();
    }

    public override void OnClickClose()
    {
        if (On<SnackResultPopup>() is { CanRetry: true } snack) snack.OnClickGachaRetry();
        base.OnClickClose();
    }
}

/// <summary>A later snack: it can still be sent back.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_24_Food_Truck_ReGacha")]
public sealed class Tutorial_24_Food_Truck_ReGacha : TutorialBase;

[UIResourceKey("Prefab/Tutorial/Tutorial_26_IngameEvent")]
public sealed class Tutorial_26_IngameEvent : TutorialBase;

/// <summary>The first card after a battle: the one in the light is taken.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_23_BattleClear")]
public sealed class Tutorial_23_BattleClear : TutorialBase
{
    /// <summary>Which lessons a won battle has for this player. This one comes with the cards.</summary>
    internal static void Offer(UIViewController rewards, LocalResponse.ClearStageIngame won)
    {
        bool Gives(RewardTypes kind) => won.RewardList.GetValueOrDefault(kind) is { Count: > 0 };

        if (Gives(RewardTypes.Card) && IsDue<Tutorial_23_BattleClear>()) return;
        if (Gives(RewardTypes.EquipmentCard)) Offer<Tutorial_22_EquipmentCard>(rewards);

        var map = TheRun.ChapterInfo;
        var wonStage = map?.StageList.Find(stage => stage.Id == map.CurrentStageID - 1);
        if (wonStage?.Type == StageType.EnemyElite) Offer<Tutorial_28_EliteMonstar_End>(rewards);
    }

    public override void OnClickClose()
    {
        On<RewardCardPopup>()?.CollectCard(0);
        base.OnClickClose();
    }
}

/// <summary>The first card of a worn piece.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_22_EquipmentCard")]
public sealed class Tutorial_22_EquipmentCard : TutorialBase
{
    public override void Setup()
    {
        base.Setup();
        Clear();
    }

    public void OnEquipmentCard() => _ = OpenPieces();

    private async Task OpenPieces()
    {
        HideSteps();
        On<RewardListPopup>()?.OnClickEquipmentCardReward();
        while (On<ChapterEquipmentCardSelectPopup>() == null) await World.NextFrame();

        var place = $"{nameof(ChapterEquipmentCardSelectPopup)}/{On<ChapterEquipmentCardSelectPopup>()!.FirstOffered}";
        Light(step: 1, place);
        Light(step: 2, place + "/Card/Take");
        Show(1);
    }

    public void OnClickSkillCard()
    {
        if (On<ChapterEquipmentCardSelectPopup>() is { } pieces) pieces.OnclickSkillCard(pieces.FirstOfferedIndex);
        Show(2);
    }

    public void OnClickEquip()
    {
        On<ChapterEquipmentCardSelectPopup>()?.TakeFirst();
        Close();
    }

    public override void OnClickClose() => Close();
}

/// <summary>Strong monsters give more.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_28_EliteMonstar_End")]
public sealed class Tutorial_28_EliteMonstar_End : TutorialBase;

/// <summary>No card is sometimes the best card: passing over.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_25_RewardCardSkip")]
public sealed class Tutorial_25_RewardCardSkip : TutorialBase
{
    /// <summary>Does it. A tap beside the button leaves the choice open.</summary>
    public void OnClickSkip()
    {
        On<RewardCardPopup>()?.OnClickBack();
        OnClickClose();
    }
}
