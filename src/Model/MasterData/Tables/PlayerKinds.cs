/*
 * Numbers the kinds of equipment, basic stats, mission states and game events, with a Korean
 * Description on the named values for text lookups.
 */
using System.ComponentModel;

namespace Vantor.Model;

public enum EquipmentType
{
    [Description("없음")] None = -1,
    [Description("무기")] Weapon = 0,
    [Description("방어구")] Armor = 1,
    [Description("보조장비")] BookMark = 2,
    [Description("액세서리")] Accessory = 3,
    [Description("시즌")] Season = 4,
    /// <summary>
    /// One past Season, so counting from 0 while below Max visits the five real kinds and skips
    /// None.
    /// </summary>
    Max = 5,
}

public enum EquipmentBasicStatusType
{
    None = -1,
    [Description("공격력")] Attack = 0,
    [Description("방어력")] Defence = 1,
    [Description("체력")] Health = 2,
    [Description("운")] Luck = 3,
    Count = 4,
    /// <summary>
    /// Lies beyond Count, so a loop from 0 below Count meets Attack to Luck but not this.
    /// </summary>
    [Description("올스탯")] ALL = 5,
}

public enum MissionStateType
{
    [Description("완료")] Completed,
    /// <summary>Its reward can be taken.</summary>
    [Description("완료가능")] Completeable,
    [Description("진행중")] InProgress,
}

public enum GameEventType
{
    [Description("배너")] Banner,
    [Description("룰렛")] Roulette,
    [Description("보드")] Board,
    [Description("빙고")] Bingo,
    [Description("결제")] Purchase,
    [Description("이메일")] Email,
    [Description("미션")] Mission,
}
