# A battle is begun anew for gems, and no third time; options, gear, languages and the whole road over a fight.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 500}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 25}}
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 2}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 2}
wait ChapterView
    + ChapterView: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <CaplingMajor_Lv02> | <medallion> | <medallion_gold> | <Icon_Stage_EliteBattle> | Elite | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <truck> | <medallion> | <Icon_Stage_SnackTruck> | Food truck | Stage 3
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
    + StageCard: <tile_secondary> | <Icon_Stage_EliteBattle> | Elite | Capling Major | <tile_legend> | <prop_badge> | 26 | <Icon_CardDeck> | 1 | <tile_secondary> | <prop_snack> | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 50 | Stage 1 | The Kitchen That Followed | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <tile_rare> | <snack_honey_jar>
tap ChapterView.OnClickEnter
    + Ingame_Root: <Chapter_Forest_Elite_L> | <Chapter_Forest_Elite_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + IcoBuff: <buff_camp_cooking_pot> | 3
    + PlayerInfo: 48/48 | <intent_curse> | <소집>
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
      Hud_Battle: The Kitchen That Followed + <icon_refresh>
    - ChapterView, Road, 5 SingleModeStageItem, StageCard
server POST cheat/add-card-draw {"skillcardID": "lucky_find"}
restart
    + CardFace: <card_utility> | <lucky_find> | Lucky Find | Gain 8 badges. Vanish. | <gem_advanced> | <orb_mana> | 0 | <Icon_Tab_Accessory>
    + SkillCardInfo: <card_glow>
drag "Lucky Find" Battle_MonsterInfo
      Ingame_Root: 0 -> 1
    + CanvasVX: Calls for help.
      Hud_Battle: 50 -> 58
    - CardFace, SkillCardInfo
tap OnClickTurnEnd
      Ingame_Root: 5 -> 0; 0 -> 5; Turn 1 -> Turn 2
      IcoBuff: 3 -> 2
    + PlayerInfo: 20/20 | <intent_attack> | <일반공격-약> | 6
      PlayerInfo: <intent_curse> | <소집> -> <intent_attack> | <일반공격-약> | 10
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage.; 0 -> 1
      CardFace: <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. -> <lamp_poke> | Lamp Poke | Deal 8 damage.
    - CanvasVX
tap Hud_Battle.OnClickAdRestart
    + IngameAdConfirmPopup: Start over | <tile_legend> | <icon_refresh> | This battle begins again from its first turn. | Left on this road: 1 | You have 145 diamonds. | <item_diamond_Small> | 30 | <icon_ad> | For free
tap "30"
      Ingame_Root: 0 -> 5; 5 -> 0; 1 -> 0; Turn 2 -> Turn 1
      IcoBuff: 2 -> 3
      PlayerInfo: 20/20 | <intent_attack> | <일반공격-약> | 6 -> 48/48 | <intent_curse> | <소집>
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. -> <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish.; 1 -> 0
      CardFace: <lamp_poke> | Lamp Poke | Deal 8 damage. -> <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled.
      Hud_Battle: 58 -> 50
    - PlayerInfo, IngameAdConfirmPopup
tap Hud_Battle.OnClickAdRestart
    + IngameAdConfirmPopup: Start over | <tile_legend> | <icon_refresh> | This battle begins again from its first turn. | Left on this road: 0 | You have 115 diamonds. | (off) | <item_diamond_Small> | 30 | (off) | <icon_ad> | For free
key Escape
    - IngameAdConfirmPopup
tap Hud_Battle.OnClickOption
    + CommonOptionPopup: Options | Music | <toggle_on> | Sounds | <toggle_on> | Equipment | Language | Give up | Continue | User ID: 1 | <icon_copy>
tap OnClickInven
    + InventoryPopup: Stats | Pim | <icon_health> | 75 | <icon_attack> | Attack | 12 | <icon_defence> | Defence | 9 | <icon_health> | Health | 10 | <icon_luck> | Luck | 11 | <icon_help> | <icon_info> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
key Escape
    - InventoryPopup, CharacterThumbnail, CommonNormalCard, 2 EquipmentSlot
tap OnClickBGM
      CommonOptionPopup: <toggle_on> -> <toggle_off>
tap OnClickFX
      CommonOptionPopup: <toggle_on> -> <toggle_off>
tap OnClickLanguage
    + CommonLanguagePopup: Language
    + LobbyLanguageElement: 한국어
    + LobbyLanguageElement: English | <check>
    + LobbyLanguageElement: 日本語
    + LobbyLanguageElement: 简化
    + LobbyLanguageElement: 傳統的
    + LobbyLanguageElement: Deutsch
    + LobbyLanguageElement: français
key Escape
    - CommonLanguagePopup, 7 LobbyLanguageElement
tap OnClickUserIdCopy
    ! ID copied.
key Escape
    - CommonOptionPopup
tap Hud_Battle.OnClickChapterView
    + ChapterInfoPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | The Kitchen That Followed | About this place
    + MultiModeStageItem: <medallion> | <medallion_gold> | <pointer> | <Icon_Stage_EliteBattle> | Stage 1
    + MultiModeStageItem: <medallion> | <Icon_Stage_GeneralBattle> | Stage 2
    + MultiModeStageItem: <medallion> | <Icon_Stage_SnackTruck> | Stage 3
    + MultiModeStageItem: <medallion> | <Icon_Stage_Shelter> | Stage 4
    + MultiModeStageItem: <medallion> | <Icon_Stage_Boss> | Stage 5
key Escape
    - ChapterInfoPopup, 5 MultiModeStageItem
