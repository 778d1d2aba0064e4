# Somebody without gold reads everywhere what lacks, and nothing is begun. A second name costs what it says, and only when one agrees.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 1300}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": -490}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 50}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "lamp_pole", "itemValue": 2}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "whetstone", "itemValue": 1}}
server POST cheat/cheat-character-levelset {"characterId": 1, "levelValue": 3}
server POST outgame/nickname-update {"Nickname": "Wick"}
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
    + Hud_Lobby: 8 | Wick | <bar 0.10> | 40 | /392 | <prop_stamina> | 60 | /60 | <prop_coin> | 10 | <prop_diamond> | 150 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
tap OK
    - MultiModeNewSeasonPopup
tap Room_WorkShop
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | <icon_gem> | Gems | <icon_socket> | Sockets | <icon_decompose> | Take apart | Bag | 8/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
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
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: 8 | Wick | <bar 0.10> | 40 | /392 -> Workshop; 150 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap lamp_pole
    + WorkShopReinforce: Lv.1 | Attack 8 | 0/120 | Pieces to use up | Pick for me | Reinforce
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | Lamp Pole
    + MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap whetstone
      WorkShopReinforce: 0/120 -> <arrow_right> | 9 | Lv.2 | 80/160; Pick for me + (off); Reinforce + <item_gold_Small> | 20
      MaterialPlaces: <slot_plus> -> <Equipment_Normal> | <equip_whetstone> | Lv.1
tap Reinforce/Face
    + MessageBoxConfirm: Information | Not enough: Gold | Confirm
key Escape
    - MessageBoxConfirm
tap Tab_Sockets
      WorkShopRoot: <Room_Workshop> - (on); Gems + (on)
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    - WorkShopReinforce, WorkBench, MaterialPlaces, ItemSlot
tap lamp_pole
    + WorkshopSocketIncrease: <icon_lock> | Chance | 0% | Pieces to use up | More pieces of the same grade mean a better chance. | (off) | Add socket | <item_gold_Small> | 1,000
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | Lamp Pole
    + MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap lamp_pole
      WorkshopSocketIncrease: 0% -> 34%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
tap AddSocket/Face
    + MessageBoxConfirm: Information | Not enough: Gold | Confirm
key Escape
    - MessageBoxConfirm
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
      Hud_Lobby: Workshop -> 8 | Wick | <bar 0.10> | 40 | /392; 150 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - WorkShopRoot, WorkshopSocketIncrease, WorkBench, MaterialPlaces, OwnedList, 24 ItemSlot
tap Room_Character
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + CharacterMain: <Room_Wardrobe> | <arrow_right> | <icon_help> | <line_soft> | <C_Pim_Dusk_Face> | Dusk Cloak | <icon_deck> | Cards | <icon_level_up> | Levels | <check> | With you now
    + CharacterMain_MissionInfo: <item_gold> | 150 | To the next level | Clear 1 chapter | 0/1 | (off) | <item_gold_Small> | 1,350 | <icon_skip>
      CharacterThumbnail: <tile_rare> -> <tile_hero>
    + CharacterThumbnail: <tile_hero> | <C_Marla_Apron_Thumbnail grey> | <icon_lock>
    + CharacterMain_StatusInfo: Pim | Lv.3 | (Max.15) | Stats
    + CharacterStat: Attack | 10 | <icon_attack>
    + CharacterStat: Defence | 8 | <icon_defence>
    + CharacterStat: Health | 4 | <icon_health>
    + CharacterStat: Luck | 8 | <icon_luck>
    + CharacterStat: Max HP | 74 | <prop_heart>
    + CharacterThumbnail: <tile_hero> | <C_Pim_Dusk_Thumbnail>
    + CharacterThumbnail: <tile_hero> | <C_Pim_Firefly_Thumbnail grey> | <icon_lock>
      Hud_Lobby: 8 | Wick | <bar 0.10> | 40 | /392 -> Heroes; 150 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom
tap CharacterMain.OnClickRight
      CharacterMain: <arrow_right> -> <arrow_left>; <C_Pim_Dusk_Face> | Dusk Cloak -> <C_Pim_Firefly_Face> | Firefly Cloak | <icon_info>; <check> | With you now -> (off) | <item_diamond_Small> | Firefly Cloak | 300
      CharacterMain_StatusInfo: Stats -> This skin adds
      CharacterStat: 10 -> +2
      CharacterStat: 8 -> +2
    - 3 CharacterStat
tap Win
    ! You can't afford that yet.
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
      Hud_Lobby: Heroes -> 8 | Wick | <bar 0.10> | 40 | /392; 150 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      CharacterThumbnail: <tile_hero> -> <tile_rare>
    - CharacterMain, CharacterMain_MissionInfo, 3 CharacterThumbnail, CharacterMain_StatusInfo, 2 CharacterStat
tap Hud_Lobby.OnClickPlayer
    + LobbyPlayerInfoPopup: Lamplighter | Dusk Cloak | Wick | <icon_name> | 8 | <bar 0.10> | 40 | /392 | Stats
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap OnClickNickName
    + NickNameSettingPopup: Your name | 2 to 12 characters: A to Z, 0 to 9, Korean, Japanese or Chinese. No accents. | New name | (0/12) | Check | (off) | <item_diamond_Small> | 100
type Name Lamplight
      NickNameSettingPopup: New name | (0/12) -> [Lamplight] | (9/12)
tap OnClickCheck
    ! This name is available!
      NickNameSettingPopup: Check - (off)
type Name er
      NickNameSettingPopup: [Lamplight] | (9/12) -> [Lamplighter] | (11/12); Check + (off)
tap "100"
tap OnClickCheck
    ! This name is available!
      NickNameSettingPopup: Check - (off)
tap "100"
    + MessageBoxConfirm: Information | Change your name to "Lamplighter"? | Cancel | Confirm
tap Cancel
    - MessageBoxConfirm
tap "100"
    + MessageBoxConfirm: Information | Change your name to "Lamplighter"? | Cancel | Confirm
tap OK
    ! Your name has been changed.
      Hud_Lobby: Wick -> Lamplighter; 150 -> 50
      LobbyPlayerInfoPopup: Wick -> Lamplighter
    - NickNameSettingPopup, MessageBoxConfirm
key Escape
    - LobbyPlayerInfoPopup, CharacterThumbnail
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season> | Stats | <icon_help> | <icon_attack> | Attack | 10 | + | 15 | <icon_defence> | Defence | 8 | + | 15 | <icon_health> | Health | 4 | + | 20 | <icon_luck> | Luck | 8 | + | 15 | Pim | Max HP | <icon_health> | 86 | Heroes | Bag | 8/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 | <diamond>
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
      Hud_Lobby: 8 | Lamplighter | <bar 0.10> | 40 | /392 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap OnClickSlotExpansion
    + InventorySlotExpansionPopup: A bigger bag | We'll sew on another pocket. | 60 | <arrow_right> | 70 | (off) | <item_diamond_Small> | 100
tap "100"
    + MessageBoxConfirm: Information | Not enough: Diamonds | Confirm
key Escape
    - MessageBoxConfirm
