/*
 * Plays the screens of a level-up one after another from a queue that Setup fills. ShowNext takes
 * one kind off the queue, shows its screen and, for cards, moves a counter on to those that
 * follow. The stat screen runs CountUp as a coroutine that ends in ShowRisen; SkipProduction stops
 * it early and goes to the same end values. OnClickNext, which the back key calls too, ends any
 * counting, then shows the next screen or, once the queue is empty, closes the popup.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>A character has reached a level: first the stats that rose, then the new cards, then each card that got better.</summary>
[UIResourceKey("Prefab/Common/Common_LevelUpResult_Popup")]
public sealed class CharacterLevelUpResult : UIBasePopup
{
    /// <summary>
    /// The values serve as indexes into _contents, so their order must be that of the screens
    /// there.
    /// </summary>
    private enum ResultKind { CharacterStat, Unlock, Upgrade }

    private const float TextProductionTime = 1;

    private Label _level = null!, _btnText = null!;
    /// <summary>The four stats, then the maximum HP.</summary>
    private CharacterStat[] _stats = [];
    /// <summary>One screen of each kind.</summary>
    private SceneObject[] _contents = [];
    private SceneObject[] _characterEffect = [];
    private CommonNormalCard[] _unlockCards = [];
    /// <summary>The card before, and now.</summary>
    private CommonNormalCard[] _upgradeCards = [];
    private CharacterFigure _characterPivot = null!;

    [NotCloned] private readonly Queue<ResultKind> _resultQueue = [];
    [NotCloned] private UserCharacter _character = null!;
    [NotCloned] private List<string> _unlockCardIds = [], _upgradeCardIds = [];
    /// <summary>
    /// How far each list has been shown: the first moves by a whole screen of cards, the second by
    /// one card.
    /// </summary>
    private int _unlockCardShowCount, _upgradeCardShowCount;
    private bool isComplete;

    public void Setup(UserCharacter character)
    {
        _character = character;
        _level.Text = StringHelper.GetStringFormat("캐릭터씬_레벨업혜택_레벨표시", character.Level);
        var skin = Table.Get<TableCharacterSkinData>().GetCharacterSkinData(character.CurrentSkinId);
        if (skin != null) _characterPivot.SpineSet(skin, "win");

        var deck = character.GetDeckList();
        _unlockCardIds = util.GetUnLockSkills(character.Level, deck);
        _upgradeCardIds = util.GetUpgradeSkills(character.Level, deck);
        _unlockCardShowCount = _upgradeCardShowCount = 0;

        _resultQueue.Clear();
        _resultQueue.Enqueue(ResultKind.CharacterStat);
        // One entry for each screenful: with 3 places, 5 new cards make chunks of 3 and 2, so two
        // screens. Chunk needs at least one place.
        foreach (var _ in _unlockCardIds.Chunk(_unlockCards.Length)) _resultQueue.Enqueue(ResultKind.Unlock);
        foreach (var _ in _upgradeCardIds) _resultQueue.Enqueue(ResultKind.Upgrade);
        ShowNext();
    }

    private void ShowNext()
    {
        // Dequeue throws on an empty queue. Setup has just queued the stat screen when it calls
        // this, and OnClickNext checks Count first.
        var kind = _resultQueue.Dequeue();
        foreach (var (i, screen) in _contents.Index()) screen.SetActive(i == (int)kind);
        foreach (var effect in _characterEffect) effect.SetActive(kind == ResultKind.CharacterStat);
        _btnText.Text = StringHelper.GetString("공용스트링_확인");

        switch (kind)
        {
            case ResultKind.CharacterStat:
                ShowStats();
                break;

            case ResultKind.Unlock:
                ShowUnlocked();
                break;

            default:
                // The counter is the index of the card before it is raised and the number of cards
                // shown after: with 3 cards the button first reads 1/3.
                ShowUpgrade(_upgradeCards, _upgradeCardIds[_upgradeCardShowCount], _character, _character.Level);
                _upgradeCardShowCount++;
                _btnText.Text += $" {_upgradeCardShowCount}/{_upgradeCardIds.Count}";
                break;
        }
    }

    private void ShowUnlocked()
    {
        foreach (var (i, card) in _unlockCards.Index())
        {
            // Places past the last id give null and are hidden: with 3 places and 5 ids, the
            // second screen asks for indexes 3, 4 and 5, and the last stays empty.
            var id = _unlockCardIds.ElementAtOrDefault(_unlockCardShowCount + i);
            card.Object.SetActive(id != null);
            if (id != null && util.GetSkill(id) is { } row) card.SetSkill(row, i, CardSettingOption.ContainCharacterStat);
        }
        _unlockCardShowCount += _unlockCards.Length;
    }

    /// <summary>A card at the level before and at this one, with what has changed in colour.</summary>
    internal static void ShowUpgrade(IReadOnlyList<CommonNormalCard> cards, string id, UserCharacter character, int level)
    {
        // CharacterLevelUpInfoPopup uses this too, for levels other than the character's own,
        // which is why the level is passed in. The list needs two cards; an unknown id leaves both
        // as they were.
        if (util.GetSkill(id) is not { } row) return;
        int before = util.GetSkillGrade(id, character, level - 1);
        int now = util.GetSkillGrade(id, character, level);
        cards[0].SetSkill(row, index: -1, CardSettingOption.ContainCharacterStat, before);
        cards[1].SetSkill(row, index: -1, CardSettingOption.ContainCharacterStat, now, compareSkillId: id, compareGrade: before);
    }

    // ---- the stats count up ----

    /// <summary>Each line of the screen whose value has risen since the last level.</summary>
    private IEnumerable<(CharacterStat Line, string Name, int Before, int Now)> Risen()
    {
        var now = _character.GetLevelSetting();
        var before = _character.GetLevelSetting(_character.Level - 1);
        // If either level has no row, there is nothing to compare and no line is shown.
        if (now == null || before == null) yield break;

        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            if (now.GetStat(stat) == before.GetStat(stat)) continue;
            // The skins' share goes on both sides, so the rise stays that of the level alone: 100
            // to 110 with 5 from skins is shown as 105 to 115. The HP line below goes without it.
            int skins = Player.GetSkinBasicStatusStat(stat, _character.Id);   // the page below counts them, too
            yield return (_stats[i], EnumUtil.GetDescription(stat)!, before.GetStat(stat) + skins, now.GetStat(stat) + skins);
        }
        if (now.Hp != before.Hp) yield return (_stats[4], "최대체력", before.Hp, now.Hp);
    }

    private void ShowStats()
    {
        isComplete = false;
        // All lines are hidden first; CountUp brings back those that rose.
        foreach (var line in _stats) line.Object.SetActive(false);
        Run(CountUp());
    }

    private IEnumerator CountUp()
    {
        // Kept as a list, so that the loop below does not look up the levels and skins again in
        // each frame.
        var rising = Risen().ToList();
        foreach (var (line, name, before, _) in rising)
        {
            line.Setup(name, before);
            line.Object.SetActive(true);
        }

        yield return Wait.Seconds(.6);
        for (float spent = 0; spent < TextProductionTime; spent += World.Clock.Delta)
        {
            foreach (var (line, name, before, now) in rising)
            {
                // The rise grows evenly with time: from 100 to 110, a quarter of the way in, it is
                // 100 + (int)2.5 = 102. As spent stays below the full time here, the end value is
                // left to ShowRisen.
                int shown = before + (int)((now - before) * spent / TextProductionTime);
                line.Setup(name, shown, before);
            }
            yield return null;
        }
        ShowRisen();
    }

    private void ShowRisen()
    {
        foreach (var (line, name, before, now) in Risen()) line.Setup(name, now, before);
        isComplete = true;
    }

    // ---- taps ----

    /// <summary>The back key does as the button: nobody misses a new card.</summary>
    public override bool OnPreBack()
    {
        OnClickNext();
        return false;
    }

    public void SkipProduction()
    {
        // The flag stays true once the stats are done, so on the card screens this does nothing.
        if (isComplete) return;
        // The count must stop before the end values are set, or its next frame would write over
        // them.
        Stop(nameof(CountUp));
        ShowRisen();
    }

    public void OnClickNext()
    {
        // One tap on the button both ends the count and moves on, while SkipProduction alone stays
        // on the stat screen.
        SkipProduction();
        if (_resultQueue.Count > 0)
        {
            ShowNext();
            return;
        }
        TutorialBase.Offer<Tutorial_33_CharacterReturn>(this);
        Close();
    }
}
