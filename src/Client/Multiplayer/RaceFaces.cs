using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>The faces of the racers on a map of their road, each at the stage that it has reached.
/// A tap on one tells who is there.</summary>
public sealed class RaceFaces : Component
{
    private const int FacesInARow = 3;
    private const float FacePitch = 38, FirstFace = 74;

    /// <summary>Where the face of a racer stands at a stage; null while the map has no such stage.</summary>
    /// <param name="number">how many others stand there before it</param>
    public delegate (SceneObject Floor, Vector2 At)? FacePlace(int stage, int number);

    private MultiModePlayerThumbnail[] _thumbnails = [];

    /// <summary>All of them, the player too, above the stages of a small road.</summary>
    public void FollowAll(MultiplayGameInfo race, List<ScrollItem> stages)
    {
        Follow(race, () => [MultiPlayManager.GetPlayer(race), .. race.Players], PlaceAt);

        (SceneObject, Vector2)? PlaceAt(int stage, int number)
        {
            if (stages.ElementAtOrDefault(stage - 1) is not { } slot) return null;

            // Of three in a row the first stands in the middle (0), the second to the right (1), the third to the left (-1).
            int column = (number + 1) % FacesInARow - 1;
            int row = number / FacesInARow;
            return (slot.Object, new(column * FacePitch, FirstFace + row * FacePitch));
        }
    }

    /// <param name="racers">who is shown: on the map of a run the player stands there in person</param>
    public void Follow(MultiplayGameInfo race, Func<List<MultiplayUser>> racers, FacePlace place)
    {
        Stop(nameof(Move));
        Run(Move(race, racers, place));
    }

    /// <summary>Takes all faces off the map. Its rows serve the next run, too, which may be no race.</summary>
    public void Clear()
    {
        Stop(nameof(Move));
        foreach (var face in _thumbnails) face.WaitAt(Object);
    }

    private IEnumerator Move(MultiplayGameInfo race, Func<List<MultiplayUser>> racers, FacePlace place)
    {
        while (true)
        {
            double now = MultiPlayManager.PlayTime(race);
            var stages = racers()
                .Zip(_thumbnails, (racer, face) => (racer, face))
                .GroupBy(pair => MultiPlayManager.StageOf(race, pair.racer, now));

            foreach (var stage in stages)
            {
                foreach (var (number, (racer, face)) in stage.Index())
                {
                    face.Setup(race, racer, now);
                    if (place(stage.Key, number) is { } spot) face.StandAt(spot.Floor, spot.At);
                }
            }
            yield return Wait.Seconds(1);
        }
    }
}

/// <summary>The face of one racer on the map.</summary>
public sealed class MultiModePlayerThumbnail : Component
{
    private Image _otherThumbnail = null!, _otherBubble = null!;
    private SceneObject _otherClear = null!;
    private ClipPlayer _ani = null!;
    [NotCloned] private Routine? _move;
    [NotCloned] private (MultiplayGameInfo Race, int Stage)? _where;

    public void Setup(MultiplayGameInfo race, MultiplayUser racer, double now)
    {
        var state = racer.StateAt(now);
        _where = (race, MultiPlayManager.StageOf(race, racer, now));
        _otherThumbnail.ShowFace(racer, state);
        _otherBubble.Color = RacerLook.Colour(race, racer);
        _otherClear.SetActive(state == Define.HistoryStateType.ChapterClear);
    }

    public void OnClick()
    {
        if (_where is { } where) _ = ChapterPlayerInfoPopup.Open(where.Race, where.Stage);
    }

    /// <summary>Goes out here and comes in at the other stage; on the same one it only moves up.</summary>
    public void StandAt(SceneObject floor, Vector2 place)
    {
        if (Object.Parent == floor)
        {
            if (Box.Position != place) Object.MoveTo(place, .3f, Eases.InOutSine);
            return;
        }

        bool isFirst = _move == null;
        _move?.Stop();
        _move = Run(CoStageMoveReturn(floor, place, isFirst));
    }

    /// <summary>Waits out of sight until there is a race again.</summary>
    public void WaitAt(SceneObject home)
    {
        _move?.Stop();
        _move = null;
        Object.SetParent(home);
    }

    private IEnumerator CoStageMoveReturn(SceneObject floor, Vector2 place, bool isFirst)
    {
        if (!isFirst) yield return util.WaitAnimation(_ani, "MultiMode_Mark_PlayerFace_out");
        Object.SetParent(floor);
        Box.Position = place;
        _ani.Play("MultiMode_Mark_PlayerFace_in");
    }
}
