# Equipment is worn and taken off, a box is opened; Pim grows up and gets a new coat.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 500}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "comet_sabre", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "선택박스", "itemId": "starter_choice", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "랜덤박스", "itemId": "picnic_basket", "itemValue": 2}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": 6000}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 500}}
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
    + Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 | <prop_stamina> | 60 | /60 | <prop_coin> | 6,500 | <prop_diamond> | 600 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 7/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <item_choice_box> | 1
    + ItemSlot: <item_picnic_basket> | 2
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
tap comet_sabre
    ! Equipment changed.
      EquipmentRoot: <Icon_Tab_Accessory> + Beat elites to get equipment cards. On the road your stats add to them.; 5 -> 9
      CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1 -> <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut | Hit 2 times for 5 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.1
      OwnedList: Gear - <diamond>
      ItemSlot: <Equipment_Normal> | <equip_brass_poker> -> <Equipment_Rare> | <equip_comet_sabre>
      ItemSlot: <Equipment_Rare> | <equip_comet_sabre> -> <Equipment_Normal> | <equip_brass_poker>; Lv.1 - <better> | <diamond> | Wear
tap Place1/Place/tween_pivot/Card
    + ItemInfoPopup: <icon_workshop> | <icon_library> | Take off
    + EquipmentInfo: Comet Sabre | <Icon_Tab_Weapon> | Rare | Worn | Recommended hero level | Lv.3 | <icon_warning> | Only 80% of its stats count | Leaves a tail when swung. Wishes not included. | Beat elites to get equipment cards. On the road your stats add to them. | Gem sockets locked | <icon_socket> | You can set gems from level 8.
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut | Hit 2 times for 5 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.1
    + CharacterStat: Attack 12
tap OnClickReleaseEquipment
    ! Equipment changed.
      EquipmentRoot: <Icon_Tab_Accessory> - Beat elites to get equipment cards. On the road your stats add to them.; 9 -> 0
    + EquipmentSlot: <Icon_Tab_Weapon>
      OwnedList: Gear + <diamond>
      ItemSlot: <medallion> | <check> -> <better> | <diamond>
      ItemSlot: Lv.1 + <better>
    - 2 CommonNormalCard, 2 CardFace, ItemInfoPopup, EquipmentInfo, CharacterStat
tap Tab_Other
      OwnedList: - (on); Gems + (on); Other - All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    - 5 ItemSlot
tap starter_choice
    + ItemInfoPopup: Open
    + EtcInfo: Choice Box | <item_choice_box> | Choose one of the things inside. | What's inside
tap Open
    + ItemSelectionPopup: Take your pick | Choose 1 more. | (off) | Take
    + ItemSelectionSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lamp Pole | Pick
    + ItemSelectionSlot: <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | Rain Cape | Pick
    + ItemSelectionSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Star Map | Pick
    + ItemSelectionSlot: <Equipment_Advanced> | <equip_clover_pin> | <Icon_Tab_Accessory> | Clover Pin | Pick
tap "Button_Before"
      ItemSelectionPopup: Choose 1 more. | (off) -> Choose 0 more.
      ItemSelectionSlot: Pick -> Put back
tap Take
    + ItemSlot: <slot_plus>
    + CommonRewardPopup: For you! | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lamp Pole | OK
    - ItemSlot, ItemInfoPopup, EtcInfo, ItemSelectionPopup, 4 ItemSelectionSlot
tap OK
    - CommonRewardPopup
tap picnic_basket
    + ItemInfoPopup: (off) | <arrow_left> | 1 | <arrow_right> | Max | Open
    + EtcInfo: Picnic Basket | <item_picnic_basket> | No telling what is inside. Possibly ants. | What's inside
tap Open
      EquipmentRoot: 7/60 -> 8/60
      OwnedList: Other + <diamond>
      ItemSlot: 2 -> 1
    + ItemSlot: <item_scrap> | 8 | <diamond>
    + CommonRewardPopup: For you! | <item_scrap> | 8 | Scrap | OK
    - ItemSlot, ItemInfoPopup, EtcInfo
sleep 1
tap OK
    - CommonRewardPopup
tap Hud_Lobby.OnClickBack
    + MessageBoxConfirm: Information | Some equipment slots are empty. Go on anyway? | Cancel | Confirm
tap OK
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
    - EquipmentRoot, 3 EquipmentSlot, OwnedList, 24 ItemSlot, MessageBoxConfirm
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
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Heroes; 600 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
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
      Hud_Lobby: 6,500 -> 6,200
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
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 5 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_rare> | <orb_mana> | 1 | Attack | Pim
    - 5 CharacterStat
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK 1/3 -> OK 2/3
      CardFace: <dazzle> | Dazzle | Deal 5 damage. Apply 1 Dazzled. -> <draught> | Draught | An enemy loses 15 HP, shield or not.
      CardFace: <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. -> <draught> | Draught | An enemy loses 19 HP, shield or not.
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK 2/3 -> OK 3/3
      CardFace: <draught> | Draught | An enemy loses 15 HP, shield or not. -> <searchlight> | Searchlight | Deal 26 damage.; 1 -> 2
      CardFace: <draught> | Draught | An enemy loses 19 HP, shield or not. -> <searchlight> | Searchlight | Deal 31 damage.; 1 -> 2
tap CharacterLevelUpResult.OnClickNext
    - CharacterLevelUpResult, 2 CardFace
tap Ways/Skip
    + MessageBoxConfirm: Information | Pay 800 Gold and skip the mission? | Cancel | Confirm
tap OK
      CharacterMain_MissionInfo: 100 -> 150; Pass 10 stages | 0/10 -> Clear 1 chapter | 0/1; 800 -> 1,350
      CharacterMain_StatusInfo: Lv.2 -> Lv.3
      CharacterStat: 8 -> 10
      CharacterStat: 6 -> 8
      CharacterStat: 2 -> 4
      CharacterStat: 7 -> 8
      CharacterStat: 72 -> 74
      Hud_Lobby: 6,200 -> 5,500 | -700
    + CommonRewardPopup: For you! | <item_gold> | 100 | Gold | OK
    - MessageBoxConfirm
tap OK
      Hud_Lobby: 5,500 - -700
    + CharacterLevelUpResult: Level 3 | Level up! | OK
    + CharacterStat: Attack | 10(+2) | <icon_attack>
    + CharacterStat: Defence | 8(+2) | <icon_defence>
    + CharacterStat: Health | 4(+2) | <icon_health>
    + CharacterStat: Luck | 8(+1) | <icon_luck>
    + CharacterStat: Max HP | 74(+2) | <prop_heart>
    - CommonRewardPopup
tap SkipProduction
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: Level up! + New card
    + CardFace: <card_attack> | <steady_wick> | Steady Wick | Deal 13 damage. 5 more after each use. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    - 5 CharacterStat
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: New card | OK -> Better card | <arrow_right> | OK 1/3
      CardFace: <steady_wick> | Steady Wick | Deal 13 damage. 5 more after each use. -> <spark_shower> | Spark Shower | Deal 5 damage to a random enemy, 3 times.
    + CardFace: <card_attack> | <spark_shower> | Spark Shower | Deal 6 damage to a random enemy, 3 times. | <gem_rare> | <orb_mana> | 1 | Attack | Pim
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK 1/3 -> OK 2/3
      CardFace: <spark_shower> | Spark Shower | Deal 5 damage to a random enemy, 3 times. -> <lantern_flare> | Lantern Flare | Deal 20 damage to every enemy.; 1 -> 2
      CardFace: <spark_shower> | Spark Shower | Deal 6 damage to a random enemy, 3 times. -> <lantern_flare> | Lantern Flare | Deal 25 damage to every enemy.; 1 -> 2
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK 2/3 -> OK 3/3
      CardFace: <lantern_flare> | Lantern Flare | Deal 20 damage to every enemy. -> <moth_dance> | Moth Dance | Deal 3 damage. Draw 1. Vanish.; 2 -> 0
      CardFace: <lantern_flare> | Lantern Flare | Deal 25 damage to every enemy. -> <moth_dance> | Moth Dance | Deal 4 damage. Draw 1. Vanish.; 2 -> 0
tap CharacterLevelUpResult.OnClickNext
    - CharacterLevelUpResult, 2 CardFace
tap CharacterMain.OnClickRight
      CharacterMain: <arrow_right> -> <arrow_left>; <C_Pim_Dusk_Face> | Dusk Cloak -> <C_Pim_Firefly_Face> | Firefly Cloak | <icon_info>; <check> | With you now -> <item_diamond_Small> | Firefly Cloak | 300
      CharacterMain_StatusInfo: Stats -> This skin adds
      CharacterStat: 10 -> +2
      CharacterStat: 8 -> +2
    - 3 CharacterStat
tap Win
    + MessageBoxCurrency: Heroes | Buy the skin "Firefly Cloak"? | <item_diamond_Small> | 300 | OK
tap Click_OK
      CharacterMain: <item_diamond_Small> | Firefly Cloak | 300 -> <check> | With you now
      CharacterMain_StatusInfo: This skin adds -> Stats
      CharacterStat: +2 -> 12
    + CharacterStat: Defence | 8 | <icon_defence>
    + CharacterStat: Health | 4 | <icon_health>
      CharacterStat: +2 -> 10
    + CharacterStat: Max HP | 74 | <prop_heart>
      CharacterThumbnail: <C_Pim_Firefly_Thumbnail grey> | <icon_lock> -> <C_Pim_Firefly_Thumbnail>
    + CharacterSkinUnlockResultPopup: <Lobby_Hall> | Firefly Cloak | Pim grows stronger | A new look! | OK
    + CharacterStat: Attack | 10 +2 | <icon_attack>
    + CharacterStat: Luck | 8 +2 | <icon_luck>
    - Lobby_Root, GuideMissionLobbyItem, 2 LobbyRoom, Hud_Lobby, MessageBoxCurrency
tap OnClickConfirm
      CharacterSkinUnlockResultPopup: Firefly Cloak | Pim grows stronger -> New card
    + CardFace: <card_attack> | <last_match> | Last Match | Deal 9 damage, or 18 if the enemy is at 50% HP or less. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    - 2 CharacterStat
tap OnClickConfirm
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <diamond> | <icon_help>
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 0/1 | Go
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift | <diamond>
    + Hud_Lobby: Heroes | <prop_stamina> | 60 | /60 | <prop_coin> | 5,500 | <prop_diamond> | 300
    - CharacterSkinUnlockResultPopup, CardFace
tap Character_2
      CharacterMain: <arrow_left> | <icon_help> -> <arrow_right> | <icon_lock> | Clear Whispering Woods and you can hire Marla; <C_Pim_Firefly_Face> | Firefly Cloak | <icon_info> -> <C_Marla_Apron_Face> | Working Apron; <check> | With you now -> (off) | <item_gold_Small> | Marla | 3,000
      CharacterMain_MissionInfo: <item_gold> | 150 | To the next level | Clear 1 chapter | 0/1 | <item_gold_Small> | 1,350 | <icon_skip> -> <icon_people> | Not with you yet
      CharacterMain_StatusInfo: Pim | Lv.3 | (Max.15) -> Marla
      CharacterStat: 12 -> -
      CharacterStat: 8 -> -
      CharacterStat: 4 -> -
      CharacterStat: 10 -> -
      CharacterStat: 74 -> -
      CharacterThumbnail: <C_Pim_Dusk_Thumbnail> -> <C_Marla_Apron_Thumbnail grey> | <icon_lock>
      CharacterThumbnail: <C_Pim_Firefly_Thumbnail> -> <C_Marla_Sunday_Thumbnail grey> | <icon_lock>
tap Win
    ! You can't get this one yet.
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
      Hud_Lobby: Heroes -> 5 | Lampling1 | <bar 0.23> | 50 | /215; 300 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      CharacterThumbnail: <tile_hero> | <C_Pim_Dusk_Thumbnail> -> <tile_rare> | <C_Pim_Firefly_Thumbnail>
    - CharacterMain, CharacterMain_MissionInfo, 3 CharacterThumbnail, CharacterMain_StatusInfo, 5 CharacterStat
tap Hud_Lobby.OnClickPlayer
    + LobbyPlayerInfoPopup: Lamplighter | Firefly Cloak | Lampling1 | <icon_name> | 5 | <bar 0.23> | 50 | /215 | Stats
    + CharacterThumbnail: <tile_rare> | <C_Pim_Firefly_Thumbnail>
tap OnClickNickName
    + NickNameSettingPopup: Your name | 2 to 12 characters: A to Z, 0 to 9, Korean, Japanese or Chinese. No accents. | New name | (0/12) | Check | (off) | Change for free
key Escape
    - NickNameSettingPopup
key Escape
    - LobbyPlayerInfoPopup, CharacterThumbnail
tap OnClickAddStamina
    + StaminaPopup: Stamina | <prop_stamina> | Restores 30 stamina | (off) | <item_diamond_Small> | 50 | <prop_clapper> | Restores 10 stamina | (off) | <icon_ad> | 3
key Escape
    - StaminaPopup
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap OnClickOption
      Hud_Lobby: <icon_list> - Guide | Achievements | Past runs | Options
    + LobbyOptionPopup: Options | Player ID | 1 | Copy | Diamonds | <prop_diamond> | 300 | paid | 0 | Privacy | Terms | Credits | Sign out | Delete account | 0.1.0.0.Local
    + ToggleGameObject: (on) | Account
    + ToggleGameObject: Game
    + ToggleGameObject: Language
