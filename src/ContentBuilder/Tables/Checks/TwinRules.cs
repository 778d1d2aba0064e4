using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>What two places tell about one thing is the same.</summary>
public static partial class TwinRules
{
    /// <summary>What opens with a level, the room of the lobby where it is, and the screen to which the message of that level leads.</summary>
    private static readonly (Define.ContentsUnlockType Content, Define.LobbyState? Room, string Move)[] Openings =
    [
        (Define.ContentsUnlockType.Inventory, Define.LobbyState.Inventory, "인벤토리"),
        (Define.ContentsUnlockType.Character, Define.LobbyState.Character, "캐릭터씬"),
        (Define.ContentsUnlockType.Shop, Define.LobbyState.Shop, ""),
        (Define.ContentsUnlockType.PackageShop, null, "패키지상점"),
        (Define.ContentsUnlockType.Workshop_Enchant, Define.LobbyState.WorkShop, "작업실"),
        (Define.ContentsUnlockType.Workshop_Recycle, null, "작업실"),
        (Define.ContentsUnlockType.Workshop_Transcendence, null, "작업실"),
        (Define.ContentsUnlockType.BattlePass, null, "배틀패스 팝업 출력"),
        (Define.ContentsUnlockType.TimeReward, Define.LobbyState.DailyAd, ""),
        (Define.ContentsUnlockType.Craft, Define.LobbyState.Craft, "제작소"),
        (Define.ContentsUnlockType.MultiMode, Define.LobbyState.Ranking, "멀티모드_로비"),
        (Define.ContentsUnlockType.EventMode, null, "이벤트모드_로비"),
    ];

    public static void Levels(Content content)
    {
        foreach (var (opens, room, move) in Openings)
        {
            var said = content.Rows<ContentsUnlockData>().Where(r => r["Id"] == $"{(int)opens}").Select(r => r.Cell("UnlockLevel"))
                .Concat(content.Rows<LobbyInfoData>().Where(r => r["Id"] == $"{(int?)room}").Select(r => r.Cell("UnlockLevel"))).OfType<SourceCell>().ToList();
            // Several things open in the workshop, each with a message of its own.
            var messages = content.Rows<UserLevelData>().Where(r => move.Length > 0 && r["Move"] == move).Select(r => r.Cell("Level")).OfType<SourceCell>().ToList();
            if (messages.Find(m => said.Exists(s => s.Text == m.Text)) is { } message) said.Add(message);
            else if (messages.Count > 0 && said.Count > 0) said.AddRange(messages.Count == 1 ? messages : [messages.MinBy(m => Math.Abs(DslUtil.Number(m.Text) - DslUtil.Number(said[0].Text)))!]);
            foreach (var odd in RowRules.Odd(said, cell => cell.Text)) content.Report(odd, $"{opens} opens at level {odd.Text} here, and at {said.Find(s => s.Text != odd.Text)!.Text} elsewhere");
        }
    }

    /// <summary>A room is called after itself, and a hero's skins after him.</summary>
    public static void Called(Content content)
    {
        foreach (var room in content.Rows<LobbyInfoData>().Where(room => !room["NameString"].EndsWith($"_{(Define.LobbyState)DslUtil.Number(room["Id"])}", StringComparison.Ordinal))) content.Report(room, "NameString", $"{room["Id"]} is the room {(Define.LobbyState)DslUtil.Number(room["Id"])}");
        foreach (var hero in content.Rows<CharacterData>())
            if (content.Texts.GetValueOrDefault(hero["NameKey"])?["EN"] is { Length: > 0 } name && content.Rows<CharacterSkinData>().Where(skin => skin["CharacterId"] == hero["Id"]).ToList() is { Count: > 1 } skins && skins.TrueForAll(skin => !skin["Id"].StartsWith(name, StringComparison.OrdinalIgnoreCase)))
                content.Report(hero, "NameKey", $"this is {name}, whose skins are {string.Join(", ", skins.Select(skin => skin["Id"]))}");
    }

    /// <summary>A level's message leads to what opens with it.</summary>
    public static void Messages(Content content)
    {
        foreach (var level in content.Rows<UserLevelData>().Where(l => l["AlertString"].Length > 0 || l["Move"] is not ("" or "미출력")))
            if (level["AlertString"].Length == 0) content.Report(level, "Move", "it leads somewhere, and says nothing: AlertString is left out");
            else if (!Openings.Any(o => o.Move == level["Move"] && content.Rows<ContentsUnlockData>().Any(c => c["Id"] == $"{(int)o.Content}" && c["UnlockLevel"] == level["Level"]))) content.Report(level, "Move", $"nothing at {level["Move"]} opens at level {level["Level"]}");
    }

    /// <summary>No mission or event asks for what isn't open yet, and a skin's card says so of itself.</summary>
    public static void Doors(Content content)
    {
        var levels = content.Rows<ContentsUnlockData>().GroupBy(r => r["Id"]).ToDictionary(g => g.Key, g => DslUtil.Number(g.First()["UnlockLevel"]));
        var missions = content.Rows<MissionData>().GroupBy(m => m["Id"]).ToDictionary(g => g.Key, g => g.First());
        foreach (var step in content.Rows<MissionStepData>())
            if (missions.TryGetValue(step["Id"], out var mission))
            {
                int level = Opens(step["Move"]), listed = DslUtil.Number(mission["UnlockUserLevel"]);
                if (listed < level || listed > level + 5 && mission["Category"] == "가이드미션") content.Report(mission, "UnlockUserLevel", $"{step["Move"]}, where one does this, opens at level {level}");
            }
        foreach (var happening in content.Rows<GameEventData>())
            if (Opens(happening["MoveType"]) is var level && DslUtil.Number(happening["Level"]) < level) content.Report(happening, happening.Cell("Level")?.Line > happening.Line ? "Level" : "Id", $"{happening["MoveType"]}, where this leads, opens at level {level}");

        int Opens(string place) => Openings.Where(o => o.Move == place).Select(o => levels.GetValueOrDefault($"{(int)o.Content}")).DefaultIfEmpty(0).Min();

        foreach (var skin in content.Rows<CharacterSkinData>())
            if (content.Rows<CharacterDeckListData>().FirstOrDefault(c => c["UnlockConditionTarget"] == skin["Id"])?["CardId"] is var card && (card ?? "-1") != skin["UnlockCard"]) content.Report(skin, "UnlockCard", $"the deck list has {card ?? "no card"} for {skin["Id"]}");
        foreach (var skins in content.Rows<CharacterSkinData>().GroupBy(skin => skin["CharacterId"]))
            foreach (var (i, skin) in skins.Index())
                if (skin["Material"] == "-1" != (i == 0)) content.Report(skin, "Material", "the first skin of a hero is his own, and each other has a price");
    }

    /// <summary>Cells of a row that only make sense together.</summary>
    public static void Halves(Content content)
    {
        void Need<T>(string column, string other, Func<SourceRow, bool> isNeeded, Func<SourceRow, bool> has, string right = "")
        {
            foreach (var row in content.Rows<T>().Where(r => isNeeded(r) != has(r))) content.Report(row, column, $"\"{row[column]}\" does not go with the {other} \"{row[other]}\"{(right.Length > 0 ? ": " : "")}{right}");
        }
        static bool Has(string cell) => cell is not ("" or "-1");

        Need<GameEventData>("MoveType", "Event_Type", live => live["Event_Type"] == "결제", live => live["MoveType"].EndsWith("상점", StringComparison.Ordinal));
        var lists = content.Rows<GameEventData>().Where(live => live["Event_Type"] == "미션").Select(live => live["Id"]).ToHashSet();
        foreach (var mission in content.Rows<MissionData>().Where(m => Has(m["GameEventId"]) && !lists.Contains(m["GameEventId"]))) content.Report(mission, "GameEventId", $"{mission["GameEventId"]} has no list of missions");
        Need<MissionData>("GameEventId", "Category", m => m["Category"] == "게임이벤트미션", m => Has(m["GameEventId"]));
        // A new place may be open to all. One that others wait for waits itself.
        var awaited = ChainRules.Awaited(content);
        Need<ChapterCommonInfoData>("Open_Condition", "ChapterState", c => c["ChapterState"] == "이벤트" || Has(c["Open_Condition"]) || c["ChapterState"] == "싱글" && awaited.Contains(c["Id"]), c => c["ChapterState"] is "싱글" or "이벤트" && Has(c["Open_Condition"]));
        Need<ShopData>("Group", "NameString", p => !Has(p["NameString"]), p => Has(p["Group"]));
        Need<InstanceBuffData>("Unlock", "Dictionary_Unlock", snack => Has(snack["Dictionary_Unlock"]), snack => Has(snack["Unlock"]));
        Need<CharacterData>("Material", "UnlockCondition", hero => Has(hero["UnlockCondition"]), hero => Has(hero["Material"]));
        Need<InstanceBuffData>("Reset", "Count", snack => snack["Reset"] is not ("" or "없음"), snack => DslUtil.Number(snack["Count"]) > 0, "what is used up has a count, and what has a count says when it goes down");
        Need<StatisticData>("RecordType", "Type", s => s["Type"] == "로그인", s => s["RecordType"] == "일일한번", "one signs in once a day, and all else counts each time");
        var kinds = RowClass.Keywords(typeof(IntentionType));
        Need<IntentionData>("Type", "Id", i => kinds.Contains(i["Id"]), i => kinds.Contains(i["Id"]) && i["Type"] == i["Id"], "this intention is called like its kind");
        var events = content.Rows<GameEventData>().GroupBy(e => e["Id"]).ToDictionary(same => same.Key, same => same.First());
        foreach (var mission in content.Rows<MissionData>())
            if (events.TryGetValue(mission["GameEventId"], out var list) && list["Level"] != mission["UnlockUserLevel"])
                foreach (var (row, column) in new[] { (mission, "UnlockUserLevel"), (list, "Level") }) content.Report(row, column, $"{list["Id"]} is there from level {list["Level"]}, and its mission from {mission["UnlockUserLevel"]}");
        foreach (var bar in content.Rows<EventCalendarData>())
            if (content.Rows<GameEventData>().FirstOrDefault(e => e["Name"] == bar["BarText"]) is { } live && live["EndTime"][..4] != bar["EndTime"][..4] && content.Rows<GameEventData>().All(e => e["Name"] != bar["BarText"] || e["EndTime"] != bar["EndTime"])) content.Report(bar, "BarText", $"{live["Id"]} is called so, and runs until {live["EndTime"]}");
        Need<StatisticData>("UpdateType", "Type", s => s["Type"].StartsWith("최고", StringComparison.Ordinal) || s["Type"].EndsWith("도달", StringComparison.Ordinal), s => s["UpdateType"] == "최대", "of a highest value the highest counts (최대), all else is added up (누적)");
        Need<RankLeagueSettingData>("Reset_Tier", "Tier", _ => true, league => DslUtil.Number(league["Reset_Tier"]) is var falls && falls == DslUtil.Number(league["Tier"]) + 1 || !content.Ids<RankLeagueSettingData>("Tier").Contains($"{DslUtil.Number(league["Tier"]) + 1}"), "a league falls to the next one");
        foreach (var step in Enumerable.Range(1, 5).Select(i => $"Transcendence_{i}"))
            Need<EquipmentData>(step, "TranscendenceSettingNumber", piece => Has(piece["TranscendenceSettingNumber"]), piece => Has(piece[step]));

        foreach (var lesson in content.Rows<TutorialUnlockData>().Where(t => t["Id"] == "10" && t["Unlock"] != "true")) content.Report(lesson, "Unlock", "the lobby shows the packages after this lesson");

        var heroes = content.Rows<CharacterData>().ToList();
        foreach (var (i, hero) in heroes.Index())
            if (i == 0 == Has(hero["Material"])) content.Report(hero, "Material", "the first hero is there from the start, and each other has a price");

        // At each of these levels a card rises to a grade that it has.
        var grades = content.Rows<SkillData>().GroupBy(c => c["Id"]).ToDictionary(g => g.Key, g => Enumerable.Range(1, 3).Count(i => Has(g.First()[$"SkillExprGrade_{i}"])));
        foreach (var card in content.Rows<CharacterDeckListData>())
            if (grades.TryGetValue(card["CardId"], out int count) && card["GradeChangeLevel"].Split(':', StringSplitOptions.RemoveEmptyEntries).Length + 1 > count) content.Report(card, "GradeChangeLevel", $"{card["CardId"]} has {count} grades");
        foreach (var family in content.Rows<SkillData>().GroupBy(c => (c["BG"], c["Type"])).Where(f => f.DistinctBy(c => c["Id"]).Count() > 1 && f.All(c => !Has(c["EnchantID"])))) content.Report(family.First(), "EnchantID", $"{family.Last()["Id"]} is its enhanced form, and EnchantID doesn't say so");
    }

    /// <summary>What a run offers for an ad is what that ad pays for.</summary>
    public static void Ads(Content content)
    {
        var offers = content.Rows<IngameAdSettingData>().GroupBy(r => r["Id"]).ToDictionary(g => g.Key, g => g.First());
        var kinds = content.Rows<AdData>().GroupBy(r => r["Id"]).ToDictionary(g => g.Key, g => g.First()["RewardType"]);
        var named = new List<(string Offer, string Kind, SourceCell Cell)>();
        foreach (var cell in content.Rows<ChapterCommonInfoData>().Select(c => c.Cell(nameof(ChapterCommonInfoData.RewardInfo))).OfType<SourceCell>())
            if (CellRules.Try(content, cell, DslUtil.ReadStageRewardInfo) is { } info)
                foreach (var (offer, kind) in new[] { (info.StartPointAd, AdRewardType.InGame_StartBadge), (info.VendingMachineAd, AdRewardType.InGame_VendingMachineCook), (info.RestAreaAd, AdRewardType.InGame_RestRecoveryHp), (info.EventSkipAd, AdRewardType.InGame_EventSkip), (info.RestartAd, AdRewardType.InGame_BattleRestart) })
                    if (!string.IsNullOrEmpty(offer) && offers.ContainsKey(offer)) named.Add((offer, EnumUtil.GetDescription(kind)!, cell));
        foreach (var uses in named.Distinct().Where(n => offers[n.Offer].Cell("AdId") is not null).GroupBy(n => n.Offer))
        {
            var ad = offers[uses.Key].Cell("AdId")!;
            foreach (var (_, kind, cell) in RowRules.Odd<(string, string Kind, SourceCell)>([.. uses, (uses.Key, kinds.GetValueOrDefault(ad.Text, ""), ad)], use => use.Kind)) content.Report(cell, $"{uses.Key} is used for {kind} here, and for something else elsewhere");
        }
        foreach (var offer in offers.Values.Where(o => named.All(n => n.Offer != o["Id"]))) content.Report(offer, $"no chapter offers {offer["Id"]}");
    }

    /// <summary>Draws that are paid count towards the sure reward, each as one. More at once are a little cheaper, not nearly free.</summary>
    public static void Draws(Content content)
    {
        foreach (var sheet in content.Tables.Where(t => t.Class?.Type == typeof(GachaShopData)))
        {
            var paid = sheet.Rows.Where(draw => draw["Currency"] != "-1").ToList();
            if (paid.Count < 2 || paid.All(draw => draw["Count"] != "1")) content.Report(sheet.Rows[0], "a box is opened once, and several times at once");
            foreach (var odd in RowRules.Odd(paid, draw => draw["CeilingId"])) content.Report(odd, "CeilingId", "the draws of one box lead to one sure reward");
            foreach (var draw in sheet.Rows)
                if (draw["CeilingPlusCount"] != (draw["CeilingId"] is "" or "-1" ? "0" : draw["Count"])) content.Report(draw, "CeilingPlusCount", $"{draw["Id"]}: {draw["Count"]} draws count as {draw["CeilingPlusCount"]} towards the sure reward");
        }
        var offers = content.Rows<GachaShopData>().Select(d => (Row: d, Of: d["RewardProb"], Count: (long)DslUtil.Number(d["Count"])))
            .Concat(content.Rows<ShopData>().Where(p => DslUtil.ParseItemForm(p["Reward"]) is [_] && p["DailyReward"].Length == 0).Select(p => (Row: p, Of: DslUtil.FirstItem(p["Reward"]) is { } item ? $"{item.itemType} {item.itemId}" : "", Count: (long)(DslUtil.FirstItem(p["Reward"])?.itemValue ?? 0))))
            .Where(o => o.Count > 0 && DslUtil.FirstItem(o.Row["Currency"]) is not null).Select(o => (o.Row, o.Of, o.Count, Price: DslUtil.FirstItem(o.Row["Currency"])!)).ToList();
        foreach (var same in offers.GroupBy(o => (o.Of, o.Price.itemType)))
        {
            double[] each = [.. same.Select(o => o.Price.itemValue / (double)o.Count)];
            foreach (var (i, offer) in same.Index())
                if (each.Where((_, other) => other != i).Select(other => Math.Max(other, each[i]) / Math.Min(other, each[i])).DefaultIfEmpty(1).Min() > 2) content.Report(offer.Row, "Currency", $"one costs {each[i]:0.##} here, and {each.First(e => e != each[i]):0.##} elsewhere");
        }
    }

    /// <summary>The last row of a ladder is what its end needs, and no step that others promise is missing.</summary>
    public static void Ends(Content content)
    {
        foreach (var piece in content.Rows<EquipmentData>())
            for (int step = 1; step <= 5; step++)
                if (piece.Cell($"Transcendence_{step}") is { Text: not ("" or "-1") } && content.Tables.Find(t => t.Name == $"TranscendenceLevelSetting_{piece["TranscendenceSettingNumber"]}") is { } ladder && ladder.Rows.All(r => r["TranscendenceLevel"] != $"{step}"))
                    content.Report(ladder.Rows[^1], $"step {step} is missing, which equipment promises in Transcendence_{step}");

        var steps =
            from piece in content.Rows<EquipmentData>()
            from step in Enumerable.Range(1, 5)
            let cell = piece.Cell($"Transcendence_{step}")
            where cell is not null && Stat().IsMatch(cell.Text)
            select (Piece: piece, Step: step, Cell: cell, Stat: Stat().Match(cell.Text).Groups);
        foreach (var step in steps.Where(s => s.Stat[1].Value != s.Piece["StatType"])) content.Report(step.Cell, $"{step.Piece["Id"]} raises {step.Piece["StatType"]}, not {step.Stat[1].Value}");
        foreach (var same in steps.GroupBy(s => s.Step))
            foreach (var (far, problem) in MeasureRules.Far(same.DistinctBy(s => (s.Piece["Grade"], s.Stat[2].Value)), s => int.Parse(s.Stat[2].Value), 2.5)) content.Report(far.Cell, problem);
        foreach (var same in steps.GroupBy(s => (s.Piece["Grade"], s.Step)))
            foreach (var odd in RowRules.Odd([.. same], s => s.Stat[2].Value)) content.Report(odd.Cell, $"{odd.Stat[2].Value} here, and {same.First(s => s.Stat[2].Value != odd.Stat[2].Value).Stat[2].Value} at the same step of others of its grade");

        foreach (var place in content.Rows<ChapterCommonInfoData>().Where(c => c["ChapterState"] is "싱글" or "튜토리얼").GroupBy(c => c["ChapterGroup"]))
            foreach (var (i, night) in place.Index())
            {
                if (night["NightmareGrade"] != $"{i}") content.Report(night, "NightmareGrade", $"this is night {i} of its place, counted from 0");
                if (night["Chapter_Name"].Replace("이름", "설명") is var told && night["NightmareInfoString"] != told && night["NightmareInfoString"] != $"{told}_{i}") content.Report(night, "NightmareInfoString", $"this tells of another place or night than {told}_{i}");
            }

        // Each later night of a place is harder, and gives more.
        var given = content.Rows<ChapterRewardData>().GroupBy(r => r["ChapterID"]).ToDictionary(g => g.Key, g => g.First());
        static long Amount(string cell) => DslUtil.FirstItem(cell)?.itemValue ?? DslUtil.Number(cell.Split('\n')[0].Replace("클리어:", ""));
        foreach (var place in content.Rows<ChapterCommonInfoData>().Where(c => c["ChapterState"] == "싱글" && given.ContainsKey(c["Id"])).GroupBy(c => c["ChapterGroup"]))
            foreach (var (one, next) in place.Select(c => given[c["Id"]]).Zip(place.Select(c => given[c["Id"]]).Skip(1)))
                foreach (var column in new[] { "Exp", "firstclear_reward", "clear_reward" }.Where(column => Amount(one[column]) >= Amount(next[column])))
                    content.Report([one, next], column, $"chapter {one["ChapterID"]} gives {Amount(one[column])}, and {next["ChapterID"]}, a later night there, {Amount(next[column])}");

        var bands = content.Rows<MultiPlayRewardSeason>().ToList();
        if (bands.Count > 0 && bands[0]["Min"] != "1") content.Report(bands[0], "Min", "the first gets nothing");
        if (bands.Count > 0 && bands[^1]["Max"] != "100%") content.Report(bands[^1], "Max", "the last get nothing");

        foreach (var pass in content.Rows<BattlePassRewardData>().GroupBy(r => r["PassGroupId"]))
            foreach (var (i, level) in pass.Index())
                if (level["Price"] == "0" != (i == pass.Count() - 1)) content.Report(level, "Price", "the last row is the gift that repeats, which nobody buys: it alone has the price 0");

        foreach (var ladder in content.Tables.Where(t => t.Class?.Type == typeof(CharacterLevelSettingData)))
            foreach (var (i, level) in ladder.Rows.Index())
                if (level["ClearPrice"] is "" or "-1" != (i == ladder.Rows.Count - 1)) content.Report(level, "ClearPrice", "each level but the last has a price for the next one");

        var top = content.Rows<RankLeagueSettingData>().Select(l => DslUtil.Number(l["Tier"])).DefaultIfEmpty().Min();
        foreach (var league in content.Rows<RankLeagueSettingData>().Where(l => DslUtil.Number(l["Tier"]) > top))
            if (content.Rows<RankPromoteMissionData>().Count(m => m["Tier"] == league["Tier"]) <= DslUtil.Number(league["Promote_Mission_Count"])) content.Report(league, "Promote_Mission_Count", $"league {league["Tier"]} has no more missions than this in Rank_Promote_Mission: whoever pays for others would get the same");
        foreach (var mission in content.Rows<RankPromoteMissionData>().Where(m => m["Id"] != $"promote_{m["Tier"]}_{m["Goal"]}")) content.Report(mission, "Tier", $"{mission["Id"]} is no mission of league {mission["Tier"]} about {mission["Goal"]}");
    }

    /// <summary>What is sold can be used as long as it is sold, and lies on the shelf of its kind.</summary>
    public static void Sales(Content content)
    {
        foreach (var shelf in content.Rows<ShopData>().GroupBy(p => p["Group"]).Select(g => g.ToList()))
            foreach (var (column, says) in new (string, Func<SourceRow, string>)[] { ("Reward", p => DslUtil.FirstItem(p["Reward"]) is { } item ? $"{item.itemType} {item.itemId}" : ""), ("ResourceSlot", p => p["ResourceSlot"].TrimEnd([.. "0123456789"])) })
                if (shelf.CountBy(says).MaxBy(side => side.Value) is { Value: > 2, Key: not "-" } usual)
                    foreach (var odd in shelf.Where(p => says(p) != usual.Key)) content.Report(odd, column, $"\"{odd[column]}\" on the shelf {odd["Group"]}, where the others have {usual.Key}");
        foreach (var gifts in content.Rows<PurchaseEventRewardData>())
            if (content.Rows<ShopData>().FirstOrDefault(p => p["Id"] == gifts["Id"]) is { } product && content.Rows<GameEventData>().FirstOrDefault(e => e["Id"] == gifts["Id"]) is { } live)
            {
                var until = product["End"] is "" or "-1" ? "2046-12-31" : product["End"];
                if (string.CompareOrdinal(live["StartTime"], product["Start"] is "" or "-1" ? "2026-02" : product["Start"]) > 0) content.Report(live, "StartTime", $"{gifts["Id"]} is sold before its gifts begin");
                if (string.CompareOrdinal(live["EndTime"], until) < 0) content.Report(live, "EndTime", $"{gifts["Id"]} is sold until {until}, and its gifts end before");
                if (content.Rows<ShopSettingData>().FirstOrDefault(tab => tab["Group"] == product["Group"]) is { } tab && DslUtil.ReadSaleCondition(tab["Condition"]) is { Condition: ShopCondition.UserLv } open && open.Value < DslUtil.Number(live["Level"]))
                    content.Report(live, "Level", $"{gifts["Id"]} is sold from level {open.Value} on");
            }
        foreach (var offer in content.Rows<ShopData>().Concat(content.Rows<StaminaData>()))
            if (content.Rows<AdData>().FirstOrDefault(ad => ad["Id"] == offer["AdId"])?["RewardInfo"] is { } pays && pays is not ("" or "-1") && pays != offer["Reward"]) content.Report(offer, "Reward", $"{offer["AdId"]} pays {pays}");
        foreach (var wheel in content.Rows<GameEventData>().Where(e => e["Event_Type"] == "룰렛" != e["Prefab"].Contains("Roulette", StringComparison.Ordinal))) content.Report(wheel, "Prefab", $"{wheel["Prefab"]} is no page for {wheel["Event_Type"]}");
        foreach (var wheel in content.Rows<GameEventData>().Where(e => e["Event_Type"] == "룰렛" != e["Cost"] is not ("" or "-1"))) content.Report(wheel, "Cost", "a wheel costs something, and nothing else does");
        foreach (var chapter in content.Rows<ChapterCommonInfoData>().Where(c => DslUtil.Number(c["PlayCount"]) > 0 != (c["ResetType"] == "일간"))) content.Report(chapter, "PlayCount", "plays are counted by the day; 0 and 없음 stand together");
        foreach (var bag in content.Rows<InventoryOptionsData>().Where(b => DslUtil.Number(b["InventoryDefaultSlotCount"]) is var first && (first < 20 || first + DslUtil.Number(b["SlotIncreaseCount"]) > DslUtil.Number(b["InventoryMaxSlotCount"])))) content.Report(bag, "InventoryDefaultSlotCount", "a bag begins with 20 places or more, and can grow");
        foreach (var recipe in content.Rows<CraftItemData>().Where(r => r["Count"] == "-1" != r["ResetType"] is "" or "없음")) content.Report(recipe, "ResetType", "whoever counts starts anew each day or week; -1 and 없음 stand together");
    }

    /// <summary>An enhanced card is found and grows as its plain form does, and what can be found is offered.</summary>
    public static void Cards(Content content)
    {
        var found = content.Rows<CharacterDeckListData>().GroupBy(r => r["CardId"]).ToDictionary(g => g.Key, g => g.First());
        var offered = content.Ids<CardProbData>("CardId").Concat(content.Rows<CharacterData>().SelectMany(hero => hero["DeckList"].Split(','))).ToHashSet();
        foreach (var card in content.Rows<SkillData>().Where(card => card["EnchantID"].Length > 0 && found.ContainsKey(card["Id"])))
        {
            if (!offered.Contains(card["Id"])) content.Report(found[card["Id"]], "CardId", $"no CardProb offers {card["Id"]}");
            if (!found.TryGetValue(card["EnchantID"], out var enhanced)) content.Report(found[card["Id"]], "CardId", $"its enhanced form {card["EnchantID"]} is missing here");
            else foreach (var column in new[] { "UnlockConditionType", "UnlockConditionTarget", "GradeChangeLevel", "Dictionary" })
                if (found[card["Id"]][column] != enhanced[column]) content.Report([found[card["Id"]], enhanced], column, $"{enhanced["CardId"]} has \"{enhanced[column]}\", and its plain form \"{found[card["Id"]][column]}\"");
        }
        foreach (var card in content.Rows<CardProbData>().Where(c => DslUtil.Number(c["Max_Prob"]) < DslUtil.Number(c["Default_Prob"]))) content.Report(card, "Max_Prob", $"the most is {card["Max_Prob"]}, and it begins with {card["Default_Prob"]}");
    }

    /// <summary>A buff lasts as long as its words say.</summary>
    public static void Buffs(Content content)
    {
        foreach (var buff in content.Rows<BuffData>())
            if (buff.Cell("TurnType") is { } turn && content.Texts.GetValueOrDefault($"버프설명_{buff["Id"]}")?["EN"] is { } words)
                if (Again().IsMatch(words) ? turn.Text.EndsWith("삭제", StringComparison.Ordinal) : Passing().IsMatch(words) && turn.Text == "영구지속") content.Report(turn, $"{turn.Text}, and it says \"{words}\"");
    }

    /// <summary>Two texts that differ in all languages but one: there, the one was copied from the other.</summary>
    public static void Copies(Content content)
    {
        foreach (var language in Texts.Languages)
            foreach (var same in content.TextRows.Where(t => t[language].Length > 0).GroupBy(t => (t.File, t[language])).Where(g => g.Count() > 1))
                foreach (var (one, other) in from one in same from other in same where one != other select (one, other))
                    if (Texts.Languages.All(l => l == language || one[l] != other[l])) content.Report(one.Cell(language)!, $"{one["Id"]} says the same as {other["Id"]} in {language} alone");
    }

    [GeneratedRegex(@"스탯:\s*([^(]+)\((\d+)\)")] private static partial Regex Stat();
    [GeneratedRegex(@"\b(each|every|when|whenever)\b", RegexOptions.IgnoreCase)] private static partial Regex Again();
    [GeneratedRegex(@"\b(next|this|the) turn\b|by 1\b|until", RegexOptions.IgnoreCase)] private static partial Regex Passing();
}
