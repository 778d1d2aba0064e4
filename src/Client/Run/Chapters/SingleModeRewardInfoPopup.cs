namespace Vantor.Client;

/// <summary>The way into a chapter that has no place among the others, such as one of a festival.</summary>
[UIResourceKey("Prefab/Single_Mode/SingleMode_RewardInfo_Popup")]
public sealed class SingleModeRewardInfoPopup : UIBasePopup
{
    private Label _name = null!, _textChapterDesc = null!;
    private SetOutPanel _panel = null!;

    public void Setup(int chapterID, bool isChapterOpen)
    {
        if (Table.Get<TableChapterCommon>().GetData(chapterID) is not { } chapter) return;
        (_name.Text, _textChapterDesc.Text) = (StringHelper.GetString(chapter.Chapter_Name), StringHelper.GetString(chapter.NightmareInfoString));
        _panel.Setup(chapter, isChapterOpen, this);
    }

    public override void OnPop() { base.OnPop(); UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup); }
}
