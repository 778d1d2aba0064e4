# "Pick for me" takes no more than the piece on the bench still needs.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 5000}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "brass_poker", "itemValue": 1, "ReinforceValue": 9}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "whetstone", "itemValue": 12}}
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
    + Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
tap OK
    - MultiModeNewSeasonPopup
tap Room_WorkShop
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | <icon_merge> | Transcend | <icon_gem> | Gems | <icon_socket> | Sockets | <icon_decompose> | Take apart | Bag | 18/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.9
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 -> Workshop; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap brass_poker
    + WorkShopReinforce: Lv.1 | Attack 5 | 0/60 | Pieces to use up | Pick for me | Reinforce
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | Brass Poker
    + MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap OnClickAutoSelect
      WorkShopReinforce: 0/60 -> <arrow_right> | 14 | Lv.10 | 220/220; Reinforce + <item_gold_Small> | 140
      MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> -> <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1
