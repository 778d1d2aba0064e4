# Whoever thinks for a while before the locked cabinet still sees its film to the end, and what it brought.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
wait DungeonClearPopup
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | Daily | <prop_calendar> | <mark> | <icon_help>
    + LobbyRoom: <room_character> | <curtain_character> | <curtain_character> | <icon_lock> | Lv.3 | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <curtain_workshop> | <curtain_workshop> | <icon_lock> | Lv.4 | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <curtain_library> | <curtain_library> | <icon_lock> | Lv.3 | <icon_library> | Library
    + LobbyRoom: <room_shop> | <curtain_shop> | <curtain_shop> | <icon_lock> | Lv.3 | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | Take
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift | <icon_lock> | Lv.5
    + Hud_Lobby: 2 | Lampling1 | <bar 0.08> | 7 | /92 | <prop_stamina> | 60 | /60 | <prop_coin> | 800 | <prop_diamond> | 120 | <icon_mail> | <diamond> | <icon_list> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + DungeonClearPopup: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | Through the night! | The First Lamp | Dusk | <icon_camera> | <prop_diamond> | +50 | Claim | Bonus
    + RunScore: Your run | Total | New record | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | <item_user_exp> | 70
    + ScoreLine: Stages passed | 3 | +30
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: HP left | 75 | +75
    + ScoreLine: Badges left | 26 | +26
    + TextLerpValue: 191
tap DungeonClearPopup.OnClickExitDungeon
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | <item_gold> | 100 | A short video opens it. | Leave it | <icon_ad> | Open
sleep 39
  tap BattleClearADBonusRewardPopup.OnClickBox
      BattleClearADBonusRewardPopup: 100 - A short video opens it. | Leave it | <icon_ad> | Open
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 9
      Hud_Lobby: 800 -> 900
    + CommonRewardPopup: For you! | <item_gold> | 100 | Extra | Gold | OK
    - BattleClearADBonusRewardPopup, OwnVideoPopup
