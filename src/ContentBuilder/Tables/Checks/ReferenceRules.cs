using Vantor.ContentBuilder.Art;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Whatever a cell names stands in its table.</summary>
public static class ReferenceRules
{
    /// <summary>Rows that the game asks for by number or name, whatever else a table holds.</summary>
    private static readonly (Type Type, string Column, string[] Ids)[] Needed =
    [
        (typeof(GlobalData), "Id", ["3", "4", "5", "6", "7", "9", "10", "12", "13", "14", "15", "16", "17", "18"]),
        (typeof(KeyValueData), "Id", ["LocalPushGameQuit", "LocalPushDailyGiftTime", "CouponUrl", .. Enumerable.Range(1, 6).Select(i => $"PromoteMark_{i}")]),
        (typeof(ContentsUnlockData), "Id", [.. Enumerable.Range(1, 19).Select(i => $"{i}")]),
        (typeof(LobbyInfoData), "Id", ["4", "5", "7", "9", "10", "11", "12", "13", "14"]),
        (typeof(SocketPercentSettingData), "Id", [.. Enum.GetValues<EquipmentGrade>().Select(grade => $"{(int)grade}")]),
        (typeof(TutorialUnlockData), "Id", ["10"]),
        (typeof(TranscendenceLevelSettingData), "TranscendenceLevel", ["0"]),
        (typeof(MedicalKitSettingData), "Id", ["1", "2", "3"]),
        (typeof(BattlePassBoostSettingData), "day", ["31"]),
        // Of these there is one row, or one for each month.
        (typeof(AdmobIdData), "", []), (typeof(InventoryOptionsData), "", []), (typeof(UpgradeMaterialInfoData), "", []), (typeof(ReviewPopupSettingData), "", []),
        (typeof(AttendanceData), "", []), (typeof(BattlePassSettingData), "", []), (typeof(CommonMultiPlayInfoData), "", []),
        (typeof(FingerFocusData), "Id", ["1", "2", "3", "4", "5"]),
        (typeof(UserLevelData), "Level", ["1"]),
        (typeof(DefaultBuffData), "Id", ["탈진", "약점", "부식"]),
        (typeof(StatBalanceData), "StatType", ["공격력", "방어력", "체력"]),
        (typeof(IntentionData), "Id", ["의도대기", "일반공격", "연속공격"]),
        (typeof(ChapterCommonInfoData), "Id", ["1", "2"]),
        (typeof(ScoreInfoData), "Id", [.. Enumerable.Range(1, 12).Select(i => $"{i}")]),
        (typeof(EquipmentData), "Type", ["무기", "방어구", "보조장비", "액세서리"]),
        (typeof(EquipmentSlotUnlockLvSettingData), "Id", ["0", "1", "2", "3", "4"]),
        (typeof(CommonItemData), "Type", ["0", "1", "2", "5", "11", "12", "13", "14", "17"]),
        (typeof(StaminaData), "Id", ["스태미너_01", "스태미너_02"]),
        (typeof(ShopData), "Id", ["배틀패스", "영구배틀패스", "배틀패스리뷰", "영구배틀패스리뷰"]),
        (typeof(AdData), "Id", ["SingleGameover1", "MultiGameover1"]),
        (typeof(AdData), "RewardType", [.. RowClass.Keywords(typeof(AdRewardType)).Except(["아이템"])]),
        (typeof(GameEventData), "Id", ["메일구독이벤트"]),
        (typeof(LocalPushData), "Id", ["출석부"]),
        (typeof(BattlePassScoreData), "Id", [.. RowClass.Keywords(typeof(BattlePassScoreType))]),
        (typeof(BuffData), "Id", ["방어", "파워", "약점", "가시", "재생", "면역", "공격력증가", "에너지획득", "황혼"]),   // those that snacks and the battle itself give
    ];

    public static void Ids(Content content)
    {
        foreach (var (_, _, cell, names) in content.Cells<NamesAttribute>())
            foreach (var id in cell.Text.Split(';', ',').Where(id => id != "-99" && !content.Ids(names.Row, names.Column).Contains(id)))
                content.Report(cell, $"{names.Row.Name} has no row \"{id}\"{Spelling.Suggest(id, content.Ids(names.Row, names.Column))}");
        foreach (var (_, _, cell, names) in content.Cells<NamesAttribute>().Where(c => c.Holds.Kind.Length > 0))
            if (content.Rows(names.Row).FirstOrDefault(r => r[names.Column] == cell.Text) is { } row && row.Cells.All(c => c.Text != names.Kind)) content.Report(cell, $"{cell.Text} is for something else than {names.Kind}");
        foreach (var (_, _, cell, names) in content.Cells<NamesSheetAttribute>())
            if (content.Tables.All(t => t.Name != names.Start + cell.Text)) content.Report(cell, $"there is no sheet {names.Start}{cell.Text}");
        foreach (var (_, _, cell, names) in content.Cells<NamesFileAttribute>())
            if (!File.Exists(Path.Combine(content.Shop.Source, string.Format(cell.Text.EndsWith(".png", StringComparison.Ordinal) ? "art/places/{0}.svg" : names.Source, cell.Text.Replace(".png", "")))))
                content.Report(cell, $"nobody has made \"{cell.Text}\"");
    }

    /// <summary>What a row needs elsewhere, though none of its columns alone names it.</summary>
    public static void Partners(Content content)
    {
        var levels = content.Ids<CharacterLevelSettingData>("Level").Append("0").ToHashSet();
        foreach (var card in content.Rows<CharacterDeckListData>())
            if (card.Cell("UnlockConditionTarget") is { } target && (card["UnlockConditionType"] == "스킨구매" ? content.Ids<CharacterSkinData>() : levels) is var targets && !targets.Contains(target.Text))
                content.Report(target, $"nobody can have \"{target.Text}\"{Spelling.Suggest(target.Text, targets)}");
        var heroes = content.Rows<SkillData>().GroupBy(card => card["Id"]).ToDictionary(same => same.Key, same => same.First()["CharacterId"]);
        foreach (var sheet in content.Tables.Where(t => t.Class?.Type == typeof(CardProbData) || t.Class?.Type == typeof(CharacterDeckListData)))
            foreach (var card in sheet.Rows.Select(r => r.Cell("CardId")).OfType<SourceCell>())
                if (heroes.TryGetValue(card.Text, out var hero) && hero != sheet.Name.Split('_')[1]) content.Report(card, $"{card.Text} is a card of hero {hero}");
        foreach (var hero in content.Rows<CharacterData>())
            foreach (var card in hero["DeckList"].Split(',').Distinct().Where(card => heroes.TryGetValue(card, out var owner) && owner != hero["Id"])) content.Report(hero, "DeckList", $"{card} is a card of hero {heroes[card]}");
        var races = content.Rows<ChapterCommonInfoData>().Where(chapter => chapter["ChapterState"] == "멀티").Select(chapter => DslUtil.Number(chapter["Id"])).ToHashSet();
        int opens = content.Rows<ContentsUnlockData>().Where(row => row["Id"] == $"{(int)Define.ContentsUnlockType.MultiMode}").Sum(row => DslUtil.Number(row["UnlockLevel"]));
        foreach (var race in content.Rows<CommonRiftInfo>().Concat(content.Rows<CommonMultiPlayInfoData>()).Select(r => r.Cell("ChapterID")).OfType<SourceCell>())
            foreach (var form in DslUtil.ParseChapterForm(race.Text))
                if (!races.Contains(form.chapterID)) content.Report(race, $"chapter {form.chapterID} is no road of the race");
                else if (!content.Ids<UserLevelData>("Level").Contains($"{form.limitLevel}")) content.Report(race, $"nobody reaches level {form.limitLevel}");
                else if (form.limitLevel < opens) content.Report(race, $"players would read \"from level {form.limitLevel}\", but the race opens at level {opens}");
        var raced = content.Rows<CommonRiftInfo>().SelectMany(grade => DslUtil.ParseChapterForm(grade["ChapterID"])).Select(form => form.chapterID).ToHashSet();
        foreach (var road in content.Rows<ChapterCommonInfoData>().Where(c => c["ChapterState"] == "멀티" && !raced.Contains(DslUtil.Number(c["Id"])))) content.Report(road, $"no grade of the race leads to chapter {road["Id"]}");
        foreach (var skin in content.Rows<CharacterSkinData>())
            if (heroes.TryGetValue(skin["UnlockCard"], out var hero) && hero != skin["CharacterId"]) content.Report(skin.Cell("UnlockCard")!, $"{skin["UnlockCard"]} is a card of hero {hero}");
        foreach (var tab in content.Rows<ShopSettingData>())
            if (tab["Category"] is "장비가챠" or "소모품가챠" ? content.Tables.All(t => t.Name != "Shop_Gacha_" + tab["Group"]) : !content.Ids<ShopData>("Group").Contains(tab["Group"])) content.Report(tab.Cell("Group") ?? tab.Cells.First(), $"nothing is sold under \"{tab["Group"]}\"");
        foreach (var live in content.Rows<GameEventData>())
            if (live["Event_Type"] switch { "룰렛" => typeof(RouletteData), "결제" => typeof(PurchaseEventRewardData), "이메일" => typeof(EventMailRewardData), _ => null } is { } more && !content.Ids(more).Contains(live["Id"]))
                content.Report(live, $"{more.Name} has no row for the event {live["Id"]}");
        foreach (var chapter in content.Rows<ChapterCommonInfoData>().Where(c => !content.Ids<ChapterRewardData>("ChapterID").Contains(c["Id"])))
            content.Report(chapter, $"Chapter_Reward has no row for chapter {chapter["Id"]}");

        foreach (var chapter in content.Rows<ChapterCommonInfoData>())
            foreach (var place in new[] { chapter["Place"] is { Length: > 0 } own ? own : "Chapter", "Boss" })
                if (!File.Exists(Path.Combine(content.Shop.Source, "art/chapters", $"{chapter["Image"]}_{place}.svg"))) content.Report(chapter.Cell("Image") ?? chapter.Cell("Id")!, $"nobody has drawn {chapter["Image"]}_{place}");

        // A drawing may hold variants, which it names.
        var drawn = string.Concat(content.Files("art/monsters", "*.svg").Select(file => Path.GetFileNameWithoutExtension(file) + " " + File.ReadAllText(file)));
        foreach (var monster in content.Rows<MonsterData>().Where(m => m["art"].Length == 0 && !drawn.Contains(m["Sprite"].Split('/')[^1], StringComparison.Ordinal))) content.Report(monster, "Sprite", $"nobody has drawn {monster["Sprite"]}");

        // Two may share a figure, unless one of their own is drawn and nobody looks like it.
        var looks = content.Rows<MonsterData>().DistinctBy(m => (m.File, m.Line)).ToLookup(m => m["Sprite"].Split('/')[^1]);
        foreach (var figure in Drawings.In(content.Shop, "monsters").Where(figure => !looks.Contains(figure.Name)))
            foreach (var monster in looks.Where(same => same.DistinctBy(m => m["Name"]).Count() > 1).SelectMany(same => same)) content.Report(monster, "Sprite", $"{monster["Id"]} looks like another monster, and nobody looks like {figure.Name}");

        var music = string.Concat(content.Files("sound", "*.music").Select(file => File.ReadAllText(file).ReplaceLineEndings(" ")));
        foreach (var group in content.Rows<ChapterCommonInfoData>().Select(c => c.Cell("ChapterGroup")).OfType<SourceCell>())
            foreach (var track in new[] { $"BGM_Ingame_Chapter_{group.Text}", $"BGM_Ingame_Boss_{group.Text}" })
                if (!music.Contains(track + " ", StringComparison.Ordinal)) content.Report(group, $"there is no music {track}");
    }

    /// <summary>Ids inside the small languages of some cells.</summary>
    public static void IdsInCells(Content content)
    {
        var (cards, chapters) = (content.Ids<SkillData>(), content.Ids<ChapterCommonInfoData>());
        Look<ChapterCommonInfoData, StageRewardInfoParseData>([nameof(ChapterCommonInfoData.RewardInfo)], DslUtil.ReadStageRewardInfo, content.Ids<IngameAdSettingData>(),
            info => [info.StartPointAd, info.VendingMachineAd, info.EventSkipAd, info.RestAreaAd, info.RestartAd]);
        Look<ChapterCommonInfoData, StageRewardInfoParseData>([nameof(ChapterCommonInfoData.RewardInfo)], DslUtil.ReadStageRewardInfo, Numbers(content.Ids<CharacterData>().Select(hero => $"CardProb_{hero}_")),
            info => Given(info.Normal?.Card, info.Elite?.Card, info.Card));
        Look<ChapterCommonInfoData, StageRewardInfoParseData>([nameof(ChapterCommonInfoData.RewardInfo)], DslUtil.ReadStageRewardInfo, Numbers(["InstanceBuff_Prob_"]),
            info => Given(info.Normal?.InstanceBuffProb, info.Elite?.InstanceBuffProb, info.StartPointBuff));
        Look<ChapterCommonInfoData, ChapterOpenCondition>([nameof(ChapterCommonInfoData.Open_Condition)], DslUtil.ReadOpenCondition, chapters, open => open.NeedClearChapters.Split('\n'));
        Look<ChapterCommonInfoData, ChapterOpenCondition>([nameof(ChapterCommonInfoData.Open_Condition)], DslUtil.ReadOpenCondition, content.Ids<UserLevelData>("Level"), open => [open.UserLevel > 0 ? $"{open.UserLevel}" : null]);
        Look<ShopSettingData, SaleCondition>([nameof(ShopSettingData.Condition)], cell => DslUtil.ReadSaleCondition(cell)!, content.Ids<UserLevelData>("Level"), open => [open.Condition == ShopCondition.UserLv ? $"{open.Value}" : null]);
        Look<CommonMultiPlayInfoData, List<ChapterForm>>([nameof(CommonMultiPlayInfoData.ChapterID)], DslUtil.ReadChapterForm, chapters, forms => forms.Select(f => $"{f.chapterID}"));
        Look<CommonRiftInfo, List<ChapterForm>>([nameof(CommonRiftInfo.ChapterID)], DslUtil.ReadChapterForm, chapters, forms => forms.Select(f => $"{f.chapterID}"));
        Look<EquipmentData, TranscendenceData>([.. Enumerable.Range(1, 5).Select(step => $"Transcendence_{step}")], DslUtil.ReadTranscendenceValue, cards, step => [step.SkillCard]);
        foreach (var (thing, ids) in new[] { ("카드", cards), ("스낵", content.Ids<InstanceBuffData>()), ("스킨", content.Ids<CharacterSkinData>()) })
        {
            Look<MissionStepData, Dictionary<string, string>>([nameof(MissionStepData.Identity)], DslUtil.ReadMissionIdentity, ids, about => [about.GetValueOrDefault(thing)]);
            Look<RankPromoteMissionData, Dictionary<string, string>>([nameof(RankPromoteMissionData.Identity)], DslUtil.ReadMissionIdentity, ids, about => [about.GetValueOrDefault(thing)]);
        }

        // Cards have a sheet for each hero.
        HashSet<string> Numbers(IEnumerable<string> sheets) =>
            [.. sheets.Select(name => content.Tables.Where(t => t.Name.StartsWith(name, StringComparison.Ordinal)).Select(t => t.Name[name.Length..])).Aggregate((some, others) => some.Intersect(others))];
        static IEnumerable<string> Given(params int?[] sheets) => sheets.Where(number => number > 0).Select(number => $"{number}");

        void Look<TRow, T>(string[] columns, Func<string, T> read, HashSet<string> known, Func<T, IEnumerable<string?>> named) where T : class
        {
            foreach (var cell in content.Rows<TRow>().SelectMany(r => columns.Select(r.Cell)).OfType<SourceCell>().Where(c => c.Text is not ("" or "-1")))
                if (CellRules.Try(content, cell, read) is { } value)
                    foreach (var id in named(value).Where(id => !string.IsNullOrEmpty(id) && !known.Contains(id)))
                        content.Report(cell, $"there is no \"{id}\"{Spelling.Suggest(id!, known)}");
        }
    }

    /// <summary>All that players are given anywhere.</summary>
    internal static IEnumerable<ItemForm> Rewards(Content content) =>
        content.Cells<ItemsAttribute>().Where(c => c.Holds is not PriceAttribute).SelectMany(c => DslUtil.ParseItemForm(c.Cell.Text));

    public static void Items(Content content)
    {
        foreach (var (_, _, cell, _) in content.Cells<ItemsAttribute>()) CheckItems(content, cell);
        foreach (var (_, _, cell, _) in content.Cells<ItemsShownAttribute>())
            foreach (var item in CellRules.Try(content, cell, DslUtil.ReadViewForm) ?? []) CheckItem(content, cell, item.itemType, item.itemId);
    }

    private static void CheckItems(Content content, SourceCell cell)
    {
        foreach (var item in CellRules.Try(content, cell, DslUtil.ReadItemForm) ?? [])
        {
            CheckItem(content, cell, item.itemType, item.itemId);
            if (item.itemValue < 1) content.Report(cell, $"an amount of {item.itemValue} can be neither given nor taken; \"-1\" in place of the items says none");
        }
    }

    private static void CheckItem(Content content, SourceCell cell, Define.ITEM_TYPE type, string id)
    {
        if (!IsKnown(content, type, id)) content.Report(cell, $"no table holds the item {EnumUtil.GetDescription(type)} \"{id}\"");
    }

    /// <summary>What has neither a price nor an ad is on no offer.</summary>
    public static void Offers(Content content)
    {
        foreach (var row in content.Rows<ShopData>().Concat(content.Rows<GachaShopData>()).Concat(content.Rows<StaminaData>()))
            if (row["Currency"] == "-1" && row["AdId"] is "" or "-1") content.Report(row.Cell("Currency")!, "nobody can get this: it has neither a price nor an ad");
    }

    private static bool IsKnown(Content content, Define.ITEM_TYPE type, string id) => type switch
    {
        Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT => content.Ids<EquipmentData>().Contains(id),
        Define.ITEM_TYPE.ITEM_TYPE_GEM => content.Ids<EquipmentGemData>().Contains(id),
        Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX => content.Ids<CommonRandomboxSettingData>("ID").Contains(id),
        Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX => content.Ids<CommonSelectBoxSettingData>("ID").Contains(id),
        Define.ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK => content.Ids<InstanceBuffData>(nameof(InstanceBuffData.InstanceBuffType)).Contains(id),
        _ => content.Rows<CommonItemData>().Any(r => r["Type"] == ((int)type).ToString() && r["ID"] == id),
    };

    /// <summary>The server's own files name monsters, equipment and skins; whatever looks like an id there must be one.</summary>
    public static void ServerFiles(Content content)
    {
        var roads = content.Files("tables", "encounters.yaml").SelectMany(f => FreeYaml.Values(content.Shop, f)).Where(v => v.Path == "group").Select(v => v.Value.Text).ToHashSet();
        foreach (var group in content.Rows<ChapterCommonInfoData>().Select(c => c.Cell("ChapterGroup")).OfType<SourceCell>().Where(g => !roads.Contains(g.Text)))
            content.Report(group, $"encounters.yaml has no group {group.Text}");

        foreach (var file in content.Files("tables", "*.yaml").Where(Sheets.IsFree))
            foreach (var (path, id) in FreeYaml.Values(content.Shop, file))
            {
                var ids = (Sheets.SheetName(file), path) switch
                {
                    ("encounters", "early" or "late" or "elite" or "boss") => content.Ids<MonsterData>(),
                    ("encounters", "stories") => content.Ids<EventCommonSettingsData>(),
                    ("new-player", "character" or "characters/id") => content.Ids<CharacterData>(),
                    ("new-player", "equipment/id") => content.Ids<EquipmentData>(),
                    ("new-player", "items/id") => [.. content.Ids<CommonItemData>("ID"), .. content.Ids<EquipmentGemData>()],
                    ("new-player", "skins" or "characters/skin") => content.Ids<CharacterSkinData>(),
                    ("new-player", "mail/title" or "mail/text") => [.. content.Texts.Keys],
                    _ => null,
                };
                if (path == "mail/items") CheckItems(content, id);
                if (ids?.Contains(id.Text) == false) content.Report(id, $"there is no \"{id.Text}\"{Spelling.Suggest(id.Text, ids)}");
            }
    }

    /// <summary>What stands side by side in the server's files fits together.</summary>
    public static void ServerPairs(Content content)
    {
        void Fit<T>(string file, string path, string column, string otherPath)
        {
            var values = content.Files("tables", file + ".yaml").SelectMany(f => FreeYaml.Values(content.Shop, f)).ToLookup(v => v.Path, v => v.Value);
            foreach (var (id, other) in values[path].Zip(values[otherPath]))
                if (content.Rows<T>().FirstOrDefault(r => r["Id"] == id.Text) is { } row && row[column] != other.Text) content.Report(other, $"{id.Text} has the {column} {row[column]}");
        }

        Fit<EquipmentData>("new-player", "equipment/id", nameof(EquipmentData.Type), "equipment/slot");
        Fit<CharacterSkinData>("new-player", "characters/skin", nameof(CharacterSkinData.CharacterId), "characters/id");

        // Of several bosses the chapter's page shows one.
        string? group = null;
        var bosses = new Dictionary<(string?, string), SourceCell>();
        foreach (var (path, value) in content.Files("tables", "encounters.yaml").SelectMany(f => FreeYaml.Values(content.Shop, f)))
            if (path == "group") group = value.Text;
            else if (path == "boss" && bosses.TryAdd((group, value.Text), value) && content.Rows<MonsterData>().FirstOrDefault(m => m["Id"] == value.Text) is { } row && row["Type"] != "보스") content.Report(value, $"{value.Text} is no boss");
        foreach (var chapters in content.Rows<ChapterCommonInfoData>().Where(c => c["Boss"].Length > 0 && bosses.Count > 0).GroupBy(c => c["ChapterGroup"]))
            foreach (var boss in chapters.Select(c => c.Cell("Boss")!).Where(b => !bosses.ContainsKey((chapters.Key, b.Text))))
                // Where all nights of a place announce the same, the road is wrong.
                if (chapters.Count() > 1 && chapters.All(c => c["Boss"] == boss.Text) && bosses.FirstOrDefault(b => b.Key.Item1 == chapters.Key).Value is { } waits) content.Report(waits, $"{boss.Text} is announced at the end of group {chapters.Key}");
                else content.Report(boss, $"somebody else waits at the end of group {chapters.Key}");
    }

    public static void NeededRows(Content content)
    {
        foreach (var (type, column, ids) in Needed)
        {
            var missing = ids.Except(content.Ids(type, column)).ToList();
            if (missing.Count == 0 && content.Rows(type).Any()) continue;
            if (content.Rows(type).FirstOrDefault() is { } row) content.Report(row, $"{type.Name} lacks {column} {string.Join(", ", missing)}, which the game asks for");
            else content.Missing($"no sheet gives rows for {type.Name}");
        }
    }
}
