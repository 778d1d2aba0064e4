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

    /// <summary>Rooms of the lobby and what opens with them. Two tables tell the level, and a lesson that comes by the one leads into the other's room.</summary>
    private static readonly (Define.LobbyState Room, Define.ContentsUnlockType Opens)[] Rooms =
    [
        (Define.LobbyState.Inventory, Define.ContentsUnlockType.Inventory), (Define.LobbyState.Character, Define.ContentsUnlockType.Character), (Define.LobbyState.Shop, Define.ContentsUnlockType.Shop),
        (Define.LobbyState.WorkShop, Define.ContentsUnlockType.Workshop_Enchant), (Define.LobbyState.DailyAd, Define.ContentsUnlockType.TimeReward), (Define.LobbyState.Craft, Define.ContentsUnlockType.Craft),
        (Define.LobbyState.Ranking, Define.ContentsUnlockType.MultiMode),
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

        foreach (var chapter in content.Rows<ChapterCommonInfoData>().Where(c => !content.Ids<ChapterRewardData>("ChapterID").Contains(c["Id"])))
            content.Report(chapter, $"Chapter_Reward has no row for chapter {chapter["Id"]}");

        foreach (var (room, opens) in Rooms)
            if (content.Rows<LobbyInfoData>().FirstOrDefault(r => r["Id"] == $"{(int)room}")?["UnlockLevel"] is { } level)
                foreach (var row in content.Rows<ContentsUnlockData>().Where(r => r["Id"] == $"{(int)opens}" && r["UnlockLevel"] != level)) content.Report(row, "UnlockLevel", $"the room {room} opens at level {level}");

        var races = content.Rows<ChapterCommonInfoData>().Where(chapter => chapter["ChapterState"] == "멀티").Select(chapter => DslUtil.Number(chapter["Id"])).ToHashSet();
        foreach (var race in content.Rows<CommonRiftInfo>().Concat(content.Rows<CommonMultiPlayInfoData>()))
            foreach (var form in DslUtil.ParseChapterForm(race["ChapterID"]).Where(form => !races.Contains(form.chapterID))) content.Report(race, "ChapterID", $"chapter {form.chapterID} is no road of the race");

        foreach (var tab in content.Rows<ShopSettingData>())
            if (!(tab["Category"] is "장비가챠" or "소모품가챠" ? content.Tables.Exists(t => t.Name == "Shop_Gacha_" + tab["Group"]) : content.Ids<ShopData>("Group").Contains(tab["Group"])))
                content.Report(tab, "Group", $"nothing is sold under \"{tab["Group"]}\"");

        foreach (var live in content.Rows<GameEventData>())
            if (live["Event_Type"] switch { "룰렛" => typeof(RouletteData), "결제" => typeof(PurchaseEventRewardData), "이메일" => typeof(EventMailRewardData), _ => null } is { } more && !content.Ids(more).Contains(live["Id"]))
                content.Report(live, $"{more.Name} has no row for the event {live["Id"]}");

        foreach (var piece in content.Rows<EquipmentData>())
            foreach (int step in Enumerable.Range(1, 5).Where(step => piece[$"Transcendence_{step}"] is not ("" or "-1")))
                if (content.Tables.Find(t => t.Name == $"TranscendenceLevelSetting_{piece["TranscendenceSettingNumber"]}") is { } ladder && ladder.Rows.All(r => r["TranscendenceLevel"] != $"{step}"))
                    content.Report(piece, $"Transcendence_{step}", $"{ladder.Name} has no step {step}");
    }

    /// <summary>Pictures and music that the game asks for by the names of rows.</summary>
    public static void Drawn(Content content)
    {
        foreach (var chapter in content.Rows<ChapterCommonInfoData>())
            foreach (var place in new[] { chapter["Place"] is { Length: > 0 } own ? own : "Chapter", "Boss" })
                if (!File.Exists(Path.Combine(content.Shop.Source, "art/chapters", $"{chapter["Image"]}_{place}.svg"))) content.Report(chapter, "Image", $"nobody has drawn {chapter["Image"]}_{place}");

        var drawn = Drawings.In(content.Shop, "monsters").Select(drawing => drawing.Name).ToHashSet();
        foreach (var monster in content.Rows<MonsterData>().Where(m => m["art"].Length == 0))
            if (monster["Sprite"].Split('/')[^1] is var figure && !drawn.Contains(figure)) content.Report(monster, "Sprite", $"nobody has drawn {figure}{Spelling.Suggest(figure, drawn)}");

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
        foreach (var (_, _, cell, _) in content.Cells<ItemsAttribute>()) Items(content, cell);
        foreach (var (_, _, cell, _) in content.Cells<ItemsShownAttribute>())
            foreach (var item in CellRules.Try(content, cell, DslUtil.ReadViewForm) ?? []) CheckItem(content, cell, item.itemType, item.itemId);
    }

    internal static void Items(Content content, SourceCell cell)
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

    private static bool IsKnown(Content content, Define.ITEM_TYPE type, string id) => type switch
    {
        Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT => content.Ids<EquipmentData>().Contains(id),
        Define.ITEM_TYPE.ITEM_TYPE_GEM => content.Ids<EquipmentGemData>().Contains(id),
        Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX => content.Ids<CommonRandomboxSettingData>("ID").Contains(id),
        Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX => content.Ids<CommonSelectBoxSettingData>("ID").Contains(id),
        Define.ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK => content.Ids<InstanceBuffData>(nameof(InstanceBuffData.InstanceBuffType)).Contains(id),
        _ => content.Rows<CommonItemData>().Any(r => r["Type"] == ((int)type).ToString() && r["ID"] == id),
    };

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
