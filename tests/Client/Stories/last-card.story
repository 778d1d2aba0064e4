# A card that may throw others away is the last of the hand: there is nobody to choose, and it is played at once.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 1, "Value": "capling,capling,capling"}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 1}
server POST battle/give-turn {}
server POST cheat/add-mana {"Mana": 4}
server POST cheat/add-card-draw {"skillcardID": "sort_the_wicks"}
wait Ingame_Root
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 7 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + PlayerInfo: 25/25 | <intent_defence> | <방어>
    + CanvasVX: Raises its Shield.
    + PlayerInfo: 26/26 | <intent_defence> | <방어>
    + PlayerInfo: 26/26 | <intent_defence> | <방어>
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <sort_the_wicks> | Sort the Wicks | Discard up to 1. Draw 2. Gain 3 Shield. Vanish. | <gem_normal> | <orb_mana> | 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 0 | Stage 1 | The First Lamp | <icon_refresh> | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
drag "Lamp Poke" enemyPivot1/Battle_MonsterInfo
      Ingame_Root: 0 -> 1; 7 -> 6
      PlayerInfo: 25/25 -> <bar 0.68> | <bar 0.68> | 17/25
    - CardFace, SkillCardInfo
drag "Lamp Poke" enemyPivot1/Battle_MonsterInfo
      Ingame_Root: 1 -> 2; 6 -> 5
      PlayerInfo: <bar 0.68> | <bar 0.68> | 17/25 -> <bar 0.36> | <bar 0.36> | 9/25
    - CardFace, SkillCardInfo
drag "Dazzle" enemyPivot1/Battle_MonsterInfo
      Ingame_Root: 2 -> 3; 5 -> 4
      PlayerInfo: <bar 0.36> | <bar 0.36> | 9/25 -> <bar 0.12> | <bar 0.12> | 3/25
    + IcoBuff: <buff_on_target> | 1
    - CardFace, SkillCardInfo
drag "Quick Pack" enemyPivot1/Battle_MonsterInfo
      Ingame_Root: 5 -> 3; 0 -> 1
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_defence> | <hood_up> | Hood Up | Gain 7 Shield.; 0 -> 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
drag "Hood Up" enemyPivot1/Battle_MonsterInfo
      Ingame_Root: 3 -> 4; 4 -> 3
      PlayerInfo: 75/75 + <shield> | 7
    - SkillCardInfo, CardFace
drag "Hood Up" enemyPivot1/Battle_MonsterInfo
      Ingame_Root: 4 -> 5; 3 -> 2
      PlayerInfo: 7 -> 14
    - SkillCardInfo, CardFace
drag "Hood Up" enemyPivot1/Battle_MonsterInfo
      Ingame_Root: 5 -> 6; 2 -> 1
      PlayerInfo: 14 -> 21
    - SkillCardInfo, CardFace
drag "Sort the Wicks" enemyPivot1/Battle_MonsterInfo
      Ingame_Root: 3 -> 1; 1 -> 2
      PlayerInfo: 21 -> 24
      CardFace: <card_utility> | <sort_the_wicks> | Sort the Wicks | Discard up to 1. Draw 2. Gain 3 Shield. Vanish. -> <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage.; 0 -> 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
