using Vantor.Engine;

namespace Vantor.Client.Tests;

/// <summary>What is to be seen on the screen: a line for each page, card and row, with its words, pictures and what is off.</summary>
public sealed partial record Look(SceneObject Object, string Owner, List<string> Things)
{
    private static readonly HashSet<Type> Small = [typeof(PellarLocalize), typeof(ButtonController), typeof(ItemSlot), typeof(SlotGestures), typeof(UISoundClick), typeof(play_sound), typeof(TimeTracker), typeof(CallingMark), typeof(TextChangeEffect), typeof(ScrollBar), typeof(CurrencyAnimation)];

    private static readonly HashSet<string> Decor = ["glow", "rays", "house", "tile_glow", "tile_normal", "bar_top", "plus", "close", "icon_back", "icon_home"];

    /// <summary>Dots that come and go, seconds, of which a few more or less pass each time, where a picture was kept, and the version of the tables.</summary>
    [System.Text.RegularExpressions.GeneratedRegex(@"\.{2,}$|(?<=\b\d:|\d:\d\d:)\d\d$|(?<= )\S+(?=\.png$)|(?<=^\d\.\d\.\d\.)\d{2,}")] internal static partial System.Text.RegularExpressions.Regex Restless();

    /// <summary>To five minutes, for the same reason.</summary>
    private static TimeSpan Roughly(TimeSpan time) => TimeSpan.FromMinutes(Math.Round(time.TotalMinutes / 5) * 5);

    public override string ToString() => $"{Owner}: {string.Join(" | ", Things)}";

    public static List<Look> At(World world)
    {
        // The ticker, tips, the order in which other racers are named, and what a league asks for are left to chance.
        static bool IsByChance(Component part) => part is MiniGuide or CommonLoadingPopup or TutorialFingerFocus or MultiModeCRT or MultiplayRankItem or MultiModePlayerThumbnail or RankingMissionListItem;
        var timers = world.Root.GetAll<TimeTracker>().Where(timer => timer is { IsRunning: true, IsSetTargetTime: true }).ToLookup(timer => timer.labelTimer ?? timer.Object.Get<Label>());
        var rows = new List<Look>();
        Add(world.Root, new(world.Root, "", []));
        return rows.FindAll(row => row.Things.Count > 0);

        void Add(SceneObject o, Look row)
        {
            // A dialog that waits below another one is seen again as it is.
            if (!o.IsActive || o.Get<Group>() is { Enabled: true, Alpha: < .01f } && o.Get<UIViewController>() == null || o.Name == "News" || o.Get<MessageBoxToast>() != null || o.Components.Any(IsByChance)) return;
            bool isRow = o.Parent?.Parent?.Get<InfiniteScroll>() != null;
            if (o.Components.FirstOrDefault(part => part.GetType().Assembly == typeof(Game).Assembly && (isRow || !Small.Contains(part.GetType()))) is { } owner) rows.Add(row = new(o, owner.GetType().Name, []));
            if (o.Get<Label>() is { Enabled: true } label && Markup.Strip(label.Text).Trim() is { Length: > 0 } text)
                row.Things.Add(timers[label].FirstOrDefault() is { } timer ? $"until {timer.GetTargetTimeUtc().Date + Roughly(timer.GetTargetTimeUtc().TimeOfDay):MM-dd HH:mm}" : TimeSpan.TryParseExact(text, @"hh\:mm\:ss", null, out var left) ? $"{Roughly(left):hh\\:mm}" : Restless().Replace(text.Replace('\n', ' '), ""));
            if (o.Get<Image>() is { Enabled: true, Sprite: { HasBorder: false } sprite } image && !Decor.Contains(sprite.Name)) row.Things.Add($"<{sprite.Name}{(image.Look != null ? " grey" : "")}{(image.Fill < 1 ? $" {image.Fill:0.00}" : "")}>");
            if (o.Get<Image>() is { Enabled: true, Fill: < 1, Sprite: { HasBorder: true } } bar) row.Things.Add($"<bar {bar.Fill:0.00}>");
            if (o.Get<Toggle>() is { IsOn: true }) row.Things.Add("(on)");
            if (o.Get<TutorialSpot>() is { On.Length: > 0, Box.Width: > 0 } light) row.Things.Add($"light on {light.On}");
            if (o.Get<TextField>() is { Text.Length: > 0, Kind: not TextKind.Digits } field) row.Things.Add($"[{field.Text}]");
            if (o.Get<Button>() is { } button && (!button.Interactable || button.LooksOff)) row.Things.Add("(off)");
            foreach (var child in o.Children) Add(child, row);
        }
    }

    /// <summary>What has come, gone and changed since.</summary>
    public static IEnumerable<string> Compare(List<Look> before, List<Look> now)
    {
        var (gone, come) = (new List<Look>(before), new List<(Look Row, Look? Was)>());
        // A row that looks as it did, wherever it stands now; else the same one with other things in it; else one of its kind that has made room for it.
        foreach (var fits in (Func<Look, Look, bool>[])[(was, row) => $"{was}" == $"{row}", (was, row) => was.Object == row.Object, (was, row) => was.Owner == row.Owner && was.Things.Count == row.Things.Count])
            foreach (var row in now)
                if (!come.Exists(known => known.Row == row) && gone.Find(was => fits(was, row)) is { } same)
                {
                    gone.Remove(same);
                    come.Add((row, same));
                }
        foreach (var row in now)
            if (come.Find(known => known.Row == row).Was is not { } was) yield return $"+ {row}";
            else if ($"{was}" != $"{row}") yield return $"  {row.Owner}: {Change(was.Things, row.Things)}";
        if (gone.Count > 0) yield return $"- {string.Join(", ", gone.CountBy(row => row.Owner).Select(kind => kind.Value == 1 ? kind.Key : $"{kind.Value} {kind.Key}"))}";
    }

    /// <summary>"500 -> 1,000", or what has come (+) and gone (-) behind something that has stayed.</summary>
    private static string Change(List<string> was, List<string> now)
    {
        // How much of the two is the same from here on.
        var same = new int[was.Count + 1, now.Count + 1];
        for (int i = was.Count - 1; i >= 0; i--)
            for (int k = now.Count - 1; k >= 0; k--)
                same[i, k] = was[i] == now[k] ? same[i + 1, k + 1] + 1 : Math.Max(same[i + 1, k], same[i, k + 1]);

        var changes = new List<string>();
        for (int i = 0, k = 0; i < was.Count || k < now.Count; i++, k++)
        {
            var (gone, come, behind) = (new List<string>(), new List<string>(), i > 0 ? was[i - 1] : "");
            while (i < was.Count && k < now.Count ? was[i] != now[k] : i < was.Count || k < now.Count)
                if (k == now.Count || i < was.Count && same[i + 1, k] >= same[i, k + 1]) gone.Add(was[i++]); else come.Add(now[k++]);
            var (old, next) = (string.Join(" | ", gone), string.Join(" | ", come));
            if (old.Length > 0 && next.Length > 0) changes.Add($"{old} -> {next}");
            else if (old.Length + next.Length > 0) changes.Add($"{behind} {(old.Length > 0 ? "- " + old : "+ " + next)}".Trim());
        }
        return string.Join("; ", changes);
    }
}
