# The same player today and tomorrow: the sheet, the pass that was bought, a supper a day, the daily gift, stamina, and a name.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "배틀패스경험치", "itemId": "0", "itemValue": 300}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 5000}}
server POST shop/buy {"TableId": "300", "ShopId": "first_lunchbox"}
server POST shop/buy {"TableId": "301", "ShopId": "weekly_bread"}
server POST shop/monthly-daily-reward {"GroupId": "monthly"}
server POST attendance/reward-attendance {}
server POST cheat/set-stamina {"StaminaValue": 10}
wait Lobby_Root
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | Events | <prop_event> | <icon_help>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 0/1 | Go
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 10 | /60 | until 12-15 12:05 | <prop_coin> | 4,500 | <prop_diamond> | 4,810 | <icon_mail> | <diamond> | <icon_mission> | <mark> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 3 | <bar 0.54> | <tile_hero> | <prop_gift> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap OnClickRoom(14)
    + SpecialSurpriseGiftPopup: Daily Gift | One gift for each video, and each is better than the last. | until 12-16 00:00
    + SpecialSurpriseItem: <item_gold> | 200 | <icon_ad>
    + SpecialSurpriseItem: <item_scrap> | 5
    + SpecialSurpriseItem: <item_stamina> | 5
    + SpecialSurpriseItem: <item_diamond> | 10
    + SpecialSurpriseItem: <item_diamond> | 20
tap Watch
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 6
      Hud_Lobby: 4,500 -> 4,700
      SpecialSurpriseItem: <icon_ad> -> <medallion> | <check>
      SpecialSurpriseItem: 5 + (off) | <icon_ad> | until 12-15 12:05
    + CommonRewardPopup: For you! | <item_gold> | 200 | Gold | OK
    - OwnVideoPopup
tap OK
    - CommonRewardPopup
key Escape
    - SpecialSurpriseGiftPopup, 5 SpecialSurpriseItem
tap OnClick_BattlePass
      Lobby_Root: <prop_event> + <diamond>
      Hud_Lobby: - 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 10 | /60 | until 12-15 12:05 | <prop_coin> | 4,700 | <prop_diamond> | 4,810 | <icon_mail> | <diamond> | <icon_mission> | <mark> | <icon_list>
    + BattlePassPopup: Lantern Pass | <Icon_BettlePass_NormalStep> | 3 | <bar 0.54> | 70/130 | <SeasonMark_202612> | Season ends in | until 01-01 00:00 | <Icon_BettlePass_Step> | Premium pass | Free | Premium | Last level | <medallion_gold> | 30 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone x 1 | <icon_lock> | Premium | <prop_lantern> | Buy the pass today and start at level 11! | Take all | <mark>
    + BattlePassPopupElement: <item_gold> | 200 | <diamond> | <medallion_gold> | 1 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <diamond> | <medallion_gold> | 2 | <item_polish> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_stamina> | 10 | <diamond> | <bar 0.50> | <medallion_gold> | 3 | <item_gold> | 600 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 300 | <bar 0.00> | <medallion_gold grey> | 4 | <gem_amber> | 1 | <icon_lock> | <icon_skip> | 30 | <prop_diamond>
    + BattlePassPopupElement: <item_diamond> | 10 | <bar 0.00> | <medallion_gold grey> | 5 | <item_ember> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 200 | <bar 0.00> | <medallion_gold grey> | 6 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <bar 0.00> | <medallion_gold grey> | 7 | <item_polish> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_stamina> | 10 | <bar 0.00> | <medallion_gold grey> | 8 | <item_gold> | 600 | <icon_lock>
    - CharacterThumbnail
tap BattlePassPopup.OnClickBuy
    + BattlePassBuyPopup: Premium pass | Buy the pass today and start at level 11! | <bubble_tail> | All that this season holds for you | <item_diamond> | 180 | <item_polish> | 12 | <item_gold> | 3,600 | <gem_amber> | 6 | <item_ember> | 6 | <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | 1 | <Equipment_Hero> | <equip_patient_kettle> | <Icon_Tab_BookMark> | 1 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | 1 | This season | Opens the second row of this month's pass. | <item_diamond_Small> | 500 | Forever | Opens the second row of this pass and all to come. | <item_diamond_Small> | 2,500 | Maybe later
tap "500"
    + MessageBoxCurrency: Price | Buy this pass? (This season) | <item_diamond_Small> | 500 | OK
tap Click_OK
      Hud_Lobby: <Icon_NormalPass> -> <Icon_BettlePass_Step>; 3 | <bar 0.54> -> 11 | <bar 0.62>
      BattlePassPopup: <Icon_BettlePass_NormalStep> | 3 | <bar 0.54> | 70/130 -> <Icon_BettlePass_Step> | 11 | <bar 0.62> | 130/210; <icon_lock> | Premium | <prop_lantern> | Buy the pass today and start at level 11! -> (off) | Take
      BattlePassPopupElement: 200 -> 300; <medallion_gold> + 9 | <gem_amber>; <item_diamond> | 30 | <icon_lock> -> <diamond>
      BattlePassPopupElement: <item_scrap> | 5 -> <item_diamond> | 10; 2 | <item_polish> | 2 | <icon_lock> -> 10 | <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | 1 | <diamond>
      BattlePassPopupElement: <item_stamina> | 10 -> <item_gold> | 200; 3 | <item_gold> | 600 | <icon_lock> -> 11 | <item_diamond> | 30 | <diamond>
      BattlePassPopupElement: <item_gold> | 300 -> <item_scrap> | 5; 4 | <gem_amber> | 1 | <icon_lock> -> 12 | <item_polish> | 2
      BattlePassPopupElement: <item_diamond> -> <item_stamina>; 5 | <item_ember> | 2 | <icon_lock> -> 13 | <item_gold> | 600
      BattlePassPopupElement: 200 -> 300; 6 | <item_diamond> | 30 | <icon_lock> -> 14 | <gem_amber> | 1
      BattlePassPopupElement: <item_scrap> | 5 -> <item_diamond> | 10; 7 | <item_polish> -> 15 | <item_ember>; 2 - <icon_lock>
      BattlePassPopupElement: <bar 0.00> | <medallion_gold grey> -> <diamond> | <medallion_gold>; <icon_lock> -> <diamond>
      BattlePassBuyPopup: Premium pass - Buy the pass today and start at level 11! | <bubble_tail>; <item_diamond_Small> | 500 -> <check> | Yours
    - MessageBoxCurrency
tap BattlePassBuyPopup.Close
    - BattlePassBuyPopup
tap BattlePassPopupElement.OnClickReward(1)
      BattlePassPopupElement: <diamond> -> <check>
    + CommonRewardPopup: For you! | <tile_advanced> | <gem_amber> | Amber | OK
tap OK
    - CommonRewardPopup
key Escape
      Lobby_Root: <prop_event> - <diamond>
      Hud_Lobby: + 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 10 | /60 | until 12-15 12:05 | <prop_coin> | 4,700 | <prop_diamond> | 4,310 | <icon_mail> | <diamond> | <icon_mission> | <mark> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - BattlePassPopup, 8 BattlePassPopupElement
tap Lobby_Root.OnClickEvent
      Lobby_Root: <prop_event> + <diamond>
      Hud_Lobby: - 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 10 | /60 | until 12-15 12:05 | <prop_coin> | 4,700 | <prop_diamond> | 4,310 | <icon_mail> | <diamond> | <icon_mission> | <mark> | <icon_list>
    + GameEventPopup: Events | This month | Always here | <prop_calendar> | Calendar
    + GameEventTabElement: Lamps of the Month | <mark>
    + GameEventTabElement: Lantern Wheel | <diamond>
    + GameEventTabElement: Seven Suppers | <diamond>
    + GameEventTabElement: News by Letter | <diamond>
    + GameEventMissionPage: <prop_lantern> | Light the lamps of the month and earn tickets for the wheel. | Time left | until 01-01 00:00
    + MissionListItem: <item_wheel_ticket> | 1 | Sign in for 1 day | 1/1 | until 01-01 00:00 | Take
    + MissionListItem: <item_diamond> | 50 | Defeat 100 monsters | <bar 0.00> | 0/100 | until 01-01 00:00 | Go
    + MissionListItem: <item_wheel_ticket> | 1 | Pass 10 stages | <bar 0.00> | 0/10 | until 01-01 00:00 | Go
    - CharacterThumbnail
tap "Seven Suppers"
    + GameEventPurchasePage: <prop_gift> | Each evening the table is laid for you.
    + GameEventPurchaseElement: Day 1 | <item_stamina> | 20 | Take
    + GameEventPurchaseElement: Day 2 | <item_gold> | 600 | <icon_time> | until 12-16 00:00
    + GameEventPurchaseElement: Day 3 | <item_polish> | 2 | <icon_time> | until 12-17 00:00
    + GameEventPurchaseElement: Day 4 | <item_diamond> | 40 | <icon_time> | until 12-18 00:00
    + GameEventPurchaseElement: Day 5 | <item_ember> | 2 | <item_stamina> | 20 | <icon_time> | until 12-19 00:00
    + GameEventPurchaseElement: Day 6 | <item_gold> | 1,500 | <icon_time> | until 12-20 00:00
    + GameEventPurchaseElement: Day 7 | <item_diamond> | 80 | <item_picnic_basket> | 1 | <icon_time> | until 12-21 00:00
    - GameEventMissionPage, 3 MissionListItem
tap Take
      GameEventTabElement: Seven Suppers - <diamond>
      GameEventPurchaseElement: Take -> <check>
    + CommonRewardPopup: For you! | <item_stamina> | 20 | Stamina | OK
tap OK
    - CommonRewardPopup
tap OnClickEventCalendar
    + GameEventCalendarPopup: This week
    + CalendarDay: Wed | 12/9
    + CalendarDay: Thu | 12/10
    + CalendarDay: Fri | 12/11
    + CalendarDay: Sat | 12/12
    + CalendarDay: Sun | 12/13
    + CalendarDay: Mon | 12/14
    + CalendarDay: Tue | 12/15
    + GameEventCalendaElement: Lamps of the Month
    + GameEventCalendaElement: Lantern Wheel
    + GameEventCalendaElement: Dusk Festival (Lv.10)
key Escape
    - GameEventCalendarPopup, 7 CalendarDay, 3 GameEventCalendaElement
tap "News by Letter"
      GameEventTabElement: News by Letter - <diamond>
    + GameEventEmailSubscribePage: <prop_mail> | We write when a new road opens or a new guest arrives. | Your e-mail address | Subscribe | Our thanks | <item_diamond> | 50
    - GameEventPurchasePage, 7 GameEventPurchaseElement
key Escape
      Lobby_Root: <prop_event> - <diamond>
      Hud_Lobby: + 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 30 | /60 | until 12-15 12:05 | <prop_coin> | 4,700 | <prop_diamond> | 4,310 | <icon_mail> | <diamond> | <icon_mission> | <mark> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - GameEventPopup, 4 GameEventTabElement, GameEventEmailSubscribePage
tap OnClickAddStamina
    + StaminaPopup: Stamina | <prop_stamina> | Restores 30 stamina | <item_diamond_Small> | 50 | <prop_clapper> | Restores 10 stamina | <icon_ad> | 3
tap StaminaPopup.OnClickAd
    + OwnVideoPopup: <Room_Workshop> | Claw & Anvil | You break it, we bend it. | <icon_gift> | 3
sleep 6
      Hud_Lobby: 30 -> 40
      StaminaPopup: 3 -> 2
    + CommonRewardPopup: For you! | <item_stamina> | 10 | Stamina | OK
    - OwnVideoPopup
tap OK
    - CommonRewardPopup
key Escape
    - StaminaPopup
tap Hud_Lobby.OnClickPlayer
    + LobbyPlayerInfoPopup: Lamplighter | Dusk Cloak | Lampling1 | <icon_name> | 6 | <bar 0.13> | 35 | /268 | Stats
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap OnClickNickName
    + NickNameSettingPopup: Your name | 2 to 12 characters: A to Z, 0 to 9, Korean, Japanese or Chinese. No accents. | New name | (0/12) | Check | (off) | Change for free
type Name Wickling
      NickNameSettingPopup: New name | (0/12) -> [Wickling] | (8/12)
tap OnClickCheck
    ! This name is available!
      NickNameSettingPopup: Check - (off)
tap Change
    ! Your name has been changed.
      Hud_Lobby: Lampling1 -> Wickling
      LobbyPlayerInfoPopup: Lampling1 -> Wickling
    - NickNameSettingPopup
key Escape
    - LobbyPlayerInfoPopup, CharacterThumbnail
server POST /server/clock {"add": "12:00:00"}
sleep 70
      Lobby_Root: <prop_calendar> + <mark>
      Hud_Lobby: 40 -> 60; /60 - until 12-15 12:05; <mark> -> <diamond>; <prop_gift> - <diamond>
restart
wait Lobby_Root
tap OnClick_BattlePass
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: - 6 | Wickling | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 4,700 | <prop_diamond> | 4,310 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
    + BattlePassPopup: Lantern Pass | <Icon_BettlePass_Step> | 11 | <bar 0.62> | 130/210 | <SeasonMark_202612> | Season ends in | until 01-01 00:00 | <Icon_BettlePass_Step> | Premium pass | Free | Premium | Last level | <medallion_gold> | 30 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone x 1 | (off) | Take | Take all | <mark>
    + BattlePassPopupElement: <item_gold> | 300 | <diamond> | <medallion_gold> | 9 | <gem_amber> | 1 | <check>
    + BattlePassPopupElement: <item_diamond> | 10 | <diamond> | <medallion_gold> | 10 | <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | 1 | <diamond>
    + BattlePassPopupElement: <item_gold> | 200 | <diamond> | <bar 0.50> | <medallion_gold> | 11 | <item_diamond> | 30 | <diamond>
    + BattlePassPopupElement: <item_scrap> | 5 | <bar 0.00> | <medallion_gold grey> | 12 | <item_polish> | 2 | <icon_skip> | 30 | <prop_diamond>
    + BattlePassPopupElement: <item_stamina> | 10 | <bar 0.00> | <medallion_gold grey> | 13 | <item_gold> | 600
    + BattlePassPopupElement: <item_gold> | 300 | <bar 0.00> | <medallion_gold grey> | 14 | <gem_amber> | 1
    + BattlePassPopupElement: <item_diamond> | 10 | <bar 0.00> | <medallion_gold grey> | 15 | <item_ember> | 2
    + BattlePassPopupElement: <item_stamina> | 10 | <diamond> | <medallion_gold> | 8 | <item_gold> | 600 | <diamond>
    - CharacterThumbnail
tap BattlePassPopup.OnClickBuy
    + BattlePassBuyPopup: Premium pass | All that this season holds for you | <item_diamond> | 180 | <item_polish> | 12 | <item_gold> | 3,600 | <gem_amber> | 6 | <item_ember> | 6 | <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | 1 | <Equipment_Hero> | <equip_patient_kettle> | <Icon_Tab_BookMark> | 1 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | 1 | This season | Opens the second row of this month's pass. | <check> | Yours | Forever | Opens the second row of this pass and all to come. | <item_diamond_Small> | 2,500 | Maybe later
key Escape
    - BattlePassBuyPopup
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: + 6 | Wickling | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 4,700 | <prop_diamond> | 4,310 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> - <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - BattlePassPopup, 8 BattlePassPopupElement
tap OnClickWeeklyAttendance
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: <icon_mail> - <diamond>
    + WeeklyAttendancePopup: Seven Evenings | A gift for every evening you come to light the lamps. | <icon_time> | until 01-01 00:00
    + WeeklyAttendanceIcon: Day 1 | <item_gold> | 300 | <check>
    + WeeklyAttendanceIcon: Day 2 | <item_scrap> | 10 | <mark>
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
      Hud_Lobby: - 6 | Wickling | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 4,700 | <prop_diamond> | 4,310 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
    + GameEventPopup: Events | This month | Always here | <prop_calendar> | Calendar
    + GameEventTabElement: Lamps of the Month | <mark>
    + GameEventTabElement: Lantern Wheel | <diamond>
    + GameEventTabElement: Seven Suppers | <diamond>
    + GameEventTabElement: News by Letter
    + GameEventMissionPage: <prop_lantern> | Light the lamps of the month and earn tickets for the wheel. | Time left | until 01-01 00:00
    + MissionListItem: <item_wheel_ticket> | 1 | Sign in for 1 day | 1/1 | until 01-01 00:00 | Take
    + MissionListItem: <item_diamond> | 50 | Defeat 100 monsters | <bar 0.00> | 0/100 | until 01-01 00:00 | Go
    + MissionListItem: <item_wheel_ticket> | 1 | Pass 10 stages | <bar 0.00> | 0/10 | until 01-01 00:00 | Go
    - CharacterThumbnail
tap "Seven Suppers"
    + GameEventPurchasePage: <prop_gift> | Each evening the table is laid for you.
    + GameEventPurchaseElement: Day 1 | <item_stamina> | 20 | <check>
    + GameEventPurchaseElement: Day 2 | <item_gold> | 600 | Take
    + GameEventPurchaseElement: Day 3 | <item_polish> | 2 | <icon_time> | until 12-17 00:00
    + GameEventPurchaseElement: Day 4 | <item_diamond> | 40 | <icon_time> | until 12-18 00:00
    + GameEventPurchaseElement: Day 5 | <item_ember> | 2 | <item_stamina> | 20 | <icon_time> | until 12-19 00:00
    + GameEventPurchaseElement: Day 6 | <item_gold> | 1,500 | <icon_time> | until 12-20 00:00
    + GameEventPurchaseElement: Day 7 | <item_diamond> | 80 | <item_picnic_basket> | 1 | <icon_time> | until 12-21 00:00
    - GameEventMissionPage, 3 MissionListItem
tap Take
      GameEventTabElement: Seven Suppers - <diamond>
      GameEventPurchaseElement: Take -> <check>
    + CommonRewardPopup: For you! | <item_gold> | 600 | Gold | OK
tap OK
    - CommonRewardPopup
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: + 6 | Wickling | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 5,300 | <prop_diamond> | 4,310 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> - <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - GameEventPopup, 4 GameEventTabElement, GameEventPurchasePage, 7 GameEventPurchaseElement
tap OnClickShop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 5,300 | <prop_diamond> | 4,310
    + ShopPackageContent: 50% more! | (off) | Sold out | Sold out
    + ShopPackageArt: <shop_lunch_box> | <item_gold> | 3,000 | <item_scrap> | 20 | <item_polish> | 3 | <tile_advanced> | <gem_amber>
    + ShopCategoryElement: Bundles
    + ShopTabElement: (on) | First Lunchbox
    + ShopTabElement: Smith's Toolbox
    + ShopTabElement: Road Provisions
    + ShopCategoryElement: Deliveries
    + ShopTabElement: Soup Delivery | <diamond>
tap Tab_301
    + ShopMonthlyPackageContent: Take today's share
    + ShopMonthlyPackagePrefab: until 12-22 00:00
    + ShopMonthlyPackageItem: <shop_delivery> | 30 days | At once | <item_diamond> | 60 | <item_stamina> | 30 | <line_soft> | Each day | <item_diamond> | 15 | <item_diamond_Small> | 300
    + ShopMonthlyPackageItem: <shop_delivery> | 7 days | At once | <item_gold> | 500 | <line_soft> | Each day | <item_gold> | 200 | <item_scrap> | 3 | until 12-22 00:00 | <medallion> | <check>
      ShopTabElement: - (on)
      ShopTabElement: + (on)
    - ShopPackageContent, ShopPackageArt
key Escape
    - ShopRoot, ShopMonthlyPackageContent, ShopMonthlyPackagePrefab, 2 ShopMonthlyPackageItem, 2 ShopCategoryElement, 4 ShopTabElement
tap OnClickAddStamina
    + StaminaPopup: Stamina | <prop_stamina> | Restores 30 stamina | (off) | <item_diamond_Small> | 50 | <prop_clapper> | Restores 10 stamina | (off) | <icon_ad> | 3
key Escape
    - StaminaPopup
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap OnClickAchieveMent
      Hud_Lobby: <icon_list> - Guide | Achievements | Past runs | Options
    + AchievementPopup: Achievements
    + MissionListItem: <item_diamond> | 20 | Defeat 100 monsters | <bar 0.00> | 0/100 | Go
    + MissionListItem: <item_diamond> | 30 | Clear 10 chapters | <bar 0.00> | 0/10 | Go
    + MissionListItem: <item_diamond> | 20 | Deal 10,000 damage in all | <bar 0.00> | 0/10,000 | Go
    + MissionListItem: <item_diamond> | 20 | Deal 50 damage in one hit | <bar 0.00> | 0/50 | Go
    + MissionListItem: <item_diamond> | 20 | Reinforce equipment 20 times | <bar 0.00> | 0/20 | Go
    + MissionListItem: <item_diamond> | 20 | Gain 50 snacks | <bar 0.00> | 0/50 | Go
key Escape
    - AchievementPopup, 6 MissionListItem
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap OnClickGuideMission
      Hud_Lobby: <icon_list> - Guide | Achievements | Past runs | Options
    + GuideMissionPopup: Guide
    + MissionListItem: <item_gold> | 200 | Clear 1 chapter | <bar 0.00> | 0/1 | Go
key Escape
    - GuideMissionPopup, MissionListItem
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap OnClickOption
      Hud_Lobby: <icon_list> - Guide | Achievements | Past runs | Options
    + LobbyOptionPopup: Options | Player ID | 1 | Copy | Diamonds | <prop_diamond> | 4,310 | paid | 0 | Privacy | Terms | Credits | Sign out | Delete account | 0.1.0.0.Local
    + ToggleGameObject: (on) | Account
    + ToggleGameObject: Game
    + ToggleGameObject: Language
