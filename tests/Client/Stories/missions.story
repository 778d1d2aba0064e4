# A day full of missions: each is taken, the gauge gives its presents, and then comes an offer. At the festival, visits are counted.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 2300}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 2300}}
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
    + Hud_Lobby: 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 2,400 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
server POST cheat/mission/clear/daily_play {}
server POST cheat/mission/clear/daily_stage {}
server POST cheat/mission/clear/daily_kill {}
server POST cheat/mission/clear/guide_1 {}
restart
      GuideMissionLobbyItem: 0/1 | Go -> 1/1 | Take
    - MultiModeNewSeasonPopup
wait Lobby_Root
tap "Take"
      GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | Take -> <item_scrap> | 5 | Put on 1 piece of equipment | 0/1 | Go
      Hud_Lobby: 500 -> 700
    + CommonRewardPopup: For you! | <item_gold> | 200 | Gold | OK
tap OK
    - CommonRewardPopup
tap Hud_Lobby.OnClickMission
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: <icon_mail> - <diamond>
    + MissionMain: Missions | (on) | Daily | <mark> | Weekly | <icon_time> | until 12-16 00:00 | <prop_star> | <bar 0.00> | 0/100
    + GiftBox: <prop_gift> | 20
    + GiftBox: <prop_gift> | 60
    + GiftBox: <prop_gift> | 100
    + MissionListItem: <item_gold> | 50 | Sign in | 1/1 | <prop_star> | 20 | Take
    + MissionListItem: <item_gold> | 100 | Go on 1 run | 1/1 | <prop_star> | 20 | Take
    + MissionListItem: <item_gold> | 100 | Pass 8 stages | 8/8 | <prop_star> | 20 | Take
    + MissionListItem: <item_stamina> | 5 | Defeat 15 monsters | 15/15 | <prop_star> | 20 | Take
    + MissionListItem: <item_scrap> | 3 | Reinforce equipment 1 time | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
tap GiftBox.OnClick
    + CanvasVX: <item_gold> | 100
tap Present1
    + ItemInfoPopup: OK
    + EtcInfo: Gold | <item_gold> | For equipment, upkeep and odds and ends.
tap OK
    - ItemInfoPopup, EtcInfo
tap MissionListItem.OnClickComplete
      Hud_Lobby: 700 -> 750
      MissionMain: <bar 0.00> | 0/100 -> <bar 0.20> | 20/100
      MissionListItem: Take -> <check>
    - CanvasVX
tap MissionListItem.OnClickComplete
      Hud_Lobby: 750 -> 850
      MissionMain: <bar 0.20> | 20/100 -> <bar 0.40> | 40/100
      MissionListItem: Take -> <check>
tap MissionListItem.OnClickComplete
      Hud_Lobby: 850 -> 950
      MissionMain: <bar 0.40> | 40/100 -> <bar 0.60> | 60/100
      MissionListItem: Take -> <check>
tap GiftBox.OnClick
      Hud_Lobby: 950 -> 1,050
      GiftBox: <prop_gift> + <check>
    + CommonRewardPopup: For you! | <item_gold> | 100 | Gold | OK
tap OK
    - CommonRewardPopup
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: <icon_mail> + <diamond>
    + SpotAdPopup: Just for you | A bundle for someone who was busy today. | <item_gold> | 800 | <item_scrap> | 8 | <item_diamond_Small> | 30 | <icon_ad> | Free
    - MissionMain, 3 GiftBox, 5 MissionListItem
tap "30"
      Hud_Lobby: 1,050 -> 1,850; 2,400 -> 2,370
    + CommonRewardPopup: For you! | <item_gold> | 800 | <item_scrap> | 8 | OK
    - SpotAdPopup
tap OK
    - CommonRewardPopup
tap PLAY
    + LobbySelectGameModepopup: Where to? | <Chapter_Forest> | <Title_Image_Classic2> | Walk the road with your lantern and gather cards of your own. | <Chapter_Hill> | <Title_Image_Season2> | Race other lamplighters along the same road. | Lantern Race | until 01-01 00:00 | <Chapter_Marsh> | <Title_Image_Event2> | A road for a few visits a day, with rewards of its own.
tap OnClickEventMode
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Crafting + <diamond>
    + EventModeRoot: <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R> | <fade_up> | Equipment | <arrow_left> | <arrow_right>
    + EventModeElement: Dusk Festival | A festival where it's always evening. You can visit three times a day. | 3 of 3 visits left
    + SetOutPanel: First victory | <item_recipe_page> | 2 | Later victories | <item_recipe_page> | 1 | Set out | <prop_stamina> | 5
      Hud_Lobby: 10 | Lampling1 | <bar 0.34> | 185 | /540 -> Dusk Festival; 2,370 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, LobbySelectGameModepopup
tap SetOutPanel.OnClickStart
    + ChapterStageStart: <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R> | <Chapter_Hill_Start> | Dusk Festival | <Chapter_Hill_00> | <Chapter_Hill_01> | A festival where it's always evening. You can visit three times a day. | Start every battle with 1 Power. | It's a long way. Take this with you! | <bubble_tail> | Step outside
    + SnackInfo: <snack_chili_skewer>
    + InstanceBuffNameController: <star> | Chili Skewer
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 80/80 | <prop_badge> | 30 | Stage 1 | Dusk Festival | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_chili_skewer>
    - Hud_Lobby
tap ChapterStageStart.OnClickNext
    + ChapterView: <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Wisp_Lv01> | <DuskMoth_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | <Icon_Stage_Question> | ? | Stage 2
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 3
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 4
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_SnackTruck> | <Icon_Stage_Question> | ? | Stage 5
    + SingleModeStageItem: <lamp_dark> | <Librarian_Lv02> | <medallion> | <Icon_Stage_EliteBattle> | Librarian Hedgehog | Stage 6
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 7
    + SingleModeStageItem: <lamp_dark> | <NightWarden_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 8
    + AlertBoss: <medallion> | <NightWarden_Lv03_Thumbnail> | <arrow_right>
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Stray Wisp, Dusk Moth | <tile_legend> | <prop_badge> | 22 | <Icon_CardDeck> | 1 | Enter
    - ChapterStageStart, SnackInfo, InstanceBuffNameController
