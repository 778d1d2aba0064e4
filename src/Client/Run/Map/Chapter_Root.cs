using System.Collections;

namespace Vantor.Client;

/// <summary>The page between the stages of a run. It shows the map, and before the first stage the start point.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_Root")]
public sealed class Chapter_Root : UIBasePage
{
    private const string MapView = "Prefab/Chapter/Chapter_View";

    private SceneObject ChapterPivot = null!;
    [NotCloned] public ChapterView? selectedChapterInfo;

    /// <param name="isClearState">a stage was won since the map was last seen: the way to the next one lights up</param>
    public void Setup(bool isClearState) => _ = ShowMap(isClearState);

    private async Task ShowMap(bool isClearState)
    {
        var template = await World.Assets.Load<SceneObject>(MapView + ".prefab");
        if (template == null || WillBeHide || RunOrNone is not { ChapterInfo: { } map } run) return;

        if (UIManager.Instance.FindOverlay<CommonLoadingPopup>() is { } curtain) curtain.Run(curtain.PlayFadeOut());
        RemoveMap();

        bool isStart = map.ClearList.Count == 0 && !run.FinishSP;
        if (isStart) (await UIManager.Instance.PushPopupAsync<ChapterStageStart>())?.Setup(map.Id, LayMap);
        else LayMap();

        UIManager.Instance.FindHud<Hud_Battle>()?.Setup(isBattle: false);
        UIEventManager.Instance.ProcessUIEvent(UIEventManager.UIEventTiming.ChapterRoot_Setup);

        void LayMap() => Run(SetChapterStageList(template, map, isClearState, isStart));
    }

    /// <summary>Draws the map anew. Nothing can be tapped before it stands.</summary>
    private IEnumerator SetChapterStageList(SceneObject template, ChapterInfo map, bool isClearState, bool stageStart)
    {
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Packet, this);
        RemoveMap();
        selectedChapterInfo = template.Clone(ChapterPivot).Get<ChapterView>()!;
        selectedChapterInfo.Object.SetActive(true);
        yield return selectedChapterInfo.Setup(this, map, isClearState, stageStart);
    }

    private void RemoveMap()
    {
        selectedChapterInfo?.Object.Destroy();
        selectedChapterInfo = null;
    }

    // ---- the page ----

    public override void OnPush()
    {
        base.OnPush();
        _ = PushHud();
    }

    private static async Task PushHud()
    {
        var ui = UIManager.Instance;
        ui.ClearHud();
        var hud = ui.FindHud<Hud_Battle>() ?? await ui.PushHudAsync<Hud_Battle>();
        hud?.Setup(isBattle: false);
    }

    public override void OnTop()
    {
        base.OnTop();
        PlayMusic();
        UIManager.Instance.FindHud<Hud_Battle>()?.AdSetting();
    }

    public override void OnClear()
    {
        base.OnClear();
        RemoveMap();
    }

    internal static void PlayMusic()
    {
        if (Chapter is { } chapter) BackgroundMusic.Instance.Play("BGM_Ingame_Chapter_" + chapter.ChapterGroup);
    }

    private static ChapterCommonInfoData? Chapter =>
        RunOrNone?.ChapterInfo is { } map ? Table.Get<TableChapterCommon>().GetData(map.Id) : null;

    public override bool OnPreBack() => AskToGiveUp();

    /// <summary>What the back key does on the way: asks whether the run is to end. The first chapter is not given up.
    /// Always false: the screen stays.</summary>
    public static bool AskToGiveUp()
    {
        if (Chapter?.ChapterState == ChapterType.Tutorial)
        {
            MessageBoxConfirm.Notify("OK팝업_튜토리얼챕터_포기불가");
            return false;
        }

        var question = MultiPlayManager.Instance.LosesStarByLeaving ? "경주_포기_별" : "Chapter_Self_Retire";
        MessageBoxConfirm.Ask(question, GiveUp);
        return false;

        static void GiveUp() => NetworkManager.Instance.Request("outgame/game-over", new GameOver { GiveUp = true });
    }
}
