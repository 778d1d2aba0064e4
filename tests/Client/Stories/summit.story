# The pass at its last level: its buyer gets both rows, and from then on a gift that comes again.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 5000}}
server POST outgame/battle-pass-refresh {}
server POST cheat/cheat-battlepass-levelset {"levelValue": 30, "expValue": 0}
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 5,100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 30 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap OnClick_BattlePass
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: - 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 5,100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
    + BattlePassPopup: Lantern Pass | <Icon_BettlePass_NormalStep> | 30 | <bar 0.00> | 0 | <SeasonMark_202612> | Season ends in | until 01-01 00:00 | <Icon_BettlePass_Step> | Premium pass | Free | Premium | Last level | <medallion_gold> | 30 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone x 1 | <icon_lock> | Premium | Take all | <mark>
    + BattlePassPopupElement: <item_diamond> | 10 | <diamond> | <medallion_gold> | 25 | <item_ember> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 200 | <diamond> | <medallion_gold> | 26 | <item_diamond> | 30 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <diamond> | <medallion_gold> | 27 | <item_polish> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_stamina> | 10 | <diamond> | <medallion_gold> | 28 | <item_gold> | 600 | <icon_lock>
    + BattlePassPopupElement: <item_diamond> | 50 | <diamond> | <medallion_gold> | 29 | <gem_amber> | 1 | <icon_lock>
    + BattlePassPopupElement: <item_scrap> | 5 | <diamond> | <medallion_gold> | 22 | <item_polish> | 2 | <icon_lock>
    + BattlePassPopupElement: <item_stamina> | 10 | <diamond> | <medallion_gold> | 23 | <item_gold> | 600 | <icon_lock>
    + BattlePassPopupElement: <item_gold> | 300 | <diamond> | <medallion_gold> | 24 | <gem_amber> | 1 | <icon_lock>
    - CharacterThumbnail
tap BattlePassPopup.OnClickBuy
    + BattlePassBuyPopup: Premium pass | All that this season holds for you | <item_diamond> | 180 | <item_polish> | 12 | <item_gold> | 3,600 | <gem_amber> | 6 | <item_ember> | 6 | <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | 1 | <Equipment_Hero> | <equip_patient_kettle> | <Icon_Tab_BookMark> | 1 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | 1 | This season | Opens the second row of this month's pass. | <item_diamond_Small> | 500 | Forever | Opens the second row of this pass and all to come. | <item_diamond_Small> | 2,500 | Maybe later
tap "500"
    + MessageBoxCurrency: Price | Buy this pass? (This season) | <item_diamond_Small> | 500 | OK
tap Click_OK
      Hud_Lobby: <Icon_NormalPass> -> <Icon_BettlePass_Step>
      BattlePassPopup: <Icon_BettlePass_NormalStep> -> <Icon_BettlePass_Step>; <icon_lock> | Premium -> Take
      BattlePassPopupElement: <icon_lock> -> <diamond>
      BattlePassPopupElement: <icon_lock> -> <diamond>
      BattlePassPopupElement: <icon_lock> -> <diamond>
      BattlePassPopupElement: <icon_lock> -> <diamond>
      BattlePassPopupElement: <icon_lock> -> <diamond>
      BattlePassPopupElement: <icon_lock> -> <diamond>
      BattlePassPopupElement: <icon_lock> -> <diamond>
      BattlePassPopupElement: <icon_lock> -> <diamond>
      BattlePassBuyPopup: <item_diamond_Small> | 500 -> <check> | Yours
    - MessageBoxCurrency
tap BattlePassBuyPopup.Close
    - BattlePassBuyPopup
key Escape
      Lobby_Root: <diamond> -> <mark>
      Hud_Lobby: + 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 4,600 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> - <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - BattlePassPopup, 8 BattlePassPopupElement
server POST cheat/cheat-battlepass-levelset {"levelValue": 30, "expValue": 400}
restart
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 4,600 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_BettlePass_Step> | Lantern Pass | 30 | <tile_hero> | <prop_gift>
    - Hud_Lobby
tap OnClick_BattlePass
      Lobby_Root: <mark> -> <diamond>
      Hud_Lobby: - 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 4,600 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list>; <prop_gift> + <diamond>
    + BattlePassPopup: Lantern Pass | <Icon_BettlePass_Step> | 30 | <bar 0.00> | 400 | <SeasonMark_202612> | Season ends in | until 01-01 00:00 | <Icon_BettlePass_Step> | Premium pass | Free | Premium | Last level | <medallion_gold> | 30 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone x 1 | Take | Take all | <mark>
    + BattlePassPopupElement: <item_diamond> | 10 | <diamond> | <medallion_gold> | 25 | <item_ember> | 2 | <diamond>
    + BattlePassPopupElement: <item_gold> | 200 | <diamond> | <medallion_gold> | 26 | <item_diamond> | 30 | <diamond>
    + BattlePassPopupElement: <item_scrap> | 5 | <diamond> | <medallion_gold> | 27 | <item_polish> | 2 | <diamond>
    + BattlePassPopupElement: <item_stamina> | 10 | <diamond> | <medallion_gold> | 28 | <item_gold> | 600 | <diamond>
    + BattlePassPopupElement: <item_diamond> | 50 | <diamond> | <medallion_gold> | 29 | <gem_amber> | 1 | <diamond>
    + BattlePassPopupElement: <item_scrap> | 5 | <diamond> | <medallion_gold> | 22 | <item_polish> | 2 | <diamond>
    + BattlePassPopupElement: <item_stamina> | 10 | <diamond> | <medallion_gold> | 23 | <item_gold> | 600 | <diamond>
    + BattlePassPopupElement: <item_gold> | 300 | <diamond> | <medallion_gold> | 24 | <gem_amber> | 1 | <diamond>
    - CharacterThumbnail
tap BattlePassPopup.OnClickReward
      Hud_Lobby: 30 -> <icon_refresh> | <bar 0.80>
      BattlePassPopup: 30 | <bar 0.00> | 400 -> <icon_refresh> | <bar 0.80> | 400/500; Last level | <medallion_gold> | 30 | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone x 1 -> <icon_refresh> | Each time the lamp fills | 0 of 20 taken this season | <item_diamond> | Diamonds x 20 | (off)
    + CommonRewardPopup: For you! | <Equipment_Hero> | <equip_wishbone> | <Icon_Tab_Accessory> | Wishbone | OK
tap OK
    - CommonRewardPopup
tap OnClick_AllReceive
      Lobby_Root: <diamond> -> <mark>; <prop_event> + <diamond>
      LobbyRoom: Equipment + <diamond>
      Hud_Lobby: <prop_gift> - <diamond>
      BattlePassPopup: Take + (off); Take all - <mark>
      BattlePassPopupElement: <diamond> -> <check>; <diamond> -> <check>
      BattlePassPopupElement: <diamond> -> <check>; <diamond> -> <check>
      BattlePassPopupElement: <diamond> -> <check>; <diamond> -> <check>
      BattlePassPopupElement: <diamond> -> <check>; <diamond> -> <check>
      BattlePassPopupElement: <diamond> -> <check>; <diamond> -> <check>
      BattlePassPopupElement: <diamond> -> <check>; <diamond> -> <check>
      BattlePassPopupElement: <diamond> -> <check>; <diamond> -> <check>
      BattlePassPopupElement: <diamond> -> <check>; <diamond> -> <check>
    + CommonRewardPopup: For you! | <item_gold> | 6,300 | <item_diamond> | 280 | <item_scrap> | 30 | <item_polish> | 12 | <item_stamina> | 60 | <tile_advanced> | <gem_amber> | <item_ember> | 6 | <tile_advanced> | <gem_amber> | <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | <tile_advanced> | <gem_amber> | <tile_advanced> | <gem_amber> | <Equipment_Hero> | <equip_patient_kettle> | <Icon_Tab_BookMark> | <tile_advanced> | <gem_amber> | <tile_advanced> | <gem_amber> | OK
tap OK
    - CommonRewardPopup
tap OnClick_AllReceive
    + MessageBoxConfirm: Information | Nothing to take right now. Light some more lamps! | Confirm
