/*
 * Checks that whatever a cell names exists, and reports at that cell what can't be found. The
 * first methods get their cells by the attributes that columns carry; the later ones pick columns
 * by name and have DslUtil parse the text by way of Content.Read. What comes out is looked up in
 * the sets of content.Ids, among rows, or as a sheet through ExpectSheet. A cell for which
 * Content.Read gives null is passed over. Items also serves the mails in ServerFileRules.
 */
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Is there, in its table, whatever a cell names?</summary>
public static class ReferenceRules
{
    // ---- what columns say of themselves ----

    public static void Rows(Content content)
    {
        foreach (var (_, _, cell, names) in content.CellsThat<NamesAttribute>())
        {
            // A cell may list several ids: "a;b,c" makes three lookups. Parts aren't trimmed, so a
            // blank beside a separator belongs to the id.
            foreach (var id in cell.Text.Split(';', ','))
            {
                bool isNotOnOffer = id == "-99";   // a hero who waits for a later release
                if (!isNotOnOffer) content.Expect(cell, id, content.Ids(names.Row, names.Column));
            }

            if (names.Kind.Length == 0) continue;
            var named = content.Rows(names.Row).FirstOrDefault(row => row[names.Column] == cell.Text);
            // Without a row there is nothing to compare, and the missing id has been through
            // Expect above. Otherwise one cell of the row, in whatever column, must hold exactly
            // the text of Kind.
            bool isOfKind = named == null || named.Cells.Any(other => other.Text == names.Kind);
            if (!isOfKind) content.Report(cell, $"{cell.Text} is for something else than {names.Kind}");
        }
    }

    public static void OtherSheets(Content content)
    {
        // Start and the text together make the name: with "Drop_" and a cell "3" the sheet Drop_3
        // must exist.
        foreach (var (_, _, cell, names) in content.CellsThat<NamesSheetAttribute>())
            ExpectSheet(content, cell, names.Start + cell.Text);
    }

    public static void Items(Content content)
    {
        foreach (var (_, _, cell, _) in content.CellsThat<ItemsAttribute>()) Items(content, cell);

        foreach (var (_, _, cell, _) in content.CellsThat<ItemsShownAttribute>())
        {
            foreach (var item in Content.Read(cell, DslUtil.ReadViewForm) ?? []) ExpectItem(content, cell, item.itemType, item.itemId);
        }
    }

    /// <summary>A cell with what is given or taken.</summary>
    internal static void Items(Content content, SourceCell cell)
    {
        foreach (var item in Content.Read(cell, DslUtil.ReadItemForm) ?? [])
        {
            ExpectItem(content, cell, item.itemType, item.itemId);
            // 0 and -1 are both refused. This doesn't depend on the lookup before it, so one item
            // can get two reports.
            if (item.itemValue < 1)
                content.Report(cell, $"an amount of {item.itemValue} can't be given or taken; \"-1\" in place of the items says none");
        }
    }

    private static void ExpectItem(Content content, SourceCell cell, Define.ITEM_TYPE type, string id)
    {
        // Five types have tables of their own; the others share CommonItemData, where Type and ID
        // must match in the same row. Type holds the number of the enum value as text, so an id
        // that exists only under another type is still unknown.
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

    private static void ExpectSheet(Content content, SourceCell cell, string name)
    {
        if (content.Sheet(name) == null) content.Report(cell, $"there is no sheet {name}");
    }

    // ---- names inside the small languages of cells ----

    public static void InStageRewards(Content content)
    {
        foreach (var cell in content.Cells<ChapterCommonInfoData>("RewardInfo"))
        {
            if (Content.Read(cell, DslUtil.ReadStageRewardInfo) is not { } rewards) continue;

            string?[] ads =
            [
                rewards.StartPointAd, rewards.VendingMachineAd, rewards.EventSkipAd, rewards.RestAreaAd, rewards.RestartAd,
            ];
            foreach (var ad in ads) content.Expect(cell, ad, content.Ids<IngameAdSettingData>());

            int?[] snacks = [rewards.StartPointBuff, rewards.Normal?.InstanceBuffProb, rewards.Elite?.InstanceBuffProb];
            // A number that is null, 0 or negative fails the comparison and asks for no sheet; 3
            // asks for InstanceBuff_Prob_3.
            foreach (var sheet in snacks.Where(sheet => sheet > 0)) ExpectSheet(content, cell, $"InstanceBuff_Prob_{sheet}");

            int?[] cards = [rewards.Card, rewards.Normal?.Card, rewards.Elite?.Card];
            foreach (var sheet in cards.Where(sheet => sheet > 0))
            {
                // One number stands for a sheet per hero: 2 with ten heroes asks for ten sheets,
                // so a new id in CharacterData makes more of them necessary.
                foreach (var hero in content.Ids<CharacterData>()) ExpectSheet(content, cell, $"CardProb_{hero}_{sheet}");
            }
        }
    }

    public static void InOpenConditions(Content content)
    {
        foreach (var cell in content.Cells<ChapterCommonInfoData>("Open_Condition"))
        {
            if (Content.Read(cell, DslUtil.ReadOpenCondition) is not { } condition) continue;
            foreach (var chapter in condition.NeedClearChapters.Split('\n'))
                content.Expect(cell, chapter, content.Ids<ChapterCommonInfoData>());
            if (condition.UserLevel > 0) content.Expect(cell, $"{condition.UserLevel}", content.Ids<UserLevelData>("Level"));
        }
    }

    /// <summary>The race is run on chapters of its own.</summary>
    public static void InRaces(Content content)
    {
        // Collected once for the cells of both tables. The ids are texts, hence the chapter number
        // is turned into text for the comparison.
        var races = content.Rows<ChapterCommonInfoData>()
            .Where(chapter => chapter["ChapterState"] == "멀티")
            .Select(chapter => chapter["Id"])
            .ToHashSet();
        foreach (var cell in content.Cells<CommonMultiPlayInfoData>("ChapterID").Concat(content.Cells<CommonRiftInfo>("ChapterID")))
        {
            foreach (var road in Content.Read(cell, DslUtil.ReadChapterForm) ?? [])
            {
                if (!races.Contains($"{road.chapterID}")) content.Report(cell, $"chapter {road.chapterID} is no road of the race");
            }
        }
    }

    public static void InMissions(Content content)
    {
        foreach (var cell in content.Cells<MissionStepData>("Identity").Concat(content.Cells<RankPromoteMissionData>("Identity")))
        {
            if (Content.Read(cell, DslUtil.ReadMissionIdentity) is not { } about) continue;
            // A key that the identity lacks gives null, so all three lines go to Expect whatever
            // the mission is about.
            content.Expect(cell, about.GetValueOrDefault("카드"), content.Ids<SkillData>());
            content.Expect(cell, about.GetValueOrDefault("스낵"), content.Ids<InstanceBuffData>());
            content.Expect(cell, about.GetValueOrDefault("스킨"), content.Ids<CharacterSkinData>());
        }
    }

    public static void InEquipment(Content content)
    {
        foreach (var piece in content.Rows<EquipmentData>())
        {
            var steps = content.Sheet($"TranscendenceLevelSetting_{piece["TranscendenceSettingNumber"]}");
            for (int step = 1; step <= 5; step++)
            {
                var cell = piece.Cell($"Transcendence_{step}");
                if (cell == null || Content.Read(cell, DslUtil.ReadTranscendenceValue) is not { } adds) continue;
                content.Expect(cell, adds.SkillCard, content.Ids<SkillData>());
                // A value in Transcendence_3 needs a row with TranscendenceLevel "3" in the sheet
                // that the piece chose by its number. Without that sheet only the card is checked.
                if (steps != null && !steps.Rows.Exists(row => row["TranscendenceLevel"] == $"{step}"))
                    content.Report(cell, $"{steps.Name} has no step {step}");
            }
        }
    }

    public static void InConditions(Content content)
    {
        foreach (var cell in content.Cells<ShopSettingData>("Condition"))
        {
            if (Content.Read(cell, DslUtil.ReadSaleCondition) is { Condition: ShopCondition.UserLv, Value: var level })
                content.Expect(cell, $"{level}", content.Ids<UserLevelData>("Level"));
        }

        // 0 is accepted beside the levels that have a row.
        string[] levels = ["0", .. content.Ids<CharacterLevelSettingData>("Level")];
        foreach (var card in content.Rows<CharacterDeckListData>())
        {
            bool isOfSkin = card["UnlockConditionType"] == "스킨구매";
            // The type in the same row decides what the target is: a skin, or for any other type a
            // level.
            if (card.Cell("UnlockConditionTarget") is { } target)
                content.Expect(target, target.Text, isOfSkin ? content.Ids<CharacterSkinData>() : levels);
        }
    }
}
