# The bench picks what nobody would miss, asks before the rest, and gives a gem back; what is worn stays where it is. What a box brings lies there at once.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 500}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "lamp_pole", "itemValue": 2}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "whetstone", "itemValue": 2}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "star_map", "itemValue": 3}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": 5000}}
wait Lobby_Root
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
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
    + Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 | <prop_stamina> | 60 | /60 | <prop_coin> | 5,500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Room_WorkShop
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | Bag | 11/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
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
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Workshop; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap lamp_pole
    + WorkShopReinforce: Lv.1 | Attack 8 | 0/120 | Pieces to use up | Pick for me | Reinforce
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | Lamp Pole
    + MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap OnClickAutoSelect
      WorkShopReinforce: 0/120 -> <arrow_right> | 10 | Lv.3 | 120/200; Reinforce + <item_gold_Small> | 40
      MaterialPlaces: <slot_plus> | <slot_plus> -> <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1
tap OnClickAutoSelect
    ! You might miss what's left. Choose for yourself.
tap star_map
    + MessageBoxConfirm: Information | Star Map: wearing it would make you stronger. Use it up anyway? | Cancel | Confirm
tap Cancel
    - MessageBoxConfirm
tap star_map
    + MessageBoxConfirm: Information | Star Map: wearing it would make you stronger. Use it up anyway? | Cancel | Confirm
tap OK
      WorkShopReinforce: 120/200 -> 180/200; 40 -> 150
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    - MessageBoxConfirm
tap brass_poker
    ! You are wearing this piece.
tap whetstone
      WorkShopReinforce: 10 | Lv.3 | 180/200 -> 9 | Lv.2 | 140/160; 150 -> 130
      MaterialPlaces: Lv.1 - <Equipment_Normal> | <equip_whetstone> | Lv.1; <slot_plus> + <slot_plus>
tap Reinforce/Face
    + MessageBoxCurrency: Reinforce | Reinforce this piece? | <item_gold_Small> | 130 | OK
tap Click_OK
      WorkShopRoot: 11/60 -> 9/60
      WorkShopReinforce: - Lv.1 | Attack 8 | <arrow_right> | 9; Lv.2 + Attack 9; Reinforce - <item_gold_Small> | 130
      WorkBench: Lv.1 -> Lv.2
      MaterialPlaces: - <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1; <slot_plus> + <slot_plus> | <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: 5,500 -> 5,370
    - 2 ItemSlot, MessageBoxCurrency
tap OnClickCurrency(true)
    + ShopRoot: <Shop_Shelves> | Shop | <prop_coin> | 5,370 | <prop_diamond> | 100
    + ShopSlot: <shop_gold_1> | 3/3 | Gold | 200 | <icon_ad> | Free | <diamond>
    + ShopSlot: <shop_gold_1> | Gold | 1,000 | <item_diamond_Small> | 50
    + ShopSlot: <shop_gold_2> | Gold | 5,500 | (off) | <item_diamond_Small> | 250
    + ShopSlot: <shop_gold_3> | Gold | 12,000 | (off) | <item_diamond_Small> | 500
    + ShopCategoryElement: Treasure
    + ShopTabElement: Treasure Box | <diamond>
    + ShopTabElement: Golden Cabinet | <icon_lock>
    + ShopTabElement: Picnic
    + ShopCategoryElement: Shelves
    + ShopTabElement: (on) | Gold | <diamond>
    + ShopTabElement: Diamonds
    + ShopTabElement: Materials
tap Tab_100
      ShopRoot: <Shop_Shelves> -> <Shop_Stage> | <Shop_Stage>
    + ShopGachaContent: <icon_help> | Chances | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | Open 1 | <item_diamond_Small> | 100 | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | (off) | Open 10 | <item_diamond_Small> | 900 | Open 1 | <icon_ad> | 1/1 | <diamond>
    + ShopArt: <box_treasure>
      ShopTabElement: + (on)
      ShopTabElement: - (on)
    - 4 ShopSlot
tap OnClickAdBtn
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 7
      ShopGachaContent: 900 + (off); 1/1 | <diamond> -> 0/1
      ShopTabElement: Treasure Box - <diamond>
    + ShopGachaPopup: <Gacha_Forest> | <Box_01> | <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01>
    + ShopGachaSwipeDrag: Pull the doors open! | <finger> | <finger>
    - Lobby_Root, GuideMissionLobbyItem, 2 LobbyRoom, Hud_Lobby, OwnVideoPopup
tap Pull
      ShopGachaPopup: <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01> -> <Box_Door_bf1_01> | <Box_Door_bf2_01> | <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Traveller's Cookbook | 1/1 | Skip
    - ShopGachaSwipeDrag
tap ShopGachaPopup.OnClickNext
      ShopGachaPopup: <Box_01> | <Box_Door_bf1_01> | <Box_Door_bf2_01> -> From the box; Traveller's Cookbook | 1/1 | Skip -> OK
tap ShopGachaPopup.OnClickNext
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <diamond> | <icon_help>
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 0/1 | Go
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift | <diamond>
    + Hud_Lobby: Workshop | <prop_stamina> | 60 | /60 | <prop_coin> | 5,370 | <prop_diamond> | 100
    - ShopGachaPopup
key Escape
      WorkShopRoot: 9/60 -> 10/60
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1
    - ItemSlot, ShopRoot, ShopGachaContent, ShopArt, 2 ShopCategoryElement, 6 ShopTabElement
