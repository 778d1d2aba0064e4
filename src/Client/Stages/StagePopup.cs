using System.Collections;

namespace Vantor.Client;

/// <summary>A stage of the way on which nobody fights.
/// It is left by its own buttons; the back key only offers to give the run up.</summary>
public abstract class StagePopup : UIBasePopup
{
    /// <summary>What the stage itself asks. It goes while a dialog asks something else.</summary>
    private SceneObject[] _questions = [];
    private bool _isBehind;

    public override void OnTop()
    {
        base.OnTop();
        Run(BackgroundMusic.Instance.FadeOutBGM());
    }

    public override bool OnPreBack() => Chapter_Root.AskToGiveUp();

    internal override void StandBehind(bool dialog)
    {
        if (_isBehind == dialog) return;
        _isBehind = dialog;
        foreach (var question in _questions) question.FadeTo(dialog ? 0 : 1, .12f);
    }

    // ---- the map below need not be drawn as long as this stage covers it ----

    public override void OnPush()
    {
        base.OnPush();
        Run(CoverMap());
    }

    public override void Close()
    {
        ShowMap(true);
        base.Close();
    }

    private IEnumerator CoverMap()
    {
        yield return Wait.Seconds(.5);
        if (!WillBeHide) ShowMap(false);   // it may be closing by now, and has given the map back
    }

    private static void ShowMap(bool on)
    {
        if (UIManager.Instance.Find<Chapter_Root>()?.RootCanvasGroup is { } map) map.Alpha = on ? 1 : 0;
    }

    // ---- what a film brings ----

    /// <summary>An offer of this stage. It is open as long as the run, and the stage, still allow one.</summary>
    protected sealed record FilmOffer(IngameAdSettingData Row, AdData Ad, bool IsOpen);

    /// <summary>What the chapter has for a film on such a stage, if anything.</summary>
    protected static FilmOffer? FindOffer(AdConfirmState state, Func<StageRewardInfoParseData, string?> name)
    {
        if (Table.Get<TableChapterCommon>().GetData(TheRun.ChapterInfo!.Id) is not { } chapter) return null;
        if (DslUtil.ParseYamlStageRewardInfo(chapter.RewardInfo) is not { } rewards) return null;
        if (name(rewards) is not { Length: > 0 } id) return null;
        if (Table.Get<TableIngameAdSetting>().GetData(id) is not { } row) return null;
        if (Table.Get<TableAd>().GetData(row.AdId) is not { } ad) return null;

        int limit = IngameAdConfirmPopup.LimitOf(row, chapter);
        return new(row, ad, IngameAdConfirmPopup.CountLeft(TheRun, limit, state).IsOpen);
    }

    protected static async Task ShowOffer(AdData ad, AdConfirmState state, Action? granted = null)
    {
        var popup = await UIManager.Instance.PushPopupAsync<IngameAdConfirmPopup>();
        popup?.Setup(ad, state, adCallback: granted, useCashCallback: granted);
    }
}
