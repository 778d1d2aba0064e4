# What the arena tells, and a race that is given up.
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
tap OnClickChapterInfo
    + MultiModeChapterInfoPopup: About the race | <Chapter_Forest> | Whispering Woods | From level 8 | (on) | Season | Road | Rewards | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats.
tap Road
      MultiModeChapterInfoPopup: From level 8 - (on); Season + (on); <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. -> Race grade 2 | <arrow_left> | <arrow_right> | Everybody runs the same road. The first lamp lit wins.  Beat the boss and be among the first 5 to win a star. If you don't beat it and aren't among the first 4, you lose one.  3 stars lead to the next grade: its monsters are stronger, its rewards larger.
tap Rewards
      MultiModeChapterInfoPopup: Season - (on); Road + (on); <arrow_right> - Everybody runs the same road. The first lamp lit wins.  Beat the boss and be among the first 5 to win a star. If you don't beat it and aren't among the first 4, you lose one.  3 stars lead to the next grade: its monsters are stronger, its rewards larger.
    + ItemSlot: <item_gold> | 100~200
key Escape
    - MultiModeChapterInfoPopup, ItemSlot
tap OnClickSeasonReward
    + MultiModeRankingRewardPopup: Season gifts | When the season ends, your rank in your group earns these on top of your league's reward.
    + SeasonRewardListItem: <prop_medal_1> | <item_diamond> | 500 | <item_gold> | 10,000
    + SeasonRewardListItem: <prop_medal_2> | <item_diamond> | 300 | <item_gold> | 7,000
    + SeasonRewardListItem: <prop_medal_3> | <item_diamond> | 200 | <item_gold> | 5,000
    + SeasonRewardListItem: 11%~30% | <item_diamond> | 120 | <item_gold> | 3,000
    + SeasonRewardListItem: 31%~60% | <item_diamond> | 80 | <item_gold> | 2,000
    + SeasonRewardListItem: 61%~100% | <item_diamond> | 40 | <item_gold> | 1,000
key Escape
    - MultiModeRankingRewardPopup, 6 SeasonRewardListItem
tap Door2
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
key Escape
    + MessageBoxConfirm: Information | End this race? You lose a star and keep only what you've earned so far. | Cancel | Confirm
tap OK
    + GameOverPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | Enough for tonight | Whispering Woods | Race grade 2 | Final place 9 of 9 | <icon_workshop> | <icon_craft> | <icon_shop> | OK
    + RunScore: Your run | Total | Empty-handed this time. But there is always another night.
    + ScoreLine: Snacks | 2 | +10
    + TextLerpValue: 10
    - MessageBoxConfirm, Hud_Battle, 2 InstanceBuffItem_Hud
tap GameOverPopup.OnClickBack
    + MultiModeRoomEscapeStepUpResultPopup: Final places | Final place 9 of 9: 1 star lost, 0 league points | <SeasonMark_202612> | <icon_help> | Race grade 1 | <star_off> | <star> | <star_off> | <star> | <star_off> | No star was left here. Back to Race grade 1. | <League_6> | League rank | 30 | The others are still running. How far they will get is already counted. | OK
    + StageRacerItem: <prop_medal_1> | <C_Marla_Apron_Thumbnail> | Brumble | On the way
    + StageRacerItem: <prop_medal_2> | <C_Marla_Apron_Thumbnail> | Inkling | On the way
    + StageRacerItem: <prop_medal_3> | <C_Pim_Dusk_Thumbnail> | Pipkin | On the way
    + StageRacerItem: 4 | <C_Pim_Firefly_Thumbnail> | Zephyrine | On the way
    + StageRacerItem: 5 | <C_Marla_Sunday_Thumbnail> | Fidget | On the way
    + StageRacerItem: 6 | <C_Pim_Dusk_Thumbnail> | Wickwick | On the way
    + StageRacerItem: 7 | <C_Marla_Sunday_Thumbnail> | Old Tallow | On the way
    + StageRacerItem: 8 | <C_Pim_Firefly_Thumbnail> | Candela | On the way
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
    + Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 | <prop_stamina> | 55 | /60 | until 12-15 12:05 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - MultiModeRoot, 3 MultiModeDoor, ItemSlot, 4 SeasonLevelStatSlot, ChapterView, Road, 10 SingleModeStageItem, AlertBoss, StageCard, GameOverPopup, RunScore, ScoreLine, TextLerpValue, MultiModeRoomEscapeStepUpResultPopup, 9 StageRacerItem
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap OnClickGameHistory
    + GameHistoryFullPopup: <Lobby_Hall> | Past runs | Newest first | <arrow_down> | All modes | <arrow_down> | <C_Pim_Dusk_FullSD> | Pim | Lv.1 | (Dusk Cloak) | <Chapter_Forest> | Whispering Woods | Lantern Race | Race grade 2 | 2026.12.15 17:30 | Time | 00:00 | <prop_plaster> | Fell on stage 1: Battle | Score | 10 | Gear | Snacks | Deck
    + GameHistoryListElement: <Chapter_Forest_00 grey> | Whispering Woods | 2026.12.15 17:30 | <prop_plaster>
    + CharacterStat: Attack | 22 | <icon_attack>
    + CharacterStat: Defence | 19 | <icon_defence>
    + CharacterStat: Health | 20 | <icon_health>
    + CharacterStat: Luck | 21 | <icon_luck>
    + CharacterStat: Max HP | 80 | <prop_heart>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_quilted_coat> | Quilted Coat | This piece carries no card. | Equipment | <Icon_Tab_Armor> | Lv.1
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_travel_cookbook> | Traveller's Cookbook | This piece carries no card. | Equipment | <Icon_Tab_BookMark> | Lv.1
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_copper_bell> | Copper Bell | This piece carries no card. | Equipment | <Icon_Tab_Accessory> | Lv.1
    + CommonNormalCard: <card_curse> | <Equipment_Season_None> | <equip_season_lantern> | Season Lantern | This piece carries no card. | Equipment | <Icon_Tab_Season> | Lv.1
    + GameHistorySnackElement: <snack_season_broth> | 1
    + GameHistorySnackElement: <snack_grapes> | 1
    + GameHistoryCardElement: x1
    + CardFace: <card_attack> | <dazzle> | <gem_normal> | <orb_mana> | 1
    + GameHistoryCardElement: x4
    + CardFace: <card_attack> | <lamp_poke> | <gem_normal> | <orb_mana> | 1
    + GameHistoryCardElement: x4
    + CardFace: <card_defence> | <hood_up> | <gem_normal> | <orb_mana> | 1
    + GameHistoryCardElement: x1
    + CardFace: <card_utility> | <quick_pack> | <gem_normal> | <orb_mana> | 0
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail
key Escape
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | You're in a league
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 0/1 | Go
    + LobbyRoom: <prop_craft> | Crafting
    + LobbyRoom: <prop_gift> | Daily Gift
    + Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 | <prop_stamina> | 55 | /60 | until 12-15 12:05 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - GameHistoryFullPopup, GameHistoryListElement, 5 CharacterStat, 5 CommonNormalCard, 2 GameHistorySnackElement, 4 GameHistoryCardElement, 4 CardFace
sleep 301
      Hud_Lobby: 55 -> 56; until 12-15 12:05 -> until 12-15 12:10
