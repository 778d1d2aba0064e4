# A second place opens; a new piece asks which card has to go, and one of a kind takes the place of its like. A long press tells all about a thing.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 4750}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "lamp_pole", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "comet_sabre", "itemValue": 2}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "sun_spear", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "whetstone", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "랜덤박스", "itemId": "picnic_basket", "itemValue": 12}}
server POST cheat/add-item {"ItemForm": {"itemType": "선택박스", "itemId": "starter_choice", "itemValue": 1}}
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
    + Hud_Lobby: 13 | Lampling1 | <bar 0.94> | 760 | /807 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
tap OK
    - MultiModeNewSeasonPopup
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
restart
      GuideMissionLobbyItem: 0/1 | Go -> 1/1 | Take
      Hud_Lobby: 13 -> 14; <bar 0.94> | 760 | /807 -> <bar 0.03> | 23 | /908; 500 -> 800; 100 -> 120; <bar 0.00> -> <bar 0.09>
    + DungeonClearPopup: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | Through the night! | The First Lamp | Dusk | <icon_camera> | <prop_diamond> | +50 | Claim | Bonus
    + RunScore: Your run | Total | New record | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | <item_user_exp> | 70
    + ScoreLine: Stages passed | 3 | +30
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: HP left | 80 | +80
    + ScoreLine: Badges left | 27 | +27
    + TextLerpValue: 197
wait DungeonClearPopup
tap DungeonClearPopup.OnClickExitDungeon
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | <item_gold> | 100 | A short video opens it. | Leave it | <icon_ad> | Open
tap BattleClearADBonusRewardPopup.OnClickClose
    + LobbyPlayerLevelUpPopup: Level up! | <medallion> | 13 | <arrow_right> | <medallion_gold> | 14 | OK
    - DungeonClearPopup, RunScore, 4 ScoreLine, TextLerpValue, BattleClearADBonusRewardPopup
wait LobbyPlayerLevelUpPopup
tap LobbyPlayerLevelUpPopup.Close
    - LobbyPlayerLevelUpPopup
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | <Icon_Tab_Season> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 15 | <icon_defence> | Defence | 4 | + | 15 | <icon_health> | Health | 0 | + | 20 | <icon_luck> | Luck | 6 | + | 15 | Pim | Max HP | <icon_health> | 80 | Heroes | Bag | 13/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <Icon_Tab_Weapon>
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1 | <diamond>
    + ItemSlot: <item_picnic_basket> | 12
    + ItemSlot: <item_choice_box> | 1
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
      Hud_Lobby: 14 | Lampling1 | <bar 0.03> | 23 | /908 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.09> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    + MessageBoxConfirm: Information | A new equipment slot has opened! | Confirm
    - 7 LobbyRoom, CharacterThumbnail
tap OK
      EquipmentRoot: <Room_Armoury> - (on); <Icon_Tab_Weapon> + (on)
      CommonNormalCard: <equip_brass_poker> | Brass Poker -> <equip_quilted_coat> | Quilted Coat; <Icon_Tab_Weapon> -> <Icon_Tab_Armor>
      EquipmentSlot: <Icon_Tab_Weapon> -> <Icon_Tab_Armor>
      EquipmentSlot: Level 25 -> Level 28
    - MessageBoxConfirm
sleep 3
hold comet_sabre
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <better>
    + ItemInfoPopup: <icon_workshop> | <icon_library> | Wear
    + EquipmentInfo: Comet Sabre | <Icon_Tab_Weapon> | Rare | <better> | 9 | Recommended hero level | Lv.3 | <icon_warning> | Only 80% of its stats count | Leaves a tail when swung. Wishes not included. | Beat elites to get equipment cards. On the road your stats add to them. | Gem sockets | <icon_socket> | Sockets are made and filled in the workshop.
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut | Hit 2 times for 5 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.1
    + CharacterStat: Attack 12
    - ItemSlot
tap OnClickSetEquipment
    + MessageBoxConfirm: Information | Your hero is below the recommended level, so only part of this item's stats will count. Wear it anyway? | Cancel | Confirm
tap OK
    ! Equipment changed.
      EquipmentRoot: <Room_Armoury> - <Icon_Tab_Weapon>; (on) + <Icon_Tab_Weapon>; <Icon_Tab_Season> + Beat elites to get equipment cards. On the road your stats add to them.; 15 -> 24
      CommonNormalCard: <equip_quilted_coat> | Quilted Coat -> <equip_brass_poker> | Brass Poker; <Icon_Tab_Armor> -> <Icon_Tab_Weapon>
      EquipmentSlot: Level 28 -> Level 25
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
      ItemSlot: Lv.1 - <better>
    - EquipmentSlot, ItemSlot, ItemInfoPopup, EquipmentInfo, CharacterStat, MessageBoxConfirm
tap "comet_sabre 2"
      ItemSlot: <diamond> + Wear
tap "comet_sabre 2"
      EquipmentRoot: Heroes + Only one of a kind can be worn. Tap the card it replaces.
    + EquipmentSlot: <arrow_down> | =
      ItemSlot: <diamond> - Wear
    + ItemInfoPopup: <icon_workshop> | <icon_library> | (off) | Wear
    + EquipmentInfo: Comet Sabre | <Icon_Tab_Weapon> | Rare | instead of Comet Sabre | Recommended hero level | Lv.3 | <icon_warning> | Only 80% of its stats count | Leaves a tail when swung. Wishes not included. | Beat elites to get equipment cards. On the road your stats add to them. | Gem sockets | <icon_socket> | Sockets are made and filled in the workshop.
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut | Hit 2 times for 5 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.1
    + CharacterStat: Attack 12
tap Place1/Place/tween_pivot/Card
    ! Tap the card of the matching piece.
tap Place2/Place/tween_pivot/Card
    ! Equipment changed.
      EquipmentRoot: Heroes - Only one of a kind can be worn. Tap the card it replaces.
      ItemSlot: Lv.1 - <diamond>
    - EquipmentSlot, ItemInfoPopup, EquipmentInfo, CommonNormalCard, CardFace, CharacterStat
tap Place2/Place/tween_pivot/Card
    + ItemInfoPopup: <icon_workshop> | <icon_library> | Take off
    + EquipmentInfo: Comet Sabre | <Icon_Tab_Weapon> | Rare | Worn | Recommended hero level | Lv.3 | <icon_warning> | Only 80% of its stats count | Leaves a tail when swung. Wishes not included. | Beat elites to get equipment cards. On the road your stats add to them. | Gem sockets | <icon_socket> | Sockets are made and filled in the workshop.
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <comet_cut> | Comet Cut | Hit 2 times for 5 damage each. | <gem_rare> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_comet_sabre> | Attack | Equipment | Lv.1
    + CharacterStat: Attack 12
tap lamp_pole
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond> | Wear
    - ItemSlot
tap lamp_pole
      EquipmentRoot: Heroes + No free slot. Tap the card it replaces.
    + EquipmentSlot: <arrow_down> | +3
    + EquipmentSlot: <arrow_down> | -1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemInfoPopup: <icon_workshop> | <icon_library> | (off) | Wear
      EquipmentInfo: Comet Sabre -> Lamp Pole; Rare | Worn -> Uncommon | <better> | 3 | instead of Brass Poker; Lv.3 | <icon_warning> | Only 80% of its stats count | Leaves a tail when swung. Wishes not included. -> Lv.1 | Made to reach high lamps. Originally.
      CardFace: <comet_cut> | Comet Cut | Hit 2 times for 5 damage each. | <gem_rare> -> <hook_and_pull> | Hook and Pull | Deal 7 damage. Draw 1. | <gem_advanced>; <equip_comet_sabre> -> <equip_lamp_pole>
      CharacterStat: Attack 12 -> Attack 8
    - ItemSlot, ItemInfoPopup, CommonNormalCard
tap Place1/Place/tween_pivot/Card
    ! Equipment changed.
      EquipmentRoot: 24 -> 27; Heroes - No free slot. Tap the card it replaces.
      ItemSlot: <Equipment_Normal> | <equip_brass_poker> -> <Equipment_Advanced> | <equip_lamp_pole>
      ItemSlot: Lv.1 - <better>
      ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> -> <Equipment_Normal> | <equip_brass_poker>; Lv.1 - <better> | <diamond>
    - 2 EquipmentSlot, CommonNormalCard, ItemInfoPopup, EquipmentInfo, CharacterStat
tap sun_spear
      ItemSlot: <diamond> + Wear
tap sun_spear
      EquipmentRoot: Heroes + No free slot. Tap the card it replaces.
    + EquipmentSlot: <arrow_down> | +6
    + EquipmentSlot: <arrow_down> | +5
      ItemSlot: <diamond> - Wear
    + ItemInfoPopup: <icon_workshop> | <icon_library> | (off) | Wear
    + EquipmentInfo: Sun Spear | <Icon_Tab_Weapon> | Legendary | <better> | 6 | instead of Lamp Pole and its card | Recommended hero level | Lv.9 | <icon_warning> | Only 60% of its stats count | Hang it up overnight and morning comes a little early. | Beat elites to get equipment cards. On the road your stats add to them. | Gem sockets | <icon_socket> | Sockets are made and filled in the workshop.
    + CommonNormalCard: <card_glow>
    + CardFace: <card_attack> | <sunrise_thrust> | Sunrise Thrust | Deal 20 damage. Heal 2 HP. | <gem_legend> | <orb_mana> | 2 | <Icon_Tab_Weapon> | <equip_sun_spear> | Attack | Equipment | Lv.1
    + CharacterStat: Attack 24
key Escape
      EquipmentRoot: Heroes - No free slot. Tap the card it replaces.
    - 2 EquipmentSlot, ItemInfoPopup, EquipmentInfo, CommonNormalCard, CardFace, CharacterStat
hold whetstone
      ItemSlot: Lv.1 - <diamond>
    + ItemInfoPopup: <icon_workshop> | <icon_library>
    + EquipmentInfo: Whetstone | <Icon_Tab_Weapon> | Common | Recommended hero level | Lv.1 | Material for reinforcing. Too gentle to fight with. | Gem sockets | <icon_socket> | This piece has no room for sockets.
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_whetstone> | Whetstone | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
key Escape
    - ItemInfoPopup, EquipmentInfo, CommonNormalCard
tap Tab_Other
      OwnedList: - (on); Gems + (on); Other - All kinds | <arrow_down> | Highest grade | <arrow_down>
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
    - 11 ItemSlot
tap starter_choice
    + ItemInfoPopup: Open
    + EtcInfo: Choice Box | <item_choice_box> | Choose one of the things inside. | What's inside
tap OnClickDetailView
    + EquipmentItemComponentsPopup: In the box
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon>
    + ItemSlot: <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark>
    + ItemSlot: <Equipment_Advanced> | <equip_clover_pin> | <Icon_Tab_Accessory>
key Escape
    - EquipmentItemComponentsPopup, 4 ItemSlot
key Escape
    - ItemInfoPopup, EtcInfo
tap starter_choice
    + ItemInfoPopup: Open
    + EtcInfo: Choice Box | <item_choice_box> | Choose one of the things inside. | What's inside
tap "Open"
    + ItemSelectionPopup: Take your pick | Choose 1 more. | (off) | Take
    + ItemSelectionSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lamp Pole | Pick
    + ItemSelectionSlot: <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | Rain Cape | Pick
    + ItemSelectionSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Star Map | Pick
    + ItemSelectionSlot: <Equipment_Advanced> | <equip_clover_pin> | <Icon_Tab_Accessory> | Clover Pin | Pick
tap Button_Before
      ItemSelectionPopup: Choose 1 more. | (off) -> Choose 0 more.
      ItemSelectionSlot: Pick -> Put back
tap Button_Before
    ! You can't choose any more.
key Escape
    - ItemSelectionPopup, 4 ItemSelectionSlot
key Escape
    - ItemInfoPopup, EtcInfo
tap picnic_basket
    + ItemInfoPopup: (off) | <arrow_left> | 1 | <arrow_right> | Max | Open
    + EtcInfo: Picnic Basket | <item_picnic_basket> | No telling what is inside. Possibly ants. | What's inside
tap OnClickDetailView
    + EquipmentItemComponentsPopup: In the box
    + ItemSlot: <item_gold> | 500 | 30%
    + ItemSlot: <item_scrap> | 8 | 25%
    + ItemSlot: <item_polish> | 2 | 20%
    + ItemSlot: <item_stamina> | 15 | 15%
    + ItemSlot: <item_diamond> | 30 | 8%
    + ItemSlot: <Equipment_Advanced> | <equip_clover_pin> | <Icon_Tab_Accessory> | 2%
key Escape
    - EquipmentItemComponentsPopup, 6 ItemSlot
tap ClickL
tap ClickR
      ItemInfoPopup: - (off); 1 -> 2
tap ClickMax
      ItemInfoPopup: 2 -> 12 | (off)
tap OnClickUse
      LobbyRoom: Crafting + <diamond>
      LobbyRoom: Daily Gift - <diamond>
      EquipmentRoot: 13/60 -> 14/60
      OwnedList: Other + <diamond>
    + ItemSlot: <item_scrap> | 32 | <diamond>
    + ItemSlot: <item_polish> | 2 | <diamond>
      Hud_Lobby: 60 -> 105; 800 -> 1,800; 120 -> 180
    + CommonRewardPopup: For you! | <item_scrap> | 32 | <item_gold> | 1,000 | <item_diamond> | 60 | <item_stamina> | 45 | <item_polish> | 2 | OK
    - 2 ItemSlot, ItemInfoPopup, EtcInfo
tap OK
    - CommonRewardPopup
