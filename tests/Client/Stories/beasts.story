# Monsters with manners of their own: ink among the discards, a spell in the dusk, help that is called, one that splits and one that runs.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 1, "Value": "ink_waiter,dusk_moth,curtain_bat"}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 1}
server POST battle/give-turn {}
server POST cheat/cheat-buff {"Index": 0, "buffId": 51, "turnCount": 9, "additionalValue": "0"}
wait Ingame_Root
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + IcoBuff: <buff_star_shuriken> | 9
    + PlayerInfo: 37/37 | <intent_attack> | <연속공격-약> | 3x4
    + CanvasVX: Deals 3 damage 4 times.
    + PlayerInfo: 36/36 | <intent_attack> | <일반공격-약> | 4 | <디버프>
    + IcoBuff: <buff_broken_heart> | 3
    + PlayerInfo: 38/38 | <intent_attack> | <연속공격-약> | 4x3
    + IcoBuff: <buff_bleeding_heart> | 50
    + CardDownButton: <orb_secondary> | <arrow_down>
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
tap OnClickTurnEnd
      Ingame_Root: 5 -> 0; 0 -> 5; 3 -> 2; Turn 1 -> Turn 2
      IcoBuff: 9 -> 8
      PlayerInfo: <연속공격-약> | 3x4 -> <일반공격-약> | 9
      PlayerInfo: <intent_attack> | <연속공격-약> | 4x3 -> <intent_ailment> | <디버프> | <방어>
      CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. -> <card_defence> | <hood_up> | Hood Up | Gain 7 Shield.
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_defence> | <hood_up> | Hood Up | Gain 7 Shield.; 0 -> 1
    - CanvasVX
tap OnClickTurnEnd
      Ingame_Root: 0 -> 5; 5 -> 0; Turn 2 -> Turn 3
      IcoBuff: 8 -> 7
    + IcoBuff: <buff_sleepy> | 1
      PlayerInfo: <intent_attack> | <일반공격-약> | 9 -> <intent_curse> | <카드>
      PlayerInfo: 4 | <디버프> -> 10
      PlayerInfo: <intent_ailment> | <디버프> | <방어> -> <shield> | 5 | <intent_attack> | <연속공격-약> | 4x3
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. -> <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish.; 1 -> 0
      CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. -> <card_attack> | <lamp_poke> | Lamp Poke | Deal 6 damage.
      CardFace: Deal 8 damage. -> Deal 6 damage.
tap OnClickUsedCard
    + DeckListPopup: Discards | <Icon_CardsUsed> | <Icon_CardsUsed> | The discards are empty. | <icon_help>
key Escape
    - DeckListPopup
tap OnClickTurnEnd
      Ingame_Root: 5 -> 0; 0 -> 7; 2 -> 3; Turn 3 -> Turn 4
      IcoBuff: 7 -> 6
      PlayerInfo: <intent_curse> | <카드> -> <intent_attack> | <일반공격-약> | 9
      PlayerInfo: 10 -> 4 | <디버프>
      PlayerInfo: 38/38 - <shield> | 5
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled.; 0 -> 1
      CardFace: Deal 6 damage. -> Deal 8 damage.
      CardFace: Deal 6 damage. -> Deal 8 damage.
    - IcoBuff
server POST cheat/clear-stage {}
server POST ingame/clear-stage-ingame {}
server POST outgame/move-chapter {}
server POST cheat/change-stage {"StageType": 3, "Value": "lady_brine"}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 2}
server POST battle/give-turn {}
server POST cheat/add-mana {"Mana": 9}
server POST cheat/add-card-draw {"skillcardID": "lantern_flare"}
server POST cheat/add-card-draw {"skillcardID": "moth_dance"}
server POST cheat/add-card-draw {"skillcardID": "top_up_the_oil"}
restart
      Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> -> <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R>; 0 -> 5; 7 -> 0; 3 -> 12; Turn 4 -> Turn 1
    + PlayerInfo: 190/190 | <intent_ailment> | <디버프>
      IcoBuff: <buff_star_shuriken> | 6 -> <buff_split_arrows> | 50
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. -> <card_utility> | <top_up_the_oil> | Top Up the Oil | Gain 2 mana. Vanish.; 1 -> 0
    + CardFace: <card_attack> | <moth_dance> | Moth Dance | Deal 3 damage. Draw 1. Vanish. | <gem_normal> | <orb_mana> | 0
    + CardFace: <card_attack> | <lantern_flare> | Lantern Flare | Deal 20 damage to every enemy. | <gem_normal> | <orb_mana> | 2
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0
    + SkillCardInfo: <card_glow>
    + SkillCardInfo: <card_glow>
      Hud_Battle: 0 | Stage 1 -> 3 | Stage 2
    - 3 PlayerInfo, 2 IcoBuff
drag "Lantern Flare" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 0 -> 1; 12 -> 10
      PlayerInfo: 190/190 -> <bar 0.89> | <bar 0.89> | 170/190
    + CanvasVX: Hinders you, politely.
    - CardFace, SkillCardInfo
drag "Moth Dance" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 5 -> 4; 0 -> 1
      PlayerInfo: <bar 0.89> | <bar 0.89> | 170/190 -> <bar 0.88> | <bar 0.88> | 167/190
      CardFace: <moth_dance> | Moth Dance | Deal 3 damage. Draw 1. Vanish. -> <lamp_poke> | Lamp Poke | Deal 8 damage.; 0 -> 1
drag "Top Up the Oil" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 1 -> 2; 10 -> 12
    - CardFace, SkillCardInfo
tap OnClickTurnEnd
      Ingame_Root: 4 -> 6; 1 -> 0; 12 -> 3; Turn 1 -> Turn 2
      PlayerInfo: 75/75 -> <bar 0.93> | <bar 0.93> | 70/75
    + IcoBuff: <buff_stomach> | 4
    + IcoBuff: <buff_dripping_sword> | 2
      PlayerInfo: <intent_ailment> | <디버프> -> <intent_attack> | <일반공격-약> | 13
      CardFace: Gain 7 Shield. -> Gain 5 Shield.
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage.; 0 -> 1
      CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. -> <card_defence> | <hood_up> | Hood Up | Gain 5 Shield.
      Hud_Battle: 75/75 -> 70/75
    - CanvasVX, SkillCardInfo, CardFace
tap OnClickTurnEnd
      Ingame_Root: 6 -> 1; 0 -> 5; Turn 2 -> Turn 3
      PlayerInfo: <bar 0.93> | <bar 0.93> | 70/75 -> <bar 0.71> | <bar 0.71> | 53/75
      IcoBuff: 4 -> 3
      IcoBuff: 2 -> 1
      PlayerInfo: <일반공격-약> | 13 -> <연속공격-약> | 3x4
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. -> <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish.; 1 -> 0
      CardFace: <lamp_poke> | Lamp Poke | Deal 8 damage. -> <lantern_flare> | Lantern Flare | Deal 20 damage to every enemy.; 1 -> 2
      Hud_Battle: 70/75 -> 53/75
