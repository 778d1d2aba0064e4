# When the day's films are used up, no locked cabinet stands at the end of a run.
server POST ad/start/ad_chapter {}
server POST ad/reward/ad_chapter {}
server POST ad/start/ad_chapter {}
server POST ad/reward/ad_chapter {}
server POST ad/start/ad_chapter {}
server POST ad/reward/ad_chapter {}
server POST ad/start/ad_chapter {}
server POST ad/reward/ad_chapter {}
server POST ad/start/ad_chapter {}
server POST ad/reward/ad_chapter {}
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
wait Lobby_Root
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
    + Hud_Lobby: 2 | Lampling1 | <bar 0.08> | 7 | /92 | <prop_stamina> | 60 | /60 | <prop_coin> | 1,300 | <prop_diamond> | 120 | <icon_mail> | <diamond> | <icon_list> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + DungeonClearPopup: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | Through the night! | The First Lamp | Dusk | <icon_camera> | <prop_diamond> | +50 | Claim
    + RunScore: Your run | Total | New record | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | <item_user_exp> | 70
    + ScoreLine: Stages passed | 3 | +30
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: HP left | 75 | +75
    + ScoreLine: Badges left | 26 | +26
    + TextLerpValue: 191
tap DungeonClearPopup.OnClickExitDungeon
      Lobby_Root: PLAY - Daily | <prop_calendar> | <mark>
      LobbyRoom: <room_equipment> + <curtain_equipment> | <curtain_equipment> | <icon_lock> | Lv.2
      Hud_Lobby: <diamond> -> <mark>
    + LobbyPlayerLevelUpPopup: Level up! | <medallion> | 1 | <arrow_right> | <medallion_gold> | 2 | <room_equipment> | <curtain_equipment> | <curtain_equipment> | The equipment room is open! | Go | OK
    - DungeonClearPopup, RunScore, 4 ScoreLine, TextLerpValue
