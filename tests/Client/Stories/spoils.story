# After an elite battle: badges, first aid, a snack, cards and equipment; then help for a video and for gems.
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 500}}
server POST cheat/add-item {"ItemForm": {"itemType": "캐시", "itemId": "0", "itemValue": 500}}
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 2}
server POST ingame/start-point-buff {}
server POST cheat/add-badge {"AddValue": 90}
server POST cheat/change-stage {"StageType": 2}
server POST ingame/battle-start {"ChapterID": 2, "StageID": 1}
server POST cheat/add-hp {"Index": 0, "Hp": 20}
server POST cheat/clear-stage {}
wait RewardListPopup
    + Ingame_Root: <Chapter_Forest_Elite_L> | <Chapter_Forest_Elite_R> | <fade_up>
    + PlayerInfo: 75/75
    + RewardListPopup: Spoils
    + RewardListItem: <tile_secondary> | <Common_Item_Icon_08> | 26 badges from the elite | <check>
    + RewardListItem: <tile_secondary> | <snack_chili_skewer> | Chili Skewer ★★ Start every battle with 2 Power. | <check>
    + RewardListItem: <Icon_CardDeck> | Choose a new card | Take
    + RewardListItem: <Delete-card> | Remove a card | Take | <icon_skip>
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 166 | Stage 1 | The Kitchen That Followed | <icon_refresh> | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <tile_rare> | <snack_honey_jar>
    + InstanceBuffItem_Hud: <tile_rare> | <snack_chili_skewer>
tap "Choose a new card"
    + RewardCardPopup: Choose a new card | Skip (3/3 left) | <prop_badge> | -10
    + CardFace: <card_attack> | <draught> | Draught | An enemy loses 15 HP, shield or not. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <side_step> | Side Step | Gain 2 Shield. | <gem_normal> | <orb_mana> | 0 | Defence | Pim
    + CardFace: <card_attack> | <hundred_sparks> | Hundred Sparks | Hit 5 times for 5 damage each. | <gem_normal> | <orb_mana> | 2 | Attack | Pim
tap CommonNormalCard.OnClickSkillCard
    + OfferedCard: <card_glow>
    + CommonNormalCard: Choose
    + OfferedCard: <card_attack>
    + OfferedCard: <card_attack>
tap CommonNormalCard.OnClickSkillCard
      RewardListItem: Take -> <check>
      Hud_Battle: 10 -> 11
    - RewardCardPopup, 3 OfferedCard, CommonNormalCard, 3 CardFace
tap RewardListItem.OnClickSkip
      RewardListPopup: Spoils + Go on
      RewardListItem: Take - <icon_skip>
tap "Remove a card"
    + EventCardListPopup: Remove a card | Tap the card you want to remove. | 1 left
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
    + CardFace: <card_attack> | <draught> | Draught | An enemy loses 15 HP, shield or not. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
tap CommonNormalCard.OnClickSkillCard
    + GainRemoveCardPopup: Remove a card | Cancel | Remove
    + SkillSymbol: Dazzled | Takes 50% more damage.
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
tap GainRemoveCardPopup.OnClickBtn
    + ChapterView: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_EliteBattle> | <check> | Elite | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <AcornPage_Lv01> | <Capling_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <truck> | <medallion> | <Icon_Stage_SnackTruck> | Food truck | Stage 3
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Acorn Page, Capling | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      Hud_Battle: Stage 1 -> Stage 2; The Kitchen That Followed - <icon_refresh>; 11 -> 10
    - Ingame_Root, PlayerInfo, RewardListPopup, 4 RewardListItem, EventCardListPopup, 12 CardFace, GainRemoveCardPopup, SkillSymbol
tap Hud_Battle.OnClickAd
    + IngameAdConfirmPopup: More badges | <tile_legend> | <prop_badge> | You get 30 badges for this run. | Left on this road: 1 | <icon_ad> | For free
tap "For free"
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 6
      Hud_Battle: 166 -> 196
    - IngameAdConfirmPopup, OwnVideoPopup
tap Hud_Battle.OnClickViewDeckList
    + DeckListPopup: Your cards | <Icon_CardToUse> | <icon_help>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1 | Defence | Pim
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_attack> | <draught> | Draught | An enemy loses 15 HP, shield or not. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
key Escape
    - DeckListPopup, 10 CardFace
tap Hud_Battle.OnClickChapterView
    + ChapterInfoPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | The Kitchen That Followed | About this place
    + MultiModeStageItem: <medallion> | <Icon_Stage_EliteBattle> | <check> | Stage 1
    + MultiModeStageItem: <medallion> | <medallion_gold> | <pointer> | <Icon_Stage_GeneralBattle> | Stage 2
    + MultiModeStageItem: <medallion> | <Icon_Stage_SnackTruck> | Stage 3
    + MultiModeStageItem: <medallion> | <Icon_Stage_Shelter> | Stage 4
    + MultiModeStageItem: <medallion> | <Icon_Stage_Boss> | Stage 5
key Escape
    - ChapterInfoPopup, 5 MultiModeStageItem
tap ChapterView.OnClickEnter
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + IcoBuff: <buff_camp_cooking_pot> | 3
    + IcoBuff: <buff_biceps> | 2
    + PlayerInfo: 18/18 | <intent_attack> | <일반공격-약> | 6
    + IcoBuff: <buff_armadillo_tail> | 9
    + PlayerInfo: 21/21 | <intent_defence> | <방어>
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 10 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 10 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <draught> | Draught | An enemy loses 15 HP, shield or not. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 10 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
      Hud_Battle: The Kitchen That Followed + <icon_refresh>
    - ChapterView, Road, 5 SingleModeStageItem, StageCard
tap OnClickTurnEnd
      Ingame_Root: 5 -> 0; 0 -> 5; Turn 1 -> Turn 2
      PlayerInfo: 75/75 -> <bar 0.92> | <bar 0.92> | 69/75
      IcoBuff: 3 -> 2
      PlayerInfo: <intent_defence> | <방어> -> <shield> | 5 | <intent_attack> | <일반공격-약> | 6
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 10 damage. -> <card_defence> | <hood_up> | Hood Up | Gain 6 Shield.
      CardFace: <card_attack> | <draught> | Draught | An enemy loses 15 HP, shield or not. -> <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish.; 1 -> 0
      CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 10 damage. -> <card_defence> | <hood_up> | Hood Up | Gain 6 Shield.
      Hud_Battle: 75/75 -> 69/75
tap Hud_Battle.OnClickAdRestart
    + IngameAdConfirmPopup: Start over | <tile_legend> | <icon_refresh> | This battle begins again from its first turn. | Left on this road: 1 | You have 620 diamonds. | <item_diamond_Small> | 30 | <icon_ad> | For free
tap "For free"
    + OwnVideoPopup: <Room_Workshop> | Claw & Anvil | You break it, we bend it. | <icon_gift> | 3
sleep 6
      Ingame_Root: 0 -> 5; 5 -> 0; Turn 2 -> Turn 1
      PlayerInfo: <bar 0.92> | <bar 0.92> | 69/75 -> 75/75
      IcoBuff: 2 -> 3
    + PlayerInfo: 21/21 | <intent_defence> | <방어>
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_attack> | <lamp_poke> | Lamp Poke | Deal 10 damage.; 0 -> 1
      CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. -> <card_attack> | <draught> | Draught | An enemy loses 15 HP, shield or not.
      CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. -> <card_attack> | <lamp_poke> | Lamp Poke | Deal 10 damage.
      Hud_Battle: 69/75 -> 75/75
    - PlayerInfo, IngameAdConfirmPopup, OwnVideoPopup
server POST cheat/clear-stage {}
server POST ingame/clear-stage-ingame {}
server POST outgame/move-chapter {}
server POST cheat/change-stage {"StageType": 5, "Value": "well"}
restart
    + ChapterView: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_EliteBattle> | <check> | Elite | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 3 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
    + StageCard: <tile_secondary> | <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 199 | Stage 3 | The Kitchen That Followed | <icon_deck> | 10 | <icon_map> | <icon_settings>
    - Ingame_Root, 3 PlayerInfo, 3 IcoBuff, CardDownButton, 5 SkillCardInfo, 5 CardFace, Hud_Battle
wait ChapterView
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Well> | <medallion> | <icon_help> | The Polite Well | "Good evening," says the well. "Are you here to throw something in, or just to talk? Both are welcome."
    + EventButton: Lose 7 HP. Gain 40 badges. | Climb down
    + EventButton: Pay 30 badges. Enhance 1 card. | Throw in badges
    + EventButton: Nothing happens. | Just talk
    - Road, 5 SingleModeStageItem
tap EventButton.OnClickBtn(0)
      EventPopup: "Good evening," says the well. "Are you here to throw something in, or just to talk? Both are welcome." -> The stones are slippery, the badges shine, and the well is ticklish.
      EventButton: Lose 7 HP. Gain 40 badges. | Climb down -> Take up the lamp and walk on. | Move on
      Hud_Battle: 75/75 -> 68/75; 199 -> 239
    - 2 EventButton
tap EventButton.OnClickBtn(0)
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_EliteBattle> | <check> | Elite | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 3
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <medallion_gold> | <Icon_Stage_Shelter> | Camp | Stage 4 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
      StageCard: <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. -> <Icon_Stage_Shelter> | Camp | Rest by the fire, or work on a card.
      Hud_Battle: Stage 3 -> Stage 4
    - EventPopup, EventButton
