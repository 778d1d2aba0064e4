# From one room to the next and back: each way leads where it says, and home is always one tap away.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 600}}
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
    + Hud_Lobby: 5 | Lampling1 | <bar 0.70> | 150 | /215 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap OnClickCurrency(true)
    + ShopRoot: <Shop_Shelves> | Shop | <prop_coin> | 500 | <prop_diamond> | 100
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
key Escape
    - ShopRoot, 4 ShopSlot, 2 ShopCategoryElement, 6 ShopTabElement
tap OnClickCurrency(false)
    + ShopRoot: <Shop_Shelves> | Shop | <prop_coin> | 500 | <prop_diamond> | 100
    + ShopSlot: <shop_diamond_1> | 3/3 | Diamonds | 20 | (off) | <item_gold_Small> | 2,000
    + ShopSlot: <shop_diamond_2> | 1/1 | Diamonds | 100 | (off) | <item_gold_Small> | 9,000
    + ShopCategoryElement: Treasure
    + ShopTabElement: Treasure Box | <diamond>
    + ShopTabElement: Golden Cabinet | <icon_lock>
    + ShopTabElement: Picnic
    + ShopCategoryElement: Shelves
    + ShopTabElement: Gold | <diamond>
    + ShopTabElement: (on) | Diamonds
    + ShopTabElement: Materials
key Escape
    - ShopRoot, 2 ShopSlot, 2 ShopCategoryElement, 6 ShopTabElement
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 4/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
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
    + ItemSlot: <slot_plus>
      Hud_Lobby: 5 | Lampling1 | <bar 0.70> | 150 | /215 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap Place1/Place/tween_pivot/Card
    + ItemInfoPopup: <icon_workshop> | <icon_library> | Take off
    + EquipmentInfo: Brass Poker | <Icon_Tab_Weapon> | Common | Worn | Recommended hero level | Lv.1 | Pokes fires. Pokes monsters. | Gem sockets locked | <icon_socket> | You can set gems from level 8.
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + CharacterStat: Attack 5
tap OnClickEquipmentDictionary
    + DictionaryEquipmentPopup: <Room_Library> | All kinds | <arrow_down> | (on) | <checkbox_on> | Highest grade
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <sunrise_thrust> | Sunrise Thrust+ | Deal 27 damage. Heal 2 HP. | <gem_legend> | <orb_mana> | 2 | <Icon_Tab_Weapon> | <equip_sun_spear> | Attack | Equipment | Lv.30 | MAX | <star> | <star> | <star> | <star> | <star>
      CommonNormalCard: <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker -> <Equipment_Hero_None> | <equip_bread_knife> | Brave Bread Knife; Lv.1 -> Lv.25
    + CommonNormalCard: <card_curse> | <Equipment_Hero_None> | <equip_oven_mitts> | Oven Mitts | This piece carries no card. | Equipment | <Icon_Tab_Armor> | Lv.25
    + CommonNormalCard: <card_curse> | <Equipment_Hero_None> | <equip_patient_kettle> | Patient Kettle | This piece carries no card. | Equipment | <Icon_Tab_BookMark> | Lv.25
    + CommonNormalCard: <card_curse> | <Equipment_Hero_None> | <equip_wishbone> | Wishbone | This piece carries no card. | Equipment | <Icon_Tab_Accessory> | Lv.25
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut+ | Hit 2 times for 7 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.20 | MAX | <star> | <star> | <star> | <star> | <star>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_defence> | <beetle_back> | Beetle Back+ | Gain 9 Shield and 1 Thick Shell. Vanish. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Armor> | <equip_beetle_plate> | Defence | Equipment | Lv.20 | MAX | <star> | <star> | <star> | <star> | <star>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_utility> | <big_words> | Big Words+ | Apply 2 Weary to every enemy. Vanish. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_BookMark> | <equip_thick_dictionary> | Trick | Equipment | Lv.20 | MAX | <star> | <star> | <star> | <star> | <star>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_utility> | <moonlight> | Moonlight+ | Gain 2 mana. Vanish. | <gem_rare> | <orb_mana> | 0 | <Icon_Tab_Accessory> | <equip_moon_brooch> | Trick | Equipment | Lv.20 | MAX | <star> | <star> | <star> | <star> | <star>
    + CardFace: <card_attack> | <hook_and_pull> | Hook and Pull+ | Deal 10 damage. Draw 1. | <gem_advanced> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_lamp_pole> | Attack | Equipment | Lv.15 | MAX | <star> | <star> | <star> | <star> | <star>
    + CardFace: <card_defence> | <shrug_it_off> | Shrug It Off+ | Lose all harmful effects. Gain 9 Shield. | <gem_advanced> | <orb_mana> | 1 | <Icon_Tab_Armor> | <equip_rain_cape> | Defence | Equipment | Lv.15 | MAX | <star> | <star> | <star> | <star> | <star>
    + CardFace: <card_utility> | <shortcut> | Shortcut+ | Draw 3. Twice a battle. | 2 of 2 | <gem_advanced> | <orb_mana> | 0 | <Icon_Tab_BookMark> | <equip_star_map> | Trick | Equipment | Lv.15 | MAX | <star> | <star> | <star> | <star> | <star>
    + CardFace: <card_utility> | <lucky_find> | Lucky Find+ | Gain 12 badges. Vanish. | <gem_advanced> | <orb_mana> | 0 | <Icon_Tab_Accessory> | <equip_clover_pin> | Trick | Equipment | Lv.15 | MAX | <star> | <star> | <star> | <star> | <star>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.10
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_quilted_coat> | Quilted Coat | This piece carries no card. | Equipment | <Icon_Tab_Armor> | Lv.10
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_travel_cookbook> | Traveller's Cookbook | This piece carries no card. | Equipment | <Icon_Tab_BookMark> | Lv.10
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_copper_bell> | Copper Bell | This piece carries no card. | Equipment | <Icon_Tab_Accessory> | Lv.10
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_whetstone> | Whetstone | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
      Hud_Lobby: Equipment -> Library; 100 - <icon_share> | +50
    - ItemInfoPopup, EquipmentInfo, CharacterStat
key Escape
      Hud_Lobby: Library -> Equipment; 100 + <icon_share> | +50
    - DictionaryEquipmentPopup, 14 CommonNormalCard, 9 CardFace
tap OnClickCharacterSetting
    + CharacterMain: <Room_Wardrobe> | <arrow_right> | <icon_help> | <line_soft> | <C_Pim_Dusk_Face> | Dusk Cloak | <icon_deck> | Cards | <icon_level_up> | Levels | <check> | With you now
    + CharacterMain_MissionInfo: <item_gold> | 50 | To the next level | Defeat 8 monsters | 0/8 | <item_gold_Small> | 350 | <icon_skip>
    + CharacterThumbnail: <tile_hero> | <C_Pim_Dusk_Thumbnail>
    + CharacterThumbnail: <tile_hero> | <C_Marla_Apron_Thumbnail grey> | <icon_lock>
    + CharacterMain_StatusInfo: Pim | Lv.1 | (Max.15) | Stats
    + CharacterStat: Attack | 7 | <icon_attack>
    + CharacterStat: Defence | 4 | <icon_defence>
    + CharacterStat: Health | 0 | <icon_health>
    + CharacterStat: Luck | 6 | <icon_luck>
    + CharacterStat: Max HP | 70 | <prop_heart>
    + CharacterThumbnail: <tile_hero> | <C_Pim_Dusk_Thumbnail>
    + CharacterThumbnail: <tile_hero> | <C_Pim_Firefly_Thumbnail grey> | <icon_lock>
      Hud_Lobby: Equipment -> Heroes; 100 - <icon_share> | +50
tap OnClickCardDictionary
    + DictionaryCardPopup: <Room_Library> | All | <arrow_down> | All | <arrow_down> | <checkbox_off> | Enhanced | <checkbox_off> | With stats
    + DictionaryCardLeftTabObject: (on) | Pim | 28/34
    + DictionaryCardLeftTabObject: Marla | 28/34
    + DictionaryCardLeftTabObject: Harmful | 6
    + CardFace: <card_utility> | <relight> | Relight | Vanished cards return to your discards. Gain 1 mana. Once a battle. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_attack> | <caught_you> | Caught You! | Deal 15 damage, or 9 and 1 Weary if the enemy plans to attack. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_utility> | <big_flash> | Big Flash | Apply 3 Dazzled to every enemy. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_defence> | <side_step> | Side Step | Gain 1 Shield. | <gem_normal> | <orb_mana> | 0 | Defence | Pim
    + CardFace: <card_utility> | <borrowed_light> | Borrowed Light | Gain 2 mana. Leaves 2 Soot in your discards. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_attack> | <hundred_sparks> | Hundred Sparks | Hit 5 times for 4 damage each. | <gem_normal> | <orb_mana> | 2 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 6 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 5 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 4 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <spark_shower> | Spark Shower | Deal 4 damage to a random enemy, 3 times. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lantern_flare> | Lantern Flare | Deal 18 damage to every enemy. | <gem_normal> | <orb_mana> | 2 | Attack | Pim
    + CardFace: <card_attack> | <moth_dance> | Moth Dance | Deal 1 damage. Draw 1. Vanish. | <gem_normal> | <orb_mana> | 0 | Attack | Pim
    + CommonNormalCard: <icon_lock>
    + CardFace: <card_attack> | <firefly_swarm> | Firefly Swarm | Deal 1 damage for each card in your hand (0). | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CommonNormalCard: <icon_lock>
    + CardFace: <card_attack> | <last_match> | Last Match | Deal 7 damage, or 14 if the enemy is at 50% HP or less. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CommonNormalCard: <icon_lock>
    + CardFace: <card_attack> | <all_lamps_lit> | All Lamps Lit | Spend all mana. Deal 12 damage for each. | <gem_normal> | <orb_mana> | X | Attack | Pim
    + CommonNormalCard: <icon_lock>
    + CardFace: <card_attack> | <steady_wick> | Steady Wick | Deal 11 damage. 5 more after each use. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <long_shadow> | Long Shadow | Gain 3 Shield. Apply 1 Weary. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CommonNormalCard: <icon_lock>
    + CardFace: <card_defence> | <behind_the_lamp> | Behind the Lamp | Gain 21 Shield. Draw 1. | <gem_normal> | <orb_mana> | 2 | Defence | Pim
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_utility> | <top_up_the_oil> | Top Up the Oil | Gain 2 mana. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_utility> | <sort_the_wicks> | Sort the Wicks | Discard up to 1. Draw 2. Gain 1 Shield. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_blessing> | <fan_the_flame> | Fan the Flame | Gain 1 Power. Vanish. | <gem_normal> | <orb_mana> | 0 | Blessing | Pim
    + CardFace: <card_blessing> | <dawn_hymn> | Dawn Hymn | Heal 3 HP. Gain 1 mana. Vanish. | <gem_normal> | <orb_mana> | 1 | Blessing | Pim
    + CommonNormalCard: <icon_lock>
    + CardFace: <card_blessing> | <watchful_eye> | Watchful Eye | Dazzled enemies take an extra 40% damage. Vanish. | <gem_normal> | <orb_mana> | 0 | Blessing | Pim
    + CardFace: <card_attack> | <draught> | Draught | An enemy loses 15 HP, shield or not. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <searchlight> | Searchlight | Deal 25 damage. | <gem_normal> | <orb_mana> | 2 | Attack | Pim
    + CardFace: <card_attack> | <fairy_lights> | Fairy Lights | Deal 2 damage for each attack card in your deck (0). | <gem_normal> | <orb_mana> | 2 | Attack | Pim
    + CardFace: <card_attack> | <wildfire> | Wildfire | Deal 13 damage. When it falls, all others lose 16 HP. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <curtain_call> | Curtain Call | Deal 0 damage, 4 more for each defence card you play. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <night_watch> | Night Watch | Gain 14 Shield now and 7 next turn. | <gem_normal> | <orb_mana> | 2 | Defence | Pim
    + CardFace: <card_utility> | <sweep_the_chimney> | Sweep the Chimney | Lose all harmful effects. Gain 1 mana. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_utility> | <magnesium_flash> | Magnesium Flash | An enemy misses its next turn. Vanish. | <gem_normal> | <orb_mana> | 1 | Trick | Pim
    + CardFace: <card_blessing> | <tinderbox> | Tinderbox | Gain 3 Power, and 1 more at the start of each turn. Vanish. | <gem_normal> | <orb_mana> | 1 | Blessing | Pim
    + CardFace: <card_utility> | <bellows> | Bellows | Gain 2 Power, then double all you have. Vanish. | <gem_normal> | <orb_mana> | 1 | Trick | Pim
      Hud_Lobby: Heroes -> Library
tap Hud_Lobby.OnClickHome
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Library -> 5 | Lampling1 | <bar 0.70> | 150 | /215; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      CharacterThumbnail: <tile_hero> -> <tile_rare>
    - EquipmentRoot, 7 CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot, CharacterMain, CharacterMain_MissionInfo, 3 CharacterThumbnail, CharacterMain_StatusInfo, 5 CharacterStat, DictionaryCardPopup, 3 DictionaryCardLeftTabObject, 34 CardFace
tap PLAY
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 5 | Lampling1 | <bar 0.70> | 150 | /215 -> Adventure; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap SingleMode_Root.OnClickInventory
    + InventoryPopup: Stats | Pim | <icon_health> | 75 | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | <icon_help> | <icon_info> | Change gear | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
tap OnClickInven
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 4/60
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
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
    + ItemSlot: <slot_plus>
      Hud_Lobby: Adventure -> Equipment; 100 + <icon_share> | +50
    - InventoryPopup, CharacterThumbnail
tap Hud_Lobby.OnClickHome
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Equipment -> 5 | Lampling1 | <bar 0.70> | 150 | /215; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - SingleMode_Root, LobbyChapterTitle, SetOutPanel, EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap Hud_Lobby.OnClickMission
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: <icon_mail> - <diamond>
    + MissionMain: Missions | (on) | Daily | <mark> | Weekly | <icon_time> | until 12-16 00:00 | <prop_star> | <bar 0.00> | 0/100
    + GiftBox: <prop_gift> | 20
    + GiftBox: <prop_gift> | 60
    + GiftBox: <prop_gift> | 100
    + MissionListItem: <item_gold> | 50 | Sign in | 1/1 | <prop_star> | 20 | Take
    + MissionListItem: <item_gold> | 100 | Go on 1 run | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
    + MissionListItem: <item_gold> | 100 | Pass 8 stages | <bar 0.00> | 0/8 | <prop_star> | 20 | Go
    + MissionListItem: <item_stamina> | 5 | Defeat 15 monsters | <bar 0.00> | 0/15 | <prop_star> | 20 | Go
    + MissionListItem: <item_scrap> | 3 | Reinforce equipment 1 time | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
tap "Go"
      Lobby_Root: <diamond> -> <mark>; <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 5 | Lampling1 | <bar 0.70> | 150 | /215 -> Adventure; 100 - <icon_mail> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, MissionMain, 3 GiftBox, 5 MissionListItem
tap Hud_Lobby.OnClickHome
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Adventure -> 5 | Lampling1 | <bar 0.70> | 150 | /215; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - SingleMode_Root, LobbyChapterTitle, SetOutPanel
tap OnClickRoom(9)
  tap OnClickOpenMenu2
  tap OnClickGameHistory
    + GameHistoryFullPopup: <Lobby_Hall> | Past runs | Newest first | <arrow_down> | All modes | <arrow_down> | <prop_map> | No runs yet. Take your lantern and go!
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail
key Escape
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
    + Hud_Lobby: 5 | Lampling1 | <bar 0.70> | 150 | /215 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - GameHistoryFullPopup
tap OnClickRoom(12)
  see Opens at level 8.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
restart
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
      GuideMissionLobbyItem: 0/1 | Go -> 1/1 | Take
      Hud_Lobby: 5 -> 6; <bar 0.70> | 150 | /215 -> <bar 0.02> | 5 | /268; 500 -> 800; 100 -> 120; <bar 0.00> -> <bar 0.09>
    + DungeonClearPopup: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | Through the night! | The First Lamp | Dusk | <icon_camera> | <prop_diamond> | +50 | Claim | Bonus
    + RunScore: Your run | Total | New record | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | <item_user_exp> | 70
    + ScoreLine: Stages passed | 3 | +30
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: HP left | 75 | +75
    + ScoreLine: Badges left | 26 | +26
    + TextLerpValue: 191
    - Lobby_Root
tap DungeonClearPopup.OnClickExitDungeon
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | <item_gold> | 100 | A short video opens it. | Leave it | <icon_ad> | Open
tap BattleClearADBonusRewardPopup.OnClickClose
      Lobby_Root: <shop_lunch_box> - Special | <prop_hourglass>
    + LobbyPlayerLevelUpPopup: Level up! | <medallion> | 5 | <arrow_right> | <medallion_gold> | 6 | <room_workshop> | <curtain_workshop> | <curtain_workshop> | The workshop takes old pieces apart! | Go | OK
    - DungeonClearPopup, RunScore, 4 ScoreLine, TextLerpValue, BattleClearADBonusRewardPopup
tap LobbyPlayerLevelUpPopup.BtnAction
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | <icon_decompose> | Take apart | Bag | 5/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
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
      Hud_Lobby: 6 | Lampling1 | <bar 0.02> | 5 | /268 -> Workshop; 120 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.09> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, LobbyPlayerLevelUpPopup
