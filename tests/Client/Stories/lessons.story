# Somebody who has learnt nothing yet is led into the first run, over its map, through a battle and what it gives, a camp and the truck.
server POST cheat/cheat-tuto-reset {}
wait Tutorial_01
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | <icon_help>
    + LobbyRoom: <room_character> | <curtain_character> | <curtain_character> | <icon_lock> | Lv.3 | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <curtain_equipment> | <curtain_equipment> | <icon_lock> | Lv.2 | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <curtain_workshop> | <curtain_workshop> | <icon_lock> | Lv.4 | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <curtain_library> | <curtain_library> | <icon_lock> | Lv.3 | <icon_library> | Library
    + LobbyRoom: <room_shop> | <curtain_shop> | <curtain_shop> | <icon_lock> | Lv.3 | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 0/1 | Go
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift | <icon_lock> | Lv.5
    + Hud_Lobby: 1 | Lampling1 | <bar 0.00> | 0 | /63 | <prop_stamina> | 60 | /60 | <prop_coin> | 500 | <prop_diamond> | 100 | <icon_mail> | <mark> | <icon_list>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + TutorialSpot: light on Lobby_Root/Hero
    + TutorialSpeech: You're the new lamplighter? I'm Marla. I cook, you glow.
tap Tutorial_01.OnClick_NextStep
    + TutorialShade: PLAY
      TutorialSpeech: You're the new lamplighter? I'm Marla. I cook, you glow. -> Past the gate it's dusk. It's expecting you.
    - TutorialSpot
tap OnClickSingeMode
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 1 | Lampling1 | <bar 0.00> | 0 | /63 -> Adventure; 100 - <icon_mail> | <mark> | <icon_list>
    + TutorialSpot: light on SingleMode_Root/Play
      TutorialSpeech: Past the gate it's dusk. It's expecting you. -> Three lamps to light. The first road is on the house.
    - 7 LobbyRoom, CharacterThumbnail, TutorialShade
tap Tutorial_01.OnClickStart
    + ChapterStageStart: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <Chapter_Forest_Start_porter> | The First Lamp | <Chapter_Forest_00> | <Chapter_Forest_01> | Three lamps to light. An easy job, they say. | Cards that give Shield give 1 more. | Step outside
    + SnackInfo: <snack_crusty_baguette>
    + InstanceBuffNameController: <star> | Crusty Baguette
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 0 | Stage 1 | The First Lamp | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
      TutorialSpot: light on SingleMode_Root/Play -> light on ChapterStageStart/Right
      TutorialSpeech: Three lamps to light. The first road is on the house. -> One for the road! A snack works all night. Here you read how.
    - Hud_Lobby
wait Tutorial_02_StageStart
tap ChapterStageStart.OnClickNext
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      TutorialSpeech: One for the road! A snack works all night. Here you read how. -> Tonight's road, stage by stage. The one at the end thinks he owns the door.
    - ChapterStageStart, SnackInfo, InstanceBuffNameController, TutorialSpot
tap Tutorial_03_ChapterMap.OnClick_NextStep
    + TutorialSpot: light on Chapter_Root/Next
      TutorialSpeech: Tonight's road, stage by stage. The one at the end thinks he owns the door. -> This is what waits next. Let's not be late!
tap ChapterView.OnClickEnter
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | (off) | End Turn | Turn 1
    + PlayerInfo: 75/75
    + PlayerInfo: 34/34
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0
      Hud_Battle: The First Lamp + <icon_refresh>
      TutorialSpot: light on Chapter_Root/Next -> light on Ingame_Root/Button_Energy
      TutorialSpeech: This is what waits next. Let's not be late! -> Your mana. Cards drink it, and every turn I refill it.
    - Lobby_Root, GuideMissionLobbyItem, 2 LobbyRoom, SingleMode_Root, LobbyChapterTitle, SetOutPanel, ChapterView, Road, 3 SingleModeStageItem, StageCard
tap Tutorial_05_BattleCard.OnClick_NextStep
      TutorialSpeech: Your mana. Cards drink it, and every turn I refill it. -> Your cards. Every turn I deal you new ones.
    - TutorialSpot
tap Tutorial_05_BattleCard.OnClickClose
      Ingame_Root: Mana - (off)
      PlayerInfo: 34/34 + <intent_attack> | <일반공격-약> | 5
    + TutorialSpot: light on Ingame_Root/Intention
      TutorialSpeech: Your cards. Every turn I deal you new ones. -> Monsters have manners: he tells you how hard he'll hit.
tap Tutorial_04_Battle.OnClick_NextStep
    + Tutorial_04_Battle: <finger>
      TutorialSpeech: Monsters have manners: he tells you how hard he'll hit. -> After you! Drag red cards onto him, all others up.
    - TutorialSpot
drag "Lamp Poke" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 0 -> 1; 3 -> 2
      PlayerInfo: 34/34 -> <bar 0.76> | <bar 0.76> | 26/34
    + CanvasVX: Deals 5 damage.
    - CardFace, SkillCardInfo, Tutorial_04_Battle, TutorialSpeech
drag "Hood Up" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 1 -> 2; 2 -> 1
      PlayerInfo: 75/75 + <shield> | 7
    - CardFace, SkillCardInfo
drag "Lamp Poke" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 2 -> 3; <orb_mana> | 1 -> <orb_secondary> | 0
      PlayerInfo: <bar 0.76> | <bar 0.76> | 26/34 -> <bar 0.53> | <bar 0.53> | 18/34
      CardFace: <orb_mana> -> <orb_mana grey>
    - CardFace, 2 SkillCardInfo
tap OnClickTurnEnd
      Ingame_Root: 5 -> 0; 3 -> 5; <orb_secondary> | 0 -> <orb_mana> | 3; Turn 1 -> Turn 2
      PlayerInfo: 75/75 - <shield> | 7
      PlayerInfo: 5 -> 4 | <방어>
      CardFace: <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. -> <lamp_poke> | Lamp Poke | Deal 8 damage.; <orb_mana grey> -> <orb_mana>
    + SkillCardInfo: <card_glow>
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_attack> | <lamp_poke> | Lamp Poke | Deal 8 damage.; 0 -> 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    - CanvasVX
server POST cheat/clear-stage {}
restart
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up>
    + RewardCardPopup: Choose a new card | <prop_badge> | +13 | Skip (3/3 left) | <prop_badge> | -10
    + CardFace: <card_attack> | <lantern_flare> | Lantern Flare | Deal 20 damage to every enemy. | <gem_normal> | <orb_mana> | 2 | Attack | Pim
    + CardFace: <card_attack> | <spark_shower> | Spark Shower | Deal 5 damage to a random enemy, 3 times. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <moth_dance> | Moth Dance | Deal 3 damage. Draw 1. Vanish. | <gem_normal> | <orb_mana> | 0 | Attack | Pim
      Hud_Battle: 0 -> 13
    + TutorialSpot: light on RewardCardPopup/Card
    + TutorialSpeech: Take this one. You'll need it sooner than you think.
    - Ingame_Root, PlayerInfo, CardDownButton, 5 SkillCardInfo, 5 CardFace
tap Tutorial_23_BattleClear.OnClickClose
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <Wisp_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling, Stray Wisp | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      Hud_Battle: Stage 1 -> Stage 2; The First Lamp - <icon_refresh>; 10 -> 11
      TutorialSpot: light on RewardCardPopup/Card -> light on Hud_Battle/Health
      TutorialSpeech: Take this one. You'll need it sooner than you think. -> Mana I refill. HP I can't: yours has to last the whole road.
    - Ingame_Root, PlayerInfo, RewardCardPopup, 3 CardFace
tap Tutorial_31_ChapterMap2.OnClickClose
    - TutorialSpot, TutorialSpeech
server POST cheat/change-stage {"StageType": 4}
restart
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <medallion_gold> | <Icon_Stage_Shelter> | Camp | Stage 2 | <pointer>
    + StageCard: <tile_secondary> | <Icon_Stage_Shelter> | Camp | Rest by the fire, or work on a card. | Enter
    - SingleModeStageItem, StageCard
tap ChapterView.OnClickEnter
    + RestPopup: <Stage_Shelter> | The fire is warm. Choose one. | (off) | <tile_defence> | <prop_sleep> | Sleep | 75/75 | <check> | <tile_utility> | <icon_level_up> | Enhance | Make one card better by the light of the fire. | <tile_attack> | <icon_trash> | Remove | Throw one card into the fire.
    + TutorialSpot: light on RestPopup/Sleep
    + TutorialSpeech: A campfire! Sleep heals. But look what else a fire is good for.
    - Road, 3 SingleModeStageItem
tap Tutorial_18_Rest_Stage.OnClick_NextStep
      TutorialSpot: light on RestPopup/Sleep -> light on RestPopup/Better
      TutorialSpeech: A campfire! Sleep heals. But look what else a fire is good for. -> A card gets better here. Tap.
tap Tutorial_18_Rest_Stage.OnClickEnchantCard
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
    + CardFace: <card_attack> | <lantern_flare> | Lantern Flare | Deal 20 damage to every enemy. | <gem_normal> | <orb_mana> | 2 | Attack | Pim
      TutorialSpot: light on RestPopup/Better -> light on EventCardListPopup/Card
      TutorialSpeech: A card gets better here. Tap. -> This one! You'll draw it again and again.
tap Tutorial_18_Rest_Stage.OnClickCard
    + EnchantCardPopup: Enhance a card | Enhance this card? | <arrow_right> | Cancel | Enhance
    + SkillSymbol: Dazzled | Takes 50% more damage.
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <dazzle> | Dazzle+ | Deal 7 damage. Apply 2 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
      TutorialSpeech: This one! You'll draw it again and again. -> Left: now. Right: in a minute. Shall we?
    - TutorialSpot
tap Tutorial_18_Rest_Stage.OnClickEnchant
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <camp> | <medallion> | <Icon_Stage_Shelter> | <check> | Camp | Stage 2
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Porter_Lv03> | <medallion> | <medallion_gold> | <Icon_Stage_Boss> | Boss | Stage 3 | <pointer>
    + StageCard: <tile_secondary> | <Icon_Stage_Boss> | Boss | The Porter | <tile_legend> | <prop_trophy> | Enter
      Hud_Battle: Stage 2 -> Stage 3
    - StageCard, RestPopup, EventCardListPopup, 13 CardFace, EnchantCardPopup, SkillSymbol, TutorialSpeech
server POST cheat/change-stage {"StageType": 7}
server POST cheat/add-badge {"AddValue": 90}
restart
      SingleModeStageItem: <Porter_Lv03> -> <truck>; <Icon_Stage_Boss> | Boss -> <Icon_Stage_SnackTruck> | Food truck
    + StageCard: <tile_secondary> | <Icon_Stage_SnackTruck> | Food truck | Something smells good. One snack is free. | Enter
      Hud_Battle: 13 -> 103
    - StageCard
tap ChapterView.OnClickEnter
    + CookPopup: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <SnackTruck> | No, thanks | Order a snack | <icon_ad> | One more
    + TutorialSpot: light on CookPopup/Cook
    + TutorialSpeech: My food truck! One snack is on me. Go on, order something.
    - Road, 3 SingleModeStageItem
tap Tutorial_19_Food_Truck_Gacha.OnClickClose
      CookPopup: <SnackTruck> - No, thanks | Order a snack | <icon_ad> | One more
    + SnackResultPopup: A tasty snack! | Camps heal 5 more HP. | Send it back (2/2) | <prop_badge> | -30 | OK
    + SnackInfo: <snack_ice_cream>
    + InstanceBuffNameController: <star> | Ice Cream
      TutorialSpot: light on CookPopup/Cook -> light on SnackResultPopup/Retry
      TutorialSpeech: My food truck! One snack is on me. Go on, order something. -> Not to your taste? For badges, I'll cook another. To keep it, tap anywhere else.
tap Tutorial_20_Food_Truck_Finish.OnClickClose
      SnackResultPopup: Camps heal 5 more HP. | Send it back (2/2) -> A random enemy starts each battle with 1 Dazzled. | Send it back (1/2)
      SnackInfo: <snack_ice_cream> -> <snack_sour_pickle>
      InstanceBuffNameController: Ice Cream -> Sour Pickle
    + SkillSymbol: Dazzled | Takes 50% more damage.
      Hud_Battle: 103 -> 73
      TutorialSpeech: Not to your taste? For badges, I'll cook another. To keep it, tap anywhere else. -> Eating up is free. Being picky costs badges.
