# The guide shows the way: each step is taken, and the next one leads to its place.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 500}}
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
tap "Go"
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Adventure; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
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
      Hud_Lobby: Adventure -> 5 | Lampling1 | <bar 0.23> | 50 | /215; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - SingleMode_Root, LobbyChapterTitle, SetOutPanel
server POST cheat/mission/clear/guide_1 {}
restart
      GuideMissionLobbyItem: 0/1 | Go -> 1/1 | Take
tap "Take"
      GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | Take -> <item_scrap> | 5 | Put on 1 piece of equipment | 0/1 | Go
      Hud_Lobby: 500 -> 700
    + CommonRewardPopup: For you! | <item_gold> | 200 | Gold | OK
tap OK
    - CommonRewardPopup
tap "Go"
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
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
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
      Hud_Lobby: Equipment -> 5 | Lampling1 | <bar 0.23> | 50 | /215; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
server POST cheat/mission/clear/guide_2 {}
restart
      GuideMissionLobbyItem: 0/1 | Go -> 1/1 | Take
tap "Take"
      GuideMissionLobbyItem: <item_scrap> | 5 | Put on 1 piece of equipment | 1/1 | Take -> <item_diamond> | 20 | Gain 1 hero level | 0/1 | Go
    + CommonRewardPopup: For you! | <item_scrap> | 5 | Scrap | OK
tap OK
    - CommonRewardPopup
tap "Go"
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
      Hud_Lobby: Heroes -> 5 | Lampling1 | <bar 0.23> | 50 | /215; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      CharacterThumbnail: <tile_hero> -> <tile_rare>
    - CharacterMain, CharacterMain_MissionInfo, 3 CharacterThumbnail, CharacterMain_StatusInfo, 5 CharacterStat
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap OnClickGuideMission
      Hud_Lobby: <icon_list> - Guide | Achievements | Past runs | Options
    + GuideMissionPopup: Guide
    + MissionListItem: <item_diamond> | 20 | Gain 1 hero level | <bar 0.00> | 0/1 | Go
    + MissionListItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | <check>
    + MissionListItem: <item_scrap> | 5 | Put on 1 piece of equipment | 1/1 | <check>
key Escape
    - GuideMissionPopup, 3 MissionListItem
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap OnClickAchieveMent
      Hud_Lobby: <icon_list> - Guide | Achievements | Past runs | Options
    + AchievementPopup: Achievements
    + MissionListItem: <item_diamond> | 20 | Defeat 100 monsters | <bar 0.00> | 0/100 | Go
    + MissionListItem: <item_diamond> | 30 | Clear 10 chapters | <bar 0.00> | 0/10 | Go
    + MissionListItem: <item_diamond> | 20 | Deal 10,000 damage in all | <bar 0.00> | 0/10,000 | Go
    + MissionListItem: <item_diamond> | 20 | Deal 50 damage in one hit | <bar 0.00> | 0/50 | Go
    + MissionListItem: <item_diamond> | 20 | Reinforce equipment 20 times | <bar 0.00> | 0/20 | Go
    + MissionListItem: <item_diamond> | 20 | Gain 50 snacks | <bar 0.00> | 0/50 | Go
tap "Go"
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Adventure; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, AchievementPopup, 6 MissionListItem
