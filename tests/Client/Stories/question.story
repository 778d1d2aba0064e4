# What stands behind a question mark can be exchanged for badges, twice on one road; later it cannot.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 2}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 2, "StageID": 5}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 3}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 1, "Value": "wisp"}
server POST ingame/battle-start {"ChapterID": 3, "StageID": 1}
server POST cheat/clear-stage {}
server POST ingame/clear-stage-ingame {}
server POST outgame/move-chapter {}
server POST cheat/change-stage {"StageType": 1, "Value": "wisp"}
server POST ingame/battle-start {"ChapterID": 3, "StageID": 2}
server POST cheat/clear-stage {}
server POST ingame/clear-stage-ingame {}
server POST outgame/move-chapter {}
wait ChapterView
    + ChapterView: <Chapter_Forest_Elite_L> | <Chapter_Forest_Elite_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <DrumBeetle_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 3 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_EliteBattle> | <Icon_Stage_Question> | ? | Stage 4
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | <Icon_Stage_Question> | ? | Stage 5
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 6
    + SingleModeStageItem: <lamp_dark> | <GrandUsher_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 7
    + AlertBoss: <medallion> | <GrandUsher_Lv03_Thumbnail> | <arrow_right>
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Drum Beetle | <icon_refresh> | 2/2 | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 6 | Stage 3 | Whispering Woods | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_cheese_wedge>
tap ChapterView.OnClickAgain
    + CommonConsumeBadgePopup: Spend badges | Pay badges for a different stage here? | <prop_badge> | -20 | Cancel | (off) | OK
tap OK
    ! Not enough badges.
    - CommonConsumeBadgePopup
server POST cheat/add-badge {"AddValue": 34}
restart
      Hud_Battle: 6 -> 40
tap ChapterView.OnClickAgain
    + CommonConsumeBadgePopup: Spend badges | Pay badges for a different stage here? | <prop_badge> | -20 | Cancel | OK
tap OK
      SingleModeStageItem: <DrumBeetle_Lv01> -> <CaplingMajor_Lv02>; <Icon_Stage_GeneralBattle> | Battle -> <Icon_Stage_EliteBattle> | Elite
      StageCard: <Icon_Stage_GeneralBattle> | Battle | Drum Beetle -> <Icon_Stage_EliteBattle> | Elite | Capling Major; 2/2 -> 1/2; 13 -> 26; 1 + <tile_secondary> | <prop_snack>
      Hud_Battle: 40 -> 20
    - CommonConsumeBadgePopup
tap ChapterView.OnClickAgain
    + CommonConsumeBadgePopup: Spend badges | Pay badges for a different stage here? | <prop_badge> | -20 | Cancel | OK
tap OK
      SingleModeStageItem: <CaplingMajor_Lv02> -> <DrumBeetle_Lv01>; <Icon_Stage_EliteBattle> | Elite -> <Icon_Stage_GeneralBattle> | Battle
      StageCard: <Icon_Stage_EliteBattle> | Elite | Capling Major -> <Icon_Stage_GeneralBattle> | Battle | Drum Beetle | (off); 1/2 -> 0/2; 26 -> 13; 1 - <tile_secondary> | <prop_snack>
      Hud_Battle: 20 -> 0
    - CommonConsumeBadgePopup
tap ChapterView.OnClickAgain
    ! No more changes on this road.
tap ChapterView.OnClickEnter
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + PlayerInfo: 23/23 | <intent_blessing> | <응원>
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
      Hud_Battle: Whispering Woods + <icon_refresh>
    - ChapterView, Road, 7 SingleModeStageItem, AlertBoss, StageCard
