# The boss is read before he is fought; a hero with one card that matters plays it, and the run is won with its spoils.
server POST cheat/cheat-tuto-reset {}
server POST cheat/cheat-clear-tutorial {"clearTutorial": "1,2,3,4,5,6,7,9,12,13,14,15,21,23,30,31,25,22"}
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/direct-boss {}
wait ChapterView
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Porter_Lv03> | <medallion> | <medallion_gold> | <Icon_Stage_Boss> | Boss | Stage 3 | <pointer>
    + StageCard: <tile_secondary> | <Icon_Stage_Boss> | Boss | The Porter | <tile_legend> | <prop_trophy> | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 0 | Stage 3 | The First Lamp | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
tap ChapterView.OnClickEnter
    + Ingame_Root: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + PlayerInfo: 54/54 | <intent_attack> | <일반공격-약> | 5
    + IcoBuff: <buff_turtle_shell> | 2
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
      Hud_Battle: The First Lamp + <icon_refresh>
    + TutorialSpot: light on Ingame_Root/Battle_MonsterInfo
    + TutorialSpeech: The boss! Tap him before you fight: he has a habit or two.
    - ChapterView, Road, 3 SingleModeStageItem, StageCard
tap Tutorial_29_Boss_Start.OnClickClose
    + Battle_Buff_Popup: The Porter | Mushroom | <일반공격-약> | Deals 5 damage. | (on) | Helpful 1 | Harmful 0
    + Buff_Debuff_List: <buff_turtle_shell> | Thick Shell | Amount 2 | Gains 2 Shield when an attack takes HP.
    - TutorialSpot, TutorialSpeech
key Escape
    - Battle_Buff_Popup, Buff_Debuff_List
server POST cheat/add-hp {"Index": 2, "Hp": 1}
restart
    + PlayerInfo: <bar 0.02> | <bar 0.02> | 1/54 | <intent_attack> | <일반공격-약> | 5
    - PlayerInfo
drag "Lamp Poke" Battle_MonsterInfo
      Ingame_Root: <fade_up> - <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + DungeonClearPopup: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | Through the night! | The First Lamp | Dusk | <icon_camera> | <prop_diamond> | +50 | Claim | Bonus
    + RunScore: Your run | Total | New record | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | <item_user_exp> | 70
    + ScoreLine: Stages passed | 3 | +30
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: Biggest hit | 8 | +8
    + ScoreLine: Snacks | 1 | +5
    + ScoreLine: HP left | 75 | +75
    + ScoreLine: Badges left | 26 | +26
    + TextLerpValue: 204
    - PlayerInfo, IcoBuff, CardDownButton, 5 SkillCardInfo, 5 CardFace, Hud_Battle, InstanceBuffItem_Hud
tap DungeonClearPopup.OnClickExitDungeon
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | <item_gold> | 100 | A short video opens it. | Leave it | <icon_ad> | Open
tap BattleClearADBonusRewardPopup.OnClickClose
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <icon_help>
    + LobbyRoom: <room_character> | <curtain_character> | <curtain_character> | <icon_lock> | Lv.3 | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <curtain_equipment> | <curtain_equipment> | <icon_lock> | Lv.2 | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <curtain_workshop> | <curtain_workshop> | <icon_lock> | Lv.4 | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <curtain_library> | <curtain_library> | <icon_lock> | Lv.3 | <icon_library> | Library
    + LobbyRoom: <room_shop> | <curtain_shop> | <curtain_shop> | <icon_lock> | Lv.3 | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | Take
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift | <icon_lock> | Lv.5
    + Hud_Lobby: 2 | Lampling1 | <bar 0.08> | 7 | /92 | <prop_stamina> | 60 | /60 | <prop_coin> | 800 | <prop_diamond> | 120 | <icon_mail> | <mark> | <icon_list> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + LobbyPlayerLevelUpPopup: Level up! | <medallion> | 1 | <arrow_right> | <medallion_gold> | 2 | <room_equipment> | <curtain_equipment> | <curtain_equipment> | The equipment room is open! | Go | OK
    - Ingame_Root, PlayerInfo, DungeonClearPopup, RunScore, 6 ScoreLine, TextLerpValue, BattleClearADBonusRewardPopup
tap LobbyPlayerLevelUpPopup.BtnAction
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
      Lobby_Root: PLAY + Daily | <prop_calendar> | <mark>
    + LobbyRoom: <room_character> | <curtain_character> | <curtain_character> | <icon_lock> | Lv.3 | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <curtain_workshop> | <curtain_workshop> | <icon_lock> | Lv.4 | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <curtain_library> | <curtain_library> | <icon_lock> | Lv.3 | <icon_library> | Library
    + LobbyRoom: <room_shop> | <curtain_shop> | <curtain_shop> | <icon_lock> | Lv.3 | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
      Hud_Lobby: Equipment -> 2 | Lampling1 | <bar 0.08> | 7 | /92; <icon_share> | +50 -> <icon_mail> | <diamond> | <icon_list> | <diamond>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    - EquipmentRoot, CommonNormalCard, 2 EquipmentSlot, OwnedList, 24 ItemSlot
tap PLAY
    + SingleMode_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | The Kitchen That Followed | First came the smell, then the wheels, then Marla. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <TeaTrolley_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 500 | <item_diamond> | 30 | <Equipment_Advanced> | <equip_rain_cape> | <Icon_Tab_Armor> | <snack_doughnut> | Later victories | <item_gold> | 50 | Set out | <prop_stamina> | 0
      Hud_Lobby: 2 | Lampling1 | <bar 0.08> | 7 | /92 -> Adventure; 120 - <icon_mail> | <diamond> | <icon_list> | <diamond>
    - 7 LobbyRoom, CharacterThumbnail
