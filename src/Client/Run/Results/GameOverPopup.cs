namespace Vantor.Client;

/// <summary>The run is lost or given up. What it brought helps the next one:
/// the ways to workshop, shop and kitchen start here.</summary>
[UIResourceKey("Prefab/Common/Common_GameOverReward_Popup")]
public sealed class GameOverPopup : RunResultPopup
{
    private Button _wrokBtn = null!, _shopBtn = null!, _craftBtn = null!;
    private Label _title = null!, _goOnText = null!, _who = null!, _blow = null!;
    private SceneObject _fallen = null!;

    public void Setup(LocalResponse.GameOver response)
    {
        SoundManager.Instance.PlayFx("lose.wav");
        Show(response.Reward, response.ScoreInfo, response.isHighScore, response.GameHistory, response.GiveUp);
        _title.Text = StringHelper.GetString(response.GiveUp ? "결과_포기" : "결과_패배");
        _fallen.SetActive(!response.GiveUp);
        _who.Text = response.GiveUp ? "" : TellWhoWon();
        _blow.Text = History.LastBlow > 0 ? StringHelper.GetStringFormat("결과_패배_타격", History.LastBlow) : "";
    }

    private string TellWhoWon()
    {
        if (History.BeatenByBuff != BuffId.None)
        {
            var buff = StringHelper.GetString("버프이름_" + EnumUtil.GetDescription(History.BeatenByBuff));
            return StringHelper.GetStringFormat("결과_패배_상태", buff);
        }
        if (util.GetMonster(History.BeatenBy) is not { } monster) return "";
        return StringHelper.GetStringFormat("결과_패배_상대", StringHelper.GetString(monster.Name));
    }

    // ---- straight on to where the next run is prepared ----

    protected override void Ready()
    {
        _wrokBtn.Object.SetActive(UIManager.CheckMoveType(MissionMoveType.Scene_WorkShop).Open);
        _shopBtn.Object.SetActive(UIManager.CheckMoveType(MissionMoveType.Scene_Shop).Open);
        _craftBtn.Object.SetActive(UIManager.CheckMoveType(MissionMoveType.Scene_Craft).Open);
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
        int percent = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.GAMEOVER_REWARD_STANDARD);
        bool hasComeFar = History.StageCount > 0 && History.StageId * 100 > History.StageCount * percent;
        if (!hasComeFar) return null;

        var film = FindFilm(IsRace ? "MultiGameover1" : "SingleGameover1");
        return film?.RewardType == AdRewardType.GameOver ? film : null;
    }

    public void OnClickBack()
    {
        if (FindAd() is { } ad) _ = Offer(ad, isGameOver: true);
        else GoHome();
    }
}
