/*
 * Adds test commands to the console's display, mostly as instance methods, which DevConsole finds
 * by their attribute and runs on the running display. A typical command checks its arguments and
 * the state of the game, then hands a request to Send and returns without waiting for the answer.
 * A failed check throws, and DevConsole shows the message as an error. An OK after a command
 * therefore means that the request was handed over, not that the server granted it. A few commands
 * work on the client alone, such as hidechapter, localpush and setcustomcard.
 */
using System.Globalization;

namespace Vantor.Client;

// Shortcuts for whoever tests the game.
// The server decides whether it allows them; what the client holds changes with its answers.
public sealed partial class UIConsoleDisplay
{
    /// <summary>
    /// Card ids gathered by setcustomcard for addcustomcard. They outlast a battle, and an id set
    /// twice is added twice.
    /// </summary>
    [NotCloned] private readonly List<string> _customAddCard = [];

    /// <summary>
    /// Puts "cheat/" before the path, so callers pass only the rest. Requests that belong under
    /// another path call NetworkManager themselves.
    /// </summary>
    private static void Send(string path, RequestHeader message) => NetworkManager.Instance.Request("cheat/" + path, message);

    /// <summary>Ends a command with these words when it can't be carried out now.</summary>
    private static void Need(bool condition, string otherwise)
    {
        // The exception leaves the whole command, so checks have to stand before the first Send;
        // what was sent earlier is not taken back.
        if (!condition) throw new InvalidOperationException(otherwise);
    }

    /// <summary>
    /// Gives the battle back, so that NeedFighter can go on with it; other callers use it only as a
    /// check.
    /// </summary>
    private static Battle2 NeedBattle(string otherwise = "can't access battle") =>
        Battle2._Instance ?? throw new InvalidOperationException(otherwise);

    /// <summary>
    /// A run may exist in or out of battle, so this asks for less than NeedBattle.
    /// </summary>
    private static void NeedRun() => Need(RunOrNone != null, "not exist ingameData");

    /// <summary>
    /// Reads the text as an enum value's description. An unknown word names the enum in the error,
    /// as in "check StageType - abc".
    /// </summary>
    private static T Keyword<T>(string text) where T : struct, Enum =>
        TypesUtil.FromDescription<T>(text) ?? throw new ArgumentException($"check {typeof(T).Name} - {text}");

    // ---- cards, mana, buffs: in a battle ----

    private static void NeedCard(string id) => Need(util.GetSkill(id) != null, "wrong skillCardId");

    /// <summary>
    /// The battle is checked before the card, so outside a battle even a wrong id gives the message
    /// about the battle.
    /// </summary>
    [Command("addcard", "스킬카드를 내손에 즉시 추가한다")]
    private void AddCard(string skillcardID, int grade = 1)
    {
        NeedBattle();
        NeedCard(skillcardID);
        Write("받을 스킬카드 ID : " + skillcardID);
        Send("add-card-draw", new CheatAddCardDraw { skillcardID = skillcardID, grade = grade });
    }

    [Command("adddeck", "스킬카드를 내덱에 즉시 추가한다")]
    private void AddDeck(string skillcardID)
    {
        NeedBattle();
        NeedCard(skillcardID);
        Write("받을 스킬카드 ID : " + skillcardID);
        Send("add-card-deck", new CheatAddCardDeck { skillcardID = skillcardID });
    }

    /// <summary>
    /// Sends nothing; the id is only remembered until addcustomcard.
    /// </summary>
    [Command("setcustomcard", "반복 추가할 카드를 설정한다")]
    private void SetCustomCard(string skillCardId)
    {
        NeedBattle();
        NeedCard(skillCardId);
        _customAddCard.Add(skillCardId);
    }

    [Command("addcustomcard", "설정한 스킬카드들을 내손에 즉시 추가한다")]
    private void AddCustomCard()
    {
        NeedBattle();
        // Goes through AddCard, so the ids are checked again and sent one by one in the order they
        // were set. An empty list sends nothing and still counts as success.
        foreach (var id in _customAddCard) AddCard(id, grade: 0);
    }

    /// <summary>
    /// A negative value takes mana away; the number goes out unchecked.
    /// </summary>
    [Command("addmana", "마나를 추가하거나 제거한다")]
    private void AddMana(int value)
    {
        NeedBattle();
        Send("add-mana", new CheatSetMana { Mana = value });
    }

    private static void NeedFighter(int index)
    {
        var battle = NeedBattle("not exist battle scene");
        // The range is checked before the list, so 5 gets the message about the range, while 2
        // with no such monster gets the one below.
        Need(index is >= 0 and <= 3, "0~3까지의 숫자를 입력하세요");

        // 0 is the player, who is not in the enemy list. Others are matched by their own _index,
        // not by their place in the list: with monsters 1 and 3 left, 3 is found and 2 is refused.
        bool isThere = index == 0 || battle._enemyList.Exists(monster => monster._index == index);
        Need(isThere, "해당 인덱스 플레이어가 존재하지 않음");
    }

    [Command("addhp", "해당 캐릭터 체력을 조절한다 (0 유저 1~3 몬스터, 바꿀 HP)")]
    private void AddHp(int index, int Hp)
    {
        NeedFighter(index);
        Send("add-hp", new CheatSetHp { Index = index, Hp = Hp });
    }

    /// <summary>
    /// The buff is typed by its description. Keyword runs while the message is being built, so an
    /// unknown buff ends the command before anything is sent.
    /// </summary>
    [Command("addbuff", "해당 캐릭터에 버프를 추가한다(0 유저 1~3 몬스터, 버프ID, 유지될 턴카운트, additionalValue, additionalValue2)")]
    private void AddBuff(int index, string buffId, int turnCount, string additionalValue = "", string additionalValue2 = "")
    {
        NeedFighter(index);
        Send("cheat-buff", new CheatBuff
        {
            Index = index,
            buffId = Keyword<BuffId>(buffId),
            turnCount = turnCount,
            additionalValue = additionalValue,
            additionalValue2 = additionalValue2,
        });
    }

    // ---- the run ----

    [Command("clearstage", "현재 스테이지를 즉시 클리어")]
    private void ClearStage()
    {
        NeedRun();
        Write("현재 스테이지를 클리어합니다!");
        // Both cases need a run, but the one outside a battle has a path without "cheat/" and so
        // can't go through Send.
        if (Player.State == Define.UserState.IsBattle) Send("clear-stage", new CheatClearStage());
        else NetworkManager.Instance.Request("outgame/clear-stage-out-game", new ClearStageOutgame());
    }

    /// <summary>
    /// Changes nothing and sends nothing: it returns the steps to take, which the console writes.
    /// Being static, it needs no running display.
    /// </summary>
    [Command("clearchapter", "챕터를 클리어 한다 lobby에서 사용 가능")]
    private static string ClearChapter(string chapterId)
    {
        Need(RunOrNone == null, "working situation - not ingame");
        return $"Chapter {chapterId} is cleared by its run: set out, then directboss, and clearstage in the boss's battle.";
    }

    [Command("directboss", "보스전까지 스테이지 클리어")]
    private void DirectBoss()
    {
        NeedRun();
        Write("보스전까지 스테이지 클리어");
        Send("direct-boss", new CheatDirectBoss());
    }

    [Command("changestage", "현재스테이지 수정")]
    private void ChangeStage(string stageType, string Id = "")
    {
        // Two checks with their own words, because a stage can be changed only during a run and
        // between battles.
        Need(Battle2._Instance == null, "not working in battle");
        Need(RunOrNone != null, "not working in lobby");
        Send("change-stage", new ChangetStage { StageType = Keyword<StageType>(stageType), Value = Id });
    }

    [Command("addbadge", "인게임 재화 추가")]
    private void AddBadge(int badge) => Send("add-badge", new CheatAddBadge { AddValue = badge });

    /// <summary>
    /// Unlike adddeck, this asks for no battle; only the card id is checked here.
    /// </summary>
    [Command("addcardout", "스킬카드를 내덱에 즉시 추가한다.(IngameInfo Deck에 추가. battle X)")]
    private void AddCardOut(string skillcardID)
    {
        NeedCard(skillcardID);
        Write("받을 스킬카드 ID : " + skillcardID);
        Send("cheat-addcard-outgame", new CheatAddCardOutGame { skillCardId = skillcardID });
    }

    [Command("addcook", "음식을 추가한다")]
    private void AddCook(string cookID)
    {
        Need(Table.Get<TableInstanceBuff>().GetData(cookID) != null, "not found buff id");
        Write("받을 요리 ID : " + cookID);
        Send("add-cook", new AddCook { instnaceBuffID = cookID });
    }

    /// <summary>
    /// Takes a row's place in the table, counted from 0, instead of its id.
    /// </summary>
    [Command("addcook2", "음식을 추가한다")]
    private void AddCook2(int index) => AddCook(Snack(index));

    [Command("addallcook", "음식을 추가한다")]
    private void AddAllCook(int index)
    {
        var rows = Table.Get<TableInstanceBuff>().GetRows();
        // Starts at the given row and sends one request per row: of 10 rows, index 7 sends rows 7,
        // 8 and 9. An index past the end sends none and raises no error.
        foreach (var row in rows.Skip(index)) Send("add-cook", new AddCook { instnaceBuffID = row.Id });
    }

    /// <summary>
    /// The index is a place in the table, as with addcook2, not a place among the foods the player
    /// holds.
    /// </summary>
    [Command("removecook", "음식을 제거한다")]
    private void RemoveCook(int index)
    {
        var snack = Snack(index);
        Write("받을 요리 ID : " + snack);
        Send("remove-cheat-cook", new RemoveCheatCook { instnaceBuffID = snack });
    }

    private static string Snack(int index)
    {
        // A negative index or one past the end gives null here, which becomes the command's own
        // error below.
        var row = Table.Get<TableInstanceBuff>().GetRows().ElementAtOrDefault(index);
        return row?.Id ?? throw new ArgumentException("not found buff id");
    }

    // ---- things and currencies ----

    private static void Add(Define.ITEM_TYPE type, string id, long count, int reinforced = 0, int transcended = 0)
    {
        // One request serves currencies and equipment alike. Only AddEquipment passes reinforced
        // and transcended; for other callers they stay 0.
        var item = new ItemForm
        {
            itemType = type,
            itemId = id,
            itemValue = count,
            ReinforceValue = reinforced,
            TranscendenceValue = transcended,
        };
        Send("add-item", new CheatAddItem { ItemForm = item });
    }

    /// <summary>
    /// This and the next three commands differ only in the item type. They send "0" as the id and
    /// don't check the amount.
    /// </summary>
    [Command("addgold", "골드 추가")]
    private void AddGold(long gold) => Add(Define.ITEM_TYPE.ITEM_TYPE_GOLD, "0", gold);

    [Command("addcash", "캐시 추가")]
    private void AddCash(long cash) => Add(Define.ITEM_TYPE.ITEM_TYPE_CASH, "0", cash);

    [Command("addpaidcash", "유료 캐시 추가")]
    private void AddPaidCash(long paidCash) => Add(Define.ITEM_TYPE.ITEM_TYPE_PAID_CASH, "0", paidCash);

    [Command("addexp", "유저 경험치 치트")]
    private void AddExp(long exp) => Add(Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, "0", exp);

    [Command("SetStamina", "스태미너 셋팅")]
    private void SetStamina(int stamina, int sec = 0)
    {
        // Zero is allowed, which empties the stamina; sec goes out as typed.
        Need(stamina >= 0, "0 보다 작음");
        Send("set-stamina", new CheatSetStamina { StaminaValue = stamina, Sec = sec });
    }

    /// <summary>
    /// Several ids may be joined by commas, and each piece starts at level 0 in both respects.
    /// </summary>
    [Command("addequip", "장비를 추가한다")]
    private void AddEquip(string equipmentID) =>
        AddEquipment(equipmentID, _ => (Reinforced: 0, Transcended: 0));

    /// <summary>
    /// Looks up the highest levels for each piece on its own, since the row names its settings. A
    /// piece without a reinforcement set gets 1, and one without a transcendence set gets 0.
    /// </summary>
    [Command("addfullequip", "장비를 추가한다")]
    private void AddFullEquip(string equipmentID) => AddEquipment(equipmentID, row =>
    {
        var levels = Table.Get<TableEquipmentReinforceLvSet>().GetReinforceLvSetting(row.ReinforceSettingNumber);
        var stars = Table.Get<TableTranscendenceLevelSetting>()
            .GetTranscendenceLevelSetting(row.TranscendenceSettingNumber);
        int highest = levels?.Max(level => level.EnchantLevel) ?? 1;
        int most = stars?.Max(star => star.TranscendenceLevel) ?? 0;
        return (highest, most);
    });

    /// <param name="ids">joined by commas</param>
    /// <param name="levels">how far each of them has come</param>
    private void AddEquipment(string ids, Func<EquipmentData, (int Reinforced, int Transcended)> levels)
    {
        // Blanks around the commas are trimmed, but a list typed with blanks needs quotes, or the
        // console splits it into several arguments.
        foreach (var id in ids.Split(',', StringSplitOptions.TrimEntries))
        {
            // Checked one at a time: if the second of three ids is unknown, the first has been
            // sent and the third is not tried.
            var row = Table.Get<TableEquipment>().GetData(id) ?? throw new ArgumentException("not exist equipment");
            Write("받을 장비 ID : " + id);
            var (reinforced, transcended) = levels(row);
            Add(Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, id, 1, reinforced, transcended);
        }
    }

    /// <summary>
    /// A single request whatever the count; which gems it brings is not decided here.
    /// </summary>
    [Command("addallgem", "장착 가능한 보석들을 추가한다")]
    private void AddAllGem(int count = 1) => Send("add-all-gem", new CheatAddAllGem { Count = count });

    [Command("addallscroll", "강화 초월 스크롤들을 추가한다")]
    private void AddAllScroll(int count = 1) => Send("add-all-scroll", new CheatAddAllScroll { Count = count });

    [Command("additem", "아이템을을 추가한다")]
    private void AddItem(string itemType, string id, long count)
    {
        // The type may be typed as a number or as its description, the two forms that itemlist
        // prints.
        bool isNumber = int.TryParse(itemType, CultureInfo.InvariantCulture, out int number);
        var type = isNumber ? (Define.ITEM_TYPE)number : TypesUtil.FromDescription<Define.ITEM_TYPE>(itemType);
        // Covers both ways to fail: an unknown description gives null, and a number such as -1 is
        // cast without complaint, so only IsDefined can tell whether it names a type.
        if (type is not { } known || !Enum.IsDefined(known))
        {
            // Listed before the throw, so that the possible types stand above the error in the
            // console.
            ItemList();
            throw new ArgumentException("Check Type - Possible Type Names...");
        }

        // Only these three types have their id looked up in a table; for the others an id passes
        // unchecked.
        bool exists = known switch
        {
            Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT => Table.Get<TableEquipment>().GetData(id) != null,
            Define.ITEM_TYPE.ITEM_TYPE_GEM => Table.Get<TableEquipmentGem>().GetData(id) != null,
            Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX => Table.Get<TableRandomboxSetting>().GetData(id) != null,
            _ => true,
        };
        Need(exists, "not found - " + id);
        Add(known, id, count);
    }

    [Command("itemlist", "모든 아이템 타입 보기")]
    private void ItemList()
    {
        foreach (var type in Enum.GetValues<Define.ITEM_TYPE>())
        {
            // Types with no description or an empty one are left out.
            if (EnumUtil.GetDescription(type) is { Length: > 0 } name) Write($"num - desc : {(int)type} - {name}");
        }
    }

    // ---- the player ----

    [Command("addcharacter", "캐릭터 추가")]
    private void AddCharacter(int characterId) =>
        Send("add-character", new CheatAddCharacter { CharacterId = characterId });

    [Command("charlevel", "캐릭터 레벨 세팅")]
    private void CharLevel(int charId, int level) =>
        Send("cheat-character-levelset", new CheatCharacterLevelSet { characterId = charId, levelValue = level });

    [Command("battlepasslevel", "배틀패스 레벨 세팅")]
    private void BattlePassLevel(int level, int exp) =>
        Send("cheat-battlepass-levelset", new CheatBattlePassLevelSet { levelValue = level, expValue = exp });

    [Command("resetchapter", "챕터 클리어 정보 리셋")]
    private void ResetChapter(int chapterId) =>
        Send("cheat-reset-singlechapter", new CheatResetSingleChapter { chapterID = chapterId });

    /// <summary>
    /// The id is part of the path, so it is escaped: a slash in it becomes %2F and doesn't start a
    /// new segment.
    /// </summary>
    [Command("mission-clear", "미션 클리어")]
    private void MissionClear(string missionId) =>
        Send("mission/clear/" + Uri.EscapeDataString(missionId), new CheatMissionClear());

    /// <summary>
    /// Takes the numbers as one text joined by commas, the form that clearalltutorial builds.
    /// </summary>
    [Command("cleartutorial", "튜토리얼 클리어 치트키")]
    private void ClearTutorial(string clearList) =>
        Send("cheat-clear-tutorial", new CheatClearTutorial { clearTutorial = clearList.Trim() });

    /// <summary>
    /// Builds "1,2,3" and so on up to 33. The end is fixed here, so a tutorial with a higher number
    /// is not covered until it is changed.
    /// </summary>
    [Command("clearalltutorial", "튜토리얼 모두 클리어 치트키")]
    private void ClearAllTutorial() => ClearTutorial(string.Join(',', Enumerable.Range(1, 33)));

    [Command("alltutoreset", "튜토리얼 모두 초기화")]
    private void AllTutoReset() => Send("cheat-tuto-reset", new CheatAllTutoReset());

    /// <summary>
    /// A switch on the client alone: calling it a second time brings back the first state.
    /// </summary>
    [Command("hidechapter", "챕터 숨기기/보이기")]
    private void HideChapter() => Data.isHideCheat = !Data.isHideCheat;

    [Command("logout")]
    private void Logout()
    {
        // Signs out before the restart begins, so the scenes don't load again with the old
        // session. The restart is not awaited.
        Auth.Instance.Logout();
        _ = UISceneLoader.Restart();   // nothing could be asked for any more
    }

    // ---- the race ----

    [Command("multiclear", "멀티게임 초기화")]
    private void MultiClear() => Send("cheat-multi-clear", new CheatMultiClear());

    [Command("multigrade", "멀티게임 등급, 포인트 입력")]
    private void MultiGrade(int grade, int point) =>
        Send("cheat-multi-grade", new CheatMultiGrade { gradeValue = grade, pointValue = point });

    /// <summary>
    /// The name has to be typed with its capitals, as lookup is exact; the same goes for addLp.
    /// </summary>
    [Command("clearRankMission", "승급미션 클리어")]
    private void ClearRankMission() => Send("ranking-mission-clear", new CheatRankingMissionClear());

    [Command("addLp", "LP 포인트")]
    private void AddLp(int value) => Send("ranking-add-lp", new CheatRankingAddLP { AddValue = value });

    // ---- videos, reminders, answers ----

    [Command("reward-ad", "보상형 광고")]
    private void RewardAd(string adId) =>
        NetworkManager.Instance.Request("ad/start/" + Uri.EscapeDataString(adId), new CheatAdReward());

    /// <summary>
    /// Sends no request of its own. What the video reports is logged, and the console shows those
    /// log lines because DevConsole listens to the log.
    /// </summary>
    [Command("showad", "보상형 광고")]
    private void ShowAd() => AD.ShowProcess(
        () => Log.Info("Callback Loaded"),
        () => Log.Info("Callback Closed"),
        () => Log.Info("Reward"),
        () => Log.Warning("no video"));

    [Command("localpush", "로컬푸시 발송")]
    private void LocalPush(string pushid, int time)
    {
        // Counts seconds from the game's clock and passes local time: 60 means a minute from now.
        var when = World.Clock.UtcNow.ToLocalTime().AddSeconds(time);
        NotificationManager.Instance.AddPush(Keyword<LocalPushType>(pushid), when);
    }

    /// <summary>
    /// Returns at once, so the OK appears before the answer does; promiseb sends the same request
    /// but reads the answer as another type.
    /// </summary>
    [Command("promisea")]
    private void PromiseA() => _ = Promise<LocalResponse.TestA>(answer => answer.Value);

    [Command("promiseb")]
    private void PromiseB() => _ = Promise<LocalResponse.TestB>(answer => answer.Value);

    private static async Task Promise<T>(Func<T, int> value) where T : ResponseHeader
    {
        try
        {
            // A null answer is turned into the exception that a failed request raises, so both end
            // in the one catch below. It has to be caught here, because the callers drop the task.
            var answer = await NetworkManager.Instance.RequestPromise<T>("test/promise", new TestA())
                ?? throw new RequestFailedException("no such answer");
            Log.Info($"Promise {typeof(T).Name} Then: {answer.ResultCode} Value:{value(answer)}");
        }
        catch (RequestFailedException e) { Log.Error($"Promise {typeof(T).Name}: {e.Message}"); }
    }
}
