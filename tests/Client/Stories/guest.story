# ./play --providers Cancel --variant QA
# Whoever turns back at a provider is told so and loses nothing. A guest who signs out comes back. During maintenance the title waits, and then goes on by itself.
wait Intro_Root
    + Intro_Root: <Title> | <logo> | 0.1.1..QA | © VANTOR | Google | Facebook | E-mail | Play as guest
tap Google
    + MessageBoxConfirm: Information | Sign-in cancelled. | Confirm
tap Confirm
    - MessageBoxConfirm
tap Guest
      Intro_Root: <logo> + <diamond> | Tap to start | <diamond>; Google | Facebook | E-mail | Play as guest -> <icon_exit>
tap Intro_Root.OnClick_Btn_GameStart
    + IntroAgreePopup: Before you start | Two questions before the lamp is lit. | <checkbox_off> | I agree to the privacy policy (required) | <icon_info> | <checkbox_off> | Send me news and reminders | <icon_info> | Agree to all
tap OnClickPush
      IntroAgreePopup: <checkbox_off> -> <checkbox_on>
tap AgreeAll
    + FilmStage: <Title> | <lamp_post> | <lamp_post> | <lamp_post> | <fade_up> | When the sun goes down, somebody has to light the lamps.
    - IntroAgreePopup
tap MainOpeningMoviePage.OnClickScreen
    + MainOpeningMoviePage: Skip
      FilmStage: When the sun goes down, somebody has to light the lamps. -> Pim is the smallest of the lamplighters. And the one who walks farthest.
tap Skip
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <icon_help>
    + LobbyRoom: <room_character> | <curtain_character> | <curtain_character> | <icon_lock> | Lv.3 | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <curtain_equipment> | <curtain_equipment> | <icon_lock> | Lv.2 | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <curtain_workshop> | <curtain_workshop> | <icon_lock> | Lv.4 | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <curtain_library> | <curtain_library> | <icon_lock> | Lv.3 | <icon_library> | Library
    + LobbyRoom: <room_shop> | <curtain_shop> | <curtain_shop> | <icon_lock> | Lv.3 | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 0/1 | Go
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift | <icon_lock> | Lv.5
    + Hud_Lobby: 1 | Lampling1001 | <bar 0.00> | 0 | /63 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <mark> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - Intro_Root, MainOpeningMoviePage, FilmStage
wait Lobby_Root
tap Menu
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap Options
      Hud_Lobby: <icon_list> - Guide | Achievements | Past runs | Options
    + LobbyOptionPopup: Options | Player ID | 1001 | Copy | Diamonds | <prop_diamond> | 100 | paid | 0 | Link your account | Google | Facebook | Privacy | Terms | Credits | Sign out | Delete account | 0.1.1..QA
    + ToggleGameObject: (on) | Account
    + ToggleGameObject: Game
    + ToggleGameObject: Language
tap LobbyOptionPopup.OnClickLinkGoogle
    + MessageBoxConfirm: Information | Sign-in cancelled. | Confirm
tap Confirm
    - MessageBoxConfirm
tap LogOut
    + MessageBoxConfirm: Information | Sign out? | Cancel | Confirm
server POST /server/maintenance {"startTime": "2026-12-15T12:00:00Z", "endTime": "2026-12-15T12:03:30Z", "messages": [{"lang": "ko", "content": "등불 청소"}, {"lang": "en", "content": "The lamps are being cleaned."}]}
tap OK
    + Intro_Root: <Title> | <logo>
    + IntroCheckPopup: Under maintenance! | The lamps are being cleaned. | Remaining time : 00:02: | Confirm
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail, LobbyOptionPopup, 3 ToggleGameObject, MessageBoxConfirm
sleep 160
      Intro_Root: <logo> + 0.1.1..QA | © VANTOR | Google | Facebook | E-mail | Play as guest
    - IntroCheckPopup
tap Guest
      Intro_Root: <logo> + <diamond> | Tap to start | <diamond>; Google | Facebook | E-mail | Play as guest -> <icon_exit>
tap Intro_Root.OnClick_Btn_GameStart
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <icon_help>
    + LobbyRoom: <room_character> | <curtain_character> | <curtain_character> | <icon_lock> | Lv.3 | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <curtain_equipment> | <curtain_equipment> | <icon_lock> | Lv.2 | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <curtain_workshop> | <curtain_workshop> | <icon_lock> | Lv.4 | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <curtain_library> | <curtain_library> | <icon_lock> | Lv.3 | <icon_library> | Library
    + LobbyRoom: <room_shop> | <curtain_shop> | <curtain_shop> | <icon_lock> | Lv.3 | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 0/1 | Go
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift | <icon_lock> | Lv.5
    + Hud_Lobby: 1 | Lampling1001 | <bar 0.00> | 0 | /63 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <mark> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - Intro_Root
server POST /server/mail {"Messages": [{"Lang": "en", "Subject": "Well done", "Content": "You have come far"}], "Rewards": [{"itemType": "유저경험치", "itemId": "0", "itemValue": 300}]}
sleep 5
tap Hud_Lobby.OnClickMail
    + MailPopup: Letters | Take all | Welcome! | <prop_hourglass> | 29d | The lamp is filled, and the monsters know you're coming. Here's a little something for the road. – Marla | <orb_health> | <icon_pass> | Take
    + MailListItem: <tile_secondary> | <icon_mail> | Welcome! | <icon_time> | 29d | <item_gold> | <item_diamond>
    + MailListItem: <tile_secondary> | <icon_mail> | Well done | <icon_time> | 29d | <item_user_exp>
    + ItemSlot: <item_gold> | 500
    + ItemSlot: <item_diamond> | 50
tap TakeAll
      Lobby_Root: PLAY + Events | <prop_event> | <diamond>
      Hud_Lobby: 1 -> 4; <bar 0.00> | 0 | /63 -> <bar 0.11> | 18 | /168; 500 -> 1,000 | <diamond>; 100 -> 150; <icon_mail> + <icon_mission>
      MailPopup: Letters + (off); Take -> Taken
      MailListItem: <icon_mail> -> <check>
      MailListItem: <icon_mail> -> <check>
    + CommonRewardPopup: For you! | <item_gold> | 500 | <item_diamond> | 50 | <item_user_exp> | 300 | OK
tap CommonRewardPopup.OnClickClose
    - CommonRewardPopup
tap MailPopup.Close
    + LobbyPlayerLevelUpPopup: Level up! | <medallion> | 1 | <arrow_right> | <medallion_gold> | 4 | The equipment room is open! Heroes, library and shop are open! The workshop's fire is lit! | Go | OK
    - MailPopup, 2 MailListItem, 2 ItemSlot
