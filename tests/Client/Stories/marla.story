# Marla is hired, in her first look. From level 5 on a price alone brings the next; nobody grows beyond the last.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": 3500}}
server POST cheat/cheat-character-levelset {"characterId": 1, "levelValue": 5}
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 2}
server POST ingame/start-point-buff {}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 2, "StageID": 5}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 3}
server POST ingame/start-point-buff {}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 3, "StageID": 7}
server POST cheat/clear-stage {}
wait Lobby_Root
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | Take
    + LobbyRoom: <prop_craft> | Crafting
    + LobbyRoom: <prop_gift> | Daily Gift
    + Hud_Lobby: 7 | Lampling1 | <bar 0.19> | 62 | /327 | <prop_stamina> | 55 | /60 | until 12-15 12:05 | <prop_coin> | 5,400 | <prop_diamond> | 200 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.27> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + DungeonClearPopup: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | Through the night! | Whispering Woods | Dusk | <icon_camera> | <prop_diamond> | +50 | Claim | Bonus
    + RunScore: Your run | Total | New record | <item_gold> | 600 | <item_diamond> | 50 | <Equipment_Advanced> | <equip_clover_pin> | <Icon_Tab_Accessory> | <snack_double_espresso> | <item_user_exp> | 135
    + ScoreLine: Stages passed | 7 | +70
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: Snacks | 1 | +5
    + ScoreLine: HP left | 87 | +87
    + ScoreLine: Badges left | 26 | +26
    + TextLerpValue: 248
tap DungeonClearPopup.OnClickExitDungeon
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | <item_gold> | 100 | A short video opens it. | Leave it | <icon_ad> | Open
tap BattleClearADBonusRewardPopup.OnClickClose
    + SnackUnlockResultPopup: New snack discovered! | <tile_secondary> | <snack_double_espresso> | <star> | <star> | <star> | Double Espresso | 1 more mana every turn. | OK
    - BattleClearADBonusRewardPopup
tap OK
      LobbyRoom: Crafting + <icon_lock> | Lv.7
    + LobbyPlayerLevelUpPopup: Level up! | <medallion> | 6 | <arrow_right> | <medallion_gold> | 7 | <room_craft> | <curtain_workshop> | <curtain_workshop> | Crafting is open! | Go | OK
    - DungeonClearPopup, RunScore, 5 ScoreLine, TextLerpValue, SnackUnlockResultPopup
tap LobbyPlayerLevelUpPopup.Close
      LobbyRoom: Crafting - <icon_lock> | Lv.7
    - LobbyPlayerLevelUpPopup
tap Room_Character
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + CharacterMain: <Room_Wardrobe> | <arrow_right> | <icon_help> | <line_soft> | <C_Pim_Dusk_Face> | Dusk Cloak | <icon_deck> | Cards | <icon_level_up> | Levels | <check> | With you now
    + CharacterMain_MissionInfo: <item_gold> | 1,500 | To the next level | Gold | 5,400 | /1,500 | <item_gold_Small> | 1,500
      CharacterThumbnail: <tile_rare> -> <tile_hero>
    + CharacterThumbnail: <tile_hero> | <C_Marla_Apron_Thumbnail grey> | <icon_lock>
    + CharacterMain_StatusInfo: Pim | Lv.5 | (Max.15) | Stats
    + CharacterStat: Attack | 14 | <icon_attack>
    + CharacterStat: Defence | 12 | <icon_defence>
    + CharacterStat: Health | 8 | <icon_health>
    + CharacterStat: Luck | 10 | <icon_luck>
    + CharacterStat: Max HP | 78 | <prop_heart>
    + CharacterThumbnail: <tile_hero> | <C_Pim_Dusk_Thumbnail>
    + CharacterThumbnail: <tile_hero> | <C_Pim_Firefly_Thumbnail grey> | <icon_lock>
      Hud_Lobby: 7 | Lampling1 | <bar 0.19> | 62 | /327 -> Heroes; 200 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.27> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom
tap Growth/Price/Buy
    + MessageBoxConfirm: Information | Pay 1,500 Gold for the next level? | Cancel | Confirm
tap OK
      CharacterMain_MissionInfo: 1,500 -> 300; Gold | 5,400 | /1,500 -> Defeat 40 monsters | 0/40; 1,500 -> 3,600 | <icon_skip>
      CharacterMain_StatusInfo: Lv.5 -> Lv.6
      CharacterStat: 14 -> 16
      CharacterStat: 12 -> 14
      CharacterStat: 8 -> 10
      CharacterStat: 10 -> 11
      CharacterStat: 78 -> 80
      Hud_Lobby: 5,400 -> 3,900
    + CharacterLevelUpResult: Level 6 | Level up! | OK
    + CharacterStat: Attack | 16(+2) | <icon_attack>
    + CharacterStat: Defence | 14(+2) | <icon_defence>
    + CharacterStat: Health | 10(+2) | <icon_health>
    + CharacterStat: Luck | 11(+1) | <icon_luck>
    + CharacterStat: Max HP | 80(+2) | <prop_heart>
    - MessageBoxConfirm
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: Level up! + New card
    + CardFace: <card_defence> | <behind_the_lamp> | Behind the Lamp | Gain 24 Shield. Draw 1. | <gem_normal> | <orb_mana> | 2 | Defence | Pim
    - 5 CharacterStat
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: New card | OK -> Better card | <arrow_right> | OK 1/3
      CardFace: <card_defence> | <behind_the_lamp> | Behind the Lamp | Gain 24 Shield. Draw 1. -> <card_attack> | <caught_you> | Caught You! | Deal 19 damage, or 13 and 1 Weary if the enemy plans to attack.; 2 | Defence -> 1 | Attack
    + CardFace: <card_attack> | <caught_you> | Caught You! | Deal 22 damage, or 15 and 1 Weary if the enemy plans to attack. | <gem_rare> | <orb_mana> | 1 | Attack | Pim
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK 1/3 -> OK 2/3
      CardFace: <card_attack> | <caught_you> | Caught You! | Deal 19 damage, or 13 and 1 Weary if the enemy plans to attack. -> <card_utility> | <big_flash> | Big Flash | Apply 3 Dazzled to every enemy. Vanish.; 1 | Attack -> 0 | Trick
      CardFace: <card_attack> | <caught_you> | Caught You! | Deal 22 damage, or 15 and 1 Weary if the enemy plans to attack. -> <card_utility> | <big_flash> | Big Flash | Apply 4 Dazzled to every enemy. Vanish.; 1 | Attack -> 0 | Trick
tap CharacterLevelUpResult.OnClickNext
      CharacterLevelUpResult: OK 2/3 -> OK 3/3
      CardFace: <card_utility> | <big_flash> | Big Flash | Apply 3 Dazzled to every enemy. Vanish. -> <card_defence> | <side_step> | Side Step | Gain 4 Shield.; Trick -> Defence
      CardFace: <card_utility> | <big_flash> | Big Flash | Apply 4 Dazzled to every enemy. Vanish. -> <card_defence> | <side_step> | Side Step | Gain 5 Shield.; Trick -> Defence
tap CharacterLevelUpResult.OnClickNext
    - CharacterLevelUpResult, 2 CardFace
tap Character_2
      CharacterMain: <arrow_right> - <icon_help>; <C_Pim_Dusk_Face> | Dusk Cloak -> <C_Marla_Apron_Face> | Working Apron; <check> | With you now -> <item_gold_Small> | Marla | 3,000
      CharacterMain_MissionInfo: <item_gold> | 300 | To the next level | Defeat 40 monsters | 0/40 | <item_gold_Small> | 3,600 | <icon_skip> -> <icon_people> | Not with you yet
      CharacterMain_StatusInfo: Pim | Lv.6 | (Max.15) -> Marla
      CharacterStat: 16 -> -
      CharacterStat: 14 -> -
      CharacterStat: 10 -> -
      CharacterStat: 11 -> -
      CharacterStat: 80 -> -
      CharacterThumbnail: <C_Pim_Dusk_Thumbnail> -> <C_Marla_Apron_Thumbnail grey> | <icon_lock>
      CharacterThumbnail: <C_Pim_Firefly_Thumbnail grey> -> <C_Marla_Sunday_Thumbnail grey>
tap CharacterMain.OnClickRight
      CharacterMain: <arrow_right> -> <arrow_left> | <icon_lock> | Marla can wear this from level 3; <C_Marla_Apron_Face> | Working Apron -> <C_Marla_Sunday_Face> | Sunday Best | <icon_info>
tap Win
      CharacterMain: <arrow_left> | <icon_lock> | Marla can wear this from level 3 -> <arrow_right>; <C_Marla_Sunday_Face> | Sunday Best | <icon_info> -> <C_Marla_Apron_Face> | Working Apron
    + MessageBoxCurrency: Heroes | Ask Marla to join you? | <item_gold_Small> | 3,000 | OK
tap Click_OK
      CharacterMain: <arrow_right> + <icon_help>; <item_gold_Small> | Marla | 3,000 -> <check> | With you now
      CharacterMain_MissionInfo: <icon_people> | Not with you yet -> <item_gold> | 50 | To the next level | Defeat 8 monsters | 0/8 | <item_gold_Small> | 350 | <icon_skip>
      CharacterThumbnail: <C_Marla_Apron_Thumbnail grey> | <icon_lock> -> <C_Marla_Apron_Thumbnail>
      CharacterMain_StatusInfo: Marla + Lv.1 | (Max.15)
      CharacterStat: - -> 4
      CharacterStat: - -> 8
      CharacterStat: - -> 4
      CharacterStat: - -> 3
      CharacterStat: - -> 72
      CharacterThumbnail: <C_Marla_Apron_Thumbnail grey> | <icon_lock> -> <C_Marla_Apron_Thumbnail>
    + CharacterSkinUnlockResultPopup: <Lobby_Hall> | Working Apron | Marla has joined you! | A new friend! | OK
    - Lobby_Root, GuideMissionLobbyItem, 2 LobbyRoom, Hud_Lobby, MessageBoxCurrency
tap OnClickConfirm
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <diamond> | <icon_help>
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | Take
    + LobbyRoom: <prop_craft> | Crafting
    + LobbyRoom: <prop_gift> | Daily Gift | <diamond>
    + Hud_Lobby: Heroes | <prop_stamina> | 55 | /60 | until 12-15 12:05 | <prop_coin> | 900 | <prop_diamond> | 200
    - CharacterSkinUnlockResultPopup
server POST cheat/cheat-character-levelset {"characterId": 2, "levelValue": 15}
server POST cheat/cheat-character-levelset {"characterId": 1, "levelValue": 10}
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
    + Hud_Lobby: 7 | Lampling1 | <bar 0.19> | 62 | /327 | <prop_stamina> | 55 | /60 | until 12-15 12:05 | <prop_coin> | 900 | <prop_diamond> | 200 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.27> | <tile_hero> | <prop_gift>
      CharacterThumbnail: <tile_hero> | <C_Pim_Dusk_Thumbnail> -> <tile_rare> | <C_Marla_Apron_Thumbnail>
    - Lobby_Root, CharacterMain, CharacterMain_MissionInfo, 3 CharacterThumbnail, CharacterMain_StatusInfo, 5 CharacterStat, Hud_Lobby
tap Room_Character
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + CharacterMain: <Room_Wardrobe> | <arrow_right> | <icon_help> | <line_soft> | <C_Marla_Apron_Face> | Working Apron | <icon_deck> | Cards | <icon_level_up> | Levels | <check> | With you now
    + CharacterMain_MissionInfo: <prop_crown> | Top level. Nothing left to learn!
      CharacterThumbnail: <tile_rare> | <C_Marla_Apron_Thumbnail> -> <tile_hero> | <C_Pim_Dusk_Thumbnail>
    + CharacterThumbnail: <tile_hero> | <C_Marla_Apron_Thumbnail>
    + CharacterMain_StatusInfo: Marla | Lv.15 | (Max.15) | Stats
    + CharacterStat: Attack | 32 | <icon_attack>
    + CharacterStat: Defence | 36 | <icon_defence>
    + CharacterStat: Health | 32 | <icon_health>
    + CharacterStat: Luck | 17 | <icon_luck>
    + CharacterStat: Max HP | 100 | <prop_heart>
    + CharacterThumbnail: <tile_hero> | <C_Marla_Apron_Thumbnail>
    + CharacterThumbnail: <tile_hero> | <C_Marla_Sunday_Thumbnail grey> | <icon_lock>
      Hud_Lobby: 7 | Lampling1 | <bar 0.19> | 62 | /327 -> Heroes; 200 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.27> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom
tap Character_1
      CharacterMain: <C_Marla_Apron_Face> | Working Apron -> <C_Pim_Dusk_Face> | Dusk Cloak; <check> | With you now -> Choose
      CharacterMain_MissionInfo: <prop_crown> | Top level. Nothing left to learn! -> <item_gold> | 5,000 | To the next level | Gold | 900 | /5,000 | (off) | <item_gold_Small> | 5,000
      CharacterMain_StatusInfo: Marla | Lv.15 -> Pim | Lv.10
      CharacterStat: 32 -> 24
      CharacterStat: 36 -> 22
      CharacterStat: 32 -> 18
      CharacterStat: 17 -> 15
      CharacterStat: 100 -> 88
      CharacterThumbnail: <C_Marla_Apron_Thumbnail> -> <C_Pim_Dusk_Thumbnail>
      CharacterThumbnail: <C_Marla_Sunday_Thumbnail grey> -> <C_Pim_Firefly_Thumbnail grey>
tap Growth/Price/Buy
    + MessageBoxConfirm: Information | Not enough: Gold | Confirm
