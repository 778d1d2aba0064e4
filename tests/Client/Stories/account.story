# ./play --providers Accept --variant QA
# Who signs in by an address is told what is wrong with it, and agrees once. The account can be given up, and taken back for seven days.
wait Intro_Root
    + Intro_Root: <Title> | <logo> | 0.1.1..QA | © VANTOR | Google | Facebook | E-mail | Play as guest
tap OnClickEmailLoginPopup
      Intro_Root: Play as guest + E-mail | E-mail address | Password | New account | Sign in
type "E-mail address" pim@lamp.example
      Intro_Root: E-mail address -> [pim@lamp.example]
type "Password" wick
      Intro_Root: Password -> [wick]
tap "Sign in"
    + MessageBoxConfirm: Information | No such account. | Confirm
tap Confirm
    - MessageBoxConfirm
tap OnClickEmailCreatePopup
      Intro_Root: Play as guest - E-mail | [pim@lamp.example] | [wick]; Sign in -> E-mail address | Password | Password again | New account
type "E-mail address" pim
      Intro_Root: E-mail address -> [pim]
type "Password" wick
      Intro_Root: Password -> [wick]
type "Password again" wack
      Intro_Root: Password again -> [wack]
tap OnClickEmailCreate
    + MessageBoxConfirm: Information | The two passwords differ. | Confirm
tap Confirm
    - MessageBoxConfirm
key Escape
      Intro_Root: Play as guest - New account | [pim] | [wick] | [wack] | New account
tap OnClickEmailLoginPopup
      Intro_Root: Play as guest + E-mail | E-mail address | Password | New account | Sign in
tap OnClickEmailCreatePopup
      Intro_Root: E-mail -> New account; Password + Password again; New account - Sign in
type "E-mail address" pim
      Intro_Root: E-mail address -> [pim]
type "Password" wick
      Intro_Root: Password -> [wick]
type "Password again" wick
      Intro_Root: Password again -> [wick]
tap OnClickEmailCreate
    + MessageBoxConfirm: Information | Please check the e-mail address. | Confirm
tap Confirm
    - MessageBoxConfirm
key Escape
      Intro_Root: Play as guest - New account | [pim] | [wick] | [wick] | New account
tap OnClickEmailLoginPopup
      Intro_Root: Play as guest + E-mail | E-mail address | Password | New account | Sign in
tap OnClickEmailCreatePopup
      Intro_Root: E-mail -> New account; Password + Password again; New account - Sign in
type "E-mail address" pim@lamp.example
      Intro_Root: E-mail address -> [pim@lamp.example]
type "Password" wick
      Intro_Root: Password -> [wick]
type "Password again" wick
      Intro_Root: Password again -> [wick]
tap OnClickEmailCreate
      Intro_Root: <logo> + <diamond> | Tap to start | <diamond>; Google | Facebook | E-mail | Play as guest | New account | [pim@lamp.example] | [wick] | [wick] | New account -> <icon_exit>
tap OnClickLogOut
    + MessageBoxConfirm: Information | Sign out? | Cancel | Confirm
tap Confirm
      Intro_Root: <logo> - <diamond> | Tap to start | <diamond>; <icon_exit> -> Google | Facebook | E-mail | Play as guest
    - MessageBoxConfirm
tap OnClickEmailLoginPopup
      Intro_Root: Play as guest + E-mail | E-mail address | Password | New account | Sign in
type "E-mail address" pim@lamp.example
      Intro_Root: E-mail address -> [pim@lamp.example]
type "Password" lamp
      Intro_Root: Password -> [lamp]
tap "Sign in"
    + MessageBoxConfirm: Information | Wrong password. | Confirm
tap Confirm
    - MessageBoxConfirm
tap Google
      Intro_Root: <logo> + <diamond> | Tap to start | <diamond>; Google | Facebook | E-mail | Play as guest | E-mail | [pim@lamp.example] | [lamp] | New account | Sign in -> <icon_exit>
tap Intro_Root.OnClick_Btn_GameStart
    + IntroAgreePopup: Before you start | Two questions before the lamp is lit. | <checkbox_off> | I agree to the privacy policy (required) | <icon_info> | <checkbox_off> | Send me news and reminders | <icon_info> | Agree to all
tap OnClickAgree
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
    + Hud_Lobby: 1 | Lampling1002 | <bar 0.00> | 0 | /63 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <mark> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - Intro_Root, MainOpeningMoviePage, FilmStage
wait Lobby_Root
tap Menu
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap Options
      Hud_Lobby: <icon_list> - Guide | Achievements | Past runs | Options
    + LobbyOptionPopup: Options | Player ID | 1002 | Copy | Diamonds | <prop_diamond> | 100 | paid | 0 | Link your account | <check> | Google | Facebook | Privacy | Terms | Credits | Sign out | Delete account | 0.1.1..QA
    + ToggleGameObject: (on) | Account
    + ToggleGameObject: Game
    + ToggleGameObject: Language
tap LobbyOptionPopup.OnClickLinkGoogle
tap LobbyOptionPopup.OnClickLinkFacebook
      LobbyOptionPopup: Google + <check>
    + MessageBoxConfirm: Information | Your account is linked. You can now go on playing on other devices too. | Confirm
tap OK
    - MessageBoxConfirm
tap DeleteAccount
    + MessageBoxConfirm: Information | Really delete your account? Sign in again within 7 days to get it back. After that, everything is gone. | Cancel | Confirm
tap OK
    + Intro_Root: <Title> | <logo> | 0.1.1..QA | © VANTOR | Google | Facebook | E-mail | Play as guest
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail, LobbyOptionPopup, 3 ToggleGameObject, MessageBoxConfirm
tap Google
    + MessageBoxConfirm: Information | This account is being deleted. It can be restored for another 6d 23h 59min. Restore it? | Cancel | Confirm
tap Cancel
    - MessageBoxConfirm
tap Google
    + MessageBoxConfirm: Information | This account is being deleted. It can be restored for another 6d 23h 59min. Restore it? | Cancel | Confirm
tap OK
    + MessageBoxConfirm: Information | Your account is back! Please sign in again. | Confirm
    - MessageBoxConfirm
tap OK
    - MessageBoxConfirm
tap Google
      Intro_Root: <logo> + <diamond> | Tap to start | <diamond>; Google | Facebook | E-mail | Play as guest -> <icon_exit>
tap Intro_Root.OnClick_Btn_GameStart
    + IntroAgreePopup: Before you start | Two questions before the lamp is lit. | <checkbox_off> | I agree to the privacy policy (required) | <icon_info> | <checkbox_off> | Send me news and reminders | <icon_info> | Agree to all
