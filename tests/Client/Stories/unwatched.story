# ./play --variant Local --videos Cancel
# A video that is left before its end pays nothing, and is not counted.
tap FakeLogin.GameStart
    + Intro_Root: <Title> | <logo> | 0.1.0.0.Local | © VANTOR
    + FakeLogin: [developer] | [127.0.0.1] | Dev | Local | Start
    + FilmStage: <Title> | <lamp_post> | <lamp_post> | <lamp_post> | <fade_up> | When the sun goes down, somebody has to light the lamps.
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
    - Intro_Root, FakeLogin, MainOpeningMoviePage, FilmStage
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/set-stamina {"StaminaValue": 10}
restart
    + Intro_Root: <Title> | <logo> | 0.1.0.0.Local | © VANTOR
    + FakeLogin: [developer] | [127.0.0.1] | Dev | Local | Start
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail
tap FakeLogin.GameStart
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
    + Hud_Lobby: 6 | Lampling1001 | <bar 0.13> | 35 | /268 | <prop_stamina> | 10 | /60 | until 12-15 12:05 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - Intro_Root, FakeLogin
wait Lobby_Root
tap Room_Shop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 500 | <prop_diamond> | 100
    + ShopGachaContent: <icon_help> | Chances | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | Open 1 | <item_diamond_Small> | 100 | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | (off) | Open 10 | <item_diamond_Small> | 900 | Open 1 | <icon_ad> | 1/1 | <diamond>
    + ShopArt: <box_treasure>
    + ShopCategoryElement: Treasure
    + ShopTabElement: (on) | Treasure Box | <diamond>
    + ShopTabElement: Golden Cabinet | <icon_lock>
    + ShopTabElement: Picnic
    + ShopCategoryElement: Shelves
    + ShopTabElement: Gold | <diamond>
    + ShopTabElement: Diamonds
    + ShopTabElement: Materials
tap Tab_200
      ShopRoot: <Shop_Stage> | <Shop_Stage> -> <Shop_Shelves>
    + ShopSlot: <shop_gold_1> | 3/3 | Gold | 200 | <icon_ad> | Free | <diamond>
    + ShopSlot: <shop_gold_1> | Gold | 1,000 | <item_diamond_Small> | 50
    + ShopSlot: <shop_gold_2> | Gold | 5,500 | (off) | <item_diamond_Small> | 250
    + ShopSlot: <shop_gold_3> | Gold | 12,000 | (off) | <item_diamond_Small> | 500
      ShopTabElement: - (on)
      ShopTabElement: + (on)
    - ShopGachaContent, ShopArt
tap OnClickAd
tap OnClickAd
tap Tab_100
      ShopRoot: <Shop_Shelves> -> <Shop_Stage> | <Shop_Stage>
    + ShopGachaContent: <icon_help> | Chances | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | Open 1 | <item_diamond_Small> | 100 | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Guaranteed 0/50 | (off) | Open 10 | <item_diamond_Small> | 900 | Open 1 | <icon_ad> | 1/1 | <diamond>
    + ShopArt: <box_treasure>
      ShopTabElement: + (on)
      ShopTabElement: - (on)
    - 4 ShopSlot
tap ShopGachaContent.OnClickAdBtn
key Escape
    - ShopRoot, ShopGachaContent, ShopArt, 2 ShopCategoryElement, 6 ShopTabElement
tap OnClickAddStamina
    + StaminaPopup: Stamina | <prop_stamina> | Restores 30 stamina | <item_diamond_Small> | 50 | <prop_clapper> | Restores 10 stamina | <icon_ad> | 3
tap StaminaPopup.OnClickAd
key Escape
    - StaminaPopup
tap OnClickRoom(14)
    + SpecialSurpriseGiftPopup: Daily Gift | One gift for each video, and each is better than the last. | until 12-16 00:00
    + SpecialSurpriseItem: <item_gold> | 200 | <icon_ad>
    + SpecialSurpriseItem: <item_scrap> | 5
    + SpecialSurpriseItem: <item_stamina> | 5
    + SpecialSurpriseItem: <item_diamond> | 10
    + SpecialSurpriseItem: <item_diamond> | 20
tap Watch
