# Darker nights of the same road: what they wait for, and how they are chosen.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 2300}}
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 2}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 2, "StageID": 5}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 3}
server POST ingame/start-point-buff {}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 3, "StageID": 7}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 6}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 6, "StageID": 11}
server POST cheat/clear-stage {}
wait DungeonClearPopup
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Special | <prop_hourglass> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | Join a league
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | Take
    + LobbyRoom: <prop_craft> | Crafting
    + LobbyRoom: <prop_gift> | Daily Gift
    + Hud_Lobby: 11 | Lampling1 | <bar 0.22> | 140 | /623 | <prop_stamina> | 50 | /60 | until 12-15 12:05 | <prop_coin> | 2,900 | <prop_diamond> | 260 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.36> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + DungeonClearPopup: <Chapter_Marsh_Boss_L> | <Chapter_Marsh_Boss_R> | Through the night! | Steaming Marsh | Dusk | <icon_camera> | <prop_diamond> | +50 | Claim | Bonus
    + RunScore: Your run | Total | New record | <item_gold> | 1,000 | <item_diamond> | 60 | <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | <snack_taco> | <item_user_exp> | 200
    + ScoreLine: Stages passed | 11 | +110
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: HP left | 75 | +75
    + ScoreLine: Badges left | 26 | +26
    + TextLerpValue: 271
tap DungeonClearPopup.OnClickExitDungeon
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | <item_gold> | 100 | A short video opens it. | Leave it | <icon_ad> | Open
tap BattleClearADBonusRewardPopup.OnClickClose
    + SnackUnlockResultPopup: New snack discovered! | <tile_secondary> | <snack_taco> | <star> | <star> | <star> | Taco | Gain 1 mana for every 3 attack cards in one turn. | OK
    - BattleClearADBonusRewardPopup
tap OK
    + LobbyPlayerLevelUpPopup: Level up! | <medallion> | 10 | <arrow_right> | <medallion_gold> | 11 | OK
    - DungeonClearPopup, RunScore, 4 ScoreLine, TextLerpValue, SnackUnlockResultPopup
tap OK
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
    - LobbyPlayerLevelUpPopup
tap OK
    - MultiModeNewSeasonPopup
tap PLAY
    + LobbySelectGameModepopup: Where to? | <Chapter_Forest> | <Title_Image_Classic2> | Walk the road with your lantern and gather cards of your own. | <Chapter_Hill> | <Title_Image_Season2> | Race other lamplighters along the same road. | Lantern Race | until 01-01 00:00 | <Chapter_Marsh> | <Title_Image_Event2> | A road for a few visits a day, with rewards of its own.
tap OnClickSinglePlay
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + SingleMode_Root: <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R> | <fade_up> | Hill of Unlit Lamps | Each lamp wears a note: "Please do not light. Thank you." | Equipment | Dusk | <arrow_right>
    + LobbyChapterTitle: <medallion> | <GrandUsher_Lv03_Thumbnail> | <check>
    + LobbyChapterTitle: <medallion> | <LadyBrine_Lv03_Thumbnail> | <check>
    + LobbyChapterTitle: <medallion_gold> | <NightWarden_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 1,400 | <item_diamond> | 70 | <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | <snack_shaved_ice> | Later victories | <item_gold> | 270 | Set out | <prop_stamina> | 5
      Hud_Lobby: 11 | Lampling1 | <bar 0.22> | 140 | /623 -> Adventure; 260 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.36> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, LobbySelectGameModepopup
tap OnClickDifficultySelect(true)
      SingleMode_Root: Each lamp wears a note: "Please do not light. Thank you." -> The notes are now in capital letters.; Dusk -> <arrow_left> | Deep Night
      LobbyChapterTitle: <NightWarden_Lv03_Thumbnail> -> <NightWarden_Lv03_Thumbnail grey> | <icon_lock>
      SetOutPanel: 1,400 -> 1,700; 70 | <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | <snack_shaved_ice> -> 80 | <item_ember> | 9; 270 | Set out | <prop_stamina> | 5 -> 620 | <icon_lock> | First get through Hill of Unlit Lamps (Dusk).
tap OnClickDifficultySelect(true)
      SingleMode_Root: The notes are now in capital letters. -> No more notes. The warden stands there himself.; Deep Night | <arrow_right> -> Pitch Black
      SetOutPanel: 1,700 -> 2,000; 80 -> 90; 9 -> 11; 620 -> 950; First get through Hill of Unlit Lamps (Dusk). -> First get through Hill of Unlit Lamps (Deep Night).
tap OnClickDifficultySelect(false)
      SingleMode_Root: No more notes. The warden stands there himself. -> The notes are now in capital letters.; Pitch Black -> Deep Night | <arrow_right>
      SetOutPanel: 2,000 -> 1,700; 90 -> 80; 11 -> 9; 950 -> 620; First get through Hill of Unlit Lamps (Deep Night). -> First get through Hill of Unlit Lamps (Dusk).
# Who has only looked at a closed night finds the open one again.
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
      Hud_Lobby: Adventure -> 11 | Lampling1 | <bar 0.22> | 140 | /623; 260 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.36> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - SingleMode_Root, 3 LobbyChapterTitle, SetOutPanel
tap PLAY
    + LobbySelectGameModepopup: Where to? | <Chapter_Forest> | <Title_Image_Classic2> | Walk the road with your lantern and gather cards of your own. | <Chapter_Hill> | <Title_Image_Season2> | Race other lamplighters along the same road. | Lantern Race | until 01-01 00:00 | <Chapter_Marsh> | <Title_Image_Event2> | A road for a few visits a day, with rewards of its own.
tap OnClickSinglePlay
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + SingleMode_Root: <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R> | <fade_up> | Hill of Unlit Lamps | Each lamp wears a note: "Please do not light. Thank you." | Equipment | Dusk | <arrow_right>
    + LobbyChapterTitle: <medallion> | <GrandUsher_Lv03_Thumbnail> | <check>
    + LobbyChapterTitle: <medallion> | <LadyBrine_Lv03_Thumbnail> | <check>
    + LobbyChapterTitle: <medallion_gold> | <NightWarden_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 1,400 | <item_diamond> | 70 | <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | <snack_shaved_ice> | Later victories | <item_gold> | 270 | Set out | <prop_stamina> | 5
      Hud_Lobby: 11 | Lampling1 | <bar 0.22> | 140 | /623 -> Adventure; 260 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.36> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, LobbySelectGameModepopup
tap SingleMode_Root.OnClickInventory
    + InventoryPopup: Stats | Pim | <icon_health> | 80 | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 15 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | <icon_help> | <icon_info> | Change gear | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
key Escape
    - InventoryPopup, CharacterThumbnail, CommonNormalCard, 2 EquipmentSlot
tap SetOutPanel.OnClickStart
    + ChapterStageStart: <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R> | <Chapter_Hill_Start> | Hill of Unlit Lamps | <Chapter_Hill_00> | <Chapter_Hill_01> | Each lamp wears a note: "Please do not light. Thank you." | Start every battle with 6 Shield. | It's a long way. Take this with you! | <bubble_tail> | Step outside
    + SnackInfo: <snack_dumpling>
    + InstanceBuffNameController: <star> | Dumpling
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 80/80 | <prop_badge> | 0 | Stage 1 | Hill of Unlit Lamps | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_dumpling>
    - Hud_Lobby
