# Two monsters in one fight: one is dizzy and one is thorny, an ache eases from turn to turn, and in the end it is the ache that wins.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 1, "Value": "wisp,capling"}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 1}
server POST battle/give-turn {}
server POST cheat/cheat-buff {"Index": 0, "buffId": 52, "turnCount": 3, "additionalValue": "0"}
server POST cheat/cheat-buff {"Index": 0, "buffId": 21, "turnCount": 2, "additionalValue": "0"}
server POST cheat/cheat-buff {"Index": 1, "buffId": 18, "turnCount": 1, "additionalValue": "0"}
server POST cheat/cheat-buff {"Index": 2, "buffId": 3, "turnCount": 2, "additionalValue": "0"}
server POST cheat/cheat-buff {"Index": 2, "buffId": 10, "turnCount": 2, "additionalValue": "0"}
wait Ingame_Root
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + IcoBuff: <buff_camp_cooking_pot> | 2
    + IcoBuff: <buff_stomach> | 3
    + PlayerInfo: 19/19 | <intent_curse> | <기절>
    + IcoBuff: <buff_star_swirl> | 1
    + CanvasVX: Too dizzy to do anything.
    + PlayerInfo: 26/26 | <intent_defence> | <방어>
    + IcoBuff: <buff_sleepy> | 2
    + IcoBuff: <buff_cactus> | 2
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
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
tap enemyPivot1/Battle_MonsterInfo
    + Battle_Buff_Popup: Stray Wisp | Wisp | <기절> | Too dizzy to do anything. | Helpful 0 | (on) | Harmful 1
    + Buff_Debuff_List: <buff_star_swirl> | Dizzy | 1 turn | Sits this turn out.
    - CanvasVX
key Escape
    + CanvasVX: Too dizzy to do anything.
    - Battle_Buff_Popup, Buff_Debuff_List
tap OnClickTurnEnd
      Ingame_Root: 5 -> 0; 0 -> 5; Turn 1 -> Turn 2
      PlayerInfo: 75/75 -> <bar 0.96> | <bar 0.96> | 72/75
      IcoBuff: 2 -> 1
      IcoBuff: 3 -> 2
      PlayerInfo: <intent_curse> | <기절> -> <intent_ailment> | <디버프>
      PlayerInfo: <intent_defence> | <방어> -> <shield> | 5 | <intent_attack> | <일반공격-약> | 5
      IcoBuff: 2 -> 1
      CardFace: <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. -> <lamp_poke> | Lamp Poke | Deal 8 damage.
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage.; 0 -> 1
      Hud_Battle: 75/75 -> 72/75
    - IcoBuff, CanvasVX
tap OnClickTurnEnd
      Ingame_Root: 0 -> 5; 5 -> 0; Turn 2 -> Turn 3
      PlayerInfo: <bar 0.96> | <bar 0.96> | 72/75 -> <bar 0.85> | <bar 0.85> | 64/75
      IcoBuff: 2 -> 1
      IcoBuff: <buff_camp_cooking_pot> -> <buff_on_target>
      PlayerInfo: <intent_ailment> | <디버프> -> <intent_attack> | <일반공격-약> | 10
      PlayerInfo: 26/26 - <shield> | 5; 5 -> 6 | <방어>
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. -> <card_defence> | <hood_up> | Hood Up | Gain 7 Shield.
      Hud_Battle: 72/75 -> 64/75
    - IcoBuff
drag "Lamp Poke" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 0 -> 1; 3 -> 2
      PlayerInfo: <bar 0.85> | <bar 0.85> | 64/75 -> <bar 0.83> | <bar 0.83> | 62/75
      PlayerInfo: 26/26 -> <bar 0.69> | <bar 0.69> | 18/26
    + CanvasVX: Deals 6 damage. Raises its Shield.
      Hud_Battle: 64/75 -> 62/75
    - SkillCardInfo, CardFace
tap OnClickTurnEnd
      Ingame_Root: 5 -> 0; 1 -> 5; 2 -> 3; Turn 3 -> Turn 4
      PlayerInfo: <bar 0.83> | <bar 0.83> | 62/75 -> <bar 0.60> | <bar 0.60> | 45/75
      PlayerInfo: <intent_attack> | <일반공격-약> | 10 -> <intent_ailment> | <디버프>
      PlayerInfo: 18/26 + <shield> | 4; 6 - <방어>
      CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. -> <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled.
      CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. -> <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish.; 1 -> 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
      Hud_Battle: 62/75 -> 45/75
    - 2 IcoBuff, CanvasVX
server POST cheat/add-hp {"Index": 0, "Hp": 2}
server POST cheat/cheat-buff {"Index": 0, "buffId": 52, "turnCount": 9, "additionalValue": "0"}
server POST cheat/cheat-buff {"Index": 1, "buffId": 18, "turnCount": 2, "additionalValue": "0"}
server POST cheat/cheat-buff {"Index": 2, "buffId": 18, "turnCount": 2, "additionalValue": "0"}
restart
      PlayerInfo: <bar 0.60> | <bar 0.60> | 45/75 -> <bar 0.03> | <bar 0.03> | 2/75
    + IcoBuff: <buff_stomach> | 9
      PlayerInfo: <intent_ailment> | <디버프> -> <intent_curse> | <기절>
    + IcoBuff: <buff_star_swirl> | 2
    + CanvasVX: Too dizzy to do anything.
    + PlayerInfo: <bar 0.69> | <bar 0.69> | 18/26 | <shield> | 4 | <intent_curse> | <기절>
    + IcoBuff: <buff_star_swirl> | 2
      Hud_Battle: <prop_heart> | 45/75 -> <prop_heart_low> | 2/75
    - PlayerInfo
tap OnClickTurnEnd
      Ingame_Root: <fade_up> - <pile_draw> | 0 | Draw Pile | <pile_discard> | 5 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 4
      PlayerInfo: 19/19 - <intent_curse> | <기절>
      IcoBuff: 2 -> 1
      PlayerInfo: 18/26 - <shield> | 4 | <intent_curse> | <기절>
      IcoBuff: 2 -> 1
    + GameOverPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <foot_shadow> | The lamp went out | Felled by: Tummy Ache | Last blow: 9 | The First Lamp | Dusk | OK
    + RunScore: Your run | Total | Empty-handed this time. But there is always another night.
    + ScoreLine: Biggest hit | 8 | +8
    + ScoreLine: Unscathed turns | 1 | +5
    + ScoreLine: Snacks | 1 | +5
    + TextLerpValue: 18
    - PlayerInfo, IcoBuff, CanvasVX, CardDownButton, 5 SkillCardInfo, 5 CardFace, Hud_Battle, InstanceBuffItem_Hud
sleep 5
tap GameOverPopup.OnClickBack
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | A short video opens it. | Leave it | <icon_ad> | Open | Left today: 3
