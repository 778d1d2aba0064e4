# Who has no badges is told so and offered nothing dearer; a story can end in a fight, and all cards may be passed over.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 5, "Value": "archive"}
wait ChapterView
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 0 | Stage 1 | The First Lamp | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Archive> | <medallion> | <icon_help> | The Forest Archive | A shelf without a library, and a hedgehog in front of it. "Returns on the left," he says.
    + EventButton: (off) | Pay a late fee of 20 badges. Remove 1 card. | Return a card
    + EventButton: Give up 1 snack. Gain 60 badges. | Leave a snack
    + EventButton: Gain a random card. | Browse quietly
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(0)
    ! Not enough badges.
tap EventButton.OnClickBtn(1)
      EventPopup: <icon_help> - The Forest Archive | A shelf without a library, and a hedgehog in front of it. "Returns on the left," he says.
    + SnackListPopup: Give up a snack | Tap the snack you can do without. | 1 left
    + SnackInfo: <snack_crusty_baguette>
    + InstanceBuffNameController: <star> | Crusty Baguette
      Hud_Battle: 0 -> 60
    - 3 EventButton
tap "Crusty Baguette"
    + SnackAcquisitionRemovePopup: Give up this snack? | Cards that give Shield give 1 more. | Cancel | Give up
    + SnackInfo: <snack_crusty_baguette>
    + InstanceBuffNameController: <star> | Crusty Baguette
tap OnClickOk
      EventPopup: <icon_help> + The Forest Archive | "No food in the archive," he says, and eats it with great care.
    + EventButton: Take up the lamp and walk on. | Move on
    - SnackListPopup, 2 SnackInfo, 2 InstanceBuffNameController, SnackAcquisitionRemovePopup, InstanceBuffItem_Hud
server POST cheat/change-stage {"StageType": 5, "Value": "queue"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    - EventPopup, EventButton
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Queue> | <medallion> | <icon_warning> | A Very Long Queue | Monsters stand in line. Nobody knows what for. Still, one does not push in. | <icon_ad> | Walk past
    + EventButton: A battle begins. | Push in
    + EventButton: Lose 3 HP. Enhance a random card. | Wait your turn
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(0)
      EventPopup: Monsters stand in line. Nobody knows what for. Still, one does not push in. | <icon_ad> | Walk past -> "Excuse me, there is a queue." The first monster rolls up its sleeves.
      EventButton: A battle begins. | Push in -> Roll up your own sleeves. | Fight
    - EventButton
tap EventButton.OnClickBtn(0)
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + PlayerInfo: 32/32 | <intent_attack> | <일반공격-약> | 5
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillSymbol: Vanish | Once played, it is gone for this battle.
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0
      Hud_Battle: The First Lamp + <icon_refresh>
    + TutorialUsingCard: <finger>
    - ChapterView, StageCard, EventPopup, EventButton
server POST cheat/clear-stage {}
restart
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up>
    + RewardCardPopup: Choose a new card | <prop_badge> | +13 | Skip (3/3 left) | <prop_badge> | -10
    + CardFace: <card_attack> | <lantern_flare> | Lantern Flare | Deal 20 damage to every enemy. | <gem_normal> | <orb_mana> | 2 | Attack | Pim
    + CardFace: <card_utility> | <top_up_the_oil> | Top Up the Oil | Gain 2 mana. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_attack> | <moth_dance> | Moth Dance | Deal 3 damage. Draw 1. Vanish. | <gem_normal> | <orb_mana> | 0 | Attack | Pim
      Hud_Battle: 60 -> 73
    - Ingame_Root, PlayerInfo, CardDownButton, SkillSymbol, 5 SkillCardInfo, 5 CardFace, TutorialUsingCard
wait RewardCardPopup
tap RewardCardPopup.OnClickBack
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <Wisp_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling, Stray Wisp | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      Hud_Battle: 73 | Stage 1 -> 63 | Stage 2; The First Lamp - <icon_refresh>
    - Ingame_Root, PlayerInfo, RewardCardPopup, 3 CardFace
server POST cheat/add-badge {"AddValue": -100}
server POST cheat/change-stage {"StageType": 7}
restart
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <truck> | <medallion> | <medallion_gold> | <Icon_Stage_SnackTruck> | Food truck | Stage 2 | <pointer>
    + StageCard: <tile_secondary> | <Icon_Stage_SnackTruck> | Food truck | Something smells good. One snack is free. | Enter
      Hud_Battle: 63 -> 0
    - SingleModeStageItem, StageCard
tap ChapterView.OnClickEnter
    + CookPopup: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <SnackTruck>
    + SnackResultPopup: A tasty snack! | A random enemy loses 2 HP when your turn begins.
    + SnackInfo: <snack_angry_ramen>
    + InstanceBuffNameController: <star> | Angry Ramen
    - Road, 3 SingleModeStageItem
tap SnackResultPopup.OnClickOk
      CookPopup: <SnackTruck> + No, thanks | <icon_ad> | One more
    + InstanceBuffItem_Hud: <snack_angry_ramen>
    - SnackResultPopup, SnackInfo, InstanceBuffNameController
server POST cheat/change-stage {"StageType": 1, "Value": "wisp"}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 2}
server POST cheat/clear-stage {}
restart
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up>
    + PlayerInfo: 75/75
    + RewardCardPopup: Choose a new card | <prop_badge> | +13 | Skip (2/3 left) | <prop_badge> | -10
    + CardFace: <card_utility> | <top_up_the_oil> | Top Up the Oil | Gain 2 mana. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_attack> | <moth_dance> | Moth Dance | Deal 3 damage. Draw 1. Vanish. | <gem_normal> | <orb_mana> | 0 | Attack | Pim
    + CardFace: <card_attack> | <spark_shower> | Spark Shower | Deal 5 damage to a random enemy, 3 times. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 13 | Stage 2 | The First Lamp | <icon_refresh> | <icon_deck> | 10 | <icon_map> | <icon_settings>
    - ChapterView, StageCard, CookPopup, Hud_Battle
wait RewardCardPopup
server POST cheat/add-badge {"AddValue": -3}
restart
      Hud_Battle: 13 -> 10
tap RewardCardPopup.OnClickBack
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Porter_Lv03> | <medallion> | <medallion_gold> | <Icon_Stage_Boss> | Boss | Stage 3 | <pointer>
    + StageCard: <tile_secondary> | <Icon_Stage_Boss> | Boss | The Porter | <tile_legend> | <prop_trophy> | Enter
      Hud_Battle: 10 | Stage 2 -> 0 | Stage 3; The First Lamp - <icon_refresh>
    - Ingame_Root, PlayerInfo, RewardCardPopup, 3 CardFace
