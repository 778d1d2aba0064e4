# Another stage is drawn behind the question mark while the hero still walks there.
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
server POST cheat/add-badge {"AddValue": 134}
server POST cheat/change-stage {"StageType": 1, "Value": "wisp"}
server POST ingame/battle-start {"ChapterID": 3, "StageID": 1}
server POST cheat/clear-stage {}
server POST ingame/clear-stage-ingame {}
server POST outgame/move-chapter {}
server POST cheat/change-stage {"StageType": 1, "Value": "wisp"}
server POST ingame/battle-start {"ChapterID": 3, "StageID": 2}
server POST battle/give-turn {}
server POST cheat/add-hp {"Index": 2, "Hp": 1}
wait Ingame_Root
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + PlayerInfo: <bar 0.07> | <bar 0.07> | 1/14 | <intent_attack> | <일반공격-약> | 5
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 137 | Stage 2 | Whispering Woods | <icon_refresh> | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_cheese_wedge>
drag "Lamp Poke" Battle_MonsterInfo
      Ingame_Root: <fade_up> - <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + RewardCardPopup: Choose a new card | <prop_badge> | +13 | Skip (2/3 left) | <prop_badge> | -10
    + CardFace: <card_defence> | <night_watch> | Night Watch | Gain 15 Shield now and 7 next turn. | <gem_normal> | <orb_mana> | 2 | Defence | Pim
    + CardFace: <card_utility> | <top_up_the_oil> | Top Up the Oil | Gain 2 mana. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
      Hud_Battle: 137 -> 150
    - PlayerInfo, CardDownButton, 5 SkillCardInfo, 5 CardFace
tap RewardCardPopup.OnClickBack
  wait ChapterView
  tap ChapterView.OnClickAgain
  tap OK
    + ChapterView: <Chapter_Forest_Elite_L> | <Chapter_Forest_Elite_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <CaplingMajor_Lv02> | <medallion> | <medallion_gold> | <Icon_Stage_EliteBattle> | Elite | Stage 3 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_EliteBattle> | <Icon_Stage_Question> | ? | Stage 4
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | <Icon_Stage_Question> | ? | Stage 5
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 6
    + SingleModeStageItem: <lamp_dark> | <GrandUsher_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 7
    + AlertBoss: <medallion> | <GrandUsher_Lv03_Thumbnail> | <arrow_right>
    + StageCard: <tile_secondary> | <Icon_Stage_EliteBattle> | Elite | Capling Major | <icon_refresh> | 1/2 | <tile_legend> | <prop_badge> | 26 | <Icon_CardDeck> | 1 | <tile_secondary> | <prop_snack> | Enter
      Hud_Battle: 150 | Stage 2 -> 120 | Stage 3; Whispering Woods - <icon_refresh>
    - Ingame_Root, PlayerInfo, RewardCardPopup, 3 CardFace
