# The workshop says why a piece can't be taken, and asks before the precious; what is picked can be taken back.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 5000}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "lamp_pole", "itemValue": 1, "ReinforceValue": 3}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "comet_sabre", "itemValue": 2}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "beetle_plate", "itemValue": 2}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "whetstone", "itemValue": 12}}
server POST cheat/add-item {"ItemForm": {"itemType": "마법보석", "itemId": "amber_1", "itemValue": 2}}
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
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | <icon_merge> | Transcend | <icon_gem> | Gems | <icon_socket> | Sockets | <icon_decompose> | Take apart | Bag | 24/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Lv.1
    + ItemSlot: <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.3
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
    + ItemSlot: <tile_advanced> | <gem_amber>
    + ItemSlot: <tile_advanced> | <gem_amber>
      Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 -> Workshop; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap whetstone
    ! This piece can't be reinforced.
tap comet_sabre
    + WorkShopReinforce: Lv.1 | Attack 12 | 0/180 | Pieces to use up | Pick for me | Reinforce
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | Comet Sabre
    + MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap OnClickAutoSelect
      WorkShopReinforce: 0/180 -> <arrow_right> | 24 | Lv.7 | 20/540; Reinforce + <item_gold_Small> | 200
      MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> -> <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1
tap "whetstone 11"
    ! Ten pieces at a time is plenty.
tap "whetstone 10"
      WorkShopReinforce: 24 | Lv.7 | 20/540 -> 22 | Lv.6 | 300/480; 200 -> 180
      MaterialPlaces: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
tap "whetstone 12"
      WorkShopReinforce: 22 | Lv.6 | 300/480 -> 24 | Lv.7 | 20/540; 180 -> 200
      MaterialPlaces: <slot_plus> -> <Equipment_Normal> | <equip_whetstone> | Lv.1
tap Material1
      WorkShopReinforce: 24 | Lv.7 | 20/540 -> 22 | Lv.6 | 300/480; 200 -> 180
      MaterialPlaces: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
tap "comet_sabre"
      WorkShopReinforce: 300/480 -> 390/480; 180 -> 340
      MaterialPlaces: <slot_plus> -> <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1
tap Reinforce/Face
    + MessageBoxCurrency: Reinforce | Reinforce this piece? | <item_gold_Small> | 340 | OK
tap Click_Cancel
    - MessageBoxCurrency
hold comet_sabre
    + ItemInfoPopup: Choose
    + EquipmentInfo: Comet Sabre | <Icon_Tab_Weapon> | Rare | <better> | 9 | Recommended hero level | Lv.3 | <icon_warning> | Only 80% of its stats count | Leaves a tail when swung. Wishes not included. | Beat elites to get equipment cards. On the road your stats add to them. | Gem sockets | <icon_socket> | Sockets are made and filled in the workshop.
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut | Hit 2 times for 5 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.1
    + CharacterStat: Attack 12
tap OnClilckWorkshopBtn
      WorkShopReinforce: 390/480 -> 300/480; 340 -> 180
      MaterialPlaces: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 -> <slot_plus>
    - ItemInfoPopup, EquipmentInfo, CommonNormalCard, CardFace, CharacterStat
tap Tab_Transcendence
      WorkShopRoot: <Room_Workshop> - (on); Reinforce + (on)
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <better>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <better>
    + ItemSlot: <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Lv.1 | <better>
    + ItemSlot: <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Lv.1 | <better>
    - WorkShopReinforce, WorkBench, MaterialPlaces, 4 ItemSlot
tap whetstone
    ! This piece can't transcend.
tap comet_sabre
    + WorkShopTranscendence: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | <arrow_right> | Attack | 12 | <arrow_right> | 16 | Uses up a second piece of the same kind, even if it fails. The first one is safe. | (off) | Transcend
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | Comet Sabre
    + StarRow: <star_off> | <star_off> | <star_off> | <star_off> | <star_off>
    + StarRow: <star_off> | <star> | <star_off> | <star_off> | <star_off> | <star_off>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap lamp_pole
    ! Only a piece of the same kind will do.
tap "comet_sabre"
      WorkShopTranscendence: <Icon_Tab_Weapon> + Lv.1; Uses up a second piece of the same kind, even if it fails. The first one is safe. - (off)
tap Tab_Sockets
      WorkShopRoot: Reinforce - (on); Gems + (on)
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
      ItemSlot: Lv.1 - <better>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Lv.1
    + ItemSlot: <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Lv.1
    - WorkShopTranscendence, WorkBench, 2 StarRow, 3 ItemSlot
tap brass_poker
    ! It can't get any more sockets.
tap comet_sabre
    + WorkshopSocketIncrease: <icon_lock> | <icon_lock> | Chance | 0% | Pieces to use up | More pieces of the same grade mean a better chance. | (off) | Add socket | <item_gold_Small> | 1,000
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | Comet Sabre
    + MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap lamp_pole
    ! Only pieces of the same grade will do.
tap beetle_plate
    + MessageBoxConfirm: Information | Beetle Plate: wearing it would make you stronger. Use it up anyway? | Cancel | Confirm
tap OK
      WorkshopSocketIncrease: 0% -> 28%
      MaterialPlaces: <slot_plus> -> <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Lv.1
    - MessageBoxConfirm
tap "beetle_plate 2"
      WorkshopSocketIncrease: 28% -> 38%
      MaterialPlaces: <slot_plus> -> <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Lv.1
tap Tab_Gems
      WorkShopRoot: Transcend + (on); Gems - (on)
    + WorkBench: <slot_plus> | No sockets yet. The Sockets tab makes them.
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1
    - WorkshopSocketIncrease, WorkBench, MaterialPlaces, ItemSlot
tap brass_poker
    ! This piece has no sockets.
tap Tab_Recycle
      WorkShopRoot: Transcend - (on); Sockets + (on)
    + WorkshopRecycle: Choose gear and gems that you no longer need. Taken apart, they give material. | <arrow_right> | <item_scrap> | <item_polish> | <item_ember>
    - WorkBench
tap whetstone
      WorkshopRecycle: Choose gear and gems that you no longer need. Taken apart, they give material. | <arrow_right> | <item_scrap> | <item_polish> | <item_ember> -> Clear | Take apart
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
tap lamp_pole
    + MessageBoxConfirm: Information | You've put work into this piece. Use it up anyway? | Cancel | Confirm
tap OK
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.3
    - MessageBoxConfirm
tap Things/Tabs/Tab_Gems
      OwnedList: - (on); Gear + (on); Other - All kinds | <arrow_down>
      ItemSlot: <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Rare> | <equip_beetle_plate> | <Icon_Tab_Armor> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.3 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 -> <slot_plus>
      ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check> -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check> -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check> -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check> -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check> -> <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    - 2 ItemSlot
tap amber_1
    + ItemInfoPopup: Choose
    + GemInfo: Amber | <tile_advanced> | <gem_amber> | The mosquito inside is still asleep.
    + FixedTermAbilityDesc: +8% damage vs Mushroom
tap OnClilckWorkshopBtn
    + ItemSlot: <tile_advanced> | <gem_amber>
    - ItemInfoPopup, GemInfo, FixedTermAbilityDesc
tap amber_1
    - ItemSlot
tap "amber_1"
    + ItemInfoPopup: Choose
    + GemInfo: Amber | <tile_advanced> | <gem_amber> | The mosquito inside is still asleep.
    + FixedTermAbilityDesc: +8% damage vs Mushroom
tap OnClilckWorkshopBtn
    + ItemSlot: <tile_advanced> | <gem_amber>
    - ItemInfoPopup, GemInfo, FixedTermAbilityDesc
tap OnClickRecycleOnBtn
    + MessageBoxConfirm: Information | Take apart everything you chose? | Cancel | Confirm
tap OK
      MessageBoxConfirm: Take apart everything you chose? -> You've put work into this piece. Use it up anyway?
tap OK
      LobbyRoom: Crafting + <diamond>
      LobbyRoom: Daily Gift - <diamond>
      WorkShopRoot: 24/60 -> 22/60
      WorkshopRecycle: Clear | Take apart -> Choose gear and gems that you no longer need. Taken apart, they give material. | <arrow_right> | <item_scrap> | <item_polish> | <item_ember>
    + ItemSlot: <slot_plus>
    + CommonRewardPopup: For you! | <item_scrap> | 10 | Scrap | OK
    - 4 ItemSlot, MessageBoxConfirm
tap OK
    - CommonRewardPopup
