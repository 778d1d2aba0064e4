using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Is there, in its table, whatever a cell names?</summary>
public static class ReferenceRules
{
    public static void Rows(Content content)
    {
        foreach (var (_, _, cell, names) in content.CellsThat<NamesAttribute>())
        {
            var known = content.Ids(names.Row, names.Column);
            foreach (var id in cell.Text.Split(';', ','))
                if (id != "-99") Expect(content, cell, id, known);

            if (names.Kind.Length == 0) continue;
            var named = content.Rows(names.Row).FirstOrDefault(row => row[names.Column] == cell.Text);
            if (named != null && named.Cells.All(other => other.Text != names.Kind)) content.Report(cell, $"{cell.Text} is for something else than {names.Kind}");
        }
    }

    public static void OtherSheets(Content content)
    {
        foreach (var (_, _, cell, names) in content.CellsThat<NamesSheetAttribute>())
            if (content.Sheet(names.Start + cell.Text) == null) content.Report(cell, $"there is no sheet {names.Start}{cell.Text}");
    }

    public static void Items(Content content)
    {
        foreach (var (_, _, cell, _) in content.CellsThat<ItemsAttribute>()) Items(content, cell);

        foreach (var (_, _, cell, _) in content.CellsThat<ItemsShownAttribute>())
            foreach (var item in Content.Read(cell, DslUtil.ReadViewForm) ?? []) ExpectItem(content, cell, item.itemType, item.itemId);
    }

    /// <summary>A cell with what is given or taken.</summary>
    internal static void Items(Content content, SourceCell cell)
    {
        foreach (var item in Content.Read(cell, DslUtil.ReadItemForm) ?? [])
        {
            ExpectItem(content, cell, item.itemType, item.itemId);
            if (item.itemValue < 1) content.Report(cell, $"an amount of {item.itemValue} can be neither given nor taken; \"-1\" in place of the items says none");
        }
    }

    private static void ExpectItem(Content content, SourceCell cell, Define.ITEM_TYPE type, string id)
    {
        bool isKnown = type switch
        {
            Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT => content.Ids<EquipmentData>().Contains(id),
            Define.ITEM_TYPE.ITEM_TYPE_GEM => content.Ids<EquipmentGemData>().Contains(id),
            Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX => content.Ids<CommonRandomboxSettingData>("ID").Contains(id),
            Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX => content.Ids<CommonSelectBoxSettingData>("ID").Contains(id),
            Define.ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK => content.Ids<InstanceBuffData>("InstanceBuffType").Contains(id),
            _ => content.Rows<CommonItemData>().Any(row => row["Type"] == $"{(int)type}" && row["ID"] == id),
        };
        if (!isKnown) content.Report(cell, $"no table holds the item {EnumUtil.GetDescription(type)} \"{id}\"");
    }

    /// <summary>What chapters name in the small languages of their cells.</summary>
    public static void OfChapters(Content content)
    {
        var chapters = content.Ids<ChapterCommonInfoData>();
        var ads = content.Ids<IngameAdSettingData>();

        foreach (var cell in content.Cells<ChapterCommonInfoData>("RewardInfo"))
        {
            if (Content.Read(cell, DslUtil.ReadStageRewardInfo) is not { } rewards) continue;
            foreach (var ad in new[] { rewards.StartPointAd, rewards.VendingMachineAd, rewards.EventSkipAd, rewards.RestAreaAd, rewards.RestartAd })
                Expect(content, cell, ad, ads);

            foreach (var hero in content.Ids<CharacterData>())
                foreach (int? cards in new[] { rewards.Card, rewards.Normal?.Card, rewards.Elite?.Card })
                    ExpectSheet(content, cell, $"CardProb_{hero}_", cards);

            foreach (int? snacks in new[] { rewards.StartPointBuff, rewards.Normal?.InstanceBuffProb, rewards.Elite?.InstanceBuffProb })
                ExpectSheet(content, cell, "InstanceBuff_Prob_", snacks);
        }

        foreach (var cell in content.Cells<ChapterCommonInfoData>("Open_Condition"))
        {
            if (Content.Read(cell, DslUtil.ReadOpenCondition) is not { } condition) continue;
            foreach (var chapter in condition.NeedClearChapters.Split('\n')) Expect(content, cell, chapter, chapters);
            if (condition.UserLevel > 0) Expect(content, cell, $"{condition.UserLevel}", content.Ids<UserLevelData>("Level"));
        }

        foreach (var cell in content.Cells<CommonMultiPlayInfoData>("ChapterID").Concat(content.Cells<CommonRiftInfo>("ChapterID")))
            foreach (var race in Content.Read(cell, DslUtil.ReadChapterForm) ?? [])
            {
                Expect(content, cell, $"{race.chapterID}", chapters);
                var chapter = content.Rows<ChapterCommonInfoData>().FirstOrDefault(row => row["Id"] == $"{race.chapterID}");
                if (chapter != null && chapter["ChapterState"] != "멀티") content.Report(cell, $"chapter {race.chapterID} is no road of the race");
            }
    }

    /// <summary>What missions, equipment, shop and cards name in theirs.</summary>
    public static void OfOthers(Content content)
    {
        foreach (var cell in content.Cells<MissionStepData>("Identity").Concat(content.Cells<RankPromoteMissionData>("Identity")))
        {
            if (Content.Read(cell, DslUtil.ReadMissionIdentity) is not { } about) continue;
            Expect(content, cell, about.GetValueOrDefault("카드"), content.Ids<SkillData>());
            Expect(content, cell, about.GetValueOrDefault("스낵"), content.Ids<InstanceBuffData>());
            Expect(content, cell, about.GetValueOrDefault("스킨"), content.Ids<CharacterSkinData>());
        }

        foreach (var piece in content.Rows<EquipmentData>())
            for (int step = 1; step <= 5; step++)
            {
                if (Content.Read(piece.Cell($"Transcendence_{step}"), DslUtil.ReadTranscendenceValue) is not { } adds) continue;
                Expect(content, piece.Cell($"Transcendence_{step}")!, adds.SkillCard, content.Ids<SkillData>());

                var steps = content.Sheet($"TranscendenceLevelSetting_{piece["TranscendenceSettingNumber"]}");
                if (steps != null && steps.Rows.All(row => row["TranscendenceLevel"] != $"{step}"))
                    content.Report(piece, $"Transcendence_{step}", $"{steps.Name} has no step {step}");
            }

        foreach (var cell in content.Cells<ShopSettingData>("Condition"))
            if (Content.Read(cell, DslUtil.ReadSaleCondition) is { Condition: ShopCondition.UserLv, Value: var level })
                Expect(content, cell, $"{level}", content.Ids<UserLevelData>("Level"));

        var levels = content.Ids<CharacterLevelSettingData>("Level").Append("0").ToHashSet();
        foreach (var card in content.Rows<CharacterDeckListData>())
        {
            var needed = card["UnlockConditionType"] == "스킨구매" ? content.Ids<CharacterSkinData>() : levels;
            if (card.Cell("UnlockConditionTarget") is { } target) Expect(content, target, target.Text, needed);
        }
    }

    /// <summary>Rows without which another row does nothing.</summary>
    public static void Partners(Content content)
    {
        foreach (var chapter in content.Rows<ChapterCommonInfoData>())
            if (!content.Ids<ChapterRewardData>("ChapterID").Contains(chapter["Id"])) content.Report(chapter, $"Chapter_Reward has no row for chapter {chapter["Id"]}");

        foreach (var tab in content.Rows<ShopSettingData>())
        {
            bool isOfBoxes = tab["Category"] is "장비가챠" or "소모품가챠";
            bool isFilled = isOfBoxes ? content.Sheet("Shop_Gacha_" + tab["Group"]) != null : content.Ids<ShopData>("Group").Contains(tab["Group"]);
            if (!isFilled) content.Report(tab, "Group", $"nothing is sold under \"{tab["Group"]}\"");
        }

        foreach (var live in content.Rows<GameEventData>())
        {
            var more = live["Event_Type"] switch
            {
                "룰렛" => typeof(RouletteData),
                "결제" => typeof(PurchaseEventRewardData),
                "이메일" => typeof(EventMailRewardData),
                _ => null,
            };
            if (more != null && !content.Ids(more).Contains(live["Id"])) content.Report(live, $"{more.Name} has no row for the event {live["Id"]}");
        }

        foreach (var wheel in content.Rows<RouletteData>())
            if (content.Sheet("Reward_Prob_" + wheel["RewardProb"]) is { Rows.Count: not 8 and var fields })
                content.Report(wheel, "RewardProb", $"a wheel has 8 fields, and its rewards are {fields}");

        foreach (var box in content.Rows<CommonSelectBoxSettingData>())
            if (content.Rows<SelectBoxProbData>().Count(choice => choice["ID"] == box["ID"]) < DslUtil.Number(box["SelectCount"]))
                content.Report(box, "SelectCount", "there are fewer things to choose from than one has to take");
    }

    /// <summary>Rooms of the lobby, and what opens with them. A lesson that comes earlier would stand before a closed door.</summary>
    private static readonly (Define.LobbyState Room, Define.ContentsUnlockType Lesson)[] Rooms =
    [
        (Define.LobbyState.Inventory, Define.ContentsUnlockType.Inventory),
        (Define.LobbyState.Character, Define.ContentsUnlockType.Character),
        (Define.LobbyState.Shop, Define.ContentsUnlockType.Shop),
        (Define.LobbyState.WorkShop, Define.ContentsUnlockType.Workshop_Enchant),
        (Define.LobbyState.DailyAd, Define.ContentsUnlockType.TimeReward),
        (Define.LobbyState.Craft, Define.ContentsUnlockType.Craft),
        (Define.LobbyState.Ranking, Define.ContentsUnlockType.MultiMode),
    ];

    public static void LessonsAndRooms(Content content)
    {
        foreach (var (room, lesson) in Rooms)
        {
            var door = content.Rows<LobbyInfoData>().FirstOrDefault(row => row["Id"] == $"{(int)room}");
            var opens = content.Rows<ContentsUnlockData>().FirstOrDefault(row => row["Id"] == $"{(int)lesson}");
            if (door == null || opens == null) continue;
            if (DslUtil.Number(opens["UnlockLevel"]) < DslUtil.Number(door["UnlockLevel"]))
                content.Report(opens, "UnlockLevel", $"the room {room} opens only at level {door["UnlockLevel"]} (Lobby_Info)");
        }
    }

    /// <summary>Rows that the game's code asks for, whatever else a table holds. Without a column, the table needs any row.</summary>
    private static readonly (Type Type, string Column, string[] Ids)[] Needed =
    [
        (typeof(GlobalData), "Id", ["3", "4", "5", "6", "7", "9", "10", "12", "13", "14", "15", "16", "17", "18"]),
        (typeof(KeyValueData), "Id", ["LocalPushGameQuit", "LocalPushDailyGiftTime", .. Numbers(1, 6).Select(i => "PromoteMark_" + i)]),
        (typeof(ContentsUnlockData), "Id", Numbers(1, 19)),
        (typeof(LobbyInfoData), "Id", ["4", "5", "7", "9", "10", "11", "12", "13", "14"]),
        (typeof(ChapterCommonInfoData), "Id", ["1", "2"]),
        (typeof(ScoreInfoData), "Id", Numbers(1, 12)),
        (typeof(UserLevelData), "Level", ["1"]),
        (typeof(TranscendenceLevelSettingData), "TranscendenceLevel", ["0"]),
        (typeof(SocketPercentSettingData), "Id", [.. Enum.GetValues<EquipmentGrade>().Select(grade => $"{(int)grade}")]),
        (typeof(EquipmentSlotUnlockLvSettingData), "Id", Numbers(0, 4)),
        (typeof(InventoryOptionsData), "", []),
        (typeof(UpgradeMaterialInfoData), "", []),
        (typeof(CommonItemData), "Type", ["0", "1", "2", "5", "11", "12", "13", "14", "17"]),
        (typeof(StaminaData), "Id", ["스태미너_01", "스태미너_02"]),
        (typeof(ShopData), "Id", ["배틀패스", "영구배틀패스", "배틀패스리뷰", "영구배틀패스리뷰"]),
        (typeof(StatBalanceData), "StatType", ["공격력", "방어력", "체력"]),
        (typeof(DefaultBuffData), "Id", ["탈진", "약점", "부식"]),
        (typeof(BuffData), "Id", ["방어", "파워", "약점", "가시", "재생", "면역", "공격력증가", "에너지획득", "황혼"]),
        (typeof(IntentionData), "Id", ["의도대기", "기절"]),
    ];

    private static string[] Numbers(int first, int last) => [.. Enumerable.Range(first, last - first + 1).Select(i => $"{i}")];

    public static void NeededRows(Content content)
    {
        foreach (var (type, column, ids) in Needed)
        {
            var missing = ids.Except(content.Ids(type, column)).ToList();
            var first = content.Rows(type).FirstOrDefault();
            if (first == null) content.Shop.Report("content/tables", 1, 1, $"no sheet gives rows for {type.Name}, which the game asks for");
            else if (missing.Count > 0) content.Report(first, $"{type.Name} lacks {column} {string.Join(", ", missing)}, which the game asks for");
        }
    }

    private static void Expect(Content content, SourceCell cell, string? id, HashSet<string> known)
    {
        if (!string.IsNullOrEmpty(id) && !known.Contains(id)) content.Report(cell, $"there is no \"{id}\"{Spelling.Suggest(id, known)}");
    }

    private static void ExpectSheet(Content content, SourceCell cell, string start, int? number)
    {
        if (number > 0 && content.Sheet(start + number) == null) content.Report(cell, $"there is no sheet {start}{number}");
    }
}
