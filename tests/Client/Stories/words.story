# Later lessons of the road: a question mark, strangers, an elite and its spoils, a truck that one knows already.
server POST cheat/cheat-tuto-reset {}
server POST cheat/cheat-clear-tutorial {"clearTutorial": "1,2,3,4,5,6,7,9,12,13,14,15,18,19,20,21,22,23,25,27,30,31"}
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
server POST outgame/singleplay-start {"ChapterID": 2}
server POST ingame/start-point-buff {}
server POST cheat/add-badge {"AddValue": 90}
server POST cheat/change-stage {"StageType": 5, "Value": "picnic"}
wait ChapterView
    + ChapterView: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <truck> | <medallion> | <Icon_Stage_SnackTruck> | Food truck | Stage 3
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
    + StageCard: <tile_secondary> | <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 140 | Stage 1 | The Kitchen That Followed | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <tile_rare> | <snack_honey_jar>
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Picnic> | <medallion> | <icon_gift> | A Monsters' Picnic | A chequered blanket, sandwiches, and a capling who waves at you. "No fighting at the table. Do sit down."
    + EventButton: Heal 15 HP. | Join them
    + EventButton: Gain 1 snack and 1 curse. | Run off with the basket
    + TutorialSpot: light on EventPopup/Choices
    + TutorialSpeech: Story time! Each choice tells you what it costs and what it brings.
    - Road, 5 SingleModeStageItem
tap EventButton.OnClickBtn(1)
      EventPopup: <icon_gift> - A Monsters' Picnic | A chequered blanket, sandwiches, and a capling who waves at you. "No fighting at the table. Do sit down."
    + SnackResultPopup: A tasty snack! | Food truck, skipped cards and changed stages cost 10% less.
    + SnackInfo: <snack_pancakes>
    + InstanceBuffNameController: <star> | Pancakes
    + InstanceBuffItem_Hud: <snack_pancakes>
    - 2 EventButton, TutorialSpot, TutorialSpeech
tap EventButton.OnClickBtn(0)
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <AcornPage_Lv01> | <Capling_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <truck> | <medallion> | <Icon_Stage_SnackTruck> | Food truck | Stage 3
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Acorn Page, Capling | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      Hud_Battle: Stage 1 -> Stage 2; 10 -> 11
    - StageCard, EventPopup, SnackResultPopup, SnackInfo, InstanceBuffNameController
server POST cheat/change-stage {"StageType": 7}
restart
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <truck> | <medallion> | <medallion_gold> | <Icon_Stage_SnackTruck> | Food truck | Stage 2 | <pointer>
    + StageCard: <tile_secondary> | <Icon_Stage_SnackTruck> | Food truck | Something smells good. One snack is free. | Enter
    - SingleModeStageItem, StageCard
tap ChapterView.OnClickEnter
    + CookPopup: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <SnackTruck>
    + SnackResultPopup: A tasty snack! | Camps heal 5 more HP. | Send it back (2/2) | <prop_badge> | -27 | OK
    + SnackInfo: <snack_ice_cream>
    + InstanceBuffNameController: <star> | Ice Cream
    + FoodTruckSale: <snack_pancakes> | 10% off
    + TutorialSpot: light on SnackResultPopup/Retry
    + TutorialSpeech: Eating up is free. Being picky costs badges.
    - Road, 5 SingleModeStageItem
tap Tutorial_24_Food_Truck_ReGacha.OnClickClose
    - TutorialSpot, TutorialSpeech
tap SnackResultPopup.OnClickOk
      CookPopup: <SnackTruck> + No, thanks | <icon_ad> | One more
    + InstanceBuffItem_Hud: <snack_ice_cream>
    - SnackResultPopup, SnackInfo, InstanceBuffNameController, FoodTruckSale
tap CookPopup.OnClickStageClear
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_Event> | <check> | Encounter | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_SnackTruck> | <check> | Food truck | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <truck> | <medallion> | <medallion_gold> | <Icon_Stage_SnackTruck> | Food truck | Stage 3 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
      Hud_Battle: Stage 2 -> Stage 3
    - CookPopup
server POST cheat/change-stage {"StageType": 2}
server POST ingame/battle-start {"ChapterID": 2, "StageID": 3}
server POST cheat/clear-stage {}
restart
    + Ingame_Root: <Chapter_Forest_Elite_L> | <Chapter_Forest_Elite_R> | <fade_up>
    + PlayerInfo: 75/75
    + RewardListPopup: Spoils
    + RewardListItem: <tile_secondary> | <Common_Item_Icon_08> | 26 badges from the elite | <check>
    + RewardListItem: <tile_secondary> | <snack_sour_pickle> | Sour Pickle ★ A random enemy starts each battle with 1 Dazzled. | <check>
    + RewardListItem: <Icon_CardDeck> | Choose a new card | Take
    + RewardListItem: <Delete-card> | Remove a card | Take | <icon_skip>
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 166 | Stage 3 | The Kitchen That Followed | <icon_refresh> | <icon_deck> | 11 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_sour_pickle>
    + TutorialSpot: light on RewardListPopup/Rewards
    + TutorialSpeech: Strong monsters pay better. Didn't I say so?
    - ChapterView, Road, 5 SingleModeStageItem, StageCard, Hud_Battle
tap "Choose a new card"
    + RewardCardPopup: Choose a new card | <snack_pancakes> | 10% off | Skip (3/3 left) | <prop_badge> | -9
    + CardFace: <card_blessing> | <dawn_hymn> | Dawn Hymn | Heal 3 HP. Gain 1 mana. Vanish. | <gem_normal> | <orb_mana> | 1 | Blessing | Pim
    + CardFace: <card_utility> | <top_up_the_oil> | Top Up the Oil | Gain 2 mana. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_defence> | <night_watch> | Night Watch | Gain 15 Shield now and 7 next turn. | <gem_normal> | <orb_mana> | 2 | Defence | Pim
    - TutorialSpot, TutorialSpeech
tap CommonNormalCard.OnClickSkillCard
    + OfferedCard: <card_glow>
    + CommonNormalCard: Choose
    + OfferedCard: <card_attack>
    + OfferedCard: <card_attack>
    + SkillSymbol: Vanish | Once played, it is gone for this battle.
tap CommonNormalCard.OnClickSkillCard
      RewardListItem: Take -> <check>
      Hud_Battle: 11 -> 12
    - RewardCardPopup, 3 OfferedCard, CommonNormalCard, 3 CardFace, SkillSymbol
