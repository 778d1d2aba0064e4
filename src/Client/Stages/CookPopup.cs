using System.Collections;

namespace Vantor.Client;

/// <summary>The food truck: it drives up and cooks one snack, and one more for whoever buys the special, before or after.
/// A snack can be sent back for badges. When nothing is left to order, the truck drives on.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_SnackTruck")]
public sealed class CookPopup : StagePopup
{
    private Image BG_L = null!, BG_R = null!;
    private ClipPlayer _animation = null!;
    private Button _gachaButton = null!, _clearButton = null!, _adBtn = null!;
    private SceneObject _film = null!, _goAdSoldOut = null!;
    /// <summary>What shines when the chapter has something rare for a film.</summary>
    private SceneObject[] _goRare = [];

    [NotCloned] private AdData? _adData;

    public IEnumerator Setup()
    {
        util.HideLockPacketPopup();
        _animation.Object.SetActive(false);
        ShowButtons(roll: false, leave: false);

        var offer = FindOffer(AdConfirmState.Snack, rewards => rewards.VendingMachineAd);
        _adData = offer?.Ad;
        foreach (var rare in _goRare) rare.SetActive(offer != null);
        ShowFilm(offer is { IsOpen: true });

        if (Table.Get<TableChapterCommon>().GetData(TheRun.ChapterInfo!.Id) is { } chapter)
        {
            yield return LoadPicture(BG_R, ChapterPictures.Map(chapter, 'R'));
            yield return LoadPicture(BG_L, ChapterPictures.Map(chapter, 'L'));
        }

        _animation.Object.SetActive(true);
        yield return util.WaitAnimation(_animation, "SnackTruck_in");
        _animation.Play("SnackTruck_idle");
        Arrive();
    }

    private IEnumerator LoadPicture(Image half, string address)
    {
        var picture = World.Assets.Load<Sprite>(address);
        yield return picture;
        half.Sprite = picture.Result;
    }

    /// <summary>Nobody explains her own truck to Marla.</summary>
    private static bool IsHerOwn => ChapterStageStart.IsMarla;

    /// <summary>Goes on where this truck stands. The player may have closed the game in between,
    /// and come back to a snack that waits, or to a truck that has done its work.</summary>
    private void Arrive()
    {
        if (TheRun.FoodGachaId is { Length: > 0 } waiting)
        {
            _ = ShowSnack(waiting);
        }
        else if (!TheRun.CanOrderSnack())
        {
            bool hasFilm = _adBtn.Object.ActiveSelf;
            if (hasFilm) ShowButtons(roll: false, leave: true);
            else Run(CookedOut());
        }
        else if (TheRun.FoodGachaCount == 0 && !IsHerOwn && TutorialBase.IsDue<Tutorial_19_Food_Truck_Gacha>())
        {
            ShowButtons(roll: true, leave: true);   // the lesson's light looks for the button
            TutorialBase.Offer<Tutorial_19_Food_Truck_Gacha>(this);
        }
        else
        {
            // Nobody refuses what costs nothing: it is ordered by itself.
            Cook(isRetry: false, failed: () => ShowButtons(roll: true, leave: true));
        }
    }

    private void ShowButtons(bool roll, bool leave)
    {
        _gachaButton.Object.SetActive(roll);
        _film.SetActive(leave && _adData != null);
        _clearButton.Object.SetActive(leave);
        SetInteractable(true);
    }

    private void SetInteractable(bool on) =>
        _gachaButton.Interactable = _adBtn.Interactable = _clearButton.Interactable = on;

    /// <summary>The button for a snack that a film pays; once it was used, a sign in its place.</summary>
    private void ShowFilm(bool isOpen)
    {
        _adBtn.Object.SetActive(isOpen);
        _goAdSoldOut.SetActive(!isOpen && _adData != null);
    }

    // ---- cooking ----

    public void OnClickGachaCook(bool isRetry)
    {
        bool isLimited = TheRun.ChapterOptionInfo.TryGetValue(ChapterOptionInfoType.VendingMachineGachaCount, out int most);
        if (!isRetry && isLimited && most <= TheRun.FoodGachaCount) MessageBoxConfirm.Notify("OK팝업_구매횟수초과");
        else Cook(isRetry, failed: null);
    }

    /// <param name="failed">nothing was cooked, and the player may try again</param>
    internal void Cook(bool isRetry, Action? failed)
    {
        SetInteractable(false);
        NetworkManager.Instance.Request("ingame/gacha-cook", new GachaCook { isRetry = isRetry }, Refused);

        void Refused()
        {
            SetInteractable(true);
            failed?.Invoke();
        }
    }

    /// <summary>The server has chosen a snack.</summary>
    public void FinishGacha(string buffId)
    {
        ShowButtons(roll: false, leave: false);
        Run(Cooking());

        IEnumerator Cooking()
        {
            yield return util.WaitAnimation(_animation, "SnackTruck_cook");
            _animation.Play("SnackTruck_idle");
            while (UIManager.Instance.GetTop() != this) yield return null;   // the player reads or answers something else
            _ = ShowSnack(buffId);
        }
    }

    private async Task ShowSnack(string buffId)
    {
        if (Table.Get<TableInstanceBuff>().GetData(buffId) is not { } snack)
        {
            // Not the player's fault: the way must go on.
            ShowButtons(roll: false, leave: true);
            MessageBoxConfirm.Notify("버프 당첨 안됨");
            return;
        }

        (await UIManager.Instance.PushPopupAsync<SnackResultPopup>())?.Setup(snack, Take, isRetry: true);
        if (UIManager.Instance.FindPopup<SnackResultPopup>() is not { CanRetry: true } cooked) return;
        if (IsHerOwn) return;
        if (TutorialBase.Offer<Tutorial_20_Food_Truck_Finish>(cooked)) return;
        TutorialBase.Offer<Tutorial_24_Food_Truck_ReGacha>(cooked);

        void Take() => NetworkManager.Instance.Request("ingame/gacha-get-cook", new GachaGetCook(), ShowAgain);
        void ShowAgain() => _ = ShowSnack(buffId);
    }

    /// <summary>The snack is the player's.</summary>
    public void FinishGetGacha()
    {
        UIManager.Instance.FindHud<Hud_Battle>()?.RefreshInstanceBuff(isRemoveEffect: false);
        Arrive();
    }

    // ---- a snack for a film ----

    public void OnClickAd()
    {
        if (_adData != null) _ = ShowOffer(_adData, AdConfirmState.Snack);
    }

    /// <summary>The film was seen; at this truck there is no other.</summary>
    public void RefreshAd()
    {
        TheRun.VendingMachineFreeCookCount++;
        ShowFilm(isOpen: false);
    }

    // ---- driving on ----

    /// <summary>Nothing is left to be ordered.</summary>
    private IEnumerator CookedOut()
    {
        yield return util.WaitAnimation(_animation, "SnackTruck_cook_out");
        yield return Co_SnackPopupOut();
    }

    public void OnClickStageClear()
    {
        _clearButton.Interactable = false;
        Run(Co_SnackPopupOut());
    }

    public IEnumerator Co_SnackPopupOut()
    {
        ShowButtons(roll: false, leave: false);
        yield return util.WaitAnimation(_animation, "SnackTruck_out");
        NetworkManager.Instance.Request("outgame/clear-stage-out-game", new ClearStageOutgame(), TryAgain);

        // The truck is gone: only the way out is left.
        void TryAgain() => ShowButtons(roll: false, leave: true);
    }
}
