# Buffs, signs and piles can be read in a fight; a card may ask for others of the hand, and the choice can be taken back.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 1, "Value": "wisp,capling"}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 1}
server POST battle/give-turn {}
server POST cheat/add-mana {"Mana": 9}
server POST cheat/add-card-draw {"skillcardID": "sort_the_wicks"}
server POST cheat/cheat-buff {"Index": 0, "buffId": 2, "turnCount": 3, "additionalValue": "3"}
server POST cheat/cheat-buff {"Index": 0, "buffId": 4, "turnCount": 2, "additionalValue": "0"}
server POST cheat/cheat-buff {"Index": 1, "buffId": 52, "turnCount": 3, "additionalValue": "4"}
server POST cheat/cheat-buff {"Index": 1, "buffId": 10, "turnCount": 2, "additionalValue": "2"}
wait Ingame_Root
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 12 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + IcoBuff: <buff_biceps> | 3
    + IcoBuff: <buff_on_target> | 2
    + PlayerInfo: 19/19 | <intent_attack> | <일반공격-약> | 7
    + IcoBuff: <buff_cactus> | 2
    + IcoBuff: <buff_stomach> | 3
    + CanvasVX: Deals 7 damage.
    + PlayerInfo: 26/26 | <intent_defence> | <방어>
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <sort_the_wicks> | Sort the Wicks | Discard up to 1. Draw 2. Gain 3 Shield. Vanish. | <gem_normal> | <orb_mana> | 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 11 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 9 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 0 | Stage 1 | The First Lamp | <icon_refresh> | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
tap PlayerInfo.OnClickPlayerInfo
    + Battle_PlayerBuff_Popup: How you feel | (on) | Helpful 1 | Harmful 1
    + Buff_Debuff_List: <buff_biceps> | Power | Amount 3 | Every hit deals 3 more damage.
    - CanvasVX
tap "Harmful 1"
      Battle_PlayerBuff_Popup: How you feel - (on); Helpful 1 + (on)
      Buff_Debuff_List: <buff_biceps> | Power | Amount 3 | Every hit deals 3 more damage. -> <buff_on_target> | Dazzled | 2 turns | Takes 50% more damage.
key Escape
    - Battle_PlayerBuff_Popup, Buff_Debuff_List
tap enemyPivot1/Battle_MonsterInfo
    + Battle_Buff_Popup: Stray Wisp | Wisp | <일반공격-약> | Deals 7 damage. | (on) | Helpful 1 | Harmful 1
    + Buff_Debuff_List: <buff_cactus> | Prickles | Amount 2 | Whoever hits it loses 2 HP.
tap "Harmful 1"
      Battle_Buff_Popup: Deals 7 damage. - (on); Helpful 1 + (on)
      Buff_Debuff_List: <buff_cactus> | Prickles | Amount 2 | Whoever hits it loses 2 HP. -> <buff_stomach> | Tummy Ache | 3 turns | Loses 3 HP at the start of its turn; then the ache eases by 1.
key Escape
    - Battle_Buff_Popup, Buff_Debuff_List
tap OnClickMana
    + PassingTip: Cards cost mana. It refills on each of your turns.
tap OnClickMana
    - PassingTip
drag "Hood Up" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 0 -> 1; 12 -> 11
      PlayerInfo: 75/75 + <shield> | 7
    + CanvasVX: Raises its Shield.
    - CardFace, SkillCardInfo
drag "Lamp Poke" enemyPivot1/Battle_MonsterInfo
      Ingame_Root: 1 -> 2; 11 -> 10
      PlayerInfo: 75/75 -> <bar 0.97> | <bar 0.97> | 73/75
      PlayerInfo: 19/19 -> <bar 0.42> | <bar 0.42> | 8/19
      CanvasVX: Raises its Shield. -> Deals 7 damage.
      Hud_Battle: 75/75 -> 73/75
    - CardFace, SkillCardInfo
drag "Quick Pack" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 5 -> 3; 0 -> 1
      CanvasVX: Deals 7 damage. -> Raises its Shield.
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_attack> | <lamp_poke> | Lamp Poke | Deal 11 damage.; 0 -> 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
tap OnClickVanishCard
    + DeckListPopup: Vanished Cards | <Icon_Delete> | <icon_help>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    - CanvasVX
key Escape
    - DeckListPopup, CardFace
drag "Sort the Wicks" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 1 + Discard up to 1 card
    + SkillCardScrollView: <arrow_right> | <card_slot> | <icon_throw> | None
    - SkillCardInfo
tap "Dazzle"
      SkillCardScrollView: None -> Discard
      CardFace: 1 + <icon_throw>
tap "Dazzle"
      SkillCardScrollView: Discard -> None
      CardFace: 1 - <icon_throw>
tap "Dazzle"
      SkillCardScrollView: None -> Discard
      CardFace: 1 + <icon_throw>
tap OnClickSelectOK
      Ingame_Root: 3 -> 1; 2 -> 3; 1 | Discard up to 1 card -> 2
      PlayerInfo: 7 -> 10
      CardFace: <card_utility> | <sort_the_wicks> | Sort the Wicks | Discard up to 1. Draw 2. Gain 3 Shield. Vanish. -> <card_attack> | <lamp_poke> | Lamp Poke | Deal 11 damage.; 0 -> 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    - SkillCardScrollView, CardFace
tap OnClickDeckCard
    + DeckListPopup: Draw Pile | <Icon_CardToUse> | <icon_help>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 11 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
tap DeckListPopup.OnClickToolTip
    + PassingTip: You draw from here. The order is a secret.
key Escape
    - PassingTip
key Escape
    - DeckListPopup, CardFace
tap InstanceBuffItem_Hud.OnClickItem
    + InstanceBuffToolTip: Cards that give Shield give 1 more. | Lasts for the whole run
    + InstanceBuffNameController: Crusty Baguette | <star>
    + SkillSymbol: Shield | Stops that much damage until your next turn.
