/*
 * Shows what surrounds a battle and receives the server's answers that end a run or change its
 * badges. The bar above the run fills itself from the run held in ClientGlobalData when it is set
 * up, and is told of later changes through its setters. The packet handlers check the result code
 * first, then write the new state to ClientGlobalData. An answer that ends the run goes to the
 * battle if one is running, and otherwise straight into a freshly pushed popup.
 */
using static Vantor.ProtocolEnum;

namespace Vantor.Client;

// What a battle opens around itself, in its simplest form, until the run's own screens are here.

/// <summary>The bar above a run: HP, badges, snacks, floor.</summary>
[UIResourceKey("Prefab/Battle/Hud_Battle")]
public sealed class Hud_Battle : UIBasePage
{
    private Label _HPText = null!, _BadgeText = null!, _DeckCountText = null!, _FloorText = null!;
    private Image _portrait = null!;
    private Image[] _snacks = [];

    public void Setup(bool isBattle)
    {
        // Without a run nothing is filled in, and the labels keep what they had.
        if (ClientGlobalData.Instance.InGameInfo is not { } run) return;
        SetHP(run.CurHP, run.MaxHP, false);
        SetBadge(run.IngameBadge, false);
        // The floor is the one being played, so it is one more than the stages cleared: 4 in
        // ClearList gives 5, and a run without a map gives 1.
        _FloorText.Text = StringHelper.GetStringFormat("인게임_챕터맵_간이스테이지", (run.ChapterInfo?.ClearList.Count ?? 0) + 1);
        _DeckCountText.Text = $"{run.UserDeckList.Count}";
        if (Table.Get<TableCharacterSkinData>().GetCharacterSkinData(run.Character.Id, run.Character.CurrentSkinId) is { } skin)
            _portrait.Sprite = World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_CharacterThumbnail.spriteatlas")?[$"C_{skin.Resources}_Thumbnail"];
        RefreshInstanceBuff(false, null);
    }

    public void SetHP(int current, int max, bool animate) => _HPText.Text = $"{current}/{max}";
    public void SetBadge(long badge, bool animate) => _BadgeText.Text = $"{badge}";
    public void SetOnEffHeal() { }
    public void NoticeInstanceBuffActive(UserInstanceBuffInfo snack) { }

    /// <summary>
    /// Redraws all slots from the held snacks, so it can be called after any change to the list.
    /// The callback runs before this returns.
    /// </summary>
    public void RefreshInstanceBuff(bool isRemoveEffect, Action? done)
    {
        var held = StringHelper.GetIngameInfo().UserInstanceBuffList;
        foreach (var (i, slot) in _snacks.Index())
        {
            // Slots fill from the left: with 2 snacks held, slots 0 and 1 show and the rest are
            // hidden. Snacks beyond the last slot are not drawn.
            slot.Object.SetActive(i < held.Count);
            if (i < held.Count) slot.Sprite = World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_InstanceBuff.spriteatlas")?[Table.Get<TableInstanceBuff>().GetData(held[i].InstanceBuffId)?.Resources ?? ""];
        }
        done?.Invoke();
    }
}

public abstract class ResultPopup : UIBasePopup
{
    protected Label _title = null!;

    public override bool OnPreBack() => false;
}

[UIResourceKey("Prefab/Battle/RewardList_Popup")]
public sealed class RewardListPopup : ResultPopup
{
    public void Setup(LocalResponse.ClearStageIngame answer) { }
    /// <summary>
    /// Only asks the server to go on; the popup neither closes itself nor touches the run here.
    /// </summary>
    public void OnClickBack() => NetworkManager.Instance.Request("ingame/clear-stage-ingame", new ClearStageIngame());
}

[UIResourceKey("Prefab/Battle/DungeonClear_Popup")]
public sealed class DungeonClearPopup : ResultPopup
{
    public void Setup(LocalResponse.ClearChapter answer) { }
    public void MoveLobby() => _ = UISceneLoader.MoveToLobby();
}

[UIResourceKey("Prefab/Battle/GameOver_Popup")]
public sealed class GameOverPopup : ResultPopup
{
    public void Setup(LocalResponse.GameOver answer) { }
    public void MoveLobby() => _ = UISceneLoader.MoveToLobby();
}

[UIResourceKey("Prefab/Battle/DeckList_Popup")]
public sealed class DeckListPopup : UIBasePopup
{
    public enum DeckListType { Entire, Normal, UsedCard, Vanish }

    private Label _title = null!, _cards = null!;

    public void Setup(List<Skill_UserInfo> deckList, string titleText, DeckListType deckListType, bool isCloseButton, bool isToolTipBtn)
    {
        _title.Text = titleText;
        // One name for each entry in the order given, so a card held twice is named twice.
        _cards.Text = string.Join(", ", deckList.Select(card => StringHelper.GetString("스킬이름_" + card.SkillId)));
    }
}

[UIResourceKey("Prefab/Common/Common_Option_Popup")]
public sealed class CommonOptionPopup : UIBasePopup
{
    public void Setup() { }
}

public static partial class ReceivePacketHandler
{
    /// <summary>The run is won. In a battle its last events come first.</summary>
    public static async Task ClearChapter(LocalResponse.ClearChapter answer, ResultCode result)
    {
        if (!IsGood(result)) return;
        // Set before anything is awaited, so code that runs while the popup loads already sees the
        // new state.
        ClientGlobalData.Instance.UserInfo!.State = answer.UserState;
        if (Battle2._Instance is { } battle) battle.Receive(answer);
        else (await UIManager.Instance.PushPopupAsync<DungeonClearPopup>())?.Setup(answer);
        if (answer.GameHistory != null) ClientGlobalData.Instance.HistoryController.AddData(answer.GameHistory);
    }

    /// <summary>The run is lost, or given up.</summary>
    public static async Task GameOver(LocalResponse.GameOver answer, ResultCode result)
    {
        if (!IsGood(result)) return;
        ClientGlobalData.Instance.UserInfo!.State = Define.UserState.IsLobby;
        // Three ways: without a battle the popup comes at once; a run given up ends the battle now
        // and is waited for; otherwise the answer is only stored on the battle, and nothing is
        // shown from here.
        if (Battle2._Instance is not { } battle) (await UIManager.Instance.PushPopupAsync<GameOverPopup>())?.Setup(answer);
        else if (answer.GiveUp) await battle.GameOver(answer);
        else battle._gameOverResponse = answer;
        if (answer.GameHistory != null) ClientGlobalData.Instance.HistoryController.AddData(answer.GameHistory);
    }

    public static void RewardBadge(LocalResponse.RewardBadge answer, ResultCode result)
    {
        if (!IsGood(result) || ClientGlobalData.Instance.InGameInfo is not { } run) return;
        // The answer carries the total, not the gain: a total of 45 replaces 30 and is not added
        // to it.
        run.SetIngameBadge(answer.TotalIngameBadge);
        // The bar may be absent; the run has its new count by then, and the bar's Setup reads it
        // from there.
        UIManager.Instance.FindHud<Hud_Battle>()?.SetBadge(run.IngameBadge, true);
    }
}
