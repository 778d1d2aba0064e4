# A door that is left again, a race that others go on running, the last hour of a season and the gifts after it.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 30000}}
server POST cheat/set-stamina {"StaminaValue": 10}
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
    + Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 | <prop_stamina> | 10 | /60 | until 12-15 12:05 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
server POST cheat/cheat-multi-grade {"gradeValue": 3, "pointValue": 1}
tap MultiModeNewSeasonPopup.OnClickChapterRightArrow
      MultiModeNewSeasonPopup: <Chapter_Forest> -> <Chapter_Marsh>
tap MultiModeNewSeasonPopup.OnClickSnack
    + SnackViewPopup: Snack | <tile_secondary> | <snack_season_broth> | <prop_ticket> | Season Broth | Your cards deal 20% more damage. | OK
key Escape
    - SnackViewPopup
tap OK
    - MultiModeNewSeasonPopup
restart
tap OnClickRoom(12)
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + MultiModeRoot: <Arena_Hall> | Lantern Race | <prop_hourglass> | 16d 11h 59min | <prop_gift> | Season gifts | Race grade 3 | <star_off> | <star> | <star_off> | <star_off> | <Chapter_Forest> | <medallion> | <icon_help> | Whispering Woods | Rewards for this grade | This season's snack | <snack_season_broth> | Season Broth | <prop_trophy> | No league yet this season. Your first race will put you in one. | Standings | Stats | LV 1 | 0/100 | <bar 0.00>
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + ItemSlot: <item_gold> | 150~300
    + SeasonLevelStatSlot: <icon_attack> | Attack | 22
    + SeasonLevelStatSlot: <icon_defence> | Defence | 19
    + SeasonLevelStatSlot: <icon_health> | Health | 20
    + SeasonLevelStatSlot: <icon_luck> | Luck | 21
      Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 -> Lantern Race; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap OnClickCheckCook
    + SnackViewPopup: Snack | <tile_secondary> | <snack_season_broth> | <prop_ticket> | Season Broth | Your cards deal 20% more damage. | OK
key Escape
    - SnackViewPopup
tap OnClickChapterInfo
    + MultiModeChapterInfoPopup: About the race | <Chapter_Forest> | Whispering Woods | From level 8 | (on) | Season | Road | Rewards | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats.
tap Road
      MultiModeChapterInfoPopup: From level 8 - (on); Season + (on); <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. -> Race grade 3 | <arrow_left> | <arrow_right> | Everybody runs the same road. The first lamp lit wins.  Beat the boss and be among the first 5 to win a star. If you don't beat it and aren't among the first 4, you lose one.  3 stars lead to the next grade: its monsters are stronger, its rewards larger.
tap OnclickRight
      MultiModeChapterInfoPopup: Race grade 3 -> Race grade 4
tap OnclickRight
      MultiModeChapterInfoPopup: <Chapter_Forest> | Whispering Woods -> <Chapter_Marsh> | Steaming Marsh; Race grade 4 -> Race grade 5
tap OnclickLeft
      MultiModeChapterInfoPopup: <Chapter_Marsh> | Steaming Marsh -> <Chapter_Forest> | Whispering Woods; Race grade 5 -> Race grade 4
key Escape
    - MultiModeChapterInfoPopup
tap Door1
  wait MultiModeWaitingRoom
  key Escape
  tap OK
      Hud_Lobby: 10 -> 5
    + MessageBoxConfirm: Information | The match was called off. | Confirm
tap Confirm
    - MessageBoxConfirm
tap Door2
  wait MultiPlayRankList
      MultiModeRoot: 16d 11h 59min -> 16d 11h 58min
    + MultiModeDoor: <race_gate> | <gate_swirl> | <gate_light> | ON AIR | <prop_hourglass> | 00:20
    + ChapterStageStart: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <Chapter_Forest_Start> | Whispering Woods | <Chapter_Forest_00> | <Chapter_Forest_01> | Everybody runs the same road. The first lamp lit wins. | Draw 1 more whenever your deck is reshuffled. | It's a long way. Take this with you! | <bubble_tail> | Step outside
    + SnackInfo: <snack_fortune_cookie>
    + InstanceBuffNameController: <star> | Fortune Cookie
    + Hud_Battle: <prop_heart> | 80/80 | <prop_badge> | 30 | Stage 1 | <prop_hourglass> | 00:20 | Whispering Woods | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <tile_season> | <snack_season_broth> | <star>
    + InstanceBuffItem_Hud: <snack_fortune_cookie>
    - MultiModeDoor, Hud_Lobby
tap ChapterStageStart.OnClickNext
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Wisp_Lv01> | <Wisp_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 3
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_Event> | <Icon_Stage_Question> | ? | Stage 4
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 5
    + SingleModeStageItem: <lamp_dark> | <truck> | <medallion> | <Icon_Stage_SnackTruck> | Food truck | Stage 6
    + SingleModeStageItem: <lamp_dark> | <Thornback_Lv02> | <medallion> | <Icon_Stage_EliteBattle> | Thornback | Stage 7
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | <Icon_Stage_Question> | ? | Stage 8
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 9
    + SingleModeStageItem: <lamp_dark> | <GrandUsher_Lv03> | <LadyBrine_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 10
    + AlertBoss: <medallion> | <LadyBrine_Lv03_Thumbnail> | <arrow_right>
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Stray Wisp | <tile_legend> | <prop_badge> | 22 | <Icon_CardDeck> | 1 | Enter
    - ChapterStageStart, SnackInfo, InstanceBuffNameController
key Escape
    + MessageBoxConfirm: Information | End this race? You lose a star and keep only what you've earned so far. | Cancel | Confirm
tap OK
    + GameOverPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | Enough for tonight | Whispering Woods | Race grade 3 | Final place 9 of 9 | <icon_workshop> | <icon_craft> | <icon_shop> | OK
    + RunScore: Your run | Total | Empty-handed this time. But there is always another night.
    + ScoreLine: Snacks | 2 | +10
    + TextLerpValue: 10
    - MessageBoxConfirm, Hud_Battle, 2 InstanceBuffItem_Hud
tap GameOverPopup.OnClickBack
    + MultiModeRoomEscapeStepUpResultPopup: Final places | Final place 9 of 9: 1 star lost, 0 league points | <SeasonMark_202612> | <icon_help> | Race grade 3 | <star_off> | <star_off> | <star_off> | You didn't beat the boss and aren't among the first 4. That costs a star. | <League_6> | League rank | 30 | The others are still running. How far they will get is already counted. | OK
    + StageRacerItem: <prop_medal_1> | <C_Marla_Sunday_Thumbnail> | Juniper | On the way
    + StageRacerItem: <prop_medal_2> | <C_Pim_Dusk_Thumbnail> | Wickwick | On the way
    + StageRacerItem: <prop_medal_3> | <C_Pim_Firefly_Thumbnail> | Zephyrine | On the way
    + StageRacerItem: 4 | <C_Marla_Apron_Thumbnail> | Brumble | On the way
    + StageRacerItem: 5 | <C_Pim_Firefly_Thumbnail> | Beeswax | On the way
    + StageRacerItem: 6 | <C_Pim_Dusk_Thumbnail> | Tinderella | On the way
    + StageRacerItem: 7 | <C_Marla_Apron_Thumbnail> | Elowen | On the way
    + StageRacerItem: 8 | <C_Marla_Sunday_Thumbnail> | Old Tallow | On the way
    + StageRacerItem: 9 | <C_Pim_Dusk_Thumbnail grey> | Lampling1 | Out: Stage 1
tap MultiModeRoomEscapeStepUpResultPopup.OnClickBtn
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | You're in a league
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
    + Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 | <prop_stamina> | 0 | /60 | until 12-15 12:05 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - MultiModeRoot, 3 MultiModeDoor, ItemSlot, 4 SeasonLevelStatSlot, ChapterView, Road, 10 SingleModeStageItem, AlertBoss, StageCard, GameOverPopup, RunScore, ScoreLine, TextLerpValue, MultiModeRoomEscapeStepUpResultPopup, 9 StageRacerItem
tap OnClickRoom(12)
    + RankingFullPopup: Standings | <League_6> | Matchstick League | Group | 101 | <prop_hourglass> | until 01-01 00:00 | <bar 0.00> | 0/100 | Win league points in races to open the missions for the next league. | For moving up | <item_diamond> | 20 | Score from all races this season | <icon_help> | <icon_camera> | <prop_diamond> | +50 | To the arena
    + RankingListItem: <prop_medal_1> | <C_Marla_Sunday_Thumbnail> | Fidget | Race grade 1 | 744 | <item_diamond> | 20
    + RankingListItem: <prop_medal_2> | <C_Marla_Apron_Thumbnail> | Lumo | Race grade 1 | 732 | <item_diamond> | 16
    + RankingListItem: <prop_medal_3> | <C_Marla_Apron_Thumbnail> | Ravenna | Race grade 1 | 731 | <item_diamond> | 12
    + RankingListItem: 4 | <C_Pim_Firefly_Thumbnail> | Candela | Race grade 1 | 698 | <item_diamond> | 8
    + RankingListItem: 5 | <C_Pim_Dusk_Thumbnail> | Gossamer | Race grade 1 | 694 | <item_diamond> | 5
    + RankingListItem: 6 | <C_Marla_Sunday_Thumbnail> | Fennimore | Race grade 1 | 689 | <item_diamond> | 5
    + RankingListItem: 7 | <C_Pim_Dusk_Thumbnail> | Wickwick | Race grade 1 | 684 | <item_diamond> | 5
    + RankingListItem: 8 | <C_Marla_Sunday_Thumbnail> | Juniper | Race grade 1 | 678 | <item_diamond> | 5
    + RankingListItem: 30 | <C_Pim_Dusk_Thumbnail> | Lampling1 | Race grade 3 | 10
    + RankingTierPromoteCompletePopup: <League_6> | Matchstick League | This is your league this season. Hold the light high! | OK
tap RankingTierPromoteCompletePopup.Close
    - RankingTierPromoteCompletePopup
key Escape
      LobbyRoom: You're in a league -> <League_6>
    - RankingFullPopup, 9 RankingListItem
tap OnClickRoom(12)
    + RankingFullPopup: Standings | <League_6> | Matchstick League | Group | 101 | <prop_hourglass> | until 01-01 00:00 | <bar 0.00> | 0/100 | Win league points in races to open the missions for the next league. | For moving up | <item_diamond> | 20 | Score from all races this season | <icon_help> | <icon_camera> | <prop_diamond> | +50 | To the arena
    + RankingListItem: <prop_medal_1> | <C_Marla_Sunday_Thumbnail> | Fidget | Race grade 1 | 744 | <item_diamond> | 20
    + RankingListItem: <prop_medal_2> | <C_Marla_Apron_Thumbnail> | Lumo | Race grade 1 | 732 | <item_diamond> | 16
    + RankingListItem: <prop_medal_3> | <C_Marla_Apron_Thumbnail> | Ravenna | Race grade 1 | 731 | <item_diamond> | 12
    + RankingListItem: 4 | <C_Pim_Firefly_Thumbnail> | Candela | Race grade 1 | 698 | <item_diamond> | 8
    + RankingListItem: 5 | <C_Pim_Dusk_Thumbnail> | Gossamer | Race grade 1 | 694 | <item_diamond> | 5
    + RankingListItem: 6 | <C_Marla_Sunday_Thumbnail> | Fennimore | Race grade 1 | 689 | <item_diamond> | 5
    + RankingListItem: 7 | <C_Pim_Dusk_Thumbnail> | Wickwick | Race grade 1 | 684 | <item_diamond> | 5
    + RankingListItem: 8 | <C_Marla_Sunday_Thumbnail> | Juniper | Race grade 1 | 678 | <item_diamond> | 5
    + RankingListItem: 30 | <C_Pim_Dusk_Thumbnail> | Lampling1 | Race grade 3 | 10
tap RankingFullPopup.OnClickMultiMode
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + MultiModeRoot: <Arena_Hall> | Lantern Race | <prop_hourglass> | 16d 11h 58min | <prop_gift> | Season gifts | Race grade 3 | <star_off> | <star_off> | <star_off> | <Chapter_Forest> | <medallion> | <icon_help> | Whispering Woods | Rewards for this grade | This season's snack | <snack_season_broth> | Season Broth | <League_6> | Matchstick League | <bar 0.00> | 0/100 | Standings | Stats | LV 1 | 0/100 | <bar 0.00>
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | <gate_light> | ON AIR | <prop_hourglass> | 00:20
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + ItemSlot: <item_gold> | 150~300
    + SeasonLevelStatSlot: <icon_attack> | Attack | 22
    + SeasonLevelStatSlot: <icon_defence> | Defence | 19
    + SeasonLevelStatSlot: <icon_health> | Health | 20
    + SeasonLevelStatSlot: <icon_luck> | Luck | 21
      Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 -> Lantern Race; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, RankingFullPopup, 9 RankingListItem
tap Door1
    + MessageBoxConfirm: Information | You need more stamina. | Confirm
tap OK
    + StaminaPopup: Stamina | <prop_stamina> | Restores 30 stamina | <item_diamond_Small> | 50 | <prop_clapper> | Restores 10 stamina | <icon_ad> | 3
    - MessageBoxConfirm
key Escape
    - StaminaPopup
tap Door2
    + RaceWatchPopup: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | Race | <prop_hourglass> | 00:20 | Final place 9 of 9: 1 star lost, 0 league points
    + MultiModeStageItem: <medallion> | <Icon_Stage_GeneralBattle> | Stage 1
    + MultiModeStageItem: <medallion> | <Icon_Stage_GeneralBattle> | Stage 2
    + MultiModeStageItem: <medallion> | <Icon_Stage_GeneralBattle> | Stage 3
    + MultiModeStageItem: <medallion> | <Icon_Stage_Event> | Stage 4
    + MultiModeStageItem: <medallion> | <Icon_Stage_GeneralBattle> | Stage 5
    + MultiModeStageItem: <medallion> | <Icon_Stage_SnackTruck> | Stage 6
    + MultiModeStageItem: <medallion> | <Icon_Stage_EliteBattle> | Stage 7
    + MultiModeStageItem: <medallion> | <Icon_Stage_GeneralBattle> | Stage 8
    + MultiModeStageItem: <medallion> | <Icon_Stage_Shelter> | Stage 9
    + MultiModeStageItem: <medallion> | <Icon_Stage_Boss> | Stage 10
server POST /server/clock {"add": "00:07:00"}
sleep 2
      MultiModeRoot: 16d 11h 58min -> 16d 11h 51min
      MultiModeDoor: 00:20 -> 00:10
      Hud_Lobby: 0 -> 1; until 12-15 12:05 -> until 12-15 12:10
      RaceWatchPopup: 00:20 -> 00:10
tap MultiModePlayerThumbnail.OnClick
    + ChapterPlayerInfoPopup: Stage 1
    + StageRacerItem: 9 | <C_Pim_Dusk_Thumbnail grey> | Lampling1 | Out: Stage 1
key Escape
      MultiModeRoot: 16d 11h 51min -> 16d 11h 50min
    - ChapterPlayerInfoPopup, StageRacerItem
server POST /server/clock {"add": "00:43:00"}
sleep 2
      MultiModeRoot: 16d 11h 50min -> 16d 11h 7min
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
      Hud_Lobby: 1 -> 10; until 12-15 12:10 -> until 12-15 12:55
    - MultiModeDoor, RaceWatchPopup, 10 MultiModeStageItem
tap Door3
  wait MultiPlayRankList
      MultiModeDoor: READY | <prop_stamina> | 5 -> <gate_light> | ON AIR | <prop_hourglass> | 00:20
    + ChapterStageStart: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <Chapter_Forest_Start> | Whispering Woods | <Chapter_Forest_00> | <Chapter_Forest_01> | Everybody runs the same road. The first lamp lit wins. | Start every battle with 6 Shield. | It's a long way. Take this with you! | <bubble_tail> | Step outside
    + SnackInfo: <snack_dumpling>
    + InstanceBuffNameController: <star> | Dumpling
    + Hud_Battle: <prop_heart> | 80/80 | <prop_badge> | 30 | Stage 1 | <prop_hourglass> | 00:20 | Whispering Woods | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <tile_season> | <snack_season_broth> | <star>
    + InstanceBuffItem_Hud: <snack_dumpling>
    - Hud_Lobby
tap ChapterStageStart.OnClickNext
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_Event> | Encounter | Stage 3
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_EliteBattle> | <Icon_Stage_Question> | ? | Stage 4
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | <Icon_Stage_Question> | ? | Stage 5
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 6
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 7
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 8
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 9
    + SingleModeStageItem: <lamp_dark> | <GrandUsher_Lv03> | <LadyBrine_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 10
    + AlertBoss: <medallion> | <LadyBrine_Lv03_Thumbnail> | <arrow_right>
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling | <tile_legend> | <prop_badge> | 22 | <Icon_CardDeck> | 1 | Enter
    - ChapterStageStart, SnackInfo, InstanceBuffNameController
key Escape
    + MessageBoxConfirm: Information | End this race? You lose a star and keep only what you've earned so far. | Cancel | Confirm
tap OK
    + GameOverPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | Enough for tonight | Whispering Woods | Race grade 3 | Final place 9 of 9 | <icon_workshop> | <icon_craft> | <icon_shop> | OK
    + RunScore: Your run | Total | Empty-handed this time. But there is always another night.
    + ScoreLine: Snacks | 2 | +10
    + TextLerpValue: 10
    - MessageBoxConfirm, Hud_Battle, 2 InstanceBuffItem_Hud
tap GameOverPopup.OnClickBack
    + MultiModeRoomEscapeStepUpResultPopup: Final places | Final place 9 of 9: 1 star lost, 0 league points | <SeasonMark_202612> | <icon_help> | Race grade 2 | <star_off> | <star> | <star_off> | <star> | <star_off> | No star was left here. Back to Race grade 2. | <League_6> | League rank | 30 | The others are still running. How far they will get is already counted. | OK
    + StageRacerItem: <prop_medal_1> | <C_Pim_Firefly_Thumbnail> | Dawdle | On the way
    + StageRacerItem: <prop_medal_2> | <C_Pim_Firefly_Thumbnail> | Hobnail | On the way
    + StageRacerItem: <prop_medal_3> | <C_Marla_Sunday_Thumbnail> | Flickers | On the way
    + StageRacerItem: 4 | <C_Marla_Apron_Thumbnail> | Elowen | On the way
    + StageRacerItem: 5 | <C_Marla_Sunday_Thumbnail> | Sputter | On the way
    + StageRacerItem: 6 | <C_Marla_Apron_Thumbnail> | Emberlin | On the way
    + StageRacerItem: 7 | <C_Pim_Dusk_Thumbnail> | Gossamer | On the way
    + StageRacerItem: 8 | <C_Pim_Dusk_Thumbnail> | Odalys | On the way
    + StageRacerItem: 9 | <C_Pim_Dusk_Thumbnail grey> | Lampling1 | Out: Stage 1
tap MultiModeRoomEscapeStepUpResultPopup.OnClickBtn
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | <League_6>
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
    + Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 | <prop_stamina> | 5 | /60 | until 12-15 12:55 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - MultiModeRoot, 3 MultiModeDoor, ItemSlot, 4 SeasonLevelStatSlot, ChapterView, Road, 10 SingleModeStageItem, AlertBoss, StageCard, GameOverPopup, RunScore, ScoreLine, TextLerpValue, MultiModeRoomEscapeStepUpResultPopup, 9 StageRacerItem
server POST /server/clock {"add": "16.10:30:00"}
sleep 2
      Hud_Lobby: 5 -> 60; /60 - until 12-15 12:55
tap OnClickRoom(12)
    + RankingFullPopup: Standings | <League_6> | Matchstick League | Group | 101 | <prop_hourglass> | until 01-01 00:00 | <bar 0.00> | 0/100 | Win league points in races to open the missions for the next league. | For moving up | <item_diamond> | 20 | Score from all races this season | <icon_help> | <icon_camera> | <prop_diamond> | +50 | To the arena
    + RankingListItem: <prop_medal_1> | <C_Marla_Sunday_Thumbnail> | Fidget | Race grade 3 | 5,692 | <item_diamond> | 20
    + RankingListItem: <prop_medal_2> | <C_Marla_Apron_Thumbnail> | Lumo | Race grade 3 | 5,599 | <item_diamond> | 16
    + RankingListItem: <prop_medal_3> | <C_Marla_Apron_Thumbnail> | Ravenna | Race grade 3 | 5,587 | <item_diamond> | 12
    + RankingListItem: 4 | <C_Pim_Firefly_Thumbnail> | Candela | Race grade 3 | 5,339 | <item_diamond> | 8
    + RankingListItem: 5 | <C_Pim_Dusk_Thumbnail> | Gossamer | Race grade 3 | 5,309 | <item_diamond> | 5
    + RankingListItem: 6 | <C_Marla_Sunday_Thumbnail> | Fennimore | Race grade 3 | 5,270 | <item_diamond> | 5
    + RankingListItem: 7 | <C_Pim_Dusk_Thumbnail> | Wickwick | Race grade 3 | 5,231 | <item_diamond> | 5
    + RankingListItem: 8 | <C_Marla_Sunday_Thumbnail> | Juniper | Race grade 3 | 5,186 | <item_diamond> | 5
    + RankingListItem: 30 | <C_Pim_Dusk_Thumbnail> | Lampling1 | Race grade 2 | 20
tap RankingFullPopup.OnClickMultiMode
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + MultiModeRoot: <Arena_Hall> | Lantern Race | <prop_hourglass> | 00:35 | <prop_gift> | Season gifts | Race grade 2 | <star_off> | <star> | <star_off> | <star> | <star_off> | <Chapter_Forest> | <medallion> | <icon_help> | Whispering Woods | Rewards for this grade | This season's snack | <snack_season_broth> | Season Broth | <League_6> | Matchstick League | <bar 0.00> | 0/100 | Standings | Stats | LV 1 | 0/100 | <bar 0.00>
    + MultiModeDoor: <race_gate> | <gate_swirl> | CLOSED | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | CLOSED | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | CLOSED | <prop_stamina> | 5
    + ItemSlot: <item_gold> | 100~200
    + SeasonLevelStatSlot: <icon_attack> | Attack | 22
    + SeasonLevelStatSlot: <icon_defence> | Defence | 19
    + SeasonLevelStatSlot: <icon_health> | Health | 20
    + SeasonLevelStatSlot: <icon_luck> | Luck | 21
      Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 -> Lantern Race; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, RankingFullPopup, 9 RankingListItem
tap Door3
    + MessageBoxConfirm: Information | The season ends within the hour. New races start with the next one. | Confirm
tap Confirm
    - MessageBoxConfirm
server POST /server/clock {"add": "2:00:00"}
sleep 70
      MultiModeRoot: 00:35 -> 30d 22h 35min
      MultiModeDoor: CLOSED -> READY
      MultiModeDoor: CLOSED -> READY
      MultiModeDoor: CLOSED -> READY
    + MessageBoxConfirm: Information | The season is over. Back to the lobby. | Confirm
tap Confirm
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | Season reward!
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Lantern Race -> 28 | Lampling1 | <bar 0.19> | 570 | /2,952; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 02-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
    - MultiModeRoot, 3 MultiModeDoor, ItemSlot, 4 SeasonLevelStatSlot, MessageBoxConfirm
tap OK
    - MultiModeNewSeasonPopup
tap OnClickRoom(12)
      LobbyRoom: Season reward! -> Join a league
      Hud_Lobby: 500 -> 1,500; 100 -> 140
    + RankingFullPopup: Standings | <prop_trophy> | No league yet this season. Your first race will put you in one. | <icon_help> | <icon_camera> | <prop_diamond> | +50 | To the arena
    + RankingPreSeasonResultPopup: Last season | <League_6> | Matchstick League | <SeasonMark_202612> | Rank | 30 | Score | 20 | Race grade 2 | For your rank at the season's end | <item_diamond> | 40 | <item_gold> | 1,000 | <League_6> | You start the new season in | Matchstick League | OK
