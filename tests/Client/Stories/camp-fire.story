# The well polishes a card, the fire takes one, the mirror exchanges two; and a fight can be lost.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/add-badge {"AddValue": 300}
server POST cheat/change-stage {"StageType": 5, "Value": "well"}
wait ChapterView
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 300 | Stage 1 | The First Lamp | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Well> | <medallion> | <icon_help> | The Polite Well | "Good evening," says the well. "Are you here to throw something in, or just to talk? Both are welcome."
    + EventButton: Lose 7 HP. Gain 40 badges. | Climb down
    + EventButton: Pay 30 badges. Enhance 1 card. | Throw in badges
    + EventButton: Nothing happens. | Just talk
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(1)
      EventPopup: <icon_help> - The Polite Well | "Good evening," says the well. "Are you here to throw something in, or just to talk? Both are welcome."
    + EventCardListPopup: Enhance a card | Tap the card you want to enhance. | 1 left
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
      Hud_Battle: 300 -> 270
    - 3 EventButton
tap CommonNormalCard.OnClickSkillCard
    + EnchantCardPopup: Enhance a card | Enhance this card? | <arrow_right> | Cancel | Enhance
    + SkillSymbol: Dazzled | Takes 50% more damage.
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <dazzle> | Dazzle+ | Deal 7 damage. Apply 2 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
tap EnchantCardPopup.OnClickEnchant
      EventPopup: <icon_help> + The Polite Well | Plop. "Much obliged," says the well, and polishes one of your cards.
    + EventButton: Take up the lamp and walk on. | Move on
    - EventCardListPopup, 12 CardFace, EnchantCardPopup, SkillSymbol
server POST cheat/change-stage {"StageType": 4}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <medallion_gold> | <Icon_Stage_Shelter> | Camp | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
      StageCard: <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. -> <Icon_Stage_Shelter> | Camp | Rest by the fire, or work on a card.
    - EventPopup, EventButton
tap ChapterView.OnClickEnter
    + RestPopup: <Stage_Shelter> | The fire is warm. Choose one. | (off) | <tile_defence> | <prop_sleep> | Sleep | 75/75 | <check> | <tile_utility> | <icon_level_up> | Enhance | Make one card better by the light of the fire. | <tile_attack> | <icon_trash> | Remove | Throw one card into the fire.
    - Road, 3 SingleModeStageItem
tap RestPopup.OnClickRemoveCard
      RestPopup: <Stage_Shelter> - The fire is warm. Choose one. | (off) | <tile_defence> | <prop_sleep> | Sleep | 75/75 | <check> | <tile_utility> | <icon_level_up> | Enhance | Make one card better by the light of the fire. | <tile_attack> | <icon_trash> | Remove | Throw one card into the fire.
    + EventCardListPopup: Remove a card | Tap the card you want to remove. | 1 left
    + CardFace: <card_attack> | <dazzle> | Dazzle+ | Deal 7 damage. Apply 2 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
tap CommonNormalCard.OnClickSkillCard
    + GainRemoveCardPopup: Remove a card | Cancel | Remove
    + SkillSymbol: Dazzled | Takes 50% more damage.
    + CardFace: <card_attack> | <dazzle> | Dazzle+ | Deal 7 damage. Apply 2 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
tap GainRemoveCardPopup.OnClickBtn
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <Icon_Stage_Shelter> | <check> | Camp | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <Wisp_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling, Stray Wisp | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      Hud_Battle: Stage 1 -> Stage 2; 10 -> 9
    - StageCard, RestPopup, EventCardListPopup, 11 CardFace, GainRemoveCardPopup, SkillSymbol
sleep 3
server POST cheat/change-stage {"StageType": 5, "Value": "mirror"}
restart
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 2 | <pointer>
    + StageCard: <tile_secondary> | <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. | Enter
    - SingleModeStageItem, StageCard
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Mirror> | <medallion> | <icon_gift> | The Flattering Mirror | "Oh, it is you," says the mirror. "Taller than I remember. Is that a new look?"
    + EventButton: Enhance 2 random cards. Gain 1 curse. | Believe every word
    + EventButton: Exchange 2 cards for others. | Ask for advice
    + EventButton: Heal 6 HP. | Return the compliment
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(1)
      EventPopup: <icon_gift> - The Flattering Mirror | "Oh, it is you," says the mirror. "Taller than I remember. Is that a new look?"
    + EventCardListPopup: Exchange a card | Tap the card you want to exchange. | 2 left
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    - 3 EventButton
tap CommonNormalCard.OnClickSkillCard
    + ChangeCardPopup: Exchange a card | <arrow_right> | <card_back> | Cancel | OK
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
tap ChangeCardPopup.OnClickOk
  wait EnchantCardResult
  gone EnchantCardResult
      EventCardListPopup: 2 left -> 1 left
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. -> <card_utility> | <magnesium_flash> | Magnesium Flash | An enemy misses its next turn. Vanish.; Attack -> Trick
    - ChangeCardPopup, CardFace
server POST cheat/change-stage {"StageType": 1, "Value": "capling"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <Icon_Stage_Shelter> | <check> | Camp | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
    - StageCard, EventPopup, EventCardListPopup, 9 CardFace
tap ChapterView.OnClickEnter
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 4 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + PlayerInfo: 25/25 | <intent_defence> | <방어>
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
      Hud_Battle: The First Lamp + <icon_refresh>
    + TutorialUsingCard: <finger>
    - ChapterView, Road, 3 SingleModeStageItem, StageCard
wait Ingame_Root
server POST cheat/add-hp {"Index": 0, "Hp": 1}
restart
    + PlayerInfo: <bar 0.01> | <bar 0.01> | 1/75
      Hud_Battle: <prop_heart> | 75/75 -> <prop_heart_low> | 1/75
    - PlayerInfo, TutorialUsingCard
wait Ingame_Root
    + TutorialUsingCard: <finger>
tap OnClickTurnEnd
      Ingame_Root: Turn 1 -> Turn 2
      PlayerInfo: <intent_defence> | <방어> -> <shield> | 5 | <intent_attack> | <일반공격-약> | 6
      CardFace: <quick_pack> | Quick Pack | Draw 2. Vanish. -> <magnesium_flash> | Magnesium Flash | An enemy misses its next turn. Vanish.; 0 -> 1
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. -> <card_defence> | <hood_up> | Hood Up | Gain 7 Shield.
    - TutorialUsingCard
tap OnClickTurnEnd
      Ingame_Root: <fade_up> - <pile_draw> | 4 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 2
      PlayerInfo: 25/25 - <shield> | 5 | <intent_attack> | <일반공격-약> | 6
    + GameOverPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <foot_shadow> | The lamp went out | Beaten by: Capling | Last blow: 6 | The First Lamp | Dusk | Claim
    + RunScore: Your run | Total | New record | <item_gold> | 3 | <item_user_exp> | 1
    + ScoreLine: Stages passed | 1 | +10
    + ScoreLine: Snacks | 1 | +5
    + ScoreLine: Cards removed | 1 | +5
    + ScoreLine: Cards enhanced | 1 | +5
    + TextLerpValue: 25
    - PlayerInfo, CardDownButton, 5 SkillCardInfo, 5 CardFace, Hud_Battle, InstanceBuffItem_Hud
sleep 5
