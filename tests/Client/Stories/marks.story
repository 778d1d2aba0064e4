# What is new calls once: in the bag, in the letters, in the shop of bundles. It is quiet when one has been there, also after the next start.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 500}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "comet_sabre", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "랜덤박스", "itemId": "picnic_basket", "itemValue": 2}}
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
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 6/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <item_picnic_basket> | 2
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
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap Tab_Other
      OwnedList: - (on); Gems + (on); Other - All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    - 5 ItemSlot
tap picnic_basket
    + ItemInfoPopup: (off) | <arrow_left> | 1 | <arrow_right> | Max | Open
    + EtcInfo: Picnic Basket | <item_picnic_basket> | No telling what is inside. Possibly ants. | What's inside
tap ClickMax
      ItemInfoPopup: - (off); 1 -> 2 | (off)
tap OnClickUse
      OwnedList: Other + <diamond>
      ItemSlot: <item_picnic_basket> | 2 -> <item_scrap> | 8 | <diamond>
      Hud_Lobby: 500 -> 1,000
    + CommonRewardPopup: For you! | <item_scrap> | 8 | <item_gold> | 500 | OK
    - ItemInfoPopup, EtcInfo
tap OK
    - CommonRewardPopup
key Escape
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Equipment -> 5 | Lampling1 | <bar 0.23> | 50 | /215; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 6/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <better>
    + ItemSlot: <item_scrap> | 8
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
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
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
      LobbyRoom: Daily Gift - <diamond>
      Hud_Lobby: Equipment -> 5 | Lampling1 | <bar 0.23> | 50 | /215; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap Hud_Lobby.OnClickMail
    + MailPopup: Letters | Take all | Welcome! | <prop_hourglass> | 29d | The lamp is filled, and the monsters know you're coming. Here's a little something for the road. – Marla | <orb_health> | <icon_pass> | Take
    + MailListItem: <tile_secondary> | <icon_mail> | Welcome! | <icon_time> | 29d | <item_gold> | <item_diamond>
    + ItemSlot: <item_gold> | 500
    + ItemSlot: <item_diamond> | 50
key Escape
    - MailPopup, MailListItem, 2 ItemSlot
tap OnClickShop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 1,000 | <prop_diamond> | 100
    + ShopPackageContent: 50% more! | (off) | Buy (1/1) | <item_diamond_Small> | 200
    + ShopPackageArt: <shop_lunch_box> | <item_gold> | 3,000 | <item_scrap> | 20 | <item_polish> | 3 | <tile_advanced> | <gem_amber>
    + ShopCategoryElement: Bundles
    + ShopTabElement: (on) | First Lunchbox
    + ShopTabElement: Smith's Toolbox
    + ShopTabElement: Road Provisions
    + ShopCategoryElement: Deliveries
    + ShopTabElement: Soup Delivery
key Escape
    - ShopRoot, ShopPackageContent, ShopPackageArt, 2 ShopCategoryElement, 4 ShopTabElement
restart
wait Lobby_Root
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 6/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | Lv.1 | <better>
    + ItemSlot: <item_scrap> | 8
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
      Hud_Lobby: 5 | Lampling1 | <bar 0.23> | 50 | /215 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
