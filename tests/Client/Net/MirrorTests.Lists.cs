/*
 * Compares what the client's screens say with what the server then allows or takes. A test brings
 * both sides to a known state, sets up a page inside _world.Do, reads its labels with TextOf and
 * sends the matching request. _player is the server's record, ClientGlobalData the client's copy.
 * The tests of shelves and recipes gather their mismatches in _different and fail only at the end,
 * so that one run shows up to thirty of them.
 */
using System.Text.RegularExpressions;
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.Client.Tests;

// And what a page says of it is so.
public sealed partial class MirrorTests
{
    /// <summary>
    /// Labels that are not running are left out, for their text may be stale. Markup is stripped so
    /// that numbers can be searched for as plain text.
    /// </summary>
    private static string TextOf(SceneObject view)
    {
        var seen = view.GetAll<Label>().Where(label => label.IsRunning);
        return string.Join(' ', seen.Select(label => Markup.Strip(label.Text)));
    }

    [Fact]
    public void Shelves_say_how_often_one_can_still_buy_and_watch()
    {
        Ask("shop/shopinfo", new ShopInfoList());
        Ask("ad/callback", new GetAdList());
        int limited = 0;
        foreach (var tab in ShopTables.Tabs.GetRows())
        {
            bool isShelf = tab.Category is ShopCategory.Currency or ShopCategory.Package;
            if (!isShelf || !tab.IsOpen(TimeManager.GetCurrentDateTime())) continue;

            var goods = tab.Category == ShopCategory.Package
                ? [ShopTables.Packages.GetPackageShopData_ByGroup(tab.Group)!]
                : ShopCurrencyContent.GetGoods(tab);
            // Goods without a limit have no count to compare, and the loop below would not end by
            // running out.
            goods = goods.FindAll(product => Limit(product) > 0);
            limited += goods.Count;
            foreach (var product in goods)
            {
                // Compares before each purchase, so the empty shelf is checked too. With a limit
                // of 2 it must say 2/2, 1/2 and 0/2 in turn, and the third purchase is refused and
                // ends the loop.
                do
                {
                    CompareShelf(tab, goods);
                }
                while (Buy(tab, product));
            }
        }
        Assert.True(_different.Count == 0, string.Join('\n', _different.Take(30)));
        // Guards against tables without limited goods, with which the loops would pass without
        // checking anything.
        Assert.True(limited > 4);
    }

    /// <summary>
    /// An AdId of "-1" means that the product is bought and carries its own limit; otherwise the
    /// row of the ad sets it.
    /// </summary>
    private static int Limit(ShopData product) => product.AdId == "-1"
        ? product.LimitCount
        : Table.Get<TableAd>().GetData(product.AdId)!.AdvertisePickCount;

    /// <summary>
    /// Reckoned from the server's record. Without an entry nothing was taken yet, so the whole
    /// limit is left.
    /// </summary>
    private int Left(ShopData product)
    {
        int? taken = product.AdId == "-1"
            ? _player.Shop.Find(bought => bought.Id == product.Id)?.Count
            : _player.Ads.Find(watched => watched.AdId == product.AdId)?.Count;
        return Limit(product) - (taken ?? 0);
    }

    private void CompareShelf(ShopSettingData tab, List<ShopData> goods)
    {
        bool isPackage = tab.Category == ShopCategory.Package;
        var shop = _world.Do(() =>
        {
            var shop = UIManager.Instance.FindPopup<ShopRoot>() ?? UIManager.Instance.PushPopup<ShopRoot>()!;
            shop.Setup(tab.Id, isPackage);
            return shop;
        });
        // One second in ten steps, so that the shelf can settle before it is read.
        for (int i = 0; i < 10; i++) _world.Step(.1);

        var said = Regex.Matches(TextOf(shop.Object), @"\d+/\d+").Select(match => match.Value).Order();
        // A sold-out package must vanish from the shelf, while a currency product stays as 0/n.
        // Both lists are sorted, so their order on the screen does not matter.
        var real = goods
            .Where(product => Left(product) > 0 || !isPackage)
            .Select(product => $"{Left(product)}/{Limit(product)}")
            .Order();
        if (said.SequenceEqual(real)) return;
        _different.Add($"{tab.Id} says {string.Join(' ', said)}, not {string.Join(' ', real)}");
    }

    /// <summary>False when the server gives no more of it, which must be when none is left.</summary>
    private bool Buy(ShopSettingData tab, ShopData product)
    {
        // Fills the purse on both sides before each purchase, so that a refusal comes from the
        // limit and not from lack of money.
        foreach (var side in (UserInfo[])[_player.Info, ClientGlobalData.Instance.UserInfo!])
        {
            side.Gold = 100_000;
            side.Cash = 100_000;
        }

        // Must be read before the purchase, which changes the record it is reckoned from.
        bool isLeft = Left(product) > 0;
        bool isGiven;
        if (product.AdId == "-1")
        {
            isGiven = Try("shop/buy", new ShopBuy { TableId = tab.Id, ShopId = product.Id });
        }
        else
        {
            // The server is told of the start first, as when a film is really watched; only the
            // reward decides whether the product counts as given.
            _api.Ask(_player, "ad/start/{id}", new StartAd(), product.AdId);
            isGiven = Try("ad/reward/{id}", new AdReward(), product.AdId);
        }
        if (isGiven != isLeft) _different.Add($"{product.Id} is given or refused with {Left(product)} left");
        return isGiven;
    }

    [Fact]
    public void A_recipe_says_how_often_it_can_still_be_followed()
    {
        Ask("craft/get-craft-list", new GetCraftList());
        var page = _world.Do(() => UIManager.Instance.Push<CraftRoot>()!);
        foreach (var recipe in Table.Get<TableCraftItem>().GetRows())
        {
            if (recipe.Count <= 0) continue;   // without a limit
            // Runs down to 0 inclusive: a recipe with Count 2 is tried with 2, 1 and 0 left, and
            // the last try must be refused.
            for (int left = recipe.Count; left >= 0; left--)
            {
                foreach (var material in DslUtil.ParseItemForm(recipe.Material))
                {
                    // The materials are handed out anew for each try, also for the last, so that
                    // only the limit can be the cause of a refusal.
                    Get(material.itemType, material.itemId, (int)material.itemValue);
                }
                _world.Do(() =>
                {
                    page.Setup();
                    page.RefreshCraftGroup(recipe.GroupId);
                    page.InitCraftItem(recipe.CraftId);
                    return 0;
                });

                var shown = TextOf(page.Object);
                bool isTold = shown.Contains($"{StringHelper.GetString("제작소_남은횟수")} {left}");
                if (!isTold) _different.Add($"{recipe.CraftId}: \"{shown}\", and {left} can be made");

                bool isMade = Try("craft/make-craft", new MakeCraft { CraftId = recipe.CraftId, Count = 1 });
                // Reads as isMade != (left > 0), since > binds more tightly than !=.
                if (isMade != left > 0) _different.Add($"{recipe.CraftId} is made or refused with {left} left");
            }
        }
        Assert.True(_different.Count == 0, string.Join('\n', _different.Take(30)));
    }

    [Fact]
    public void Several_at_once_are_told_their_whole_price()
    {
        foreach (var token in (string[])["polish", "scrap"]) Get(Define.ITEM_TYPE.ITEM_TYPE_TOKEN, token, 100);
        long Held(string token) => _player.Info.GetHeld(new() { itemType = Define.ITEM_TYPE.ITEM_TYPE_TOKEN, itemId = token });

        // Only the numbers are kept, because the client looks up its own copies of the pieces by
        // them.
        var (piece, second) = (Piece("lamp_pole").Seq, Piece("lamp_pole").Seq);
        var step = _world.Do(() =>
        {
            var popup = UIManager.Instance.PushPopup<WorkshopTranscendenceConfirmPopup>()!;
            var mine = ClientGlobalData.Instance.UserInfo!;
            popup.Setup(mine.GetEquipment(piece)!, mine.GetEquipment(second)!);
            for (int i = 0; i < 3; i++) popup.OnClickRight();
            return popup;
        });
        // Read before the request is sent, while the popup still states the price in advance.
        var said = TextOf(step.Object.FindDeep("Try")!);
        Ask("equipment/transcendence", new EquipmentTranscendence
        {
            TargetEquipmentIndex = piece,
            MaterialEquipment = second,
            MaterialItemCount = 3,
        });
        // What is missing from the 100 afterwards is the true price. The space in front keeps a
        // price of 5 from matching 15.
        Assert.EndsWith($" {100 - Held("polish")}", said);

        Ask("craft/get-craft-list", new GetCraftList());
        var room = _world.Do(() =>
        {
            var page = UIManager.Instance.Push<CraftRoot>()!;
            page.Setup();
            page.InitCraftItem("craft_polish");
            // One click raises the count to 2, the number that the request below asks for.
            page.OnClick_IncreaseCraftCount();
            return page;
        });
        _world.Step();
        said = TextOf(room.Object);
        Ask("craft/make-craft", new MakeCraft { CraftId = "craft_polish", Count = 2 });
        Assert.Contains($"100 / {100 - Held("scrap")}", said);
    }

    [Fact]
    public void A_precious_piece_is_not_used_up_unasked()
    {
        Get(Define.ITEM_TYPE.ITEM_TYPE_TOKEN, "scrap", 100);
        var bells = new[] { Piece("copper_bell"), Piece("copper_bell"), Piece("copper_bell"), Piece("copper_bell") };
        Ask("craft/get-craft-list", new GetCraftList());
        _world.Do(() =>
        {
            // The socket makes the fourth bell precious. It is set on the client's copy, as the
            // question must come up on the client.
            ClientGlobalData.Instance.UserInfo!.GetEquipment(bells[3].Seq)!.Socket = 1;
            var page = UIManager.Instance.Push<CraftRoot>()!;
            page.Setup();
            page.RefreshCraftGroup("gear");
            page.InitCraftItem("craft_pin");
            page.OnClick_IncreaseCraftCount();   // one alone would do without it
            page.OnClickCraft();
            return 0;
        });
        Assert.NotNull(UIManager.Instance.FindPopup<MessageBoxConfirm>());
    }

    [Fact]
    public void One_letter_too_large_for_the_bag_keeps_no_other_back()
    {
        static UserMail Letter(long seq, Define.ITEM_TYPE type, string id, long count) => new()
        {
            Seq = seq,
            Expires = Noon.AddDays(9),
            Rewards = [new() { itemType = type, itemId = id, itemValue = count }],
        };
        var large = Letter(901, Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, "whetstone", 1);
        var small = Letter(902, Define.ITEM_TYPE.ITEM_TYPE_GOLD, "0", 5);

        var mine = ClientGlobalData.Instance.UserInfo!;
        // Fills the bag until no slot is free. The list grows with each round, so 5000 plus its
        // length gives a new Seq each time.
        while (mine.CheckUsingInventorySlot())
        {
            mine.UserEquipmentList.Add(new() { Seq = 5000 + mine.UserEquipmentList.Count, EquipmentId = "whetstone" });
        }

        // Refused means that a message box is open after the attempt to receive.
        bool IsRefused(params List<UserMail> letters) => _world.Do(() =>
        {
            var page = UIManager.Instance.PushPopup<MailPopup>()!;
            page.Setup(letters);
            page.OnClickReceive();
            return UIManager.Instance.FindPopup<MessageBoxConfirm>() != null;
        });
        // The order matters: a tuple is evaluated from left to right, and the box that the large
        // letter raises alone would still be found by a check made after it. Gold needs no slot,
        // so the small letter can be received even with a full bag.
        Assert.Equal((false, true), (IsRefused(large, small), IsRefused(large)));
    }

    [Theory]
    [InlineData(MissionState.Daily, MissionCategoryType.Daily)]
    [InlineData(MissionState.Weekly, MissionCategoryType.Weekly)]
    public void Missions_count_down_to_the_moment_at_which_they_end(MissionState tab, MissionCategoryType category)
    {
        Ask("mission/get", new GetMission());
        var page = _world.Do(() =>
        {
            var page = UIManager.Instance.PushPopup<MissionMain>()!;
            page.Setup(false);
            page.OnClickTab((int)tab);
            return page;
        });

        // The server's record decides: the mission of this category that expires first sets the
        // end.
        var ends = _player.Missions
            .Where(mission => Table.Get<TableMission>().GetData(mission.Case)!.Category == category)
            .Min(mission => mission.ExpireTime);
        // A timer without a target counts as the default date in the year 1 and so loses against
        // one that is set.
        var shown = page.Object.GetAll<TimeTracker>()
            .Max(timer => timer.IsSetTargetTime ? timer.GetTargetTimeUtc() : default);
        Assert.Equal(ends, shown, TimeSpan.FromSeconds(5));
    }
}
