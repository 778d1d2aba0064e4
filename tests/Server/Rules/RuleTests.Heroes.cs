/*
 * Plays the rules for equipment, crafting, heroes and the account against the game's endpoints,
 * one action per rule, filed under the sentence it proves. An action receives a Somebody, stocks
 * it through Ledger or Get or by writing to its fields, sends requests and asserts on codes,
 * answers or the player. Ask lets a refusal escape as an exception, while Try turns it into a code
 * and replaces Self with a copy read back from before the request. Objects fetched before a
 * refused Try therefore no longer belong to the player and have to be looked up again by Seq.
 * Table rows belong to no player, so rules that alter one set it again before they assert.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Run;
using Vantor.Server.Service;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

/// <summary>Heroes, what they wear, and the workshop.</summary>
public sealed partial class RuleTests
{
    /// <summary>
    /// The index initializer assigns rather than adds: a second rule with the same sentence would
    /// replace the first without an error, so the wording has to be unique.
    /// </summary>
    private static readonly Dictionary<string, Action<Somebody>> Heroes = new()
    {
        // ---- the workshop ----
        ["nothing is taken apart twice, nor a gem that is set"] = player =>
        {
            // Grants a new gem on each call, so two calls give two different Seqs. The form names
            // that one gem, not just its kind.
            ItemForm Gem() => new()
            {
                itemType = ITEM_TYPE_GEM,
                itemId = "amber_1",
                itemValue = 1,
                SeqId = player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0].Seq,
            };
            var (gem, set) = (Gem(), Gem());
            // An EquipmentIndex other than 0 marks a gem as set. It is written directly, without a
            // piece being fetched for it.
            player.Info.GetItem(set.SeqId)!.EquipmentIndex = 1;
            // Tried in turn: nothing at all, one gem named twice, a set gem, and a free gem beside
            // a set one. The last shows that one bad entry refuses the whole list. Each refusal
            // restores the player, so all four start from the same bag.
            Assert.DoesNotContain(
                ResultCode.Success,
                new List<ItemForm>[] { [], [gem, gem], [set], [gem, set] }.Select(
                    things => player.Try(new EquipmentRecycle { MaterialEquipments = things })));
        },
        ["a recipe is open as long as its shelf"] = player =>
        {
            var shelf = Table.Get<TableCraftGroup>().Get("material")!;
            new Ledger(player.Self).Give("타입:토큰,아이디:scrap,수량:30");
            // An end one day ahead leaves the recipe open, one a day back closes it. ToList makes
            // both tries run here; left lazy, they would run inside the assertion, after the end
            // date has been cleared.
            var codes = new[] { 1, -1 }.Select(days =>
            {
                shelf.EndTime = player.Self.Now.AddDays(days);
                return player.Try(new MakeCraft { CraftId = "craft_whetstone", Count = 1 });
            }).ToList();
            // Cleared before the assertion, so that a failure does not leave a past date on the
            // shelf for other rules using the table.
            shelf.EndTime = null;
            Assert.Equal([ResultCode.Success, ResultCode.NotTimeCraft], codes);
        },
        ["as many boxes are opened as are asked for, and as have room"] = player =>
        {
            var content = Table.Get<TableRewardProb>().GetRewardProbData("picnic")!;
            // ConvertAll copies the chances at once, which is what allows them to be put back
            // after the rows are overwritten.
            var before = content.ConvertAll(row => row.Prob);
            // Only rewards that are equipment keep a chance, so whatever a box yields needs a
            // place in the bag and the room left can be counted.
            foreach (var row in content) row.Prob = row.Reward.Contains("장비") ? 1 : 0;
            // Six places stay free of whetstones, and the pile of baskets takes one of them.
            int others = player.Info.GetRealMaxSlotCount() - player.Info.GetUsingCurSlotCount() - 6;
            new Ledger(player.Self).Give($"타입:랜덤박스,아이디:picnic_basket,수량:30;타입:장비,아이디:whetstone,수량:{others}");
            // Counts the rewards of a successful opening and gives 0 for a refusal. The code has
            // to be checked first, because Answer still holds the previous success after a
            // refusal.
            int Open(int count) =>
                player.Try(new UseItem { Type = ITEM_TYPE_RANDOMBOX, ItemId = "picnic_basket", Value = count }) == ResultCode.Success
                    ? ((LocalResponse.UseItem)player.Answer!).ItemResult.RewardList.Count
                    : 0;
            // Five places are left.
            var opened = new[] { 0, InventoryRules.BoxesAtOnce + 1, 2, InventoryRules.BoxesAtOnce, 1 }.Select(Open).ToList();
            // Both lists have the same order, so Zip returns each chance to its own row. With five
            // places, 0 and one above the limit open nothing, 2 leave three places, the full limit
            // then opens just 3, and the last try finds no room.
            foreach (var (row, chance) in content.Zip(before)) row.Prob = chance;
            Assert.Equal([0, 0, 2, 3, 0], opened);
        },
        ["only a gem that is on the piece comes off it, and a worn out one does not go on"] = player =>
        {
            var pieces = new[] { 1, 2 }.Select(_ => player.GetPiece("lamp_pole")).ToList();
            var gem = player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0];
            (player.Info.Gold, pieces[0].Socket, gem.EquipmentIndex) = (100_000, 1, pieces[1].Seq);
            // The gem sits on the second piece and is asked off the first. After this refusal
            // pieces and gem are detached copies, good only for their Seq, which is why the next
            // step finds the gem through GetItem.
            Assert.Equal(
                ResultCode.NotFoundEquipmentContainGem,
                player.Try(new EquipmentSetOffGem { EquipmentSeqId = pieces[0].Seq, GemSeqId = gem.Seq }));
            // The gem is taken off by hand before each try, so durability alone decides: 0 is
            // refused, with the code AlreadySetOnGem, and -1 goes on.
            Assert.Equal([ResultCode.AlreadySetOnGem, ResultCode.Success], new[] { 0, -1 }.Select(durability =>
            {
                (player.Info.GetItem(gem.Seq)!.EquipmentIndex, player.Info.GetItem(gem.Seq)!.Durability) = (0, durability);
                return player.Try(new EquipmentSetOnGem { EquipmentSeqId = pieces[0].Seq, GemSeqId = gem.Seq });
            }));
        },
        ["a piece takes in ten others at most, and many are taken apart at once"] = player =>
        {
            player.Info.Gold = 100_000;
            // Keeps Seqs instead of objects, since these stay valid across the two refusals below.
            // Twelve are enough to go one over the limit of ten.
            var pieces = Enumerable.Range(0, 12).Select(_ => player.GetPiece("whetstone").Seq).ToList();
            long poker = player.GetPiece("brass_poker").Seq;
            Assert.Equal(
                ResultCode.InvalidMaterialEquipment,
                player.Try(new EquipmentReinforce { EquipmentIndex = poker, MaterialEquipments = pieces[..11] }));
            Assert.Equal(
                ResultCode.InvalidMaterialEquipment,
                player.Try(new EquipmentReinforce { EquipmentIndex = poker, MaterialEquipments = [] }));
            // The refusals used nothing up, so all twelve are still there. Taking them apart in
            // one request shows that the limit of ten belongs to reinforcing alone.
            Assert.Equal(
                ResultCode.Success,
                player.Try(
                    new EquipmentRecycle
                    {
                        MaterialEquipments = pieces.ConvertAll(
                            seq => new ItemForm { itemType = ITEM_TYPE_EQUIPMENT, itemId = "whetstone", itemValue = 1, SeqId = seq }),
                    }));
        },
        ["a gem comes out for its price"] = player =>
        {
            var price = DslUtil.ParseItemForm(Table.Get<TableUpgradeMaterialInfo>().GetUpgradeMaterialInfo().GemReleaseMaterial)[0];
            var (piece, gem) = (
                player.GetPiece("lamp_pole"),
                player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0]);
            gem.EquipmentIndex = piece.Seq;
            // Hands over exactly the price before the count is taken, so the player can pay
            // whatever the table asks.
            new Ledger(player.Self).Give([price]);
            var off = new EquipmentSetOffGem { EquipmentSeqId = piece.Seq, GemSeqId = gem.Seq };
            var before = player.Info.GetItemCount(price);
            // The path is spelled out because this request has more than one address. The price is
            // compared with the gold in the answer, so it has to be a price in gold.
            Assert.Equal(
                before - price.itemValue,
                player.Ask<LocalResponse.EquipmentSetOffGem>("equipment/setoff-gem", off).ItemResult.Currency!.Gold);
        },
        ["a piece keeps what it has learned"] = player =>
        {
            var pieces = new[] { 1, 2 }.Select(_ => player.GetPiece("brass_poker")).ToList();
            (player.Info.Gold, pieces[0].ReinforceExp) = (10_000, 50);
            player.Ask<LocalResponse.EquipmentReinforce>(
                new EquipmentReinforce { EquipmentIndex = pieces[0].Seq, MaterialEquipments = [pieces[1].Seq] });
            // The 50 points from before make the difference visible: if the new experience
            // replaced the old instead of adding to it, the result would be short by 50. The piece
            // can be read directly because Ask has not replaced the player.
            Assert.Equal(50 + pieces[1].GetMaterialExp(), pieces[0].ReinforceExp);
        },
        ["a step takes no more polish than helps, and a piece no more sockets than its kind has"] = player =>
        {
            var pieces = new[] { 1, 2 }.Select(_ => player.GetPiece("lamp_pole")).ToList();
            new Ledger(player.Self).Give("타입:토큰,아이디:polish,수량:100;타입:골드,아이디:0,수량:100000");
            int most = pieces[0].GetNextTranscendenceSetting()!.MaxCount;
            ResultCode Step(int units) => player.Try(new EquipmentTranscendence
            {
                TargetEquipmentIndex = pieces[0].Seq,
                MaterialEquipment = pieces[1].Seq,
                MaterialItemCount = units,
            });
            // One unit above the step's MaxCount is refused, and exactly MaxCount is accepted.
            Assert.Equal([ResultCode.InvalidMaterialItemCount, ResultCode.Success], new[] { most + 1, most }.Select(Step));
            // Fetched by Seq, as the refusal above has detached pieces[0]. The old object still
            // serves to read its kind's data. With the sockets at the kind's number, the next one
            // must be refused.
            player.Info.GetEquipment(pieces[0].Seq)!.Socket = pieces[0].GetEquipmentData()!.Socket;
            // A new piece is needed as material, because the successful step has used up
            // pieces[1].
            var other = player.GetPiece("lamp_pole");
            Assert.Equal(
                ResultCode.InvalidEquipmentSocketCount,
                player.Try(
                    new EquipmentSocketIncrease
                    {
                        EquipmentIndex = pieces[0].Seq,
                        MaterialEquipments =
                        [
                            new() { itemType = ITEM_TYPE_EQUIPMENT, itemId = "lamp_pole", itemValue = 1, SeqId = other.Seq },
                        ],
                    }));
        },
        ["what may fail works as often as it says"] = player =>
        {
            var piece = player.GetPiece("sun_spear");
            // Repeats an attempt 400 times and divides by 4, which gives a percentage: 200
            // successes are 50. Step, sockets and gold are reset before each attempt, so that one
            // success does not change the odds of the next.
            int Works(Action tryIt, Func<bool> hasWorked) => Enumerable.Range(0, 400).Count(_ =>
            {
                (piece.TranscendenceValue, piece.Socket, player.Info.Gold) = (3, 0, 1_000_000);
                tryIt();
                return hasWorked();
            }) / 4;
            // A fixed seed makes the draws repeat from run to run, so the ranges below do not fail
            // by chance now and then.
            player.Self.Dice.Seed = 1;
            new Ledger(player.Self).Give("타입:토큰,아이디:polish,수량:1000000;타입:토큰,아이디:scrap,수량:1000000;타입:토큰,아이디:ember,수량:1000000");

            // Goes through Ask, so a refused request throws instead of being counted as a failed
            // attempt, and piece stays the player's own object throughout.
            void Step() => player.Ask<LocalResponse.EquipmentTranscendence>(new EquipmentTranscendence
            {
                TargetEquipmentIndex = piece.Seq,
                MaterialEquipment = player.GetPiece("sun_spear").Seq,
                MaterialItemCount = 3,
            });
            int steps = Works(Step, () => piece.TranscendenceValue > 3);
            // Over 400 draws the standard deviation is at most 2.5 points, so a margin of 7 is
            // wide enough for luck and narrow enough to catch a wrong chance.
            Assert.InRange(steps - piece.GetNextTranscendenceSetting()!.GetChance(3), -7, 7);

            // Three spears are the material, which matches the 3 passed to GetSocketChance below.
            void Drill() => player.Ask<LocalResponse.EquipmentSocketIncrease>(new EquipmentSocketIncrease
            {
                EquipmentIndex = piece.Seq,
                MaterialEquipments = [.. Enumerable.Range(0, 3).Select(_ => player.GetPiece("sun_spear").AsForm())],
            });
            int sockets = Works(Drill, () => piece.Socket > 0);
            Assert.InRange(sockets - piece.GetEquipmentData()!.GetSocketChance(3), -7, 7);
        },
        ["a recipe takes no more than it asks for, and what is missed least"] = player =>
        {
            // Starts from an empty list so that the count at the end is exact.
            player.Info.UserEquipmentList.Clear();
            player.Get(ITEM_TYPE_EQUIPMENT, "quilted_coat");
            var pieces = Enumerable.Range(0, 4).Select(_ => player.GetPiece("brass_poker")).ToList();
            (pieces[0].Socket, pieces[1].ReinforceExp) = (1, 5);
            new Ledger(player.Self).Give("타입:토큰,아이디:scrap,수량:8");
            player.Ask<LocalResponse.MakeCraft>(new MakeCraft { CraftId = "craft_pole", Count = 1 });
            // The poker with a socket and the one with experience remain, so the recipe took the
            // two plain ones. One coat and four pokers, less two, plus the pole make 4.
            Assert.Equal(
                [pieces[0].Seq, pieces[1].Seq],
                player.Info.UserEquipmentList.Where(piece => piece.EquipmentId == "brass_poker").Select(piece => piece.Seq));
            Assert.Equal(4, player.Info.UserEquipmentList.Count);   // with the coat, and what was made
        },
        ["what makes room in the bag can be made in a full one"] = player =>
        {
            int others = player.Info.GetRealMaxSlotCount() - player.Info.GetUsingCurSlotCount() - 2;
            new Ledger(player.Self).Give($"타입:토큰,아이디:scrap,수량:8;타입:장비,아이디:brass_poker,수량:{others}");
            // The recipe uses up two pokers and makes one pole, as the rule above shows, so the
            // places it frees have to be counted before room is judged.
            Assert.Equal(ResultCode.Success, player.Try(new MakeCraft { CraftId = "craft_pole", Count = 1 }));
        },
        ["only what was looked at is no longer new"] = player =>
        {
            var pieces = new[] { 1, 2 }.Select(_ => player.GetPiece("brass_poker")).ToList();
            // The code is not looked at, since a refusal would leave both pieces new and fail the
            // comparison below.
            player.Try(new EquipmentCheckIsNew { TargetEquipmentIndexies = [pieces[0].Seq] });
            Assert.Equal([false, true], pieces.Select(piece => piece.IsNew));
        },
        ["a gem outlives what is made of its piece"] = player =>
        {
            // Takes the first recipe that uses equipment, whichever the table holds, so the rule
            // does not depend on one recipe's id.
            var recipe = Table.Get<TableCraftItem>()
                .GetRows()
                .Find(row => DslUtil.ParseItemForm(row.Material).Exists(item => item.itemType == ITEM_TYPE_EQUIPMENT))!;
            foreach (var material in DslUtil.ParseItemForm(recipe.Material)) new Ledger(player.Self).Give([material]);
            var gem = player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0];
            // The last piece in the list is the one granted last, and so one of the recipe's
            // materials. The gem is put on it to see what happens when it is used up.
            gem.EquipmentIndex = player.Info.UserEquipmentList[^1].Seq;
            player.Ask<LocalResponse.MakeCraft>(new MakeCraft { CraftId = recipe.CraftId, Count = 1 });
            // The gem must still exist but sit on nothing: its index is back at 0, and no piece is
            // found under that.
            Assert.Equal((null, 0), (player.Info.GetEquipment(gem.EquipmentIndex), gem.EquipmentIndex));
        },
        ["a step uses the second piece up, also when it fails"] = player =>
        {
            var piece = player.GetPiece("lamp_pole");
            // Repeats until a step leaves the value at 0, which means it failed. The loop can end
            // no other way, so the check on the second piece has covered a failure by then.
            for (var failed = false; !failed; failed = piece.TranscendenceValue == 0)
            {
                piece.TranscendenceValue = 0;
                var second = player.GetPiece("lamp_pole");
                player.Ask<LocalResponse.EquipmentTranscendence>(
                    new EquipmentTranscendence { TargetEquipmentIndex = piece.Seq, MaterialEquipment = second.Seq });
                Assert.Null(player.Info.GetEquipment(second.Seq));
            }
        },

        // ---- heroes ----
        ["who is chosen plays, and begins in the first look"] = player =>
        {
            // With the chapters cleared and both purses filled, neither progress nor money can be
            // the reason for a refusal.
            player.Info.ClearChapterList =
            [
                .. Table.Get<TableChapterCommon>().GetRows().Select(row => new ChapterClearInfo { Id = row.Id, isClear = true }),
            ];
            player.Info.Gold = player.Info.Cash = 100_000;
            var looks = Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(2)!;
            // Asks for the last look on purpose. The hero is new to the player, so the first look
            // is expected all the same, and the hero must be listed just once.
            player.Ask<LocalResponse.ChangeCharacter>(new ChangeCharacter { CharacterId = 2, SkinId = looks[^1].Id });
            Assert.Equal(
                (2, looks[0].Id, 1),
                (
                    player.Info.CurrentCharacterId,
                    player.Info.GetCurrentCharacter()!.CurrentSkinId,
                    player.Info.CharacterList.Count(hero => hero.Id == 2)));
            player.Ask<LocalResponse.ChangeCharacter>(
                new ChangeCharacter { CharacterId = 1, SkinId = player.Info.GetCharacter(1)!.CurrentSkinId });
            Assert.Equal(1, player.Info.CurrentCharacterId);
        },
        ["a hero ends at the highest level, and nobody pays for what is done"] = player =>
        {
            var hero = player.Info.GetCurrentCharacter()!;
            player.Info.Gold = player.Info.Cash = 100_000;
            var mission = player.Mission(hero.GetLevelSetting()!.LevelUpMissionId);
            var paid = new CharacterMissionComplete { CharacterId = 1, MissionId = mission.Case, ForcedComplete = true };
            mission.Progress = mission.GetCurrentStep()!.GoalCount;
            // The mission has reached its goal, so paying to force it is refused. The same request
            // without the force then succeeds, because the progress was set before Try took its
            // snapshot.
            Assert.Equal(ResultCode.CannotCompleteMission, player.Try(paid));
            paid.ForcedComplete = false;
            Assert.Equal(ResultCode.Success, player.Try(paid));
            Assert.Equal(
                (2, 1),
                (player.Info.GetCurrentCharacter()!.Level, player.Self.Missions.Find(one => one.Case == mission.Case)!.Step));

            int highest = Table.Get<TableCharacterData>().GetData(1)!.GetMaxLevel();
            // Level 2 and the highest level are refused with different codes, so the end of the
            // levels is not mistaken for what holds a hero back at level 2. The hero is fetched
            // anew each time, as a refusal replaces the player.
            Assert.Equal([ResultCode.InvalidCharacterMissionId, ResultCode.CannotCompleteMission], new[] { 2, highest }.Select(level =>
            {
                player.Info.GetCurrentCharacter()!.Level = level;
                return player.Try(new CharacterLevelUp { CharacterId = 1 });
            }));
        },

        ["who has lost a look to an update wears the first one, and others keep theirs"] = player =>
            Assert.Equal(["pim_dusk", "pim_firefly"], new[] { "gone", "pim_firefly" }.Select(look =>
        {
            // Writes the look as a saved player would carry it. The one called gone is swapped for
            // pim_dusk at the start of the game; pim_firefly is not the first look, so keeping it
            // can be told from a reset.
            player.Info.GetCurrentCharacter()!.CurrentSkinId = look;
            return player.Ask<LocalResponse.GameStart>(new GameStart()).UserInfo.GetCurrentCharacter()!.CurrentSkinId;
        })),

        // ---- the account ----
        ["a name stays its owner's when only its capitals change"] = player =>
        {
            player.Info.Cash = 10_000;
            // The second name differs from the first only in capitals, and Ask would throw if the
            // player's own name counted as taken.
            foreach (var name in new[] { "Capital", "CAPITAL" })
                player.Ask<LocalResponse.NicknameUpdate>(new NicknameUpdate { Nickname = name });
            player.Info.UserId++;   // somebody else
            // A third spelling, so the refusal has to come from a comparison that ignores capitals
            // and not from an exact match.
            Assert.Equal(ResultCode.InvalidNickname, player.Try(new NicknameValidation { Nickname = "capital" }));
        },
        ["a name is as long as its field"] = player => Assert.Equal([ResultCode.InvalidNickname, ResultCode.Success],
            new[] { 13, 12 }.Select(length => player.Try(new NicknameUpdate { Nickname = new('a', length) }))),
        ["an account that was given up can be taken back for seven days"] = player =>
            Assert.Equal(
                TimeSpan.FromDays(7),
                player.Ask<LocalResponse.Withdrawal>(new Withdrawal(), $"{player.Info.UserId}").GraceDate - player.Self.Now),
        ["who is blocked plays when that is over"] = player =>
        {
            player.Self.Account.Block = new() { Status = true, StartDate = player.Self.Now, EndDate = player.Self.Now.AddDays(2) };
            // The block ends two days from now: days 0 and 1 fall inside it, and on day 2 the
            // player is let in again without anyone lifting it.
            Assert.Equal(
                [ResultCode.NotUsableAccount, ResultCode.NotUsableAccount, ResultCode.Success],
                Days(player, [0, 1, 2], () => player.Try(new GameStart())));
        },
    };
}
