# The year ends before the eyes of somebody who stays up: the pass, the events, the sheet and the season with it.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 2300}}
server POST cheat/add-item {"ItemForm": {"itemType": "배틀패스경험치", "itemId": "0", "itemValue": 300}}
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
    + Hud_Lobby: 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 3 | <bar 0.54> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
tap OK
    - MultiModeNewSeasonPopup
server POST /server/clock {"add": "16.11:58:00"}
tap OnClick_BattlePass
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: - 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
    + BattlePassPopup: Lantern Pass | <Icon_BettlePass_NormalStep> | 3 | <bar 0.54> | 70/130 | <SeasonMark_202612> | Season ends in | until 01-01 00:00 | <Icon_BettlePass_Step> | Premium pass | Free | Premium | Last level | <medallion_gold> | 30 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone x 1 | <icon_lock> | Premium | <prop_lantern> | Buy the pass today and start at level 19! | Take all | <mark>
    + BattlePassPopupElement: <item_gold> | 200 | <diamond> | <medallion_gold> | 1 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <diamond> | <medallion_gold> | 2 | <item_polish> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_stamina> | 10 | <diamond> | <bar 0.50> | <medallion_gold> | 3 | <item_gold> | 600 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 300 | <bar 0.00> | <medallion_gold grey> | 4 | <gem_amber> | 1 | <icon_lock> | <icon_skip> | 30 | <prop_diamond>
    + BattlePassPopupElement: <item_diamond> | 10 | <bar 0.00> | <medallion_gold grey> | 5 | <item_ember> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 200 | <bar 0.00> | <medallion_gold grey> | 6 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <bar 0.00> | <medallion_gold grey> | 7 | <item_polish> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_stamina> | 10 | <bar 0.00> | <medallion_gold grey> | 8 | <item_gold> | 600 | <icon_lock>
    - CharacterThumbnail
sleep 130
      Hud_Lobby: 3 | <bar 0.54> -> 1 | <bar 0.00>
      BattlePassPopup: 3 | <bar 0.54> | 70/130 | <SeasonMark_202612> -> 1 | <bar 0.00> | 0/110 | <SeasonMark_202701>; until 01-01 00:00 -> until 02-01 00:00; Premium - <prop_lantern> | Buy the pass today and start at level 19!
      BattlePassPopupElement: <diamond> + <bar 0.50>
      BattlePassPopupElement: <diamond> | <medallion_gold> -> <bar 0.00> | <medallion_gold grey>; <icon_lock> + <icon_skip> | 30 | <prop_diamond>
      BattlePassPopupElement: <diamond> | <bar 0.50> | <medallion_gold> -> <bar 0.00> | <medallion_gold grey>
      BattlePassPopupElement: <icon_lock> - <icon_skip> | 30 | <prop_diamond>
    + MessageBoxConfirm: Information | This season is over. A new pass is waiting for you! | Confirm
tap Confirm
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: + 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> - <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - BattlePassPopup, 8 BattlePassPopupElement, MessageBoxConfirm
tap Lobby_Root.OnClickEvent
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: - 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
    + GameEventPopup: Events | This month | Always here | <prop_calendar> | Calendar
    + GameEventTabElement: Lamps of the Month | <mark>
    + GameEventTabElement: Lantern Wheel | <diamond>
    + GameEventTabElement: Seven Suppers | <diamond>
    + GameEventTabElement: News by Letter | <diamond>
    + GameEventMissionPage: <prop_lantern> | Light the lamps of the month and earn tickets for the wheel. | Time left | until 02-01 00:00
    + MissionListItem: <item_wheel_ticket> | 1 | Sign in for 1 day | 1/1 | until 02-01 00:00 | Take
    + MissionListItem: <item_diamond> | 50 | Defeat 100 monsters | <bar 0.00> | 0/100 | until 02-01 00:00 | Go
    + MissionListItem: <item_wheel_ticket> | 1 | Pass 10 stages | <bar 0.00> | 0/10 | until 02-01 00:00 | Go
    - CharacterThumbnail
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: + 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> - <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - GameEventPopup, 4 GameEventTabElement, GameEventMissionPage, 3 MissionListItem
tap OnClick_BattlePass
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: - 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
    + BattlePassPopup: Lantern Pass | <Icon_BettlePass_NormalStep> | 1 | <bar 0.00> | 0/110 | <SeasonMark_202701> | Season ends in | until 02-01 00:00 | <Icon_BettlePass_Step> | Premium pass | Free | Premium | Last level | <medallion_gold> | 30 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone x 1 | <icon_lock> | Premium | Take all | <mark>
    + BattlePassPopupElement: <item_gold> | 200 | <diamond> | <bar 0.50> | <medallion_gold> | 1 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <bar 0.00> | <medallion_gold grey> | 2 | <item_polish> | 2 | <icon_lock> | <icon_skip> | 30 | <prop_diamond>
    + BattlePassPopupElement: <item_stamina> | 10 | <bar 0.00> | <medallion_gold grey> | 3 | <item_gold> | 600 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 300 | <bar 0.00> | <medallion_gold grey> | 4 | <gem_amber> | 1 | <icon_lock>
    + BattlePassPopupElement: <item_diamond> | 10 | <bar 0.00> | <medallion_gold grey> | 5 | <item_ember> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 200 | <bar 0.00> | <medallion_gold grey> | 6 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <bar 0.00> | <medallion_gold grey> | 7 | <item_polish> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_stamina> | 10 | <bar 0.00> | <medallion_gold grey> | 8 | <item_gold> | 600 | <icon_lock>
    - CharacterThumbnail
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: + 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> - <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - BattlePassPopup, 8 BattlePassPopupElement
tap OnClickWeeklyAttendance
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: <icon_mail> - <diamond>
    + WeeklyAttendancePopup: Seven Evenings | A gift for every evening you come to light the lamps. | <icon_time> | until 02-01 00:00
    + WeeklyAttendanceIcon: Day 1 | <item_gold> | 300 | <mark>
    + WeeklyAttendanceIcon: Day 2 | <item_scrap> | 10
    + WeeklyAttendanceIcon: Day 3 | <item_diamond> | 30
    + WeeklyAttendanceIcon: Day 4 | <item_stamina> | 20
    + WeeklyAttendanceIcon: Day 5 | <item_polish> | 3
    + WeeklyAttendanceIcon: Day 6 | <item_gold> | 1,000
    + WeeklyAttendanceIcon: Day 7 | <item_diamond> | 100
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: <icon_mail> + <diamond>
    - WeeklyAttendancePopup, 7 WeeklyAttendanceIcon
tap Hud_Lobby.OnClickMail
    + MailPopup: Letters | Take all | Welcome! | <prop_hourglass> | 13d | The lamp is filled, and the monsters know you're coming. Here's a little something for the road. – Marla | <orb_health> | <icon_pass> | Take
    + MailListItem: <tile_secondary> | <icon_mail> | Welcome! | <icon_time> | 13d | <item_gold> | <item_diamond>
    + MailListItem: <tile_secondary> | <icon_mail> | Gifts from last month's Lantern Pass | <icon_time> | Unlimited | <item_gold> | <item_scrap> | <item_stamina>
    + MailListItem: <tile_secondary> | <icon_mail> | Rewards you left behind | <icon_time> | Unlimited | <item_gold> | <item_wheel_ticket> | <item_scrap>
    + ItemSlot: <item_gold> | 500
    + ItemSlot: <item_diamond> | 50
tap "Gifts from last month's Lantern Pass"
      MailPopup: Welcome! -> Gifts from last month's Lantern Pass; 13d | The lamp is filled, and the monsters know you're coming. Here's a little something for the road. – Marla -> Unlimited | These were still on the shelf with your name on them. Nothing is missing.
      MailListItem: <icon_mail> -> <prop_gift>
      ItemSlot: 500 -> 200
      ItemSlot: <item_diamond> | 50 -> <item_scrap> | 5
    + ItemSlot: <item_stamina> | 10
tap OnClickReceive
      Hud_Lobby: 60 -> 70; 500 -> 1,600; 100 -> 150; <icon_mail> - <diamond>; <prop_gift> + <diamond>
      MailPopup: Letters + (off); Unlimited -> 30d; Take -> Taken
      MailListItem: <icon_mail> -> <check>
      MailListItem: <prop_gift> -> <check>; Unlimited -> 30d
      MailListItem: <icon_mail> -> <check>; Unlimited -> 30d
    + CommonRewardPopup: For you! | <item_gold> | 1,100 | <item_diamond> | 50 | <item_wheel_ticket> | 1 | <item_scrap> | 15 | <item_stamina> | 10 | OK
tap OK
    - CommonRewardPopup
key Escape
    - MailPopup, 3 MailListItem, 3 ItemSlot
tap OnClickRoom(12)
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Crafting + <diamond>
    + MultiModeRoot: <Arena_Hall> | Lantern Race | <prop_hourglass> | 30d 23h 58min | <prop_gift> | Season gifts | Race grade 1 | <star_off> | <star_off> | <star_off> | <Chapter_Forest> | <medallion> | <icon_help> | Whispering Woods | Rewards for this grade | This season's snack | <snack_season_broth> | Season Broth | <prop_trophy> | No league yet this season. Your first race will put you in one. | Standings | Stats | LV 1 | 0/100 | <bar 0.00>
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + ItemSlot: <item_gold> | 50~100
    + SeasonLevelStatSlot: <icon_attack> | Attack | 22
    + SeasonLevelStatSlot: <icon_defence> | Defence | 19
    + SeasonLevelStatSlot: <icon_health> | Health | 20
    + SeasonLevelStatSlot: <icon_luck> | Luck | 21
      Hud_Lobby: 10 | Lampling1 | <bar 0.34> | 185 | /540 -> Lantern Race; 150 - <icon_mail> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> | <diamond>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 02-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
    - 7 LobbyRoom, CharacterThumbnail
tap MultiModeNewSeasonPopup.Close
    - MultiModeNewSeasonPopup
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | Join a league
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Crafting - <diamond>
      Hud_Lobby: Lantern Race -> 10 | Lampling1 | <bar 0.34> | 185 | /540; 150 + <icon_mail> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - MultiModeRoot, 3 MultiModeDoor, ItemSlot, 4 SeasonLevelStatSlot
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Crafting + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 15 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | Pim | Max HP | <icon_health> | 80 | Heroes | Bag | 7/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | Gems | Other | <diamond> | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <item_wheel_ticket> | 1 | <diamond>
    + ItemSlot: <item_scrap> | 15 | <diamond>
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
      Hud_Lobby: 10 | Lampling1 | <bar 0.34> | 185 | /540 -> Equipment; <icon_mail> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> | <diamond> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
