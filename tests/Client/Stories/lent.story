# Elites and bosses are explained, what gear lends is taken together, and nobody has to take a card.
server POST cheat/cheat-tuto-reset {}
server POST cheat/cheat-clear-tutorial {"clearTutorial": "1,2,3,4,5,6,7,9,12,13,14,15,21,23,30,31"}
server POST cheat/add-item {"ItemForm": {"itemType": "유저경험치", "itemId": "0", "itemValue": 500}}
server POST cheat/add-item {"ItemForm": {"itemType": "장비", "itemId": "lamp_pole", "itemValue": 1}}
server POST outgame/singleplay-start {"ChapterID": 1}
server POST cheat/direct-boss {}
server POST ingame/battle-start {"ChapterID": 1, "StageID": 3}
server POST cheat/clear-stage {}
wait DungeonClearPopup
    + Lobby_Root: <Lobby_Hall> | <gate_swirl> | <gate_light> | PLAY | Daily | <prop_calendar> | <mark> | Events | <prop_event> | <icon_help>
    + LobbyRoom: <room_character> | <icon_character> | Heroes
    + LobbyRoom: <room_equipment> | <icon_equipment> | Equipment
    + LobbyRoom: <room_workshop> | <icon_workshop> | Workshop
    + LobbyRoom: <room_library> | <icon_library> | Library
    + LobbyRoom: <room_shop> | <icon_shop> | Shop
    + LobbyRoom: <room_arena> | <curtain_arena> | <curtain_arena> | <icon_lock> | Lv.8 | <icon_arena> | Arena
    + LobbyRoom: <signpost> | Adventure
    + GuideMissionLobbyItem: <item_gold> | 200 | Clear 1 chapter | 1/1 | Take
    + LobbyRoom: <prop_craft> | Crafting | <icon_lock> | Lv.7
    + LobbyRoom: <prop_gift> | Daily Gift
    + Hud_Lobby: 5 | Lampling1 | <bar 0.56> | 120 | /215 | <prop_stamina> | 60 | /60 | <prop_coin> | 800 | <prop_diamond> | 120 | <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.09> | <tile_hero> | <prop_gift>
    + CharacterThumbnail: <tile_rare> | <C_Pim_Dusk_Thumbnail>
    + DungeonClearPopup: <Chapter_Forest_Boss_L> | <Chapter_Forest_Boss_R> | Through the night! | The First Lamp | Dusk | <icon_camera> | <prop_diamond> | +50 | Claim | Bonus
    + RunScore: Your run | Total | New record | <item_gold> | 300 | <item_diamond> | 20 | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | <item_user_exp> | 70
    + ScoreLine: Stages passed | 3 | +30
    + ScoreLine: Minutes under an hour | 60 | +60
    + ScoreLine: HP left | 75 | +75
    + ScoreLine: Badges left | 26 | +26
    + TextLerpValue: 191
tap DungeonClearPopup.OnClickExitDungeon
    + BattleClearADBonusRewardPopup: A locked cabinet | <box_treasure> | <item_gold> | 100 | A short video opens it. | Leave it | <icon_ad> | Open
tap BattleClearADBonusRewardPopup.OnClickBox
      BattleClearADBonusRewardPopup: 100 - A short video opens it. | Leave it | <icon_ad> | Open
    + OwnVideoPopup: <Room_Kitchen> | Marla's Soup | Still hot when you get there. | <icon_gift> | 3
sleep 8
      Hud_Lobby: 800 -> 900
    + CommonRewardPopup: For you! | <item_gold> | 100 | Extra | Gold | OK
    - BattleClearADBonusRewardPopup, OwnVideoPopup
tap OK
    - DungeonClearPopup, RunScore, 4 ScoreLine, TextLerpValue, CommonRewardPopup
tap Room_Inventory
      Lobby_Root: <prop_event> + <diamond>
      LobbyRoom: Daily Gift + <diamond>
    + EquipmentRoot: <Room_Armoury> | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory> | Stats | <icon_help> | <icon_attack> | Attack | 7 | + | 5 | <icon_defence> | Defence | 4 | + | 5 | <icon_health> | Health | 0 | + | 10 | <icon_luck> | Luck | 6 | + | 5 | Pim | Max HP | <icon_health> | 75 | Heroes | Bag | 6/60
    + CommonNormalCard: <card_curse> | <Equipment_Normal_None> | <equip_brass_poker> | Brass Poker | This piece carries no card. | Equipment | <Icon_Tab_Weapon> | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
    + OwnedList: (on) | All | Gear | <diamond> | Gems | Other | All kinds | <arrow_down> | Highest grade | <arrow_down>
    + ItemSlot: <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_quilted_coat> | <Icon_Tab_Armor> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_travel_cookbook> | <Icon_Tab_BookMark> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Normal> | <equip_copper_bell> | <Icon_Tab_Accessory> | Lv.1 | <medallion> | <check>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
    + ItemSlot: <slot_plus>
      Hud_Lobby: 5 | Lampling1 | <bar 0.56> | 120 | /215 -> Equipment; <icon_mail> | <diamond> | <icon_mission> | <diamond> | <icon_list> | <Icon_NormalPass> | Lantern Pass | 1 | <bar 0.09> | <tile_hero> | <prop_gift> -> <icon_share> | +50
    - 7 LobbyRoom, CharacterThumbnail
tap lamp_pole
    + ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | Lv.1 | <better> | <diamond> | Wear
    - ItemSlot
tap lamp_pole
    ! Equipment changed.
      EquipmentRoot: <Icon_Tab_Accessory> + Beat elites to get equipment cards. On the road your stats add to them.; 5 -> 8
    + CardFace: <card_attack> | <hook_and_pull> | Hook and Pull | Deal 7 damage. Draw 1. | <gem_advanced> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_lamp_pole> | Attack | Equipment | Lv.1
      ItemSlot: <Equipment_Normal> | <equip_brass_poker> -> <Equipment_Advanced> | <equip_lamp_pole>
      ItemSlot: Lv.1 - <better>; <diamond> - Wear
      ItemSlot: <Equipment_Advanced> | <equip_lamp_pole> -> <Equipment_Normal> | <equip_brass_poker>; Lv.1 - <better> | <diamond>
    - CommonNormalCard
server POST outgame/singleplay-start {"ChapterID": 2}
server POST ingame/start-point-buff {}
server POST cheat/change-stage {"StageType": 2}
restart
    + ChapterView: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <CaplingMajor_Lv02> | <medallion> | <medallion_gold> | <Icon_Stage_EliteBattle> | Elite | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <truck> | <medallion> | <Icon_Stage_SnackTruck> | Food truck | Stage 3
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
    + StageCard: <tile_secondary> | <Icon_Stage_EliteBattle> | Elite | Capling Major | <tile_legend> | <prop_badge> | 26 | <Icon_CardDeck> | 1 | <tile_secondary> | <prop_snack> | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 50 | Stage 1 | The Kitchen That Followed | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <tile_rare> | <snack_honey_jar>
    - Lobby_Root, GuideMissionLobbyItem, 2 LobbyRoom, EquipmentRoot, CardFace, 2 EquipmentSlot, OwnedList, 24 ItemSlot, Hud_Lobby
tap ChapterView.OnClickEnter
    + Ingame_Root: <Chapter_Forest_Elite_L> | <Chapter_Forest_Elite_R> | <fade_up> | <pile_draw> | 5 | Draw Pile | <pile_discard> | 0 | Discards | <pile_vanish> | 0 | <orb_mana> | 3 | Mana | End Turn | Turn 1
    + PlayerInfo: 75/75
    + IcoBuff: <buff_camp_cooking_pot> | 3
    + PlayerInfo: 48/48 | <intent_curse> | <소집>
    + CardDownButton: <orb_secondary> | <arrow_down>
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_utility> | <quick_pack> | Quick Pack | Draw 2. Vanish. | <gem_normal> | <orb_mana> | 0
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <lamp_poke> | Lamp Poke | Deal 9 damage. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 7 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1
    + SkillCardInfo: <card_glow>
    + CardFace: <card_defence> | <hood_up> | Hood Up | Gain 6 Shield. | <gem_normal> | <orb_mana> | 1
      Hud_Battle: The Kitchen That Followed + <icon_refresh>
    + TutorialSpot: light on Ingame_Root/Battle_MonsterInfo
    + TutorialSpeech: That one is stronger than the rest. It hits harder, but it carries better things.
    - ChapterView, Road, 5 SingleModeStageItem, StageCard
tap Tutorial_27_EliteMonstar_Start.OnClickClose
    - TutorialSpot, TutorialSpeech
server POST cheat/clear-stage {}
restart
    + Ingame_Root: <Chapter_Forest_Elite_L> | <Chapter_Forest_Elite_R> | <fade_up>
    + RewardListPopup: Spoils
    + RewardListItem: <tile_secondary> | <Common_Item_Icon_08> | 26 badges from the elite | <check>
    + RewardListItem: <tile_secondary> | <snack_chili_skewer> | Chili Skewer ★★ Start every battle with 2 Power. | <check>
    + RewardListItem: <Card_Equipment> | A card from your gear | Take | <icon_skip>
    + RewardListItem: <Icon_CardDeck> | Choose a new card | Take
      Hud_Battle: 50 -> 76
    + InstanceBuffItem_Hud: <tile_rare> | <snack_chili_skewer>
    + TutorialSpot: light on RewardListPopup/Take
    + TutorialSpeech: What you wear has cards of its own.
    - Ingame_Root, PlayerInfo, CardDownButton, 5 SkillCardInfo, 5 CardFace
tap Tutorial_22_EquipmentCard.OnEquipmentCard
    + ChapterEquipmentCardSelectPopup: A card from your gear | (on) | <Icon_Tab_Weapon> | <Icon_Tab_Armor> | <Icon_Tab_BookMark> | <Icon_Tab_Accessory>
    + EquipmentSlot: <icon_search>
    + CardFace: <card_attack> | <hook_and_pull> | Hook and Pull | Deal 10 damage. Draw 1. | <gem_advanced> | <orb_mana> | 1 | <Icon_Tab_Weapon> | <equip_lamp_pole> | Attack | Equipment | Lv.1
    + EquipmentSlot: <icon_lock> | Level 12
    + EquipmentSlot: <icon_lock> | Level 25
      TutorialSpot: light on RewardListPopup/Take -> light on ChapterEquipmentCardSelectPopup/Place1
      TutorialSpeech: What you wear has cards of its own. -> This piece has one for us. Tap it!
tap Tutorial_22_EquipmentCard.OnClickSkillCard
    + CommonNormalCard: Choose
      TutorialSpot: light on ChapterEquipmentCardSelectPopup/Place1 -> light on ChapterEquipmentCardSelectPopup/Place1/Card/Take
      TutorialSpeech: This piece has one for us. Tap it! -> It stays in our deck until the end of the road.
tap Tutorial_22_EquipmentCard.OnClickEquip
      RewardListItem: Take | <icon_skip> -> <check>
      Hud_Battle: 10 -> 11
    - ChapterEquipmentCardSelectPopup, 3 EquipmentSlot, CommonNormalCard, CardFace, TutorialSpot, TutorialSpeech
tap "Choose a new card"
    + RewardCardPopup: Choose a new card | Skip (3/3 left) | <prop_badge> | -10
    + CardFace: <card_attack> | <draught> | Draught | An enemy loses 15 HP, shield or not. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_defence> | <side_step> | Side Step | Gain 2 Shield. | <gem_normal> | <orb_mana> | 0 | Defence | Pim
    + CardFace: <card_attack> | <hundred_sparks> | Hundred Sparks | Hit 5 times for 5 damage each. | <gem_normal> | <orb_mana> | 2 | Attack | Pim
    + TutorialSpot: light on RewardCardPopup/Skip/Pass
    + TutorialSpeech: A light deck often plays better. Skipping costs a few badges.
tap Tutorial_25_RewardCardSkip.OnClickSkip
    + ChapterView: <Chapter_Forest_Normal_L> | <Chapter_Forest_Normal_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <Icon_Stage_EliteBattle> | <check> | Elite | Stage 1
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <AcornPage_Lv01> | <Capling_Lv01> | <medallion> | <medallion_gold> | <Icon_Stage_GeneralBattle> | Battle | Stage 2 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <truck> | <medallion> | <Icon_Stage_SnackTruck> | Food truck | Stage 3
    + SingleModeStageItem: <lamp_dark> | <camp> | <medallion> | <Icon_Stage_Shelter> | Camp | Stage 4
    + SingleModeStageItem: <lamp_dark> | <TeaTrolley_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 5
    + StageCard: <tile_secondary> | <Icon_Stage_GeneralBattle> | Battle | Acorn Page, Capling | <tile_legend> | <prop_badge> | 13 | <Icon_CardDeck> | 1 | Enter
      Hud_Battle: 76 | Stage 1 -> 66 | Stage 2; The Kitchen That Followed - <icon_refresh>
    - Ingame_Root, PlayerInfo, IcoBuff, RewardListPopup, 4 RewardListItem, RewardCardPopup, 3 CardFace, TutorialSpot, TutorialSpeech
