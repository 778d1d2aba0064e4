# A longer fight: cards that draw, burn and ask for a choice, monsters that call others, and what lies on the piles.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 1, "Value": "wisp,capling,wisp"}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 1}
server POST battle/give-turn {}
server POST cheat/add-mana {"Mana": 9}
server POST cheat/add-card-draw {"skillcardID": "spark_shower"}
server POST cheat/add-card-draw {"skillcardID": "borrowed_light"}
server POST cheat/add-card-draw {"skillcardID": "sort_the_wicks"}
wait Ingame_Root
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 12 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + PlayerInfo: 19/19 | <intent_attack> | <일반공격-약> | 5
    + CanvasVX: Deals 5 damage.
    + PlayerInfo: 26/26 | <intent_defence> | <방어>
    + PlayerInfo: 19/19 | <intent_attack> | <일반공격-약> | 5
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <sort_the_wicks> | Sort the Wicks | Discard up to 1. Draw 2. Gain 3 Shield. Vanish. | <gem_normal> | <orb_mana> | 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <borrowed_light> | Borrowed Light | Gain 2 mana. Leaves 2 Soot in your discards. Vanish. | <gem_normal> | <orb_mana> | 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <spark_shower> | Spark Shower | Deal 5 damage to a random enemy, 3 times. | <gem_normal> | <orb_mana> | 1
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
sleep 2
    + TutorialUsingCard: <finger>
drag "Spark Shower" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 0 -> 1; 12 -> 11
      PlayerInfo: 26/26 -> <bar 0.62> | <bar 0.62> | 16/26
      CanvasVX: Deals 5 damage. -> Raises its Shield.
      PlayerInfo: 19/19 -> <bar 0.74> | <bar 0.74> | 14/19
    - CardFace, SkillCardInfo, TutorialUsingCard
drag "Borrowed Light" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 1 -> 3; 0 -> 1; 11 -> 13
    - CardFace, SkillCardInfo
drag "Quick Pack" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 5 -> 3; 1 -> 2
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_defence> | <hood_up> | Hood Up | Gain 7 Shield.; 0 -> 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
tap OnClickDeckCard
    + DeckListPopup: Draw Pile | <Icon_CardToUse> | <icon_help>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    - CanvasVX
key Escape
    - DeckListPopup, 3 CardFace
tap OnClickUsedCard
    + DeckListPopup: Discards | <Icon_CardsUsed> | <icon_help>
    + CardFace: <card_attack> | <spark_shower> | Spark Shower | Deal 5 damage to a random enemy, 3 times. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_ailment> | <soot> | Soot | Can't be played. Gone at the end of the turn. | <gem_normal> | Trouble
    + CardFace: <card_ailment> | <soot> | Soot | Can't be played. Gone at the end of the turn. | <gem_normal> | Trouble
key Escape
    - DeckListPopup, 3 CardFace
tap Hud_Battle.OnClickViewDeckList
    + DeckListPopup: Your cards | <Icon_CardToUse> | <icon_help>
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
tap Hud_Battle.OnClickOption
    + CommonOptionPopup: Options | Music | <toggle_on> | Sounds | <toggle_on> | Equipment | Language | Continue | User ID: 1 | <icon_copy>
tap Hud_Battle.OnClickViewDeckList
key Escape
    - DeckListPopup, 10 CardFace
key Escape
    - CommonOptionPopup
tap OnClickTurnEnd
      Ingame_Root: 3 -> 8; 3 -> 0; 13 -> 3; Turn 1 -> Turn 2
      PlayerInfo: 75/75 -> <bar 0.87> | <bar 0.87> | 65/75
      PlayerInfo: <intent_defence> | <방어> -> <shield> | 5 | <intent_attack> | <일반공격-약> | 6
    + CardFace: <card_ailment> | <soot> | Soot | Can't be played. Gone at the end of the turn. | <gem_normal>
      Hud_Battle: 75/75 -> 65/75
    - 3 CardFace, 3 SkillCardInfo
tap PlayerInfo.OnClickPlayerInfo
    + Battle_PlayerBuff_Popup: How you feel | (on) | Helpful 0 | Harmful 0 | Nothing here.
key Escape
    - Battle_PlayerBuff_Popup
tap OnClickTurnEnd
      Ingame_Root: 8 -> 3; 0 -> 4; 2 -> 3; Turn 2 -> Turn 3
      PlayerInfo: <bar 0.87> | <bar 0.87> | 65/75 -> <bar 0.65> | <bar 0.65> | 49/75
      PlayerInfo: 16/26 - <shield> | 5; 6 -> 4 | <방어>
      CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. -> <card_attack> | <spark_shower> | Spark Shower | Deal 5 damage to a random enemy, 3 times.
      CardFace: <lamp_poke> | Lamp Poke | Deal 8 damage. -> <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled.
      Hud_Battle: 65/75 -> 49/75
tap OnClickTurnEnd
      Ingame_Root: 3 -> 6; 4 -> 0; 3 -> 4; Turn 3 -> Turn 4
      PlayerInfo: <bar 0.65> | <bar 0.65> | 49/75 -> <bar 0.47> | <bar 0.47> | 35/75
      PlayerInfo: 16/26 + <shield> | 4; 4 | <방어> -> 6
      CardFace: <card_attack> | <spark_shower> | Spark Shower | Deal 5 damage to a random enemy, 3 times. -> <card_utility> | <sort_the_wicks> | Sort the Wicks | Discard up to 1. Draw 2. Gain 3 Shield. Vanish.; 1 -> 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
      Hud_Battle: 49/75 -> 35/75
    - CardFace
