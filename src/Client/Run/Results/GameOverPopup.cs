namespace Vantor.Client;

/// <summary>The run is lost or given up. What it brought helps the next one: the ways to workshop, shop and kitchen start here.</summary>
[UIResourceKey("Prefab/Common/Common_GameOverReward_Popup")]
public sealed class GameOverPopup : RunResultPopup
{
    private Button _wrokBtn = null!, _shopBtn = null!, _craftBtn = null!;
    private Label _title = null!, _goOnText = null!, _who = null!, _blow = null!;
    private SceneObject _fallen = null!;

    public void Setup(LocalResponse.GameOver response)
    {
        Show(response.Reward, response.ScoreInfo, response.isHighScore, response.GameHistory, response.GiveUp);
        _title.Text = StringHelper.GetString(response.GiveUp ? "결과_포기" : "결과_패배");
        _fallen.SetActive(!response.GiveUp);
        _who.Text = response.GiveUp ? "" : History.BeatenByBuff != BuffId.None ? StringHelper.GetStringFormat("결과_패배_상태", StringHelper.GetString("버프이름_" + EnumUtil.GetDescription(History.BeatenByBuff)))
            : util.GetMonster(History.BeatenBy) is { } monster ? StringHelper.GetStringFormat("결과_패배_상대", StringHelper.GetString(monster.Name)) : "";
        _blow.Text = History.LastBlow > 0 ? StringHelper.GetStringFormat("결과_패배_타격", History.LastBlow) : "";
    }

    // ---- straight on to where the next run is prepared ----

    protected override void Ready()
    {
        foreach (var (button, place) in (ReadOnlySpan<(Button, MissionMoveType)>)[(_wrokBtn, MissionMoveType.Scene_WorkShop), (_shopBtn, MissionMoveType.Scene_Shop), (_craftBtn, MissionMoveType.Scene_Craft)])
            button.Object.SetActive(UIManager.CheckMoveType(place).Open);
        _goOnText.Text = StringHelper.GetString(Reward.RewardList.Count > 0 ? "결과_받기" : "공용스트링_확인");
    }

    public void OnClickWorkshop() => GoOnTo(MissionMoveType.Scene_WorkShop);
    public void OnClickShop() => GoOnTo(MissionMoveType.Scene_Shop);
    public void OnClickCraft() => GoOnTo(MissionMoveType.Scene_Craft);

    private void GoOnTo(MissionMoveType place)
    {
        // A new level is celebrated first.
        if (!Data.isLevelUp) nextAction = () => _ = UIManager.Instance.ContentsMove(place);
        OnClickBack();
    }

    // ---- the way out ----

    /// <summary>A film that pays a little extra, for those who came far and have not seen it too often today.</summary>
    private AdData? FindAd()
    {
        if (!HasComeFar(History, Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.GAMEOVER_REWARD_STANDARD))) return null;
        return FindFilm(IsRace ? "MultiGameover1" : "SingleGameover1") is { RewardType: AdRewardType.GameOver } film ? film : null;
    }

    /// <param name="percent">of the way that must lie behind</param>
    private static bool HasComeFar(GameHistoryInfo run, int percent) => run.StageId * 100 > run.StageCount * percent && run.StageCount > 0;

    public void OnClickBack()
    {
        if (FindAd() is { } ad) _ = Offer(ad);
        else GoHome();
    }

    private async Task Offer(AdData ad)
    {
        if (await UIManager.Instance.PushPopupAsync<BattleClearADBonusRewardPopup>() is { } popup) popup.Setup(ad, true);
        else ClickAction();
    }
}
