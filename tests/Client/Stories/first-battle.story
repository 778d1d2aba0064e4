# From the gate into the first battle, card by card, and out of it with the spoils.
wait Lobby_Root
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | <icon_help>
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
tap PLAY
    + SingleMode_Root: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <fade_up> | The First Lamp | Three lamps to light. An easy job, they say. | Equipment | Dusk
    + LobbyChapterTitle: <medallion_gold> | <Porter_Lv03_Thumbnail>
    + SetOutPanel: First victory | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Later victories | <item_gold> | 35 | Set out | <prop_stamina> | 0
      Hud_Lobby: 1 | Lampling1 | <bar 0.00> | 0 | /63 -> Adventure; 100 - <icon_mail> | <mark> | <icon_list>
    - 7 LobbyRoom, CharacterThumbnail
tap SetOutPanel.OnClickStart
    + ChapterStageStart: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R> | <Chapter_Forest_Start_porter> | The First Lamp | <Chapter_Forest_00> | <Chapter_Forest_01> | Three lamps to light. An easy job, they say. | Cards that give Shield give 1 more. | It's a long way. Take this with you! | <bubble_tail> | Step outside
    + SnackInfo: <snack_crusty_baguette>
    + InstanceBuffNameController: <star> | Crusty Baguette
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 0 | Stage 1 | The First Lamp | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
    - Hud_Lobby
tap ChapterStageStart.OnClickNext
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
    - ChapterStageStart, SnackInfo, InstanceBuffNameController
tap ChapterView.OnClickEnter
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + PlayerInfo: 34/34 | <intent_attack> | <일반공격-약> | 5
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
    + TutorialUsingCard: <finger>
    - Lobby_Root, GuideMissionLobbyItem, 2 LobbyRoom, SingleMode_Root, LobbyChapterTitle, SetOutPanel, ChapterView, Road, 3 SingleModeStageItem, StageCard
drag "Dazzle" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 0 -> 1; 3 -> 2
      PlayerInfo: 34/34 -> <bar 0.82> | <bar 0.82> | 28/34
    + IcoBuff: <buff_on_target> | 1
    + CanvasVX: Deals 5 damage.
    - CardFace, SkillCardInfo, TutorialUsingCard
drag "Hood Up" enemyPivot2/Battle_MonsterInfo
      Ingame_Root: 1 -> 2; 2 -> 1
      PlayerInfo: 75/75 + <shield> | 7
    - CardFace, SkillCardInfo
tap OnClickTurnEnd
      Ingame_Root: 5 -> 0; 2 -> 5; 1 -> 3; Turn 1 -> Turn 2
      PlayerInfo: 75/75 - <shield> | 7
      PlayerInfo: 5 -> 4 | <방어>
      CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. -> <card_defence> | <hood_up> | Hood Up | Gain 7 Shield.; 0 -> 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 7 Shield. | <gem_normal> | <orb_mana> | 1
    - IcoBuff, CanvasVX
tap OnClickTurnEnd
      Ingame_Root: 0 -> 5; 5 -> 0; Turn 2 -> Turn 3
      PlayerInfo: 75/75 -> <bar 0.95> | <bar 0.95> | 71/75
      PlayerInfo: 28/34 + <shield> | 4; 4 | <방어> -> 6
      Hud_Battle: 75/75 -> 71/75
server POST cheat/clear-stage {}
restart
    + Ingame_Root: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R> | <fade_up>
    + RewardCardPopup: Choose a new card | <prop_badge> | +13 | Skip (3/3 left) | <prop_badge> | -10
    + CardFace: <card_attack> | <lantern_flare> | Lantern Flare | Deal 20 damage to every enemy. | <gem_normal> | <orb_mana> | 2 | Attack | Pim
    + CardFace: <card_attack> | <spark_shower> | Spark Shower | Deal 5 damage to a random enemy, 3 times. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_attack> | <moth_dance> | Moth Dance | Deal 3 damage. Draw 1. Vanish. | <gem_normal> | <orb_mana> | 0 | Attack | Pim
      Hud_Battle: 0 -> 13
    - Ingame_Root, PlayerInfo, CardDownButton, 5 SkillCardInfo, 5 CardFace
wait RewardCardPopup
tap CommonNormalCard.OnClickSkillCard
    + OfferedCard: <card_glow>
    + CommonNormalCard: Choose
    + OfferedCard: <card_attack>
    + OfferedCard: <card_attack>
tap CommonNormalCard.OnClickSkillCard
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_GeneralBattle> | <check> | Battle | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <Capling_Lv01> | <Wisp_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Capling, Stray Wisp | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      Hud_Battle: 71/75 -> 75/75; Stage 1 -> Stage 2; The First Lamp - <icon_refresh>; 10 -> 11
    - Ingame_Root, PlayerInfo, RewardCardPopup, 3 OfferedCard, CommonNormalCard, 3 CardFace
tap Hud_Battle.OnClickViewDeckList
    + DeckListPopup: Your cards | <Icon_CardToUse> | <icon_help>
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
key Escape
    - DeckListPopup, 11 CardFace
