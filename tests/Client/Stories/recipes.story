# Recipes that lack something, that would take what is worn, or that are used up for today. Then a look at what one carries, at home and on the road.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 1000}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "brass_poker", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "star_map", "itemValue": 2}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "bread_knife", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "토큰", "itemId": "scrap", "itemValue": 70}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": 2000}}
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
    + LobbyRoom: <prop_craft> | Crafting
    + LobbyRoom: <prop_gift> | Daily Gift
    + Hud_Lobby: 7 | Lampling1 | <bar 0.20> | 67 | /327 | <prop_stamina> | 60 | /60 | <prop_coin> | 2,500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Room_Craft
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Crafting + <diamond>
    + CraftRoot: <Room_Kitchen> | <item_polish> | 1 | Polish x1 | Left: 10 | Resets daily | (off) | <minus> | 1 | Max | Craft
    + CraftGroupSlot: Materials | <check>
    + CraftGroupSlot: Equipment
    + CraftGroupSlot: Gems | <check>
    + CraftGroupSlot: Fine gems
    + CraftGroupSlot: Finest gems
    + CraftItemSlot: <item_polish> | 1 | Polish x1 | <item_scrap> | 4 | <item_gold> | 100 | <check>
    + CraftItemSlot: <item_ember> | 1 | Ember x1 | <item_polish> | 3 | <item_recipe_page> | 1
    + CraftItemSlot: <Equipment_Normal> | <equip_whetstone> | 1 | Whetstone x1 | <item_scrap> | 3 | <check>
    + CraftMaterialSlot: <item_scrap> | Scrap | 70 / 4
    + CraftMaterialSlot: <item_gold> | Gold | 2,500 / 100
      Hud_Lobby: 7 | Lampling1 | <bar 0.20> | 67 | /327 -> Crafting; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap OnClick_MaxCraftCount
      CraftRoot: Resets daily - (off); 1 -> 10 | (off)
      CraftMaterialSlot: 70 / 4 -> 70 / 40
      CraftMaterialSlot: 2,500 / 100 -> 2,500 / 1,000
tap OnClick_DecreaseCraftCount
      CraftRoot: 10 | (off) -> 9
      CraftMaterialSlot: 70 / 40 -> 70 / 36
      CraftMaterialSlot: 2,500 / 1,000 -> 2,500 / 900
tap OnClick_IncreaseCraftCount
      CraftRoot: 9 -> 10 | (off)
      CraftMaterialSlot: 70 / 36 -> 70 / 40
      CraftMaterialSlot: 2,500 / 900 -> 2,500 / 1,000
tap OnClickCraft
      Lobby_Root: <prop_hourglass> + <diamond>
      LobbyRoom: Crafting - <diamond>
      Hud_Lobby: 2,500 -> 1,500
    + CraftResultPopup: Done! | <item_polish> | x 10 | Polish, still warm. | OK
tap OK
      CraftRoot: Left: 10 -> Left: 0; Resets daily + (off); 10 -> 1; (off) + (off); Max + (off)
      CraftGroupSlot: Fine gems + <check>
      CraftItemSlot: 100 - <check>
      CraftMaterialSlot: 70 / 40 -> 30 / 4
      CraftMaterialSlot: 2,500 / 1,000 -> 1,500 / 100
    - CraftResultPopup
tap OnClickCraft
    ! No more for now.
tap craft_ember
      CraftRoot: <item_polish> -> <item_ember>; Polish x1 | Left: 0 | Resets daily -> Ember x1 | Left: 3 | Resets weekly; (off) - (off)
      CraftMaterialSlot: <item_scrap> | Scrap | 30 / 4 -> <item_polish> | Polish | 10 / 3
      CraftMaterialSlot: <item_gold> | Gold | 1,500 / 100 -> <item_recipe_page> | Recipe Page | 0 / 1
tap OnClickCraft
    ! Not enough material.
tap OnClickCurrency(true)
    + ShopRoot: <Shop_Shelves> | Shop | <prop_coin> | 1,500 | <prop_diamond> | 100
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
tap Tab_201
      ShopSlot: <shop_gold_1> | 3/3 | Gold | 200 | <icon_ad> | Free | <diamond> -> <item_scrap> | Scrap | 10 | <item_gold_Small> | 500
      ShopSlot: <shop_gold_1> | Gold | 1,000 | <item_diamond_Small> | 50 -> <item_polish> | Polish | 3 | <item_gold_Small> | 900
      ShopSlot: <shop_gold_2> | Gold | 5,500 | (off) -> <item_ember> | 5/5 | Ember | 1; 250 -> 40
      ShopSlot: <shop_gold_3> | Gold | 12,000 | (off) -> <shop_stamina> | 3/3 | Stamina | 30; 500 -> 50
      ShopTabElement: - (on)
      ShopTabElement: + (on)
tap "900"
    + MessageBoxConfirm: Information | Buy Polish x3 for 900 Gold? | Cancel | Confirm
tap Confirm
      Hud_Lobby: 1,500 -> 600
      ShopRoot: 1,500 -> 600
      ShopSlot: 3 + (off)
    + CommonRewardPopup: For you! | <item_polish> | 3 | Polish | OK
    - MessageBoxConfirm
tap OK
    - CommonRewardPopup
key Escape
      CraftGroupSlot: Fine gems - <check>
      CraftMaterialSlot: 10 / 3 -> 13 / 3
    - ShopRoot, 4 ShopSlot, 2 ShopCategoryElement, 6 ShopTabElement
tap Group gear
      CraftRoot: <item_ember> | 1 | Ember x1 -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lamp Pole x1; Max - (off)
      CraftItemSlot: <item_polish> | 1 | Polish x1 -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lamp Pole x1 | <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | 2; 4 | <item_gold> | 100 -> 8
      CraftItemSlot: <item_ember> | 1 | Ember x1 | <item_polish> | 3 | <item_recipe_page> | 1 -> <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | Rain Cape x1 | <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | 2 | <item_scrap> | 8
      CraftItemSlot: + <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Star Map x1; <equip_whetstone> | 1 | Whetstone x1 -> <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | 2; 3 | <check> -> 8
    + CraftItemSlot: <Equipment_Advanced> | <equip_clover_pin> | <Icon_Tab_Accessory> | Clover Pin x1 | <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | 2 | <item_scrap> | 8
    + CraftItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Comet Sabre x1 | <item_scrap> | 30 | <item_ember> | 4
    + CraftItemSlot: <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Beetle Plate x1 | <item_scrap> | 30 | <item_ember> | 4
    + CraftItemSlot: <Equipment_Hero> | <equip_oven_mitts> | <Icon_Tab_Armor> | Oven Mitts x1 | <item_polish> | 10 | <item_ember> | 8
      CraftMaterialSlot: <item_polish> | Polish | 13 / 3 -> <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | Brass Poker Lv.1 | 2 / 2
      CraftMaterialSlot: <item_recipe_page> | Recipe Page | 0 / 1 -> <item_scrap> | Scrap | 30 / 8
tap OnClickCraft
    + MessageBoxConfirm: Information | You can't use up what you're wearing: Brass Poker | Confirm
key Escape
    - MessageBoxConfirm
tap craft_sabre
      CraftRoot: <Equipment_Advanced> | <equip_lamp_pole> -> <Equipment_Rare> | <equip_comet_sabre>; Lamp Pole x1 | Left: 3 -> Comet Sabre x1 | Left: 1; Max + (off)
      CraftMaterialSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | Brass Poker Lv.1 | 2 / 2 -> <item_scrap> | Scrap | 30 / 30
      CraftMaterialSlot: <item_scrap> | Scrap | 30 / 8 -> <item_ember> | Ember | 0 / 4
tap OnClickCraft
    ! Not enough material.
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      Hud_Lobby: Crafting -> 7 | Lampling1 | <bar 0.20> | 67 | /327; 100 + <icon_mail> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - CraftRoot, 5 CraftGroupSlot, 7 CraftItemSlot, 2 CraftMaterialSlot
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 10/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | <diamond> | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Hero> | <equip_bread_knife> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <diamond>
    + ItemSlot: <item_scrap> | 30
    + ItemSlot: <item_polish> | 13 | <diamond>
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
      Hud_Lobby: 7 | Lampling1 | <bar 0.20> | 67 | /327 -> Equipment; <icon_mail> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap bread_knife
      ItemSlot: <diamond> + Wear
tap bread_knife
    ! Equipment changed.
      EquipmentRoot: 5 -> 11
      CommonNormalCard: <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker -> <Equipment_Hero_None> | <equip_bread_knife> | Brave Bread Knife
      ItemSlot: <Equipment_Normal> | <equip_brass_poker> -> <Equipment_Hero> | <equip_bread_knife>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1
    - ItemSlot
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      Hud_Lobby: Equipment -> 7 | Lampling1 | <bar 0.20> | 67 | /327; <icon_share> | +50 -> <icon_mail> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap PLAY
      Lobby_Root: <prop_event> + <diamond>
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 7 | Lampling1 | <bar 0.20> | 67 | /327 -> Adventure; 100 - <icon_mail> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap SingleMode_Root.OnClickInventory
    + InventoryPopup: Stats | Pim | <icon_health> | 75 | <icon_attack> | Attack | 7 | + | 11 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | <icon_help> | <icon_info> | Change gear | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + CommonNormalCard: <card_curse> | <Equipment_Hero_None> | <equip_bread_knife> | Brave Bread Knife | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
tap Sources
    + PassingTip: Attack: gear 17 + hero 7 + below recommended level -6 | Defence: gear 5 + hero 4 | Health: gear 10 | Luck: gear 5 + hero 6
tap Explain
    + StatHelp: <icon_attack> | Every 5 points: attack cards deal 1 more damage. Cards with several hits: every 10. | <icon_defence> | Every 5 points: cards give 1 more Shield. | <icon_health> | Every 2 points: 1 more max HP. | <icon_luck> | Every 10 points: 1 more badge after each battle. Camps heal more, too.
    - PassingTip
tap Place1/Place/tween_pivot/Card
    + EquipmentInfo: Brave Bread Knife | <Icon_Tab_Weapon> | Epic | Worn | Recommended hero level | Lv.6 | <icon_warning> | Only 70% of its stats count | Marla's own. It has sliced larger things than bread. | Gem sockets locked | <icon_socket> | You can set gems from level 8.
    + CommonNormalCard: <card_curse> | <Equipment_Hero_None> | <equip_bread_knife> | Brave Bread Knife | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + CharacterStat: Attack 17
    - StatHelp
key Escape
    - EquipmentInfo, CommonNormalCard, CharacterStat
key Escape
    - InventoryPopup, CharacterThumbnail, CommonNormalCard, 2 EquipmentSlot
tap OnClickStart
    + ChapterStageStart: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <Chapter_Forest_Start_porter> | The First Lamp | <Chapter_Forest_00> | <Chapter_Forest_01> | Three lamps to light. An easy job, they say. | Cards that give Shield give 1 more. | It's a long way. Take this with you! | <bubble_tail> | Step outside
    + SnackInfo: <snack_crusty_baguette>
    + InstanceBuffNameController: <star> | Crusty Baguette
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 0 | Stage 1 | The First Lamp | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
    - Hud_Lobby
tap ChapterStageStart.OnClickNext
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
    - ChapterStageStart, SnackInfo, InstanceBuffNameController
tap Hud_Battle.OnClickOption
    + CommonOptionPopup: Options | Music | <toggle_on> | Sounds | <toggle_on> | Equipment | Language | Continue | User ID: 1 | <icon_copy>
tap "Equipment"
    + InventoryPopup: Stats | Pim | <icon_health> | 75 | <icon_attack> | Attack | 18 | <icon_defence> | Defence | 9 | <icon_health> | Health | 10 | <icon_luck> | Luck | 11 | <icon_help> | <icon_info> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + CommonNormalCard: <card_curse> | <Equipment_Hero_None> | <equip_bread_knife> | Brave Bread Knife | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
tap Sources
    + PassingTip: Attack: gear 17 + hero 7 + below recommended level -6 | Defence: gear 5 + hero 4 | Health: gear 10 | Luck: gear 5 + hero 6
