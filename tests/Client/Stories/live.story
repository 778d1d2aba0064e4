# What waits each day: letters, missions with their points, the sheet, the pass and the events.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "배틀패스경험치", "itemId": "0", "itemValue": 300}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 3000}}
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 3,100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 3 | <bar 0.54> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Hud_Lobby.OnClickMail
    + MailPopup: Letters | Take all | Welcome! | <prop_hourglass> | 29d | The lamp is filled, and the monsters know you're coming. Here's a little something for the road. – Marla | <orb_health> | <icon_pass> | Take
    + MailListItem: <tile_secondary> | <icon_mail> | Welcome! | <icon_time> | 29d | <item_gold> | <item_diamond>
    + ItemSlot: <item_gold> | 500
    + ItemSlot: <item_diamond> | 50
tap OnClickReceiveOne
      Hud_Lobby: 500 -> 1,000; 3,100 -> 3,150; <icon_mail> - <diamond>; <prop_gift> + <diamond>
      MailPopup: Letters + (off); Take -> Taken
      MailListItem: <icon_mail> -> <check>
    + CommonRewardPopup: For you! | <item_gold> | 500 | <item_diamond> | 50 | OK
tap OK
    - CommonRewardPopup
tap MailPopup.Close
    - MailPopup, MailListItem, 2 ItemSlot
tap Hud_Lobby.OnClickMission
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: <prop_gift> - <diamond>
    + MissionMain: Missions | (on) | Daily | <mark> | Weekly | <icon_time> | until 12-16 00:00 | <prop_star> | <bar 0.00> | 0/100
    + GiftBox: <prop_gift> | 20
    + GiftBox: <prop_gift> | 60
    + GiftBox: <prop_gift> | 100
    + MissionListItem: <item_gold> | 50 | Sign in | 1/1 | <prop_star> | 20 | Take
    + MissionListItem: <item_gold> | 100 | Go on 1 run | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
    + MissionListItem: <item_gold> | 100 | Pass 8 stages | <bar 0.00> | 0/8 | <prop_star> | 20 | Go
    + MissionListItem: <item_stamina> | 5 | Defeat 15 monsters | <bar 0.00> | 0/15 | <prop_star> | 20 | Go
    + MissionListItem: <item_scrap> | 3 | Reinforce equipment 1 time | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
tap MissionListItem.OnClickComplete
      Hud_Lobby: 1,000 -> 1,050
      MissionMain: <bar 0.00> | 0/100 -> <bar 0.20> | 20/100
      MissionListItem: Take -> <check>
tap "Weekly"
      MissionMain: Missions - (on); <mark> + (on); until 12-16 00:00 -> until 12-21 00:00; <bar 0.20> | 20/100 -> <bar 0.00> | 0/100
      GiftBox: 20 -> 50
      MissionListItem: 100 | Go on 1 run -> 500 | Clear 5 chapters; 0/1 -> 0/5; 20 -> 30
      MissionListItem: <item_gold> | 100 | Pass 8 stages -> <item_polish> | 2 | Deal 3,000 damage in all; 0/8 -> 0/3,000; 20 -> 30
      MissionListItem: 5 | Defeat 15 monsters -> 20 | Gain 15 snacks
      MissionListItem: <item_scrap> | 3 | Reinforce equipment 1 time -> <item_diamond> | 20 | Gain 40 cards; 0/1 -> 0/40
    - GiftBox, MissionListItem
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: <prop_gift> + <diamond>
    - MissionMain, 2 GiftBox, 4 MissionListItem
tap Hud_Lobby.OnClickMission
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: <prop_gift> - <diamond>
    + MissionMain: Missions | (on) | Daily | <mark> | Weekly | <icon_time> | until 12-16 00:00 | <prop_star> | <bar 0.20> | 20/100
    + GiftBox: <prop_gift> | 20
    + GiftBox: <prop_gift> | 60
    + GiftBox: <prop_gift> | 100
    + MissionListItem: <item_gold> | 100 | Go on 1 run | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
    + MissionListItem: <item_gold> | 100 | Pass 8 stages | <bar 0.00> | 0/8 | <prop_star> | 20 | Go
    + MissionListItem: <item_stamina> | 5 | Defeat 15 monsters | <bar 0.00> | 0/15 | <prop_star> | 20 | Go
    + MissionListItem: <item_scrap> | 3 | Reinforce equipment 1 time | <bar 0.00> | 0/1 | <prop_star> | 20 | Go
    + MissionListItem: <item_gold> | 50 | Sign in | 1/1 | <prop_star> | 20 | <check>
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: <prop_gift> + <diamond>
    - MissionMain, 3 GiftBox, 5 MissionListItem
tap OnClickWeeklyAttendance
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: <prop_gift> - <diamond>
    + WeeklyAttendancePopup: Seven Evenings | A gift for every evening you come to light the lamps. | <icon_time> | until 01-01 00:00
    + WeeklyAttendanceIcon: Day 1 | <item_gold> | 300 | <mark>
    + WeeklyAttendanceIcon: Day 2 | <item_scrap> | 10
    + WeeklyAttendanceIcon: Day 3 | <item_diamond> | 30
    + WeeklyAttendanceIcon: Day 4 | <item_stamina> | 20
    + WeeklyAttendanceIcon: Day 5 | <item_polish> | 3
    + WeeklyAttendanceIcon: Day 6 | <item_gold> | 1,000
    + WeeklyAttendanceIcon: Day 7 | <item_diamond> | 100
tap WeeklyAttendanceIcon.OnClickClear
      Hud_Lobby: 1,050 -> 1,350
    + CommonRewardPopup: For you! | <item_gold> | 300 | Gold | OK
tap OK
      Lobby_Root: <prop_calendar> - <diamond>; <prop_event> + <diamond>
      Hud_Lobby: <diamond> -> <mark>; <prop_gift> + <diamond>
      WeeklyAttendanceIcon: <mark> -> <check>
      WeeklyAttendanceIcon: 10 + <diamond> | <icon_ad>
    - CommonRewardPopup
key Escape
    - WeeklyAttendancePopup, 7 WeeklyAttendanceIcon
tap OnClick_BattlePass
      Hud_Lobby: - 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 1,350 | <prop_diamond> | 3,150 | <icon_mail> | <icon_mission> | <mark> | <icon_list>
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
tap BattlePassPopupElement.OnClickReward(0)
      BattlePassPopupElement: <diamond> -> <check>
    + CommonRewardPopup: For you! | <item_gold> | 200 | Gold | OK
tap OK
    - CommonRewardPopup
tap OnClickSkip
    + MessageBoxConfirm: Information | Spend 30 diamonds to reach level 4 at once? | Cancel | Confirm
tap OK
      Hud_Lobby: 3 | <bar 0.54> -> 4 | <bar 0.50>
      BattlePassPopup: 3 | <bar 0.54> | 70/130 -> 4 | <bar 0.50> | 70/140
      BattlePassPopupElement: <diamond> - <bar 0.50>
      BattlePassPopupElement: <bar 0.00> | <medallion_gold grey> -> <diamond> | <bar 0.50> | <medallion_gold>; <icon_lock> - <icon_skip> | 30 | <prop_diamond>
      BattlePassPopupElement: <icon_lock> + <icon_skip> | 30 | <prop_diamond>
    - MessageBoxConfirm
tap BattlePassPopup.OnClickBuy
    + BattlePassBuyPopup: Premium pass | Buy the pass today and start at level 11! | <bubble_tail> | All that this season holds for you | <item_diamond> | 180 | <item_polish> | 12 | <item_gold> | 3,600 | <gem_amber> | 6 | <item_ember> | 6 | <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | 1 | <Equipment_Hero> | <equip_patient_kettle> | <Icon_Tab_BookMark> | 1 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | 1 | This season | Opens the second row of this month's pass. | <item_diamond_Small> | 500 | Forever | Opens the second row of this pass and all to come. | <item_diamond_Small> | 2,500 | Maybe later
tap BattlePassBuyPopup.Close
    - BattlePassBuyPopup
tap OnClick_AllReceive
      Lobby_Root: <prop_calendar> + <diamond>; <diamond> -> <mark>
      LobbyRoom: Equipment + <diamond>
      Hud_Lobby: <prop_gift> - <diamond>
      BattlePassPopup: Buy the pass today and start at level 11! + (off); Take all - <mark>
      BattlePassPopupElement: <diamond> -> <check>
      BattlePassPopupElement: <diamond> -> <check>
      BattlePassPopupElement: <diamond> -> <check>
    + CommonRewardPopup: For you! | <item_scrap> | 5 | <item_stamina> | 10 | <item_gold> | 300 | OK
tap OK
    - CommonRewardPopup
key Escape
      Lobby_Root: <mark> -> <diamond>
      LobbyRoom: Equipment - <diamond>
      Hud_Lobby: + 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 70 | /60 | <prop_coin> | 1,850 | <prop_diamond> | 3,120 | <icon_mail> | <icon_mission> | <mark> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - BattlePassPopup, 8 BattlePassPopupElement
tap Lobby_Root.OnClickEvent
      Hud_Lobby: - 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 70 | /60 | <prop_coin> | 1,850 | <prop_diamond> | 3,120 | <icon_mail> | <icon_mission> | <mark> | <icon_list>
    + GameEventPopup: Events | This month | Always here | <prop_calendar> | Calendar
    + GameEventTabElement: Lamps of the Month | <mark>
    + GameEventTabElement: Lantern Wheel | <diamond>
    + GameEventTabElement: Seven Suppers | <diamond>
    + GameEventTabElement: News by Letter | <diamond>
    + GameEventMissionPage: <prop_lantern> | Light the lamps of the month and earn tickets for the wheel. | Time left | until 01-01 00:00
    + MissionListItem: <item_wheel_ticket> | 1 | Sign in for 1 day | 1/1 | until 01-01 00:00 | Take
    + MissionListItem: <item_diamond> | 50 | Defeat 100 monsters | <bar 0.00> | 0/100 | until 01-01 00:00 | Go
    + MissionListItem: <item_wheel_ticket> | 1 | Pass 10 stages | <bar 0.00> | 0/10 | until 01-01 00:00 | Go
    - CharacterThumbnail
tap Take
      GameEventTabElement: Lamps of the Month - <mark>
      GameEventTabElement: <diamond> -> <mark>
      MissionListItem: 1 | Sign in for 1 day | 1/1 -> 2 | Sign in for 5 days | <bar 0.20> | 1/5; Take -> Under way
    + CommonRewardPopup: For you! | <item_wheel_ticket> | 1 | Wheel ticket | OK
tap OK
    - CommonRewardPopup
tap "Lantern Wheel"
    + GameEventRoulettePage: <wheel_ring> | <wheel_hub> | <pointer> | <Event_Roulette_Title> | Where will the light stop? | <icon_time> | until 01-01 00:00 | <item_wheel_ticket> | 1 | Spin | <item_wheel_ticket> | 1
    + GameEventRouletteElement: <wheel_field_1> | <item_gold> | 300
    + GameEventRouletteElement: <wheel_field_2> | <item_diamond> | 10
    + GameEventRouletteElement: <wheel_field_1> | <item_scrap> | 5
    + GameEventRouletteElement: <wheel_field_2> | <item_stamina> | 10
    + GameEventRouletteElement: <wheel_field_1> | <item_gold> | 1,500
    + GameEventRouletteElement: <wheel_field_2> | <item_polish> | 2
    + GameEventRouletteElement: <wheel_field_1> | <item_diamond> | 100
    + GameEventRouletteElement: <wheel_field_2> | <item_ember> | 1
    - GameEventMissionPage, 3 MissionListItem
tap SendReq
      GameEventTabElement: Lantern Wheel - <mark>
      GameEventRoulettePage: 1 -> 0 | (off)
    + GameEventRouletteElement: <wheel_field_2> | <wheel_field_on> | <item_diamond> | 10
    + CommonRewardPopup: For you! | <item_diamond> | 10 | Diamonds | OK
    - GameEventRouletteElement
sleep 4
tap OK
    - CommonRewardPopup
key Escape
      Hud_Lobby: + 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 70 | /60 | <prop_coin> | 1,850 | <prop_diamond> | 3,130 | <icon_mail> | <icon_mission> | <mark> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - GameEventPopup, 4 GameEventTabElement, GameEventRoulettePage, 8 GameEventRouletteElement
tap OnClickRoom(10)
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
      Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 -> Heroes; 3,130 - <icon_mail> | <icon_mission> | <mark> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 4 | <bar 0.50> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom
key Escape
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      Hud_Lobby: Heroes -> 6 | Lampling1 | <bar 0.13> | 35 | /268; 3,130 + <icon_mail> | <icon_mission> | <mark> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 4 | <bar 0.50> | <tile_hero> | <prop_gift>
      CharacterThumbnail: <tile_hero> -> <tile_rare>
    - CharacterMain, CharacterMain_MissionInfo, 3 CharacterThumbnail, CharacterMain_StatusInfo, 5 CharacterStat
