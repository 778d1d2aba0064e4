# The later lessons: shop, crafting, two more trades of the workshop, the arena and its league, a mission that does not stay, and after a hero's first level the way home.
server POST cheat/cheat-tuto-reset {}
server POST cheat/cheat-clear-tutorial {"clearTutorial": "1,6,7,9,13,21,30"}
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 3000}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": 3000}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "lamp_pole", "itemValue": 3}}
wait Lobby_Root
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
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
    + Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 | <prop_stamina> | 60 | /60 | <prop_coin> | 3,500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + TutorialSpot: light on Lobby_Root/Room_WorkShop
    + TutorialSpeech: Is your bag full? The workshop can help.
tap Tutorial_15_Workshop_Decomposition.OnClickRoom
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | <icon_merge> | Transcend | <icon_gem> | Gems | <icon_socket> | Sockets | <icon_decompose> | Take apart | Bag | 7/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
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
      Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 -> Workshop; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      TutorialSpot: light on Lobby_Root/Room_WorkShop -> light on WorkShopRoot/Tab_Recycle
      TutorialSpeech: Is your bag full? The workshop can help. -> Let's take things apart. Tap here.
    - 7 LobbyRoom, CharacterThumbnail
tap Tutorial_15_Workshop_Decomposition.OnClickTab
      WorkShopRoot: <Room_Workshop> - (on); Sockets + (on)
    + WorkshopRecycle: Choose gear and gems that you no longer need. Taken apart, they give material. | <arrow_right> | <item_scrap> | <item_polish> | <item_ember>
      TutorialSpot: light on WorkShopRoot/Tab_Recycle -> light on WorkShopRoot/Bag
      TutorialSpeech: Let's take things apart. Tap here. -> What you don't need comes back as materials.
    - WorkBench
tap Tutorial_15_Workshop_Decomposition.OnClickClose
    - TutorialSpot, TutorialSpeech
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
      Hud_Lobby: Workshop -> 11 | Lampling1 | <bar 0.55> | 345 | /623; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + TutorialSpot: light on Lobby_Root/Room_Ranking
    + TutorialSpeech: The Lantern Race is open! Who'll light the lamps first?
    - WorkShopRoot, WorkshopRecycle, OwnedList, 24 ItemSlot
tap Tutorial_12_Multi_Guide.OnClickRoom
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + MultiModeRoot: <Arena_Hall> | Lantern Race | <prop_hourglass> | 16d 11h 59min | <prop_gift> | Season gifts | Race grade 1 | <star_off> | <star_off> | <star_off> | <Chapter_Forest> | <medallion> | <icon_help> | Whispering Woods | Rewards for this grade | This season's snack | <snack_season_broth> | Season Broth | <prop_trophy> | No league yet this season. Your first race will put you in one. | Standings | Stats | LV 1 | 0/100 | <bar 0.00>
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + MultiModeDoor: <race_gate> | <gate_swirl> | READY | <prop_stamina> | 5
    + ItemSlot: <item_gold> | 50~100
    + SeasonLevelStatSlot: <icon_attack> | Attack | 12
    + SeasonLevelStatSlot: <icon_defence> | Defence | 9
    + SeasonLevelStatSlot: <icon_health> | Health | 10
    + SeasonLevelStatSlot: <icon_luck> | Luck | 11
      Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 -> Lantern Race; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      TutorialSpot: light on Lobby_Root/Room_Ranking -> light on MultiModeRoot/Doors
      TutorialSpeech: The Lantern Race is open! Who'll light the lamps first? -> There's a race behind every door. Everyone runs alone, but against the same clock.
    - 7 LobbyRoom, CharacterThumbnail
tap Tutorial_12_Multi_Guide.OnClickClose
      SeasonLevelStatSlot: 12 -> 22
      SeasonLevelStatSlot: 9 -> 19
      SeasonLevelStatSlot: 10 -> 20
      SeasonLevelStatSlot: 11 -> 21
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
    - TutorialSpot, TutorialSpeech
tap OK
    - MultiModeNewSeasonPopup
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
      Hud_Lobby: Lantern Race -> 11 | Lampling1 | <bar 0.55> | 345 | /623; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + TutorialSpot: light on Lobby_Root/Room_WorkShop
    + TutorialSpeech: The workshop can do something new!
    - MultiModeRoot, 3 MultiModeDoor, ItemSlot, 4 SeasonLevelStatSlot
tap Tutorial_14_Workshop_Transcendence.OnClickRoom
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | <icon_merge> | Transcend | <icon_gem> | Gems | <icon_socket> | Sockets | <icon_decompose> | Take apart | Bag | 8/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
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
      Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 -> Workshop; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      TutorialSpot: light on Lobby_Root/Room_WorkShop -> light on WorkShopRoot/Tab_Transcendence
      TutorialSpeech: The workshop can do something new! -> It's called Transcend. Tap here.
    - 7 LobbyRoom, CharacterThumbnail
tap Tutorial_14_Workshop_Transcendence.OnClickTab
      WorkShopRoot: <Room_Workshop> - (on); Reinforce + (on)
      ItemSlot: Lv.1 + <better>
      ItemSlot: Lv.1 + <better>
      ItemSlot: Lv.1 + <better>
      TutorialSpot: light on WorkShopRoot/Tab_Transcendence -> light on WorkShopRoot/Table
      TutorialSpeech: It's called Transcend. Tap here. -> Two of a kind become one that goes beyond its limits.
tap Tutorial_14_Workshop_Transcendence.OnClickClose
    - TutorialSpot, TutorialSpeech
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
      Hud_Lobby: Workshop -> 11 | Lampling1 | <bar 0.55> | 345 | /623; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - WorkShopRoot, WorkBench, OwnedList, 24 ItemSlot
tap Room_Shop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 3,500 | <prop_diamond> | 100
    + ShopGachaContent: <icon_help> | Chances | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | Open 1 | <item_diamond_Small> | 100 | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | (off) | Open 10 | <item_diamond_Small> | 900 | Open 1 | <icon_ad> | 1/1 | <diamond>
    + ShopArt: <box_treasure>
    + ShopCategoryElement: Treasure
    + ShopTabElement: (on) | Treasure Box | <diamond>
    + ShopTabElement: Golden Cabinet
    + ShopTabElement: Picnic
    + ShopCategoryElement: Shelves
    + ShopTabElement: Gold | <diamond>
    + ShopTabElement: Diamonds
    + ShopTabElement: Materials
    + TutorialSpot: light on ShopRoot/Groups
    + TutorialSpeech: Fresh goods! The shelves are refilled daily, so drop in now and then.
tap Tutorial_10_Shop.OnClickClose
    - TutorialSpot, TutorialSpeech
key Escape
      Lobby_Root: PLAY + <shop_lunch_box>
    - ShopRoot, ShopGachaContent, ShopArt, 2 ShopCategoryElement, 6 ShopTabElement
tap Room_Craft
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + CraftRoot: <Room_Kitchen> | <item_polish> | 1 | Polish x1 | Left: 10 | Resets daily | (off) | <minus> | 1 | (off) | Max | (off) | Craft
    + CraftGroupSlot: Materials
    + CraftGroupSlot: Equipment
    + CraftGroupSlot: Gems
    + CraftGroupSlot: Fine gems
    + CraftGroupSlot: Finest gems
    + CraftItemSlot: <item_polish> | 1 | Polish x1 | <item_scrap> | 4 | <item_gold> | 100
    + CraftItemSlot: <item_ember> | 1 | Ember x1 | <item_polish> | 3 | <item_recipe_page> | 1
    + CraftItemSlot: <Equipment_Normal> | <equip_whetstone> | 1 | Whetstone x1 | <item_scrap> | 3
    + CraftMaterialSlot: <item_scrap> | Scrap | 0 / 4
    + CraftMaterialSlot: <item_gold> | Gold | 3,500 / 100
      Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 -> Crafting; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + TutorialSpot: light on CraftRoot/Recipes
    + TutorialSpeech: With the right materials, you can make new things here.
    - 7 LobbyRoom, CharacterThumbnail
tap Tutorial_11_Craft.OnClickClose
    - TutorialSpot, TutorialSpeech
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
      Hud_Lobby: Crafting -> 11 | Lampling1 | <bar 0.55> | 345 | /623; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - CraftRoot, 5 CraftGroupSlot, 3 CraftItemSlot, 2 CraftMaterialSlot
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
      Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 -> Heroes; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom
tap Ways/Skip
    + MessageBoxConfirm: Information | Pay 350 Gold and skip the mission? | Cancel | Confirm
tap OK
      CharacterMain_MissionInfo: 50 -> 100; Defeat 8 monsters | 0/8 -> Pass 10 stages | 0/10; 350 -> 800
      CharacterMain_StatusInfo: Lv.1 -> Lv.2
      CharacterStat: 7 -> 8
      CharacterStat: 4 -> 6
      CharacterStat: 0 -> 2
      CharacterStat: 6 -> 7
      CharacterStat: 70 -> 72
      Hud_Lobby: 3,500 -> 3,200
    + CommonRewardPopup: For you! | <item_gold> | 50 | Gold | OK
    - MessageBoxConfirm
tap OK
    + CharacterLevelUpResult: Level 2 | Level up! | OK
    + CharacterStat: Attack | 8(+1) | <icon_attack>
    + CharacterStat: Defence | 6(+2) | <icon_defence>
    + CharacterStat: Health | 2(+2) | <icon_health>
    + CharacterStat: Luck | 7(+1) | <icon_luck>
    + CharacterStat: Max HP | 72(+2) | <prop_heart>
    - CommonRewardPopup
tap SkipProduction
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK -> Better card | <arrow_right> | OK 1/3
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 8 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 9 damage. Apply 1 Dazzled. | <gem_rare> | <orb_mana> | 1 | Attack | Pim
    - 5 CharacterStat
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK 1/3 -> OK 2/3
      CardFace: <dazzle> | Dazzle | Deal 8 damage. Apply 1 Dazzled. -> <draught> | Draught | An enemy loses 15 HP, shield or not.
      CardFace: <dazzle> | Dazzle | Deal 9 damage. Apply 1 Dazzled. -> <draught> | Draught | An enemy loses 19 HP, shield or not.
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK 2/3 -> OK 3/3
      CardFace: <draught> | Draught | An enemy loses 15 HP, shield or not. -> <searchlight> | Searchlight | Deal 29 damage.; 1 -> 2
      CardFace: <draught> | Draught | An enemy loses 19 HP, shield or not. -> <searchlight> | Searchlight | Deal 34 damage.; 1 -> 2
tap CharacterLevelUpResult.OnClickNext
    + TutorialSpot: light on Hud_Lobby/Home
    + TutorialSpeech: One step further! And this button always takes you home.
    - CharacterLevelUpResult, 2 CardFace
tap Tutorial_33_CharacterReturn.OnClickClose
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | Join a league
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Heroes -> 11 | Lampling1 | <bar 0.55> | 345 | /623; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      CharacterThumbnail: <tile_hero> -> <tile_rare>
    - CharacterMain, CharacterMain_MissionInfo, 3 CharacterThumbnail, CharacterMain_StatusInfo, 5 CharacterStat, TutorialSpot, TutorialSpeech
