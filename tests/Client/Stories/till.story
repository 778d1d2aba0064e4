# What is sold out, too dear or not open yet; the sure prize after fifty boxes; a gift a day for a video, and then tomorrow.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 4600}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": 9000}}
server POST shop/gacha {"TableId": "100", "GachaId": "treasure_10"}
server POST shop/gacha {"TableId": "100", "GachaId": "treasure_10"}
server POST shop/gacha {"TableId": "100", "GachaId": "treasure_10"}
server POST shop/gacha {"TableId": "100", "GachaId": "treasure_10"}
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 9,500 | <prop_diamond> | 1,100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Room_Shop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 9,500 | <prop_diamond> | 1,100
    + ShopGachaContent: <icon_help> | Chances | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 40/50 | Open 1 | <item_diamond_Small> | 100 | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 40/50 | Open 10 | <item_diamond_Small> | 900 | Open 1 | <icon_ad> | 1/1 | <diamond>
    + ShopArt: <box_treasure>
    + ShopCategoryElement: Treasure
    + ShopTabElement: (on) | Treasure Box | <diamond>
    + ShopTabElement: Golden Cabinet | <icon_lock>
    + ShopTabElement: Picnic
    + ShopCategoryElement: Shelves
    + ShopTabElement: Gold | <diamond>
    + ShopTabElement: Diamonds
    + ShopTabElement: Materials
tap Tab_102
    ! This part of the shop isn't open to you yet.
      ShopRoot: <Shop_Stage> + <icon_lock> | Opens at level 8
      ShopGachaContent: Guaranteed 40/50 -> Guaranteed 0/20; 100 -> 450; Guaranteed 40/50 -> Guaranteed 0/20 | (off); 900 | Open 1 | <icon_ad> | 1/1 | <diamond> -> 4,100
      ShopArt: <box_treasure> -> <box_hero>
      ShopTabElement: - (on)
      ShopTabElement: + (on)
tap Tab_200
      ShopRoot: <Shop_Stage> | <Shop_Stage> | <icon_lock> | Opens at level 8 -> <Shop_Shelves>
    + ShopSlot: <shop_gold_1> | 3/3 | Gold | 200 | <icon_ad> | Free | <diamond>
    + ShopSlot: <shop_gold_1> | Gold | 1,000 | <item_diamond_Small> | 50
    + ShopSlot: <shop_gold_2> | Gold | 5,500 | <item_diamond_Small> | 250
    + ShopSlot: <shop_gold_3> | Gold | 12,000 | <item_diamond_Small> | 500
      ShopTabElement: - (on)
      ShopTabElement: + (on)
    - ShopGachaContent, ShopArt
tap Tab_202
      ShopSlot: <shop_gold_1> -> <shop_diamond_1>; Gold | 200 | <icon_ad> | Free | <diamond> -> Diamonds | 20 | <item_gold_Small> | 2,000
      ShopSlot: <shop_gold_1> | Gold | 1,000 | <item_diamond_Small> | 50 -> <shop_diamond_2> | 1/1 | Diamonds | 100 | <item_gold_Small> | 9,000
      ShopTabElement: - (on)
      ShopTabElement: + (on)
    - 2 ShopSlot
tap "9,000"
    + MessageBoxConfirm: Information | Buy Diamonds x100 for 9,000 Gold? | Cancel | Confirm
tap Confirm
      Hud_Lobby: 9,500 -> 500; 1,100 -> 1,200
      ShopRoot: 9,500 -> 500; 1,100 -> 1,200
      ShopSlot: 20 + (off)
      ShopSlot: 1/1 -> 0/1; <item_gold_Small> | 9,000 -> (off) | Sold out
    + CommonRewardPopup: For you! | <item_diamond> | 100 | Diamonds | OK
    - MessageBoxConfirm
tap OK
    - CommonRewardPopup
tap "Sold out"
    + MessageBoxConfirm: Information | You can't order any more today. | Confirm
key Escape
    - MessageBoxConfirm
tap "2,000"
    + MessageBoxConfirm: Information | Not enough: Gold | Confirm
key Escape
    - MessageBoxConfirm
tap Tab_201
      ShopSlot: <shop_diamond_1> | 3/3 | Diamonds | 20 | (off) -> <item_scrap> | Scrap | 10; 2,000 -> 500
      ShopSlot: <shop_diamond_2> | 0/1 | Diamonds | 100 -> <item_polish> | Polish | 3; Sold out -> <item_gold_Small> | 900
    + ShopSlot: <item_ember> | 5/5 | Ember | 1 | <item_diamond_Small> | 40
    + ShopSlot: <shop_stamina> | 3/3 | Stamina | 30 | <item_diamond_Small> | 50
      ShopTabElement: - (on)
      ShopTabElement: + (on)
tap "500"
    + MessageBoxConfirm: Information | Buy Scrap x10 for 500 Gold? | Cancel | Confirm
tap Confirm
      Hud_Lobby: 500 -> 0
      ShopRoot: 500 -> 0
      ShopSlot: 10 + (off)
    + CommonRewardPopup: For you! | <item_scrap> | 10 | Scrap | OK
    - MessageBoxConfirm
tap OK
    - CommonRewardPopup
tap Tab_100
      ShopRoot: <Shop_Shelves> -> <Shop_Stage> | <Shop_Stage>
    + ShopGachaContent: <icon_help> | Chances | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 40/50 | Open 1 | <item_diamond_Small> | 100 | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 40/50 | Open 10 | <item_diamond_Small> | 900 | Open 1 | <icon_ad> | 1/1 | <diamond>
    + ShopArt: <box_treasure>
      ShopTabElement: + (on)
      ShopTabElement: - (on)
    - 4 ShopSlot
tap "Open 10"
    + MessageBoxConfirm: Information | Buy Treasure Box x10 for 900 Diamonds? | Cancel | Confirm
tap Confirm
      ShopRoot: 1,200 -> 300
      ShopGachaContent: Guaranteed 40/50 -> Guaranteed 0/50; Guaranteed 40/50 -> Guaranteed 0/50 | (off)
    + ShopGachaPopup: <Gacha_Forest> | <Box_01> | <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01>
    + ShopGachaSwipeDrag: Pull the doors open! | <finger> | <finger>
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail, MessageBoxConfirm
tap Hint
      ShopGachaPopup: <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01> -> <Box_Door_bf1_01> | <Box_Door_bf2_01> | <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | Rain Cape | 1/10 | Skip
    - ShopGachaSwipeDrag
tap ShopGachaPopup.OnClickSkip
      ShopGachaPopup: <Box_01> | <Box_Door_bf1_01> | <Box_Door_bf2_01> -> From the box; Rain Cape | 1/10 | Skip -> <Equipment_Rare> | <equip_thick_dictionary> | <Icon_Tab_BookMark> | <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | <Equipment_Advanced> | <equip_clover_pin> | <Icon_Tab_Accessory> | <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | OK
key Escape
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 0 | <prop_diamond> | 300 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + CommonGuaranteedRewardCompletedPopup: Guaranteed prize | For opening so many boxes! | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Sun Spear | OK
    - ShopGachaPopup
key Escape
    - CommonGuaranteedRewardCompletedPopup
tap "Open 10"
    ! Not enough: Diamonds
tap ShopGachaContent.OnClickAdBtn
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 6
      ShopGachaContent: 900 + (off); 1/1 | <diamond> -> 0/1
      ShopTabElement: Treasure Box - <diamond>
    + ShopGachaPopup: <Gacha_Forest> | <Box_01> | <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01>
    + ShopGachaSwipeDrag: Pull the doors open! | <finger> | <finger>
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail, OwnVideoPopup
key Escape
      ShopGachaPopup: <Box_01> | <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01> -> From the box | <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | OK
    - ShopGachaSwipeDrag
key Escape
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 0 | <prop_diamond> | 300 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - ShopGachaPopup
tap ShopGachaContent.OnClickAdBtn
    ! You have today's share. Come back tomorrow.
key Escape
    - ShopRoot, ShopGachaContent, ShopArt, 2 ShopCategoryElement, 6 ShopTabElement
