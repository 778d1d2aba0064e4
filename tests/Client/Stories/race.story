# A race from the arena's door to the league.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 30000}}
wait MultiModeNewSeasonPopup
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | Join a league
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 0/1 | Go
    + LobbyRoom: <prop_craft> | Crafting
    + LobbyRoom: <prop_gift> | Daily Gift
    + Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
server POST cheat/cheat-multi-grade {"gradeValue": 2}
tap OK
    - MultiModeNewSeasonPopup
tap OnClickRoom(12)
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + MultiModeRoot: <Arena_Hall> | Lantern Race | <prop_hourglass> | 16d 11h 59min | <prop_gift> | Season gifts | Race grade 2 | <star_off> | <star_off> | <star_off> | <Chapter_Forest> | <medallion> | <icon_help> | Whispering Woods | Rewards for this grade | This season's snack | <snack_season_broth> | Season Broth | <prop_trophy> | No league yet this season. Your first race will put you in one. | Standings | Stats | LV 1 | 0/100 | <bar 0.00>
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + ItemSlot: <item_gold> | 100~200
    + SeasonLevelStatSlot: <icon_attack> | Attack | 22
    + SeasonLevelStatSlot: <icon_defence> | Defence | 19
    + SeasonLevelStatSlot: <icon_health> | Health | 20
    + SeasonLevelStatSlot: <icon_luck> | Luck | 21
      Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 -> Lantern Race; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap Door1
  wait MultiPlayRankList
    + MultiModeDoor: <race_gate> | <gate_swirl> | <gate_light> | ON AIR | <prop_hourglass> | 00:20
    + ChapterStageStart: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <Chapter_Forest_Start> | Whispering Woods | <Chapter_Forest_00> | <Chapter_Forest_01> | Everybody runs the same road. The first lamp lit wins. | Gain 1 Power for every 8 cards you play. | It's a long way. Take this with you! | <bubble_tail> | Step outside
    + SnackInfo: <snack_grapes>
    + InstanceBuffNameController: <star> | Bunch of Grapes
    + Hud_Battle: <prop_heart> | 80/80 | <prop_badge> | 30 | Stage 1 | <prop_hourglass> | 00:20 | Whispering Woods | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <tile_season> | <snack_season_broth> | <star>
    + InstanceBuffItem_Hud: <snack_grapes>
    - MultiModeDoor, Hud_Lobby
tap ChapterStageStart.OnClickNext
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Wisp_Lv01> | <Wisp_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_Event> | Encounter | Stage 2
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 3
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | <Icon_Stage_Question> | ? | Stage 4
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_EliteBattle> | <Icon_Stage_Question> | ? | Stage 5
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 6
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 7
    + SingleModeStageItem: <lamp_dark> | <PotTurtle_Lv02> | <medallion> | <Icon_Stage_EliteBattle> | Pot Turtle | Stage 8
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 9
    + SingleModeStageItem: <lamp_dark> | <GrandUsher_Lv03> | <LadyBrine_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 10
    + AlertBoss: <medallion> | <LadyBrine_Lv03_Thumbnail> | <arrow_right>
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Stray Wisp | <tile_legend> | <prop_badge> | 22 | <Icon_CardDeck> | 1 | Enter
    - ChapterStageStart, SnackInfo, InstanceBuffNameController
server POST cheat/direct-boss {}
restart
      SingleModeStageItem: <lamp_dark> | <GrandUsher_Lv03> | <LadyBrine_Lv03> -> <lamp_pool> | <lamp_lit>; <Icon_Stage_Boss> | Boss | Stage 10 -> <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 3
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 4
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_EliteBattle> | <check> | Elite | Stage 5
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 6
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 7
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_EliteBattle> | <check> | Elite | Stage 8
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <Icon_Stage_Shelter> | <check> | Camp | Stage 9
      SingleModeStageItem: <Wisp_Lv01> | <Wisp_Lv01> -> <GrandUsher_Lv03> | <LadyBrine_Lv03>; <Icon_Stage_GeneralBattle> | Battle | Stage 1 -> <Icon_Stage_Boss> | Boss | Stage 10
    + StageCard: <tile_secondary> | <Icon_Stage_Boss> | Boss | The Grand Usher, Lady Brine | <tile_legend> | <prop_trophy> | Enter
      Hud_Battle: Stage 1 -> Stage 10
    - Lobby_Root, GuideMissionLobbyItem, 2 LobbyRoom, MultiModeRoot, 3 MultiModeDoor, ItemSlot, 4 SeasonLevelStatSlot, 8 SingleModeStageItem, AlertBoss, StageCard
wait ChapterView
tap ChapterView.OnClickEnter
    + Ingame_Root: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 80/80
    + PlayerInfo: 136/136 | <intent_defence> | <방어> | <버프>
    + PlayerInfo: 212/212 | <intent_ailment> | <디버프>
    + IcoBuff: <buff_split_arrows> | 50
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 12 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 8 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 9 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 12 damage. | <gem_normal> | <orb_mana> | 1
    - ChapterView, Road, 10 SingleModeStageItem, StageCard
server POST cheat/clear-stage {}
restart
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | <League_6>
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | Take
    + LobbyRoom: <prop_craft> | Crafting
    + LobbyRoom: <prop_gift> | Daily Gift
    + Hud_Lobby: 28 | Lampling1 | <bar 0.21> | 630 | /2,952 | <prop_stamina> | 55 | /60 | until 12-15 12:05 | <prop_coin> | 700 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.84> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + DungeonClearPopup: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | Through the night! | Whispering Woods | Race grade 2 | Final place 1 of 9 | <icon_camera> | <prop_diamond> | +50 | Claim | Bonus
    + RunScore: Your run | Total | New record | <item_gold> | 200 | <item_user_exp> | 60 | <item_season_exp> | 30
    + ScoreLine: Stages passed | 10 | +100
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: Snacks | 2 | +10
    + ScoreLine: HP left | 80 | +80
    + ScoreLine: Badges left | 72 | +72
    + TextLerpValue: 322
    - Ingame_Root, 3 PlayerInfo, IcoBuff, CardDownButton, 5 SkillCardInfo, 5 CardFace, Hud_Battle, 2 InstanceBuffItem_Hud
wait DungeonClearPopup
tap OnClickExitDungeon
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | <item_gold> | 100 | A short video opens it. | Leave it | <icon_ad> | Open
tap BattleClearADBonusRewardPopup.OnClickClose
    + MultiModeRoomEscapeStepUpResultPopup: Final places | Final place 1 of 9: 1 star won, 36 league points | <SeasonMark_202612> | <icon_help> | Race grade 2 | <star_off> | <star> | <star_off> | <star_off> | You beat the boss and are among the first 5. That wins a star! | <League_6> | League rank | 18 | The others are still running. How far they will get is already counted. | OK
    + StageRacerItem: <prop_medal_1> | <C_Pim_Dusk_Thumbnail> | Lampling1 | Finished: 0:
    + StageRacerItem: <prop_medal_2> | <C_Marla_Apron_Thumbnail> | Brumble | On the way
    + StageRacerItem: <prop_medal_3> | <C_Marla_Apron_Thumbnail> | Inkling | On the way
    + StageRacerItem: 4 | <C_Pim_Dusk_Thumbnail> | Pipkin | On the way
    + StageRacerItem: 5 | <C_Pim_Firefly_Thumbnail> | Zephyrine | On the way
    + StageRacerItem: 6 | <C_Marla_Sunday_Thumbnail> | Fidget | On the way
    + StageRacerItem: 7 | <C_Pim_Dusk_Thumbnail> | Wickwick | On the way
    + StageRacerItem: 8 | <C_Marla_Sunday_Thumbnail> | Old Tallow | On the way
    + StageRacerItem: 9 | <C_Pim_Firefly_Thumbnail> | Candela | On the way
    - BattleClearADBonusRewardPopup
tap MultiModeRoomEscapeStepUpResultPopup.OnClickBtn
    - DungeonClearPopup, RunScore, 5 ScoreLine, TextLerpValue, MultiModeRoomEscapeStepUpResultPopup, 9 StageRacerItem
tap OnClickRoom(12)
    + RankingFullPopup: Standings | <League_6> | Matchstick League | Group | 101 | <prop_hourglass> | until 01-01 00:00 | <bar 0.36> | 36/100 | Win league points in races to open the missions for the next league. | For moving up | <item_diamond> | 20 | Score from all races this season | <icon_help> | <icon_camera> | <prop_diamond> | +50 | To the arena
    + RankingListItem: <prop_medal_1> | <C_Marla_Sunday_Thumbnail> | Fidget | Race grade 1 | 744 | <item_diamond> | 20
    + RankingListItem: <prop_medal_2> | <C_Marla_Apron_Thumbnail> | Lumo | Race grade 1 | 732 | <item_diamond> | 16
    + RankingListItem: <prop_medal_3> | <C_Marla_Apron_Thumbnail> | Ravenna | Race grade 1 | 731 | <item_diamond> | 12
    + RankingListItem: 4 | <C_Pim_Firefly_Thumbnail> | Candela | Race grade 1 | 698 | <item_diamond> | 8
    + RankingListItem: 5 | <C_Pim_Dusk_Thumbnail> | Gossamer | Race grade 1 | 694 | <item_diamond> | 5
    + RankingListItem: 6 | <C_Marla_Sunday_Thumbnail> | Fennimore | Race grade 1 | 689 | <item_diamond> | 5
    + RankingListItem: 7 | <C_Pim_Dusk_Thumbnail> | Wickwick | Race grade 1 | 684 | <item_diamond> | 5
    + RankingListItem: 8 | <C_Marla_Sunday_Thumbnail> | Juniper | Race grade 1 | 678 | <item_diamond> | 5
    + RankingListItem: 18 | <C_Pim_Dusk_Thumbnail> | Lampling1 | Race grade 2 | 322
tap RankingFullPopup.OnClickInfo
    + RankingInfoPopup: Leagues | Last season | <League_6> | Matchstick League | For moving up | <item_diamond> | 20 | For your rank at the season's end
    + RankingTierListItem: <League_1> | Morning Star League
    + RankingTierListItem: <League_2> | Lighthouse League
    + RankingTierListItem: <League_3> | Lantern League
    + RankingTierListItem: <League_4> | Oil Lamp League
    + RankingTierListItem: <League_5> | Candle League
    + RankingTierListItem: <League_6> | Matchstick League | <star>
    + RankingTierRewardListItem: <prop_medal_1> | <item_diamond> | 20
    + RankingTierRewardListItem: <prop_medal_2> | <item_diamond> | 16
    + RankingTierRewardListItem: <prop_medal_3> | <item_diamond> | 12
    + RankingTierRewardListItem: 4 | <item_diamond> | 8
    + RankingTierRewardListItem: 5 | <item_diamond> | 5
    + RankingTierRewardListItem: 6 | <item_diamond> | 5
    + RankingTierRewardListItem: 7 | <item_diamond> | 5
    + RankingTierRewardListItem: 8 | <item_diamond> | 5
key Escape
    - RankingInfoPopup, 6 RankingTierListItem, 8 RankingTierRewardListItem
key Escape
    - RankingFullPopup, 9 RankingListItem
server POST cheat/ranking-add-lp {"AddValue": 200}
restart
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | <League_6> | New missions
    - LobbyRoom
wait Lobby_Root
tap OnClickRoom(12)
    + RankingFullPopup: Standings | <League_6> | Matchstick League | Group | 101 | <prop_hourglass> | until 01-01 00:00 | 236/100 | New missions | Score from all races this season | <icon_help> | <icon_camera> | <prop_diamond> | +50 | To the arena
    + RankingListItem: <prop_medal_1> | <C_Marla_Sunday_Thumbnail> | Fidget | Race grade 1 | 744 | <item_diamond> | 20
    + RankingListItem: <prop_medal_2> | <C_Marla_Apron_Thumbnail> | Lumo | Race grade 1 | 732 | <item_diamond> | 16
    + RankingListItem: <prop_medal_3> | <C_Marla_Apron_Thumbnail> | Ravenna | Race grade 1 | 731 | <item_diamond> | 12
    + RankingListItem: 4 | <C_Pim_Firefly_Thumbnail> | Candela | Race grade 1 | 698 | <item_diamond> | 8
    + RankingListItem: 5 | <C_Pim_Dusk_Thumbnail> | Gossamer | Race grade 1 | 694 | <item_diamond> | 5
    + RankingListItem: 6 | <C_Marla_Sunday_Thumbnail> | Fennimore | Race grade 1 | 689 | <item_diamond> | 5
    + RankingListItem: 7 | <C_Pim_Dusk_Thumbnail> | Wickwick | Race grade 1 | 684 | <item_diamond> | 5
    + RankingListItem: 8 | <C_Marla_Sunday_Thumbnail> | Juniper | Race grade 1 | 678 | <item_diamond> | 5
    + RankingListItem: 18 | <C_Pim_Dusk_Thumbnail> | Lampling1 | Race grade 2 | 322
server POST cheat/ranking-mission-clear {}
restart
      LobbyRoom: New missions -> Move up!
    - RankingFullPopup, 9 RankingListItem
wait Lobby_Root
tap OnClickRoom(12)
    + RankingFullPopup: Standings | <League_6> | Matchstick League | Group | 101 | <prop_hourglass> | until 01-01 00:00 | 236/100 | Move up | Score from all races this season | <icon_help> | <icon_camera> | <prop_diamond> | +50 | To the arena
    + RankingListItem: <prop_medal_1> | <C_Marla_Sunday_Thumbnail> | Fidget | Race grade 1 | 744 | <item_diamond> | 20
    + RankingListItem: <prop_medal_2> | <C_Marla_Apron_Thumbnail> | Lumo | Race grade 1 | 732 | <item_diamond> | 16
    + RankingListItem: <prop_medal_3> | <C_Marla_Apron_Thumbnail> | Ravenna | Race grade 1 | 731 | <item_diamond> | 12
    + RankingListItem: 4 | <C_Pim_Firefly_Thumbnail> | Candela | Race grade 1 | 698 | <item_diamond> | 8
    + RankingListItem: 5 | <C_Pim_Dusk_Thumbnail> | Gossamer | Race grade 1 | 694 | <item_diamond> | 5
    + RankingListItem: 6 | <C_Marla_Sunday_Thumbnail> | Fennimore | Race grade 1 | 689 | <item_diamond> | 5
    + RankingListItem: 7 | <C_Pim_Dusk_Thumbnail> | Wickwick | Race grade 1 | 684 | <item_diamond> | 5
    + RankingListItem: 8 | <C_Marla_Sunday_Thumbnail> | Juniper | Race grade 1 | 678 | <item_diamond> | 5
    + RankingListItem: 18 | <C_Pim_Dusk_Thumbnail> | Lampling1 | Race grade 2 | 322
tap RankingFullPopup.OnClickMultiMode
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + MultiModeRoot: <Arena_Hall> | Lantern Race | <prop_hourglass> | 16d 11h 58min | <prop_gift> | Season gifts | Race grade 2 | <star_off> | <star> | <star_off> | <star_off> | <Chapter_Forest> | <medallion> | <icon_help> | Whispering Woods | Rewards for this grade | This season's snack | <snack_season_broth> | Season Broth | <League_6> | Matchstick League | 236/100 | Standings | Stats | LV 1 | 30/100 | <bar 0.30>
    + MultiModeDoor: <race_gate> | <gate_swirl> | <gate_light> | ON AIR | <prop_hourglass> | 00:20
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + ItemSlot: <item_gold> | 100~200
    + SeasonLevelStatSlot: <icon_attack> | Attack | 22
    + SeasonLevelStatSlot: <icon_defence> | Defence | 19
    + SeasonLevelStatSlot: <icon_health> | Health | 20
    + SeasonLevelStatSlot: <icon_luck> | Luck | 21
      Hud_Lobby: 28 | Lampling1 | <bar 0.21> | 630 | /2,952 -> Lantern Race; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.84> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, RankingFullPopup, 9 RankingListItem
tap MultiModeRoot.OnClickRanking
    + RankingFullPopup: Standings | <League_6> | Matchstick League | Group | 101 | <prop_hourglass> | until 01-01 00:00 | 236/100 | Move up | Score from all races this season | <icon_help> | <icon_camera> | <prop_diamond> | +50 | To the arena
    + RankingListItem: <prop_medal_1> | <C_Marla_Sunday_Thumbnail> | Fidget | Race grade 1 | 744 | <item_diamond> | 20
    + RankingListItem: <prop_medal_2> | <C_Marla_Apron_Thumbnail> | Lumo | Race grade 1 | 732 | <item_diamond> | 16
    + RankingListItem: <prop_medal_3> | <C_Marla_Apron_Thumbnail> | Ravenna | Race grade 1 | 731 | <item_diamond> | 12
    + RankingListItem: 4 | <C_Pim_Firefly_Thumbnail> | Candela | Race grade 1 | 698 | <item_diamond> | 8
    + RankingListItem: 5 | <C_Pim_Dusk_Thumbnail> | Gossamer | Race grade 1 | 694 | <item_diamond> | 5
    + RankingListItem: 6 | <C_Marla_Sunday_Thumbnail> | Fennimore | Race grade 1 | 689 | <item_diamond> | 5
    + RankingListItem: 7 | <C_Pim_Dusk_Thumbnail> | Wickwick | Race grade 1 | 684 | <item_diamond> | 5
    + RankingListItem: 8 | <C_Marla_Sunday_Thumbnail> | Juniper | Race grade 1 | 678 | <item_diamond> | 5
    + RankingListItem: 18 | <C_Pim_Dusk_Thumbnail> | Lampling1 | Race grade 2 | 322
tap OnClickPromote
      Hud_Lobby: 100 -> 120
    + CommonRewardPopup: For you! | <item_diamond> | 20 | Diamonds | OK
sleep 3
key Escape
      MultiModeRoot: <League_6> | Matchstick League | 236/100 -> <League_5> | Candle League | <bar 0.00> | 0/150
      RankingFullPopup: <League_6> | Matchstick League -> <League_5> | Candle League; 236/100 | Move up -> <bar 0.00> | 0/150 | Win league points in races to open the missions for the next league. | For moving up | <item_diamond> | 40
      RankingListItem: <C_Marla_Sunday_Thumbnail> | Fidget -> <C_Marla_Apron_Thumbnail> | Ravenna; 744 -> 887; 20 -> 40
      RankingListItem: <C_Marla_Apron_Thumbnail> | Lumo -> <C_Pim_Dusk_Thumbnail> | Tinderella; 732 -> 878; 16 -> 36
      RankingListItem: <C_Marla_Apron_Thumbnail> | Ravenna -> <C_Pim_Dusk_Thumbnail> | Yarrow; 731 -> 868; 12 -> 32
      RankingListItem: <C_Pim_Firefly_Thumbnail> | Candela -> <C_Marla_Sunday_Thumbnail> | Nightjar; 698 -> 831; 8 -> 28
      RankingListItem: Gossamer -> Thimble; 694 -> 825; 5 -> 24
      RankingListItem: <C_Marla_Sunday_Thumbnail> | Fennimore -> <C_Pim_Dusk_Thumbnail> | Gossamer; 689 -> 760; 5 -> 20
      RankingListItem: 684 -> 758; 5 -> 16
      RankingListItem: <C_Marla_Sunday_Thumbnail> | Juniper -> <C_Pim_Firefly_Thumbnail> | Zephyrine; 678 -> 737; 5 -> 12
      RankingListItem: 18 -> 26
    + RankingTierPromoteCompletePopup: <League_5> | Candle League | You have moved up a league! | OK
    - CommonRewardPopup
key Escape
    - RankingTierPromoteCompletePopup
key Escape
    - RankingFullPopup, 9 RankingListItem
