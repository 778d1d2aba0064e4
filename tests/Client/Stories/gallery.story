# ./play --gallery
# The parts of which pages are made, each touched once.
tap Widgets
    + Gallery: Buttons | Play | Agree | Everything else | Destroy | (off) | Not now | <star> | <arrow_right> | A bare button shows only what stands in it | Values | (on) | <toggle_on> | <toggle_off> | (on) | <checkbox_on> | Music | <radio_off> | Way 1 | <radio_off> | Way 2 | <radio_off> | Way 3 | <bar 0.60> | <knob> | Your name | Your name | Rare | <arrow_down> | 1,234 | 3 | <tile_legend> | <gem_rare> | Lists and texts | Row 1 | Drag me, throw me | Take | Row 2 | Drag me, throw me | Take | Row 3 | Drag me, throw me | Take | Row 4 | Drag me, throw me | Take | Row 5 | Drag me, throw me | Take | Row 6 | Drag me, throw me | Take | Row 7 | Drag me, throw me | Take | Row 8 | Drag me, throw me | Take | Row 9 | Drag me, throw me | Take | Row 10 | Drag me, throw me | Take | Row 11 | Drag me, throw me | Take | Row 12 | Drag me, throw me | Take | Buffs | Cards | Dialogs | Equipment | Figures | Lists | Looks | Monsters | Motion | Numbers | Parts | Snacks | Sounds | Trials | Widgets | Words
    + UIDropDownCustom: 한국어 | <arrow_right>
tap "Way 2"
      Gallery: <radio_off> -> (on) | <radio_on>
tap Music
      Gallery: (on) | <checkbox_on> -> <checkbox_off>
tap "Rare"
      Gallery: <arrow_down> + (on) | Rare | Hero | Legend
tap Hero
      Gallery: Your name - Rare | <arrow_down> | (on) | Rare; Legend -> <arrow_down>
type "Your name" lamp
      Gallery: Your name -> [lamp]
key Escape
drag "Row 4" "Row 1"
tap Lists
      Gallery: - Buttons | Play | Agree | Everything else | Destroy | (off) | Not now | <star> | <arrow_right> | A bare button shows only what stands in it | Values | (on) | <toggle_on> | <toggle_off> | <checkbox_off> | Music | <radio_off> | Way 1 | (on) | <radio_on> | Way 2 | <radio_off> | Way 3 | <bar 0.60> | <knob> | [lamp] | Your name | Hero | <arrow_down> | 1,234 | 3 | <tile_legend> | <gem_rare> | Lists and texts | Row 1 | Drag me, throw me | Take | Row 2 | Drag me, throw me | Take | Row 3 | Drag me, throw me | Take | Row 4 | Drag me, throw me | Take | Row 5 | Drag me, throw me | Take | Row 6 | Drag me, throw me | Take | Row 7 | Drag me, throw me | Take | Row 8 | Drag me, throw me | Take | Row 9 | Drag me, throw me | Take | Row 10 | Drag me, throw me | Take | Row 11 | Drag me, throw me | Take | Row 12 | Drag me, throw me | Take
    + GalleryLists: 1,000 rows | To no. 500 | A grid | One in another | Page 1 | Page 2 | Page 3 | Page 4 | Page 5 | Page 6 | Page 7 | Page 8 | Page 9
    + GalleryNumber: No. 1
    + GalleryNumber: No. 2
    + GalleryNumber: No. 3
    + GalleryNumber: No. 4
    + GalleryNumber: No. 5
    + GalleryNumber: No. 6
    + GalleryNumber: No. 7
    + GalleryNumber: No. 8
    + GalleryNumber: No. 9
    + GalleryNumber: No. 10
    + GalleryNumber: No. 1
    + GalleryNumber: No. 2
    + GalleryNumber: No. 3
    + GalleryNumber: No. 4
    + GalleryNumber: No. 5
    + GalleryNumber: No. 6
    + GalleryNumber: No. 7
    + GalleryNumber: No. 8
    + GalleryNumber: No. 9
    + GalleryNumber: No. 10
    + GalleryNumber: No. 11
    + GalleryNumber: No. 12
    + GalleryNumber: No. 13
    + GalleryNumber: No. 14
    + GalleryNumber: No. 15
    + GalleryNumber: No. 16
    + GalleryNumber: No. 17
    + GalleryNumber: No. 18
    + GalleryNumber: No. 19
    + GalleryNumber: No. 20
    + GalleryNumber: No. 21
    + GalleryNumber: No. 1
    + GalleryNumber: No. 2
    + GalleryNumber: No. 3
    + GalleryNumber: No. 4
    + GalleryNumber: No. 5
    - UIDropDownCustom
tap "To no. 500"
      GalleryNumber: No. 6 -> No. 501
      GalleryNumber: No. 7 -> No. 502
      GalleryNumber: No. 8 -> No. 503
      GalleryNumber: No. 9 -> No. 504
      GalleryNumber: No. 10 -> No. 505
      GalleryNumber: No. 1 -> No. 506
      GalleryNumber: No. 2 -> No. 507
      GalleryNumber: No. 3 -> No. 508
      GalleryNumber: No. 4 -> No. 499
      GalleryNumber: No. 5 -> No. 500
tap Numbers
    + GalleryNumbers: Prices | Normal | <item_gold_Small> | 1,500 | (off) | InActive | <item_gold_Small> | 1,500 | (off) | NotEnough | <item_gold_Small> | 1,500 | Amounts | <prop_coin> | 1,200 | Earn 1,500 | Pay 700 | Clocks | until 01-11 00:00 | --:--:-- | In 3 seconds | Heard
    + CharacterStat: Attack | 120(+20) | <better>
    + CharacterStat: Defence | 40
    + Timer: 00:00
    - GalleryLists, 36 GalleryNumber
tap "Earn 1,500"
      GalleryNumbers: 1,200 -> 2,700
tap "Pay 700"
      GalleryNumbers: 2,700 -> 2,000
tap "In 3 seconds"
      GalleryNumbers: --:--:-- -> Now; Heard -> Heard!
tap Dialogs
    + GalleryDialogs: Dialogs | Question | Notice | Early notice | Price | Too dear | Good news | Bad news | Curtain | Card | Reward | Review | Lamps | Other page | Slow answer | Treasure | -
    - GalleryNumbers, 2 CharacterStat, Timer
tap Question
    + MessageBoxConfirm: Information | Close without a review? | Cancel | Confirm
tap OK
      GalleryDialogs: - -> yes
    - MessageBoxConfirm
tap Question
    + MessageBoxConfirm: Information | Close without a review? | Cancel | Confirm
tap Cancel
      GalleryDialogs: yes -> no
    - MessageBoxConfirm
tap "Early notice"
    + MessageBoxConfirm_NoSound: Information | A few kind words would light up the lamplighter's evening. | Confirm
tap Confirm
      GalleryDialogs: no -> read early
    - MessageBoxConfirm_NoSound
tap "Too dear"
    + MessageBoxCurrency: Price | A few kind words would light up the lamplighter's evening. | <item_gold_Small> | 1,200 | To the shop
tap "To the shop"
      GalleryDialogs: read early -> shop
key Escape
    - MessageBoxCurrency
tap "Card"
    + CardFace: <card_utility> | <big_flash> | Big Flash | Apply 3 Dazzled to every enemy. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + SkillSymbol: Vanish | Once played, it is gone for this battle.
    + SkillSymbol: Dazzled | Takes 50% more damage.
key Escape
    - CardFace, 2 SkillSymbol
tap Review
    + ReviewPopup: Enjoying the walk? | <star> | <star> | <star> | <star> | <star> | A few kind words would light up the lamplighter's evening. | Write a review
tap OnClickClose
    + MessageBoxConfirm: Information | Close without a review? | Cancel | Confirm
tap OK
    - ReviewPopup, MessageBoxConfirm
tap Lamps
    + LampPopup: Lamps | <orb_secondary> | <orb_secondary> | <orb_secondary> | 3 lamps are left. | Light one
key Escape
    - LampPopup
tap "Slow answer"
      GalleryDialogs: shop -> answered
tap Reward
    + CommonRewardPopup: For you! | <item_gold> | 1,200 | <item_diamond> | 50 | <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | <Equipment_Season> | <equip_season_lantern> | <Icon_Tab_Season> | <tile_advanced> | <gem_amber> | <item_gold> | 300 | Extra | OK
key Escape
      GalleryDialogs: answered -> taken
    - CommonRewardPopup
tap Treasure
    + ShopGachaPopup: <Gacha_Forest> | <Box_01> | <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01>
    + ShopGachaSwipeDrag: Pull the doors open! | <finger> | <finger>
tap Hint
      ShopGachaPopup: <Box_Door_ff1_01> | <Box_Door_ff2_01> | <Box_Icon_01> -> <Box_Door_bf1_01> | <Box_Door_bf2_01> | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Sun Spear | 1/5 | Skip
    - ShopGachaSwipeDrag
tap Next
      ShopGachaPopup: <Equipment_Legend> | <equip_sun_spear> -> <Equipment_Hero> | <equip_bread_knife>; Sun Spear | 1/5 -> Brave Bread Knife | 2/5
key Escape
      ShopGachaPopup: <Box_01> | <Box_Door_bf1_01> | <Box_Door_bf2_01> -> From the box | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon>; Brave Bread Knife | 2/5 | Skip -> <Equipment_Rare> | <equip_comet_sabre> | <Icon_Tab_Weapon> | <Equipment_Advanced> | <equip_lamp_pole> | <Icon_Tab_Weapon> | <Equipment_Normal> | <equip_brass_poker> | <Icon_Tab_Weapon> | OK
key Escape
    + CommonGuaranteedRewardCompletedPopup: Guaranteed prize | For opening so many boxes! | <Equipment_Legend> | <equip_sun_spear> | <Icon_Tab_Weapon> | Sun Spear | OK
    - ShopGachaPopup
key Escape
    - CommonGuaranteedRewardCompletedPopup
tap Words
    + GalleryWords: 한국어 한마디 남겨 주시면 등불지기가 무척 기뻐합니다. 등불 1개가 남았습니다.  등불 5개가 남았습니다. | English A few kind words would light up the lamplighter's evening. 1 lamp is left.  5 lamps are left. | 日本語 ひとこと残していただけると、灯守りがとても喜びます。 残りのランタンは1つです。  残りのランタンは5つです。 | 简化 留下一句话吧，点灯人会非常高兴。 还剩1盏灯。  还剩5盏灯。 | 傳統的 留下一句話吧，點燈人會非常高興。 還剩1盞燈。  還剩5盞燈。 | Deutsch Ein paar nette Worte machen dem Lampenwärter den Abend hell. Noch 1 Lampe.  Noch 5 Lampen. | français Quelques mots gentils illumineraient la soirée du lanternier. Il reste 1 lanterne.  Il reste 5 lanternes. | 사과를  사과가  사과로 수박을  수박이  수박으로 핌을  핌이  핌으로 마를라를  마를라가  마를라로 등불을  등불이  등불로 서울을  서울이  서울로 3을  3이  3으로 6을  6이  6으로 10을  10이  10으로 빵 2를  빵 2가  빵 2로
    - GalleryDialogs
tap Motion
    + GalleryMotion: Drag a card on to the table | Eases | linear | <dot> | step | <dot> | easeInQuad | <dot> | easeOutQuad | <dot> | easeInOutQuad | <dot> | easeInCubic | <dot> | easeOutCubic | <dot> | easeInOutCubic | <dot> | easeInSine | <dot> | easeOutSine | <dot> | easeInOutSine | <dot> | easeInBack | <dot> | easeOutBack | <dot> | easeOutElastic | <dot> | easeOutBounce | <dot> | - | Play a clip
    + CardFace: <card_utility> | <relight> | Relight | Vanished cards return to your discards. Gain 1 mana. Once a battle. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_attack> | <caught_you> | Caught You! | Deal 15 damage, or 9 and 1 Weary if the enemy plans to attack. | <gem_normal> | <orb_mana> | 1 | Attack | Pim
    + CardFace: <card_utility> | <big_flash> | Big Flash | Apply 3 Dazzled to every enemy. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    + CardFace: <card_defence> | <side_step> | Side Step | Gain 1 Shield. | <gem_normal> | <orb_mana> | 0 | Defence | Pim
    + CardFace: <card_utility> | <borrowed_light> | Borrowed Light | Gain 2 mana. Leaves 2 Soot in your discards. Vanish. | <gem_normal> | <orb_mana> | 0 | Trick | Pim
    - GalleryWords
drag "Hand/Card" Table
      GalleryMotion: - -> Relight lies on the table
tap "Play a clip"
      GalleryMotion: Relight lies on the table -> The clip is over
tap Parts
    + GalleryParts: ToggleGameObject | <orb_experience> | ToggleGraphicColor | Lamp | CurrencyButton | DropDownItem | Pim | <arrow_down> | TextEX, ImageEX | PellarLocalizeChangeText | PlayAnimations, AnimationOnOffObj | AutoResetTween | RealTimeAnimationPlay | ImageSpriteAnimation | SpineAnimationEvent | UIScaler, AnchorController | Effects that put themselves away | Burst | Once | AttachSound | Show | AnimationAttatchSound | Show | UIEffSoundLoop | Show, hide
    + ToggleGameObject: (on) | <checkbox_on>
    + ToggleGraphicColor: <checkbox_off>
    + ToggleObjectController: ToggleObjectController | <checkbox_off> | closed
    + ToggleButton: ToggleButton | On
    + CurrencyButton: <item_gold_Small> | 1,200
    + ImageEX: <prop_lantern>
    + TextEX: From a field
    + PellarLocalizeChangeText: OK
    + PlayAnimations: <orb_experience>
    + AutoResetTween: <orb_secondary>
    + RealTimeAnimationPlay: <prop_lantern>
    + ImageSpriteAnimation: <orb_secondary>
    + UIScaler: <orb_secondary>
    + AnchorController: <orb_experience>
    + UISoundRoot: UISoundAwake in a UISoundRoot | Show
    + ButtonAction: ButtonAction | Press
    - GalleryMotion, 5 CardFace
tap Looks
      Gallery: + 승리 VICTORY 勝利 | The Lamplighter’s Hall | 12,345 | Name over a picture | A sentence on a panel with the word that matters. | 한국어 · English · 日本語 · 简体中文 · 繁體中文 · Deutsch · Français | A hint over a picture | <star> | <star> | <star> | <star> | <tile_rare> | <shield> | <star> | <star> | <orb_mana 0.70> | <orb_health 0.60> | <bar 0.60> | <arrow_right> | <arrow_right> | Light that runs over a thing, seen through a mask | <gem_legend> | <spark>
    - GalleryParts, ToggleGameObject, ToggleGraphicColor, ToggleObjectController, ToggleButton, CurrencyButton, ImageEX, TextEX, PellarLocalizeChangeText, PlayAnimations, AutoResetTween, RealTimeAnimationPlay, ImageSpriteAnimation, UIScaler, AnchorController, UISoundRoot, ButtonAction
