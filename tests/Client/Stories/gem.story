# A gem goes in, tells what it does, counts in the run, and comes out again. A step that fails costs only what was put in.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 5000}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "lamp_pole", "itemValue": 11}}
server POST cheat/add-item {"ItemForm": {"itemType": "마법보석", "itemId": "amber_1", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "마법보석", "itemId": "quartz_1", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": 1600}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "comet_sabre", "itemValue": 3, "TranscendenceValue": 2}}
server POST cheat/add-item {"ItemForm": {"itemType": "토큰", "itemId": "polish", "itemValue": 3}}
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
    + Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 | <prop_stamina> | 60 | /60 | <prop_coin> | 2,100 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
tap OK
    - MultiModeNewSeasonPopup
tap Room_WorkShop
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | <icon_merge> | Transcend | <icon_gem> | Gems | <icon_socket> | Sockets | <icon_decompose> | Take apart | Bag | 22/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +2 | Lv.1 | <star> | <star>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +2 | Lv.1 | <star> | <star>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +2 | Lv.1 | <star> | <star>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <item_polish> | 3
    + ItemSlot: <tile_advanced> | <gem_amber>
    + ItemSlot: <tile_advanced> | <gem_quartz>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 -> Workshop; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap Tab_Sockets
      WorkShopRoot: <Room_Workshop> - (on); Gems + (on)
tap lamp_pole
    + WorkshopSocketIncrease: <icon_lock> | Chance | 0% | Pieces to use up | More pieces of the same grade mean a better chance. | (off) | Add socket | <item_gold_Small> | 1,000
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | Lamp Pole
    + MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap lamp_pole
      WorkshopSocketIncrease: 0% -> 34%; More pieces of the same grade mean a better chance. - (off)
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
tap "lamp_pole 2"
      WorkshopSocketIncrease: 34% -> 44%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
tap "lamp_pole 3"
      WorkshopSocketIncrease: 44% -> 54%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
tap "lamp_pole 4"
      WorkshopSocketIncrease: 54% -> 64%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
tap "lamp_pole 5"
      WorkshopSocketIncrease: 64% -> 74%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
tap "lamp_pole 6"
      WorkshopSocketIncrease: 74% -> 84%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
tap "lamp_pole 7"
      WorkshopSocketIncrease: 84% -> 94%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
tap "lamp_pole 8"
      WorkshopSocketIncrease: 94% -> 100%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
tap AddSocket/Face
    + MessageBoxCurrency: Add socket | Try to add a socket? The pieces and any gems in them are used up. | <item_gold_Small> | 1,000 | OK
tap Click_OK
      WorkShopRoot: 22/60 -> 14/60
      WorkBench: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | Lamp Pole -> <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: 2,100 -> 1,100
    + WorkShopResultPopup: A new socket! | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | Lamp Pole | 1 socket | OK
    - WorkshopSocketIncrease, MaterialPlaces, 7 ItemSlot, MessageBoxCurrency
tap OnClickOk
    + MessageBoxConfirm: Information | It can't get any more sockets. | Confirm
    - WorkShopResultPopup
tap OK
    - MessageBoxConfirm
tap Tab_Gems
      WorkShopRoot: Transcend + (on); Gems - (on)
tap lamp_pole
    + WorkShopGemMounting: Highest grade | <arrow_down> | (off) | Set gem | <item_gold_Small> | 200
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | Lamp Pole
    + GemRow: Empty socket
    + GemRow: <tile_advanced> | <gem_amber> | Amber | +8% damage vs Mushroom
    + GemRow: <tile_advanced> | <gem_quartz> | Quartz | +8% damage vs Thornbeast
    + ItemSlot: <slot_plus>
    - ItemSlot
tap Work/Face
    ! Choose a gem first.
tap "Gem amber_1"
      WorkShopGemMounting: <arrow_down> - (off)
tap Work/Face
    + MessageBoxCurrency: Set gem | Set this gem? | <item_gold_Small> | 200 | OK
tap Click_OK
    ! Gem set.
      WorkShopGemMounting: <arrow_down> + (off)
      Hud_Lobby: 1,100 -> 900
    - GemRow, MessageBoxCurrency
tap "Gem quartz_1"
    ! No socket is free.
tap "Gem amber_1"
      WorkShopGemMounting: (off) | Set gem -> Remove gem; 200 -> 500
tap Work/Face
    + MessageBoxCurrency: Remove gem | Take this gem out? | <item_gold_Small> | 500 | OK
tap Click_OK
    ! Gem removed.
      WorkShopGemMounting: Remove gem -> (off) | Set gem; 500 -> 200
    + GemRow: Empty socket
      Hud_Lobby: 900 -> 400
    - MessageBoxCurrency
tap "Gem amber_1"
      WorkShopGemMounting: <arrow_down> - (off)
tap Work/Face
    + MessageBoxCurrency: Set gem | Set this gem? | <item_gold_Small> | 200 | OK
tap Click_OK
    ! Gem set.
      WorkShopGemMounting: <arrow_down> + (off)
      Hud_Lobby: 400 -> 200
    - GemRow, MessageBoxCurrency
tap Tab_Transcendence
      WorkShopRoot: Reinforce + (on); Transcend - (on)
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +2 | Lv.1 | <star> | <star> | <better>
      ItemSlot: <star> + <better>
      ItemSlot: <star> + <better>
      ItemSlot: <Equipment_Rare> | <equip_comet_sabre> -> <Equipment_Advanced> | <equip_lamp_pole>; <Icon_Tab_Weapon> - +2; <star> | <star> -> <better>
      ItemSlot: Lv.1 + <better>
      ItemSlot: Lv.1 + <better>
    - WorkShopGemMounting, WorkBench, 2 GemRow, ItemSlot
tap comet_sabre
    + WorkShopTranscendence: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | <arrow_right> | <icon_card> | The card changes | See cards | Uses up a second piece of the same kind, even if it fails. The first one is safe. | (off) | Transcend
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +2 | Lv.1 | <star> | <star> | Comet Sabre
    + StarRow: <star_off> | <star> | <star_off> | <star> | <star_off> | <star_off> | <star_off>
    + StarRow: <star_off> | <star> | <star_off> | <star> | <star_off> | <star> | <star_off> | <star_off>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap OnClickCardInfo
    + WorkshopViewCardEffectPopup: The card changes | <arrow_right>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut | Hit 2 times for 5 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.1 | <star> | <star>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut+ | Hit 2 times for 7 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.1 | <star> | <star> | <star>
key Escape
    - WorkshopViewCardEffectPopup, 2 CommonNormalCard, 2 CardFace
tap "comet_sabre"
    + MessageBoxConfirm: Information | You've put work into this piece. Use it up anyway? | Cancel | Confirm
tap OK
      WorkShopTranscendence: <Icon_Tab_Weapon> + +2 | Lv.1 | <star> | <star>; Uses up a second piece of the same kind, even if it fails. The first one is safe. - (off)
    - MessageBoxConfirm
tap TakeBack
      WorkShopTranscendence: <Icon_Tab_Weapon> - +2 | Lv.1 | <star> | <star>; Uses up a second piece of the same kind, even if it fails. The first one is safe. + (off)
tap Transcend
    + MessageBoxConfirm: Information | Choose a second piece of the same kind first. | Confirm
key Escape
    - MessageBoxConfirm
tap "comet_sabre"
    + MessageBoxConfirm: Information | You've put work into this piece. Use it up anyway? | Cancel | Confirm
tap OK
      WorkShopTranscendence: <Icon_Tab_Weapon> + +2 | Lv.1 | <star> | <star>; Uses up a second piece of the same kind, even if it fails. The first one is safe. - (off)
    - MessageBoxConfirm
tap Transcend
    + WorkshopTranscendenceConfirmPopup: Transcend | <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +2 | Lv.1 | <star> | <star> | Comet Sabre | <arrow_right> | Chance | 50% | Add materials for a better chance. | <icon_info> | (off) | <arrow_left> | 0 | <arrow_right> | Max | You have | 3 | Transcend
    + StarRow: <star_off> | <star> | <star_off> | <star> | <star_off> | <star_off> | <star_off>
    + StarRow: <star_off> | <star> | <star_off> | <star> | <star_off> | <star> | <star_off> | <star_off>
tap OnClickMaterialInfo
    + ItemInfoPopup: OK
    + EtcInfo: Polish | <item_polish> | Helps transcendence succeed. Smells of lemon.
key Escape
    - ItemInfoPopup, EtcInfo
tap OnClickMax
      WorkshopTranscendenceConfirmPopup: 50% + +5%; <icon_info> - (off); 0 -> 1 | (off); <arrow_right> + (off); Transcend + <item_polish_Small> | 2
tap Try
      WorkShopRoot: 14/60 -> 13/60
      WorkShopTranscendence: <Icon_Tab_Weapon> - +2 | Lv.1 | <star> | <star>; <icon_card> | The card changes | See cards -> Attack | 18 | <arrow_right> | 22; Uses up a second piece of the same kind, even if it fails. The first one is safe. + (off)
      WorkBench: +2 -> +3; <star> + <star>
    + StarRow: <star_off> | <star> | <star_off> | <star> | <star_off> | <star> | <star_off> | <star> | <star_off>
      ItemSlot: 3 -> 1
    + ItemSlot: <slot_plus>
    + WorkShopResultPopup: One step higher! | <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +3 | Lv.1 | <star> | <star> | <star> | Comet Sabre | OK
    - 2 StarRow, ItemSlot, WorkshopTranscendenceConfirmPopup
tap OnClickOk
      WorkShopResultPopup: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +3 | Lv.1 | <star> | <star> | <star> | Comet Sabre -> <arrow_right>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut | Hit 2 times for 5 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.1 | <star> | <star>
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut+ | Hit 2 times for 7 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.1 | <star> | <star> | <star>
    - StarRow
tap OnClickOk
    - WorkShopResultPopup, 2 CommonNormalCard, 2 CardFace
tap "comet_sabre"
    + MessageBoxConfirm: Information | You've put work into this piece. Use it up anyway? | Cancel | Confirm
tap OK
      WorkShopTranscendence: <Icon_Tab_Weapon> + +2 | Lv.1 | <star> | <star>; Uses up a second piece of the same kind, even if it fails. The first one is safe. - (off)
    - MessageBoxConfirm
tap Transcend
    + WorkshopTranscendenceConfirmPopup: Transcend | <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +3 | Lv.1 | <star> | <star> | <star> | Comet Sabre | <arrow_right> | Chance | 35% | Add materials for a better chance. | <icon_info> | (off) | <arrow_left> | 0 | (off) | <arrow_right> | (off) | Max | You have | 1 | Transcend
    + StarRow: <star_off> | <star> | <star_off> | <star> | <star_off> | <star> | <star_off> | <star_off>
    + StarRow: <star_off> | <star> | <star_off> | <star> | <star_off> | <star> | <star_off> | <star> | <star_off>
tap OnClickMax
tap JustTry
      WorkShopRoot: 13/60 -> 12/60
      WorkShopTranscendence: <Icon_Tab_Weapon> - +2 | Lv.1 | <star> | <star>; Uses up a second piece of the same kind, even if it fails. The first one is safe. + (off)
    + ItemSlot: <slot_plus>
    + WorkShopResultPopup: Not this time | <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +3 | Lv.1 | <star> | <star> | <star> | Comet Sabre | OK
    - ItemSlot, WorkshopTranscendenceConfirmPopup, StarRow
tap OnClickOk
    - WorkShopResultPopup, StarRow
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
      Hud_Lobby: Workshop -> 14 | Lampling1 | <bar 0.22> | 203 | /908; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - WorkShopRoot, WorkShopTranscendence, WorkBench, 2 StarRow, OwnedList, 24 ItemSlot
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 15 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | Pim | Max HP | <icon_health> | 80 | Heroes | Bag | 12/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <Icon_Tab_Weapon>
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | +3 | Lv.1 | <star> | <star> | <star> | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <item_polish> | 1
    + ItemSlot: <tile_advanced> | <gem_quartz>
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
      Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap lamp_pole
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond> | Wear
    - ItemSlot
tap lamp_pole
    ! Equipment changed.
      EquipmentRoot: <Icon_Tab_Season> + Beat elites to get equipment cards. On the road your stats add to them.; 15 -> 23
    + CardFace: <card_attack> | <hook_and_pull> | Hook and Pull | Deal 7 damage. Draw 1. | <gem_advanced> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_lamp_pole> | Attack | Equipment | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
      ItemSlot: Lv.1 - <better>
      ItemSlot: Lv.1 - <better>
    - EquipmentSlot, ItemSlot
tap Place2/Place/tween_pivot/Card
    + ItemInfoPopup: <icon_workshop> | <icon_library> | Take off
    + EquipmentInfo: Lamp Pole | <Icon_Tab_Weapon> | Uncommon | Worn | Recommended hero level | Lv.1 | Made to reach high lamps. Originally. | Beat elites to get equipment cards. On the road your stats add to them. | Gem sockets | Sockets are made and filled in the workshop.
    + CardFace: <card_attack> | <hook_and_pull> | Hook and Pull | Deal 7 damage. Draw 1. | <gem_advanced> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_lamp_pole> | Attack | Equipment | Lv.1
    + CharacterStat: Attack 8
    + GemSlot: <tile_rare> | <gem_amber>
tap Gem0
      GemSlot: <gem_amber> + Amber | +8% damage vs Mushroom
tap Gem0
      GemSlot: <gem_amber> - Amber | +8% damage vs Mushroom
