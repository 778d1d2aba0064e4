/*
 * Turns the cell of an event stage's choice into an EventButtonSettingParseData.
 * ReadButtonEventSetting splits the cell into keys and values with ReadYaml, then hands the action
 * and condition texts to ReadTerms, which yields a keyword and its arguments for each term joined
 * by "&". The Read methods throw a DslException at the first mistake; the Parse methods run them
 * through OrLog, which logs it and gives null or an empty array instead.
 */
using System.ComponentModel;

namespace Vantor.Model;

/// <summary>A choice of an event stage: its texts, what it does, and what it asks for.</summary>
public sealed class EventButtonSettingParseData
{
    public string? TitleStringkey { get; set; }
    public string? Stringkey { get; set; }
    public EventButtonAction[] Actions { get; set; } = [];
    /// <summary>What the stage and the button say once it was chosen.</summary>
    public string? ChangeDescStringKey { get; set; }
    public string? ChangeBtnTitleStringKey { get; set; }
    public string? ChangeBtnStringKey { get; set; }
    public EventCondition[] EventConditions { get; set; } = [];
}

/// <summary>
/// Options keeps the arguments as text: 체력소모(10%) becomes DecreaseHp with "10%", so whoever carries
/// it out must tell a percentage from an amount. Record equality compares the array by reference,
/// not by content.
/// </summary>
public sealed record EventButtonAction(StageEventType Type, string[] Options)
{
    /// <summary>Whether the choice's text is given a number for it; the others tell theirs in words.</summary>
    public bool GivesNumber => Options.Length > 0 && Type
        is StageEventType.GainBadge
        or StageEventType.DecreaseBadge
        or StageEventType.RecoveryHp
        or StageEventType.DecreaseHp;
}

/// <summary>
/// A sign stays in the text: 현재체력(+50%) gives CurrentHp with "+50%".
/// </summary>
public sealed record EventCondition(EventConditionType Type, string[] Options);

public enum StageEventType
{
    /// <summary>
    /// Has a word of its own, so a cell can name it. At -1 it is not the default value; that is
    /// ReinforceCard, at 0.
    /// </summary>
    [Description("없음")] None = -1,
    [Description("카드강화선택")] ReinforceCard,
    [Description("카드선택무작위변경")] ChangeCard_Random,
    [Description("카드강화무작위")] ReinforceCard_Random,
    [Description("카드제거선택")] RemoveCard,
    [Description("카드제거무작위")] RemoveCard_Random,
    [Description("카드제거특정타입카드선택")] RemoveCard_SelectType,
    [Description("카드제거특정타입무작위")] RemoveCard_SelectType_Random,
    [Description("카드획득")] GainCard,
    [Description("카드획득무작위")] GainCardRandom,
    [Description("무작위상태이상획득")] GainAbnormalCardRandom,
    [Description("무작위저주획득")] GainCurseCardRandom,
    [Description("전투일반")] BattleNormal,
    [Description("전투엘리트")] BattleElite,
    [Description("전투보스")] BattleBoss,
    [Description("쉼터")] RestPlace,
    [Description("체력회복")] RecoveryHp,
    [Description("체력소모")] DecreaseHp,
    [Description("뱃지획득")] GainBadge,
    [Description("뱃지소모")] DecreaseBadge,
    [Description("요리획득선택")] GainCook_Select,
    [Description("요리획득무작위")] GainCook_Random,
    [Description("요리변경무작위")] ChangeCook_Random,
    [Description("요리제거선택")] RemoveCook_Select,
    [Description("요리강화선택")] UpgradeCook_Select,
    [Description("요리제거무작위")] RemoveCook_Random,
    [Description("아이템획득선택")] GainItem,
    [Description("아이템획득무작위")] GainItem_Random,
    [Description("푸드트럭")] FoodTruck,
    [Description("다음으로")] Next,
}

public enum EventConditionType
{
    [Description("스텟")] Stat,
    [Description("카드")] Card,
    [Description("요리")] Snack,
    [Description("현재체력")] CurrentHp,
}

public static partial class DslUtil
{
    /// <summary>Reads a choice, lines such as "액션: 체력소모(10%)&amp;뱃지획득(30)" and "조건: 현재체력(+50%)".</summary>
    public static EventButtonSettingParseData ReadButtonEventSetting(string cell)
    {
        // Throws for a repeated key or a nested value. Keys not asked for below are passed over,
        // and a missing one leaves its text null or its array empty.
        var map = ReadYaml(cell);
        return new()
        {
            TitleStringkey = map.GetValueOrDefault("타이틀"),
            Stringkey = map.GetValueOrDefault("스트링키"),
            Actions = map.TryGetValue("액션", out var actions) ? ReadEventActions(actions) : [],
            ChangeDescStringKey = map.GetValueOrDefault("바뀌는설명스트링키"),
            ChangeBtnTitleStringKey = map.GetValueOrDefault("바뀌는타이틀"),
            ChangeBtnStringKey = map.GetValueOrDefault("바뀌는버튼스트링키"),
            EventConditions = map.TryGetValue("조건", out var conditions) ? ReadEventConditions(conditions) : [],
        };
    }

    /// <summary>
    /// Takes the bare terms without their key, since ReadTerms rejects a colon. Spreading into an
    /// array runs that lazy iterator here, so its exceptions arise inside the try of OrLog. An
    /// empty text is an error, not an empty list.
    /// </summary>
    public static EventButtonAction[] ReadEventActions(string cell) =>
    [
        .. ReadTerms<StageEventType>(cell, "[이벤트액션입력오류] <액션")
            .Select(term => new EventButtonAction(term.Kind, [.. term.Arguments])),
    ];

    private static EventCondition[] ReadEventConditions(string cell) =>
    [
        .. ReadTerms<EventConditionType>(cell, "[이벤트조건입력오류] <조건")
            .Select(term => new EventCondition(term.Kind, [.. term.Arguments])),
    ];

    /// <summary>The choice; none for an empty cell, which is no button.</summary>
    public static EventButtonSettingParseData? ParseButtonEventSetting(string cell)
    {
        // Only a cell of length 0 is skipped silently; one of mere spaces reaches ReadYaml, is
        // logged as empty and also gives null.
        if (cell.Length == 0) return null;
        return OrLog(ReadButtonEventSetting, cell, "[이벤트 YAML 파싱 실패] 테이블에 입력된 이벤트 원본 데이터");
    }

    /// <summary>
    /// One wrong term drops the whole cell: a valid 뱃지획득(30) joined to an unknown keyword gives no
    /// actions at all.
    /// </summary>
    public static EventButtonAction[] ParseEventActions(string cell) =>
        OrLog(ReadEventActions, cell, "[이벤트 YAML 파싱 실패] 테이블에 입력된 이벤트 원본 데이터") ?? [];
}
