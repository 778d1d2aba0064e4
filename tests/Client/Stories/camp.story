# What is met on the way: a camp, the food truck, a story; and the run is given up.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/add-badge {"AddValue": 90}
server POST cheat/change-stage {"StageType": 4}
wait ChapterView
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <medallion_gold> | <Icon_Stage_Shelter> | Camp | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_Shelter> | Camp | Rest by the fire, or work on a card. | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 90 | Stage 1 | The First Lamp | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
tap ChapterView.OnClickEnter
    + RestPopup: <Stage_Shelter> | The fire is warm. Choose one. | (off) | <tile_defence> | <prop_sleep> | Sleep | 75/75 | <check> | <tile_utility> | <icon_level_up> | Enhance | Make one card better by the light of the fire. | <tile_attack> | <icon_trash> | Remove | Throw one card into the fire.
    - Road, 3 SingleModeStageItem
tap RestPopup.OnClickEnchantCard
      RestPopup: <Stage_Shelter> - The fire is warm. Choose one. | (off) | <tile_defence> | <prop_sleep> | Sleep | 75/75 | <check> | <tile_utility> | <icon_level_up> | Enhance | Make one card better by the light of the fire. | <tile_attack> | <icon_trash> | Remove | Throw one card into the fire.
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
tap CommonNormalCard.OnClickSkillCard
    + EnchantCardPopup: Enhance a card | Enhance this card? | <arrow_right> | Cancel | Enhance
    + SkillSymbol: Dazzled | Takes 50% more damage.
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <dazzle> | Dazzle+ | Deal 7 damage. Apply 2 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
tap EnchantCardPopup.OnClickEnchant
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <Icon_Stage_Shelter> | <check> | Camp | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <Wisp_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling, Stray Wisp | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      Hud_Battle: Stage 1 -> Stage 2
    - StageCard, RestPopup, EventCardListPopup, 12 CardFace, EnchantCardPopup, SkillSymbol
sleep 2
server POST cheat/change-stage {"StageType": 7}
restart
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <truck> | <medallion> | <medallion_gold> | <Icon_Stage_SnackTruck> | Food truck | Stage 2 | <pointer>
    + StageCard: <tile_secondary> | <Icon_Stage_SnackTruck> | Food truck | Something smells good. One snack is free. | Enter
    - SingleModeStageItem, StageCard
wait ChapterView
tap ChapterView.OnClickEnter
    + CookPopup: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <SnackTruck>
    + SnackResultPopup: A tasty snack! | Gain 8 Shield every third turn. | Send it back (2/2) | <prop_badge> | -30 | OK
    + SnackInfo: <snack_waffle>
    + InstanceBuffNameController: <star> | Waffle
    + SkillSymbol: Shield | Stops that much damage until your next turn.
    - Road, 3 SingleModeStageItem
tap SnackResultPopup.OnClickOk
      CookPopup: <SnackTruck> + No, thanks | <icon_ad> | One more
    + InstanceBuffItem_Hud: <snack_waffle>
    - SnackResultPopup, SnackInfo, InstanceBuffNameController, SkillSymbol
server POST cheat/change-stage {"StageType": 5, "Value": "door"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <Icon_Stage_Shelter> | <check> | Camp | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
      StageCard: <Icon_Stage_SnackTruck> | Food truck | Something smells good. One snack is free. -> <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road.
    - CookPopup
wait ChapterView
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Door> | <medallion> | <icon_gift> | A Door in the Woods | No wall, no house, only a door. From inside somebody calls: "Come in!"
    + EventButton: Choose a card to gain. | Knock
    + EventButton: Lose 6 HP. Remove 1 card. | Leave a card
    + EventButton: Nothing happens. | Walk around it
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(0)
      EventPopup: <icon_gift> - A Door in the Woods | No wall, no house, only a door. From inside somebody calls: "Come in!"
    + EventCardListPopup: Take a card | Tap the card you want. | 1 left
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_blessing> | <fan_the_flame> | Fan the Flame | Gain 1 Power. Vanish. | <gem_normal> | <orb_mana> | 0 | Blessing | Pim
    + CardFace: <card_attack> | <caught_you> | Caught You! | Deal 17 damage, or 11 and 1 Weary if the enemy plans to attack. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    - 3 EventButton
tap CommonNormalCard.OnClickSkillCard
    + GainRemoveCardPopup: Take this card? | Cancel | Take
    + SkillSymbol: Dazzled | Takes 50% more damage.
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
tap GainRemoveCardPopup.OnClickBtn
      EventPopup: <icon_gift> + A Door in the Woods | The other cards slide back under the door. "A good choice."
    + EventButton: Take up the lamp and walk on. | Move on
      Hud_Battle: 10 -> 11
    - EventCardListPopup, 4 CardFace, GainRemoveCardPopup, SkillSymbol
tap EventButton.OnClickBtn(0)
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <Icon_Stage_Shelter> | <check> | Camp | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Porter_Lv03> | <medallion> | <medallion_gold> | <Icon_Stage_Boss> | Boss | Stage 3 | <pointer>
    + StageCard: <tile_secondary> | <Icon_Stage_Boss> | Boss | The Porter | <tile_legend> | <prop_trophy> | Enter
      Hud_Battle: Stage 2 -> Stage 3
    - StageCard, EventPopup, EventButton
tap Hud_Battle.OnClickOption
    + CommonOptionPopup: Options | Music | <toggle_on> | Sounds | <toggle_on> | Equipment | Language | Continue | User ID: 1 | <icon_copy>
key Escape
    - CommonOptionPopup
