/*
 * Opens client screens on the game's built content and checks what they show for a player whose
 * progress the test sets. The constructor starts the game in a world of its own and hands _player
 * to the global client data. Tests change that same object and then set up a screen or choose in
 * its lists, which read the new state. World and global data are reached through static instances,
 * so these tests rely on running one at a time.
 */
using Vantor.Engine;
using Vantor.Model;
using Vantor.Tests;

namespace Vantor.Client.Tests;

/// <summary>The dressing room, the books and the history with the game's own content and a player who came just so far.</summary>
[Collection("Tables")]
public sealed class CharacterTests : IDisposable
{
    /// <summary>
    /// A fresh folder for each test case, so what the device stores cannot reach the next one.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("character").FullName;
    private readonly World _world;
    /// <summary>
    /// The least progress: one character at level 1 with one skin. Tests add to it.
    /// </summary>
    private readonly UserInfo _player = new()
    {
        CurrentCharacterId = 1,
        CharacterList = [new() { Id = 1, Level = 1, CurrentSkinId = "pim_dusk" }],
        CharacterSkinList = [new() { SkinId = "pim_dusk" }],
    };

    public CharacterTests()
    {
        _world = new World { Assets = new AssetStore(BuiltContent.Folder("")), Device = new Device(_folder) };
        Game.Begin(_world, "Gallery");
        _world.Step();
        // The game has to have begun and made its first step before the player is put in, and the
        // missions are created after that.
        ClientGlobalData.Instance.UserInfo = _player;
        ClientGlobalData.Instance.CreateMission();
    }

    public void Dispose()
    {
        // The world is closed before the folder that its device was given is deleted.
        _world.Dispose();
        Directory.Delete(_folder, true);
    }

    private static bool IsShown(Component screen, string part) => screen.Object.FindDeep(part)!.ActiveSelf;

    /// <summary>
    /// pim_firefly at level 1 is both for sale and locked, at level 3 only for sale, and once owned
    /// only to be chosen. The worn pim_dusk shows none of the three. marla_apron stays locked even
    /// at level 9, because that level is of character 1 and the skin belongs to another, whom the
    /// player does not have.
    /// </summary>
    [Theory]   // what is bought, what is chosen, what is locked
    [InlineData("pim_dusk", 1, false, false, false, false)]
    [InlineData("pim_firefly", 1, false, true, false, true)]
    [InlineData("pim_firefly", 3, false, true, false, false)]
    [InlineData("pim_firefly", 3, true, false, true, false)]
    [InlineData("marla_apron", 9, false, true, false, true)]
    public void A_skin_is_offered_chosen_or_locked(string skin, int level, bool isOwned, bool canBuy, bool canChoose, bool isLocked)
    {
        _player.CharacterList[0].Level = level;
        _player.Cash = 300;
        if (isOwned) _player.CharacterSkinList.Add(new() { SkinId = skin });

        var room = UIManager.Instance.Push<CharacterMain>()!;
        room.Setup();
        // The character is looked up from the skin, so the room never gets a pair that does not
        // belong together.
        room.ChangeChar(Table.Get<TableCharacterSkinData>().GetCharacterSkinData(skin)!.CharacterId, skin);

        Assert.Equal(canBuy, IsShown(room, "Win"));
        Assert.Equal(canChoose, IsShown(room, "Choose"));
        Assert.Equal(isLocked, IsShown(room, "Locked"));
    }

    [Fact]
    public void Who_is_not_out_grows_by_the_own_mission_and_price()
    {
        _player.CharacterList.Add(new() { Id = 2, Level = 2, CurrentSkinId = "marla_apron" });
        _player.CharacterSkinList.Add(new() { SkinId = "marla_apron" });
        var room = UIManager.Instance.Push<CharacterMain>()!;
        room.Setup();
        // Setup shows the current character first, at level 1. After the switch the price is that
        // of character 2 at level 2, though the test leaves CurrentCharacterId at 1.
        Assert.Equal("350", Price());

        room.ChangeChar(2, "marla_apron");
        Assert.Equal("800", Price());

        string Price() => room.Object.FindDeep("Skip")!.Find("Price")!.GetInChildren<Label>()!.Text;
    }

    [Fact]
    public void The_book_of_cards_tells_what_a_character_has_earned()
    {
        var book = UIManager.Instance.Push<DictionaryCardPopup>()!;
        book.Setup();
        var cards = book.Object.FindDeep("Cards")!.GetInChildren<InfiniteScroll>()!;
        var known = book.Object.FindDeep("Known")!.Get<DropDown>()!;
        // Choice 0 lists all cards, 1 the earned and 2 the locked ones.
        int all = Count(0), earned = Count(1), locked = Count(2);
        // Without a locked card at the start, the zero expected after the level rises would prove
        // nothing.
        Assert.True(locked > 0);
        Assert.Equal(all, earned + locked);

        // The popup stays open and is not set up again; choosing in the list is enough to count by
        // the new level and skin.
        _player.CharacterList[0].Level = 15;
        _player.CharacterSkinList.Add(new() { SkinId = "pim_firefly" });
        Assert.Equal(0, Count(2));
        Assert.Equal(all, Count(1));

        int Count(int choice)
        {
            // Choosing what is chosen already would show nothing new.
            known.SetSilently(choice == 0 ? 1 : 0);
            known.Value = choice;
            return cards.ItemCount;
        }
    }

    [Fact]
    public void Past_runs_are_ordered_by_their_end_and_told_apart_by_their_mode()
    {
        var end = new DateTime(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc);
        // Runs 2 and 3 end at the same time, to show that ties keep the order they were given in.
        // That holds in both directions: oldest first gives 1, 2, 3, 101, where merely turning the
        // list round would give 1, 3, 2, 101.
        ClientGlobalData.Instance.HistoryController.SetDataList([Run(1, 0), Run(101, 2), Run(2, 1), Run(3, 1)]);
        var history = UIManager.Instance.PushPopup<GameHistoryFullPopup>()!;
        history.Setup();
        Assert.Equal([101, 2, 3, 1], Shown());

        history.Object.FindDeep("Order")!.Get<DropDown>()!.Value = 1;
        Assert.Equal([1, 2, 3, 101], Shown());

        history.Object.FindDeep("Mode")!.Get<DropDown>()!.Value = 2;
        Assert.Equal([101], Shown());

        // Setting up again drops the chosen mode, so all four runs are back.
        history.Setup();
        Assert.Equal(4, Shown().Count);

        GameHistoryInfo Run(int chapter, int hours) => new()
        {
            ChapterId = chapter,
            EndTime = end.AddHours(hours),
            Character = _player.CharacterList[0],
        };

        // Reads the list anew at each call, since every choice may change it.
        List<int> Shown() => history.curDataList.ConvertAll(run => run.ChapterId);
    }
}
