using System.Collections;

namespace Vantor.Client;

/// <summary>A lesson that is given once over a real screen. The screen is dark except for what the lesson is about,
/// and a tap there does what the screen itself would do. Its number is part of its name; the server keeps the numbers
/// that are done.</summary>
public abstract class TutorialBase : UIBasePopup
{
    /// <summary>The steps in their order; one at a time is shown.</summary>
    protected SceneObject[] _goStep = [];

    protected static UIManager Screens => UIManager.Instance;

    public virtual void Setup() => Show(0);
    public virtual void OnClick_NextStep(int step) => Show(step + 1);

    /// <summary>Shows one step, from 0. Behind the last one there is nothing to show;
    /// the lesson still waits for a button or the back key.</summary>
    protected void Show(int step)
    {
        foreach (var (i, part) in _goStep.Index()) part.SetActive(i == step);
    }

    protected void HideSteps() => Show(-1);

    /// <summary>The step that was there in the last frame: the tap that brings one must not end it.</summary>
    private SceneObject? _lit;

    protected override void OnFrame()
    {
        var before = _lit;
        _lit = Array.Find(_goStep, part => part.ActiveSelf);
        if (_lit == before && !WillBeHide && IsTapInLight) OnClickClose();
    }

    /// <summary>A finger has just touched what a step leaves open: the screen behind answers it.</summary>
    protected bool IsTapInLight => World.Input.WasReleased && _lit?.Get<TutorialShade>()?.IsOpenAt(World.Input.Point) == true;

    /// <summary>A finger is anywhere on the screen, or was until now.</summary>
    protected bool IsTouched => World.Input.IsDown || World.Input.WasReleased;

    // ---- when it is due ----

    /// <summary>The number in a lesson's name: "Tutorial_03_ChapterMap" is "3".</summary>
    public static string IdOf(Type lesson) => lesson.Name.Split('_')[1].TrimStart('0');

    public static bool IsDone(string id) => Player.TutorialList.Exists(done => done.Id == id);
    public static bool IsDue(string id) => !IsDone(id) && Table.Get<TableTutorialUnlock>().GetTutorialUnlock(id);
    public static bool IsDue<T>() where T : TutorialBase => IsDue(IdOf(typeof(T)));

    /// <summary>Gives the lesson if it is due; says whether it was.
    /// One at a time: another one waits for its next occasion.</summary>
    /// <param name="room">that it speaks of: a lesson never begins over something else</param>
    public static bool Offer<T>(UIViewController room) where T : TutorialBase
    {
        if (!IsDue<T>() || Screens.CheckTutorialOpen() || room.IsBehind) return false;
        Open<T>();
        return true;
    }

    /// <summary>The same for a room that was just entered: the dialog that led there may still be closing.</summary>
    public static void OfferOnEntry<T>(UIViewController room) where T : TutorialBase
    {
        const float LongestWait = 1;   // seconds
        room.Run(OfferWhenFree());

        IEnumerator OfferWhenFree()
        {
            float waited = 0;
            while (room.IsBehind && waited < LongestWait)
            {
                yield return null;
                waited += room.World.Clock.Delta;
            }
            Offer<T>(room);
        }
    }

    public static void Open<T>() where T : TutorialBase => Screens.PushTutorial<T>()?.Setup();

    // ---- when it is done ----

    /// <summary>The end of most lessons.</summary>
    public virtual void OnClickClose()
    {
        ClearIfNew();
        Close();
    }

    /// <summary>The back key leaves a lesson, and does nothing of what its buttons do.
    /// Whoever has come to the last words has had it; else it comes again on another occasion.</summary>
    public override bool OnPreBack()
    {
        bool isAtEnd = _goStep.Length > 0 && _goStep[^1].ActiveSelf;
        if (ExitOnBack && isAtEnd) ClearIfNew();
        return ExitOnBack;
    }

    /// <summary>Tells the server that the lesson was given.</summary>
    protected void Clear() => Clear(IdOf(GetType()));

    protected void ClearIfNew()
    {
        if (!IsDone(IdOf(GetType()))) Clear();
    }

    public static void Clear(string id) =>
        NetworkManager.Instance.Request("outgame/tutorial-clear", new TutorialClear { TutorialId = id });

    // ---- the screen behind ----

    /// <summary>An open screen, on whatever stack.</summary>
    protected static T? On<T>() where T : UIViewController => Screens.FindScreen(typeof(T).Name) as T;

    /// <summary>Moves the bright place of a step to a thing that is known only now.</summary>
    protected void Light(int step, string thing) => _goStep[step].Get<TutorialShade>()!.Spot!.On = thing;

    /// <summary>Opens a place under the lesson, which goes on when it is there.</summary>
    protected async Task GoTo(MissionMoveType place, int next)
    {
        HideSteps();   // a second tap must not open it twice
        await Screens.ContentsMove(place);
        Show(next);
    }
}

/// <summary>Holds parts of a lesson back for a moment, so that a fast finger does not tap past them.</summary>
public sealed class TutorialUtil : Component
{
    public float _delayTime;
    private SceneObject[] _delayActiveObj = [];
    private Button[] _delayActiveButton = [];

    protected override void OnEnabled()
    {
        Set(false);
        Stop(nameof(Co_Delay));
        Run(Co_Delay());
    }

    private IEnumerator Co_Delay()
    {
        yield return Wait.Seconds(_delayTime);
        Set(true);
    }

    private void Set(bool on)
    {
        foreach (var part in _delayActiveObj) part.SetActive(on);
        foreach (var button in _delayActiveButton) button.Interactable = on;
    }
}
