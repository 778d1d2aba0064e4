# The lobby's own answers: what is locked, what is short, what a name may be, and whether one wants to leave.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 300}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 40}}
server POST cheat/set-stamina {"StaminaValue": 10}
wait Lobby_Root
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 0/1 | Go
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift | <icon_lock> | Lv.5
    + Hud_Lobby: 4 | Lampling1 | <bar 0.11> | 18 | /168 | <prop_stamina> | 10 | /60 | until 12-15 12:05 | <prop_coin> | 500 | <prop_diamond> | 140 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap OnClickHelp
      LobbyRoom: Heroes + Your heroes: levels, skins, missions
      LobbyRoom: Equipment + What you wear and carry
      LobbyRoom: Workshop + Makes equipment stronger
      LobbyRoom: Library + All the cards, equipment and snacks there are
      LobbyRoom: Shop + Treasure boxes, bundles and free gifts
      LobbyRoom: Arena + Opens at level 8.
      LobbyRoom: Adventure + The road through the gate
      LobbyRoom: Lv.7 + Opens at level 7.
      LobbyRoom: Lv.5 + Opens at level 5.
key Escape
      LobbyRoom: Heroes - Your heroes: levels, skins, missions
      LobbyRoom: Equipment - What you wear and carry
      LobbyRoom: Workshop - Makes equipment stronger
      LobbyRoom: Library - All the cards, equipment and snacks there are
      LobbyRoom: Shop - Treasure boxes, bundles and free gifts
      LobbyRoom: Arena - Opens at level 8.
      LobbyRoom: Adventure - The road through the gate
      LobbyRoom: Lv.7 - Opens at level 7.
      LobbyRoom: Lv.5 - Opens at level 5.
tap "Go"
      Lobby_Root: <prop_event> + <diamond>
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 4 | Lampling1 | <bar 0.11> | 18 | /168 -> Adventure; 500 + <diamond>; 140 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>
    - 7 LobbyRoom, CharacterThumbnail
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      Hud_Lobby: Adventure -> 4 | Lampling1 | <bar 0.11> | 18 | /168; 500 - <diamond>; 140 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - SingleMode_Root, LobbyChapterTitle, SetOutPanel
tap OnClickAddStamina
    + StaminaPopup: Stamina | <prop_stamina> | Restores 30 stamina | <item_diamond_Small> | 50 | <prop_clapper> | Restores 10 stamina | <icon_ad> | 3
tap "50"
    + MessageBoxConfirm: Information | Restore 30 stamina for 50 Diamonds? | Cancel | Confirm
tap Confirm
      Hud_Lobby: 10 -> 40; 140 -> 90
    + CommonRewardPopup: For you! | <item_stamina> | 30 | Stamina | OK
    - MessageBoxConfirm
tap OK
    - CommonRewardPopup
tap "50"
    + MessageBoxConfirm: Information | Restore 30 stamina for 50 Diamonds? | Cancel | Confirm
tap Confirm
      Hud_Lobby: 40 -> 70; /60 - until 12-15 12:05; 90 -> 40
      StaminaPopup: Restores 30 stamina + (off); Restores 10 stamina + (off)
    + CommonRewardPopup: For you! | <item_stamina> | 30 | Stamina | OK
    - MessageBoxConfirm
tap OK
    - CommonRewardPopup
tap "50"
    + MessageBoxCurrency: Price | You don't have enough diamonds. Visit the shop? | <item_diamond_Small> | 50 | To the shop
tap "To the shop"
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 500 | <prop_diamond> | 40
    + ShopGachaContent: <icon_help> | Chances | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | (off) | Open 1 | <item_diamond_Small> | 100 | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | (off) | Open 10 | <item_diamond_Small> | 900 | Open 1 | <icon_ad> | 1/1 | <diamond>
    + ShopArt: <box_treasure>
    + ShopCategoryElement: Treasure
    + ShopTabElement: (on) | Treasure Box | <diamond>
    + ShopTabElement: Golden Cabinet | <icon_lock>
    + ShopTabElement: Picnic
    + ShopCategoryElement: Shelves
    + ShopTabElement: Gold | <diamond>
    + ShopTabElement: Diamonds
    + ShopTabElement: Materials
    - MessageBoxCurrency
key Escape
    - ShopRoot, ShopGachaContent, ShopArt, 2 ShopCategoryElement, 6 ShopTabElement
key Escape
    - StaminaPopup
tap Hud_Lobby.OnClickPlayer
    + LobbyPlayerInfoPopup: Lamplighter | Dusk Cloak | Lampling1 | <icon_name> | 4 | <bar 0.11> | 18 | /168 | Stats
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap OnClickNickName
    + NickNameSettingPopup: Your name | 2 to 12 characters: A to Z, 0 to 9, Korean, Japanese or Chinese. No accents. | New name | (0/12) | Check | (off) | Change for free
type Name P
      NickNameSettingPopup: New name | (0/12) -> [P] | (1/12)
tap OnClickCheck
    + MessageBoxConfirm: Information | A name needs at least 2 characters. | Confirm
key Escape
    - MessageBoxConfirm
type Name im!
      NickNameSettingPopup: [P] | (1/12) -> [Pim!] | (4/12)
tap OnClickCheck
    + MessageBoxConfirm: Information | Special characters aren't allowed. | Confirm
key Escape
    - MessageBoxConfirm
key Escape
    - NickNameSettingPopup
tap OnClickNickName
    + NickNameSettingPopup: Your name | 2 to 12 characters: A to Z, 0 to 9, Korean, Japanese or Chinese. No accents. | New name | (0/12) | Check | (off) | Change for free
type Name lampling1
      NickNameSettingPopup: New name | (0/12) -> [lampling1] | (9/12)
tap OnClickCheck
    ! That is already your name.
key Escape
    - NickNameSettingPopup
tap OnClickNickName
    + NickNameSettingPopup: Your name | 2 to 12 characters: A to Z, 0 to 9, Korean, Japanese or Chinese. No accents. | New name | (0/12) | Check | (off) | Change for free
type Name Pim
      NickNameSettingPopup: New name | (0/12) -> [Pim] | (3/12)
tap OnClickCheck
    ! This name is available!
      NickNameSettingPopup: Check - (off)
tap Change
    ! Your name has been changed.
      Hud_Lobby: Lampling1 -> Pim
      LobbyPlayerInfoPopup: Lampling1 -> Pim
    - NickNameSettingPopup
tap OnClickNickName
    + NickNameSettingPopup: Your name | 2 to 12 characters: A to Z, 0 to 9, Korean, Japanese or Chinese. No accents. | New name | (0/12) | Check | (off) | <item_diamond_Small> | 100
type Name Pimm
      NickNameSettingPopup: New name | (0/12) -> [Pimm] | (4/12)
tap OnClickCheck
    ! This name is available!
key Escape
    - NickNameSettingPopup
key Escape
    - LobbyPlayerInfoPopup, CharacterThumbnail
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
key Escape
      Hud_Lobby: <icon_list> - Guide | Achievements | Past runs | Options
key Escape
    + MessageBoxConfirm: Information | Put down the lantern and quit the game? | Cancel | Confirm
