# What strangers by the road offer, and what is then to be chosen.
server POST outgame/singleplay-start {"ChapterID": 1}
server POST ingame/start-point-buff {}
server POST cheat/add-badge {"AddValue": 300}
server POST cheat/add-cook {"instnaceBuffID": "popcorn1"}
server POST cheat/change-stage {"StageType": 5, "Value": "umbrella"}
wait ChapterView
    + ChapterView: <Chapter_Forest_Chapter_L> | <Chapter_Forest_Chapter_R>
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    + StageCard: <tile_secondary> | <Icon_Stage_Event> | Encounter | Someone, or something, waits by the road. | Enter
    + Hud_Battle: <tile_rare> | <C_Pim_Dusk_Thumbnail> | <prop_heart> | 75/75 | <prop_badge> | 300 | Stage 1 | The First Lamp | <icon_deck> | 10 | <icon_map> | <icon_settings>
    + InstanceBuffItem_Hud: <snack_crusty_baguette>
    + InstanceBuffItem_Hud: <snack_popcorn>
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Umbrella> | <medallion> | <icon_help> | A Lost Umbrella | It hangs from a branch. There is no rain, yet the umbrella looks worried.
    + EventButton: Exchange 1 card for another. | Open it
    + EventButton: Gain 25 badges. | Find its owner
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(0)
      EventPopup: <icon_help> - A Lost Umbrella | It hangs from a branch. There is no rain, yet the umbrella looks worried.
    + EventCardListPopup: Exchange a card | Tap the card you want to exchange. | 1 left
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
    - 2 EventButton
tap CommonNormalCard.OnClickSkillCard
    + ChangeCardPopup: Exchange a card | <arrow_right> | <card_back> | Cancel | OK
    + CardFace: <card_attack> | <dazzle> | Dazzle | Deal 6 damage. Apply 1 Dazzled. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
tap ChangeCardPopup.OnClickOk
  wait EnchantCardResult
  gone EnchantCardResult
      EventPopup: <icon_help> + A Lost Umbrella | A gust comes out of the umbrella, and one of your cards is no longer itself.
    + EventButton: Take up the lamp and walk on. | Move on
    - EventCardListPopup, 11 CardFace, ChangeCardPopup
server POST cheat/change-stage {"StageType": 5, "Value": "scales"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    - EventPopup, EventButton
wait ChapterView
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Scales> | <medallion> | <icon_warning> | The Crooked Scales | A masked trader holds out a pair of scales: a snack on one side, nothing on the other. "Let us be fair."
    + EventButton: Lose 11 HP. Improve 1 snack. | Weigh in your strength (from 30% HP)
    + EventButton: Pay 50 badges. Choose 1 snack. | Weigh in badges
    + EventButton: Nothing happens. | Decline politely
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(0)
      EventPopup: <icon_warning> - The Crooked Scales | A masked trader holds out a pair of scales: a snack on one side, nothing on the other. "Let us be fair."
    + SnackListPopup: Improve a snack | Tap the snack that could taste better. | 1 left
    + SnackInfo: <snack_crusty_baguette>
    + InstanceBuffNameController: <star> | Crusty Baguette
    + SnackInfo: <snack_popcorn>
    + InstanceBuffNameController: <star> | Popcorn
      Hud_Battle: 75/75 -> 64/75
    - 3 EventButton
tap Popcorn
    + SnackReinforcePopup: Improve this snack? | <arrow_right> | Every third turn, all enemies lose 7 HP. | Every third turn, all enemies lose 10 HP. | Cancel | Enhance
    + SnackInfo: <snack_popcorn>
    + InstanceBuffNameController: <star> | Popcorn
    + SnackInfo: <snack_popcorn>
    + InstanceBuffNameController: <star> | <star> | Popcorn
tap OnClickOk
    + SnackResultAniPopup: It tastes better now! | <arrow_right> | Every third turn, all enemies lose 7 HP. | Every third turn, all enemies lose 10 HP.
      InstanceBuffItem_Hud: + <tile_rare>
    - SnackReinforcePopup
server POST cheat/change-stage {"StageType": 5, "Value": "scales"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    - EventPopup, SnackListPopup, 4 SnackInfo, 4 InstanceBuffNameController, SnackResultAniPopup
wait ChapterView
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Scales> | <medallion> | <icon_warning> | The Crooked Scales | A masked trader holds out a pair of scales: a snack on one side, nothing on the other. "Let us be fair."
    + EventButton: Lose 11 HP. Improve 1 snack. | Weigh in your strength (from 30% HP)
    + EventButton: Pay 50 badges. Choose 1 snack. | Weigh in badges
    + EventButton: Nothing happens. | Decline politely
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(1)
      EventPopup: <icon_warning> - The Crooked Scales | A masked trader holds out a pair of scales: a snack on one side, nothing on the other. "Let us be fair."
    + SnackListPopup: Take a snack | Tap the snack you like best. | 1 left
    + SnackInfo: <snack_lemon_drop>
    + InstanceBuffNameController: <star> | Lemon Drop
    + SnackInfo: <snack_rice_cracker>
    + InstanceBuffNameController: <star> | Rice Cracker
    + SnackInfo: <snack_pancakes>
    + InstanceBuffNameController: <star> | Pancakes
      Hud_Battle: 300 -> 250
    - 3 EventButton
tap "Lemon Drop"
    + SnackAcquisitionRemovePopup: Take this snack? | Each hit of a battle's first card deals 6 more damage. | Cancel | Take
    + SnackInfo: <snack_lemon_drop>
    + InstanceBuffNameController: <star> | Lemon Drop
tap OnClickOk
      EventPopup: <icon_warning> + The Crooked Scales | Clink. "A pleasure," says the mask, which seems to be smiling now.
    + EventButton: Take up the lamp and walk on. | Move on
    + InstanceBuffItem_Hud: <snack_lemon_drop>
    - SnackListPopup, 4 SnackInfo, 4 InstanceBuffNameController, SnackAcquisitionRemovePopup
server POST cheat/change-stage {"StageType": 5, "Value": "cart"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    - EventPopup, EventButton
wait ChapterView
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Cart> | <medallion> | <icon_gift> | Marla's Old Cart | The old handcart stands here all by itself, with a note: "The big one is on its way. Ring if you are hungry."
    + EventButton: The food truck comes. | Ring the bell
    + EventButton: Lose 4 HP. Gain 35 badges. | Do the dishes
    + EventButton: Exchange 1 snack for another. | Add some spice
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(2)
      EventPopup: <icon_gift> - Marla's Old Cart | The old handcart stands here all by itself, with a note: "The big one is on its way. Ring if you are hungry."
    + SnackListPopup: Exchange a snack | Tap the snack you want to exchange. | 1 left
    + SnackInfo: <snack_crusty_baguette>
    + InstanceBuffNameController: <star> | Crusty Baguette
    + SnackInfo: <snack_popcorn>
    + InstanceBuffNameController: <star> | <star> | Popcorn
    + SnackInfo: <snack_lemon_drop>
    + InstanceBuffNameController: <star> | Lemon Drop
    - 3 EventButton
tap "Popcorn"
    + SnackChangePopup: Exchange this snack? | <arrow_right> | ? | Every third turn, all enemies lose 10 HP. | Cancel | OK
    + SnackInfo: <snack_popcorn>
    + InstanceBuffNameController: <star> | <star> | Popcorn
tap OnClickOk
    + SnackResultAniPopup: It's a different snack now | <arrow_right> | Every third turn, all enemies lose 10 HP. | Start every battle with 2 Power.
    + SnackInfo: <snack_chili_skewer>
    + InstanceBuffNameController: <star> | <star> | Chili Skewer
      InstanceBuffItem_Hud: <snack_popcorn> -> <snack_chili_skewer>
    - SnackChangePopup
server POST cheat/change-stage {"StageType": 5, "Value": "archive"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    - EventPopup, SnackListPopup, 5 SnackInfo, 5 InstanceBuffNameController, SnackResultAniPopup
wait ChapterView
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Archive> | <medallion> | <icon_help> | The Forest Archive | A shelf without a library, and a hedgehog in front of it. "Returns on the left," he says.
    + EventButton: Pay a late fee of 20 badges. Remove 1 card. | Return a card
    + EventButton: Give up 1 snack. Gain 60 badges. | Leave a snack
    + EventButton: Gain a random card. | Browse quietly
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(1)
      EventPopup: <icon_help> - The Forest Archive | A shelf without a library, and a hedgehog in front of it. "Returns on the left," he says.
    + SnackListPopup: Give up a snack | Tap the snack you can do without. | 1 left
    + SnackInfo: <snack_crusty_baguette>
    + InstanceBuffNameController: <star> | Crusty Baguette
    + SnackInfo: <snack_chili_skewer>
    + InstanceBuffNameController: <star> | <star> | Chili Skewer
    + SnackInfo: <snack_lemon_drop>
    + InstanceBuffNameController: <star> | Lemon Drop
      Hud_Battle: 250 -> 310
    - 3 EventButton
tap "Lemon Drop"
    + SnackAcquisitionRemovePopup: Give up this snack? | Each hit of a battle's first card deals 6 more damage. | Cancel | Give up
    + SnackInfo: <snack_lemon_drop>
    + InstanceBuffNameController: <star> | Lemon Drop
tap OnClickOk
      EventPopup: <icon_help> + The Forest Archive | "No food in the archive," he says, and eats it with great care.
    + EventButton: Take up the lamp and walk on. | Move on
    - SnackListPopup, 4 SnackInfo, 4 InstanceBuffNameController, SnackAcquisitionRemovePopup, InstanceBuffItem_Hud
server POST cheat/change-stage {"StageType": 5, "Value": "picnic"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    - EventPopup, EventButton
wait ChapterView
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Picnic> | <medallion> | <icon_gift> | A Monsters' Picnic | A chequered blanket, sandwiches, and a capling who waves at you. "No fighting at the table. Do sit down."
    + EventButton: Heal 15 HP. | Join them
    + EventButton: Gain 1 snack and 1 curse. | Run off with the basket
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(1)
      EventPopup: <icon_gift> - A Monsters' Picnic | A chequered blanket, sandwiches, and a capling who waves at you. "No fighting at the table. Do sit down."
    + SnackResultPopup: A tasty snack! | A random enemy starts each battle with 1 Dazzled.
    + SnackInfo: <snack_sour_pickle>
    + InstanceBuffNameController: <star> | Sour Pickle
    + SkillSymbol: Dazzled | Takes 50% more damage.
    + InstanceBuffItem_Hud: <snack_sour_pickle>
    - 2 EventButton
server POST cheat/change-stage {"StageType": 5, "Value": "mirror"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
      Hud_Battle: 10 -> 11
    - EventPopup, SnackResultPopup, SnackInfo, InstanceBuffNameController, SkillSymbol
wait ChapterView
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Mirror> | <medallion> | <icon_gift> | The Flattering Mirror | "Oh, it is you," says the mirror. "Taller than I remember. Is that a new look?"
    + EventButton: Enhance 2 random cards. Gain 1 curse. | Believe every word
    + EventButton: Exchange 2 cards for others. | Ask for advice
    + EventButton: Heal 6 HP. | Return the compliment
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(0)
  see Unanswered Letter
  gone EnchantCardResult
      EventPopup: "Oh, it is you," says the mirror. "Taller than I remember. Is that a new look?" -> You walk taller. So does your shadow.
      EventButton: Enhance 2 random cards. Gain 1 curse. | Believe every word -> Take up the lamp and walk on. | Move on
      Hud_Battle: 11 -> 12
    - 2 EventButton
server POST cheat/change-stage {"StageType": 5, "Value": "lamp"}
restart
    + Road: <night>
    + SingleModeStageItem: <lamp_pool> | <lamp_lit> | <medallion> | <medallion_gold> | <Icon_Stage_Event> | Encounter | Stage 1 | <pointer>
    + SingleModeStageItem: <lamp_dark> | <medallion> | <Icon_Stage_GeneralBattle> | Battle | Stage 2
    + SingleModeStageItem: <lamp_dark> | <Porter_Lv03> | <medallion> | <Icon_Stage_Boss> | Boss | Stage 3
    - EventPopup, EventButton
wait ChapterView
tap ChapterView.OnClickEnter
    + EventPopup: <Event_Lamp> | <medallion> | <icon_help> | The Shy Lamp | Nobody has lit it for years. It looks at the ground and hopes that you have not noticed.
    + EventButton: Lose 6 HP. Choose a card to gain. | Light it
    + EventButton: You rest here. | Sit down beside it
    + EventButton: Nothing happens. | Pretend not to see
    - Road, 3 SingleModeStageItem
tap EventButton.OnClickBtn(0)
      EventPopup: <icon_help> - The Shy Lamp | Nobody has lit it for years. It looks at the ground and hopes that you have not noticed.
    + EventCardListPopup: Take a card | Tap the card you want. | 1 left
    + CardFace: <card_defence> | <night_watch> | Night Watch | Gain 15 Shield now and 7 next turn. | <gem_normal> | <orb_mana> | 2 | Defence | Pim
    + CardFace: <card_attack> | <fairy_lights> | Fairy Lights | Deal 3 damage for each attack card in your deck (4). | <gem_normal> | <orb_mana> | 2 | Attack | Pim
    + CardFace: <card_utility> | <bellows> | Bellows | Gain 2 Power, then double all you have. Vanish. | <gem_normal> | <orb_mana> | 1 | Trick | Pim
      Hud_Battle: 64/75 -> 58/75
    - 3 EventButton
tap CommonNormalCard.OnClickSkillCard
    + GainRemoveCardPopup: Take this card? | Cancel | Take
    + SkillSymbol: Shield | Stops that much damage until your next turn.
    + CardFace: <card_defence> | <night_watch> | Night Watch | Gain 15 Shield now and 7 next turn. | <gem_normal> | <orb_mana> | 2 | Defence | Pim
tap GainRemoveCardPopup.OnClickBtn
      EventPopup: <icon_help> + The Shy Lamp | It blinks, yawns, and shows you what it has been hiding in the grass.
    + EventButton: Take up the lamp and walk on. | Move on
      Hud_Battle: 12 -> 13
    - EventCardListPopup, 4 CardFace, GainRemoveCardPopup, SkillSymbol
