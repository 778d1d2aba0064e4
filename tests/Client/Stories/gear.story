# A socketed piece is worn, gives its card in a run, and gives its gem back; ten boxes at once, and one snack too many.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 5000}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "sun_spear", "itemValue": 2}}
server POST cheat/add-item {"ItemForm": {"itemType": "마법보석", "itemId": "amber_1", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 3000}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": 9000}}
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
    + Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 | <prop_stamina> | 60 | /60 | <prop_coin> | 9,500 | <prop_diamond> | 3,100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
tap OK
    - MultiModeNewSeasonPopup
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 15 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | Pim | Max HP | <icon_health> | 80 | Heroes | Bag | 8/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <Icon_Tab_Weapon>
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <tile_advanced> | <gem_amber>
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
      Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap sun_spear
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond> | Wear
    - ItemSlot
tap sun_spear
    ! Equipment changed.
      EquipmentRoot: <Icon_Tab_Season> + Beat elites to get equipment cards. On the road your stats add to them.; 15 -> 29
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <sunrise_thrust> | Sunrise Thrust | Deal 20 damage. Heal 2 HP. | <gem_legend> | <orb_mana> | 2 | <Icon_Tab_Weapon> | <equip_sun_spear> | Attack | Equipment | Lv.1
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
      ItemSlot: Lv.1 - <better>
    - EquipmentSlot, ItemSlot
tap Place1/Place/tween_pivot/Card
    + ItemInfoPopup: <icon_workshop> | <icon_library> | Take off
    + EquipmentInfo: Brass Poker | <Icon_Tab_Weapon> | Common | Worn | Recommended hero level | Lv.1 | Pokes fires. Pokes monsters. | Gem sockets | <icon_socket> | This piece has no room for sockets.
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + CharacterStat: Attack 5
tap OnClickOpenWorkShop
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | <icon_merge> | Transcend | <icon_gem> | Gems | <icon_socket> | Sockets | <icon_decompose> | Take apart | Bag | 8/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <tile_advanced> | <gem_amber>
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
      Hud_Lobby: Equipment -> Workshop; 3,100 - <icon_share> | +50
    - ItemInfoPopup, EquipmentInfo, CommonNormalCard, CharacterStat
tap Hud_Lobby.OnClickHome
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | Join a league
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Workshop -> 14 | Lampling1 | <bar 0.22> | 203 | /908; 3,100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, 2 CommonNormalCard, CardFace, EquipmentSlot, 2 OwnedList, 48 ItemSlot, WorkShopRoot, WorkBench
tap Room_Shop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 9,500 | <prop_diamond> | 3,100
    + ShopGachaContent: <icon_help> | Chances | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | Open 1 | <item_diamond_Small> | 100 | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | Open 10 | <item_diamond_Small> | 900 | Open 1 | <icon_ad> | 1/1 | <diamond>
    + ShopArt: <box_treasure>
    + ShopCategoryElement: Treasure
    + ShopTabElement: (on) | Treasure Box | <diamond>
    + ShopTabElement: Golden Cabinet
    + ShopTabElement: Picnic
    + ShopCategoryElement: Shelves
    + ShopTabElement: Gold | <diamond>
    + ShopTabElement: Diamonds
    + ShopTabElement: Materials
tap "Open 10"
    + MessageBoxConfirm: Information | Buy Treasure Box x10 for 900 Diamonds? | Cancel | Confirm
tap Confirm
      ShopRoot: 3,100 -> 2,200
      ShopGachaContent: Guaranteed 0/50 -> Guaranteed 10/50; Guaranteed 0/50 -> Guaranteed 10/50
    + ShopGachaPopup: <Gacha_Forest> | <Box_01> | <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01>
    + ShopGachaSwipeDrag: Pull the doors open! | <finger> | <finger>
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail, MessageBoxConfirm
tap Hint
      ShopGachaPopup: <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01> -> <Box_Door_bf1_01> | <Box_Door_bf2_01> | <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Traveller's Cookbook | 1/10 | Skip
    - ShopGachaSwipeDrag
tap ShopGachaPopup.OnClickSkip
      ShopGachaPopup: <Box_01> | <Box_Door_bf1_01> | <Box_Door_bf2_01> -> From the box; Traveller's Cookbook | 1/10 | Skip -> <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | OK
tap ShopGachaPopup.OnClickNext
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
    + Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 | <prop_stamina> | 60 | /60 | <prop_coin> | 9,500 | <prop_diamond> | 2,200 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - ShopGachaPopup
key Escape
    - ShopRoot, ShopGachaContent, ShopArt, 2 ShopCategoryElement, 6 ShopTabElement
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 2}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 1}
server POST cheat/clear-stage {}
restart
    + Ingame_Root: <Chapter_Forest_Elite_L> | <Chapter_Forest_Elite_R> | <fade_up>
    + PlayerInfo: 80/80
    + RewardListPopup: Spoils
    + RewardListItem: <tile_secondary> | <Common_Item_Icon_08> | 27 badges from the elite | <check>
    + RewardListItem: <tile_secondary> | <snack_popcorn> | Popcorn ★★ Every third turn, all enemies lose 10 HP. | <check>
    + RewardListItem: <Card_Equipment> | A card from your gear | Take | <icon_skip>
    + RewardListItem: <Icon_CardDeck> | Choose a new card | Take
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 80/80 | <prop_badge> | 27 | Stage 1 | The First Lamp | <icon_refresh> | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_cheese_wedge>
    + InstanceBuffItem_Hud: <tile_rare> | <snack_popcorn>
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail
wait RewardListPopup
tap "A card from your gear"
    + ChapterEquipmentCardSelectPopup: A card from your gear | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season>
    + EquipmentSlot: <icon_search>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_search>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <sunrise_thrust> | Sunrise Thrust | Deal 27 damage. Heal 2 HP. | <gem_legend> | <orb_mana> | 2 | <Icon_Tab_Weapon> | <equip_sun_spear> | Attack | Equipment | Lv.1
    + EquipmentSlot: <icon_lock> | Level 25
key Escape
      RewardListItem: Take - <icon_skip>
    - ChapterEquipmentCardSelectPopup, 3 EquipmentSlot, 2 CommonNormalCard, CardFace
tap "A card from your gear"
    + ChapterEquipmentCardSelectPopup: A card from your gear | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season>
    + EquipmentSlot: <icon_search>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_search>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <sunrise_thrust> | Sunrise Thrust | Deal 27 damage. Heal 2 HP. | <gem_legend> | <orb_mana> | 2 | <Icon_Tab_Weapon> | <equip_sun_spear> | Attack | Equipment | Lv.1
    + EquipmentSlot: <icon_lock> | Level 25
tap "Sunrise Thrust"
      CommonNormalCard: <card_glow> + Choose
sleep 1
