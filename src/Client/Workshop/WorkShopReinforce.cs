using System.Collections;

namespace Vantor.Client;

/// <summary>Makes a piece stronger out of others: its next levels before the work, and how it climbs them afterwards.</summary>
public sealed class WorkShopReinforce : WorkshopPanel
{
    private const float PreviewSeconds = .3f, ResultSeconds = 1.2f;

    private SceneObject _statInfo = null!, _afterObj = null!, _materialObj = null!, _beforeBtn = null!;
    private Label _beforeLv = null!, _beforeStat = null!, _afterLv = null!, _afterStat = null!, _sliderText = null!;
    /// <summary>The experience that the piece has, and behind it what it would have with the picked materials.</summary>
    private ScrollBar _currentSlider = null!, _afterSlider = null!;
    private MaterialPlaces _materials = null!;
    private ButtonController _btn = null!;
    private Particles _iconEff = null!;
    private ClipPlayer _statEff = null!;

    /// <summary>The piece that was last shown, and how far its bar was filled: the next preview goes on from there.</summary>
    [NotCloned] private UserEquipment? _shown;
    [NotCloned] private float _shownPlace;

    public override void Setup()
    {
        Stop(nameof(Climb));
        ShowBench("작업실_강화할것없음", piece => piece.GetReinforceLevel() < piece.GetMaxReinforceLv());
        _statInfo.SetActive(Target != null);
        _materialObj.SetActive(Target != null);
        _beforeBtn.SetActive(Materials.Count == 0);
        _btn.Object.SetActive(Materials.Count > 0);
        _materials.Setup(Materials);

        if (Target is { } piece) ShowPreview(piece);
        _shown = Target;

        if (WorkshopRules.GetReinforcePrice(Materials) is not { } price) return;
        _btn.Offer(price, "작업실_강화");
        _btn._btnAction = OnClickReinforce;
    }

    private void ShowPreview(UserEquipment piece)
    {
        int now = piece.GetReinforceLevel();
        ShowLevel(piece, now);

        int exp = Math.Min(Page.GetTotalExp(), piece.GetMaxReinforceLvExp());
        var (level, gained, needed) = piece.GetReinforceProgress(exp);
        _afterLv.Text = $"Lv.{level}";
        _afterStat.Text = $"{piece.GetBasicStatusValue(level)}";
        _afterObj.SetActive(level != now);
        _sliderText.Text = util.Progress(gained, needed);

        float to = Place(piece, exp);
        // Through many levels in so short a time the bar would only flicker.
        float from = _shown?.Seq == piece.Seq ? Math.Clamp(_shownPlace, to - 1, to + 1) : to;
        _shownPlace = to;
        ShowOwn((int)from);
        Run(Climb(_afterSlider, piece, from, to, PreviewSeconds, ShowOwn));

        // Its own experience is seen on its own level only; on the levels above, the bar begins empty.
        void ShowOwn(int reached)
        {
            float own = Place(piece, piece.ReinforceExp);
            _currentSlider.Shown = reached == now ? Fill(piece, own) : 0;
        }
    }

    private void ShowLevel(UserEquipment piece, int level)
    {
        _beforeLv.Text = $"Lv.{level}";
        _beforeStat.Text = $"{StatName(piece)} {piece.GetBasicStatusValue(level)}";
    }

    /// <summary>How far so much experience brings a piece, counted in levels: 3.5 is half way from level 3 to 4.</summary>
    private static float Place(UserEquipment piece, int exp)
    {
        var (level, gained, needed) = piece.GetReinforceProgress(exp);
        return level == piece.GetMaxReinforceLv() ? level : level + (float)gained / needed;
    }

    /// <summary>The filled share of a bar at that place.</summary>
    private static float Fill(UserEquipment piece, float place) => place >= piece.GetMaxReinforceLv() ? 1 : place % 1;

    /// <summary>Fills or empties a bar through all the levels on the way.</summary>
    /// <param name="reached">told each new level</param>
    /// <param name="moved">told at each step</param>
    private IEnumerator Climb(
        ScrollBar bar, UserEquipment piece, float from, float to, float seconds, Action<int> reached, Action? moved = null)
    {
        int level = (int)from;
        float spent = 0;
        while (from != to && spent < seconds)
        {
            ShowPlace(from + (to - from) * spent / seconds);
            yield return null;
            spent += World.Clock.Delta;
        }
        ShowPlace(to);

        void ShowPlace(float place)
        {
            bar.Shown = Fill(piece, place);
            if ((int)place != level)
            {
                level = (int)place;
                reached(level);
            }
            moved?.Invoke();
        }
    }

    // ---- buttons ----

    public void OnClickUnavailable() => MessageBoxConfirm.Notify("작업실_강화재료선택");
    public void OnClickAutoSelect() => Page.SetAutoSelect();

    public void OnClickReinforce()
    {
        if (Target is not { } piece || WorkshopRules.GetReinforcePrice(Materials) is not { } price) return;
        if (!Page.EnableReinforce(isToast: true)) return;

        AskPrice(price, "작업실_강화", "대장간_강화", () =>
        {
            var materials = Materials.ConvertAll(material => material.Seq);
            var request = new EquipmentReinforce { EquipmentIndex = piece.Seq, MaterialEquipments = materials };
            NetworkManager.Instance.Request("equipment/reinforce", request);
        });
    }

    // ---- the result ----

    /// <summary>The piece climbs from what it was to what it is; then the page goes on.</summary>
    public void ResultReinforce(UserEquipment before, UserEquipment after, Action done) => Run(ShowResult(before, after, done));

    private IEnumerator ShowResult(UserEquipment before, UserEquipment after, Action done)
    {
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Interface, this);
        _afterSlider.Shown = 0;
        _afterObj.SetActive(false);
        SoundManager.Instance.PlayFx("FX_Enhance_Gauge.wav");

        float from = Place(before, before.ReinforceExp);
        float to = Place(after, after.ReinforceExp);
        int needed = before.GetReinforceProgress(before.ReinforceExp).Way;
        yield return Climb(_currentSlider, before, from, to, ResultSeconds, Rise, CountUp);
        yield return Wait.Seconds(.25);
        _shown = null;
        done();

        void Rise(int level)
        {
            needed = before.GetReinforceProgress(before.GetReinforceLevelSetting(level)!.NeedExp).Way;
            SoundManager.Instance.PlayFx("FX_Enhance_LevelUp.wav");
            _iconEff.Play();
            _statEff.Play();
            ShowLevel(before, level);
        }

        void CountUp() => _sliderText.Text = util.Progress((int)MathF.Round(_currentSlider.Shown * needed), needed);
    }
}
