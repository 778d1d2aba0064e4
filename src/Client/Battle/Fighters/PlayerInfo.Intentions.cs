using System.Collections;

namespace Vantor.Client;

// What a monster is going to do, above its head.
public sealed partial class PlayerInfo
{
    /// <summary>The monster is changing its mind, and no blow shakes its figure meanwhile.</summary>
    private bool isPlaySepecialAnim;

    public SceneObject? _goIntention;
    private SceneObject? _goTip;
    private Label _tipText = null!;
    private SceneObject? _intentionSpeical_Eff;
    private ClipPlayer? _intentionAnimation;
    private Image _intentionImage = null!, _intentionBackImage = null!, _intentionBubble = null!;
    private Label _intentionText = null!, _textEnemyScript = null!;
    /// <summary>The speech bubble, which shows and hides itself.</summary>
    private ClipPlayer? _scriptAnimation;
    private Atlas IntentionAtlas => World.Assets.Get<Atlas>(Atlas.Address("Atlas_Intention"))!;

    /// <summary>The monster changes its mind: it drops its plan and announces something worse.</summary>
    public IEnumerator SetSpecialBehaviour()
    {
        isPlaySepecialAnim = true;
        try
        {
            yield return util.WaitAnimation(_animation, "common_monster_emotion");
            Run(BattleEffect.Show(BattleDefine.IntentionChangeEff, _goEffectBottomPivot));
            RefreshBehaviour();
            yield return util.WaitAnimation(_intentionAnimation, "IntentionIdle_change");
        }
        finally { isPlaySepecialAnim = false; }
        ComeToRest();
    }

    /// <summary>The bubble as things stand now: buffs and shields change what an attack will do.</summary>
    public void RefreshBehaviour()
    {
        if (_goIntention != null)
        {
            _goIntention.SetActive(_intentionArr[0] != null && !_isDead);
            if (_goIntention.ActiveSelf) ShowIntention();
            if (IsPointedAt) ShowTip(true);
        }

        // An open popup about this fighter tells the news, too.
        var ui = UIManager.Instance;
        if (!IsMonster) ui.FindPopup<Battle_PlayerBuff_Popup>()?.SetUp(this);
        else if (ui.FindPopup<Battle_Buff_Popup>() is { } popup && popup._triggerPlayer == this) popup.SetUp(this);
    }

    private void ShowIntention()
    {
        FallSilent();
        var signs = Facts.Signs;
        float width = 58;

        int attack = signs.FindIndex(sign => sign.Is(IntentionType.Attack));
        _intentionText.Object.SetActive(attack >= 0);
        if (attack >= 0)
        {
            var (hit, count) = AnnouncedHit();
            _intentionText.Text = count > 0 ? $"{hit}x{count}" : $"{hit}";
            _intentionText.Object.SiblingIndex = attack + 1;   // beside the picture that it counts for
            width += count > 0 ? 48 : 34;
        }

        _intentionBubble.Sprite = World.Assets.Get<Atlas>(Atlas.Address("Atlas_Common"))?[BubbleOf(signs[0])];
        _intentionImage.Sprite = IntentionAtlas[SpriteOf(signs[0])];
        _intentionBackImage.Object.SetActive(signs.Count > 1);
        if (signs.Count > 1)
        {
            _intentionBackImage.Sprite = IntentionAtlas[SpriteOf(signs[1])];
            width += 32;
        }
        _goIntention!.Box.Width = width;

        _intentionSpeical_Eff?.SetActive(Facts.IsPlanSpecial);
        if (!Facts.IsPlanSpecial && _intentionAnimation?.IsPlaying() == false) _intentionAnimation.Play("IntentionIdle");
    }

    private static string BubbleOf(IntentionData intention) => intention.Type switch
    {
        IntentionType.Attack or IntentionType.AttackCount => "intent_attack",
        IntentionType.Defence => "intent_defence",
        IntentionType.Buff => "intent_blessing",
        IntentionType.DeBuff => "intent_ailment",
        _ => "intent_curse",
    };

    private IEnumerator ShakeIntention()
    {
        yield return util.WaitAnimation(_intentionAnimation, "IntentionIdle_attacked");
        if (_goIntention is not { IsActive: true }) yield break;
        if (_intentionAnimation?.IsPlaying() == false) _intentionAnimation.Play("IntentionIdle");
    }

    /// <summary>What the bubble means, in a sentence, while the pointer rests on the monster.</summary>
    private void ShowTip(bool isOn)
    {
        if (_goTip == null) return;
        bool isShown = isOn && _goIntention is { IsActive: true } && Battle.ShowsTips;
        _goTip.SetActive(isShown);
        if (!isShown) return;

        _tipText.Text = DescribeIntentions();
        Arrangement.Now(_goTip);

        // Over the bubble, or beside it where it would reach into the bar above.
        var tip = _goTip.Box;
        bool hasRoom = _goIntention!.Box.Y + tip.Height <= BelowHud - 20;
        if (hasRoom) tip.Place(new(.5f, 1), new(0, 8), tip.SizeDelta, new(.5f, 0));
        else tip.Place(new(0, 1), new(-8, 0), tip.SizeDelta, new(1, 1));
    }

    public string DescribeIntentions()
    {
        var planned = Facts.Signs;
        if (planned.Count < 2) return string.Concat(planned.Select(intention => Describe(intention)));
        return Describe(planned[0], "_COMPLEX") + Describe(planned[1]);
    }

    /// <param name="form">the end of the text's key: the first of two sentences leads over to the other</param>
    private string Describe(IntentionData intention, string form = "")
    {
        var key = "의도설명_" + intention.Id + form;
        var (hit, count) = AnnouncedHit();
        return intention.Type switch
        {
            IntentionType.Attack => StringHelper.GetStringFormat(key, hit * Math.Max(1, count)),
            IntentionType.AttackCount => StringHelper.GetStringFormat(key, hit, count),
            _ => StringHelper.GetString(key),
        };
    }

    /// <summary>An intention's picture; attacks are drawn in three strengths.</summary>
    public string SpriteOf(IntentionData intention)
    {
        if (intention.Id is not ("일반공격" or "연속공격")) return intention.Sprite;

        var (hit, count) = AnnouncedHit();
        float share = (float)(hit * Math.Max(1, count)) / Battle.Facts.Hero.MaxHp;
        return intention.Sprite + share switch
        {
            < .3f => "-약",
            < .5f => "-중",
            _ => "-강",
        };
    }

    private (int Hit, int Count) AnnouncedHit() => Battle.Facts.Announced(Facts);

    /// <summary>The monster acts or dies: the bubble goes, and it may say something while it acts.</summary>
    public IEnumerator CoHideIntentionAni(bool isShowScript)
    {
        if (isShowScript && Facts.Script.Length > 0 && _scriptAnimation != null)
        {
            _textEnemyScript.Text = StringHelper.GetString(Facts.Script);
            _scriptAnimation.Play("IntentionScript");
        }
        if (_goIntention is { IsActive: true }) yield return util.WaitAnimation(_intentionAnimation, "IntentionFadeOut");
        SetOffBehaviour();
    }

    /// <summary>Its words make room for what is to be read there next.</summary>
    public void FallSilent()
    {
        const float fade = .2f;
        if (_scriptAnimation?.State("IntentionScript") is not { Enabled: true } words) return;

        words.Time = Math.Max(words.Time, words.Length - fade);
    }

    /// <summary>Puts the bubble away, with the tip that explains it.</summary>
    public void SetOffBehaviour()
    {
        _goIntention?.SetActive(false);
        _goTip?.SetActive(false);
    }
}
