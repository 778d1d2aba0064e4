# Where to play: alone, in the race, at the festival; and what was learned is in the library.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 3000}}
server POST outgame/singleplay-start {"ChapterID": 1}
server POST outgame/game-over {}
wait GameOverPopup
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
    + Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + GameOverPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | Enough for tonight | The First Lamp | Dusk | <icon_workshop> | <icon_craft> | <icon_shop> | OK
    + RunScore: Your run | Total | Empty-handed this time. But there is always another night.
    + TextLerpValue: 0
tap GameOverPopup.OnClickBack
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | A short video opens it. | Leave it | <icon_ad> | Open | Left today: 3
wait MultiModeNewSeasonPopup
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
    - GameOverPopup, RunScore, TextLerpValue, BattleClearADBonusRewardPopup
tap OK
    - MultiModeNewSeasonPopup
tap PLAY
    + LobbySelectGameModepopup: Where to? | <Chapter_Forest> | <Title_Image_Classic2> | Walk the road with your lantern and gather cards of your own. | <Chapter_Hill> | <Title_Image_Season2> | Race other lamplighters along the same road. | Lantern Race | until 01-01 00:00 | <Chapter_Marsh> | <Title_Image_Event2> | A road for a few visits a day, with rewards of its own.
tap OnClickEventMode
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EventModeRoot: <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R> | <fade_up> | Equipment | <arrow_left> | <arrow_right>
    + EventModeElement: Dusk Festival | A festival where it's always evening. You can visit three times a day. | 3 of 3 visits left
    + SetOutPanel: First victory | <item_recipe_page> | 2 | Later victories | <item_recipe_page> | 1 | Set out | <prop_stamina> | 5
      Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 -> Dusk Festival; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, LobbySelectGameModepopup
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | Join a league
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Dusk Festival -> 11 | Lampling1 | <bar 0.55> | 345 | /623; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EventModeRoot, EventModeElement, SetOutPanel
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap OnClickGameHistory
    + GameHistoryFullPopup: <Lobby_Hall> | Past runs | Newest first | <arrow_down> | All modes | <arrow_down> | <C_Pim_Dusk_FullSD> | Pim | Lv.1 | (Dusk Cloak) | <Chapter_Forest> | The First Lamp | Adventure | Difficulty: Dusk | 2026.12.15 17:30 | <prop_plaster> | Fell on stage 1: Battle | Score | 0 | Gear | Snacks | No snacks | Deck
    + GameHistoryListElement: <Chapter_Forest_00 grey> | The First Lamp | 2026.12.15 17:30 | <prop_plaster>
    + CharacterStat: Attack | 12 | <icon_attack>
    + CharacterStat: Defence | 9 | <icon_defence>
    + CharacterStat: Health | 10 | <icon_health>
    + CharacterStat: Luck | 11 | <icon_luck>
    + CharacterStat: Max HP | 75 | <prop_heart>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_quilted_coat> | Quilted Coat | This piece carries no card. | Equipment | <Icon_Tab_Armor> | Lv.1
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_travel_cookbook> | Traveller's Cookbook | This piece carries no card. | Equipment | <Icon_Tab_BookMark> | Lv.1
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_copper_bell> | Copper Bell | This piece carries no card. | Equipment | <Icon_Tab_Accessory> | Lv.1
    + GameHistoryCardElement: x1
    + CardFace: <card_attack> | <dazzle> | <gem_normal> | <orb_mana> | 1
    + GameHistoryCardElement: x4
    + CardFace: <card_attack> | <lamp_poke> | <gem_normal> | <orb_mana> | 1
    + GameHistoryCardElement: x4
    + CardFace: <card_defence> | <hood_up> | <gem_normal> | <orb_mana> | 1
    + GameHistoryCardElement: x1
    + CardFace: <card_utility> | <quick_pack> | <gem_normal> | <orb_mana> | 0
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail
tap GameHistoryCardElement.OnClickOpenCardView
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 4 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + SkillSymbol: Dazzled | Takes 50% more damage.
key Escape
    - CardFace, SkillSymbol
key Escape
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
    + Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - GameHistoryFullPopup, GameHistoryListElement, 5 CharacterStat, 4 CommonNormalCard, 4 GameHistoryCardElement, 4 CardFace
tap Room_Dictionary
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + DictionaryRoot: <Room_Library> | <book_cards> | <card_defence> | <hood_up> | <card_utility> | <quick_pack> | <card_attack> | <lantern_flare> | Book of cards | <book_gear> | <tile_rare> | <Icon_Tab_Weapon> | <tile_hero> | <Icon_Tab_Armor> | <tile_legend> | <Icon_Tab_BookMark> | <tile_advanced> | <Icon_Tab_Accessory> | Book of gear | <book_snacks> | <snack_chili_skewer> | <snack_crusty_baguette> | <snack_rice_ball> | Book of snacks
      Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 -> Library; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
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
key Escape
    - DictionarySnackPopup, 30 SnackInfo, 30 InstanceBuffNameController
