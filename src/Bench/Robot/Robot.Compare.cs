/*
 * Checks that what the client holds and shows agrees with the player's stored file. Compare lets
 * Look try up to four times and keeps only what the last look found. Look reads the file, compares
 * the lobby's values if the lobby is active, and the run's values if a run is under way and its
 * bar is active. An empty list means agreement, null that no comparison was possible. The set
 * _told, which also serves the log's faults and the double clicks, keeps a difference from being
 * listed again.
 */
using System.Reflection;
using System.Text.Json;
using Vantor.Client;
using Vantor.Engine;
using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Bench.Robots;

// Between its touches the robot compares the screen with the player's file.
internal sealed partial class Robot
{
    private void Compare()
    {
        var found = Look();
        // What counts up or is on its way is right a moment later.
        for (int again = 0; again < 3 && found is not { Count: 0 }; again++)
        {
            // Null leads to another try as well, so a busy client gets up to 4.5 seconds to come
            // to rest.
            Wait(1.5);
            found = Look();
        }
        if (found == null) return;

        Comparisons++;
        foreach (var difference in found)
        {
            // Numbers are masked before the lookup: "gold: 120 instead of 100" and "gold: 130
            // instead of 120" both become "gold: # instead of #", and only the first is listed.
            if (_told.Add(Digits().Replace(difference, "#"))) Differences.Add(difference);
        }
    }

    /// <summary>The differences; null while the two can't be compared.</summary>
    private List<string>? Look()
    {
        // While a request is under way the file may already be ahead of the client, which would
        // look like a difference.
        if (PlayerAtRest is not { } player) return null;

        var file = Path.Combine(_folder, "players", $"{player.UserId}.json");
        if (!File.Exists(file)) return null;
        if (JsonSerializer.Deserialize<Player>(File.ReadAllBytes(file), MessageJson.Options) is not { } stored) return null;

        var found = new List<string>();
        // What a run has brought reaches the player with the lobby.
        if (UIManager.Instance.FindHud<Hud_Lobby>() is { Object.IsActive: true } lobby)
        {
            Same("gold", player.Gold, stored.Info.Gold);
            Same("gems", player.GetTotalCash(), stored.Info.GetTotalCash());
            Same("experience", player.Exp, stored.Info.Exp);
            Same("things", Things(player), Things(stored.Info));
            Same("worn", Worn(player), Worn(stored.Info));
            Same("gold in the bar", Text(lobby, "_GoldText"), stored.Info.Gold.ToString("N0"));
        }

        // Without a run in both the file and the client, the lobby's differences are the whole
        // result.
        if (stored is not { Run: { } kept, Info.State: Define.UserState.IsChapter }) return found;
        if (Current.RunOrNone is not { } run) return found;
        if (UIManager.Instance.FindHud<Hud_Battle>() is not { Object.IsActive: true } bar) return found;

        Same("badges", run.IngameBadge, kept.IngameBadge);
        Same("HP", (run.CurHP, run.MaxHP), (kept.CurHP, kept.MaxHP));
        Same("cards", Cards(run), Cards(kept));
        Same("snacks", Snacks(run), Snacks(kept));
        Same("stage", run.ChapterInfo?.CurrentStageID, kept.ChapterInfo?.CurrentStageID);
        Same("badges in the bar", Text(bar, "_BadgeText"), kept.IngameBadge.ToString("N0"));
        Same("HP in the bar", Text(bar, "_HPText"), $"{kept.CurHP}/{kept.MaxHP}");
        // Asked only while the map is the top page; under another one it may rightly be hidden.
        if (UIManager.Instance.GetTop() is Chapter_Root map) Same("the map is in sight", IsInSight(map), true);
        return found;

        void Same(string what, object? shown, object? kept)
        {
            // Equals on boxed values also compares the type: an int and a long of the same number
            // would count as different. Two nulls are equal.
            if (!Equals(shown, kept)) found.Add($"{what}: {shown} instead of {kept}");
        }
    }

    /// <summary>
    /// A missing canvas group counts as visible, but a missing chapter or a missing group on it
    /// does not.
    /// </summary>
    private static bool IsInSight(Chapter_Root map) => map.RootCanvasGroup is not { Alpha: < 1 }
        && map.selectedChapterInfo?.Object.Get<Vantor.Engine.Group>() is { Alpha: 1 };

    /// <summary>
    /// Sorted, so the order of the deck doesn't matter, while a card held twice still appears
    /// twice.
    /// </summary>
    private static string Cards(InGameInfo run) => string.Join(' ', run.UserDeckList.Select(card => card.SkillId).Order());

    private static string Snacks(InGameInfo run) =>
        string.Join(' ', run.UserInstanceBuffList.Select(snack => snack.InstanceBuffId).Order());

    /// <summary>
    /// Two picnic_basket items become "picnic_basketx2"; equipment is joined to its experience with
    /// a plus, so a change in either shows.
    /// </summary>
    private static string Things(UserInfo player)
    {
        var items = player.UserItemList.Select(item => $"{item.ItemId}x{item.Count}");
        var equipment = player.UserEquipmentList.Select(piece => $"{piece.EquipmentId}+{piece.ReinforceExp}");
        return string.Join(' ', items.Concat(equipment).Order());
    }

    /// <summary>
    /// Empty slots carry the id 0 and are left out, so an empty slot equals one that is not listed.
    /// </summary>
    private static string Worn(UserInfo player)
    {
        var worn = player.EquipmentSlotList.Where(slot => slot.EquipmentSeqId != 0);
        return string.Join(' ', worn.Select(slot => $"{slot.Type}{slot.Index}:{slot.EquipmentSeqId}").Order());
    }

    /// <summary>What a view's field shows.</summary>
    private static string? Text(Component view, string field)
    {
        // The field is found by its name at run time: after a renaming this gives null, which Same
        // reports as a difference.
        var shown = view.GetType().GetField(field, BindingFlags.Instance | BindingFlags.NonPublic)?.GetValue(view);
        // The field may be a label itself or a component, of which the first label is read.
        var label = shown as Label ?? (shown as Component)?.Object.GetAll<Label>().FirstOrDefault();
        return shown == null ? null : Markup.Strip(label?.Text ?? "");
    }
}
