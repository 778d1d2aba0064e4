# What can be read: cards and their grades, gear, snacks, levels, and what a hero wears.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 500}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "comet_sabre", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "마법보석", "itemId": "amber_1", "itemValue": 1}}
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
    + Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Room_Dictionary
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + DictionaryRoot: <Room_Library> | <book_cards> | <card_defence> | <hood_up> | <card_utility> | <quick_pack> | <card_attack> | <lantern_flare> | Book of cards | <book_gear> | <tile_rare> | <Icon_Tab_Weapon> | <tile_hero> | <Icon_Tab_Armor> | <tile_legend> | <Icon_Tab_BookMark> | <tile_advanced> | <Icon_Tab_Accessory> | Book of gear | <book_snacks> | <snack_chili_skewer> | <snack_crusty_baguette> | <snack_rice_ball> | Book of snacks
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Library; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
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
tap Marla
      DictionaryCardLeftTabObject: - (on)
      DictionaryCardLeftTabObject: + (on)
      CardFace: <card_utility> | <relight> | Relight | Vanished cards return to your discards. Gain 1 mana. Once a battle. -> <card_attack> | <tenderiser> | Tenderiser | Deal 28 damage.; 0 | Trick | Pim -> 2 | Attack | Marla
      CardFace: <caught_you> | Caught You! | Deal 15 damage, or 9 and 1 Weary if the enemy plans to attack. -> <spilt_soup> | Spilt Soup | Every enemy loses 9 HP, shield or not.; Pim -> Marla
      CardFace: <card_utility> | <big_flash> | Big Flash | Apply 3 Dazzled to every enemy. Vanish. -> <card_attack> | <sourdough> | Sourdough | Deal 8 damage. 7 more after each use.; 0 | Trick | Pim -> 1 | Attack | Marla
      CardFace: <card_defence> | <side_step> | Side Step | Gain 1 Shield. -> <card_utility> | <vindaloo> | Vindaloo | Apply 18 Tummy Ache and 2 Soggy.; 0 | Defence | Pim -> 2 | Trick | Marla
      CardFace: <card_utility> | <borrowed_light> | Borrowed Light | Gain 2 mana. Leaves 2 Soot in your discards. Vanish. -> <card_attack> | <family_dinner> | Family Dinner | Deal 0 damage, 3 more for each defence card you play.; 0 | Trick | Pim -> 1 | Attack | Marla
      CardFace: <card_attack> | <hundred_sparks> | Hundred Sparks | Hit 5 times for 4 damage each. -> <card_blessing> | <thick_crust> | Thick Crust | Gain 6 Shield. Whenever an attack hurts you, gain 6 Shield. Vanish.; 2 | Attack | Pim -> 1 | Blessing | Marla
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 6 damage. -> <card_utility> | <herbal_tea> | Herbal Tea | Lose all harmful effects. Gain 1 Shield. Vanish.; 1 | Attack | Pim -> 0 | Trick | Marla
      CardFace: <card_defence> | <hood_up> | Hood Up | Gain 5 Shield. -> <card_utility> | <afternoon_nap> | Afternoon Nap | An enemy misses its next turn. Vanish.; Defence | Pim -> Trick | Marla
      CardFace: <card_attack> | <dazzle> | Dazzle | Deal 4 damage. Apply 1 Dazzled. -> <card_blessing> | <good_appetite> | Good Appetite | Your attacks heal you by 17% of the HP they take. Vanish.; Attack | Pim -> Blessing | Marla
      CardFace: <card_attack> | <spark_shower> | Spark Shower | Deal 4 damage to a random enemy, 3 times. -> <card_defence> | <second_helping> | Second Helping | Gain 10 Shield. 1 more mana next turn.; 1 | Attack | Pim -> 2 | Defence | Marla
      CardFace: <lantern_flare> | Lantern Flare | Deal 18 damage to every enemy. -> <washing_up> | Washing-Up | Deal 0 damage: the HP you lost this battle plus Attack bonus.; 2 -> 1; Pim -> Marla
      CardFace: <moth_dance> | Moth Dance | Deal 1 damage. Draw 1. Vanish. -> <can_opener> | Can Opener | Break the Shield, then deal 9 damage.; 0 -> 1; Pim -> Marla
      CardFace: <card_attack> | <firefly_swarm> | Firefly Swarm | Deal 1 damage for each card in your hand (0). -> <card_utility> | <clear_the_table> | Clear the Table | Discard your hand. Draw 4. Gain 1 mana. Vanish.; 1 | Attack | Pim -> 0 | Trick | Marla
      CardFace: <card_attack> | <last_match> | Last Match | Deal 7 damage, or 14 if the enemy is at 50% HP or less. -> <card_defence> | <clean_plate> | Clean Plate | Vanish up to 1 from your hand. Gain 9 Shield.; Attack | Pim -> Defence | Marla
      CardFace: <card_attack> | <all_lamps_lit> | All Lamps Lit | Spend all mana. Deal 12 damage for each. -> <card_blessing> | <starched_apron> | Starched Apron | Gain 8 Shield at the end of each turn. Vanish.; X | Attack | Pim -> 2 | Blessing | Marla
      CardFace: <card_attack> | <steady_wick> | Steady Wick | Deal 11 damage. 5 more after each use. -> <card_defence> | <hearty_stew> | Hearty Stew | Gain 15 Shield. Heal 3 HP. Vanish.; 1 | Attack | Pim -> 2 | Defence | Marla
      CardFace: <card_defence> | <long_shadow> | Long Shadow | Gain 3 Shield. Apply 1 Weary. -> <card_attack> | <ladle_knock> | Ladle Knock | Deal 6 damage.; Defence | Pim -> Attack | Marla
      CardFace: <behind_the_lamp> | Behind the Lamp | Gain 21 Shield. Draw 1. -> <lid_up> | Lid Up | Gain 5 Shield.; 2 -> 1; Pim -> Marla
      CardFace: <quick_pack> | Quick Pack | Draw 2. Vanish. -> <hot_pepper> | Hot Pepper | Apply 4 Tummy Ache.; 0 -> 1; Pim -> Marla
      CardFace: <top_up_the_oil> | Top Up the Oil | Gain 2 mana. Vanish. -> <pepper_cloud> | Pepper Cloud | Apply 2 Tummy Ache and 1 Weary to every enemy.; 0 -> 1; Pim -> Marla
      CardFace: <card_utility> | <sort_the_wicks> | Sort the Wicks | Discard up to 1. Draw 2. Gain 1 Shield. Vanish. -> <card_attack> | <pot_slam> | Pot Slam | Deal 0 damage: your Shield plus Attack bonus.; 0 | Trick | Pim -> 1 | Attack | Marla
      CardFace: <card_blessing> | <fan_the_flame> | Fan the Flame | Gain 1 Power. Vanish. -> <card_defence> | <big_pot> | Big Pot | Gain 14 Shield.; 0 | Blessing | Pim -> 2 | Defence | Marla
      CardFace: <card_blessing> | <dawn_hymn> | Dawn Hymn | Heal 3 HP. Gain 1 mana. Vanish. -> <card_attack> | <stale_bread> | Stale Bread | Deal 14 damage. Leaves Crumbs in your discards.; Blessing | Pim -> Attack | Marla
      CardFace: <card_blessing> | <watchful_eye> | Watchful Eye | Dazzled enemies take an extra 40% damage. Vanish. -> <card_attack> | <rolling_pin> | Rolling Pin | Deal 24 damage. Apply 1 Dazzled.; 0 | Blessing | Pim -> 2 | Attack | Marla
      CardFace: <draught> | Draught | An enemy loses 15 HP, shield or not. -> <house_special> | House Special | Deal 0 damage: the cards in your deck plus Attack bonus.; Pim -> Marla
      CardFace: <searchlight> | Searchlight | Deal 25 damage. -> <whisk_whirl> | Whisk Whirl | Deal 4 damage to every enemy, 2 times.; 2 -> 1; Pim -> Marla
      CardFace: <card_attack> | <fairy_lights> | Fairy Lights | Deal 2 damage for each attack card in your deck (0). -> <card_utility> | <taste_test> | Taste Test | Draw 2. Gain 1 mana. Lose 2 HP. Vanish.; 2 | Attack | Pim -> 0 | Trick | Marla
      CardFace: <card_attack> | <wildfire> | Wildfire | Deal 13 damage. When it falls, all others lose 16 HP. -> <card_defence> | <compost> | Compost | Harmful cards in your hand vanish for 4 Shield each. Gain 6 more.; Attack | Pim -> Defence | Marla
      CardFace: <card_attack> | <curtain_call> | Curtain Call | Deal 0 damage, 4 more for each defence card you play. -> <card_defence> | <doggy_bag> | Doggy Bag | Gain 5 Shield now and 2 next turn.; Attack | Pim -> Defence | Marla
      CardFace: <card_defence> | <night_watch> | Night Watch | Gain 14 Shield now and 7 next turn. -> <card_utility> | <let_it_simmer> | Let It Simmer | 1 more mana next turn. Vanish.; 2 | Defence | Pim -> 0 | Trick | Marla
      CardFace: <card_utility> | <sweep_the_chimney> | Sweep the Chimney | Lose all harmful effects. Gain 1 mana. Vanish. -> <card_blessing> | <cactus_salad> | Cactus Salad | Gain 6 Prickles. Vanish.; 0 | Trick | Pim -> 1 | Blessing | Marla
      CardFace: <card_utility> | <magnesium_flash> | Magnesium Flash | An enemy misses its next turn. Vanish. -> <card_blessing> | <soup_of_the_day> | Soup of the Day | Gain 2 Warmth. Vanish.; Trick | Pim -> Blessing | Marla
      CardFace: <tinderbox> | Tinderbox | Gain 3 Power, and 1 more at the start of each turn. Vanish. -> <cast_iron> | Cast Iron | Your Shield no longer fades. Gain 7 Shield. Vanish.; Pim -> Marla
      CardFace: <bellows> | Bellows | Gain 2 Power, then double all you have. Vanish. -> <grandmas_recipe> | Grandma's Recipe | Draw 1. Enhance up to 1 in your hand for this battle. Vanish.; 1 -> 0; Pim -> Marla
tap Tenderiser
    + DictionaryCardViewPopup: Grade 1 | <arrow_right> | <checkbox_off> | Enhanced | <checkbox_off> | With stats | <icon_level_up> | Gets better with levels | <arrow_right>
    + CardFace: <card_attack> | <tenderiser> | Tenderiser | Deal 28 damage. | <gem_normal> | <orb_mana> | 2 | Attack | Marla
tap OnClickReinforceRight
      DictionaryCardViewPopup: Grade 1 | <arrow_right> -> <arrow_left> | Grade 2 · from hero level 2
      CardFace: Deal 28 damage. | <gem_normal> -> Deal 33 damage. | <gem_rare>
key Escape
    - DictionaryCardViewPopup, CardFace
key Escape
    - DictionaryCardPopup, 3 DictionaryCardLeftTabObject, 34 CardFace, 6 CommonNormalCard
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
tap Comet Cut
    + DictionaryEquipmentViewPopup: Rare | Comet Sabre | At its best, without your stats | Leaves a tail when swung. Wishes not included. | Recommended hero level | Lv.3 | Only 80% of its stats count | <arrow_left> | <arrow_right>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut+ | Hit 2 times for 7 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.20 | MAX | <star> | <star> | <star> | <star> | <star>
    + CharacterStat: Attack | 69 | <icon_attack>
tap OnClickR
      DictionaryEquipmentViewPopup: Comet Sabre -> Beetle Plate; Leaves a tail when swung. Wishes not included. -> Handed down by a beetle that had outgrown it.
      CardFace: <card_attack> | <comet_cut> | Comet Cut+ | Hit 2 times for 7 damage each. -> <card_defence> | <beetle_back> | Beetle Back+ | Gain 9 Shield and 1 Thick Shell. Vanish.; <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack -> <Icon_Tab_Armor> | <equip_beetle_plate> | Defence
      CharacterStat: Attack -> Defence; <icon_attack> -> <icon_defence>
key Escape
    - DictionaryEquipmentViewPopup, CommonNormalCard, CardFace, CharacterStat
key Escape
    - DictionaryEquipmentPopup, 14 CommonNormalCard, 9 CardFace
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
tap Rice Ball
    + SnackViewPopup: Snack | <tile_secondary> | <snack_rice_ball> | <star> | <star> | <star> | Rice Ball | Heal 5 HP after every victory. | <arrow_left> | <arrow_right> | OK
tap SnackViewPopup.OnClickRight
      SnackViewPopup: <snack_rice_ball> -> <snack_chili_skewer>; Rice Ball | Heal 5 HP after every victory. -> Chili Skewer | Start every battle with 3 Power. | Power - Every hit deals that much more damage.
key Escape
    - SnackViewPopup
tap OnClickHome
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Library -> 5 | Lampling1 | <bar 0.23> | 50 | /215; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - DictionaryRoot, DictionarySnackPopup, 30 SnackInfo, 30 InstanceBuffNameController
tap Room_Character
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + CharacterMain: <Room_Wardrobe> | <arrow_right> | <icon_help> | <line_soft> | <C_Pim_Dusk_Face> | Dusk Cloak | <icon_deck> | Cards | <icon_level_up> | Levels | <check> | With you now
    + CharacterMain_MissionInfo: <item_gold> | 50 | To the next level | Defeat 8 monsters | 0/8 | <item_gold_Small> | 350 | <icon_skip>
      CharacterThumbnail: <tile_rare> -> <tile_hero>
    + CharacterThumbnail: <tile_hero> | <C_Marla_Apron_Thumbnail grey> | <icon_lock>
    + CharacterMain_StatusInfo: Pim | Lv.1 | (Max.15) | Stats
    + CharacterStat: Attack | 7 | <icon_attack>
    + CharacterStat: Defence | 4 | <icon_defence>
    + CharacterStat: Health | 0 | <icon_health>
    + CharacterStat: Luck | 6 | <icon_luck>
    + CharacterStat: Max HP | 70 | <prop_heart>
    + CharacterThumbnail: <tile_hero> | <C_Pim_Dusk_Thumbnail>
    + CharacterThumbnail: <tile_hero> | <C_Pim_Firefly_Thumbnail grey> | <icon_lock>
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Heroes; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom
tap OnClickLevelupInfo
    + CharacterLevelUpInfoPopup: What each level brings | Stats
    + CharacterLevelUpInfoListItem: Level 1
    + CharacterLevelUpInfoListItem: Level 2
    + CharacterLevelUpInfoListItem: Level 3
    + CharacterLevelUpInfoListItem: Level 4
    + CharacterLevelUpInfoListItem: Level 5
    + CharacterLevelUpInfoListItem: Level 6
    + CharacterLevelUpInfoListItem: Level 7
    + CharacterLevelUpInfoListItem: Level 8
    + CharacterLevelUpInfoListItem: Level 9
    + CharacterLevelUpInfoListItem: Level 10
    + CharacterStat: Attack | 7 | <icon_attack>
    + CharacterStat: Defence | 4 | <icon_defence>
    + CharacterStat: Health | 0 | <icon_health>
    + CharacterStat: Luck | 6 | <icon_luck>
    + CharacterStat: Max HP | 70 | <prop_heart>
tap Level 4
      CharacterLevelUpInfoPopup: Stats -> New card | 1/4 | <arrow_right>
    + CardFace: <card_attack> | <firefly_swarm> | Firefly Swarm | Deal 2 damage for each card in your hand (0). | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    - 5 CharacterStat
key Escape
    - CharacterLevelUpInfoPopup, 10 CharacterLevelUpInfoListItem, CardFace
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
key Escape
      Hud_Lobby: Library -> Heroes
    - DictionaryCardPopup, 3 DictionaryCardLeftTabObject, 34 CardFace, 6 CommonNormalCard
tap Hud_Lobby.OnClickBack
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Heroes -> 5 | Lampling1 | <bar 0.23> | 50 | /215; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      CharacterThumbnail: <tile_hero> -> <tile_rare>
    - CharacterMain, CharacterMain_MissionInfo, 3 CharacterThumbnail, CharacterMain_StatusInfo, 5 CharacterStat
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 6/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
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
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap comet_sabre
      ItemSlot: <diamond> + Wear
tap Place1/Place/tween_pivot/Card
    + ItemInfoPopup: <icon_workshop> | <icon_library> | Take off
    + EquipmentInfo: Brass Poker | <Icon_Tab_Weapon> | Common | Worn | Recommended hero level | Lv.1 | Pokes fires. Pokes monsters. | Gem sockets locked | <icon_socket> | You can set gems from level 8.
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + CharacterStat: Attack 5
key Escape
      ItemSlot: <diamond> - Wear
    - ItemInfoPopup, EquipmentInfo, CommonNormalCard, CharacterStat
tap Tab_Gems
      OwnedList: - (on); <diamond> + (on); Other - All kinds | <arrow_down>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    - 5 ItemSlot
tap amber_1
    + GemInfo: Amber | <tile_advanced> | <gem_amber> | The mosquito inside is still asleep.
    + FixedTermAbilityDesc: +8% damage vs Mushroom
key Escape
    - GemInfo, FixedTermAbilityDesc
tap OnClickSlotExpansion
    + InventorySlotExpansionPopup: A bigger bag | We'll sew on another pocket. | 60 | <arrow_right> | 70 | <item_diamond_Small> | 100
tap "100"
    ! Your bag has grown!
      EquipmentRoot: 6/60 -> 6/70
      Hud_Lobby: 100 -> 0
    - InventorySlotExpansionPopup
sleep 1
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
      Hud_Lobby: Equipment -> 5 | Lampling1 | <bar 0.23> | 50 | /215; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap PLAY
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Adventure; 0 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap SingleMode_Root.OnClickInventory
    + InventoryPopup: Stats | Pim | <icon_health> | 75 | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | <icon_help> | <icon_info> | Change gear | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
tap OnClickStatInfo
    + StatHelp: <icon_attack> | Every 5 points: attack cards deal 1 more damage. Cards with several hits: every 10. | <icon_defence> | Every 5 points: cards give 1 more Shield. | <icon_health> | Every 2 points: 1 more max HP. | <icon_luck> | Every 10 points: 1 more badge after each battle. Camps heal more, too.
key Escape
    - StatHelp
