# A piece grows, gets a socket and a gem, is joined with its like and taken apart; scrap becomes whetstones.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 5000}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "lamp_pole", "itemValue": 3}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "whetstone", "itemValue": 3}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "star_map", "itemValue": 9}}
server POST cheat/add-item {"ItemForm": {"itemType": "마법보석", "itemId": "amber_1", "itemValue": 4}}
server POST cheat/add-item {"ItemForm": {"itemType": "토큰", "itemId": "scrap", "itemValue": 60}}
server POST cheat/add-item {"ItemForm": {"itemType": "토큰", "itemId": "polish", "itemValue": 60}}
server POST cheat/add-item {"ItemForm": {"itemType": "골드", "itemId": "0", "itemValue": 50000}}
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
    + Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 | <prop_stamina> | 60 | /60 | <prop_coin> | 50,500 | <prop_diamond> | 100 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + MultiModeNewSeasonPopup: Lantern Race: a new season! | <icon_time> | until 01-01 00:00 | <Chapter_Forest> | <arrow_left> | <arrow_right> | From level 8 | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | Season Lantern | Shines this season only and raises all your stats. | <snack_season_broth> | Season Broth | Your cards deal 20% more damage. | OK
tap OK
    - MultiModeNewSeasonPopup
tap Room_WorkShop
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Crafting + <diamond>
    + WorkShopRoot: <Room_Workshop> | (on) | <icon_level_up> | Reinforce | <icon_merge> | Transcend | <icon_gem> | Gems | <icon_socket> | Sockets | <icon_decompose> | Take apart | Bag | 26/60
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + OwnedList: (on) | All | Gear | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    + ItemSlot: <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <Equipment_Normal> | <equip_whetstone> | Lv.1
    + ItemSlot: <item_scrap> | 60
    + ItemSlot: <item_polish> | 60
    + ItemSlot: <tile_advanced> | <gem_amber>
    + ItemSlot: <tile_advanced> | <gem_amber>
      Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 -> Workshop; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap lamp_pole
    + WorkShopReinforce: Lv.1 | Attack 8 | 0/120 | Pieces to use up | Pick for me | Reinforce
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | Lamp Pole
    + MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus>
    + ItemSlot: <tile_advanced> | <gem_amber>
    - ItemSlot
tap whetstone
      WorkShopReinforce: 0/120 -> <arrow_right> | 9 | Lv.2 | 80/160; Reinforce + <item_gold_Small> | 20
      MaterialPlaces: <slot_plus> -> <Equipment_Normal> | <equip_whetstone> | Lv.1
tap "whetstone 2"
      WorkShopReinforce: 9 | Lv.2 | 80/160 -> 10 | Lv.3 | 120/200; 20 -> 40
      MaterialPlaces: <slot_plus> -> <Equipment_Normal> | <equip_whetstone> | Lv.1
hold whetstone
    + ItemInfoPopup: Choose
    + EquipmentInfo: Whetstone | <Icon_Tab_Weapon> | Common | Recommended hero level | Lv.1 | Material for reinforcing. Too gentle to fight with. | Gem sockets | <icon_socket> | This piece has no room for sockets.
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_whetstone> | Whetstone | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
tap Reinforce/Face
    + MessageBoxCurrency: Reinforce | Reinforce this piece? | <item_gold_Small> | 40 | OK
tap Click_OK
      WorkShopRoot: 26/60 -> 24/60
      WorkShopReinforce: - Lv.1 | Attack 8 | <arrow_right> | 10; Lv.3 + Attack 10; Reinforce - <item_gold_Small> | 40
      WorkBench: Lv.1 -> Lv.3
      MaterialPlaces: - <Equipment_Normal> | <equip_whetstone> | Lv.1 | <Equipment_Normal> | <equip_whetstone> | Lv.1; <slot_plus> + <slot_plus> | <slot_plus>
    + ItemSlot: <tile_advanced> | <gem_amber>
    + ItemSlot: <slot_plus>
      Hud_Lobby: 50,500 -> 50,460
    - 2 ItemSlot, ItemInfoPopup, EquipmentInfo, CommonNormalCard, MessageBoxCurrency
tap Tab_Sockets
      WorkShopRoot: <Room_Workshop> - (on); Gems + (on)
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.3
    - WorkShopReinforce, WorkBench, MaterialPlaces, ItemSlot
tap star_map
    + WorkshopSocketIncrease: <icon_lock> | Chance | 0% | Pieces to use up | More pieces of the same grade mean a better chance. | (off) | Add socket | <item_gold_Small> | 1,000
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | Star Map
    + MaterialPlaces: <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus> | <slot_plus>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap star_map
      WorkshopSocketIncrease: 0% -> 34%; More pieces of the same grade mean a better chance. - (off)
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
tap "star_map 2"
      WorkshopSocketIncrease: 34% -> 44%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
tap "star_map 3"
      WorkshopSocketIncrease: 44% -> 54%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
tap "star_map 4"
      WorkshopSocketIncrease: 54% -> 64%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
tap "star_map 5"
      WorkshopSocketIncrease: 64% -> 74%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
tap "star_map 6"
      WorkshopSocketIncrease: 74% -> 84%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
tap "star_map 7"
      WorkshopSocketIncrease: 84% -> 94%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
tap "star_map 8"
      WorkshopSocketIncrease: 94% -> 100%
      MaterialPlaces: <slot_plus> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
tap AddSocket/Face
    + MessageBoxCurrency: Add socket | Try to add a socket? The pieces and any gems in them are used up. | <item_gold_Small> | 1,000 | OK
tap Click_OK
      WorkShopRoot: 24/60 -> 16/60
      WorkBench: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | Star Map -> <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: 50,460 -> 49,460
    + WorkShopResultPopup: A new socket! | <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | Star Map | 1 socket | OK
    - WorkshopSocketIncrease, MaterialPlaces, 7 ItemSlot, MessageBoxCurrency
tap OnClickOk
    + MessageBoxConfirm: Information | It can't get any more sockets. | Confirm
    - WorkShopResultPopup
tap OK
    - MessageBoxConfirm
tap Tab_Gems
      WorkShopRoot: Transcend + (on); Gems - (on)
tap star_map
    + WorkShopGemMounting: Highest grade | <arrow_down> | (off) | Set gem | <item_gold_Small> | 200
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1 | Star Map
    + GemRow: Empty socket
    + GemRow: <tile_advanced> | <gem_amber> | Amber | +8% damage vs Mushroom
    + GemRow: <tile_advanced> | <gem_amber> | Amber | +8% damage vs Mushroom
    + GemRow: <tile_advanced> | <gem_amber> | Amber | +8% damage vs Mushroom
    + GemRow: <tile_advanced> | <gem_amber> | Amber | +8% damage vs Mushroom
    + ItemSlot: <slot_plus>
    - ItemSlot
tap "Gem amber_1"
      WorkShopGemMounting: <arrow_down> - (off)
tap Work/Face
    + MessageBoxCurrency: Set gem | Set this gem? | <item_gold_Small> | 200 | OK
tap Click_OK
    ! Gem set.
      WorkShopGemMounting: <arrow_down> + (off)
      Hud_Lobby: 49,460 -> 49,260
    - GemRow, MessageBoxCurrency
tap Tab_Recycle
      WorkShopRoot: Transcend - (on); Sockets + (on)
    + WorkshopRecycle: Choose gear and gems that you no longer need. Taken apart, they give material. | <arrow_right> | <item_scrap> | <item_polish> | <item_ember>
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    - WorkShopGemMounting, WorkBench, 4 GemRow, ItemSlot
tap star_map
    + MessageBoxConfirm: Information | You've put work into this piece. Use it up anyway? | Cancel | Confirm
tap OK
      WorkshopRecycle: Choose gear and gems that you no longer need. Taken apart, they give material. | <arrow_right> | <item_scrap> | <item_polish> | <item_ember> -> Clear | Take apart
    + ItemSlot: <Equipment_Advanced> | <equip_star_map> | <Icon_Tab_BookMark> | Lv.1
    - MessageBoxConfirm
tap OnClickRecycleOnBtn
    + MessageBoxConfirm: Information | Take apart everything you chose? | Cancel | Confirm
tap OK
      WorkShopRoot: 16/60 -> 15/60
      WorkshopRecycle: Clear | Take apart -> Choose gear and gems that you no longer need. Taken apart, they give material. | <arrow_right> | <item_scrap> | <item_polish> | <item_ember>
      ItemSlot: 60 -> 64
    + ItemSlot: <slot_plus>
    + CommonRewardPopup: For you! | <item_scrap> | 4 | Scrap | OK
    - 2 ItemSlot, MessageBoxConfirm
tap OK
    - CommonRewardPopup
tap Tab_Transcendence
      WorkShopRoot: Reinforce + (on); Sockets - (on)
    + WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.3 | <better>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better>
    - WorkshopRecycle, 3 ItemSlot
tap lamp_pole
    + WorkShopTranscendence: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | <arrow_right> | Attack | 10 | <arrow_right> | 13 | Uses up a second piece of the same kind, even if it fails. The first one is safe. | (off) | Transcend
      WorkBench: <slot_plus> | Choose the piece to work on from your bag. | <arrow_right> -> <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.3 | Lamp Pole
    + StarRow: <star_off> | <star_off> | <star_off> | <star_off> | <star_off>
    + StarRow: <star_off> | <star> | <star_off> | <star_off> | <star_off> | <star_off>
    + ItemSlot: <slot_plus>
    - ItemSlot
tap "lamp_pole 2"
      WorkShopTranscendence: <Icon_Tab_Weapon> + Lv.1; Uses up a second piece of the same kind, even if it fails. The first one is safe. - (off)
tap Transcend
    + WorkshopTranscendenceConfirmPopup: Transcend | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.3 | Lamp Pole | <arrow_right> | Chance | 90% | Add materials for a better chance. | <icon_info> | (off) | <arrow_left> | 0 | <arrow_right> | Max | You have | 60 | Transcend
    + StarRow: <star_off> | <star_off> | <star_off> | <star_off> | <star_off>
    + StarRow: <star_off> | <star> | <star_off> | <star_off> | <star_off> | <star_off>
tap WorkshopTranscendenceConfirmPopup.OnClickRight
      WorkshopTranscendenceConfirmPopup: 90% + +2%; <icon_info> - (off); 0 -> 1; Transcend + <item_polish_Small> | 1
tap Try
      WorkShopRoot: 15/60 -> 14/60
      WorkShopTranscendence: <Icon_Tab_Weapon> - Lv.1; Attack - 10 | <arrow_right>; 13 + <arrow_right> | 15; Uses up a second piece of the same kind, even if it fails. The first one is safe. + (off)
      WorkBench: <Icon_Tab_Weapon> + +1; Lv.3 + <star>
    + StarRow: <star_off> | <star> | <star_off> | <star> | <star_off> | <star_off> | <star_off>
      ItemSlot: 60 -> 59
    + ItemSlot: <slot_plus>
    + WorkShopResultPopup: One step higher! | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | +1 | Lv.3 | <star> | Lamp Pole | Attack +3 | OK
    - 2 StarRow, ItemSlot, WorkshopTranscendenceConfirmPopup
sleep 1
key Escape
    - WorkShopResultPopup, StarRow
tap Hud_Lobby.OnClickBack
      Lobby_Root: <prop_event> - <diamond>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <icon_arena> | Arena | Join a league
    + LobbyRoom: <signpost> | Adventure
      LobbyRoom: Crafting - <diamond>
      Hud_Lobby: Workshop -> 14 | Lampling1 | <bar 0.22> | 203 | /908; 100 + <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - WorkShopRoot, WorkShopTranscendence, WorkBench, 2 StarRow, OwnedList, 24 ItemSlot
tap Room_Craft
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Crafting + <diamond>
    + CraftRoot: <Room_Kitchen> | <item_polish> | 1 | Polish x1 | Left: 10 | Resets daily | (off) | <minus> | 1 | Max | Craft
    + CraftGroupSlot: Materials | <check>
    + CraftGroupSlot: Equipment
    + CraftGroupSlot: Gems | <check>
    + CraftGroupSlot: Fine gems | <check>
    + CraftGroupSlot: Finest gems
    + CraftItemSlot: <item_polish> | 1 | Polish x1 | <item_scrap> | 4 | <item_gold> | 100 | <check>
    + CraftItemSlot: <item_ember> | 1 | Ember x1 | <item_polish> | 3 | <item_recipe_page> | 1
    + CraftItemSlot: <Equipment_Normal> | <equip_whetstone> | 1 | Whetstone x1 | <item_scrap> | 3 | <check>
    + CraftMaterialSlot: <item_scrap> | Scrap | 64 / 4
    + CraftMaterialSlot: <item_gold> | Gold | 49,260 / 100
      Hud_Lobby: 14 | Lampling1 | <bar 0.22> | 203 | /908 -> Crafting; 100 - <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.00> | <tile_hero> | <prop_gift>
    - 7 LobbyRoom, CharacterThumbnail
tap craft_whetstone/Product
      CraftRoot: <item_polish> -> <Equipment_Normal> | <equip_whetstone>; Polish x1 | Left: 10 | Resets daily -> Whetstone x1
      CraftMaterialSlot: 64 / 4 -> 64 / 3
    - CraftMaterialSlot
tap OnClick_IncreaseCraftCount
      CraftRoot: Whetstone x1 - (off); 1 -> 2
      CraftMaterialSlot: 64 / 3 -> 64 / 6
tap OnClickCraft
      LobbyRoom: Crafting - <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + CraftResultPopup: Done! | <Equipment_Normal> | <equip_whetstone> | x 2 | Whetstone, still warm. | OK
tap OK
      CraftRoot: Whetstone x1 + (off); 2 -> 1
      CraftMaterialSlot: 64 / 6 -> 58 / 3
    - CraftResultPopup
