# What one looks for is found: by kind, by grade, by strength, in the bag and in the library.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "comet_sabre", "itemValue": 1, "ReinforceValue": 5}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "sun_spear", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "rain_cape", "itemValue": 1, "ReinforceValue": 3}}
server POST cheat/add-item {"ItemForm": {"itemType": "마법보석", "itemId": "amber_1", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "마법보석", "itemId": "quartz_3", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "마법보석", "itemId": "dewdrop_2", "itemValue": 1}}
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 10/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.5 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | Lv.3 | <better> | <diamond>
    + ItemSlot: <tile_hero> | <gem_quartz>
    + ItemSlot: <tile_rare> | <gem_dewdrop>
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
      Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap "Highest grade"
      OwnedList: <arrow_down> + (on) | Highest grade | Lowest grade | Highest level | Lowest level
tap "Lowest grade"
      OwnedList: <arrow_down> - Highest grade | <arrow_down> | (on) | Highest grade; Highest level | Lowest level -> <arrow_down>
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Equipment -> 6 | Lampling1 | <bar 0.13> | 35 | /268; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 10/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Lowest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | Lv.3 | <better>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.5 | <better>
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1 | <better>
    + ItemSlot: <tile_advanced> | <gem_amber>
    + ItemSlot: <tile_rare> | <gem_dewdrop>
    + ItemSlot: <tile_hero> | <gem_quartz>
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
      Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap "Lowest grade"
      OwnedList: <arrow_down> + Highest grade | (on) | Lowest grade | Highest level | Lowest level
tap "Highest level"
      OwnedList: <arrow_down> - Lowest grade | <arrow_down> | Highest grade | (on) | Lowest grade; Lowest level -> <arrow_down>
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Equipment -> 6 | Lampling1 | <bar 0.13> | 35 | /268; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 10/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest level | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.5 | <better>
    + ItemSlot: <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | Lv.3 | <better>
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1 | <better>
    + ItemSlot: <tile_advanced> | <gem_amber>
    + ItemSlot: <tile_rare> | <gem_dewdrop>
    + ItemSlot: <tile_hero> | <gem_quartz>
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
      Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap "All kinds"
      OwnedList: <arrow_down> + (on) | All kinds | Weapons | Armour | Tools | Accessories
tap "Armour"
      OwnedList: Other - All kinds | <arrow_down> | (on) | All kinds | Weapons; Tools | Accessories -> <arrow_down>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    - 5 ItemSlot
tap Tab_Gems
      OwnedList: - (on); Gear + (on); Armour | <arrow_down> | Highest level -> Highest grade
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    - 2 ItemSlot
tap "Highest grade"
      OwnedList: <arrow_down> + (on) | Highest grade | Lowest grade
tap "Lowest grade"
      OwnedList: Other - Highest grade | <arrow_down> | (on) | Highest grade; Lowest grade + <arrow_down>
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Equipment -> 6 | Lampling1 | <bar 0.13> | 35 | /268; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 10/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Lowest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | Lv.3 | <better>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.5 | <better>
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1 | <better>
    + ItemSlot: <tile_advanced> | <gem_amber>
    + ItemSlot: <tile_rare> | <gem_dewdrop>
    + ItemSlot: <tile_hero> | <gem_quartz>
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
      Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Equipment -> 6 | Lampling1 | <bar 0.13> | 35 | /268; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap Room_Dictionary
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + DictionaryRoot: <Room_Library> | <book_cards> | <card_defence> | <hood_up> | <card_utility> | <quick_pack> | <card_attack> | <lantern_flare> | Book of cards | <book_gear> | <tile_rare> | <Icon_Tab_Weapon> | <tile_hero> | <Icon_Tab_Armor> | <tile_legend> | <Icon_Tab_BookMark> | <tile_advanced> | <Icon_Tab_Accessory> | Book of gear | <book_snacks> | <snack_chili_skewer> | <snack_crusty_baguette> | <snack_rice_ball> | Book of snacks
      Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 -> Library; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap OnClickEquipmentBook
    + DictionaryEquipmentPopup: <Room_Library> | All kinds | <arrow_down> | (on) | <checkbox_on> | Highest grade
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <sunrise_thrust> | Sunrise Thrust+ | Deal 27 damage. Heal 2 HP. | <gem_legend> | <orb_mana> | 2 | <Icon_Tab_Weapon> | <equip_sun_spear> | Attack | Equipment | Lv.30 | MAX | <star> | <star> | <star> | <star> | <star>
    + CommonNormalCard: <card_curse> | <Equipment_Hero_None> | <equip_bread_knife> | Brave Bread Knife | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.25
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
tap BestFirst
      DictionaryEquipmentPopup: (on) | <checkbox_on> -> <checkbox_off>
tap "All kinds"
      DictionaryEquipmentPopup: <arrow_down> + (on) | All kinds | Weapons | Armour | Tools | Accessories
tap Tools
      DictionaryEquipmentPopup: <Room_Library> - All kinds | <arrow_down> | (on) | All kinds | Weapons | Armour; Accessories -> <arrow_down>
    - 11 CommonNormalCard, 7 CardFace
key Escape
    - DictionaryEquipmentPopup, 3 CommonNormalCard, 2 CardFace
tap OnClickEquipmentBook
    + DictionaryEquipmentPopup: <Room_Library> | Tools | <arrow_down> | <checkbox_off> | Highest grade
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_travel_cookbook> | Traveller's Cookbook | This piece carries no card. | Equipment | <Icon_Tab_BookMark> | Lv.10
    + CardFace: <card_utility> | <shortcut> | Shortcut+ | Draw 3. Twice a battle. | 2 of 2 | <gem_advanced> | <orb_mana> | 0 | <Icon_Tab_BookMark> | <equip_star_map> | Trick | Equipment | Lv.15 | MAX | <star> | <star> | <star> | <star> | <star>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_utility> | <big_words> | Big Words+ | Apply 2 Weary to every enemy. Vanish. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_BookMark> | <equip_thick_dictionary> | Trick | Equipment | Lv.20 | MAX | <star> | <star> | <star> | <star> | <star>
    + CommonNormalCard: <card_curse> | <Equipment_Hero_None> | <equip_patient_kettle> | Patient Kettle | This piece carries no card. | Equipment | <Icon_Tab_BookMark> | Lv.25
key Escape
    - DictionaryEquipmentPopup, 3 CommonNormalCard, 2 CardFace
tap OnClickSnackBook
    + DictionarySnackPopup: <Room_Library> | (on) | All | <star> | <star> | <star> | <star> | <star> | <star>
    + SnackInfo: <snack_rice_ball>
    + InstanceBuffNameController: <star> | <star> | <star> | Rice Ball
    + SnackInfo: <snack_chili_skewer>
    + InstanceBuffNameController: <star> | <star> | <star> | Chili Skewer
    + SnackInfo: <snack_crusty_baguette>
    + InstanceBuffNameController: <star> | <star> | <star> | Crusty Baguette
    + SnackInfo: <snack_lemon_drop>
    + InstanceBuffNameController: <star> | <star> | <star> | Lemon Drop
    + SnackInfo: <snack_dumpling>
    + InstanceBuffNameController: <star> | <star> | <star> | Dumpling
    + SnackInfo: <snack_angry_ramen>
    + InstanceBuffNameController: <star> | <star> | <star> | Angry Ramen
    + SnackInfo: <snack_popcorn>
    + InstanceBuffNameController: <star> | <star> | <star> | Popcorn
    + SnackInfo: <snack_cheese_wedge>
    + InstanceBuffNameController: <star> | <star> | <star> | Cheese Wedge
    + SnackInfo: <snack_waffle>
    + InstanceBuffNameController: <star> | <star> | <star> | Waffle
    + SnackInfo: <snack_candied_chestnut>
    + InstanceBuffNameController: <star> | <star> | <star> | Candied Chestnut
    + SnackInfo: <snack_sour_pickle>
    + InstanceBuffNameController: <star> | <star> | <star> | Sour Pickle
    + SnackInfo: <snack_fortune_cookie>
    + InstanceBuffNameController: <star> | <star> | <star> | Fortune Cookie
    + SnackInfo: <snack_honey_jar>
    + InstanceBuffNameController: <star> | <star> | <star> | Honey Jar
    + SnackInfo: <snack_rice_cracker>
    + InstanceBuffNameController: <star> | <star> | <star> | Rice Cracker
    + SnackInfo: <snack_custard>
    + InstanceBuffNameController: <star> | <star> | <star> | Custard
    + SnackInfo: <snack_birthday_cake>
    + InstanceBuffNameController: <star> | <star> | <star> | Birthday Cake
    + SnackInfo: <snack_ice_cream>
    + InstanceBuffNameController: <star> | <star> | <star> | Ice Cream
    + SnackInfo: <snack_pancakes>
    + InstanceBuffNameController: <star> | <star> | <star> | Pancakes
    + SnackInfo: <snack_doughnut> | <icon_lock>
    + InstanceBuffNameController: <star> | <star> | <star> | Doughnut
    + SnackInfo: <snack_double_espresso> | <icon_lock>
    + InstanceBuffNameController: <star> | <star> | <star> | Double Espresso
    + SnackInfo: <snack_pretzel>
    + InstanceBuffNameController: <star> | <star> | <star> | Pretzel
    + SnackInfo: <snack_taco> | <icon_lock>
    + InstanceBuffNameController: <star> | <star> | <star> | Taco
    + SnackInfo: <snack_leftover_pie>
    + InstanceBuffNameController: <star> | <star> | <star> | Leftover Pie
    + SnackInfo: <snack_shaved_ice> | <icon_lock>
    + InstanceBuffNameController: <star> | <star> | <star> | Shaved Ice
    + SnackInfo: <snack_grapes>
    + InstanceBuffNameController: <star> | <star> | <star> | Bunch of Grapes
    + SnackInfo: <snack_twin_cherries>
    + InstanceBuffNameController: <star> | <star> | <star> | Twin Cherries
    + SnackInfo: <snack_rice_ball>
    + InstanceBuffNameController: <star> | <star> | Rice Ball
    + SnackInfo: <snack_chili_skewer>
    + InstanceBuffNameController: <star> | <star> | Chili Skewer
    + SnackInfo: <snack_crusty_baguette>
    + InstanceBuffNameController: <star> | <star> | Crusty Baguette
    + SnackInfo: <snack_lemon_drop>
    + InstanceBuffNameController: <star> | <star> | Lemon Drop
tap Grades/1
      DictionarySnackPopup: <Room_Library> - (on); All + (on)
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> - <star> | <star>
      InstanceBuffNameController: <star> | <star> | Double Espresso -> Bunch of Grapes
      SnackInfo: <snack_pretzel> -> <snack_season_broth>
      InstanceBuffNameController: <star> | <star> | <star> | Pretzel -> <prop_ticket> | Season Broth
    - 9 SnackInfo, 9 InstanceBuffNameController
key Escape
    - DictionarySnackPopup, 21 SnackInfo, 21 InstanceBuffNameController
tap OnClickCardBook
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
tap "With stats"
      DictionaryCardPopup: <checkbox_off> -> (on) | <checkbox_on>
      CardFace: Deal 15 damage, or 9 and 1 Weary if the enemy plans to attack. -> Deal 17 damage, or 11 and 1 Weary if the enemy plans to attack.
      CardFace: Gain 1 Shield. -> Gain 2 Shield.
      CardFace: Hit 5 times for 4 damage each. -> Hit 5 times for 5 damage each.
      CardFace: Deal 6 damage. -> Deal 8 damage.
      CardFace: Gain 5 Shield. -> Gain 6 Shield.
      CardFace: Deal 4 damage. Apply 1 Dazzled. -> Deal 6 damage. Apply 1 Dazzled.
      CardFace: Deal 4 damage to a random enemy, 3 times. -> Deal 5 damage to a random enemy, 3 times.
      CardFace: Deal 18 damage to every enemy. -> Deal 20 damage to every enemy.
      CardFace: Deal 1 damage. Draw 1. Vanish. -> Deal 3 damage. Draw 1. Vanish.
      CardFace: Deal 1 damage for each card in your hand (0). -> Deal 2 damage for each card in your hand (0).
      CardFace: Deal 7 damage, or 14 if the enemy is at 50% HP or less. -> Deal 9 damage, or 18 if the enemy is at 50% HP or less.
      CardFace: Spend all mana. Deal 12 damage for each. -> Spend all mana. Deal 14 damage for each.
      CardFace: Deal 11 damage. 5 more after each use. -> Deal 13 damage. 5 more after each use.
      CardFace: Gain 3 Shield. Apply 1 Weary. -> Gain 4 Shield. Apply 1 Weary.
      CardFace: Gain 21 Shield. Draw 1. -> Gain 22 Shield. Draw 1.
      CardFace: Discard up to 1. Draw 2. Gain 1 Shield. Vanish. -> Discard up to 1. Draw 2. Gain 2 Shield. Vanish.
      CardFace: Deal 25 damage. -> Deal 27 damage.
      CardFace: Deal 2 damage for each attack card in your deck (0). -> Deal 3 damage for each attack card in your deck (0).
      CardFace: Deal 13 damage. When it falls, all others lose 16 HP. -> Deal 15 damage. When it falls, all others lose 16 HP.
      CardFace: Deal 0 damage, 4 more for each defence card you play. -> Deal 2 damage, 4 more for each defence card you play.
      CardFace: Gain 14 Shield now and 7 next turn. -> Gain 15 Shield now and 7 next turn.
tap "Enhanced"
      DictionaryCardPopup: <checkbox_off> -> (on) | <checkbox_on>
      CardFace: Relight | Vanished cards return to your discards. Gain 1 mana. Once a battle. -> Relight+ | Vanished cards return to your discards. Gain 2 mana. Once a battle.
      CardFace: Caught You! | Deal 17 damage, or 11 and 1 Weary if the enemy plans to attack. -> Caught You!+ | Deal 21 damage, or 13 and 2 Weary if the enemy plans to attack.
      CardFace: Big Flash | Apply 3 Dazzled to every enemy. Vanish. -> Big Flash+ | Apply 4 Dazzled to every enemy. Vanish.
      CardFace: Side Step | Gain 2 Shield. -> Side Step+ | Gain 4 Shield.
      CardFace: Borrowed Light | Gain 2 mana. Leaves 2 Soot in your discards. Vanish. -> Borrowed Light+ | Gain 3 mana. Leaves 2 Soot in your discards. Vanish.
      CardFace: Hundred Sparks | Hit 5 times for 5 damage each. -> Hundred Sparks+ | Hit 6 times for 5 damage each.
      CardFace: Lamp Poke | Deal 8 damage. -> Lamp Poke+ | Deal 11 damage.
      CardFace: Hood Up | Gain 6 Shield. -> Hood Up+ | Gain 9 Shield.
      CardFace: Dazzle | Deal 6 damage. Apply 1 Dazzled. -> Dazzle+ | Deal 7 damage. Apply 2 Dazzled.
      CardFace: Spark Shower | Deal 5 damage to a random enemy, 3 times. -> Spark Shower+ | Deal 5 damage to a random enemy, 4 times.
      CardFace: Lantern Flare | Deal 20 damage to every enemy. -> Lantern Flare+ | Deal 26 damage to every enemy.
      CardFace: Moth Dance | Deal 3 damage. Draw 1. Vanish. -> Moth Dance+ | Deal 6 damage. Draw 1. Vanish.
      CardFace: Firefly Swarm | Deal 2 damage for each card in your hand (0). -> Firefly Swarm+ | Deal 3 damage for each card in your hand (0).
      CardFace: Last Match | Deal 9 damage, or 18 if the enemy is at 50% HP or less. -> Last Match+ | Deal 11 damage, or 22 if the enemy is at 60% HP or less.
      CardFace: All Lamps Lit | Spend all mana. Deal 14 damage for each. -> All Lamps Lit+ | Spend all mana. Deal 17 damage for each.
      CardFace: Steady Wick | Deal 13 damage. 5 more after each use. -> Steady Wick+ | Deal 16 damage. 6 more after each use.
      CardFace: Long Shadow | Gain 4 Shield. Apply 1 Weary. -> Long Shadow+ | Gain 6 Shield. Apply 2 Weary.
      CardFace: Behind the Lamp | Gain 22 Shield. Draw 1. -> Behind the Lamp+ | Gain 26 Shield. Draw 2.
      CardFace: Quick Pack | Draw 2. Vanish. -> Quick Pack+ | Draw 3. Vanish.
      CardFace: Top Up the Oil | Gain 2 mana. Vanish. -> Top Up the Oil+ | Gain 3 mana. Vanish.
      CardFace: Sort the Wicks | Discard up to 1. Draw 2. Gain 2 Shield. Vanish. -> Sort the Wicks+ | Discard up to 2. Draw 3. Gain 3 Shield. Vanish.
      CardFace: Fan the Flame | Gain 1 Power. Vanish. -> Fan the Flame+ | Gain 2 Power. Vanish.
      CardFace: Dawn Hymn | Heal 3 HP. Gain 1 mana. Vanish. -> Dawn Hymn+ | Heal 5 HP. Gain 1 mana. Vanish.
      CardFace: Watchful Eye | Dazzled enemies take an extra 40% damage. Vanish. -> Watchful Eye+ | Dazzled enemies take an extra 60% damage. Vanish.
      CardFace: Draught | An enemy loses 15 HP, shield or not. -> Draught+ | An enemy loses 20 HP, shield or not.
      CardFace: Searchlight | Deal 27 damage. -> Searchlight+ | Deal 35 damage.
      CardFace: Fairy Lights | Deal 3 damage for each attack card in your deck (0). -> Fairy Lights+ | Deal 4 damage for each attack card in your deck (0).
      CardFace: Wildfire | Deal 15 damage. When it falls, all others lose 16 HP. -> Wildfire+ | Deal 19 damage. When it falls, all others lose 22 HP.
      CardFace: Curtain Call | Deal 2 damage, 4 more for each defence card you play. -> Curtain Call+ | Deal 2 damage, 5 more for each defence card you play.
      CardFace: Night Watch | Gain 15 Shield now and 7 next turn. -> Night Watch+ | Gain 19 Shield now and 10 next turn.
      CardFace: Sweep the Chimney | Lose all harmful effects. Gain 1 mana. Vanish. -> Sweep the Chimney+ | Lose all harmful effects. Gain 2 mana. Vanish.
      CardFace: Magnesium Flash -> Magnesium Flash+; 1 -> 0
      CardFace: Tinderbox | Gain 3 Power, and 1 more at the start of each turn. Vanish. -> Tinderbox+ | Gain 3 Power, and 2 more at the start of each turn. Vanish.
      CardFace: Bellows | Gain 2 Power, then double all you have. Vanish. -> Bellows+ | Gain 3 Power, then double all you have. Vanish.
tap Marla
      DictionaryCardLeftTabObject: - (on)
      DictionaryCardLeftTabObject: + (on)
      CardFace: <card_utility> | <relight> | Relight+ | Vanished cards return to your discards. Gain 2 mana. Once a battle. -> <card_attack> | <tenderiser> | Tenderiser+ | Deal 37 damage.; 0 | Trick | Pim -> 2 | Attack | Marla
      CardFace: <caught_you> | Caught You!+ | Deal 21 damage, or 13 and 2 Weary if the enemy plans to attack. -> <spilt_soup> | Spilt Soup+ | Every enemy loses 12 HP, shield or not.; Pim -> Marla
      CardFace: <card_utility> | <big_flash> | Big Flash+ | Apply 4 Dazzled to every enemy. Vanish. -> <card_attack> | <sourdough> | Sourdough+ | Deal 11 damage. 9 more after each use.; 0 | Trick | Pim -> 1 | Attack | Marla
      CardFace: <card_defence> | <side_step> | Side Step+ | Gain 4 Shield. -> <card_utility> | <vindaloo> | Vindaloo+ | Apply 23 Tummy Ache and 3 Soggy.; 0 | Defence | Pim -> 2 | Trick | Marla
      CardFace: <card_utility> | <borrowed_light> | Borrowed Light+ | Gain 3 mana. Leaves 2 Soot in your discards. Vanish. -> <card_attack> | <family_dinner> | Family Dinner+ | Deal 1 damage, 4 more for each defence card you play.; 0 | Trick | Pim -> 1 | Attack | Marla
      CardFace: <card_attack> | <hundred_sparks> | Hundred Sparks+ | Hit 6 times for 5 damage each. -> <card_blessing> | <thick_crust> | Thick Crust+ | Gain 10 Shield. Whenever an attack hurts you, gain 8 Shield. Vanish.; 2 | Attack | Pim -> 1 | Blessing | Marla
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke+ | Deal 11 damage. -> <card_utility> | <herbal_tea> | Herbal Tea+ | Lose all harmful effects. Gain 5 Shield. Vanish.; 1 | Attack | Pim -> 0 | Trick | Marla
      CardFace: <card_defence> | <hood_up> | Hood Up+ | Gain 9 Shield. -> <card_utility> | <afternoon_nap> | Afternoon Nap+ | An enemy misses its next turn. Vanish.; 1 | Defence | Pim -> 0 | Trick | Marla
      CardFace: <card_attack> | <dazzle> | Dazzle+ | Deal 7 damage. Apply 2 Dazzled. -> <card_blessing> | <good_appetite> | Good Appetite+ | Your attacks heal you by 24% of the HP they take. Vanish.; Attack | Pim -> Blessing | Marla
      CardFace: <card_attack> | <spark_shower> | Spark Shower+ | Deal 5 damage to a random enemy, 4 times. -> <card_defence> | <second_helping> | Second Helping+ | Gain 16 Shield. 1 more mana next turn.; 1 | Attack | Pim -> 2 | Defence | Marla
      CardFace: <lantern_flare> | Lantern Flare+ | Deal 26 damage to every enemy. -> <washing_up> | Washing-Up+ | Deal 1 damage: the HP you lost this battle plus Attack bonus.; 2 -> 0; Pim -> Marla
      CardFace: <moth_dance> | Moth Dance+ | Deal 6 damage. Draw 1. Vanish. -> <can_opener> | Can Opener+ | Break the Shield, then deal 14 damage.; 0 -> 1; Pim -> Marla
      CardFace: <card_attack> | <firefly_swarm> | Firefly Swarm+ | Deal 3 damage for each card in your hand (0). -> <card_utility> | <clear_the_table> | Clear the Table+ | Discard your hand. Draw 5. Gain 1 mana. Vanish.; 1 | Attack | Pim -> 0 | Trick | Marla
      CardFace: <card_attack> | <last_match> | Last Match+ | Deal 11 damage, or 22 if the enemy is at 60% HP or less. -> <card_defence> | <clean_plate> | Clean Plate+ | Vanish up to 1 from your hand. Gain 15 Shield.; Attack | Pim -> Defence | Marla
      CardFace: <card_attack> | <all_lamps_lit> | All Lamps Lit+ | Spend all mana. Deal 17 damage for each. -> <card_blessing> | <starched_apron> | Starched Apron+ | Gain 11 Shield at the end of each turn. Vanish.; X | Attack | Pim -> 2 | Blessing | Marla
      CardFace: <card_attack> | <steady_wick> | Steady Wick+ | Deal 16 damage. 6 more after each use. -> <card_defence> | <hearty_stew> | Hearty Stew+ | Gain 21 Shield. Heal 4 HP. Vanish.; 1 | Attack | Pim -> 2 | Defence | Marla
      CardFace: <card_defence> | <long_shadow> | Long Shadow+ | Gain 6 Shield. Apply 2 Weary. -> <card_attack> | <ladle_knock> | Ladle Knock+ | Deal 10 damage.; Defence | Pim -> Attack | Marla
      CardFace: <behind_the_lamp> | Behind the Lamp+ | Gain 26 Shield. Draw 2. -> <lid_up> | Lid Up+ | Gain 10 Shield.; 2 -> 1; Pim -> Marla
      CardFace: <quick_pack> | Quick Pack+ | Draw 3. Vanish. -> <hot_pepper> | Hot Pepper+ | Apply 6 Tummy Ache.; 0 -> 1; Pim -> Marla
      CardFace: <top_up_the_oil> | Top Up the Oil+ | Gain 3 mana. Vanish. -> <pepper_cloud> | Pepper Cloud+ | Apply 3 Tummy Ache and 1 Weary to every enemy.; 0 -> 1; Pim -> Marla
      CardFace: <card_utility> | <sort_the_wicks> | Sort the Wicks+ | Discard up to 2. Draw 3. Gain 3 Shield. Vanish. -> <card_attack> | <pot_slam> | Pot Slam+ | Deal 0 damage: your Shield plus Attack bonus.; Trick | Pim -> Attack | Marla
      CardFace: <card_blessing> | <fan_the_flame> | Fan the Flame+ | Gain 2 Power. Vanish. -> <card_defence> | <big_pot> | Big Pot+ | Gain 21 Shield.; 0 | Blessing | Pim -> 2 | Defence | Marla
      CardFace: <card_blessing> | <dawn_hymn> | Dawn Hymn+ | Heal 5 HP. Gain 1 mana. Vanish. -> <card_attack> | <stale_bread> | Stale Bread+ | Deal 19 damage. Leaves Crumbs in your discards.; Blessing | Pim -> Attack | Marla
      CardFace: <card_blessing> | <watchful_eye> | Watchful Eye+ | Dazzled enemies take an extra 60% damage. Vanish. -> <card_attack> | <rolling_pin> | Rolling Pin+ | Deal 31 damage. Apply 2 Dazzled.; 0 | Blessing | Pim -> 2 | Attack | Marla
      CardFace: <draught> | Draught+ | An enemy loses 20 HP, shield or not. -> <house_special> | House Special+ | Deal 1 damage: the cards in your deck plus Attack bonus.; 1 -> 0; Pim -> Marla
      CardFace: <searchlight> | Searchlight+ | Deal 35 damage. -> <whisk_whirl> | Whisk Whirl+ | Deal 5 damage to every enemy, 2 times.; 2 -> 1; Pim -> Marla
      CardFace: <card_attack> | <fairy_lights> | Fairy Lights+ | Deal 4 damage for each attack card in your deck (0). -> <card_utility> | <taste_test> | Taste Test+ | Draw 3. Gain 1 mana. Lose 1 HP. Vanish.; 2 | Attack | Pim -> 0 | Trick | Marla
      CardFace: <card_attack> | <wildfire> | Wildfire+ | Deal 19 damage. When it falls, all others lose 22 HP. -> <card_defence> | <compost> | Compost+ | Harmful cards in your hand vanish for 6 Shield each. Gain 11 more.; Attack | Pim -> Defence | Marla
      CardFace: <card_attack> | <curtain_call> | Curtain Call+ | Deal 2 damage, 5 more for each defence card you play. -> <card_defence> | <doggy_bag> | Doggy Bag+ | Gain 9 Shield now and 4 next turn.; Attack | Pim -> Defence | Marla
      CardFace: <card_defence> | <night_watch> | Night Watch+ | Gain 19 Shield now and 10 next turn. -> <card_utility> | <let_it_simmer> | Let It Simmer+ | 2 more mana next turn. Vanish.; 2 | Defence | Pim -> 0 | Trick | Marla
      CardFace: <card_utility> | <sweep_the_chimney> | Sweep the Chimney+ | Lose all harmful effects. Gain 2 mana. Vanish. -> <card_blessing> | <cactus_salad> | Cactus Salad+ | Gain 9 Prickles. Vanish.; 0 | Trick | Pim -> 1 | Blessing | Marla
      CardFace: <card_utility> | <magnesium_flash> | Magnesium Flash+ | An enemy misses its next turn. Vanish. -> <card_blessing> | <soup_of_the_day> | Soup of the Day+ | Gain 3 Warmth. Vanish.; 0 | Trick | Pim -> 1 | Blessing | Marla
      CardFace: <tinderbox> | Tinderbox+ | Gain 3 Power, and 2 more at the start of each turn. Vanish. -> <cast_iron> | Cast Iron+ | Your Shield no longer fades. Gain 13 Shield. Vanish.; Pim -> Marla
      CardFace: <bellows> | Bellows+ | Gain 3 Power, then double all you have. Vanish. -> <grandmas_recipe> | Grandma's Recipe+ | Draw 2. Enhance up to 2 in your hand for this battle. Vanish.; 1 -> 0; Pim -> Marla
tap "Enhanced"
      DictionaryCardPopup: (on) | <checkbox_on> -> <checkbox_off>
      CardFace: Tenderiser+ | Deal 37 damage. -> Tenderiser | Deal 29 damage.
      CardFace: Spilt Soup+ | Every enemy loses 12 HP, shield or not. -> Spilt Soup | Every enemy loses 9 HP, shield or not.
      CardFace: Sourdough+ | Deal 11 damage. 9 more after each use. -> Sourdough | Deal 9 damage. 7 more after each use.
      CardFace: Vindaloo+ | Apply 23 Tummy Ache and 3 Soggy. -> Vindaloo | Apply 18 Tummy Ache and 2 Soggy.
      CardFace: Family Dinner+ | Deal 1 damage, 4 more for each defence card you play. -> Family Dinner | Deal 1 damage, 3 more for each defence card you play.
      CardFace: Thick Crust+ | Gain 10 Shield. Whenever an attack hurts you, gain 8 Shield. Vanish. -> Thick Crust | Gain 8 Shield. Whenever an attack hurts you, gain 6 Shield. Vanish.
      CardFace: Herbal Tea+ | Lose all harmful effects. Gain 5 Shield. Vanish. -> Herbal Tea | Lose all harmful effects. Gain 3 Shield. Vanish.
      CardFace: Afternoon Nap+ -> Afternoon Nap; 0 -> 1
      CardFace: Good Appetite+ | Your attacks heal you by 24% of the HP they take. Vanish. -> Good Appetite | Your attacks heal you by 17% of the HP they take. Vanish.
      CardFace: Second Helping+ | Gain 16 Shield. 1 more mana next turn. -> Second Helping | Gain 12 Shield. 1 more mana next turn.
      CardFace: Washing-Up+ -> Washing-Up; 0 -> 1
      CardFace: Can Opener+ | Break the Shield, then deal 14 damage. -> Can Opener | Break the Shield, then deal 10 damage.
      CardFace: Clear the Table+ | Discard your hand. Draw 5. Gain 1 mana. Vanish. -> Clear the Table | Discard your hand. Draw 4. Gain 1 mana. Vanish.
      CardFace: Clean Plate+ | Vanish up to 1 from your hand. Gain 15 Shield. -> Clean Plate | Vanish up to 1 from your hand. Gain 11 Shield.
      CardFace: Starched Apron+ | Gain 11 Shield at the end of each turn. Vanish. -> Starched Apron | Gain 8 Shield at the end of each turn. Vanish.
      CardFace: Hearty Stew+ | Gain 21 Shield. Heal 4 HP. Vanish. -> Hearty Stew | Gain 17 Shield. Heal 3 HP. Vanish.
      CardFace: Ladle Knock+ | Deal 10 damage. -> Ladle Knock | Deal 7 damage.
      CardFace: Lid Up+ | Gain 10 Shield. -> Lid Up | Gain 7 Shield.
      CardFace: Hot Pepper+ | Apply 6 Tummy Ache. -> Hot Pepper | Apply 4 Tummy Ache.
      CardFace: Pepper Cloud+ | Apply 3 Tummy Ache and 1 Weary to every enemy. -> Pepper Cloud | Apply 2 Tummy Ache and 1 Weary to every enemy.
      CardFace: Pot Slam+ -> Pot Slam; 0 -> 1
      CardFace: Big Pot+ | Gain 21 Shield. -> Big Pot | Gain 16 Shield.
      CardFace: Stale Bread+ | Deal 19 damage. Leaves Crumbs in your discards. -> Stale Bread | Deal 15 damage. Leaves Crumbs in your discards.
      CardFace: Rolling Pin+ | Deal 31 damage. Apply 2 Dazzled. -> Rolling Pin | Deal 25 damage. Apply 1 Dazzled.
      CardFace: House Special+ -> House Special; 0 -> 1
      CardFace: Whisk Whirl+ | Deal 5 damage to every enemy, 2 times. -> Whisk Whirl | Deal 4 damage to every enemy, 2 times.
      CardFace: Taste Test+ | Draw 3. Gain 1 mana. Lose 1 HP. Vanish. -> Taste Test | Draw 2. Gain 1 mana. Lose 2 HP. Vanish.
      CardFace: Compost+ | Harmful cards in your hand vanish for 6 Shield each. Gain 11 more. -> Compost | Harmful cards in your hand vanish for 4 Shield each. Gain 8 more.
      CardFace: Doggy Bag+ | Gain 9 Shield now and 4 next turn. -> Doggy Bag | Gain 7 Shield now and 2 next turn.
      CardFace: Let It Simmer+ | 2 more mana next turn. Vanish. -> Let It Simmer | 1 more mana next turn. Vanish.
      CardFace: Cactus Salad+ | Gain 9 Prickles. Vanish. -> Cactus Salad | Gain 6 Prickles. Vanish.
      CardFace: Soup of the Day+ | Gain 3 Warmth. Vanish. -> Soup of the Day | Gain 2 Warmth. Vanish.
      CardFace: Cast Iron+ | Your Shield no longer fades. Gain 13 Shield. Vanish. -> Cast Iron | Your Shield no longer fades. Gain 9 Shield. Vanish.
      CardFace: Grandma's Recipe+ | Draw 2. Enhance up to 2 in your hand for this battle. Vanish. -> Grandma's Recipe | Draw 1. Enhance up to 1 in your hand for this battle. Vanish.
tap Harmful
      DictionaryCardPopup: <Room_Library> - All | <arrow_down> | All | <arrow_down> | <checkbox_off> | Enhanced | (on) | <checkbox_on> | With stats
      DictionaryCardLeftTabObject: - (on)
      DictionaryCardLeftTabObject: + (on)
      CardFace: <card_attack> | <tenderiser> | Tenderiser | Deal 29 damage. -> <card_ailment> | <soot> | Soot | Can't be played. Gone at the end of the turn.; <orb_mana> | 2 | Attack | Marla -> Trouble
      CardFace: <card_attack> | <spilt_soup> | Spilt Soup | Every enemy loses 9 HP, shield or not. -> <card_ailment> | <crumbs> | Crumbs | Nibble them up: heal 1 HP. Vanish.; Attack | Marla -> Trouble
      CardFace: <card_attack> | <sourdough> | Sourdough | Deal 9 damage. 7 more after each use. -> <card_ailment> | <hiccups> | Hiccups | Lose 1 HP when drawn. Gone at the end of the turn.; <orb_mana> | 1 | Attack | Marla -> Trouble
      CardFace: <card_utility> | <vindaloo> | Vindaloo | Apply 18 Tummy Ache and 2 Soggy. -> <card_curse> | <wet_socks> | Wet Socks | Lose 1 HP if in your hand at the end of the turn.; <orb_mana> | 2 | Trick | Marla -> Curse
      CardFace: <card_attack> | <family_dinner> | Family Dinner | Deal 1 damage, 3 more for each defence card you play. -> <card_curse> | <table_manners> | Table Manners | While in your hand: no more than 4 cards a turn.; <orb_mana> | 1 | Attack | Marla -> Curse
      CardFace: <card_blessing> | <thick_crust> | Thick Crust | Gain 8 Shield. Whenever an attack hurts you, gain 6 Shield. Vanish. -> <card_curse> | <unanswered_letter> | Unanswered Letter | Can't be played. Always in your first hand.; <orb_mana> | 1 | Blessing | Marla -> Curse
    - 28 CardFace, 6 CommonNormalCard
