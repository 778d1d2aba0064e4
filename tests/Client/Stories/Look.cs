using System.Text.RegularExpressions;
using Vantor.Engine;
using Group = Vantor.Engine.Group;

namespace Vantor.Client.Tests;

/// <summary>What is to be seen on the screen: a line for each page, card and row, with its words,
/// pictures and what is off.</summary>
public sealed partial record Look(SceneObject Object, string Owner, List<string> Things)
{
    private static readonly HashSet<Type> Small =
    [
        typeof(PellarLocalize), typeof(ButtonController), typeof(ItemSlot), typeof(SlotGestures), typeof(UISoundClick),
        typeof(play_sound), typeof(TimeTracker), typeof(CallingMark), typeof(TextChangeEffect), typeof(ScrollBar),
        typeof(CurrencyAnimation),
    ];

    private static readonly HashSet<string> Decor =
        ["glow", "rays", "house", "tile_glow", "tile_normal", "bar_top", "plus", "close", "icon_back", "icon_home"];

    /// <summary>Dots that come and go, seconds, of which a few more or less pass each time, where a picture was kept,
    /// and the version of the tables.</summary>
    [GeneratedRegex(@"\.{2,}$|(?<=\b\d:|\d:\d\d:)\d\d$|(?<= )\S+(?=\.png$)|(?<=^\d\.\d\.\d\.)\d{2,}")]
    internal static partial Regex Restless();

    /// <summary>To five minutes, for the same reason.</summary>
    private static TimeSpan Roughly(TimeSpan time) => TimeSpan.FromMinutes(Math.Round(time.TotalMinutes / 5) * 5);

    public override string ToString() => $"{Owner}: {string.Join(" | ", Things)}";

    public static List<Look> At(World world)
    {
        var timers = world.Root.GetAll<TimeTracker>()
            .Where(timer => timer is { IsRunning: true, IsSetTargetTime: true })
            .ToLookup(timer => timer.labelTimer ?? timer.Object.Get<Label>());
        var rows = new List<Look>();
        Add(world.Root, new(world.Root, "", []));
        return rows.FindAll(row => row.Things.Count > 0);

        void Add(SceneObject o, Look row)
        {
            if (!IsSeen(o) || o.Name == "News" || o.Get<MessageBoxToast>() != null || o.Components.Any(IsByChance)) return;

            bool isRow = o.Parent?.Parent?.Get<InfiniteScroll>() != null;
            var owner = o.Components.FirstOrDefault(part =>
                part.GetType().Assembly == typeof(Game).Assembly && (isRow || !Small.Contains(part.GetType())));
            if (owner != null) rows.Add(row = new(o, owner.GetType().Name, []));

            row.Things.AddRange(Tell(o, timers));
            foreach (var child in o.Children) Add(child, row);
        }
    }

    /// <summary>A dialog that waits below another one is seen again as it is,
    /// and a finger that shows the way fades only to point again.</summary>
    private static bool IsSeen(SceneObject o)
    {
        bool isClear = o.Get<Group>() is { Enabled: true, Alpha: < .01f };
        bool comesBack = o.Get<UIViewController>() != null || o.Get<Image>()?.Sprite?.Name == "finger";
        return o.IsActive && (!isClear || comesBack);
    }

    /// <summary>The ticker, tips, the order in which other racers are named, and what a league asks for.</summary>
    private static bool IsByChance(Component part) => part
        is MiniGuide or CommonLoadingPopup or TutorialFingerFocus
        or MultiModeCRT or MultiplayRankItem or MultiModePlayerThumbnail or RankingMissionListItem;

    private static IEnumerable<string> Tell(SceneObject o, ILookup<Label?, TimeTracker> timers)
    {
        if (o.Get<Label>() is { Enabled: true } label && Markup.Strip(label.Text).Trim() is { Length: > 0 } text)
            yield return timers[label].FirstOrDefault() is { } timer ? Tell(timer) : Tell(text);

        if (o.Get<Image>() is { Enabled: true, Sprite: { } sprite } image)
        {
            var filled = image.Fill < 1 ? $" {image.Fill:0.00}" : "";
            if (sprite.HasBorder && filled.Length > 0) yield return $"<bar{filled}>";
            if (!sprite.HasBorder && !Decor.Contains(sprite.Name))
                yield return $"<{sprite.Name}{(image.Look != null ? " grey" : "")}{filled}>";
        }

        if (o.Get<Toggle>() is { IsOn: true }) yield return "(on)";
        if (o.Get<TutorialSpot>() is { On.Length: > 0, Box.Width: > 0 } light) yield return $"light on {light.On}";
        if (o.Get<TextField>() is { Text.Length: > 0, Kind: not TextKind.Digits } field) yield return $"[{field.Text}]";
        if (o.Get<Button>() is { } button && (!button.Interactable || button.LooksOff)) yield return "(off)";
    }

    private static string Tell(TimeTracker timer)
    {
        var end = timer.GetTargetTimeUtc();
        return $"until {end.Date + Roughly(end.TimeOfDay):MM-dd HH:mm}";
    }

    private static string Tell(string text)
    {
        if (TimeSpan.TryParseExact(text, @"hh\:mm\:ss", null, out var left)) return $"{Roughly(left):hh\\:mm}";
        return Restless().Replace(text.Replace('\n', ' '), "");
    }

    /// <summary>What has come, gone and changed since.</summary>
    public static IEnumerable<string> Compare(List<Look> before, List<Look> now)
    {
        var gone = new List<Look>(before);
        var come = new List<(Look Row, Look? Was)>();

        // A row that looks as it did, wherever it stands now; else the same one with other things in it;
        // else one of its kind that has made room for it.
        Match((was, row) => $"{was}" == $"{row}");
        Match((was, row) => was.Object == row.Object);
        Match((was, row) => was.Owner == row.Owner && was.Things.Count == row.Things.Count);

        foreach (var row in now)
        {
            var was = come.Find(known => known.Row == row).Was;
            if (was == null) yield return $"+ {row}";
            else if ($"{was}" != $"{row}") yield return $"  {row.Owner}: {Change(was.Things, row.Things)}";
        }

        var kinds = gone.CountBy(row => row.Owner).Select(kind => kind.Value == 1 ? kind.Key : $"{kind.Value} {kind.Key}");
        if (gone.Count > 0) yield return $"- {string.Join(", ", kinds)}";

        void Match(Func<Look, Look, bool> fits)
        {
            foreach (var row in now)
            {
                if (come.Exists(known => known.Row == row) || gone.Find(was => fits(was, row)) is not { } same) continue;
                gone.Remove(same);
                come.Add((row, same));
            }
        }
    }

    /// <summary>"500 -> 1,000", or what has come (+) and gone (-) behind something that has stayed.</summary>
    private static string Change(List<string> was, List<string> now)
    {
        // How much of the two is the same from here on.
        var same = new int[was.Count + 1, now.Count + 1];
        for (int i = was.Count - 1; i >= 0; i--)
        {
            for (int k = now.Count - 1; k >= 0; k--)
                same[i, k] = was[i] == now[k] ? same[i + 1, k + 1] + 1 : Math.Max(same[i + 1, k], same[i, k + 1]);
        }

        var changes = new List<string>();
        for (int i = 0, k = 0; i < was.Count || k < now.Count; i++, k++)
        {
            var gone = new List<string>();
            var come = new List<string>();
            var behind = i > 0 ? was[i - 1] : "";
            while (i < was.Count && k < now.Count ? was[i] != now[k] : i < was.Count || k < now.Count)
            {
                bool hasGone = k == now.Count || i < was.Count && same[i + 1, k] >= same[i, k + 1];
                if (hasGone) gone.Add(was[i++]);
                else come.Add(now[k++]);
            }

            var (old, next) = (string.Join(" | ", gone), string.Join(" | ", come));
            if (old.Length > 0 && next.Length > 0) changes.Add($"{old} -> {next}");
            else if (old.Length > 0) changes.Add($"{behind} - {old}".Trim());
            else if (next.Length > 0) changes.Add($"{behind} + {next}".Trim());
        }
        return string.Join("; ", changes);
    }
}
