# Who can't pay is told what lacks. A mission brings the level that could have been bought; and each stat says what it is good for.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": -300}}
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 200 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Room_Character
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + CharacterMain: <Room_Wardrobe> | <arrow_right> | <icon_help> | <line_soft> | <C_Pim_Dusk_Face> | Dusk Cloak | <icon_deck> | Cards | <icon_level_up> | Levels | <check> | With you now
    + CharacterMain_MissionInfo: <item_gold> | 50 | To the next level | Defeat 8 monsters | 0/8 | (off) | <item_gold_Small> | 350 | <icon_skip>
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
      Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 -> Heroes; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom
tap Ways/Skip
    ! You can't afford that yet.
tap OnClickLevelupMaterial
    + ItemInfoPopup: OK
    + EtcInfo: Gold | <item_gold> | For equipment, upkeep and odds and ends.
key Escape
    - ItemInfoPopup, EtcInfo
tap OnClickCharacterStatHelp
    + CharacterMain_StatHelpInfo: Stats
    + CharacterStatDetail: Attack | Every 5 points: attack cards deal 1 more damage. Cards with several hits: every 10. | <icon_attack>
    + CharacterStatDetail: Defence | Every 5 points: cards give 1 more Shield. | <icon_defence>
    + CharacterStatDetail: Health | Every 2 points: 1 more max HP. | <icon_health>
    + CharacterStatDetail: Luck | Every 10 points: 1 more badge after each battle. Camps heal more, too. | <icon_luck>
key Escape
    - CharacterMain_StatHelpInfo, 4 CharacterStatDetail
tap CharacterMain.OnClickRight
      CharacterMain: <arrow_right> -> <arrow_left> | <icon_lock> | Pim can wear this from level 3; <C_Pim_Dusk_Face> | Dusk Cloak -> <C_Pim_Firefly_Face> | Firefly Cloak | <icon_info>; <check> | With you now -> (off) | <item_diamond_Small> | Firefly Cloak | 300
      CharacterMain_StatusInfo: Stats -> This skin adds
      CharacterStat: 7 -> +2
      CharacterStat: 6 -> +2
    - 3 CharacterStat
tap OnClickSkinInfo
    + CharacterMain_SkinStatInfo: What this skin gives
    + CharacterStat: Attack | 2 | <icon_attack>
    + CharacterStat: Luck | 2 | <icon_luck>
    + CardFace: <card_attack> | <last_match> | Last Match | Deal 9 damage, or 18 if the enemy is at 50% HP or less. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
key Escape
    - CharacterMain_SkinStatInfo, 2 CharacterStat, CardFace
tap OpenSkinMaterialInfo
    + ItemInfoPopup: OK
    + EtcInfo: Diamonds | <item_diamond> | For special things in the shop.
key Escape
    - ItemInfoPopup, EtcInfo
tap Win
    ! You can't get this one yet.
server POST cheat/mission/clear/char_1_1 {}
restart
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
      LobbyRoom: <prop_gift> | Daily Gift | <diamond> -> <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + LobbyRoom: <prop_gift> | Daily Gift
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 200 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
      CharacterThumbnail: <tile_hero> -> <tile_rare>
    - Lobby_Root, CharacterMain, CharacterMain_MissionInfo, 3 CharacterThumbnail, CharacterMain_StatusInfo, 2 CharacterStat, Hud_Lobby
tap Room_Character
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + CharacterMain: <Room_Wardrobe> | <arrow_right> | <icon_help> | <line_soft> | <C_Pim_Dusk_Face> | Dusk Cloak | <icon_deck> | Cards | <icon_level_up> | Levels | <check> | With you now
    + CharacterMain_MissionInfo: <item_gold> | 50 | To the next level | Defeat 8 monsters | 8/8 | Level up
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
      Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 -> Heroes; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom
tap "Level up"
      CharacterMain_MissionInfo: 50 -> 100; Defeat 8 monsters | 8/8 | Level up -> Pass 10 stages | 0/10 | (off) | <item_gold_Small> | 800 | <icon_skip>
      CharacterMain_StatusInfo: Lv.1 -> Lv.2
      CharacterStat: 7 -> 8
      CharacterStat: 4 -> 6
      CharacterStat: 0 -> 2
      CharacterStat: 6 -> 7
      CharacterStat: 70 -> 72
      Hud_Lobby: 200 -> 250
    + CommonRewardPopup: For you! | <item_gold> | 50 | Gold | OK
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
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 7 damage. Apply 1 Dazzled. | <gem_rare> | <orb_mana> | 1 | Attack | Pim
    - 5 CharacterStat
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK 1/3 -> OK 2/3
      CardFace: <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. -> <draught> | Draught | An enemy loses 15 HP, shield or not.
      CardFace: <dazzle> | Dazzle | Deal 7 damage. Apply 1 Dazzled. -> <draught> | Draught | An enemy loses 19 HP, shield or not.
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK 2/3 -> OK 3/3
      CardFace: <draught> | Draught | An enemy loses 15 HP, shield or not. -> <searchlight> | Searchlight | Deal 27 damage.; 1 -> 2
      CardFace: <draught> | Draught | An enemy loses 19 HP, shield or not. -> <searchlight> | Searchlight | Deal 32 damage.; 1 -> 2
tap CharacterLevelUpResult.OnClickNext
    - CharacterLevelUpResult, 2 CardFace
