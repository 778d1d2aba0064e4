/*
 * Draws the racers on the waiting room's screens, on the map, in the list beside a run and in the
 * watch popup. Places and states are not kept here: the two lists work them out again every second
 * from the play time, through MultiPlayManager and StateAt. MultiplayRankItem also holds the
 * static helpers for portrait and colour that the other classes share, and these number a racer by
 * the current race. The loops end by themselves: the rank list hides when there is no current
 * race, and the popup closes once its race's end time has passed.
 */
using System.Collections;

namespace Vantor.Client;

// The racers as the player sees them: on the screens of the waiting room, in the list beside a run, and on its map.

/// <summary>A racer's little screen: dark until the racer has come.</summary>
public sealed class MultiModeCRT : Component
{
    private SceneObject _goOn = null!, _goOff = null!, _goMyObj = null!;
    private Image _goCharacterThumbnail = null!, _ring = null!;
    private Label _textNickName = null!;

    /// <summary>
    /// Back to dark. Setup calls this first, so a screen used before does not show as lit while it
    /// waits for its next racer.
    /// </summary>
    public void Init() { _goOn.SetActive(false); _goOff.SetActive(true); _goMyObj.SetActive(false); }

    /// <param name="waitTime">seconds until the racer comes</param>
    public void Setup(MultiplayUser racer, float waitTime, bool isPlayer)
    {
        Init();
        _textNickName.Text = Markup.Escape(racer.Nickname);
        _ring.Color = MultiplayRankItem.Ring(racer);
        _goCharacterThumbnail.SetSprite("Atlas_CharacterThumbnail", MultiplayRankItem.Face(racer.CharacterSkinId));
        Run(Co_Setup(waitTime, isPlayer));
    }

    private IEnumerator Co_Setup(float delay, bool isPlayer)
    {
        // A wait of 0 or less is skipped, and the screen lights up without a pause.
        if (delay > 0) yield return Wait.Seconds(delay);
        _goOn.SetActive(true);
        _goOff.SetActive(false);
        _goMyObj.SetActive(isPlayer);
        // The player's own arrival makes no sound.
        if (!isPlayer) SoundManager.Instance.PlayFx("FX_Badge_Get.wav");
    }
}

/// <summary>A racer's face on the map, at the stage that the racer has reached.</summary>
public sealed class MultiModePlayerThumbnail : Component
{
    private Image _otherThumbnail = null!, _otherBubble = null!;
    private SceneObject _otherClear = null!;
    private ClipPlayer _ani = null!;
    /// <summary>
    /// Also tells whether the face has been placed before: it is null until the first move to a
    /// floor and stays set after that move has ended.
    /// </summary>
    [NotCloned] private Routine? _move;

    public void Setup(MultiplayUser racer, double now)
    {
        var state = racer.StateAt(now);
        _otherThumbnail.SetSprite("Atlas_CharacterThumbnail", MultiplayRankItem.Face(racer.CharacterSkinId));
        // Setting null in the other states takes the grey off again when the face is set up anew.
        _otherThumbnail.Look = _otherBubble.Look = state == Define.HistoryStateType.GameOver ? Looks.Grey : null;
        _otherClear.SetActive(state == Define.HistoryStateType.ChapterClear);
        _otherBubble.Color = MultiplayRankItem.Ring(racer);
    }

    /// <summary>Goes out here and comes in at the other stage; on the same one it only moves up.</summary>
    public void StandAt(SceneObject floor, System.Numerics.Vector2 place)
    {
        // On the same floor a repeated call with an unchanged place starts nothing; a changed one
        // glides there in 0.3 seconds.
        if (Object.Parent == floor) { if (Box.Position != place) Object.MoveTo(place, .3f, Eases.InOutSine); return; }
        bool isFirst = _move == null;
        // A move still under way would otherwise put the face on its older floor after the new one
        // has begun.
        _move?.Stop();
        _move = Run(CoStageMoveReturn(floor, place, isFirst));
    }

    private IEnumerator CoStageMoveReturn(SceneObject floor, System.Numerics.Vector2 place, bool isFirst)
    {
        // On its first showing the face has no stage to leave, so the exit clip is skipped.
        // Otherwise the clip plays to its end on the old floor before the parent changes.
        if (!isFirst) yield return util.WaitAnimation(_ani, "MultiMode_Mark_PlayerFace_out", null);
        Object.SetParent(floor);
        Box.Position = place;
        _ani.Play("MultiMode_Mark_PlayerFace_in");
    }
}

/// <summary>One racer in the list of a running race.</summary>
public sealed class MultiplayRankItem : Component
{
    private Image _icon = null!, _frame = null!;
    private Label _rank = null!, _stage = null!, _name = null!;
    private SceneObject _me = null!, _isClear = null!;
    /// <summary>
    /// Null until the first Setup. From then on it ties this row to one racer, and
    /// MultiPlayRankList finds the row's place by it.
    /// </summary>
    [NotCloned] public MultiplayUser? Racer;

    /// <summary>
    /// Tones and Rings are read with the same number, so both need nine entries, in step with the 9
    /// in Number.
    /// </summary>
    private static readonly string[] Tones = ["defence", "attack", "utility", "blessing", "ailment", "season", "ultimate", "normal", "legend"];
    private static readonly uint[] Rings = [0xFF3B9CF0, 0xFFE2443F, 0xFF5CC24A, 0xFFFFD23F, 0xFF9A5CF0, 0xFF2BC4B0, 0xFFF57AC0, 0xFFD5DBE8, 0xFFF98A2B];
    /// <summary>
    /// The position in Players plus one, within nine. Someone not listed there, or no current race,
    /// gives -1 + 1 = 0, the first colour. The first of Players gets 1, the eighth 8, and a ninth
    /// wraps round to 0. A change in the order of Players changes the colours.
    /// </summary>
    private static int Number(MultiplayUser racer) => ((MultiPlayManager.Instance.CurrentMultiGameInfo?.Players.FindIndex(other => other.UserId == racer.UserId) ?? -1) + 1) % 9;
    public static string Tone(MultiplayUser racer) => "tile_" + Tones[Number(racer)];
    public static SkiaSharp.SKColor Ring(MultiplayUser racer) => Rings[Number(racer)];

    /// <summary>
    /// A skin missing from the table does not throw: the name becomes "C__Thumbnail".
    /// </summary>
    public static string Face(string skinId) => $"C_{Table.Get<TableCharacterSkinData>().GetCharacterSkinData(skinId)?.Resources}_Thumbnail";

    public void Setup(MultiplayUser racer, int rank, int stage, Define.HistoryStateType state, bool isPlayer)
    {
        Racer = racer;
        _icon.SetSprite("Atlas_CharacterThumbnail", Face(racer.CharacterSkinId));
        _icon.Look = state == Define.HistoryStateType.GameOver ? Looks.Grey : null;
        _frame.Color = Ring(racer);
        _name.Text = Markup.Escape(racer.Nickname);
        (_rank.Text, _stage.Text) = ($"{rank}", StringHelper.GetStringFormat("인게임_챕터맵_스테이지", stage));
        _me.SetActive(isPlayer);
        _isClear.SetActive(state == Define.HistoryStateType.ChapterClear);
        // The clear mark takes the place of the stage label. A fallen racer keeps the label, with
        // a grey portrait.
        _stage.Object.SetActive(!_isClear.ActiveSelf);
    }
}

/// <summary>Who is ahead, beside the map and the battles of a race. The rows change places as the others go on.</summary>
public sealed class MultiPlayRankList : Component
{
    private const float RowHeight = 140, GlideSeconds = .35f;

    private MultiplayRankItem[] _items = [];
    private Label _notice = null!;
    private SceneObject _goNotice = null!;
    /// <summary>
    /// Play time of the last end announced, so that the next refresh does not announce it again. It
    /// starts below 0 because no end has been told yet.
    /// </summary>
    [NotCloned] private double _told = -1;

    /// <summary>
    /// Stopping first keeps a second call from leaving two loops at work on the same rows.
    /// </summary>
    public void Setup() { Stop(nameof(Follow)); Run(Follow()); }

    private IEnumerator Follow()
    {
        // The current race is read again on each pass, so the list notices by itself when it is
        // gone or replaced.
        while (MultiPlayManager.Instance.CurrentMultiGameInfo is { } game)
        {
            Refresh(game);
            yield return Wait.Seconds(1);
        }
        Object.SetActive(false);
    }

    private void Refresh(MultiplayGameInfo game)
    {
        double now = MultiPlayManager.PlayTime(game);
        long player = Player.UserId;
        var ranks = MultiPlayManager.GetCurrentRankList(game);
        // Each racer keeps a row; the rows glide to their places.
        foreach (var (i, item) in _items.Index())
        {
            // A row without a racer takes the one at its own index; later it looks for the same
            // racer by id, wherever that one stands now. Rows beyond the number of racers find
            // nobody and are hidden.
            var racer = item.Racer == null ? ranks.ElementAtOrDefault(i) : ranks.Find(racer => racer.UserId == item.Racer.UserId);
            item.Object.SetActive(racer != null);
            if (racer == null) continue;
            int place = ranks.IndexOf(racer), stage = MultiPlayManager.StageOf(game, racer, now);
            // Has to be read before Setup, which fills in Racer.
            bool isNew = item.Racer == null;
            item.Setup(racer, place + 1, stage, racer.StateAt(now), racer.UserId == player);
            var to = new System.Numerics.Vector2(place * RowHeight, 0);
            // A new row is put straight at its place, while a known one glides. Places count from
            // 0 and run along x, so the third racer stands at 280. The glide of 0.35 seconds is
            // over before the next refresh.
            if (isNew) item.Box.Position = to; else if (item.Box.Position != to) item.Object.MoveTo(to, GlideSeconds, Eases.Find("easeInOutSine"));
        }
        Announce(game, now);
    }

    /// <summary>Says who has just finished or fallen.</summary>
    private void Announce(MultiplayGameInfo game, double now)
    {
        // A racer's last history may lie ahead of the play time, so it counts only once reached.
        // It must also be less than two seconds old and later than the last one told. At 100
        // seconds, an end at 99.5 is announced; at 101 it no longer passes, and the notice goes
        // away. Of several, the latest wins. PlayHistories must not be empty, as [^1] would throw.
        var last = game.Players.Select(racer => (Racer: racer, End: racer.PlayHistories[^1])).Where(r => r.End.ElapsedTime <= now && r.End.ElapsedTime > Math.Max(_told, now - 2)).OrderBy(r => r.End.ElapsedTime).LastOrDefault();
        _goNotice.SetActive(last.Racer != null);
        if (last.Racer == null) return;
        _told = last.End.ElapsedTime;
        _notice.Text = StringHelper.GetStringFormat(last.End.StateType == Define.HistoryStateType.ChapterClear ? "경주_완주_알림" : "경주_탈락_알림", Markup.Escape(last.Racer.Nickname), last.End.Stage);
    }
}

/// <summary>A race whose own part is over, or goes on behind its door.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_Watch_Popup")]
public sealed class RaceWatchPopup : UIBasePopup
{
    private InfiniteScroll _list = null!;
    [NotCloned] private MultiplayGameInfo _game = new();

    public void Setup(MultiplayGameInfo game)
    {
        _game = game;
        Stop(nameof(CoRemainTime));
        Run(CoRemainTime());
    }

    private IEnumerator CoRemainTime()
    {
        // The flag marks the first pass, which builds the list; later passes redraw the visible
        // rows.
        for (bool first = true; Now <= _game.InGameInfo!.EndTime; first = false)
        {
            double now = MultiPlayManager.PlayTime(_game);
            long player = Player.UserId;
            var ranks = MultiPlayManager.GetCurrentRankList(_game);
            // Set again on each pass because the lambda holds that pass's ranking and play time.
            // With the old one, UpdateVisible would draw old places.
            _list.OnFill = (i, row) => ((RaceWatchItem)row).Setup(ranks[i], i + 1, now, MultiPlayManager.StageOf(_game, ranks[i], now), _game.InGameInfo.ClearType, ranks[i].UserId == player);
            if (first) _list.InitData(ranks.Count, false); else _list.UpdateVisible();
            yield return Wait.Seconds(1);
        }
        Close();
    }
}

/// <summary>
/// A row of the watch popup, filled from values worked out by the caller, so that all rows of a
/// pass share one play time.
/// </summary>
public sealed class RaceWatchItem : ScrollItem
{
    private Image _icon = null!;
    private Label _rank = null!, _name = null!, _stage = null!;
    private SceneObject _mine = null!, _clear = null!;

    public void Setup(MultiplayUser racer, int rank, double now, int stage, Define.ChapterClearType own, bool isPlayer)
    {
        // The player's state comes from the race's ClearType, the others' from their histories at
        // this play time. A ClearType of GAME_OVER turns the player's row grey; one that is
        // neither that nor CHAPTER_CLEAR counts as still under way.
        var state = !isPlayer ? racer.StateAt(now) : own switch { Define.ChapterClearType.CHAPTER_CLEAR => Define.HistoryStateType.ChapterClear, Define.ChapterClearType.GAME_OVER => Define.HistoryStateType.GameOver, _ => Define.HistoryStateType.None };
        _icon.SetSprite("Atlas_CharacterThumbnail", MultiplayRankItem.Face(racer.CharacterSkinId));
        _icon.Look = state == Define.HistoryStateType.GameOver ? Looks.Grey : null;
        (_rank.Text, _name.Text) = ($"{rank}", Markup.Escape(racer.Nickname));
        // A fallen racer's stage gives way to the word for it. A finisher keeps the stage here and
        // gets the clear mark as well, unlike in MultiplayRankItem.
        _stage.Text = state == Define.HistoryStateType.GameOver ? StringHelper.GetString("경주_탈락") : StringHelper.GetStringFormat("인게임_챕터맵_스테이지", stage);
        _mine.SetActive(isPlayer);
        _clear.SetActive(state == Define.HistoryStateType.ChapterClear);
    }
}
