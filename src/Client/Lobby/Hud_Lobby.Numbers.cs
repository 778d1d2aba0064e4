/*
 * Keeps the bar's gold, gems, stamina and pass in step with the player's data. Gold, gems and
 * stamina each have a field holding the number last shown, from which the next change is animated.
 * UpdateCurrency counts from those numbers to the present ones, while ShowCurrencies replaces them
 * at once. Stamina also renews itself: its countdown calls StaminaProcess again until the cap is
 * reached.
 */
namespace Vantor.Client;

// What the player has: gold, gems, stamina with its countdown, and the pass.
public sealed partial class Hud_Lobby
{
    private Label _GoldText = null!, _CashText = null!, _StaminaText = null!, _StaminaFullText = null!;
    private CurrencyAnimation _gold = null!, _cash = null!, _stamina = null!;
    private TimeTracker _timeTracker = null!;
    private SceneObject _timeObj = null!;
    public SceneObject _cashShopAlert = null!, _goldShopAlert = null!;

    private Image _sliderBattlePass = null!, _battlePassIcon = null!;
    private Label _textBattlePass = null!;
    private SceneObject _battlePassBlurObj = null!, _maxObjBattlePass = null!;
    private SceneObject _goReapeatIcon = null!, _goBattlePassRewardIcon = null!;
    private ClipPlayer _battlePassAnim = null!;

    /// <summary>
    /// What the labels last showed, not what the player owns; the next count starts from here.
    /// </summary>
    public long _GoldValue, _CashValue;
    private long staminaValue;
    /// <summary>
    /// Null until the first refresh, so filling the bar for the first time plays no animation.
    /// </summary>
    [NotCloned] private (int Level, long Exp)? _oldPass;

    private static long StaminaCap => Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.AUTO_FULL_STAMINA_VALUE);

    /// <summary>Counts everything from what is shown to what the player has now.</summary>
    public void UpdateCurrency()
    {
        SetGold(Player.Gold);
        SetCash(Player.GetTotalCash());
        RefreshBattlePass();
        RefreshUserLevel();
        StaminaProcess(effect: true);
    }

    /// <summary>Shows what the player has at once: the lobby has just been entered.</summary>
    public void ShowCurrencies()
    {
        // The shown values are set along with the labels, or the next Count would start from an
        // outdated number.
        _GoldValue = Player.Gold;
        _CashValue = Player.GetTotalCash();
        _GoldText.Text = util.ToCurrency(_GoldValue);
        _CashText.Text = util.ToCurrency(_CashValue);
        StaminaProcess(effect: false);
    }

    public void SetGold(long gold) => Count(_gold, _GoldText, ref _GoldValue, gold, "FX_Outgame_Gold_get.wav");
    public void SetCash(long cash) => Count(_cash, _CashText, ref _CashValue, cash, "FX_Outgame_Cash_get.wav");
    public void SetStamina(long value) => _StaminaText.Text = value.ToString();

    /// <summary>
    /// Animates from the shown number to the new one. With 500 shown and 800 owned it counts up by
    /// 300 with the sound; from 800 down to 500 it counts silently.
    /// </summary>
    private void Count(CurrencyAnimation difference, Label text, ref long shown, long value, string sound)
    {
        difference.PlayAni(value, shown);
        if (value > shown) SoundManager.Instance.PlayFx(sound);
        text.Object.GetOrAdd<TextChangeEffect>().SetNum(shown, value, 1, isCurrency: true);
        // Overwritten last, since the steps above still need the old number.
        shown = value;
    }

    // ---- stamina ----

    /// <summary>Reckons the stamina anew and starts its countdown when it still grows.</summary>
    public void StaminaProcess(bool effect)
    {
        // Kept before the new reckoning, so that the animation has both ends of the change.
        long shown = staminaValue;
        staminaValue = util.GetCurrentStamina();
        if (effect) _stamina.PlayAni(staminaValue, shown);
        SetStamina(staminaValue);
        _timeObj.SetActive(staminaValue < StaminaCap);
        // When the countdown ends, this method runs again and starts the next one. At the cap no
        // new countdown is started, which ends the chain.
        if (staminaValue < StaminaCap)
            _timeTracker.CountDown(util.GetStaminaTimeTrackerSettingTime(), () => StaminaProcess(effect: true));
    }

    // ---- the pass ----

    public void RefreshBattlePass()
    {
        // Without a pass or its level table the display stays as it was.
        if (Player.BattlePass is not { } pass || PassLevels.Of(pass) is not { } levels) return;

        bool repeats = pass.IsRepeating(levels);
        _goReapeatIcon.SetActive(repeats);
        _textBattlePass.Object.SetActive(!repeats);
        _textBattlePass.Text = pass.Level.ToString();

        // A repeating pass has one fixed length; otherwise the row of the current level gives it.
        // A missing row or a length of zero leaves the gauge empty instead of dividing by it. The
        // cast keeps the fraction: 30 of 120 fills 0.25.
        long? length = repeats ? levels.Repeat.Exp : levels.All.Find(row => row.Level == pass.Level)?.Exp;
        _sliderBattlePass.Fill = length > 0 ? (float)pass.Exp / length.Value : 0;
        _sliderBattlePass.SetSprite("Atlas_Common", pass.IsPaid ? "GaugeBar_Yellow" : "GaugeBar_SkyBlue");
        _sliderBattlePass.SetSpriteGrayScale(pass.IsDailyLimit());

        _battlePassIcon.SetSprite("Atlas_Common", pass.IsPaid ? "Icon_BettlePass_Step" : "Icon_NormalPass");
        _battlePassBlurObj.SetActive(pass.IsPaid);
        _goBattlePassRewardIcon.SetActive(pass.HasReward());
        _maxObjBattlePass.SetActive(Player.CheckBattlePassDailyMax());

        // Level and experience are compared as a pair, so going from level 3 with 90 to level 4
        // with 10 counts as a change although the experience fell.
        bool hasGrown = _oldPass is { } old && old != (pass.Level, pass.Exp);
        if (hasGrown && _battlePassAnim.Object.IsActive) _battlePassAnim.Play();
        // Remembered even if nothing was played, so a change made while the animation was hidden
        // is not replayed later.
        _oldPass = (pass.Level, pass.Exp);
    }

    /// <summary>Marks the plus buttons whose shelf has something for a video.</summary>
    public void ShowShopAlerts()
    {
        // While the shop is locked both marks stay off. The tab keys are the ones that
        // OnClickCurrency opens, so a mark and its button must be changed together.
        bool isOpen = Player.HasOpened(Define.ContentsUnlockType.Shop);
        _goldShopAlert.SetActive(isOpen && HasGift("200"));
        _cashShopAlert.SetActive(isOpen && HasGift("202"));

        static bool HasGift(string tab) => ShopTables.Tabs.GetData(tab) is { } row && ShopTabElement.HasGift(row);
    }
}
