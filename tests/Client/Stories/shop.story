# Gold for gems, and some for a film; boxes, a package, and the soup that comes each day.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 3000}}
wait Lobby_Root
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 3,100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Room_Shop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 500 | <prop_diamond> | 3,100
    + ShopGachaContent: <icon_help> | Chances | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | Open 1 | <item_diamond_Small> | 100 | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | Open 10 | <item_diamond_Small> | 900 | Open 1 | <icon_ad> | 1/1 | <diamond>
    + ShopArt: <box_treasure>
    + ShopCategoryElement: Treasure
    + ShopTabElement: (on) | Treasure Box | <diamond>
    + ShopTabElement: Golden Cabinet | <icon_lock>
    + ShopTabElement: Picnic
    + ShopCategoryElement: Shelves
    + ShopTabElement: Gold | <diamond>
    + ShopTabElement: Diamonds
    + ShopTabElement: Materials
tap Tab_200
      ShopRoot: <Shop_Stage> | <Shop_Stage> -> <Shop_Shelves>
    + ShopSlot: <shop_gold_1> | 3/3 | Gold | 200 | <icon_ad> | Free | <diamond>
    + ShopSlot: <shop_gold_1> | Gold | 1,000 | <item_diamond_Small> | 50
    + ShopSlot: <shop_gold_2> | Gold | 5,500 | <item_diamond_Small> | 250
    + ShopSlot: <shop_gold_3> | Gold | 12,000 | <item_diamond_Small> | 500
      ShopTabElement: - (on)
      ShopTabElement: + (on)
    - ShopGachaContent, ShopArt
tap "50"
    + MessageBoxConfirm: Information | Buy Gold x1,000 for 50 Diamonds? | Cancel | Confirm
tap Confirm
      Hud_Lobby: 500 -> 1,500; 3,100 -> 3,050
      ShopRoot: 500 -> 1,500; 3,100 -> 3,050
    + CommonRewardPopup: For you! | <item_gold> | 1,000 | Gold | OK
    - MessageBoxConfirm
tap OK
    - CommonRewardPopup
tap OnClickAd
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 6
      Hud_Lobby: 1,500 -> 1,700
      ShopRoot: 1,500 -> 1,700
      ShopSlot: 3/3 -> 2/3
    + CommonRewardPopup: For you! | <item_gold> | 200 | Gold | OK
    - OwnVideoPopup
tap OK
    - CommonRewardPopup
tap Tab_100
      ShopRoot: <Shop_Shelves> -> <Shop_Stage> | <Shop_Stage>
    + ShopGachaContent: <icon_help> | Chances | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | Open 1 | <item_diamond_Small> | 100 | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | Open 10 | <item_diamond_Small> | 900 | Open 1 | <icon_ad> | 1/1 | <diamond>
    + ShopArt: <box_treasure>
      ShopTabElement: + (on)
      ShopTabElement: - (on)
    - 4 ShopSlot
tap "Open 1"
    + MessageBoxConfirm: Information | Buy Treasure Box x1 for 100 Diamonds? | Cancel | Confirm
tap Confirm
      ShopRoot: 3,050 -> 2,950
      ShopGachaContent: Guaranteed 0/50 -> Guaranteed 1/50; Guaranteed 0/50 -> Guaranteed 1/50
    + ShopGachaPopup: <Gacha_Forest> | <Box_01> | <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01>
    + ShopGachaSwipeDrag: Pull the doors open! | <finger> | <finger>
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail, MessageBoxConfirm
tap Hint
      ShopGachaPopup: <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01> -> <Box_Door_bf1_01> | <Box_Door_bf2_01> | <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Traveller's Cookbook | 1/1 | Skip
    - ShopGachaSwipeDrag
tap ShopGachaPopup.OnClickSkip
      ShopGachaPopup: <Box_01> | <Box_Door_bf1_01> | <Box_Door_bf2_01> -> From the box; Traveller's Cookbook | 1/1 | Skip -> OK
tap ShopGachaPopup.OnClickNext
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 1,700 | <prop_diamond> | 2,950 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - ShopGachaPopup
tap ShopGachaContent.OnClickAdBtn
    + OwnVideoPopup: <Room_Workshop> | Claw & Anvil | You break it, we bend it. | <icon_gift> | 3
sleep 6
      ShopGachaContent: 900 + (off); 1/1 | <diamond> -> 0/1
      ShopTabElement: Treasure Box - <diamond>
    + ShopGachaPopup: <Gacha_Forest> | <Box_01> | <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01>
    + ShopGachaSwipeDrag: Pull the doors open! | <finger> | <finger>
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail, OwnVideoPopup
tap Hint
      ShopGachaPopup: <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01> -> <Box_Door_bf1_01> | <Box_Door_bf2_01> | <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Brass Poker | 1/1 | Skip
    - ShopGachaSwipeDrag
tap ShopGachaPopup.OnClickSkip
      ShopGachaPopup: <Box_01> | <Box_Door_bf1_01> | <Box_Door_bf2_01> -> From the box; Brass Poker | 1/1 | Skip -> OK
tap ShopGachaPopup.OnClickNext
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 1,700 | <prop_diamond> | 2,950 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - ShopGachaPopup
tap OnClickPercent
    + ShopProbabilityInformationPopup: Chances | Legendary  0.234% | Epic  3.747% | Rare  11.710% | Uncommon  28.103% | Common  56.206%
    + ShopProbabilityInformationElement: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Sun Spear | 0.23419%
    + ShopProbabilityInformationElement: <Equipment_Hero> | <equip_bread_knife> | <Icon_Tab_Weapon> | Brave Bread Knife | 0.93677%
    + ShopProbabilityInformationElement: <Equipment_Hero> | <equip_oven_mitts> | <Icon_Tab_Armor> | Oven Mitts | 0.93677%
    + ShopProbabilityInformationElement: <Equipment_Hero> | <equip_patient_kettle> | <Icon_Tab_BookMark> | Patient Kettle | 0.93677%
    + ShopProbabilityInformationElement: <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone | 0.93677%
    + ShopProbabilityInformationElement: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Comet Sabre | 2.92740%
    + ShopProbabilityInformationElement: <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Beetle Plate | 2.92740%
    + ShopProbabilityInformationElement: <Equipment_Rare> | <equip_thick_dictionary> | <Icon_Tab_BookMark> | Thick Dictionary | 2.92740%
key Escape
    - ShopProbabilityInformationPopup, 8 ShopProbabilityInformationElement
key Escape
    - ShopRoot, ShopGachaContent, ShopArt, 2 ShopCategoryElement, 6 ShopTabElement
tap OnClickShop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 1,700 | <prop_diamond> | 2,950
    + ShopPackageContent: 50% more! | Buy (1/1) | <item_diamond_Small> | 200
    + ShopPackageArt: <shop_lunch_box> | <item_gold> | 3,000 | <item_scrap> | 20 | <item_polish> | 3 | <tile_advanced> | <gem_amber>
    + ShopCategoryElement: Bundles
    + ShopTabElement: (on) | First Lunchbox
    + ShopTabElement: Smith's Toolbox
    + ShopTabElement: Road Provisions
    + ShopCategoryElement: Deliveries
    + ShopTabElement: Soup Delivery
tap Tab_301
    + ShopMonthlyPackageContent: Take today's share
    + ShopMonthlyPackageItem: <shop_delivery> | 30 days | At once | <item_diamond> | 60 | <item_stamina> | 30 | <line_soft> | Each day | <item_diamond> | 15 | +1 treasure for a video | <item_diamond_Small> | 300
    + ShopMonthlyPackageItem: <shop_delivery> | 7 days | At once | <item_gold> | 500 | <line_soft> | Each day | <item_gold> | 200 | <item_scrap> | 3 | <item_diamond_Small> | 90
      ShopTabElement: - (on)
      ShopTabElement: + (on)
    - ShopPackageContent, ShopPackageArt
tap ShopMonthlyPackageContent.OnClickPleaseBuy
    + MessageBoxConfirm: Information | Start a delivery, and something arrives each day. | Confirm
tap OK
    - MessageBoxConfirm
tap "300"
    + MessageBoxConfirm: Information | Buy Soup Delivery for 300 Diamonds? | Cancel | Confirm
tap Confirm
      Hud_Lobby: 60 -> 90; 2,950 -> 2,710
      ShopRoot: 2,950 -> 2,710
    + ShopMonthlyPackagePrefab: until 01-14 00:00
      ShopMonthlyPackageItem: <item_diamond_Small> | 300 -> until 01-14 00:00 | <medallion> | <check>
      ShopTabElement: Soup Delivery + <diamond>
    + CommonRewardPopup: For you! | <item_diamond> | 60 | <item_stamina> | 30 | OK
    - MessageBoxConfirm
tap OK
    - CommonRewardPopup
tap OnClickDailyReward
      Hud_Lobby: 2,710 -> 2,725
      ShopRoot: 2,710 -> 2,725
      ShopMonthlyPackageContent: Take today's share -> See you tomorrow | until 12-16 00:00
      ShopTabElement: Soup Delivery - <diamond>
    + CommonRewardPopup: For you! | <item_diamond> | 15 | Diamonds | OK
tap OK
    - CommonRewardPopup
tap Tab_300
    + ShopPackageContent: 50% more! | Buy (1/1) | <item_diamond_Small> | 200
    + ShopPackageArt: <shop_lunch_box> | <item_gold> | 3,000 | <item_scrap> | 20 | <item_polish> | 3 | <tile_advanced> | <gem_amber>
      ShopTabElement: + (on)
      ShopTabElement: - (on)
    - ShopMonthlyPackageContent, ShopMonthlyPackagePrefab, 2 ShopMonthlyPackageItem
tap "Buy"
    + MessageBoxConfirm: Information | Buy First Lunchbox for 200 Diamonds? | Cancel | Confirm
tap Confirm
      Hud_Lobby: 1,700 -> 4,700; 2,725 -> 2,525
      ShopRoot: 1,700 -> 4,700; 2,725 -> 2,525
      ShopPackageContent: Buy (1/1) | <item_diamond_Small> | 200 -> (off) | Sold out | Sold out
    + CommonRewardPopup: For you! | <item_gold> | 3,000 | <item_scrap> | 20 | <item_polish> | 3 | <tile_advanced> | <gem_amber> | OK
    - MessageBoxConfirm
tap OK
    - CommonRewardPopup
tap "Road Provisions"
      ShopPackageContent: 50% more! | (off) | Sold out | Sold out -> Buy (3/3) | <item_diamond_Small> | 150
    + ShopPackageArt: <shop_basket> | <item_stamina> | 60 | <item_gold> | 1,500 | <item_picnic_basket> | 1
      ShopTabElement: - (on)
      ShopTabElement: + (on)
    - ShopPackageArt
tap Thing3
    + ItemInfoPopup: OK
    + EtcInfo: Picnic Basket | <item_picnic_basket> | No telling what is inside. Possibly ants. | What's inside
tap OnClickDetailView
    + EquipmentItemComponentsPopup: In the box
    + ItemSlot: <item_gold> | 500 | 30%
    + ItemSlot: <item_scrap> | 8 | 25%
    + ItemSlot: <item_polish> | 2 | 20%
    + ItemSlot: <item_stamina> | 15 | 15%
    + ItemSlot: <item_diamond> | 30 | 8%
    + ItemSlot: <Equipment_Advanced> | <equip_clover_pin> | <Icon_Tab_Accessory> | 2%
tap "500"
    + ItemInfoPopup: OK
    + EtcInfo: Gold | <item_gold> | For equipment, upkeep and odds and ends.
key Escape
    - ItemInfoPopup, EtcInfo
key Escape
    - EquipmentItemComponentsPopup, 6 ItemSlot
key Escape
    - ItemInfoPopup, EtcInfo
key Escape
    - ShopRoot, ShopPackageContent, ShopPackageArt, 2 ShopCategoryElement, 4 ShopTabElement
