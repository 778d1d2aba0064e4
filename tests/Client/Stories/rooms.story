# The rooms open one after the other, and the cook says a word about each.
server POST cheat/cheat-tuto-reset {}
server POST cheat/cheat-clear-tutorial {"clearTutorial": "1,32"}
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 3000}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "lamp_pole", "itemValue": 3}}
wait Tutorial_30_Inventory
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
    + Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + TutorialSpot: light on Lobby_Root/Room_Inventory
    + TutorialSpeech: A new door! Something behind it is just your size.
tap Tutorial_30_Inventory.OnClickRoom
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 7/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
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
      Hud_Lobby: 11 | Lampling1 | <bar 0.55> | 345 | /623 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
      TutorialSpot: light on Lobby_Root/Room_Inventory -> light on EquipmentRoot/lamp_pole
      TutorialSpeech: A new door! Something behind it is just your size. -> Tap your new piece and put it on. The poker won't be cross.
    - 7 LobbyRoom, CharacterThumbnail
tap Tutorial_30_Inventory.OnClickEquipmentEquip
    ! Equipment changed.
      EquipmentRoot: <Icon_Tab_Season> + Beat elites to get equipment cards. On the road your stats add to them.; 5 -> 8
    + CardFace: <card_attack> | <hook_and_pull> | Hook and Pull | Deal 7 damage. Draw 1. | <gem_advanced> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_lamp_pole> | Attack | Equipment | Lv.1
      ItemSlot: <Equipment_Normal> | <equip_brass_poker> -> <Equipment_Advanced> | <equip_lamp_pole>
      ItemSlot: Lv.1 - <better>
      ItemSlot: Lv.1 - <better>
      ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> -> <Equipment_Normal> | <equip_brass_poker>; Lv.1 - <better> | <diamond>
      TutorialSpot: light on EquipmentRoot/lamp_pole -> light on EquipmentRoot/Stats
      TutorialSpeech: Tap your new piece and put it on. The poker won't be cross. -> Look at you! It adds to these. Its card? Strong monsters hand it over.
    - CommonNormalCard
tap Tutorial_30_Inventory.OnClick_NextStep
      TutorialSpot: light on EquipmentRoot/Stats -> light on EquipmentRoot/Bag
      TutorialSpeech: Look at you! It adds to these. Its card? Strong monsters hand it over. -> Hold any piece down and I'll tell you about it.
tap Tutorial_30_Inventory.OnClickClose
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
      Hud_Lobby: Equipment -> 11 | Lampling1 | <bar 0.55> | 345 | /623; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + TutorialSpot: light on Lobby_Root/Room_Character
    + TutorialSpeech: We can both get better at this. In here!
    - EquipmentRoot, CardFace, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap Tutorial_21_Character.OnClickRoom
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
      TutorialSpot: light on Lobby_Root/Room_Character -> light on CharacterMain/Growth
      TutorialSpeech: We can both get better at this. In here! -> Missions help a hero grow. When they're done, the next level is waiting here.
    - 7 LobbyRoom
tap Tutorial_21_Character.OnClickClose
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
      Hud_Lobby: Heroes -> 11 | Lampling1 | <bar 0.55> | 345 | /623; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      CharacterThumbnail: <tile_hero> -> <tile_rare>
    + TutorialSpot: light on Hud_Lobby/Player
    + TutorialSpeech: This is you, by the way. Have a look.
    - CharacterMain, CharacterMain_MissionInfo, 3 CharacterThumbnail, CharacterMain_StatusInfo, 5 CharacterStat
tap Tutorial_06_NickName.OnClickPlayerInfo
    + LobbyPlayerInfoPopup: Lamplighter | Dusk Cloak | Lampling1 | <icon_name> | 11 | <bar 0.55> | 345 | /623 | Stats
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
      TutorialSpot: light on Hud_Lobby/Player -> light on LobbyPlayerInfoPopup/Rename
      TutorialSpeech: This is you, by the way. Have a look. -> Want another name? Change it here.
tap Tutorial_06_NickName.OnClickNickname
    + NickNameSettingPopup: Your name | 2 to 12 characters: A to Z, 0 to 9, Korean, Japanese or Chinese. No accents. | New name | (0/12) | Check | (off) | Change for free
    - TutorialSpot, TutorialSpeech
key Escape
    - NickNameSettingPopup
key Escape
    - LobbyPlayerInfoPopup, CharacterThumbnail
restart
    + TutorialSpot: light on Lobby_Root/Room_WorkShop
    + TutorialSpeech: The workshop is open! Even old things are good for something here.
tap Tutorial_13_Workshop_Reinforce.OnClickRoom
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | <icon_merge> | Transcend | <icon_gem> | Gems | <icon_socket> | Sockets | <icon_decompose> | Take apart | Bag | 7/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1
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
      TutorialSpot: light on Lobby_Root/Room_WorkShop -> light on WorkShopRoot/Bag
      TutorialSpeech: The workshop is open! Even old things are good for something here. -> Put in what you don't need, and the piece you chose grows stronger.
    - 7 LobbyRoom, CharacterThumbnail
tap Tutorial_13_Workshop_Reinforce.OnClickClose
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
    + TutorialSpot: light on Hud_Lobby/Mission
    + TutorialSpeech: Little missions for every day and every week. They pay well.
    - WorkShopRoot, WorkBench, OwnedList, 24 ItemSlot
tap Tutorial_07_DailyWeeklyMission.OnClickMission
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
    - TutorialSpot, TutorialSpeech
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: <icon_mail> + <diamond>
    - MissionMain, 3 GiftBox, 5 MissionListItem
restart
    + TutorialSpot: light on Hud_Lobby/Pass
    + TutorialSpeech: Your Lantern Pass grows with every battle you win.
tap Tutorial_09_BattlePass.OnStep1
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: - 11 | Lampling1 | <bar 0.55> | 345 | /623 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
    + BattlePassPopup: Lantern Pass | <Icon_BettlePass_NormalStep> | 1 | <bar 0.00> | 0/110 | <SeasonMark_202612> | Season ends in | until 01-01 00:00 | <Icon_BettlePass_Step> | Premium pass | Free | Premium | Last level | <medallion_gold> | 30 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone x 1 | <icon_lock> | Premium | <prop_lantern> | Buy the pass today and start at level 11! | Take all | <mark>
    + BattlePassPopupElement: <item_gold> | 200 | <diamond> | <bar 0.50> | <medallion_gold> | 1 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <bar 0.00> | <medallion_gold grey> | 2 | <item_polish> | 2 | <icon_lock> | <icon_skip> | 30 | <prop_diamond>
    + BattlePassPopupElement: <item_stamina> | 10 | <bar 0.00> | <medallion_gold grey> | 3 | <item_gold> | 600 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 300 | <bar 0.00> | <medallion_gold grey> | 4 | <gem_amber> | 1 | <icon_lock>
    + BattlePassPopupElement: <item_diamond> | 10 | <bar 0.00> | <medallion_gold grey> | 5 | <item_ember> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 200 | <bar 0.00> | <medallion_gold grey> | 6 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <bar 0.00> | <medallion_gold grey> | 7 | <item_polish> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_stamina> | 10 | <bar 0.00> | <medallion_gold grey> | 8 | <item_gold> | 600 | <icon_lock>
      TutorialSpot: light on Hud_Lobby/Pass -> light on BattlePassPopup/Levels
      TutorialSpeech: Your Lantern Pass grows with every battle you win. -> Tap a glowing level to take its gift. The lower row comes with the premium pass.
    - CharacterThumbnail
tap Tutorial_09_BattlePass.OnClickClose
    + BattlePassBuyPopup: Premium pass | Buy the pass today and start at level 11! | <bubble_tail> | All that this season holds for you | <item_diamond> | 180 | <item_polish> | 12 | <item_gold> | 3,600 | <gem_amber> | 6 | <item_ember> | 6 | <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | 1 | <Equipment_Hero> | <equip_patient_kettle> | <Icon_Tab_BookMark> | 1 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | 1 | This season | Opens the second row of this month's pass. | (off) | <item_diamond_Small> | 500 | Forever | Opens the second row of this pass and all to come. | (off) | <item_diamond_Small> | 2,500 | Maybe later
    - TutorialSpot, TutorialSpeech
key Escape
    - BattlePassBuyPopup
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: + 11 | Lampling1 | <bar 0.55> | 345 | /623 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> - <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - BattlePassPopup, 8 BattlePassPopupElement
