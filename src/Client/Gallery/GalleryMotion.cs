using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>A page of the gallery: cards that can be dragged on to a table, a clip whose end is awaited,
/// and every ease beside the others.</summary>
public sealed class GalleryMotion : Component
{
    private GalleryCard _card = null!;
    private SceneObject _table = null!, _ease = null!, _burst = null!;
    private Label _news = null!;
    private ClipPlayer _banner = null!;

    protected override void OnFirstFrame()
    {
        for (int i = 0; i < 5; i++)
        {
            // A fan: the card in the middle lies highest and straight.
            var card = _card.Object.Clone(_card.Object.Parent).Get<GalleryCard>()!;
            int fromMiddle = i - 2;
            var home = new Vector2(fromMiddle * 85, -MathF.Abs(fromMiddle) * 8);
            card.Deal(Table.Get<TableSkill>().GetRowByIndex(i * 2), home, turn: fromMiddle * -4);
            card.Dropped = () => OnDropped(card);
        }

        foreach (var (i, name) in Eases.Names.Index())
        {
            var line = _ease.Clone(_ease.Parent);
            line.SetActive(true);
            line.Find("Name")!.Get<Label>()!.Text = name;
            Run(GoToAndFro(line.FindDeep("Dot")!, Eases.Find(name)!));
        }
    }

    private static IEnumerator GoToAndFro(SceneObject dot, Ease ease)
    {
        float x = 52;
        while (true)
        {
            dot.MoveTo(new(x, 0), 1, ease);
            yield return Wait.Seconds(1.4);
            x = -x;
        }
    }

    private bool OnDropped(GalleryCard card)
    {
        if (!_table.Box.Contains(card.Box.WorldPoint)) return false;
        _news.Text = $"{StringHelper.GetString("스킬이름_" + card.Data!.Id)} lies on the table";
        _burst.GetInChildren<Particles>()!.Play();
        return true;
    }

    public void PlayBanner() => Run(Wave());

    private IEnumerator Wave()
    {
        _news.Text = "...";
        yield return _banner.Played("gallery_banner");
        _news.Text = "The clip is over";
    }
}

/// <summary>A card that follows the finger, and flies back when it is let go beside the table.</summary>
public sealed class GalleryCard : Component, IBeginDrag, IDrag, IEndDrag
{
    private CommonNormalCard _face = null!;
    private Vector2 _home;
    private float _turn;

    /// <summary>Says whether the card may stay where it is.</summary>
    [NotCloned] public Func<bool>? Dropped;
    public SkillData? Data => _face.Data;

    public void Deal(SkillData card, Vector2 home, float turn)
    {
        _home = home;
        _turn = turn;
        _face.SetSkill(card, index: 0, CardSettingOption.None, setGrade: 1);
        Object.SetActive(true);
        Object.MoveTo(home, .3f, Eases.OutBack);
        Object.TurnTo(turn, .3f);
    }

    public void OnBeginDrag(PointerEvent e)
    {
        Object.MoveToLast();
        Object.TurnTo(0, .12f);
        Object.ScaleTo(new(.85f), .12f, Eases.OutBack);
    }

    public void OnDrag(PointerEvent e) => Box.WorldPoint = e.Point;

    public void OnEndDrag(PointerEvent e)
    {
        Object.ScaleTo(new(.7f), .15f);
        if (Dropped?.Invoke() == true) return;
        Object.MoveTo(_home, .3f, Eases.OutBack);
        Object.TurnTo(_turn, .3f);
    }
}
