/*
 * Holds English texts, monsters' intentions and card types against what their rows do. Words
 * writes the deeds of a row as strings and passes them with the key of its text to Check, which
 * marks numbers in the text with the deed they come from. Problems then runs a list of Telling
 * patterns over text and deeds and yields what disagrees, to be reported on both the cell and the
 * text. Kinds calls Problems directly, as its words stand in the tables themselves. The patterns
 * rely on the exact spelling of the deeds, so the two have to change together.
 */
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>A text tells nothing that its row doesn't do. How it tells what the row does is its own affair.</summary>
public static partial class WordingRules
{
    /// <param name="Deed">a part of the keywords of a row</param>
    /// <param name="Words">what is said of it; "#" stands for a number, which the deed itself has to give</param>
    /// <param name="Always">whoever does it says so. It holds only where what is said is chosen from a few words, such as a monster's intentions: a sentence can put a thing in many ways</param>
    /// <param name="Only">whoever doesn't do it never says so</param>
    private sealed record Telling(string Deed, string Words, bool Always = false, bool Only = true)
    {
        /// <summary>
        /// Deeds are matched with regard to case, unlike the words below.
        /// </summary>
        public Regex Does { get; } = new(Deed);
        /// <summary>
        /// "Heal #" becomes a pattern that finds "Heal ‹회복(5)›" and keeps 회복(5) in the group "by",
        /// from which Problems sees whose number it is. The brackets have to be the same as those
        /// that Check writes.
        /// </summary>
        public Regex Says { get; } = new(Words.Replace("#", "‹(?<by>[^›]*)›"), RegexOptions.IgnoreCase);
    }

    /// <summary>
    /// Some patterns keep neighbours apart. "카드획득\(" wants the bracket right after the word, so
    /// 카드획득무작위( doesn't match it. Badges count as paid only if more text follows and no "Gain "
    /// stands before the number; otherwise each gain of badges would read as a payment too.
    /// </summary>
    private static readonly Telling[] Stories =
    [
        new("강화", "Enhance|Improve"), new("변경", "Exchange"), new("제거", "Remove|Give up"), new("획득", "Gain|Choose"), new("획득선택|카드획득\\(", "Choose"), new("카드(강화|획득|제거)무작위", "random", Only: false), new("무작위", "random", false),
        new("카드", "cards?\\b"), new("요리", "snack"), new("저주", "curse"), new("상태이상", "trouble"), new("뱃지", "badge"), new("체력", "HP"), new("회복", "Heal #"), new("체력소모", "Lose #"), new("뱃지소모", "(?<!Gain )# badges\\. (?!$)|Pay"),
        new("뱃지획득", "Gain # badges"), new("전투", "battle"), new("보스", "boss"), new("엘리트", "elite"), new("쉼터", "rest"), new("푸드트럭", "truck"), new("다음으로", "Nothing"),
    ];

    /// <summary>
    /// The sign of the first option decides: CurrentHp(+50) goes with "from 50 HP", CurrentHp(-50)
    /// with "up to 50 HP".
    /// </summary>
    private static readonly Telling[] Conditions = [new("CurrentHp\\(\\+", "from .*HP"), new("CurrentHp\\(-", "(up to|at most|below) .*HP")];

    private static readonly Telling[] Missions =
    [
        new("로그인", "Sign in"), new("플레이", "\\brun"), new("미션완료", "activity"), new("장비장착", "Put on"), new("레벨업", "level"), new("제작", "Craft"), new("처치", "Defeat"), new("스테이지", "stage"),
        new("챕터", "chapter"), new("카드", "card"), new("스낵", "snack"), new("누적데미지", "damage in all"), new("최고데미지", "in one hit"), new("장비강화", "Reinforce"),
    ];

    /// <summary>
    /// The first three look at the buff's Id, the last two at its TurnType; both are handed over as
    /// deeds. The look back for "}" works only because no numbers are given for buffs, so that
    /// Check leaves {0} as it is.
    /// </summary>
    private static readonly Telling[] Buffs = [new("^약점", "^Takes .*more"), new("^탈진", "^Deals .*less"), new("^부식", "^Gains .*less"), new("시작시삭제", "next turn\\.$"), new("종료시삭제", "(?<=\\}) this turn\\.$|end of the turn\\.$")];

    private static readonly Telling[] Scores =
    [
        new("FLOOR", "stage"), new("DIFFICULTY", "difficult"), new("TIME", "minute"), new("^MAX_DAMAGE", "hit"), new("NODAMAGE", "unscathed"), new("SNACK", "snack"), new("CURSE", "curse"),
        new("REMOVE", "removed"), new("ENCHANT", "enhanced"), new("REMAIN_HP", "HP left"), new("REMAIN_BADGE", "badges left"), new("OVER", "went out"),
    ];

    /// <summary>After what was done one goes on, or has to fight.</summary>
    private static readonly Telling[] Ends = [new("^전투|보스|엘리트", "fight|battle", true)];

    private static readonly Telling[] Levels =
    [
        new("Inventory", "equipment"), new("Character", "heroes"), new("Enchant", "workshop's fire"), new("Recycle", "apart"), new("Transcendence", "limits"), new("BattlePass", "pass"), new("Craft", "craft"),
        new("MultiMode", "race"), new("EventMode", "festival"),
    ];

    private static readonly Telling[] Monsters = [new("^(격분|크로스카운터)\\(.*유틸", "trick you play", false), new("^(격분|크로스카운터)\\(.*방어", "shield you raise", false)];

    /// <summary>
    /// Here too "{0" is found only as long as Check gets no numbers for these texts.
    /// </summary>
    private static readonly Telling[] Gems = [new("INCREASE", @"^\+"), new("DECREASE", "^-.*taken"), new("SPECIES", "(vs|from) \\{0"), new("STAGE_TYPE", "in \\{0")];

    /// <summary>
    /// The look back at NO_ keeps a name with NO_POWER in it from counting as one that gives Power.
    /// </summary>
    private static readonly Telling[] Snacks =
    [
        new("BOSS", "\\bboss"), new("ELITE", "elite"), new("HEAL|RECOVERY", "heal"), new("DECREASE|REDUCE|SALE", "less"), new("(?<!NO_)POWER|STRENGTH", "\\bPower"), new("DEFENCE", "Shield"), new("MANA|ENERGY|TURNEND_ADD_DEFENCE$", "mana"), new("DRAW", "draw"),
        new("THORN", "Prickles"), new("WEAK", "Dazzled"), new("BADGE", "badge"), new("TRUCK", "truck"), new("SHELTER|REST_PLACE", "camp"), new("KILL", "defeat"), new("THIRD_TURN", "third turn"), new("RANDOM", "random"), new("FIRST", "first card"),
        new("TWICE", "twice"), new("SHUFFLE", "shuffle"),
    ];

    /// <summary>
    /// Patterns that end in "소멸$" can only match a term from the cell, since what Deed writes ends
    /// in a bracket or in " hits". Where "# " is optional, the words count without a number as
    /// well, but a number that stands there has to come from the right deed. "(?-i:Shield)" brings
    /// back the regard for case, so "shield" in a sentence is not taken for the keyword.
    /// </summary>
    private static readonly Telling[] Cards =
    [
        new("모든적군", "every enemy"), new("무작위적군", "random enemy"), new("(?<!영구)소멸$", "Vanish\\.$"), new("영구소멸", "Once a battle"), new("내구성", "Twice a battle"), new("사용불가", "Can't be played", false), new("휘발성", "Gone at the end", false), new("선천성", "first hand"),
        new("방어|방패|콘크리트|굳은살|금속화|분리수거|test3", "(?:# )?(?-i:Shield)"), new("드로우\\(", "Draw #"), new("에너지|기모으기", "(?:# )?(?:more )?mana"), new("회복", "Heal #"), new("뱃지", "badges"), new("정화", "all harmful effects"), new("카드추가", "Leaves"), new("고정피해|집중| hits$", "(?:# )?damage"),
    ];

    // A "!" stands before what harms.
    private static readonly Telling[] Intentions =
    [
        new("^(?!연속).* hits$", "일반공격", true), new("^연속공격", "연속공격", true), new("^내버프\\(방어", "방어", true), new("^!", "디버프", true), new("^소집", "소집", true), new("카드추가", "카드", true),
        new("^(?!!|내버프\\(방어|소집|체력소모|.*( hits$|카드추가))", "(?<!디)버프|응원|치유", true),
    ];

    /// <summary>
    /// Attack holds both ways: a card that hits must be one, and one that doesn't hit must not.
    /// Defence holds one way only, since a card that hits and also raises a shield is still an
    /// attack.
    /// </summary>
    private static readonly Telling[] CardKinds = [new("고정피해| hits$", "공격", true), new("내버프\\(방어", "방어")];

    public static void Words(Content content)
    {
        foreach (var story in content.Rows<EventCommonSettingsData>())
            foreach (var cell in Enumerable.Range(1, 3).Select(i => story.Cell($"DialogSettingButton{i}")).OfType<SourceCell>())
                if (CellRules.Try(content, cell, DslUtil.ReadButtonEventSetting) is { Stringkey: { } key } button)
                {
                    // Only actions that give a number fill the placeholders, in their order: if
                    // the first action gives none and the second does, {0} belongs to the second.
                    Check(cell, key, [.. button.Actions.Select(a => $"{EnumUtil.GetDescription(a.Type)}({string.Join(',', a.Options)})")], [.. button.Actions.Where(a => a.GivesNumber).Select(a => EnumUtil.GetDescription(a.Type)!)], Stories);
                    Check(cell, button.TitleStringkey ?? "", [.. button.EventConditions.Select(c => $"{c.Type}({string.Join(',', c.Options)})")], [], Conditions);
                    // The deeds go without their options here. In the pattern of Ends "^" binds
                    // only 전투; 보스 and 엘리트 count anywhere in the name.
                    Check(cell, button.ChangeBtnTitleStringKey ?? "", [.. button.Actions.Select(a => EnumUtil.GetDescription(a.Type)!)], [], Ends);
                    if (button.ChangeBtnTitleStringKey is { Length: > 0 } title && title != button.ChangeBtnStringKey + "_제목") content.Report(cell, $"{title} is not the title of {button.ChangeBtnStringKey}");
                    if (content.Texts.GetValueOrDefault(key)?["EN"] is not { } words) continue;
                    // How many there are is told as a digit; one may be "a card".
                    var (done, told) = (button.Actions.Where(a => !a.GivesNumber).SelectMany(a => a.Options).Where(o => o != "1" && int.TryParse(o, out _)).Order(), Count().Matches(Placeholder().Replace(words, "")).Select(m => m.Value).Where(n => n != "1").Order());
                    // Both sides are sorted, so order doesn't matter but repetition does.
                    // Placeholders are taken out first, or the 0 in {0} would count as told.
                    // "Choose 1 of 3 cards" tells 3, which fits an action with the option 3.
                    if (!done.SequenceEqual(told)) Report(cell, key, $"{key} does not tell how many there are: \"{words}\"");
                }

        foreach (var mission in content.Rows<MissionStepData>().Concat(content.Rows<RankPromoteMissionData>())) Check(mission.Cell("Goal"), mission["Desc"], [mission["Goal"]], [], Missions);
        foreach (var buff in content.Rows<BuffData>()) Check(buff.Cell("TurnType"), $"버프설명_{buff["Id"]}", [buff["Id"], buff["TurnType"]], [], Buffs);
        // A number that the enum doesn't define is written as its digits, which match no deed, so
        // each known word in the text is then reported.
        foreach (var line in content.Rows<ScoreInfoData>()) Check(line.Cell("StringKey"), line["StringKey"], [$"{(Define.ScoreInfoEnum)DslUtil.Number(line["Id"])}"], [], Scores);
        // One level may unlock several things, and its alert may speak of each of them but of no
        // other that the list knows.
        foreach (var level in content.Rows<UserLevelData>().Where(l => l["AlertString"].Length > 0)) Check(level.Cell("AlertString"), level["AlertString"], [.. content.Rows<ContentsUnlockData>().Where(c => c["UnlockLevel"] == level["Level"]).Select(c => $"{(Define.ContentsUnlockType)DslUtil.Number(c["Id"])}")], [], Levels);
        foreach (var monster in content.Rows<MonsterData>()) Check(monster.Cell("Prepare") ?? monster.Cell("Id"), monster["Desc"], [.. BattleRules.Terms(monster["Prepare"])], [], Monsters);
        foreach (var option in content.Rows<EquipmentOptionData>()) Check(option.Cell("OptionType"), $"{option["DescString"]}_Basic", [$"{(EquipmentOptionType)DslUtil.Number(option["OptionType"])}"], [], Gems);
        foreach (var snack in content.Rows<InstanceBuffData>()) Check(snack.Cell("InstanceBuffType"), snack["Desc"], [$"{(InstanceBuffType)DslUtil.Number(snack["InstanceBuffType"])}"], [], Snacks);

        // A buff is called by its name, be it that which the card gives or one that this brings.
        string Told(string key) => content.Texts.GetValueOrDefault(key)?["EN"] ?? "";
        // A buff whose name already occurs in the words of Cards, such as Shield, is left to that
        // entry, which also knows other deeds that bring it.
        var buffs = content.Rows<BuffData>().Select(buff => (Id: buff["Id"], Name: Told($"버프이름_{buff["Id"]}"), Desc: Told($"버프설명_{buff["Id"]}"))).Where(buff => buff.Name.Length > 0 && !Array.Exists(Cards, known => known.Words.Contains(buff.Name))).ToList();
        // A card may name a buff if it gives that buff or another whose description mentions it.
        // The comma after the Ids makes each match as a whole, so an Id that only begins like it
        // doesn't count. Cards of the type 상태이상 are added below in the same way, by the name of
        // the card that is put in.
        Telling[] cards = [.. Cards, .. buffs.Select(buff => new Telling($"버프\\(({string.Join('|', buffs.Where(b => b == buff || Regex.IsMatch(b.Desc, $@"\b{buff.Name}\b")).Select(b => b.Id))}),", $@"(?:# (?:more )?)?\b{buff.Name}\b", false)),
            .. content.Rows<SkillData>().Where(card => card["skillType"] == "상태이상").Select(card => new Telling($"추가\\({card["Id"]}\\b", Told($"스킬이름_{card["Id"]}")))];
        foreach (var (card, cell, detail) in BattleRules.Cards(content))
        {
            // Each deed is repeated as often as its effect gives numbers, so that the place in
            // this list is the number of the placeholder. If the first effect gives two and the
            // second one, the list is A, A, B, and {2} belongs to B.
            var numbers = detail.Effects.SelectMany(Parts).SelectMany(e => Enumerable.Repeat(Deed(e), new CardNumbers(new(default, default, Stand.Anybody(), null, new(StageType.None), new())).Read([e]).Count));
            // Both spellings are needed: the terms of the cell carry keywords such as 소멸, the
            // effects carry options and the " hits" that patterns ask for.
            Check(cell, $"스킬설명_{card["Id"]}", [.. cell.Text.Split('&', '|', '\n').Select(t => t.Trim()), .. detail.Effects.SelectMany(Parts).Select(Deed)], [.. numbers], cards);
        }

        void Check(SourceCell? cell, string key, string[] deeds, string[] numbers, Telling[] tellings)
        {
            // Without a cell or an English text there is nothing to compare. Report looks the key
            // up with no fallback, so this has to come first.
            if (cell is null || content.Texts.GetValueOrDefault(key)?["EN"] is not { } words) return;
            // With 회복(5) as the first number, "Heal {0}" becomes "Heal ‹회복(5)›". A placeholder
            // beyond the list stays as it stands.
            string text = Placeholder().Replace(words, m => int.Parse(m.Groups[1].Value) is var i && i < numbers.Length ? $"‹{numbers[i]}›" : m.Value);
            foreach (var problem in Problems(text, deeds, tellings)) Report(cell, key, $"{key} {problem}: \"{words}\"");
        }

        // Either may be the one that was changed.
        void Report(SourceCell cell, string key, string problem) => content.Report([cell, content.Texts[key].Cell("Id")!], problem);
    }

    /// <summary>What a monster announces is what it does, and a card is of the kind of its deeds.</summary>
    public static void Kinds(Content content)
    {
        var harms = content.Rows<BuffData>().Where(buff => buff["BuffType"] == "디버프").Select(buff => buff["Id"]).ToHashSet();
        // An effect gets the "!" if it carries a harmful buff and is not of the type MyBuff. Its
        // intention then has to say 디버프, and the last entry of Intentions, which asks for a word
        // of help, passes it over.
        foreach (var (cell, habit) in BattleRules.Habits(content))
            foreach (var problem in Problems(habit.Intention ?? "", [.. habit.Effects.Select(e => (e.EffectType != EffectType.MyBuff && e.Effects.Exists(harms.Contains) ? "!" : "") + Deed(e))], Intentions)) content.Report(cell, $"\"{habit.Intention}\" {problem}");
        foreach (var (card, cell, detail) in BattleRules.Cards(content))
            foreach (var problem in Problems(card["skillType"], [.. detail.Effects.SelectMany(Parts).Select(Deed)], CardKinds)) content.Report(card, "skillType", $"{card["Id"]} {problem}");
    }

    /// <summary>
    /// Yields at most one problem for each telling, the first that applies: a deed without its
    /// word, a word without its deed, or the right word with the number of another deed. For "Heal
    /// #", a text "Heal {0}" whose first number comes from 뱃지획득 falls under the last, provided that
    /// the row heals at all. Words without a number never reach that case, as "by" is then empty.
    /// </summary>
    private static IEnumerable<string> Problems(string text, string[] deeds, Telling[] tellings)
    {
        foreach (var telling in tellings)
        {
            var said = telling.Says.Matches(text);
            var does = deeds.Where(d => telling.Does.IsMatch(d)).ToList();
            if (does.Count > 0 && telling.Always && said.Count == 0) yield return $"has no word for {string.Join(", ", does)}";
            else if (does.Count == 0 && said.Count > 0 && telling.Only) yield return $"says \"{Shown(said[0])}\", and nothing here does that";
            else if (said.FirstOrDefault(m => m.Groups["by"].Success && !telling.Does.IsMatch(m.Groups["by"].Value)) is { } wrong) yield return $"says \"{Shown(wrong)}\" with the number of {wrong.Groups["by"].Value}";
        }

        // Turns the marks back into a plain {n}, so that the report reads like the text.
        static string Shown(Match said) => Given().Replace(said.Value, "{n}");
    }

    /// <summary>Where a card does one or the other, each of them.</summary>
    private static IEnumerable<SkillEffect> Parts(SkillEffect effect) => effect.Alternatives.SelectMany(one => one).DefaultIfEmpty(effect);

    /// <summary>An effect as it is written. What hits is an attack, whatever it is called.</summary>
    private static string Deed(SkillEffect effect) =>
        $"{EnumUtil.GetDescription(effect.EffectType)}({string.Join(',', effect.Effects)}){(BattleRules.Hits(effect) ? " hits" : "")}";

    /// <summary>
    /// Takes the index alone; a format after it, as in {0:N0}, is matched but not kept.
    /// </summary>
    [GeneratedRegex(@"\{(\d+)[^{}]*\}")] private static partial Regex Placeholder();
    [GeneratedRegex(@"\d+")] private static partial Regex Count();
    [GeneratedRegex("‹[^›]*›")] private static partial Regex Given();
}
