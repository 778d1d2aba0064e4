/*
 * Runs one game world without a window and yields figures on what its frames cost. The figures are
 * taken in a fixed order on that shared world: a filled screen against a recording of its own
 * drawing, then a still page, a popup opened again and again, and a long list scrolled to its end
 * and back. Each stage first shows its page or clears the one before, and steps some frames so
 * that start-up work stays out of the numbers. Time and allocation are taken by two small helpers
 * that wrap a piece of work.
 */
using System.Diagnostics;
using System.Numerics;
using SkiaSharp;
using Vantor.Client;
using Vantor.Desktop;
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.Bench;

/// <summary>What the tree of a screen costs beyond the drawing itself, and what opening and scrolling cost.</summary>
public static class ScreenBench
{
    private static readonly Waiting Waits = new();

    /// <summary>
    /// Runs lazily, as the caller asks for figures. The world and its temporary folder live until
    /// the enumeration ends or is disposed, so the nested figures must be yielded inside the try.
    /// </summary>
    public static IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            using var world = new World { Assets = new AssetStore(Content.Prepare()), Device = new Device(folder) };
            world.Resize(1280, 720);
            Game.Begin(world, "Gallery");
            world.Step();

            var top = world.Scenes.New("Usual screen");
            // A move of 4 units over so long a duration keeps the tweens at work while the picture
            // hardly changes, so the recording made below stays comparable.
            foreach (var moving in UsualScreen(world, top)) moving.MoveTo(moving.Box.Position + new Vector2(0, 4), 100_000);
            using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
            Frames(60);

            // The same calls with the same pictures, without the tree that made them.
            using var recorder = new SKPictureRecorder();
            world.Draw(recorder.BeginRecording(new(0, 0, 1280, 720)));
            using var calls = recorder.EndRecording();

            // By turns, so that both meet the same moods of the machine.
            var tree = new List<double>();
            var direct = new List<double>();
            for (int i = 0; i < 300; i++)
            {
                tree.Add(Milliseconds(Frame));
                direct.Add(Milliseconds(() => surface.Canvas.DrawPicture(calls)));
            }
            // Both sides paint the same calls onto the same surface, so what the ratio has above 1
            // is the cost of stepping and walking the tree.
            yield return new("a usual screen with 50 tweens, against its drawing alone", tree.Median() / direct.Median(), "x", 1.25);

            // The tweens must go first, or the frames below would not be still.
            top.Destroy();
            Show(world, "Widgets");
            Frames(60);
            yield return new("allocated by 100 frames in which nothing changes", Allocated(() => Frames(100)), "B", 0);

            foreach (var figure in Popups(world)) yield return figure;
            foreach (var figure in LongList(world)) yield return figure;

            void Frames(int count)
            {
                for (int i = 0; i < count; i++) Frame();
            }

            void Frame()
            {
                world.Step();
                world.Draw(surface.Canvas);
            }
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    /// <summary>
    /// Returns the objects of at most 50 labels for the caller to move; with fewer labels there
    /// would be fewer tweens than the figure's name says.
    /// </summary>
    private static List<SceneObject> UsualScreen(World world, SceneObject top)
    {
        var slot = world.Assets.Get<SceneObject>("Prefab/Common/ItemSlot.prefab")!;
        var card = world.Assets.Get<SceneObject>("Prefab/Common/CommonNormalCard.prefab")!;
        var gear = Table.Get<TableEquipment>().GetRows();
        for (int i = 0; i < 12; i++)
        {
            var o = slot.Clone(top);
            // Six slots to a row: i = 7 is column 1 of row 1, at (-448, 104).
            o.Box.Position = new(-560 + i % 6 * 112, 220 - i / 6 * 116);
            o.Get<ItemSlot>()!.SetEquipment(gear[i], i, action: null, reinforceValue: i % 3, transcendenceValue: i % 4);
        }

        for (int i = 0; i < 5; i++)
        {
            var o = card.Clone(top);
            o.Box.Position = new(-500 + i * 170, -180);
            o.Get<CommonNormalCard>()!.SetSkill(Table.Get<TableSkill>().GetRowByIndex(i), i, CardSettingOption.None, setGrade: 1);
        }
        return [.. top.GetAll<Label>().Select(label => label.Object).Take(50)];
    }

    private static IEnumerable<Figure> Popups(World world)
    {
        var times = new List<double>();
        var sizes = new List<double>();
        for (int i = 0; i < 60; i++)
        {
            MessageBoxConfirm? popup = null;
            void Open()
            {
                popup = UIManager.Instance.PushPopup<MessageBoxConfirm>();
                popup!.Setup(MessageBoxType.OkCancel, "공용스트링_확인");
                world.Step();
            }

            // Even rounds are timed and odd ones weighed, 30 of each. The first opening, which is
            // the cold one, is a single value among the 30 times and hardly moves their median.
            if (i % 2 == 0) times.Add(Milliseconds(Open));
            else sizes.Add(Allocated(Open));

            // Gives the popup frames to settle before the click, and as many after it before the
            // next one opens.
            for (int frame = 0; frame < 30; frame++) world.Step();
            popup!.Click_OK();
            for (int frame = 0; frame < 30; frame++) world.Step();
        }
        yield return new("opening a popup that was open before, and its first frame", times.Median(), "ms", 2);
        yield return new("allocated by both", sizes.Median() / 1024, "KB", 20);
    }

    /// <summary>To the end and back, each frame so far that all rows are new. The painting itself is left out:
    /// a still page costs as much.</summary>
    private static IEnumerable<Figure> LongList(World world)
    {
        Show(world, "Lists");
        using var recorder = new SKPictureRecorder();
        Frame();

        var list = world.Root.GetAll<InfiniteScroll>().Find(list => list.Object.Name == "Rows")!;
        int made = 0;
        int filled = 0;
        int last = 0;
        // Counts from InitData onwards and is not reset before the scrolling, unlike the count of
        // fills.
        list.OnCreateItem += _ => made++;
        list.OnFill += (item, _) =>
        {
            filled++;
            last = Math.Max(last, item + 1);
        };
        list.InitData(10_000, firstSetting: false);
        for (int i = 0; i < 60; i++) Frame();

        filled = 0;
        var frames = new List<double>();
        for (int i = 0; i <= 400; i++)
        {
            // Moves 50 rows a frame: i = 200 gives 10,000, i = 201 gives 9,950 and i = 400 is back
            // at 0.
            int line = (i <= 200 ? i : 400 - i) * 50;
            frames.Add(Milliseconds(() =>
            {
                list.SetVerticalTargetPos(line);
                Frame();
            }));
        }
        // Without this check, a list that stopped early would yield figures for a shorter way.
        if (last < 10_000) throw new InvalidOperationException($"the list came no further than row {last}");

        // Of 401 sorted frames this takes index 396, so the four slowest are left out.
        frames.Sort();
        yield return new("a frame while 10,000 rows pass by, 99 of 100", frames[frames.Count * 99 / 100], "ms", 4);
        yield return new("rows filled in each of them", (double)filled / frames.Count, "");
        yield return new("rows made by that", made, "", 0);

        void Frame()
        {
            world.Step();
            world.Draw(recorder.BeginRecording(new(0, 0, 1280, 720)));
            recorder.EndRecording().Dispose();
        }
    }

    /// <summary>
    /// Calls the button's handler directly, without any input, and throws if no button has that
    /// title. It steps no frame, so callers do that before they rely on the new page.
    /// </summary>
    private static void Show(World world, string page) =>
        world.Root.GetAll<Button>().Find(button => button.Object.Find("Title")?.Get<Label>()?.Text == page)!.Clicked!();

    /// <summary>Without the time in which the machine was busy with other programs.</summary>
    private static double Milliseconds(Action work)
    {
        var waited = Waits.Seconds;
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds - (Waits.Seconds - waited) * 1000;
    }

    /// <summary>
    /// Counts bytes allocated by the calling thread only. The counter never falls when memory is
    /// collected, so a collection during the work does not distort it.
    /// </summary>
    private static double Allocated(Action work)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
