# The third star leads to the next grade; points of the league ask for missions, which can be drawn anew. A season ends while the player is in the equipment room.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 30000}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 500}}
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
    + Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 600 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
server POST cheat/cheat-multi-grade {"gradeValue": 1, "pointValue": 2}
restart
    - MultiModeNewSeasonPopup
tap OnClickRoom(12)
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + MultiModeRoot: <Arena_Hall> | Lantern Race | <prop_hourglass> | 16d 11h 59min | <prop_gift> | Season gifts | Race grade 1 | <star_off> | <star> | <star_off> | <star> | <star_off> | <Chapter_Forest> | <medallion> | <icon_help> | Whispering Woods | Rewards for this grade | This season's snack | <snack_season_broth> | Season Broth | <prop_trophy> | No league yet this season. Your first race will put you in one. | Standings | Stats | LV 1 | 0/100 | <bar 0.00>
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + ItemSlot: <item_gold> | 50~100
    + SeasonLevelStatSlot: <icon_attack> | Attack | 22
    + SeasonLevelStatSlot: <icon_defence> | Defence | 19
    + SeasonLevelStatSlot: <icon_health> | Health | 20
    + SeasonLevelStatSlot: <icon_luck> | Luck | 21
      Hud_Lobby: 28 | Lampling1 | <bar 0.19> | 570 | /2,952 -> Lantern Race; 600 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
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
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 101, "StageID": 10}
server POST cheat/clear-stage {}
restart
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
      LobbyRoom: <prop_gift> | Daily Gift | <diamond> -> <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | <League_6>
    + LobbyRoom: <signpost> | Adventure
      GuideMissionLobbyItem: 0/1 | Go -> 1/1 | Take
    + LobbyRoom: <prop_gift> | Daily Gift
    + Hud_Lobby: 28 | Lampling1 | <bar 0.21> | 630 | /2,952 | <prop_stamina> | 55 | /60 | until 12-15 12:05 | <prop_coin> | 600 | <prop_diamond> | 600 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 2 | <bar 0.27> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + DungeonClearPopup: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | Through the night! | Whispering Woods | Race grade 1 | Final place 1 of 9 | <icon_camera> | <prop_diamond> | +50 | Claim | Bonus
    + RunScore: Your run | Total | New record | <item_gold> | 100 | <item_user_exp> | 60 | <item_season_exp> | 25
    + ScoreLine: Stages passed | 10 | +100
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: Snacks | 2 | +10
    + ScoreLine: HP left | 80 | +80
    + ScoreLine: Badges left | 72 | +72
    + TextLerpValue: 322
    - Lobby_Root, MultiModeRoot, 3 MultiModeDoor, ItemSlot, 4 SeasonLevelStatSlot, ChapterStageStart, SnackInfo, InstanceBuffNameController, Hud_Battle, 2 InstanceBuffItem_Hud
tap OnClickExitDungeon
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | <item_gold> | 100 | A short video opens it. | Leave it | <icon_ad> | Open
tap BattleClearADBonusRewardPopup.OnClickClose
    + MultiModeRoomEscapeStepUpResultPopup: Final places | Final place 1 of 9: 1 star won, 36 league points | <SeasonMark_202612> | <icon_help> | Race grade 2 | <star_off> | <star_off> | <star_off> | The last star is lit. Now comes Race grade 2! | <League_6> | League rank | 18 | The others are still running. How far they will get is already counted. | OK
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
tap RankingFullPopup.OnClickShare
    + SnsSharePopup: Say cheese! | <screen> | Save it
key Escape
    - SnsSharePopup
server POST cheat/ranking-add-lp {"AddValue": 200}
restart
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | <League_6> | New missions
    - LobbyRoom, RankingFullPopup, 9 RankingListItem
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
tap OnClickRefreshPromoteMission
    + MessageBoxCurrency: Price | Exchange all missions for new ones? | <item_gold_Small> | 500 | OK
tap OK
      LobbyRoom: New missions -> On the way up
      Hud_Lobby: 600 -> 100
    - MessageBoxCurrency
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
tap OnClickSeasonInfo
    + MessageBoxConfirm: Information | You didn't race last season. | Confirm
tap OK
    - MessageBoxConfirm
key Escape
    - RankingInfoPopup, 6 RankingTierListItem, 8 RankingTierRewardListItem
tap RankingFullPopup.OnClickMultiMode
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + MultiModeRoot: <Arena_Hall> | Lantern Race | <prop_hourglass> | 16d 11h 58min | <prop_gift> | Season gifts | Race grade 2 | <star_off> | <star_off> | <star_off> | <Chapter_Forest> | <medallion> | <icon_help> | Whispering Woods | Rewards for this grade | This season's snack | <snack_season_broth> | Season Broth | <League_6> | Matchstick League | 236/100 | Standings | Stats | LV 1 | 25/100 | <bar 0.25>
    + MultiModeDoor: <race_gate> | <gate_swirl> | <gate_light> | ON AIR | <prop_hourglass> | 00:20
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + ItemSlot: <item_gold> | 100~200
    + SeasonLevelStatSlot: <icon_attack> | Attack | 22
    + SeasonLevelStatSlot: <icon_defence> | Defence | 19
    + SeasonLevelStatSlot: <icon_health> | Health | 20
    + SeasonLevelStatSlot: <icon_luck> | Luck | 21
      Hud_Lobby: 28 | Lampling1 | <bar 0.21> | 630 | /2,952 -> Lantern Race; 600 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 2 | <bar 0.27> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, RankingFullPopup, 9 RankingListItem
tap OnClickInventory
    + InventoryPopup: Stats | Pim | <icon_health> | 80 | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 15 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | <icon_help> | <icon_info> | Change gear | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <Icon_Tab_Weapon>
    + EquipmentSlot: <Icon_Tab_Weapon>
tap OnClickInven
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 15 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | Pim | Max HP | <icon_health> | 80 | Heroes | Bag | 5/60
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: Lantern Race -> Equipment; 600 + <icon_share> | +50
    - InventoryPopup, CharacterThumbnail
tap quilted_coat
      ItemSlot: <check> + Take off
tap quilted_coat
    ! Equipment changed.
      EquipmentRoot: <Room_Armoury> - (on); <Icon_Tab_Weapon> + (on); 15 -> 10
    + EquipmentSlot: <Icon_Tab_Armor>
      EquipmentSlot: <Icon_Tab_Weapon> -> <Icon_Tab_Armor>
      EquipmentSlot: <Icon_Tab_Weapon> -> <Icon_Tab_Armor>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <better>
    - CommonNormalCard, ItemSlot
key Escape
      SeasonLevelStatSlot: 19 -> 14
      Hud_Lobby: Equipment -> Lantern Race; 600 - <icon_share> | +50
    - EquipmentRoot, 3 EquipmentSlot, OwnedList, 24 ItemSlot
tap OnClickInventory
    + InventoryPopup: Stats | Pim | <icon_health> | 80 | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 10 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | <icon_help> | <icon_info> | Change gear | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <Icon_Tab_Weapon>
    + EquipmentSlot: <Icon_Tab_Weapon>
tap OnClickInven
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 10 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | Pim | Max HP | <icon_health> | 80 | Heroes | Bag | 5/60
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <better>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: Lantern Race -> Equipment; 600 + <icon_share> | +50
    - InventoryPopup, CharacterThumbnail
server POST /server/clock {"add": "17.00:00:00"}
sleep 70
      MultiModeRoot: 16d 11h 58min -> 30d 11h 57min
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
      Hud_Lobby: 55 -> 60; /60 - until 12-15 12:05
    - MultiModeDoor
key Escape
      MultiModeRoot: Race grade 2 -> Race grade 1; <League_6> | Matchstick League | 236/100 -> <prop_trophy> | No league yet this season. Your first race will put you in one.; 25/100 | <bar 0.25> -> 0/100 | <bar 0.00>
      ItemSlot: 100~200 -> 50~100
      Hud_Lobby: Equipment -> Lantern Race; 600 - <icon_share> | +50
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 02-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
