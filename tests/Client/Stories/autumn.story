# The festival's roads and what they wait for; letters that are read, the wheel without a ticket, an address for news.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 2300}}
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
    + Hud_Lobby: 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
tap OK
    - MultiModeNewSeasonPopup
tap PLAY
    + LobbySelectGameModepopup: Where to? | <Chapter_Forest> | <Title_Image_Classic2> | Walk the road with your lantern and gather cards of your own. | <Chapter_Hill> | <Title_Image_Season2> | Race other lamplighters along the same road. | Lantern Race | until 01-01 00:00 | <Chapter_Marsh> | <Title_Image_Event2> | A road for a few visits a day, with rewards of its own.
tap OnClickEventMode
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EventModeRoot: <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R> | <fade_up> | Equipment | <arrow_left> | <arrow_right>
    + EventModeElement: Dusk Festival | A festival where it's always evening. You can visit three times a day. | 3 of 3 visits left
    + SetOutPanel: First victory | <item_recipe_page> | 2 | Later victories | <item_recipe_page> | 1 | Set out | <prop_stamina> | 5
      Hud_Lobby: 10 | Lampling1 | <bar 0.34> | 185 | /540 -> Dusk Festival; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail, LobbySelectGameModepopup
tap EventModeRoot.OnClickRightArrow
      EventModeRoot: <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R> -> <Chapter_Marsh_Chapter_L> | <Chapter_Marsh_Chapter_R>
      EventModeElement: Dusk Festival | A festival where it's always evening. You can visit three times a day. | 3 of 3 visits left -> Midnight Kitchen | The pots go on boiling after the festival. The door opens once a night.
    + EventModeElementCondition: <cross> | Level 12 (now 10)
    + EventModeElementCondition: <cross> | Clear Steaming Marsh
      SetOutPanel: <item_recipe_page> | 2 -> <item_ember> | 4 | <item_diamond> | 50; <item_recipe_page> -> <item_ember>; Set out | <prop_stamina> | 5 -> <item_wheel_ticket> | 1 | <icon_lock> | The door opens when all of this is done.
tap EventModeRoot.OnClickRightArrow
      EventModeRoot: <Chapter_Marsh_Chapter_L> | <Chapter_Marsh_Chapter_R> -> <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R>
      EventModeElement: Midnight Kitchen | The pots go on boiling after the festival. The door opens once a night. -> Dusk Festival | A festival where it's always evening. You can visit three times a day. | 3 of 3 visits left
      SetOutPanel: <item_ember> | 4 | <item_diamond> | 50 -> <item_recipe_page> | 2; <item_ember> | 1 | <item_wheel_ticket> -> <item_recipe_page>; <icon_lock> | The door opens when all of this is done. -> Set out | <prop_stamina> | 5
    - 2 EventModeElementCondition
tap EventModeRoot.OnClickLeftArrow
      EventModeRoot: <Chapter_Hill_Chapter_L> | <Chapter_Hill_Chapter_R> -> <Chapter_Marsh_Chapter_L> | <Chapter_Marsh_Chapter_R>
      EventModeElement: Dusk Festival | A festival where it's always evening. You can visit three times a day. | 3 of 3 visits left -> Midnight Kitchen | The pots go on boiling after the festival. The door opens once a night.
    + EventModeElementCondition: <cross> | Level 12 (now 10)
    + EventModeElementCondition: <cross> | Clear Steaming Marsh
      SetOutPanel: <item_recipe_page> | 2 -> <item_ember> | 4 | <item_diamond> | 50; <item_recipe_page> -> <item_ember>; Set out | <prop_stamina> | 5 -> <item_wheel_ticket> | 1 | <icon_lock> | The door opens when all of this is done.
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
      Hud_Lobby: Dusk Festival -> 10 | Lampling1 | <bar 0.34> | 185 | /540; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EventModeRoot, EventModeElement, 2 EventModeElementCondition, SetOutPanel
tap Lobby_Root.OnClickEvent
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: - 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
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
tap "News by Letter"
      GameEventTabElement: News by Letter - <diamond>
    + GameEventEmailSubscribePage: <prop_mail> | We write when a new road opens or a new guest arrives. | Your e-mail address | Subscribe | Our thanks | <item_diamond> | 50
    - GameEventMissionPage, 3 MissionListItem
type Address me@home
      GameEventEmailSubscribePage: Your e-mail address -> [me@home]
tap OnClickSubscribe
    + MessageBoxConfirm: Information | That isn't an e-mail address. | Confirm
tap OK
    - MessageBoxConfirm
type Address .org
      GameEventEmailSubscribePage: [me@home] -> [me@home.org]
tap OnClickSubscribe
    + MessageBoxConfirm: Information | Shall we write to me@home.org? | Cancel | Confirm
tap OK
      GameEventEmailSubscribePage: Subscribe -> <icon_wait> | until 12-22 12:00 | Noted. Our thanks are on their way.
    - MessageBoxConfirm
tap OnClickPending
    ! Our thanks are on their way to your letters.
tap "Lantern Wheel"
      GameEventTabElement: Lantern Wheel - <diamond>
    + GameEventRoulettePage: <wheel_ring> | <wheel_hub> | <pointer> | <Event_Roulette_Title> | Where will the light stop? | <icon_time> | until 01-01 00:00 | <item_wheel_ticket> | 0 | (off) | Spin | <item_wheel_ticket> | 1
    + GameEventRouletteElement: <wheel_field_1> | <item_gold> | 300
    + GameEventRouletteElement: <wheel_field_2> | <item_diamond> | 10
    + GameEventRouletteElement: <wheel_field_1> | <item_scrap> | 5
    + GameEventRouletteElement: <wheel_field_2> | <item_stamina> | 10
    + GameEventRouletteElement: <wheel_field_1> | <item_gold> | 1,500
    + GameEventRouletteElement: <wheel_field_2> | <item_polish> | 2
    + GameEventRouletteElement: <wheel_field_1> | <item_diamond> | 100
    + GameEventRouletteElement: <wheel_field_2> | <item_ember> | 1
    - GameEventEmailSubscribePage
tap SendReq
    ! You have no ticket for the wheel.
tap OK
tap OnClickTokenInfo
    + ItemInfoPopup: OK
    + EtcInfo: Wheel ticket | <item_wheel_ticket> | Spins the Lantern Wheel once. Earned in Lamps of the Month.
key Escape
    - ItemInfoPopup, EtcInfo
tap OnClickEventCalendar
    + GameEventCalendarPopup: This week
    + CalendarDay: Wed | 12/9
    + CalendarDay: Thu | 12/10
    + CalendarDay: Fri | 12/11
    + CalendarDay: Sat | 12/12
    + CalendarDay: Sun | 12/13
    + CalendarDay: Mon | 12/14
    + CalendarDay: Tue | 12/15
    + GameEventCalendaElement: Lamps of the Month
    + GameEventCalendaElement: Lantern Wheel
    + GameEventCalendaElement: Dusk Festival
tap OnClickBar
    + GameEventMissionPage: <prop_lantern> | Light the lamps of the month and earn tickets for the wheel. | Time left | until 01-01 00:00
    + MissionListItem: <item_wheel_ticket> | 1 | Sign in for 1 day | 1/1 | until 01-01 00:00 | Take
    + MissionListItem: <item_diamond> | 50 | Defeat 100 monsters | <bar 0.00> | 0/100 | until 01-01 00:00 | Go
    + MissionListItem: <item_wheel_ticket> | 1 | Pass 10 stages | <bar 0.00> | 0/10 | until 01-01 00:00 | Go
    - GameEventRoulettePage, 8 GameEventRouletteElement, GameEventCalendarPopup, 7 CalendarDay, 3 GameEventCalendaElement
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: + 10 | Lampling1 | <bar 0.34> | 185 | /540 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> - <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - GameEventPopup, 4 GameEventTabElement, GameEventMissionPage, 3 MissionListItem
tap OnClickSpotMission
    + SpecialMissionPopup: Special Missions
    + MissionListItem: <item_pass_exp> | 300 | Clear 15 chapters | <bar 0.00> | 0/15 | until 01-01 00:00 | Go
    + MissionListItem: <item_pass_exp> | 300 | Deal 10,000 damage in all | <bar 0.00> | 0/10,000 | until 01-01 00:00 | Go
    + MissionListItem: <item_recipe_page> | 3 | Gain 30 snacks | <bar 0.00> | 0/30 | until 01-01 00:00 | Go
    + MissionListItem: <item_diamond> | 40 | Craft 3 items | <bar 0.00> | 0/3 | until 01-01 00:00 | Go
