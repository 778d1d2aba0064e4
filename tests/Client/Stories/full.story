# A full bag: nothing goes in, nothing is paid for, and the way out is shown.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 700}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 400}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": 9000}}
server POST cheat/add-item {"ItemForm": {"itemType": "랜덤박스", "itemId": "picnic_basket", "itemValue": 1}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "star_map", "itemValue": 56}}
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
    + Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 | <prop_stamina> | 60 | /60 | <prop_coin> | 9,500 | <prop_diamond> | 500 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
tap Room_Shop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 9,500 | <prop_diamond> | 500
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
tap "Open 1"
    + MessageBoxConfirm: Information | Your bag is full. Go and make some room? | Cancel | Confirm
key Escape
    - MessageBoxConfirm
key Escape
    - ShopRoot, ShopGachaContent, ShopArt, 2 ShopCategoryElement, 6 ShopTabElement
tap OnClickShop
    + ShopRoot: <Shop_Stage> | <Shop_Stage> | Shop | <prop_coin> | 9,500 | <prop_diamond> | 500
    + ShopPackageContent: 50% more! | Buy (1/1) | <item_diamond_Small> | 200
    + ShopPackageArt: <shop_lunch_box> | <item_gold> | 3,000 | <item_scrap> | 20 | <item_polish> | 3 | <tile_advanced> | <gem_amber>
    + ShopCategoryElement: Bundles
    + ShopTabElement: (on) | First Lunchbox
    + ShopTabElement: Smith's Toolbox
    + ShopTabElement: Road Provisions
    + ShopCategoryElement: Deliveries
    + ShopTabElement: Soup Delivery
tap "200"
    + MessageBoxConfirm: Information | Your bag is full. Go and make some room? | Cancel | Confirm
key Escape
    - MessageBoxConfirm
key Escape
    - ShopRoot, ShopPackageContent, ShopPackageArt, 2 ShopCategoryElement, 4 ShopTabElement
tap PLAY
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 6 | Lampling1 | <bar 0.13> | 35 | /268 -> Adventure; 500 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap OnClickStart
    + MessageBoxConfirm: Information | Your bag is full. Make some room first. | Confirm
tap OK
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 61/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond>
      Hud_Lobby: Adventure -> Equipment; 500 + <icon_share> | +50
    - MessageBoxConfirm
tap Tab_Other
      OwnedList: - (on); Gems + (on); Other - All kinds | <arrow_down> | Highest grade | <arrow_down>
      ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check> -> <item_picnic_basket> | 1
      ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check> -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check> -> <slot_plus>
      ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
      ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | <better> | <diamond> -> <slot_plus>
tap picnic_basket
    + ItemInfoPopup: Open
    + EtcInfo: Picnic Basket | <item_picnic_basket> | No telling what is inside. Possibly ants. | What's inside
tap "Open"
    + MessageBoxConfirm: Information | Your bag is full. | Confirm
tap OK
    - MessageBoxConfirm
key Escape
    - ItemInfoPopup, EtcInfo
tap OnClickSlotExpansion
    + InventorySlotExpansionPopup: A bigger bag | We'll sew on another pocket. | 60 | <arrow_right> | 70 | <item_diamond_Small> | 100
tap "100"
    ! Your bag has grown!
      EquipmentRoot: 61/60 -> 61/70
      Hud_Lobby: 500 -> 400
    - InventorySlotExpansionPopup
tap picnic_basket
    + ItemInfoPopup: Open
    + EtcInfo: Picnic Basket | <item_picnic_basket> | No telling what is inside. Possibly ants. | What's inside
tap "Open"
      OwnedList: Other + <diamond>
      ItemSlot: <item_picnic_basket> | 1 -> <item_scrap> | 8 | <diamond>
    + CommonRewardPopup: For you! | <item_scrap> | 8 | Scrap | OK
    - ItemInfoPopup, EtcInfo
tap OK
    - CommonRewardPopup
key Escape
      Hud_Lobby: Equipment -> Adventure; 400 - <icon_share> | +50
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap OnClickStart
    + ChapterStageStart: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <Chapter_Forest_Start_porter> | The First Lamp | <Chapter_Forest_00> | <Chapter_Forest_01> | Three lamps to light. An easy job, they say. | Start every battle with 1 Power. | It's a long way. Take this with you! | <bubble_tail> | Step outside
    + SnackInfo: <snack_chili_skewer>
    + InstanceBuffNameController: <star> | Chili Skewer
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 0 | Stage 1 | The First Lamp | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_chili_skewer>
    - Hud_Lobby
