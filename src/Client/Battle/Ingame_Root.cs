using System.Collections;

namespace Vantor.Client;

/// <summary>The page of a battle: mana, the end of the turn, the three piles.</summary>
[UIResourceKey("Prefab/Battle/Battle_Root")]
public sealed class Ingame_Root : UIBasePage
{
    /// <summary>Hidden together when the battle ends.</summary>
    private SceneObject[] _invisibleObj = [];
    private Label _textManaOn = null!, _textManaOff = null!;
    private SceneObject _manaOn = null!, _manaOff = null!, _endTurnOn = null!, _endTurnOff = null!, _manaTip = null!;
    private ClipPlayer _energyAnimator = null!, _endTurnBtnAnimator = null!, _sides = null!;

    private Routine? _reminder;

    private static Battle2? Battle => Battle2._Instance;

    public void SetActiveObj(bool active)
    {
        foreach (var o in _invisibleObj) o.SetActive(active);
    }

    public void SetMana(int mana)
    {
        bool hasChanged = int.TryParse(_textManaOn.Text, out int before) && before != mana;
        if (hasChanged) _energyAnimator.Play(mana < before ? "spend" : "fill");
        _textManaOn.Text = _textManaOff.Text = $"{mana}";
        _manaOn.SetActive(mana > 0);
        _manaOff.SetActive(mana <= 0);
    }

    // ---- the end of the turn ----

    private bool CanEndTurn => _endTurnOn.ActiveSelf;

    public void AllowEndTurn(bool isOn)
    {
        // It comes up anew, so that a late press that was meant for the last turn doesn't end this one.
        if (isOn && !CanEndTurn) _endTurnOn.Get<Canvas>()?.ComeUp();
        _endTurnOn.SetActive(isOn);
        _endTurnOff.SetActive(!isOn);
    }

    private bool _isAside;

    /// <summary>In the monsters' turn, and once the battle is decided, mana and button make room for the fighters.</summary>
    public void SetAside(bool isOn)
    {
        if (_isAside == isOn) return;
        _isAside = isOn;
        _manaTip.SetActive(false);   // half of it would stay in sight
        _sides.Play(isOn ? "Battle_Root_aside" : "Battle_Root_back");
    }

    public void StandReady()
    {
        _isAside = false;
        _sides.Play("Battle_Root_ready");
    }

    /// <summary>While cards are chosen the button steps back, but can still be tapped.</summary>
    public void Rest(bool isOn) => _endTurnBtnAnimator.Play(isOn ? "rest" : "return");

    /// <summary>The button comes in when the fighters stand in their places.</summary>
    public void BringInEndTurnBtn() => _endTurnBtnAnimator.Play("appear");

    /// <summary>While cards can be played the button is calm; a second after that it draws the eye.</summary>
    public void SetEndTurnBtn(bool canPlay)
    {
        StopReminder();
        if (!canPlay) _reminder = Run(Remind());
    }

    private void StopReminder()
    {
        _reminder?.Stop();
        _endTurnBtnAnimator.Play("return");
        UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Turn_End);
    }

    private IEnumerator Remind()
    {
        yield return Wait.Seconds(1);
        if (!CanEndTurn || Battle is not { IsOver: false }) yield break;
        _endTurnBtnAnimator.Play("emphasize");
        UIManager.Instance.SetTutorialFingerFocus(FingerFocusType.Turn_End, _endTurnOn, this);
    }

    public void OnClickTurnEnd()
    {
        if (!CanEndTurn) return;
        if (Battle is not { IsOver: false, _battleState: Battle2.BattleState.PLAYER_TURN } battle) return;
        if (battle._skillCardScrollView.IsPlayDue)
        {
            Run(EndTurnAfterPlay(battle._skillCardScrollView));
            return;
        }

        battle._skillCardScrollView.InitUseSelectSkillCard();
        battle._skillCardScrollView._endTurnBlock = true;
        StopReminder();
        AllowEndTurn(false);
        NetworkManager.Instance.Request("battle/turn-end", new TurnEnd(), battle.LoseTrack);
    }

    /// <summary>The card that asked for a choice is played first, else its effect would be lost.</summary>
    private IEnumerator EndTurnAfterPlay(SkillCardScrollView cards)
    {
        while (cards.IsPlayDue) yield return null;
        OnClickTurnEnd();
    }

    /// <summary>A few words about mana, which go by themselves or with a second tap.</summary>
    public void OnClickMana()
    {
        Stop(nameof(TellMana));
        if (_manaTip.ActiveSelf) _manaTip.SetActive(false);
        else Run(TellMana(), nameof(TellMana));
    }

    private IEnumerator TellMana()
    {
        _manaTip.SetActive(true);
        yield return Wait.Seconds(4);
        _manaTip.SetActive(false);
    }

    public void OnClickDeckCard() => _ = Battle?.ViewDeckCardList();
    public void OnClickUsedCard() => _ = Battle?.ViewUsedCardList();
    public void OnClickVanishCard() => _ = Battle?.ViewVanishCardList();

    // ---- the page itself ----

    public override void AcquireFromPool()
    {
        base.AcquireFromPool();
        _manaTip.SetActive(false);
        World.Current.Clock.Scale = Data.CurrentTimeScale;
    }

    /// <summary>The stacks are cleared: the fighters must not go into the pool with the page.</summary>
    public override void OnClear()
    {
        base.OnClear();
        UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Turn_End);
        Object.Get<Battle2>()!.Release();
    }

    public override void ReleaseToPool()
    {
        base.ReleaseToPool();
        World.Current.Clock.Scale = 1;
    }

    /// <summary>The back key opens and closes the options; a battle is left by its end only.</summary>
    public override bool OnPreBack()
    {
        var ui = UIManager.Instance;
        if (ui.FindPopup<CommonOptionPopup>() is { } open) open.Close();
        else _ = OpenOptions();
        return false;

        async Task OpenOptions() => (await ui.PushPopupAsync<CommonOptionPopup>())?.Setup();
    }
}
