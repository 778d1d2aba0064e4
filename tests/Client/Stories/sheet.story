# A gift a day, the next one early for a film, and no third one; a letter that is read, and what the pass asks for.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "배틀패스경험치", "itemId": "0", "itemValue": 300}}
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 3 | <bar 0.54> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap OnClickWeeklyAttendance
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: <icon_mail> - <diamond>
    + WeeklyAttendancePopup: Seven Evenings | A gift for every evening you come to light the lamps. | <icon_time> | until 01-01 00:00
    + WeeklyAttendanceIcon: Day 1 | <item_gold> | 300 | <mark>
    + WeeklyAttendanceIcon: Day 2 | <item_scrap> | 10
    + WeeklyAttendanceIcon: Day 3 | <item_diamond> | 30
    + WeeklyAttendanceIcon: Day 4 | <item_stamina> | 20
    + WeeklyAttendanceIcon: Day 5 | <item_polish> | 3
    + WeeklyAttendanceIcon: Day 6 | <item_gold> | 1,000
    + WeeklyAttendanceIcon: Day 7 | <item_diamond> | 100
tap WeeklyAttendanceIcon.OnClickClear
      Hud_Lobby: 500 -> 800
    + CommonRewardPopup: For you! | <item_gold> | 300 | Gold | OK
tap OK
      Lobby_Root: <prop_calendar> - <diamond>
      Hud_Lobby: <icon_mail> - <icon_mission>; <diamond> + <icon_mission> | <mark>; <prop_gift> + <diamond>
      WeeklyAttendanceIcon: <mark> -> <check>
      WeeklyAttendanceIcon: 10 + <diamond> | <icon_ad>
    - CommonRewardPopup
tap "2"
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 6
    + CommonRewardPopup: For you! | <item_scrap> | 10 | Scrap | OK
    - OwnVideoPopup
tap OK
      WeeklyAttendanceIcon: <diamond> | <icon_ad> -> <check>
      WeeklyAttendanceIcon: 30 + <diamond> | <icon_ad> | until 12-16 00:00
    - CommonRewardPopup
tap "3"
key Escape
    - WeeklyAttendancePopup, 7 WeeklyAttendanceIcon
tap Hud_Lobby.OnClickMail
    + MailPopup: Letters | Take all | Welcome! | <prop_hourglass> | 29d | The lamp is filled, and the monsters know you're coming. Here's a little something for the road. – Marla | <orb_health> | <icon_pass> | Take
    + MailListItem: <tile_secondary> | <icon_mail> | Welcome! | <icon_time> | 29d | <item_gold> | <item_diamond>
    + ItemSlot: <item_gold> | 500
    + ItemSlot: <item_diamond> | 50
tap OnClickViewBtn
      Lobby_Root: <prop_event> + <diamond>
      Hud_Lobby: <icon_mail> - <diamond>
      MailListItem: <icon_mail> -> <prop_gift>
tap OnClickReceive
      Hud_Lobby: 800 -> 1,300; 100 -> 150
      MailPopup: Letters + (off); Take -> Taken
      MailListItem: <prop_gift> -> <check>
    + CommonRewardPopup: For you! | <item_gold> | 500 | <item_diamond> | 50 | OK
tap OK
    - CommonRewardPopup
key Escape
    - MailPopup, MailListItem, 2 ItemSlot
tap OnClick_BattlePass
      Hud_Lobby: - 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 1,300 | <prop_diamond> | 150 | <icon_mail> | <icon_mission> | <mark> | <icon_list>
    + BattlePassPopup: Lantern Pass | <Icon_BettlePass_NormalStep> | 3 | <bar 0.54> | 70/130 | <SeasonMark_202612> | Season ends in | until 01-01 00:00 | <Icon_BettlePass_Step> | Premium pass | Free | Premium | Last level | <medallion_gold> | 30 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone x 1 | <icon_lock> | Premium | <prop_lantern> | Buy the pass today and start at level 11! | Take all | <mark>
    + BattlePassPopupElement: <item_gold> | 200 | <diamond> | <medallion_gold> | 1 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <diamond> | <medallion_gold> | 2 | <item_polish> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_stamina> | 10 | <diamond> | <bar 0.50> | <medallion_gold> | 3 | <item_gold> | 600 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 300 | <bar 0.00> | <medallion_gold grey> | 4 | <gem_amber> | 1 | <icon_lock> | <icon_skip> | 30 | <prop_diamond>
    + BattlePassPopupElement: <item_diamond> | 10 | <bar 0.00> | <medallion_gold grey> | 5 | <item_ember> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 200 | <bar 0.00> | <medallion_gold grey> | 6 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <bar 0.00> | <medallion_gold grey> | 7 | <item_polish> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_stamina> | 10 | <bar 0.00> | <medallion_gold grey> | 8 | <item_gold> | 600 | <icon_lock>
    - CharacterThumbnail
tap BattlePassPopupElement.OnClickReward(1)
    + ItemInfoPopup: OK
    + EtcInfo: Diamonds | <item_diamond> | For special things in the shop.
key Escape
    - ItemInfoPopup, EtcInfo
tap OnClickSkip
    + MessageBoxConfirm: Information | Spend 30 diamonds to reach level 4 at once? | Cancel | Confirm
tap Cancel
    - MessageBoxConfirm
key Escape
      Hud_Lobby: + 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 1,300 | <prop_diamond> | 150 | <icon_mail> | <icon_mission> | <mark> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - BattlePassPopup, 8 BattlePassPopupElement
tap Hud_Lobby.OnClickMission
      Lobby_Root: <prop_event> - <diamond>
      Hud_Lobby: <mark> -> <diamond>
    + MissionMain: Missions | (on) | Daily | <mark> | Weekly | <icon_time> | until 12-16 00:00 | <prop_star> | <bar 0.00> | 0/100
    + GiftBox: <prop_gift> | 20
    + GiftBox: <prop_gift> | 60
    + GiftBox: <prop_gift> | 100
    + MissionListItem: <item_gold> | 50 | Sign in | 1/1 | <prop_star> | 20 | Take
    + MissionListItem: <item_gold> | 100 | Go on 1 run | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
    + MissionListItem: <item_gold> | 100 | Pass 8 stages | <bar 0.00> | 0/8 | <prop_star> | 20 | Go
    + MissionListItem: <item_stamina> | 5 | Defeat 15 monsters | <bar 0.00> | 0/15 | <prop_star> | 20 | Go
    + MissionListItem: <item_scrap> | 3 | Reinforce equipment 1 time | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
tap "Weekly"
      MissionMain: Missions - (on); <mark> + (on); until 12-16 00:00 -> until 12-21 00:00
      GiftBox: 20 -> 50
      MissionListItem: 50 | Sign in | 1/1 -> 500 | Clear 5 chapters | <bar 0.00> | 0/5; 20 | Take -> 30 | Go
      MissionListItem: <item_gold> | 100 | Go on 1 run -> <item_polish> | 2 | Deal 3,000 damage in all; 0/1 -> 0/3,000; 20 -> 30
      MissionListItem: <item_gold> | 100 | Pass 8 stages -> <item_stamina> | 20 | Gain 15 snacks; 0/8 -> 0/15
      MissionListItem: <item_stamina> | 5 | Defeat 15 monsters -> <item_diamond> | 20 | Gain 40 cards; 0/15 -> 0/40
    - GiftBox, MissionListItem
tap GiftBox.OnClick
    + CanvasVX: <item_diamond> | 30
tap MissionListItem.OnClickMove
      Lobby_Root: <shop_lunch_box> + <diamond>; <prop_event> + <mark>
      LobbyRoom: Daily Gift + <diamond>
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 -> Adventure; 150 - <icon_mail> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 3 | <bar 0.54> | <tile_hero> | <prop_gift> | <diamond>
    - 7 LobbyRoom, CharacterThumbnail, MissionMain, 2 GiftBox, CanvasVX, 4 MissionListItem
