# A race whose time runs out, over the bar of those who are ahead; and then the way to the workshop.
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
tap OK
    - MultiModeNewSeasonPopup
tap OnClickRoom(12)
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + MultiModeRoot: <Arena_Hall> | Lantern Race | <prop_hourglass> | 16d 11h 59min | <prop_gift> | Season gifts | Race grade 1 | <star_off> | <star_off> | <star_off> | <Chapter_Forest> | <medallion> | <icon_help> | Whispering Woods | Rewards for this grade | This season's snack | <snack_season_broth> | Season Broth | <prop_trophy> | No league yet this season. Your first race will put you in one. | Standings | Stats | LV 1 | 0/100 | <bar 0.00>
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + ItemSlot: <item_gold> | 50~100
    + SeasonLevelStatSlot: <icon_attack> | Attack | 22
    + SeasonLevelStatSlot: <icon_defence> | Defence | 19
    + SeasonLevelStatSlot: <icon_health> | Health | 20
    + SeasonLevelStatSlot: <icon_luck> | Luck | 21
      Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 -> Lantern Race; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap Door3
  wait MultiPlayRankList
      MultiModeDoor: READY | <prop_stamina> | 5 -> <gate_light> | ON AIR | <prop_hourglass> | 00:20
    + ChapterStageStart: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <Chapter_Forest_Start> | Whispering Woods | <Chapter_Forest_00> | <Chapter_Forest_01> | Everybody runs the same road. The first lamp lit wins. | Gain 1 Power for every 8 cards you play. | It's a long way. Take this with you! | <bubble_tail> | Step outside
    + SnackInfo: <snack_grapes>
    + InstanceBuffNameController: <star> | Bunch of Grapes
    + Hud_Battle: <prop_heart> | 80/80 | <prop_badge> | 30 | Stage 1 | <prop_hourglass> | 00:20 | Whispering Woods | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <tile_season> | <snack_season_broth> | <star>
    + InstanceBuffItem_Hud: <snack_grapes>
    - Hud_Lobby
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
tap Hud_Battle.OnClickChapterView
    + ChapterInfoPopup: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | Whispering Woods | Place 1 | About this place
    + MultiModeStageItem: <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Stage 1
    + MultiModeStageItem: <medallion> | <Icon_Stage_Event> | Stage 2
    + MultiModeStageItem: <medallion> | <Icon_Stage_GeneralBattle> | Stage 3
    + MultiModeStageItem: <medallion> | <Icon_Stage_Question> | Stage 4
    + MultiModeStageItem: <medallion> | <Icon_Stage_Question> | Stage 5
    + MultiModeStageItem: <medallion> | <Icon_Stage_GeneralBattle> | Stage 6
    + MultiModeStageItem: <medallion> | <Icon_Stage_GeneralBattle> | Stage 7
    + MultiModeStageItem: <medallion> | <Icon_Stage_EliteBattle> | Stage 8
    + MultiModeStageItem: <medallion> | <Icon_Stage_Shelter> | Stage 9
    + MultiModeStageItem: <medallion> | <Icon_Stage_Boss> | Stage 10
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap ChapterInfoPopup.OnClickChapterDetailInfo
    + ChapterDetailInfoPopup: Whispering Woods | Race grade 1 | Everybody runs the same road. The first lamp lit wins.
key Escape
    - ChapterDetailInfoPopup
key Escape
    - ChapterInfoPopup, 10 MultiModeStageItem, CharacterThumbnail
server POST /server/clock {"add": "00:17:00"}
sleep 2
      MultiModeRoot: 16d 11h 59min -> 16d 11h 42min
      MultiModeDoor: 00:20 -> 00:05
      Hud_Battle: 00:20 -> 00:05
server POST /server/clock {"add": "00:03:30"}
sleep 8
      MultiModeRoot: 16d 11h 42min -> 16d 11h 38min
      MultiModeDoor: <gate_light> | ON AIR | <prop_hourglass> | 00:05 -> READY | <prop_stamina> | 5
    + GameOverPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | Enough for tonight | Whispering Woods | Race grade 1 | Final place 9 of 9 | <icon_workshop> | <icon_craft> | <icon_shop> | OK
    + RunScore: Your run | Total | Empty-handed this time. But there is always another night.
    + ScoreLine: Snacks | 2 | +10
    + TextLerpValue: 10
    - Hud_Battle, 2 InstanceBuffItem_Hud
tap GameOverPopup.OnClickWorkshop
    + MultiModeRoomEscapeStepUpResultPopup: Final places | Final place 9 of 9: 0 league points | <SeasonMark_202612> | <icon_help> | Race grade 1 | <star_off> | <star_off> | <star_off> | You didn't beat the boss this time. Only beating it wins a star. | <League_6> | League rank | 30 | OK
    + StageRacerItem: <prop_medal_1> | <C_Marla_Apron_Thumbnail> | Brumble | Finished: 10:27
    + StageRacerItem: <prop_medal_2> | <C_Marla_Apron_Thumbnail> | Inkling | Finished: 10:36
    + StageRacerItem: <prop_medal_3> | <C_Pim_Dusk_Thumbnail> | Pipkin | Finished: 12:42
    + StageRacerItem: 4 | <C_Pim_Firefly_Thumbnail> | Zephyrine | Finished: 16:57
    + StageRacerItem: 5 | <C_Marla_Sunday_Thumbnail> | Fidget | Finished: 17:59
    + StageRacerItem: 6 | <C_Pim_Dusk_Thumbnail grey> | Wickwick | Out: Stage 5
    + StageRacerItem: 7 | <C_Marla_Sunday_Thumbnail grey> | Old Tallow | Out: Stage 4
    + StageRacerItem: 8 | <C_Pim_Firefly_Thumbnail grey> | Candela | Out: Stage 4
    + StageRacerItem: 9 | <C_Pim_Dusk_Thumbnail grey> | Lampling1 | Out: Stage 1
