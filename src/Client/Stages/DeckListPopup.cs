/*
 * Lists the cards it is given in a scroll and opens a tapped one in CommonCardPopup. Setup chooses
 * frame, icon, colour and texts by the type of list, then starts the scroll, which calls
 * OnFillItem for the face at an index. Both the filling and the tap read _deckList.
 */
using SkiaSharp;

namespace Vantor.Client;

/// <summary>The cards of the run, or of one pile of a battle. A tap shows one large.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_DeckList_Popup")]
public sealed class DeckListPopup : UIBasePopup
{
    public enum DeckListType { Entire, Normal, UsedCard, Vanish }

    private InfiniteScroll deckListScroll = null!;
    private ScrollArea _scrollRect = null!;
    private Label TitleText = null!, _textEmpty = null!, _toolTipText = null!;
    private Image _titleIconImage = null!, _emptyImage = null!;
    private SceneObject _goCloseButton = null!, _goNormalFrame = null!, _goRemoveFrame = null!;
    private SceneObject _goEmpty = null!, _toolTip = null!, _toolTipBtn = null!;
    [NotCloned] private List<Skill_UserInfo> _deckList = [];
    public DeckListType Shown { get; private set; }

    public void Setup(
        List<Skill_UserInfo> deckList, string titleText, DeckListType deckListType, bool isCloseButton, bool isToolTipBtn)
    {
        // The caller's list is kept, not copied, and the scroll gets its count just once, so its
        // length must not change while the popup is open.
        _deckList = deckList;
        Shown = deckListType;
        TitleText.Text = titleText;
        // The back key and the close button go together: without the button, back does not close
        // the list either.
        ExitOnBack = isCloseButton;
        _toolTipBtn.SetActive(isToolTipBtn);
        _toolTip.SetActive(false);
        _goCloseButton.SetActive(isCloseButton);

        bool isGone = deckListType == DeckListType.Vanish;
        _goNormalFrame.SetActive(!isGone);
        _goRemoveFrame.SetActive(isGone);

        // The last arm serves Vanish. A new type would get its icon and texts too, but the normal
        // frame and colour, because isGone tests for Vanish alone.
        var (icon, empty, words) = deckListType switch
        {
            DeckListType.Entire => ("Icon_CardToUse", "인게임팝업_뽑을카드더미_empty", "인게임_덱리스트_툴팁설명"),
            DeckListType.Normal => ("Icon_CardToUse", "인게임팝업_뽑을카드더미_empty", "인게임_뽑을카드더미_툴팁설명"),
            DeckListType.UsedCard => ("Icon_CardsUsed", "인게임팝업_버린카드더미_empty", "인게임_버린카드더미_툴팁설명"),
            _ => ("Icon_Delete", "인게임팝업_소멸카드더미_empty", "인게임_휴지통_툴팁설명"),
        };
        _titleIconImage.SetSprite("Atlas_Common", icon);
        _emptyImage.SetSprite("Atlas_Common", icon);
        _emptyImage.Color = _textEmpty.Color = isGone ? new SKColor(113, 125, 133) : new SKColor(138, 210, 242);
        _textEmpty.Text = StringHelper.GetString(empty);
        _toolTipText.Text = StringHelper.GetString(words);
        _goEmpty.SetActive(deckList.Count == 0);

        // The list and the handler are in place before InitData, so a fill during that call finds
        // both.
        deckListScroll.OnFill = OnFillItem;
        deckListScroll.InitData(deckList.Count, firstSetting: true);
    }

    public void OnFillItem(int index, ScrollItem item)
    {
        var face = (CommonNormalCard)item;
        // The card is looked up at the tap, not at the fill, so it comes from the list that is set
        // by then.
        face.SetSkill(_deckList[index], index, SkillTexts.WhatCounts, onclickCard: i => _ = ShowLarge(_deckList[i]));
    }

    private static async Task ShowLarge(Skill_UserInfo card) =>
        (await UIManager.Instance.PushPopupAsync<CommonCardPopup>())?.Setup(card, SkillTexts.WhatCounts, isSymbol: true);

    public override void OnTop()
    {
        base.OnTop();
        // A tip left open does not survive another popup: it is hidden when this one is on top
        // again.
        _toolTip.SetActive(false);
    }

    public void OnClickToolTip() => _toolTip.SetActive(!_toolTip.ActiveSelf);
    public void OnClickBack() => Close();
    public void OnSetScrollRect(bool isOn) => _scrollRect.Enabled = isOn;
}
