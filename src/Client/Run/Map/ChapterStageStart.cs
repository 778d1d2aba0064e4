using System.Collections;

namespace Vantor.Client;

/// <summary>Before the first stage: the chapter opens like a book, and somebody hands over a snack for the way.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_StageStart")]
public sealed class ChapterStageStart : UIBasePopup
{
    private Image _chapterImage = null!, _bgL = null!, _bgR = null!;
    private Image[] _titleAniImg = [];
    private Label _name = null!, _desc = null!, _snackWords = null!;
    private SnackInfo _snack = null!;
    private SceneObject _goSpeechBubble = null!, _goEffectFire = null!, _goFrontCover = null!, _goSnack = null!;
    private Button _nextButton = null!;
    private Puppet _giver = null!;
    private Atlas _chapterAtlas = null!;
    [NotCloned] private Action? _onClickOK;

    /// <summary>The cook walks the road herself.</summary>
    public static bool IsMarla => RunOrNone?.Character.Id == 2;

    /// <summary>Who looks after the hero on the way: Marla the cook, or Pim when Marla is the hero herself.</summary>
    public static PuppetData? Companion => World.Current.Assets.Get<PuppetData>(IsMarla ? "Pim_Dusk" : "Marla_Apron");

    /// <param name="onClickOK">called when the player goes on</param>
    public void Setup(int selectedChapterId, Action onClickOK)
    {
        UIManager.Instance.FindHud<Hud_Battle>()?.SetFloor((RunOrNone?.ChapterInfo?.ClearList.Count ?? 0) + 1);
        _onClickOK = onClickOK;
        if (RunOrNone?.GameType == Define.GameType.Multi) Box.Y = -42;   // the racers stand above the book
        if (Table.Get<TableChapterCommon>().GetData(selectedChapterId) is { } row)
        {
            _chapterImage.Sprite = _chapterAtlas[$"{row.Image}_Start_{row.Boss}"] ?? _chapterAtlas[row.Image + "_Start"];
            for (int i = 0; i < _titleAniImg.Length; i++) _titleAniImg[i].Sprite = _chapterAtlas[$"{row.Image}_0{i}"];
            _name.Text = StringHelper.GetString(row.Chapter_Name);
            _desc.Text = StringHelper.GetString(row.NightmareInfoString);
            ChapterPictures.Show(row, _bgL, _bgR);
        }

        _giver.Data = Companion;
        _chapterImage.Object.SetActive(true);
        _goSpeechBubble.SetActive(false);
        _goEffectFire.SetActive(false);
        _goFrontCover.SetActive(true);
        _nextButton.Object.SetActive(false);
        _goSnack.SetActive(false);
        Run(TakeSnack());
    }

    /// <summary>The snack lies on the right page, with its words; the bar above has it too.</summary>
    public void ShowSnack(InstanceBuffData snack)
    {
        _snack.Show(snack);
        _snackWords.Text = StringHelper.GetInstanceBuffDesc(snack);
        _goSnack.SetActive(true);
        util.PlaySnackSound(snack);
        Run(MakeReady());
        TutorialBase.Offer<Tutorial_02_StageStart>(this);
    }

    private IEnumerator TakeSnack()
    {
        yield return util.WaitAnimation(UIAnimation, "Chapter_StageStart_in");
        if (RunOrNone is not { GetSPBuff: false })
        {
            yield return MakeReady();
            yield break;
        }

        bool isLessonNext = TutorialBase.IsDue<Tutorial_02_StageStart>();   // it says the same
        _goSpeechBubble.SetActive(!isLessonNext);
        yield return util.WaitAnimation(UIAnimation, "Chapter_StageStart_Snack");
        NetworkManager.Instance.Request("ingame/start-point-buff", new StartPointBuff(), GoWithout);

        void GoWithout() => _nextButton.Object.SetActive(true);
    }

    /// <summary>The book is open, and the player can go on.</summary>
    private IEnumerator MakeReady()
    {
        _goEffectFire.SetActive(true);
        _goFrontCover.SetActive(false);
        _nextButton.Object.SetActive(true);
        yield return util.WaitAnimation(UIAnimation, "Chapter_StageStart_tool");
    }

    public void OnClickNext() => Close();

    public override void OnTop()
    {
        base.OnTop();
        if (RunOrNone == null) return;
        Chapter_Root.PlayMusic();
        UIManager.Instance.FindHud<Hud_Battle>()?.AdSetting();
    }

    public override void OnPop()
    {
        var goOn = _onClickOK;
        _onClickOK = null;
        goOn?.Invoke();
        base.OnPop();
    }

    public override bool OnPreBack() => Chapter_Root.AskToGiveUp();
}
