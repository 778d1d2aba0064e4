# A run is won while nobody looks, the next one is given up after midnight: the hall shows the new day at once.
server POST attendance/reward-attendance {}
wait Lobby_Root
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
    + Hud_Lobby: 1 | Lampling1 | <bar 0.00> | 0 | /63 | <prop_stamina> | 60 | /60 | <prop_coin> | 800 | <prop_diamond> | 100 | <icon_mail> | <mark> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
restart
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | Daily | <prop_calendar> | <diamond> | <icon_help>
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
      GuideMissionLobbyItem: 0/1 | Go -> 1/1 | Take
    + Hud_Lobby: 2 | Lampling1 | <bar 0.08> | 7 | /92 | <prop_stamina> | 60 | /60 | <prop_coin> | 1,100 | <prop_diamond> | 120 | <icon_mail> | <mark> | <icon_list> | <diamond>
    + DungeonClearPopup: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | Through the night! | The First Lamp | Dusk | <icon_camera> | <prop_diamond> | +50 | Claim | Bonus
    + RunScore: Your run | Total | New record | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | <item_user_exp> | 70
    + ScoreLine: Stages passed | 3 | +30
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: HP left | 75 | +75
    + ScoreLine: Badges left | 26 | +26
    + TextLerpValue: 191
    - Lobby_Root, LobbyRoom, Hud_Lobby
wait DungeonClearPopup
tap DungeonClearPopup.OnClickExitDungeon
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | <item_gold> | 100 | A short video opens it. | Leave it | <icon_ad> | Open
tap BattleClearADBonusRewardPopup.OnClickClose
      Lobby_Root: PLAY - Daily | <prop_calendar> | <diamond>
      LobbyRoom: <room_equipment> + <curtain_equipment> | <curtain_equipment> | <icon_lock> | Lv.2
    + LobbyPlayerLevelUpPopup: Level up! | <medallion> | 1 | <arrow_right> | <medallion_gold> | 2 | <room_equipment> | <curtain_equipment> | <curtain_equipment> | The equipment room is open! | Go | OK
    - DungeonClearPopup, RunScore, 4 ScoreLine, TextLerpValue, BattleClearADBonusRewardPopup
wait LobbyPlayerLevelUpPopup
tap LobbyPlayerLevelUpPopup.Close
  gone LobbyPlayerLevelUpPopup
  tap OnClickRoom(4)
      Lobby_Root: PLAY + Daily | <prop_calendar> | <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Bag | 5/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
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
      Hud_Lobby: 2 | Lampling1 | <bar 0.08> | 7 | /92 -> Equipment; <icon_mail> | <mark> | <icon_list> | <diamond> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail, LobbyPlayerLevelUpPopup
tap Hud_Lobby.OnClickHome
    + LobbyRoom: <room_character> | <curtain_character> | <curtain_character> | <icon_lock> | Lv.3 | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <curtain_workshop> | <curtain_workshop> | <icon_lock> | Lv.4 | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <curtain_library> | <curtain_library> | <icon_lock> | Lv.3 | <icon_library> | Library
    + LobbyRoom: <room_shop> | <curtain_shop> | <curtain_shop> | <icon_lock> | Lv.3 | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      Hud_Lobby: Equipment -> 2 | Lampling1 | <bar 0.08> | 7 | /92; <icon_share> | +50 -> <icon_mail> | <mark> | <icon_list> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
server POST outgame/singleplay-start {"ChapterID": 2}
server POST ingame/start-point-buff {}
server POST ingame/battle-start {"ChapterID": 2, "StageID": 1}
server POST cheat/clear-stage {}
restart
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up>
    + PlayerInfo: 75/75
    + RewardCardPopup: Choose a new card | <prop_badge> | +13 | Skip (3/3 left) | <prop_badge> | -10
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_attack> | <draught> | Draught | An enemy loses 15 HP, shield or not. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_utility> | <big_flash> | Big Flash | Apply 3 Dazzled to every enemy. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 63 | Stage 1 | The Kitchen That Followed | <icon_refresh> | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <tile_rare> | <snack_honey_jar>
    - Lobby_Root, 9 LobbyRoom, GuideMissionLobbyItem, Hud_Lobby, CharacterThumbnail
wait RewardCardPopup
server POST /server/clock {"add": "12:00:30"}
tap Hud_Battle.OnClickOption
    + CommonOptionPopup: Options | Music | <toggle_on> | Sounds | <toggle_on> | Equipment | Language | Give up | Continue | User ID: 1 | <icon_copy>
tap CommonOptionPopup.OnClickGiveUp
    + MessageBoxConfirm: Information | End this run? Giving up pays little, and nothing if you've hardly begun. | Cancel | Confirm
tap OK
    + GameOverPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | Enough for tonight | The Kitchen That Followed | Dusk | OK
    + RunScore: Your run | Total | Empty-handed this time. But there is always another night.
    + ScoreLine: Snacks | 1 | +5
    + TextLerpValue: 5
    - RewardCardPopup, 3 CardFace, CommonOptionPopup, MessageBoxConfirm, Hud_Battle, InstanceBuffItem_Hud
sleep 4
tap GameOverPopup.OnClickBack
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | Daily | <prop_calendar> | <mark> | <icon_help>
    + LobbyRoom: <room_character> | <curtain_character> | <curtain_character> | <icon_lock> | Lv.3 | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <curtain_workshop> | <curtain_workshop> | <icon_lock> | Lv.4 | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <curtain_library> | <curtain_library> | <icon_lock> | Lv.3 | <icon_library> | Library
    + LobbyRoom: <room_shop> | <curtain_shop> | <curtain_shop> | <icon_lock> | Lv.3 | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | Take
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift | <icon_lock> | Lv.5
    + Hud_Lobby: 2 | Lampling1 | <bar 0.08> | 7 | /92 | <prop_stamina> | 60 | /60 | <prop_coin> | 1,100 | <prop_diamond> | 120 | <icon_mail> | <diamond> | <icon_list> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - Ingame_Root, PlayerInfo, GameOverPopup, RunScore, ScoreLine, TextLerpValue
