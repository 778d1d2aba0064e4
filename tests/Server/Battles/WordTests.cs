using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Server.Tests.Battles;

public class WordTests
{
    /// <summary>What the content checker lets through, a battle must know, and the other way round.</summary>
    [Fact]
    public void The_checkers_words_are_those_that_a_battle_understands()
    {
        Assert.Equal(Effects.ByWord.Keys.Order(), BattleWords.CardEffects.Keys.Union(BattleWords.MonsterEffects.Keys).Order());
        Assert.Empty(Snacks.Types.Except(BattleWords.Snacks.Keys));
    }
}
