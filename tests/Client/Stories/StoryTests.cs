/*
 * Plays scripted steps against a running game and compares what the player then sees with the text
 * of a story file. A story mixes steps with indented lines of what is seen; only the steps are
 * replayed, and Play writes the whole text anew, so one comparison of two strings decides. After a
 * step, Settle waits until the game rests, Look.At reads the screen and Look.Compare gives the
 * changes since the last reading. The other tests use the same Play for its effect on the game and
 * then look at things that stories leave out.
 */
using System.Diagnostics;
using System.Text;
using Vantor.Desktop;
using Vantor.Engine;
using Vantor.Tests;

namespace Vantor.Client.Tests;

/// <summary>Plays the steps of each story and writes down what the player then sees. It has to be what the story tells.</summary>
[Collection("Tables")]
public sealed class StoryTests
{
    /// <summary>
    /// Four spaces mark a line as seen. A first line that starts with AsPlayers runs the whole
    /// program, with the rest of that line as its options.
    /// </summary>
    private const string Seen = "    ", AsPlayers = "# ./play ";

    public static TheoryData<string> Stories =>
    [
        .. Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "Stories"), "*.story")
            .Select(file => Path.GetFileNameWithoutExtension(file)!)
            .Order(),
    ];

    /// <summary>
    /// Fewer than four spaces still make a step: " tap OK" is one, played at once after the step
    /// before it, while "    + Page" is something seen.
    /// </summary>
    private static bool IsStep(string line) => !line.StartsWith(Seen, StringComparison.Ordinal);

    [Theory, MemberData(nameof(Stories))]
    public void The_player_sees_what_the_story_tells(string story)
    {
        var source = Path.Combine(AppContext.BaseDirectory, "Stories", story + ".story");
        // Play ends its lines with \n alone, so the file is brought to the same form before the
        // two are compared.
        var told = File.ReadAllText(source).ReplaceLineEndings("\n");
        var played = Play([.. told.Split('\n').Where(IsStep)]);

        var file = Path.GetFullPath(Path.Combine(BuiltContent.Folder(""), "..", "stories", story + ".story"));
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // Deleted before the comparison, so that a story that passes leaves no old result behind
        // to be copied over the told one.
        File.Delete(file);
        if (played == told) return;

        File.WriteAllText(file, played);
        var (before, now) = (told.Split('\n'), played.Split('\n'));
        int same = before.Zip(now).TakeWhile(pair => pair.First == pair.Second).Count();
        Assert.Fail($"""
            {story}.story, line {same + 1}, after "{now[..same].LastOrDefault(IsStep)}":
            told: {before.ElementAtOrDefault(same)?.Trim()}
            seen: {now.ElementAtOrDefault(same)?.Trim()}
            If players are to see this: cp out/stories/* tests/Client/Stories/
            """);
    }

    /// <summary>What stories don't tell.</summary>
    [Fact]
    public void Each_place_has_its_music_and_who_has_turned_it_off_hears_none()
    {
        // One game for all the ways, because the music setting has to last from one to the next,
        // even over the restart.
        using var game = new WholeGame();
        string[] turnMusic =
            ["tap OnClickOpenMenu2", "tap OnClickOption", "tap TabGame", "tap LobbyOptionPopup.OnClickBGM"];
        // One entry of the expected list for each way: lobby music, turned off, still off in the
        // opening, still off after a restart, turned on again by the same taps, and then the music
        // of the chapter.
        string[][] ways =
        [
            ["wait Lobby_Root"],
            turnMusic,
            ["tap \"Watch the opening\"", "tap MainOpeningMoviePage.OnClickScreen", "tap Skip"],
            ["restart", "wait Lobby_Root"],
            [.. turnMusic, "key Escape"],
            ["tap PLAY", "tap SetOutPanel.OnClickStart", "tap ChapterStageStart.OnClickNext"],
        ];
        var heard = new List<string>();
        foreach (var steps in ways)
        {
            Play(steps, game, new());
            var music = game.World.Do(() => BackgroundMusic.Instance.Object.Get<SoundSource>());
            // A missing source, a muted one and one at volume zero all count as silence.
            bool isHeard = music is { Mute: false, Volume: > 0 };
            heard.Add(isHeard ? Path.GetFileNameWithoutExtension(music!.Clip?.Name ?? "") : "-");
        }
        Assert.Equal(["BGM_OUTGAME_LOBBY", "-", "-", "-", "BGM_OUTGAME_LOBBY", "BGM_Ingame_Chapter_1000"], heard);
    }

    /// <summary>Stories leave out the racers' faces, which move with the clock.</summary>
    [Fact]
    public void After_a_race_no_racer_stands_on_the_map_of_a_run_for_oneself()
    {
        using var game = new WholeGame();
        string[] steps =
        [
            "server POST cheat/add-item {\"ItemForm\": {\"itemType\": \"유저경험치\", \"itemId\": \"0\", \"itemValue\": 30000}}",
            "wait MultiModeNewSeasonPopup", "tap OK",
            "tap OnClickRoom(12)", "tap Door1", "tap ChapterStageStart.OnClickNext",
            "tap OnClickChapterView", "key Escape",
            "key Escape", "tap OK",
            "tap GameOverPopup.OnClickBack", "tap MultiModeRoomEscapeStepUpResultPopup.OnClickBtn",
            "tap PLAY", "tap OnClickSinglePlay", "tap SetOutPanel.OnClickStart", "tap ChapterStageStart.OnClickNext",
            "tap OnClickChapterView",
        ];
        Play(steps, game, new());

        var faces = game.World.Do(() => UIManager.Instance.FindPopup<ChapterInfoPopup>()!.Object.GetAll<MultiModePlayerThumbnail>());
        // Assert.All passes on an empty list, so without this line a map that shows no faces at
        // all would pass too.
        Assert.NotEmpty(faces);
        Assert.All(faces, face => Assert.NotNull(face.Object.GetInParents<RaceFaces>()));
    }

    /// <summary>A first-aid kit tells by them what it gave. With so many left none is found.</summary>
    [Fact]
    public void After_a_battle_the_run_knows_how_many_HP_are_left()
    {
        using var game = new WholeGame();
        // The requests go to the server behind the client's back, and the restart makes the client
        // read what they have changed. The battle is then won by one card, and the 50 HP have to
        // arrive in the client's own data.
        string[] steps =
        [
            "server POST outgame/singleplay-start {\"ChapterID\": 1}",
            "server POST ingame/start-point-buff {}",
            "server POST cheat/change-stage {\"StageType\": 1, \"Value\": \"wisp\"}",
            "server POST ingame/battle-start {\"ChapterID\": 1, \"StageID\": 1}",
            "wait Ingame_Root",
            "server POST cheat/add-hp {\"Index\": 0, \"Hp\": 50}",
            "server POST cheat/add-hp {\"Index\": 2, \"Hp\": 1}",
            "restart",
            "drag \"Lamp Poke\" Battle_MonsterInfo", "wait RewardCardPopup",
        ];
        Play(steps, game, new());
        Assert.Equal(50, game.World.Do(() => ClientGlobalData.Instance.InGameInfo!.CurHP));
    }

    /// <summary>Whoever comes again wears something else by then.</summary>
    [Fact]
    public void The_arena_tells_the_stats_that_the_player_has_now()
    {
        using var game = new WholeGame();
        string[] look =
        [
            "server POST cheat/add-item {\"ItemForm\": {\"itemType\": \"유저경험치\", \"itemId\": \"0\", \"itemValue\": 30000}}",
            "server POST cheat/add-item {\"ItemForm\": {\"itemType\": \"장비\", \"itemId\": \"comet_sabre\", \"itemValue\": 1}}",
            "wait MultiModeNewSeasonPopup", "tap OK",
            "tap OnClickRoom(12)",
        ];
        string[] comeAgain =
        [
            "key Escape",
            "tap Room_Inventory", "hold comet_sabre", "tap OnClickSetEquipment", "tap OK", "key Escape",
            "tap OnClickRoom(12)",
        ];

        // Both visits happen in the same game, so anything the arena kept from the first would
        // show up again in the second.
        Play(look, game, new());
        var before = Stats();
        Play(comeAgain, game, new());
        Assert.NotEqual(before, Stats());

        string Stats()
        {
            var rows = game.World.Do(() => Look.At(game.World)).FindAll(row => row.Owner == nameof(SeasonLevelStatSlot));
            // If one visit had no such rows, the two texts would differ for the wrong reason.
            Assert.NotEmpty(rows);
            return string.Join('\n', rows);
        }
    }

    /// <summary>Stories don't tell what a figure wears.</summary>
    [Fact]
    public void A_new_cloak_is_also_worn_on_the_page_from_which_the_player_came()
    {
        using var game = new WholeGame();
        string[] steps =
        [
            "server POST cheat/add-item {\"ItemForm\": {\"itemType\": \"유저경험치\", \"itemId\": \"0\", \"itemValue\": 700}}",
            "server POST cheat/add-item {\"ItemForm\": {\"itemType\": \"캐시\", \"itemId\": \"0\", \"itemValue\": 500}}",
            "server POST cheat/cheat-character-levelset {\"characterId\": 1, \"levelValue\": 5}",
            "tap PLAY", "tap SingleMode_Root.OnClickInventory", "tap OnClickInven", "tap OnClickCharacterSetting",
            "tap CharacterMain.OnClickRight", "tap Win", "tap Click_OK", "tap OnClickConfirm", "tap OnClickConfirm",
        ];
        Play(steps, game, new());

        // Looks below the page that was opened first, not at the character page where the cloak
        // was changed. If the page has no hero or no puppet, the name is null and the comparison
        // fails.
        var hero = game.World.Do(() => UIManager.Instance.Find<SingleMode_Root>()!.Object.GetInChildren<PlayersHero>());
        Assert.Equal("Pim_Firefly", hero?.Object.Get<Puppet>()?.Data?.Name);
    }

    /// <summary>
    /// Needs at least one step, as the first one chooses between the whole program and WholeGame.
    /// The game is disposed when the try block is left, before the folder with its data is deleted.
    /// </summary>
    private static string Play(string[] steps)
    {
        var folder = Directory.CreateTempSubdirectory("story").FullName;
        try
        {
            bool isWhole = steps[0].StartsWith(AsPlayers, StringComparison.Ordinal);
            using IDisposable game = isWhole ? Start(folder, steps[0][AsPlayers.Length..]) : new WholeGame();
            return Play(steps, (IPlayed)game, new());
        }
        finally { Directory.Delete(folder, true); }
    }

    /// <summary>The program as players start it, from the title page on, with its server.</summary>
    private static Session Start(string folder, string options)
    {
        // The language and the date are fixed so that texts and times come out the same in each
        // run, and the data goes to the temporary folder so that no run finds what another has
        // saved.
        string[] all =
        [
            .. options.Split(' ', StringSplitOptions.RemoveEmptyEntries),
            "--lang", "EN", "--date", "2026-12-15T12:00", "--data", folder, "--headless", "--script", "story",
        ];
        return new(StartOptions.Read(all), BuiltContent.Folder(""), _ => { });
    }

    /// <summary>What a step brings is awaited, unless the next one is indented:
    /// that comes at once, as from a quick hand.</summary>
    private static string Play(string[] steps, IPlayed game, Pace pace)
    {
        // Nothing has been seen yet, so the first reading reports the whole screen as new.
        var text = new StringBuilder();
        var before = new List<Look>();
        foreach (var (i, line) in steps.Index())
        {
            text.Append(line).Append('\n');
            // A line that holds no step, such as a comment or an empty one, is copied to the text
            // and not played.
            if (Script.Parse("", [line]) is not { Steps: [var step] } script) continue;
            try
            {
                if (step.Verb == "server")
                {
                    // The player learns of it at the next start.
                    var words = step.Second.Split(' ', 2);
                    game.Ask(step.First, words[0], words.ElementAtOrDefault(1)).Wait();
                    continue;
                }
                var player = new ScriptPlayer(script, game, new Hands(game), patience: 8);
                while (player.Next()) pace.Step(game.World);
            }
            catch (Exception e) when (e is ScriptException or InvalidOperationException)
            {
                // A step that can't be done ends the story. Its message becomes the last line, so
                // the text differs from the told one unless the story tells of this too.
                return $"{text}{Seen}!! {e.Message}\n";
            }
            // The screen isn't read here and the last reading stays, so the changes of both steps
            // appear together below the later one.
            if (steps.ElementAtOrDefault(i + 1)?.StartsWith(' ') == true) continue;

            foreach (var notice in Settle(game, pace)) text.Append($"{Seen}! {notice}\n");
            var now = game.World.Do(() => Look.At(game.World));
            foreach (var change in Look.Compare(before, now)) text.Append(Seen).Append(change).Append('\n');
            before = now;
        }
        // Splitting a file that ends in a newline leaves an empty last line, which would add
        // another newline here. The text ends in exactly one, and so must the story file.
        return text.ToString().TrimEnd('\n') + "\n";
    }

    /// <summary>Until nothing moves any more. Gives the notices that come and go meanwhile.</summary>
    private static List<string> Settle(IPlayed game, Pace pace)
    {
        var notices = new List<string>();
        var begun = Stopwatch.GetTimestamp();
        // Rest means about 180 frames in a row without a request, other outside work or a
        // monsters' turn; each of these starts the count again. After 120 real seconds it gives up
        // waiting and returns what it has.
        for (int still = 0, frames = 0; still < 180 && Stopwatch.GetElapsedTime(begun).TotalSeconds < 120; still++)
        {
            pace.Step(game.World);
            if (game.World.AwaitsOutside || game.World.Do(() => NetworkManager.Instance.IsBusy)) still = 0;
            // The monsters' turn takes as long as there are monsters, but for the one that ends a battle.
            else if (frames++ < 1800 && game.World.Do(IsMonstersTurn)) still = 0;

            // Looked for in each frame, since a toast may be gone before the game rests and
            // Look.At leaves toasts out.
            foreach (var toast in game.World.Root.GetAll<MessageBoxToast>().Where(toast => toast.IsRunning))
            {
                var words = toast.Object.GetAll<Label>().Where(label => label.IsRunning).Select(label => Markup.Strip(label.Text));
                var notice = Look.Restless().Replace(string.Join(' ', words), "");
                // A toast stays for many frames, so the same words are noted only once.
                if (!notices.Contains(notice)) notices.Add(notice);
            }
        }
        return notices;

        // False as well when there is no battle.
        static bool IsMonstersTurn() => Battle2._Instance is { _battleState: Battle2.BattleState.ENEMY_TURN };
    }
}
