/*
 * Runs the server's Battle and the client's BattleFacts side by side in one process. Fight drives
 * both: the server acts first, its events go through Take into the facts, and Compare sets the two
 * states against each other. ComparePlays and CompareAnnounced check forecasts on copies of the
 * state, so the real battle does not move. Differences are gathered by Same and asserted at the
 * end. The seed feeds both the dice and the battle, so the seed in a message leads back to the
 * same fight.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Run;
using Vantor.Tests;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client.Tests;

/// <summary>Battles of all chapters, played by lot: after each answer the client knows of the battle what the server does,
/// and foretells what the server then makes come true.</summary>
[Collection("Tables")]
public sealed class BattleMirrorTests
{
    private readonly BattleBook _book;
    private readonly List<string> _different = [];
    /// <summary>
    /// Tell sets this label; what is compared between two calls of Tell carries the earlier one.
    /// </summary>
    private string _where = "";

    public BattleMirrorTests()
    {
        Table.TABLE_PATH = Path.Combine(BuiltContent.Folder(""), "tables");
        Table.LoadAll().Wait();
        _book = BattleBook.FromTables();
    }

    /// <summary>
    /// Uses Equals, which for lists would compare references; callers therefore turn lists into
    /// strings or tuples first. The client's value comes first, the server's second, as the message
    /// reads.
    /// </summary>
    private void Same<T>(string what, T known, T real)
    {
        if (!Equals(known, real)) _different.Add($"{_where}: {what} is {known}, not {real}");
    }

    [Fact]
    public void The_client_follows_each_battle_and_foretells_it()
    {
        var chapters = Table.Get<TableChapterCommon>().GetRows();
        var heroes = Table.Get<TableCharacterData>().GetRows();
        int longest = 0, turns = 0;
        // The limit of 20 is checked between battles, so one battle may go beyond it; the message
        // is cut to 20 again.
        for (int seed = 1; seed <= 300 && _different.Count < 20; seed++)
        {
            // The remainder walks through chapters and heroes in turn, so each row gets its
            // battles as long as there are no more than 300 of them.
            var battle = Fight(seed, chapters[seed % chapters.Count], heroes[seed % heroes.Count]);
            longest = Math.Max(longest, battle.CardsPlayed);
            turns += battle.Turn;
        }
        Assert.True(_different.Count == 0, string.Join('\n', _different.Take(20)));
        // Guards against an empty success: battles that ended at once would show no differences
        // either.
        Assert.True(longest > 40 && turns > 300, $"{turns} turns, at most {longest} cards in a battle");
    }

    /// <summary>Deck, snacks and monsters as the dice have them.</summary>
    private Battle Start(int seed, ChapterCommonInfoData chapter, CharacterData hero, Dice dice)
    {
        var grown = new UserCharacter { Id = hero.Id, Level = dice.Between(1, 20) };
        var own = grown.GetDeckList();
        var cards = Table.Get<TableSkill>().GetRows()
            .FindAll(card => card.CharacterId <= 0 || own.Exists(entry => entry.CardId == card.Id));
        // Drawn with repeats, so a card may be in the deck several times; the instance id, counted
        // from 1, tells them apart.
        var found = Enumerable.Range(0, 12).Select(_ => dice.Pick(cards).Id);
        string[] deck = [.. hero.DeckList.Split(',', StringSplitOptions.TrimEntries), .. found];

        var monsters = Table.Get<TableMonster>().GetRows();
        var snacks = Table.Get<TableInstanceBuff>().GetRows();
        // The number is drawn here, but the snacks themselves only when the list below is filled,
        // after attack, defence and monsters. The order of draws decides what a seed gives, and
        // going through this sequence twice would draw other snacks.
        var eaten = Enumerable.Range(0, dice.Next(5)).Select(_ => dice.Pick(snacks)).DistinctBy(snack => snack.InstanceBuffType);
        var options = DslUtil.ParseYamlChapterOptionInfo(chapter.ChapterOptionInfo);
        return Battle.Start(new()
        {
            Seed = (ulong)seed,
            ChapterId = chapter.Id,
            Hp = 700,
            MaxHp = 800,
            Attack = dice.Next(40),
            Defence = dice.Next(40),
            Badges = 40,
            Stage = new()
            {
                Type = (StageType)dice.Between(1, 3),
                Monsters = Enumerable.Range(1, dice.Between(1, 3)).ToDictionary(place => place, _ => dice.Pick(monsters).Id),
            },
            Deck = [.. deck.Select((id, i) => RunState.NewCard(id, grown, i + 1))],
            Snacks = [.. eaten.Select((snack, i) => new UserInstanceBuffInfo { index = i, InstanceBuffId = snack.Id })],
            MonsterHpPercent = options.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterHP),
            MonsterAttackPercent = options.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterAttack),
        }, _book);
    }

    private BattleState Fight(int seed, ChapterCommonInfoData chapter, CharacterData hero)
    {
        var dice = new Dice { Seed = (ulong)seed };
        var battle = Start(seed, chapter, hero, dice);
        var options = DslUtil.ParseYamlChapterOptionInfo(chapter.ChapterOptionInfo);
        // Held for the whole fight and read after each step, so it relies on the battle changing
        // this object in place.
        var state = battle.State;
        var run = new InGameInfo { UserDeckList = state.Setup.Deck, ChapterOptionInfo = options };
        var facts = Begin(battle, run);

        // The events are made before this is called, so the state is already the later one and the
        // facts must catch up. A finished battle is not compared.
        void Tell(string what, List<ResponseHeader> events)
        {
            _where = $"battle {seed} in chapter {chapter.Id}, turn {state.Turn}, {what}";
            foreach (var e in events) Take(facts, run, e, state);
            if (state.IsOver) return;
            Compare(facts, run, state);

            _where += ", after a restart";
            // A second client is built from what the server tells on reconnecting and must reach
            // the same knowledge. It has its own run, because Take writes badges into it.
            var again = new InGameInfo { UserDeckList = state.Setup.Deck, ChapterOptionInfo = options };
            var restarted = Begin(battle, again);
            foreach (var e in battle.ReconnectBattle()) Take(restarted, again, e, state);
            Compare(restarted, again, state);
        }

        // The bound ends battles that neither side wins.
        while (!state.IsOver && state.Turn < 12)
        {
            Tell("its beginning", battle.GiveTurn());
            while (!state.IsOver)
            {
                // Open choices are settled first, since they change the hand whose plays are
                // compared next.
                Choose(Tell, battle, dice);
                var moves = ComparePlays(facts, battle);
                // Now and then the turn ends with playable cards left, so that cards held over are
                // covered as well.
                if (moves.Count == 0 || dice.Next(12) == 0) break;

                var (card, target) = dice.Pick(moves);
                if (card.Choice is { } choice)
                {
                    // The card cannot be given up for itself. The choice is sent ahead of the
                    // card, and the comparison waits until the card is played.
                    var others = state.Hand.Where(held => held.InstanceId != card.Id).Select(held => held.InstanceId);
                    int[] chosen = [.. others.Take(dice.Between(choice.Min, choice.Max))];
                    foreach (var e in battle.DiscardSelectCard(chosen, card.Id)) Take(facts, run, e, state);
                }
                card.Target = target;
                // Sometimes the card is first aimed at place 4, which the server must refuse with
                // exactly one cancellation. After TakeBack, the Tell without events checks that
                // the forecast left no trace; then the card is played in earnest.
                if (target != null && dice.Next(9) == 0)
                {
                    facts.Play(card);
                    var refusal = battle.UseSkillCard(card.Id, 4).OfType<Answer.CancelUseSkillCard>().Single();
                    facts.TakeBack(card, refusal.HandCardList);
                    Tell(card.Row.Id + " at nobody", []);
                }

                // The client forecasts mana and pile before it hears the answer. These checks must
                // stand before Tell, which would overwrite the forecast with the server's values.
                var pile = facts.Play(card);
                var answers = battle.UseSkillCard(card.Id, target?.Pivot ?? 0);
                var used = answers.OfType<Answer.UseSkillCard>().Single();
                Same($"the mana after {card.Row.Id}", facts.Mana, used.mana);
                Same($"that {card.Row.Id} vanishes", pile == CardPile.Vanish, used.isVanish);
                Same($"that {card.Row.Id} lies with the vanished", facts.Vanished.Contains(card.Info), used.isVanish);
                // Here the client is held against itself: the pile that Play returns must be the
                // one where the card lies.
                Same($"that {card.Row.Id} lies with the used", facts.Grave.Contains(card.Info), pile == CardPile.Grave);
                Tell(card.Row.Id, answers);
            }
            if (state.IsOver) break;
            // Must come before the turn's end, while the announced plans are still to be carried
            // out.
            CompareAnnounced(facts, state);
            Tell("its end", battle.TurnEnd());
        }
        return state;
    }

    private BattleFacts Begin(Battle battle, InGameInfo run)
    {
        var told = battle.GetBattleData();
        // The badges are kept in the run, not in the facts, so they are copied over before the
        // facts are built.
        run.IngameBadge = told.MyPlayerInfo._IngameBadge;
        var facts = new BattleFacts(told, run, _book.Numbers);
        foreach (var monster in told.EnemyPlayerInfo) facts.Join(monster);
        // Compared before any further event is taken, so that a later one cannot cover a pile that
        // was told wrongly.
        ComparePiles(facts, battle.State);
        return facts;
    }

    /// <summary>The choices that monsters and cards leave open.</summary>
    private static void Choose(Action<string, List<ResponseHeader>> tell, Battle battle, Dice dice)
    {
        var state = battle.State;
        if (state.Discard.Max > 0)
        {
            int count = dice.Between(state.Discard.Min, state.Discard.Max);
            // Minus one stands where a card's id goes when cards are given up for that card's own
            // choice.
            tell("a discard", battle.DiscardSelectCard(Some(count, state.Hand), -1));
        }
        if (state.Enchant.Max > 0)
        {
            // Only cards that have a better form may be picked; if fewer fit than are allowed,
            // fewer are sent.
            var fitting = state.Hand.FindAll(card => battle.Book.Card(card)!.Row.EnchantID.Length > 0);
            tell("a better card", battle.EnchantSelectCard(Some(state.Enchant.Max, fitting)));
        }

        int[] Some(int count, List<Skill_UserInfo> cards)
        {
            // Shuffles a copy, as the list may be the battle's own hand.
            var mixed = cards.ToList();
            dice.Shuffle(mixed);
            return [.. mixed.Take(count).Select(card => card.InstanceId)];
        }
    }

    /// <summary>As the battle's page hands the events on.</summary>
    private void Take(BattleFacts facts, InGameInfo run, ResponseHeader answer, BattleState state)
    {
        static string Ids(IEnumerable<CardFacts> cards) => string.Join(' ', cards.Select(card => card.Id).Order());
        // Events without a case are passed over, as are buffs, plans and flights of fighters the
        // facts do not know.
        switch (answer)
        {
            case Answer.GiveTurn e: facts.Take(e); break;
            case Answer.TurnEnd e: facts.Take(e); break;
            case Answer.ReconnectBattle e: facts.Take(e); break;
            case Answer.SetMana e: facts.Take(e); break;
            case Answer.GetSkillCondition e:
                // Take changes the hand, so the old one is copied first. What Take reports as gone
                // and drawn must match the real difference between the two.
                var held = facts.Hand.ToList();
                var (gone, drawn, _) = facts.Take(e);
                Same("what leaves the hand", Ids(gone), Ids(held.Except(facts.Hand)));
                Same("what comes into the hand", Ids(drawn), Ids(facts.Hand.Except(held)));
                break;
            case Answer.UseSkillCard e: facts.Take(e); run.SetIngameBadge(e.IngameBadge); break;
            case Answer.ChangeBadge e: run.SetIngameBadge(e.TotalIngameBadge); break;
            case Answer.AddCardDeck e: facts.Take(e); break;
            case Answer.AddCardGrave e: facts.Take(e); break;
            case Answer.DiscardSelectCard e:
                var pile = facts.Take(e);
                foreach (int id in e.SelectDiscardIndex)
                {
                    // All cards of one event share the pile that Take returns; each is looked up
                    // in the server's piles by its id.
                    Same($"where {id} goes for {e.UseSkillId}", pile, PileOf(state, id));
                    Same($"that {id} is still held", facts.Hand.Exists(card => card.Id == id), false);
                }
                break;
            case Answer.HandCardChange e: foreach (var card in e.ChangeCards) facts.Card(card.skillUserInfo); break;
            case Answer.EnchantSelectCard e: foreach (var card in e.EnchantResultCardIds) facts.Card(card); break;
            case Answer.ChangeHP e: facts.Take(e); break;
            case Answer.RefreshBuff e: facts.Fighter(e.targetPlayer._Index)?.Take(e); break;
            case Answer.NoticeEnemyBehaviour e: facts.Fighter(e.targetIndex)?.Take(e); break;
            case Answer.NoticeInstanceBuffActive e: facts.Take(e); break;
            case Answer.ReplaceMonster e: foreach (var monster in e.MonsterSetMap.Values) facts.Join(monster); break;
            case Answer.MusterMonster e: facts.Join(e.musterMonster); break;
            case Answer.RunAwayMonster e when facts.Fighter(e.runAwayIndex) is { } runner: facts.Leave(runner); break;
        }
    }

    private static CardPile PileOf(BattleState state, int id)
    {
        // A card in neither pile counts as Nowhere.
        if (state.Grave.Exists(card => card.InstanceId == id)) return CardPile.Grave;
        return state.Vanished.Exists(card => card.InstanceId == id) ? CardPile.Vanish : CardPile.Nowhere;
    }

    private void Compare(BattleFacts facts, InGameInfo run, BattleState state)
    {
        bool isPlayersTurn = state.Phase == BattlePhase.PlayerTurn;
        Same("the turn", facts.Turn, state.Turn);
        Same("that it is the player's turn", facts.Phase == Battle2.BattleState.PLAYER_TURN, isPlayersTurn);
        Same("the mana", facts.Mana, state.Energy);
        Same("the badges", run.IngameBadge, state.Badges);

        Same(
            "who stands",
            Numbers(facts.Monsters.Select(monster => monster.Index)),
            Numbers(state.Monsters.Select(monster => monster.Index)));
        foreach (var who in state.Everyone)
        {
            // A missing monster has already shown in the comparison of who stands, so it is
            // skipped here.
            if (facts.Fighter(who.Index) is not { } known) continue;
            Same(
                $"fighter {who.Index}",
                (known.MonsterId, known.Hp, known.MaxHp, known.Shield),
                (who.MonsterId, who.Hp, who.MaxHp, who.Shield));
            Same($"what fighter {who.Index} carries", Buffs(known.Buffs.Values), Buffs(who.Buffs.Values));
        }
        Same("the hero's attack", facts.Hero.Attack, state.Setup.Attack);
        Same("the hero's defence", facts.Hero.Defence, state.Setup.Defence);
        Same("what the hero has lost", facts.Hero.HpLost, state.Player.HpLost);
        Same("the snacks", Snacks(facts.Hero.Snacks), Snacks(state.Snacks));

        if (isPlayersTurn)
        {
            Same("the cards of this turn", facts.CardsThisTurn, state.CardsThisTurn);
            Same("the defence cards played", facts.DefenceCardsPlayed, state.DefenceCardsPlayed);
        }
        Same("the hand", Cards(facts.Hand.Select(card => card.Info)), Cards(state.Hand));
        foreach (var card in facts.Hand)
        {
            var real = _book.Card(card.Info)!;
            // A card without detail gives null, which equals no count and so is noted instead of
            // throwing.
            Same($"what {card.Id} does", (card.Row, card.Detail?.Effects.Count), (real.Row, real.Detail.Effects.Count));
        }
        ComparePiles(facts, state);

        // Counts only signs of a plan; others, such as the one for a stun, are not IntentionData.
        int signs = facts.Monsters.Sum(monster => monster.Intentions.OfType<IntentionData>().Count());
        if (state.Phase == BattlePhase.WaitGiveTurn) Same("the number of signs over those that have acted", signs, 0);
    }

    private static string Numbers(IEnumerable<int> numbers) => string.Join(' ', numbers.Order());
    /// <summary>
    /// Not sorted, unlike the helpers around it, so the order of the snacks counts too.
    /// </summary>
    private static string Snacks(IEnumerable<UserInstanceBuffInfo> snacks) =>
        string.Join(' ', snacks.Select(snack => snack.InstanceBuffId + snack.Count));

    private static string Buffs(IEnumerable<BuffInfo> buffs) => string.Join(' ', buffs
        .OrderBy(buff => buff.BuffId)
        .Select(buff => $"{buff.BuffId}{buff.TurnCount}{buff.AdditionalValue}"));

    /// <summary>
    /// Sorted by instance id, so two piles with the same cards in another order are equal. A card
    /// begins like "3:lamp_poke1 1": instance 3, grade 1, cost 1.
    /// </summary>
    private static string Cards(IEnumerable<Skill_UserInfo> cards) => string.Join(' ', cards
        .OrderBy(card => card.InstanceId)
        .Select(card => $"{card.InstanceId}:{card.SkillId}{card.Grade} {card.Cost} {card.C_AtkValue} {card.Stack} {card.Durability}"));

    private void ComparePiles(BattleFacts facts, BattleState state)
    {
        Same("the draw pile", Cards(facts.Deck), Cards(state.Deck));
        Same("the used pile", Cards(facts.Grave), Cards(state.Grave));
        Same("the vanished pile", Cards(facts.Vanished), Cards(state.Vanished));

        // The client's draw pile has to lie in the order of instance ids, whatever the server's
        // order is.
        var order = facts.Deck.Select(card => card.InstanceId);
        Same("the order of the draw pile, which must not tell what is drawn next,", string.Join(' ', order), Numbers(order));
    }

    /// <summary>What may be played here may be played there, and hits as it says. Gives what may be played.</summary>
    private List<(CardFacts Card, FighterFacts? Target)> ComparePlays(BattleFacts facts, Battle battle)
    {
        List<(CardFacts, FighterFacts?)> moves = [];
        foreach (var card in facts.Hand)
        {
            // A card without a target gets a single null, so that it is tried once; one that needs
            // a target is tried on each monster.
            List<FighterFacts?> targets = card.NeedsTarget ? [.. facts.Monsters] : [null];
            foreach (var target in targets)
            {
                if (ComparePlay(facts, battle, card, target)) moves.Add((card, target));
            }
        }
        return moves;
    }

    private bool ComparePlay(BattleFacts facts, Battle battle, CardFacts card, FighterFacts? target)
    {
        // A new copy for each card and target, so that no trial changes the battle or the next
        // trial.
        var then = new Battle(battle.State.Copy(), _book);
        // Marks the choice as made, to match isChosen on the client's side.
        if (card.Choice != null) then.State.Chosen.Add(card.Id);
        var events = then.UseSkillCard(card.Id, target?.Pivot ?? 0);
        bool isPlayed = !events.OfType<Answer.CancelUseSkillCard>().Any();
        var reason = facts.WhyNot(card, target, isChosen: true);
        Same($"{card.Row.Id} can be played ({reason})", reason == null, isPlayed);
        if (!isPlayed) return false;

        if (target != null && card.IsAttack && facts.Foretell(card, target) is { IsUncertain: false } foretold)
        {
            var hits = events.OfType<Answer.ChangeHP>().Where(hit => hit.targetIndex == target.Index);
            // Subtracting adds up what the shield took and what the HP lost, as a loss is a
            // negative damage: 3 on the shield and -5 make 8.
            Same($"{card.Row.Id} at {target.Index}", foretold.Total, hits.Sum(hit => hit.defenceDamage - hit.damage));
        }
        // With its choice taken as made the card passed, but it is offered as a move only if the
        // choice itself can be made too.
        return card.Choice == null || facts.WhyNot(card, target) == null;
    }

    /// <summary>Each monster alone, so that nothing which the others do first counts in.</summary>
    private void CompareAnnounced(BattleFacts facts, BattleState state)
    {
        // A dizzy monster shows so in place of its plan. Poison may fell one before it acts, or make another of it.
        foreach (var monster in facts.Monsters.Where(monster => !monster.Has(BuffId.Stun) && !monster.Has(BuffId.Poison)))
        {
            var then = new Battle(state.Copy(), _book);
            then.State.Monsters.RemoveAll(other => other.Index != monster.Index);

            var signs = string.Join(' ', IntentionData.Ids(then.Announced(then.State.Monsters[0])?.Intention).Where(id => id.Length > 0));
            var shown = string.Join(' ', monster.Intentions.OfType<IntentionData>().Select(sign => sign.Id));
            // An empty announcement leaves the earlier signs standing, so there is nothing to
            // compare them with.
            if (signs.Length > 0) Same($"what {monster.MonsterId} announces", shown, signs);

            var (hit, count) = facts.Announced(monster);
            // No hit means no blows, while a hit with count 0 is still one: 6 with 0 gives "6", 6
            // with 3 gives "6 6 6".
            var told = Enumerable.Repeat(hit, hit == 0 ? 0 : Math.Max(1, count));
            // Ends the turn on the copy and keeps what this monster did to the hero, who has index
            // 0. Blows of nothing are dropped, as the forecast lists none; the order of the rest
            // counts.
            var felt = then.TurnEnd().OfType<Answer.ChangeHP>()
                .Where(e => e.targetIndex == 0 && e.triggerPlayerIndex == monster.Index)
                .Select(e => e.defenceDamage - e.damage)
                .Where(damage => damage > 0);
            Same($"the blow of {monster.MonsterId}", string.Join(' ', told), string.Join(' ', felt));
        }
    }
}
