using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Whatever a cell names stands in its table.</summary>
public static class ReferenceRules
{
    private sealed record Link(Type From, string Column, Type To, string ToColumn = "Id");

    private static readonly Link[] Links =
    [
        new(typeof(SkillData), nameof(SkillData.CharacterId), typeof(CharacterData)),
        new(typeof(SkillData), nameof(SkillData.EnchantID), typeof(SkillData)),
        new(typeof(SkillData), nameof(SkillData.EquipmentID), typeof(EquipmentData)),
        new(typeof(SkillData), nameof(SkillData.Symbol), typeof(SymbolData)),
        new(typeof(CharacterDeckListData), nameof(CharacterDeckListData.CardId), typeof(SkillData)),
        new(typeof(CharacterLevelSettingData), nameof(CharacterLevelSettingData.LevelUpMissionId), typeof(MissionStepData)),
        new(typeof(CharacterSkinData), nameof(CharacterSkinData.UnlockCard), typeof(SkillData)),
        new(typeof(CharacterSkinData), nameof(CharacterSkinData.CharacterId), typeof(CharacterData)),
        new(typeof(CharacterSkinData), nameof(CharacterSkinData.LimitLevel), typeof(CharacterLevelSettingData), nameof(CharacterLevelSettingData.Level)),
        new(typeof(CharacterData), nameof(CharacterData.DeckList), typeof(SkillData)),
        new(typeof(CharacterData), nameof(CharacterData.UnlockCondition), typeof(ChapterCommonInfoData)),
        new(typeof(ChapterCommonInfoData), nameof(ChapterCommonInfoData.Boss), typeof(MonsterData)),
        new(typeof(MonsterData), nameof(MonsterData.Species), typeof(SpeciesData), nameof(SpeciesData.Type)),
        new(typeof(EquipmentData), nameof(EquipmentData.SkillCardId), typeof(SkillData)),
        new(typeof(EquipmentData), nameof(EquipmentData.Grade), typeof(EquipmentSetLimitLevelSettingData), nameof(EquipmentSetLimitLevelSettingData.Grade)),
        new(typeof(EquipmentGemData), nameof(EquipmentGemData.OriginAbility), typeof(EquipmentOptionData)),
        new(typeof(ChapterRewardData), nameof(ChapterRewardData.ChapterID), typeof(ChapterCommonInfoData)),
        new(typeof(ChapterRewardData), nameof(ChapterRewardData.AD_ID), typeof(AdData)),
        new(typeof(CommonMultiPlayInfoData), nameof(CommonMultiPlayInfoData.SeasonCook), typeof(InstanceBuffData)),
        new(typeof(CommonRiftInfo), nameof(CommonRiftInfo.AD_ID), typeof(AdData)),
        new(typeof(RankLeagueSettingData), nameof(RankLeagueSettingData.Reset_Tier), typeof(RankLeagueSettingData), nameof(RankLeagueSettingData.Tier)),
        new(typeof(IngameAdSettingData), nameof(IngameAdSettingData.AdId), typeof(AdData)),
        new(typeof(StaminaData), nameof(StaminaData.AdId), typeof(AdData)),
        new(typeof(SpotAdData), nameof(SpotAdData.AdId), typeof(AdData)),
        new(typeof(CraftItemData), nameof(CraftItemData.GroupId), typeof(CraftGroupData), nameof(CraftGroupData.GroupId)),
        new(typeof(CardProbData), nameof(CardProbData.CardId), typeof(SkillData)),
        new(typeof(InstanceBuffProbData), nameof(InstanceBuffProbData.Id), typeof(InstanceBuffData)),
        new(typeof(EquipmentProbData), nameof(EquipmentProbData.EquipmentID), typeof(EquipmentData)),
        new(typeof(BattlePassSettingData), nameof(BattlePassSettingData.BattlePassRewardId), typeof(BattlePassRewardData), nameof(BattlePassRewardData.PassGroupId)),
        new(typeof(MissionStepData), nameof(MissionStepData.Goal), typeof(StatisticData), nameof(StatisticData.Type)),
        new(typeof(MissionData), nameof(MissionData.Id), typeof(MissionStepData)),
        new(typeof(MissionData), nameof(MissionData.UnlockUserLevel), typeof(UserLevelData), nameof(UserLevelData.Level)),
        new(typeof(ContentsUnlockData), nameof(ContentsUnlockData.UnlockLevel), typeof(UserLevelData), nameof(UserLevelData.Level)),
        new(typeof(LobbyInfoData), nameof(LobbyInfoData.UnlockLevel), typeof(UserLevelData), nameof(UserLevelData.Level)),
        new(typeof(GameEventData), nameof(GameEventData.Level), typeof(UserLevelData), nameof(UserLevelData.Level)),
        new(typeof(MissionData), nameof(MissionData.GameEventId), typeof(GameEventData)),
        new(typeof(RouletteData), nameof(RouletteData.Id), typeof(GameEventData)),
        new(typeof(PurchaseEventRewardData), nameof(PurchaseEventRewardData.Id), typeof(GameEventData)),
        new(typeof(PurchaseEventRewardData), nameof(PurchaseEventRewardData.Id), typeof(ShopData)),
        new(typeof(EventMailRewardData), nameof(EventMailRewardData.Id), typeof(GameEventData)),
        new(typeof(ShopData), nameof(ShopData.Group), typeof(ShopSettingData), nameof(ShopSettingData.Group)),
        new(typeof(ShopData), nameof(ShopData.AdId), typeof(AdData)),
        new(typeof(GachaShopData), nameof(GachaShopData.AdId), typeof(AdData)),
        new(typeof(GachaShopData), nameof(GachaShopData.CeilingId), typeof(RewardCeilingData)),
        new(typeof(CommonSelectBoxSettingData), nameof(CommonSelectBoxSettingData.ID), typeof(SelectBoxProbData), nameof(SelectBoxProbData.ID)),
    ];

    /// <summary>Columns that hold the end of a sheet's name.</summary>
    private static readonly (Type Type, string Column, string Sheet)[] SheetNames =
    [
        (typeof(CharacterData), nameof(CharacterData.Group), "CharacterDeckList_"),
        (typeof(CharacterData), nameof(CharacterData.Group), "CharacterLevelSetting_"),
        (typeof(CharacterData), nameof(CharacterData.Id), "CharacterSkin_"),
        (typeof(EquipmentData), nameof(EquipmentData.ReinforceSettingNumber), "EquipmentSetting_"),
        (typeof(EquipmentData), nameof(EquipmentData.TranscendenceSettingNumber), "TranscendenceLevelSetting_"),
        (typeof(EquipmentData), nameof(EquipmentData.DisassembleProb), "EquipmentDisassembleProb_"),
        (typeof(RankLeagueSettingData), nameof(RankLeagueSettingData.Tier), "Rank_Tier_Setting_"),
        (typeof(GachaShopData), nameof(GachaShopData.RewardProb), "Reward_Prob_"),
        (typeof(CommonRandomboxSettingData), nameof(CommonRandomboxSettingData.RewardProb), "Reward_Prob_"),
        (typeof(RouletteData), nameof(RouletteData.RewardProb), "Reward_Prob_"),
        (typeof(SpotAdData), nameof(SpotAdData.Prob), "SpotAd_Reward_Prob_"),
    ];

    /// <summary>Columns that name a view or a large picture, and the file that makes it.</summary>
    private static readonly (Type Type, string Column, string File)[] ViewNames =
    [
        (typeof(GameEventData), nameof(GameEventData.Prefab), "views/Prefab/Lobby/Event/EventPage/{0}.xml"),
        (typeof(ShopSettingData), nameof(ShopSettingData.Resource), "views/{0}.xml"),
        (typeof(GachaShopData), nameof(GachaShopData.BgResource), "art/places/{0}.svg"),
    ];

    /// <summary>Columns that hold items: rewards, prices and materials.</summary>
    private static readonly (Type Type, string[] Columns)[] ItemCells =
    [
        (typeof(CharacterData), [nameof(CharacterData.Material)]),
        (typeof(CharacterLevelSettingData), [nameof(CharacterLevelSettingData.ClearPrice)]),
        (typeof(CharacterSkinData), [nameof(CharacterSkinData.Material)]),
        (typeof(ChapterRewardData), [nameof(ChapterRewardData.firstclear_reward), nameof(ChapterRewardData.clear_reward), nameof(ChapterRewardData.gameover_reward)]),
        (typeof(EquipmentReinforceLvSetData), [nameof(EquipmentReinforceLvSetData.Materials)]),
        (typeof(TranscendenceLevelSettingData), [nameof(TranscendenceLevelSettingData.Material), nameof(TranscendenceLevelSettingData.AddMaterials)]),
        (typeof(InventoryOptionsData), [nameof(InventoryOptionsData.UpgradeMaterial)]),
        (typeof(UpgradeMaterialInfoData), [nameof(UpgradeMaterialInfoData.GemSettingMaterial), nameof(UpgradeMaterialInfoData.GemReleaseMaterial), nameof(UpgradeMaterialInfoData.SocketAddMaterial)]),
        (typeof(EquipmentDisassembleProbData), [nameof(EquipmentDisassembleProbData.RewardStr)]),
        (typeof(GemDisassembleData), [nameof(GemDisassembleData.Reward)]),
        (typeof(CraftItemData), [nameof(CraftItemData.Reward), nameof(CraftItemData.Material)]),
        (typeof(MissionStepData), [nameof(MissionStepData.Reward)]),
        (typeof(AttendanceData), [.. Enumerable.Range(1, 7).Select(day => $"Reward_{day}")]),
        (typeof(BattlePassRewardData), [nameof(BattlePassRewardData.PaidReward), nameof(BattlePassRewardData.FreeReward)]),
        (typeof(GameEventData), [nameof(GameEventData.Cost)]),
        (typeof(PurchaseEventRewardData), [.. Enumerable.Range(1, 7).Select(day => $"Reward_{day}")]),
        (typeof(EventMailRewardData), [nameof(EventMailRewardData.Reward)]),
        (typeof(AdData), [nameof(AdData.RewardInfo)]),
        (typeof(IngameAdSettingData), [nameof(IngameAdSettingData.NeedItem)]),
        (typeof(StaminaData), [nameof(StaminaData.Currency), nameof(StaminaData.Reward)]),
        (typeof(SpecialAdRewardData), [nameof(SpecialAdRewardData.RewardInfo)]),
        (typeof(SpotAdRewardData), [nameof(SpotAdRewardData.Reward), nameof(SpotAdRewardData.Price)]),
        (typeof(ShopData), [nameof(ShopData.Currency), nameof(ShopData.Reward), nameof(ShopData.DailyReward)]),
        (typeof(GachaShopData), [nameof(GachaShopData.Currency)]),
        (typeof(RewardProbData), [nameof(RewardProbData.Reward)]),
        (typeof(RewardCeilingData), [nameof(RewardCeilingData.Reward)]),
        (typeof(RandomboxProbData), [nameof(RandomboxProbData.Reward)]),
        (typeof(SelectBoxProbData), [nameof(SelectBoxProbData.Reward)]),
        (typeof(MultiPlayRewardSeason), [.. Enumerable.Range(1, 5).Select(i => $"RewardItem{i}")]),
        (typeof(RankLeagueSettingData), [nameof(RankLeagueSettingData.Promote_Reward), nameof(RankLeagueSettingData.Promote_Mission_Reset_Price)]),
        (typeof(RankTierSettingData), [nameof(RankTierSettingData.Reward)]),
    ];

    /// <summary>Columns that show rewards beforehand.</summary>
    private static readonly (Type Type, string Column)[] ViewCells =
    [
        (typeof(ChapterRewardData), nameof(ChapterRewardData.firstclear_reward_view)),
        (typeof(ChapterRewardData), nameof(ChapterRewardData.clear_reward_view)),
        (typeof(CommonRiftInfo), nameof(CommonRiftInfo.RewardView)),
        (typeof(AdData), nameof(AdData.ClearAdRewardView)),
    ];

    /// <summary>Rows that the game asks for by number or name, whatever else a table holds.</summary>
    private static readonly (Type Type, string Column, string[] Ids)[] Needed =
    [
        (typeof(GlobalData), "Id", ["3", "4", "5", "6", "7", "9", "10", "12", "13", "14", "15", "16", "17", "18"]),
        (typeof(KeyValueData), "Id", ["LocalPushGameQuit", "LocalPushDailyGiftTime", "CouponUrl", .. Enumerable.Range(1, 6).Select(i => $"PromoteMark_{i}")]),
        (typeof(ContentsUnlockData), "Id", [.. Enumerable.Range(1, 19).Select(i => $"{i}")]),
        (typeof(LobbyInfoData), "Id", ["4", "5", "9", "10", "11", "12", "13", "14"]),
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
        (typeof(AdData), "RewardType", ["출석", "스페셜깜짝선물"]),
        (typeof(GameEventData), "Id", ["메일구독이벤트"]),
        (typeof(LocalPushData), "Id", ["출석부"]),
        (typeof(BattlePassScoreData), "Id", [.. RowClass.Keywords(typeof(BattlePassScoreType))]),
        (typeof(BuffData), "Id", ["방어", "파워", "약점", "가시", "재생", "면역", "공격력증가", "에너지획득", "황혼"]),   // those that snacks and the battle itself give
    ];

    public static void Ids(Content content)
    {
        foreach (var link in Links)
            foreach (var cell in content.Rows(link.From).Select(r => r.Cell(link.Column)).OfType<SourceCell>())
                foreach (var id in cell.Text.Split(';', ',').Where(id => id is not ("" or "-1" or "-99") && !content.Ids(link.To, link.ToColumn).Contains(id)))
                    content.Report(cell, $"{link.To.Name} has no row \"{id}\"");

        foreach (var (type, column, sheet) in SheetNames)
            foreach (var cell in content.Rows(type).Select(r => r.Cell(column)).OfType<SourceCell>().Where(c => c.Text is not ("" or "-1")))
                if (content.Tables.All(t => t.Name != sheet + cell.Text)) content.Report(cell, $"there is no sheet {sheet}{cell.Text}");
        foreach (var chapter in content.Rows<ChapterCommonInfoData>().Where(c => !content.Ids<ChapterRewardData>("ChapterID").Contains(c["Id"])))
            content.Report(chapter, $"Chapter_Reward has no row for chapter {chapter["Id"]}");

        foreach (var (type, column, file) in ViewNames)
            foreach (var cell in content.Rows(type).Select(r => r.Cell(column)).OfType<SourceCell>().Where(c => c.Text is not ("" or "-1")))
                if (!File.Exists(Path.Combine(content.Shop.Source, string.Format(cell.Text.EndsWith(".png", StringComparison.Ordinal) ? "art/places/{0}.svg" : file, cell.Text.Replace(".png", "")))))
                    content.Report(cell, $"nobody has made \"{cell.Text}\"");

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
        from cells in ItemCells
        from column in cells.Columns
        where IsReward(column)
        from cell in content.Rows(cells.Type).Select(r => r.Cell(column)).OfType<SourceCell>()
        from item in DslUtil.ParseItemForm(cell.Text)
        select item;

    public static void Items(Content content)
    {
        foreach (var (type, columns) in ItemCells)
            foreach (var cell in content.Rows(type).SelectMany(r => columns.Select(r.Cell)).OfType<SourceCell>().Where(c => c.Text != "-1"))
                CheckItems(content, cell);
        foreach (var (type, column) in ViewCells)
            foreach (var cell in content.Rows(type).Select(r => r.Cell(column)).OfType<SourceCell>().Where(c => c.Text is not ("" or "-1")))
                foreach (var item in CellRules.Try(content, cell, DslUtil.ReadViewForm) ?? [])
                    CheckItem(content, cell, item.itemType, item.itemId);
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

    /// <summary>An empty price would be none at all: "-1" says that a thing isn't sold. A reward stands in each row of a sheet, or in none.</summary>
    public static void LeftOut(Content content)
    {
        foreach (var sheet in content.Tables.Where(s => s.Class is not null))
            foreach (var column in ItemCells.Where(c => c.Type == sheet.Class!.Type).SelectMany(c => c.Columns).Where(c => !IsReward(c) || sheet.Rows.Exists(r => r.Cell(c) is not null)))
                foreach (var row in sheet.Rows.Where(r => r.Cell(column) is null)) content.Report(row, $"{column} is left out; \"-1\" in place of the items says none");

        foreach (var card in content.Rows<SkillData>().Where(c => c.Cell("Cost") is null)) content.Report(card, "Cost is left out: 0 says that the card is free");

        foreach (var row in content.Rows<ShopData>().Concat(content.Rows<GachaShopData>()).Concat(content.Rows<StaminaData>()))
            if (row["Currency"] == "-1" && row["AdId"] is "" or "-1") content.Report(row.Cell("Currency")!, "nobody can get this: it has neither a price nor an ad");
    }

    private static bool IsReward(string column) => column.Contains("Reward", StringComparison.OrdinalIgnoreCase);   // the others are prices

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

    public static void NeededRows(Content content)
    {
        foreach (var (type, column, ids) in Needed)
        {
            var missing = ids.Except(content.Ids(type, column)).ToList();
            if (missing.Count == 0) continue;
            if (content.Rows(type).FirstOrDefault() is { } row) content.Report(row, $"{type.Name} lacks {column} {string.Join(", ", missing)}, which the game asks for");
            else content.Missing($"no sheet gives rows for {type.Name}");
        }
    }
}
