# The options keep what one chose, the language too. A picture of a place earns gems once.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 500}}
wait Lobby_Root
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <shop_lunch_box> | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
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
    + Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Achievements | Past runs | Options
tap OnClickOption
      Hud_Lobby: <icon_list> - Guide | Achievements | Past runs | Options
    + LobbyOptionPopup: Options | Player ID | 1 | Copy | Diamonds | <prop_diamond> | 100 | paid | 0 | Privacy | Terms | Credits | Sign out | Delete account | 0.1.0.0.Local
    + ToggleGameObject: (on) | Account
    + ToggleGameObject: Game
    + ToggleGameObject: Language
tap Copy
    ! ID copied.
tap TabGame
      LobbyOptionPopup: Player ID | 1 | Copy | Diamonds | <prop_diamond> | 100 | paid | 0 | Privacy | Terms | Credits | Sign out | Delete account -> Music | <toggle_on> | Sounds | <toggle_on> | News | <toggle_on> | Reminders | <toggle_on> | Watch the opening
      ToggleGameObject: - (on)
      ToggleGameObject: + (on)
tap LobbyOptionPopup.OnClickFX
      LobbyOptionPopup: <toggle_on> -> <toggle_off>
tap LobbyOptionPopup.OnClickLocalPush
      LobbyOptionPopup: <toggle_on> -> <toggle_off>
tap "Watch the opening"
    + FilmStage: <Title> | <lamp_post> | <lamp_post> | <lamp_post> | <fade_up> | When the sun goes down, somebody has to light the lamps.
tap MainOpeningMoviePage.OnClickScreen
    + MainOpeningMoviePage: Skip
      FilmStage: When the sun goes down, somebody has to light the lamps. -> Pim is the smallest of the lamplighters. And the one who walks farthest.
tap Skip
    - MainOpeningMoviePage, FilmStage
tap TabLanguage
      LobbyOptionPopup: Options - Music | <toggle_on> | Sounds | <toggle_off> | News | <toggle_on> | Reminders | <toggle_off> | Watch the opening
      ToggleGameObject: - (on)
      ToggleGameObject: + (on)
    + LobbyLanguageElement: 한국어
    + LobbyLanguageElement: English | <check>
    + LobbyLanguageElement: 日本語
    + LobbyLanguageElement: 简化
    + LobbyLanguageElement: 傳統的
    + LobbyLanguageElement: Deutsch
    + LobbyLanguageElement: français
tap français
    + MessageBoxConfirm: Information | Switch to this language? The game goes back to the title screen. | Cancel | Confirm
tap OK
    + Intro_Root: <Title> | <logo> | 0.1.0.0.Local | © VANTOR
    + FakeLogin: ID | IP | Dev | Local | Start
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail, LobbyOptionPopup, 3 ToggleGameObject, 7 LobbyLanguageElement, MessageBoxConfirm
restart
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | JOUER | <shop_lunch_box> | Quotidien | <prop_calendar> | <mark> | Événements | <prop_event> | <icon_help>
    + LobbyRoom: <room_character> | <icon_character> | Héros
    + LobbyRoom: <room_equipment> | <icon_equipment> | Équipement
    + LobbyRoom: <room_workshop> | <icon_workshop> | Atelier
    + LobbyRoom: <room_library> | <icon_library> | Bibliothèque
    + LobbyRoom: <room_shop> | <icon_shop> | Boutique
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arène
    + LobbyRoom: <signpost> | Aventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Termine 1 chapitre | 0/1 | Y aller
    + LobbyRoom: <prop_craft> | Fabrique | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Cadeau
    + Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Passe Lanterne | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - Intro_Root, FakeLogin
wait Lobby_Root
tap OnClickOpenMenu2
      Hud_Lobby: <icon_list> + Guide | Succès | Carnet de route | Options
tap OnClickOption
      Hud_Lobby: <icon_list> - Guide | Succès | Carnet de route | Options
    + LobbyOptionPopup: Options | Identifiant | 1 | Copier | Diamants | <prop_diamond> | 100 | achetés | 0 | Confidentialité | Conditions | Crédits | Se déconnecter | Supprimer le compte | 0.1.0.0.Local
    + ToggleGameObject: (on) | Compte
    + ToggleGameObject: Jeu
    + ToggleGameObject: Langue
tap TabGame
      LobbyOptionPopup: Identifiant | 1 | Copier | Diamants | <prop_diamond> | 100 | achetés | 0 | Confidentialité | Conditions | Crédits | Se déconnecter | Supprimer le compte -> Musique | <toggle_on> | Effets sonores | <toggle_off> | Actualités | <toggle_on> | Rappels | <toggle_off> | Revoir l'ouverture
      ToggleGameObject: - (on)
      ToggleGameObject: + (on)
key Escape
    - LobbyOptionPopup, 3 ToggleGameObject
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Cadeau + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Attributs | <icon_help> | <icon_attack> | Attaque | 7 | + | 5 | <icon_defence> | Défense | 4 | + | 5 | <icon_health> | Vitalité | 0 | + | 10 | <icon_luck> | Chance | 6 | + | 5 | Pim | PV max | <icon_health> | 75 | Héros | Sac | 4/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Tisonnier de laiton | Cette pièce n'a pas de carte. | Équipement | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Niveau 12
    + EquipmentSlot: <icon_lock> | Niveau 25
    + OwnedList: (on) | Tout | Équip. | Gemmes | Divers | Tous types | <arrow_down> | Meilleur rang | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Équipement; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Passe Lanterne | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap Hud_Lobby.OnClickShare
    + SnsSharePopup: Ouistiti ! | <screen> | Enregistrer
tap SnsSharePopup.OnClickShare
    ! Photo enregistrée : .png
      Hud_Lobby: 100 -> 150; <icon_share> - +50
      SnsSharePopup: Enregistrer -> (off) | Enregistrée
    + CommonRewardPopup: C'est pour toi ! | <item_diamond> | 50 | Diamants | OK
key Escape
    - CommonRewardPopup
key Escape
    - SnsSharePopup
tap Hud_Lobby.OnClickShare
    + SnsSharePopup: Ouistiti ! | <screen> | Enregistrer
key Escape
    - SnsSharePopup
