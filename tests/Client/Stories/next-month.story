# A month later: another lantern, another pass, another sheet; what belonged to the old season is gone, and what was earned is not lost.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 3000}}
server POST cheat/add-item {"ItemForm": {"itemType": "배틀패스경험치", "itemId": "0", "itemValue": 300}}
server POST attendance/reward-attendance {}
server POST cheat/set-stamina {"StaminaValue": 10}
wait MultiModeNewSeasonPopup
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | Events | <prop_event> | <icon_help>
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
    + Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 | <prop_stamina> | 10 | /60 | until 12-15 12:05 | <prop_coin> | 800 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <mark> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 3 | <bar 0.54> | <tile_hero> | <prop_gift> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
tap OK
    - MultiModeNewSeasonPopup
tap Room_Inventory
      Lobby_Root: <prop_calendar> + <diamond>; <prop_event> + <mark>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 15 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | Pim | Max HP | <icon_health> | 80 | Heroes | Bag | 5/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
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
      Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <mark> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 3 | <bar 0.54> | <tile_hero> | <prop_gift> | <diamond> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap Type_Season
      EquipmentRoot: <Room_Armoury> - (on); <Icon_Tab_Accessory> + (on)
      CommonNormalCard: <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker -> <Equipment_Season_None> | <equip_season_lantern> | Season Lantern; <Icon_Tab_Weapon> -> <Icon_Tab_Season>
    - 2 EquipmentSlot
key Escape
      Lobby_Root: <prop_calendar> - <diamond>; <prop_event> - <mark>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | Join a league
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Equipment -> 11 | Lampling1 | <bar 0.55> | 345 | /623; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <mark> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 3 | <bar 0.54> | <tile_hero> | <prop_gift> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, OwnedList, 24 ItemSlot
server POST /server/clock {"add": "17.00:00:00"}
sleep 70
      Lobby_Root: <prop_calendar> + <mark>
      Hud_Lobby: 10 -> 60; /60 - until 12-15 12:05; <mark> -> <diamond>; 3 | <bar 0.54> -> 1 | <bar 0.00>; <prop_gift> - <diamond>
restart
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 02-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
wait Lobby_Root
tap OK
    - MultiModeNewSeasonPopup
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 15 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | Pim | Max HP | <icon_health> | 80 | Heroes | Bag | 5/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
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
      Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | Join a league
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Equipment -> 11 | Lampling1 | <bar 0.55> | 345 | /623; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap OnClick_BattlePass
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: - 11 | Lampling1 | <bar 0.55> | 345 | /623 | <prop_stamina> | 60 | /60 | <prop_coin> | 800 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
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
      Hud_Lobby: + 11 | Lampling1 | <bar 0.55> | 345 | /623 | <prop_stamina> | 60 | /60 | <prop_coin> | 800 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> - <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - BattlePassPopup, 8 BattlePassPopupElement
tap Hud_Lobby.OnClickMail
    + MailPopup: Letters | Take all | Welcome! | <prop_hourglass> | 12d | The lamp is filled, and the monsters know you're coming. Here's a little something for the road. – Marla | <orb_health> | <icon_pass> | Take
    + MailListItem: <tile_secondary> | <icon_mail> | Welcome! | <icon_time> | 12d | <item_gold> | <item_diamond>
    + MailListItem: <tile_secondary> | <icon_mail> | Rewards you left behind | <icon_time> | Unlimited | <item_gold> | <item_wheel_ticket>
    + MailListItem: <tile_secondary> | <icon_mail> | Gifts from last month's Lantern Pass | <icon_time> | Unlimited | <item_gold> | <item_scrap> | <item_stamina>
    + ItemSlot: <item_gold> | 500
    + ItemSlot: <item_diamond> | 50
key Escape
    - MailPopup, 3 MailListItem, 2 ItemSlot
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
tap Lobby_Root.OnClickEvent
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: - 11 | Lampling1 | <bar 0.55> | 345 | /623 | <prop_stamina> | 60 | /60 | <prop_coin> | 800 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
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
