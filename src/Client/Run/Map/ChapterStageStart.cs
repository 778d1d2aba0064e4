using System.Collections;

namespace Vantor.Client;

/// <summary>Before the first stage: the chapter opens like a book, and somebody hands over a snack for the way.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_StageStart")]
public sealed class ChapterStageStart : UIBasePopup
{
    private Image _chapterImage = null!, _bgL = null!, _bgR = null!;
    private Image[] _titleAniImg = [];
    private Label _name = null!, _desc = null!;
    private SceneObject _goSpeechBubble = null!, _goEffectFire = null!, _goFrontCover = null!;
    private Button _nextButton = null!;
    private Puppet _giver = null!;
    private Atlas _chapterAtlas = null!;
    [NotCloned] private Action? _onClickOK;
    private static bool GetAllReward => RunOrNone is { GetSPBuff: true, FinishSP: true, GetSPEquipmentCard: true };

    /// <param name="onClickOK">called when the player goes on</param>
    public void Setup(int selectedChapterId, Action onClickOK)
    {
        UIManager.Instance.FindHud<Hud_Battle>()?.SetFloor((RunOrNone?.ChapterInfo?.ClearList.Count ?? 0) + 1);
        _onClickOK = onClickOK;
        if (Table.Get<TableChapterCommon>().GetData(selectedChapterId) is { } row)
        {
            _chapterImage.Sprite = _chapterAtlas[row.Image + "_Start"];
            for (int i = 0; i < _titleAniImg.Length; i++) _titleAniImg[i].Sprite = _chapterAtlas[$"{row.Image}_0{i}"];
            (_name.Text, _desc.Text) = (StringHelper.GetString(row.Chapter_Name), StringHelper.GetString(row.NightmareInfoString));
            _bgL.Sprite = World.Assets.Get<Sprite>(ChapterPictures.Map(row.Image, 'L'));
            _bgR.Sprite = World.Assets.Get<Sprite>(ChapterPictures.Map(row.Image, 'R'));
        }
        // Nobody hands a snack to herself.
        _giver.Data = World.Assets.Get<PuppetData>(RunOrNone?.Character.Id == 2 ? "Pim_Dusk" : "Marla_Apron");
        _chapterImage.Object.SetActive(true);
        _goSpeechBubble.SetActive(false);
        _goEffectFire.SetActive(false);
        _goFrontCover.SetActive(true);
        _nextButton.Object.SetActive(false);
        Run(util.WaitAnimation(UIAnimation, "Chapter_StageStart_in", () => Run(CheckStartPointSequence())));
    }

    /// <summary>The snack was seen.</summary>
    public void StartPointSequence(InstanceBuffData snack) => Run(CheckStartPointSequence());

    private IEnumerator CheckStartPointSequence()
    {
        if (RunOrNone is not { } run) yield break;
        if (!run.GetSPBuff)
        {
            _goSpeechBubble.SetActive(true);
            yield return util.WaitAnimation(UIAnimation, "Chapter_StageStart_Snack", null);
            // Refused, the player can ask once more.
            NetworkManager.Instance.Request("ingame/start-point-buff", new StartPointBuff(), () => _nextButton.Object.SetActive(true));
        }
        else if (run.GetSPEquipmentCard)
        {
            _goSpeechBubble.SetActive(false);
            _goEffectFire.SetActive(true);
            _goFrontCover.SetActive(false);
            _nextButton.Object.SetActive(true);
        }
        else yield return util.WaitAnimation(UIAnimation, "Chapter_StageStart_tool", null);
    }

    public void OnClickNext()
    {
        if (GetAllReward) { Close(); return; }
        _nextButton.Object.SetActive(false);
        Run(CheckStartPointSequence());
    }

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
