# What a run sells on the way: badges for a film, a way past a queue, more sleep at the fire, a second snack.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 2}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 5, "Value": "queue"}
wait ChapterView
    + ChapterView: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <truck> | <medallion> | <Icon_Stage_SnackTruck> | Food truck | Stage 3
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
    + StageCard: <tile_secondary> | <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 50 | Stage 1 | The Kitchen That Followed | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <tile_rare> | <snack_honey_jar>
tap Hud_Battle.OnClickAd
    + IngameAdConfirmPopup: More badges | <tile_legend> | <prop_badge> | You get 30 badges for this run. | Left on this road: 1 | <icon_ad> | For free
tap "For free"
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 6
      Hud_Battle: 50 -> 80
    - IngameAdConfirmPopup, OwnVideoPopup
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Queue> | <medallion> | <icon_warning> | A Very Long Queue | Monsters stand in line. Nobody knows what for. Still, one does not push in. | <icon_ad> | Walk past
    + EventButton: A battle begins. | Push in
    + EventButton: Lose 3 HP. Enhance a random card. | Wait your turn
    - Road, 5 SingleModeStageItem
tap EventPopup.OnClickAd
      EventPopup: <icon_warning> - A Very Long Queue | Monsters stand in line. Nobody knows what for. Still, one does not push in. | <icon_ad> | Walk past
    + IngameAdConfirmPopup: Walk past | <tile_legend> | <icon_skip> | You walk past this encounter. | Left on this road: 1 | You have 120 diamonds. | <item_diamond_Small> | 10 | <icon_ad> | For free
    - 2 EventButton
tap "For free"
    + OwnVideoPopup: <Room_Workshop> | Claw & Anvil | You break it, we bend it. | <icon_gift> | 3
sleep 6
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <AcornPage_Lv01> | <Capling_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <truck> | <medallion> | <Icon_Stage_SnackTruck> | Food truck | Stage 3
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Acorn Page, Capling | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      Hud_Battle: Stage 1 -> Stage 2
    - StageCard, EventPopup, IngameAdConfirmPopup, OwnVideoPopup
server POST cheat/change-stage {"StageType": 5, "Value": "queue"}
restart
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 2 | <pointer>
    + StageCard: <tile_secondary> | <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. | Enter
    - SingleModeStageItem, StageCard
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Queue> | <medallion> | <icon_warning> | A Very Long Queue | Monsters stand in line. Nobody knows what for. Still, one does not push in.
    + EventButton: A battle begins. | Push in
    + EventButton: Lose 3 HP. Enhance a random card. | Wait your turn
    - Road, 5 SingleModeStageItem
tap EventButton.OnClickBtn(1)
      EventPopup: Monsters stand in line. Nobody knows what for. Still, one does not push in. -> Just as your feet go numb, it is your turn. A card comes back better than new.
      EventButton: A battle begins. | Push in -> Take up the lamp and walk on. | Move on
      Hud_Battle: 75/75 -> 72/75
    - EventButton
tap EventButton.OnClickBtn(0)
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <truck> | <medallion> | <medallion_gold> | <Icon_Stage_SnackTruck> | Food truck | Stage 3 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
      StageCard: <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. -> <Icon_Stage_SnackTruck> | Food truck | Something smells good. One snack is free.
      Hud_Battle: Stage 2 -> Stage 3
    - EventPopup, EventButton
server POST cheat/change-stage {"StageType": 5, "Value": "lamp"}
restart
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 3 | <pointer>
      StageCard: <Icon_Stage_SnackTruck> | Food truck | Something smells good. One snack is free. -> <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road.
    - SingleModeStageItem
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Lamp> | <medallion> | <icon_help> | The Shy Lamp | Nobody has lit it for years. It looks at the ground and hopes that you have not noticed.
    + EventButton: Lose 6 HP. Choose a card to gain. | Light it
    + EventButton: You rest here. | Sit down beside it
    + EventButton: Nothing happens. | Pretend not to see
    - Road, 5 SingleModeStageItem
tap EventButton.OnClickBtn(1)
    + RestPopup: <Stage_Shelter> | The fire is warm. Choose one. | <tile_defence> | <prop_sleep> | Sleep | A good sleep: +3 HP | <tile_utility> | <icon_level_up> | Enhance | Make one card better by the light of the fire. | <tile_attack> | <icon_trash> | Remove | Throw one card into the fire. | <icon_ad> | +3 HP
    - EventPopup, 3 EventButton
tap RestPopup.OnClickAd
      RestPopup: <Stage_Shelter> - The fire is warm. Choose one. | <tile_defence> | <prop_sleep> | Sleep | A good sleep: +3 HP | <tile_utility> | <icon_level_up> | Enhance | Make one card better by the light of the fire. | <tile_attack> | <icon_trash> | Remove | Throw one card into the fire. | <icon_ad> | +3 HP
    + IngameAdConfirmPopup: Rest some more | <tile_legend> | <prop_heart> | You heal 3 HP. | Left on this road: 1 | You have 120 diamonds. | <item_diamond_Small> | 20 | <icon_ad> | For free
tap "20"
      RestPopup: <Stage_Shelter> + The fire is warm. Choose one. | (off) | <tile_defence> | <prop_sleep> | Sleep | 75/75 | <check> | <tile_utility> | <icon_level_up> | Enhance | Make one card better by the light of the fire. | <tile_attack> | <icon_trash> | Remove | Throw one card into the fire.
      Hud_Battle: 72/75 -> 75/75
    - IngameAdConfirmPopup
sleep 2
tap RestPopup.OnClickRecovery
sleep 3
server POST cheat/change-stage {"StageType": 5, "Value": "cart"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 3 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
    - RestPopup
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Cart> | <medallion> | <icon_gift> | Marla's Old Cart | The old handcart stands here all by itself, with a note: "The big one is on its way. Ring if you are hungry."
    + EventButton: The food truck comes. | Ring the bell
    + EventButton: Lose 4 HP. Gain 35 badges. | Do the dishes
    + EventButton: Exchange 1 snack for another. | Add some spice
    - Road, 5 SingleModeStageItem
tap EventButton.OnClickBtn(0)
    + CookPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <SnackTruck>
    + SnackResultPopup: A tasty snack! | Heal 2 HP after every victory. | Send it back (2/2) | <prop_badge> | -30 | OK
    + SnackInfo: <snack_rice_ball>
    + InstanceBuffNameController: <star> | Rice Ball
    - EventPopup, 3 EventButton
tap SnackResultPopup.OnClickOk
      CookPopup: <SnackTruck> + No, thanks | <icon_ad> | One more
    + InstanceBuffItem_Hud: <snack_rice_ball>
    - SnackResultPopup, SnackInfo, InstanceBuffNameController
tap CookPopup.OnClickAd
      CookPopup: <SnackTruck> - No, thanks | <icon_ad> | One more
    + IngameAdConfirmPopup: One more | <tile_legend> | <Icon_Stage_SnackTruck> | You order one more snack. | Left on this road: 1 | You have 100 diamonds. | <item_diamond_Small> | 20 | <icon_ad> | For free
tap "For free"
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 6
    + SnackResultPopup: A tasty snack! | A random enemy starts each battle with 1 Dazzled. | Send it back (2/2) | <prop_badge> | -30 | OK
    + SnackInfo: <snack_sour_pickle>
    + InstanceBuffNameController: <star> | Sour Pickle
    + SkillSymbol: Dazzled | Takes 50% more damage.
    - IngameAdConfirmPopup, OwnVideoPopup
tap SnackResultPopup.OnClickOk
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 3
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <medallion_gold> | <Icon_Stage_Shelter> | Camp | Stage 4 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
      StageCard: <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. -> <Icon_Stage_Shelter> | Camp | Rest by the fire, or work on a card.
      Hud_Battle: Stage 3 -> Stage 4
    + InstanceBuffItem_Hud: <snack_sour_pickle>
    - CookPopup, SnackResultPopup, SnackInfo, InstanceBuffNameController, SkillSymbol
