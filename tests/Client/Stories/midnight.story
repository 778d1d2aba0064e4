# Somebody stays up: what belongs to the day begins anew before his eyes.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 3000}}
server POST attendance/reward-attendance {}
server POST shop/buy {"TableId": "301", "ShopId": "monthly_soup"}
server POST shop/monthly-daily-reward {"GroupId": "monthly"}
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 90 | /60 | <prop_coin> | 800 | <prop_diamond> | 2,875 | <icon_mail> | <diamond> | <icon_mission> | <mark> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Hud_Lobby.OnClickMission
      Hud_Lobby: <mark> -> <diamond>; <prop_gift> - <diamond>
    + MissionMain: Missions | (on) | Daily | <mark> | Weekly | <icon_time> | until 12-16 00:00 | <prop_star> | <bar 0.00> | 0/100
    + GiftBox: <prop_gift> | 20
    + GiftBox: <prop_gift> | 60
    + GiftBox: <prop_gift> | 100
    + MissionListItem: <item_gold> | 50 | Sign in | 1/1 | <prop_star> | 20 | Take
    + MissionListItem: <item_gold> | 100 | Go on 1 run | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
    + MissionListItem: <item_gold> | 100 | Pass 8 stages | <bar 0.00> | 0/8 | <prop_star> | 20 | Go
    + MissionListItem: <item_stamina> | 5 | Defeat 15 monsters | <bar 0.00> | 0/15 | <prop_star> | 20 | Go
    + MissionListItem: <item_scrap> | 3 | Reinforce equipment 1 time | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
tap MissionListItem.OnClickComplete
      Hud_Lobby: 800 -> 850
      MissionMain: <bar 0.00> | 0/100 -> <bar 0.20> | 20/100
      MissionListItem: Take -> <check>
key Escape
      Hud_Lobby: <diamond> -> <mark>; <prop_gift> + <diamond>
    - MissionMain, 3 GiftBox, 5 MissionListItem
tap OnClickCurrency(true)
    + ShopRoot: <Shop_Shelves> | Shop | <prop_coin> | 850 | <prop_diamond> | 2,875
    + ShopSlot: <shop_gold_1> | 3/3 | Gold | 200 | <icon_ad> | Free | <diamond>
    + ShopSlot: <shop_gold_1> | Gold | 1,000 | <item_diamond_Small> | 50
    + ShopSlot: <shop_gold_2> | Gold | 5,500 | <item_diamond_Small> | 250
    + ShopSlot: <shop_gold_3> | Gold | 12,000 | <item_diamond_Small> | 500
    + ShopCategoryElement: Treasure
    + ShopTabElement: Treasure Box | <diamond>
    + ShopTabElement: Golden Cabinet | <icon_lock>
    + ShopTabElement: Picnic
    + ShopCategoryElement: Shelves
    + ShopTabElement: (on) | Gold | <diamond>
    + ShopTabElement: Diamonds
    + ShopTabElement: Materials
tap OnClickAd
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 6
      Hud_Lobby: 850 -> 1,050
      ShopRoot: 850 -> 1,050
      ShopSlot: 3/3 -> 2/3
    + CommonRewardPopup: For you! | <item_gold> | 200 | Gold | OK
    - OwnVideoPopup
tap OK
    - CommonRewardPopup
key Escape
    - ShopRoot, 4 ShopSlot, 2 ShopCategoryElement, 6 ShopTabElement
tap OnClickShop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 1,050 | <prop_diamond> | 2,875
    + ShopPackageContent: 50% more! | Buy (1/1) | <item_diamond_Small> | 200
    + ShopPackageArt: <shop_lunch_box> | <item_gold> | 3,000 | <item_scrap> | 20 | <item_polish> | 3 | <tile_advanced> | <gem_amber>
    + ShopCategoryElement: Bundles
    + ShopTabElement: (on) | First Lunchbox
    + ShopTabElement: Smith's Toolbox
    + ShopTabElement: Road Provisions
    + ShopCategoryElement: Deliveries
    + ShopTabElement: Soup Delivery
tap Tab_301
    + ShopMonthlyPackageContent: See you tomorrow | until 12-16 00:00
    + ShopMonthlyPackagePrefab: until 01-14 00:00
    + ShopMonthlyPackageItem: <shop_delivery> | 30 days | At once | <item_diamond> | 60 | <item_stamina> | 30 | <line_soft> | Each day | <item_diamond> | 15 | +1 treasure for a video | until 01-14 00:00 | <medallion> | <check>
    + ShopMonthlyPackageItem: <shop_delivery> | 7 days | At once | <item_gold> | 500 | <line_soft> | Each day | <item_gold> | 200 | <item_scrap> | 3 | <item_diamond_Small> | 90
      ShopTabElement: - (on)
      ShopTabElement: + (on)
    - ShopPackageContent, ShopPackageArt
server POST /server/clock {"add": "11:59:00"}
sleep 130
      Lobby_Root: <prop_calendar> + <mark>
      Hud_Lobby: <mark> -> <diamond>; <prop_gift> - <diamond>
      ShopMonthlyPackageContent: See you tomorrow | until 12-16 00:00 -> Take today's share
      ShopTabElement: Soup Delivery + <diamond>
key Escape
    - ShopRoot, ShopMonthlyPackageContent, ShopMonthlyPackagePrefab, 2 ShopMonthlyPackageItem, 2 ShopCategoryElement, 4 ShopTabElement
tap Hud_Lobby.OnClickMission
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: <icon_mail> - <diamond>
    + MissionMain: Missions | (on) | Daily | <mark> | Weekly | <icon_time> | until 12-17 00:00 | <prop_star> | <bar 0.00> | 0/100
    + GiftBox: <prop_gift> | 20
    + GiftBox: <prop_gift> | 60
    + GiftBox: <prop_gift> | 100
    + MissionListItem: <item_gold> | 50 | Sign in | 1/1 | <prop_star> | 20 | Take
    + MissionListItem: <item_gold> | 100 | Go on 1 run | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
    + MissionListItem: <item_gold> | 100 | Pass 8 stages | <bar 0.00> | 0/8 | <prop_star> | 20 | Go
    + MissionListItem: <item_stamina> | 5 | Defeat 15 monsters | <bar 0.00> | 0/15 | <prop_star> | 20 | Go
    + MissionListItem: <item_scrap> | 3 | Reinforce equipment 1 time | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: <icon_mail> + <diamond>
    - MissionMain, 3 GiftBox, 5 MissionListItem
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
tap OnClickCurrency(true)
    + ShopRoot: <Shop_Shelves> | Shop | <prop_coin> | 1,050 | <prop_diamond> | 2,875
    + ShopSlot: <shop_gold_1> | 3/3 | Gold | 200 | <icon_ad> | Free | <diamond>
    + ShopSlot: <shop_gold_1> | Gold | 1,000 | <item_diamond_Small> | 50
    + ShopSlot: <shop_gold_2> | Gold | 5,500 | <item_diamond_Small> | 250
    + ShopSlot: <shop_gold_3> | Gold | 12,000 | <item_diamond_Small> | 500
    + ShopCategoryElement: Treasure
    + ShopTabElement: Treasure Box | <diamond>
    + ShopTabElement: Golden Cabinet | <icon_lock>
    + ShopTabElement: Picnic
    + ShopCategoryElement: Shelves
    + ShopTabElement: (on) | Gold | <diamond>
    + ShopTabElement: Diamonds
    + ShopTabElement: Materials
key Escape
    - ShopRoot, 4 ShopSlot, 2 ShopCategoryElement, 6 ShopTabElement
tap OnClickAddStamina
    + StaminaPopup: Stamina | <prop_stamina> | Restores 30 stamina | (off) | <item_diamond_Small> | 50 | <prop_clapper> | Restores 10 stamina | (off) | <icon_ad> | 3
tap "50"
    ! You're still full of energy!
key Escape
    - StaminaPopup
tap OnClickShop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 1,050 | <prop_diamond> | 2,875
    + ShopPackageContent: 50% more! | Buy (1/1) | <item_diamond_Small> | 200
    + ShopPackageArt: <shop_lunch_box> | <item_gold> | 3,000 | <item_scrap> | 20 | <item_polish> | 3 | <tile_advanced> | <gem_amber>
    + ShopCategoryElement: Bundles
    + ShopTabElement: (on) | First Lunchbox
    + ShopTabElement: Smith's Toolbox
    + ShopTabElement: Road Provisions
    + ShopCategoryElement: Deliveries
    + ShopTabElement: Soup Delivery | <diamond>
tap Tab_301
    + ShopMonthlyPackageContent: Take today's share
    + ShopMonthlyPackagePrefab: until 01-14 00:00
    + ShopMonthlyPackageItem: <shop_delivery> | 30 days | At once | <item_diamond> | 60 | <item_stamina> | 30 | <line_soft> | Each day | <item_diamond> | 15 | +1 treasure for a video | until 01-14 00:00 | <medallion> | <check>
    + ShopMonthlyPackageItem: <shop_delivery> | 7 days | At once | <item_gold> | 500 | <line_soft> | Each day | <item_gold> | 200 | <item_scrap> | 3 | <item_diamond_Small> | 90
      ShopTabElement: - (on)
      ShopTabElement: + (on)
    - ShopPackageContent, ShopPackageArt
tap OnClickDailyReward
      Hud_Lobby: 2,875 -> 2,890
      ShopRoot: 2,875 -> 2,890
      ShopMonthlyPackageContent: Take today's share -> See you tomorrow | until 12-17 00:00
      ShopTabElement: Soup Delivery - <diamond>
    + CommonRewardPopup: For you! | <item_diamond> | 15 | Diamonds | OK
tap OK
    - CommonRewardPopup
key Escape
    - ShopRoot, ShopMonthlyPackageContent, ShopMonthlyPackagePrefab, 2 ShopMonthlyPackageItem, 2 ShopCategoryElement, 4 ShopTabElement
server POST /server/clock {"add": "1.00:00:00"}
sleep 65
tap OnClickShop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 1,050 | <prop_diamond> | 2,890
    + ShopPackageContent: 50% more! | Buy (1/1) | <item_diamond_Small> | 200
    + ShopPackageArt: <shop_lunch_box> | <item_gold> | 3,000 | <item_scrap> | 20 | <item_polish> | 3 | <tile_advanced> | <gem_amber>
    + ShopCategoryElement: Bundles
    + ShopTabElement: (on) | First Lunchbox
    + ShopTabElement: Smith's Toolbox
    + ShopTabElement: Road Provisions
    + ShopCategoryElement: Deliveries
    + ShopTabElement: Soup Delivery | <diamond>
tap Tab_301
    + ShopMonthlyPackageContent: Take today's share
    + ShopMonthlyPackagePrefab: until 01-14 00:00
    + ShopMonthlyPackageItem: <shop_delivery> | 30 days | At once | <item_diamond> | 60 | <item_stamina> | 30 | <line_soft> | Each day | <item_diamond> | 15 | +1 treasure for a video | until 01-14 00:00 | <medallion> | <check>
    + ShopMonthlyPackageItem: <shop_delivery> | 7 days | At once | <item_gold> | 500 | <line_soft> | Each day | <item_gold> | 200 | <item_scrap> | 3 | <item_diamond_Small> | 90
      ShopTabElement: - (on)
      ShopTabElement: + (on)
    - ShopPackageContent, ShopPackageArt
key Escape
    - ShopRoot, ShopMonthlyPackageContent, ShopMonthlyPackagePrefab, 2 ShopMonthlyPackageItem, 2 ShopCategoryElement, 4 ShopTabElement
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
tap Day2
    + CommonRewardPopup: For you! | <item_scrap> | 10 | Scrap | OK
server POST /server/clock {"add": "1.00:00:00"}
sleep 65
      WeeklyAttendanceIcon: <mark> -> <check>
      WeeklyAttendanceIcon: 30 + <mark>
tap OK
    - CommonRewardPopup
