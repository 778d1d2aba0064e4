# The truck cooks again for badges.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/add-badge {"AddValue": 30}
server POST cheat/change-stage {"StageType": 7}
wait ChapterView
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <truck> | <medallion> | <medallion_gold> | <Icon_Stage_SnackTruck> | Food truck | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_SnackTruck> | Food truck | Something smells good. One snack is free. | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 30 | Stage 1 | The First Lamp | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
tap ChapterView.OnClickEnter
    + CookPopup: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <SnackTruck>
    + SnackResultPopup: A tasty snack! | Each hit of a battle's first card deals 6 more damage. | Send it back (2/2) | <prop_badge> | -30 | OK
    + SnackInfo: <snack_lemon_drop>
    + InstanceBuffNameController: <star> | Lemon Drop
    - Road, 3 SingleModeStageItem
tap OnClickGachaRetry
      SnackResultPopup: Each hit of a battle's first card deals 6 more damage. | Send it back (2/2) | <prop_badge> | -30 | OK -> Start every battle with 1 Power.
      SnackInfo: <snack_lemon_drop> -> <snack_chili_skewer>
      InstanceBuffNameController: Lemon Drop -> Chili Skewer
    + SkillSymbol: Power | Every hit deals that much more damage.
      Hud_Battle: 30 -> 0
tap SnackResultPopup.OnClickOk
      CookPopup: <SnackTruck> + No, thanks | <icon_ad> | One more
    + InstanceBuffItem_Hud: <snack_chili_skewer>
    - SnackResultPopup, SnackInfo, InstanceBuffNameController, SkillSymbol
tap CookPopup.OnClickStageClear
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_SnackTruck> | <check> | Food truck | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <Wisp_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling, Stray Wisp | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      Hud_Battle: Stage 1 -> Stage 2
    - StageCard, CookPopup
