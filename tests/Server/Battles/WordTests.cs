using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Server.Tests.Battles;

public class WordTests
{
    /// <summary>What the content checker lets through, a battle must know, and the other way round.</summary>
    [Fact]
    public void The_checkers_words_are_those_that_a_battle_understands()
    {
        var nobody = new Combatant(new Dictionary<BuffId, BuffInfo>(), []);
        var attacks = Enum.GetValues<EffectType>().Select(type => new SkillEffect { EffectType = type })
            .Where(effect => CardAttacks.Of(effect, default, new()) != null || CardAttacks.OfMonster(effect, nobody) != null).Select(effect => effect.EffectType);
        Assert.Equal(Effects.ByWord.Keys.Union(attacks).Order(), BattleWords.CardEffects.Keys.Union(BattleWords.MonsterEffects.Keys).Order());
        Assert.Empty(Snacks.Types.Except(BattleWords.Snacks.Keys));
    }

    /// <summary>With the game's own tables, which the test server has loaded.</summary>
    [Fact]
    public void Gems_help_while_their_piece_is_worn()
    {
        var player = new UserInfo
        {
            EquipmentSlotList = [new() { Type = EquipmentType.Weapon, EquipmentSeqId = 5 }],
            UserItemList = [Gem(1, "amber_1", on: 5), Gem(2, "amber_1", on: 5), Gem(3, "quartz_1", on: 6), Gem(4, "quartz_1", on: 0)],
        };

        var (type, targets) = Assert.Single(player.GetBattleOptions(DateTime.UtcNow));
        Assert.Equal((EquipmentOptionType.EOT_ATTACK_INCREASE_SPECIES, new KeyValuePair<string, int>("버섯", 16)), (type, Assert.Single(targets)));
    }

    private static UserItem Gem(long seq, string id, long on) =>
        new() { Seq = seq, ItemType = Define.ITEM_TYPE.ITEM_TYPE_GEM, ItemId = id, Count = 1, EquipmentIndex = on, Durability = -1 };
}
