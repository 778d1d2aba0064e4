using System.Collections;

namespace Vantor.Client;

/// <summary>One snack in the bar: what it is, how often it still works,
/// and its words while the pointer rests on it.</summary>
public sealed class InstanceBuffItem_Hud : Component, IPointerEnter, IPointerExit
{
    private Image _image = null!, _tile = null!;
    private Label _TurnCountText_Out = null!;
    private SceneObject _seasonBuff = null!;
    private InstanceBuffToolTip _goToolTip = null!;
    private ClipPlayer _animation = null!;

    [NotCloned] public UserInstanceBuffInfo? _UserInstanceBuff;
    [NotCloned] private Action<int>? _onClick;

    public int SnackIndex => _UserInstanceBuff?.index ?? -1;

    public void Setup(UserInstanceBuffInfo snack, Action<int> onClick)
    {
        var before = _UserInstanceBuff?.RemainTurnCount;
        _UserInstanceBuff = snack;
        _onClick = onClick;
        if (snack.GetSnackData() is not { } row) return;

        _image.SetSprite("Atlas_InstanceBuff", row.Resources.Length > 0 ? row.Resources : "Intention_Buff_A-0001");
        _image.SetSpriteGrayScale(snack.RemainTurnCount == 0);
        _tile.SetSprite("Atlas_Common", TileOf(row));
        _seasonBuff.SetActive(row.BuffType == BuffType.SeasonBuff);
        _TurnCountText_Out.Object.SetActive(snack.RemainTurnCount >= 0);
        _TurnCountText_Out.Text = $"{snack.RemainTurnCount}";
        _goToolTip.Setup(row, snack.RemainTurnCount);
        if (before != snack.RemainTurnCount) _animation.Play("InstanceBuffItem_Hud_in");
    }

    private static string TileOf(InstanceBuffData snack)
    {
        if (snack.BuffType == BuffType.SeasonBuff) return "tile_season";
        return snack.Grade switch
        {
            0 => "tile_curse",
            1 => "tile_normal",
            2 => "tile_rare",
            _ => "tile_legend",
        };
    }

    public void OnClickItem() => _onClick?.Invoke(SnackIndex);
    public void OnPointerEnter(PointerEvent e) => OnClickItem();
    public void OnPointerExit(PointerEvent e) => SetToolTip(false);
    public void SetToolTip(bool isOn) => _goToolTip.Object.SetActive(isOn);
    public void Alert() => _animation.Play("InstanceBuffItem_Hud_action");

    /// <summary>Goes visibly; the others close the gap when it has gone.</summary>
    public void Leave(Action? gone)
    {
        Run(Going());

        IEnumerator Going()
        {
            try { yield return util.WaitAnimation(_animation, "InstanceBuffItem_Hud_remove"); }
            finally { gone?.Invoke(); }
            Object.Destroy();
        }
    }
}

/// <summary>The words of a snack: name and grade, what it does, how long it lasts, and what its terms mean.</summary>
public sealed class InstanceBuffToolTip : Component
{
    private Label _DescText = null!, _TurnCountText = null!;
    private InstanceBuffNameController _nameController = null!;
    private SkillSymbol _symbol = null!;
    private readonly List<SkillSymbol> _symbols = [];

    /// <param name="remainTurnCount">negative for a snack that lasts for the run; none for one that is not held yet</param>
    public void Setup(InstanceBuffData row, int? remainTurnCount = null)
    {
        _nameController.SetUp(row);
        _DescText.Text = StringHelper.GetInstanceBuffDesc(row);
        _TurnCountText.Object.SetActive(remainTurnCount != null);
        _TurnCountText.Text = remainTurnCount < 0
            ? StringHelper.GetString("인게임_스낵_영구지속")
            : StringHelper.GetStringFormat("인게임_스낵_남은횟수", remainTurnCount ?? 0);

        foreach (var old in _symbols) old.Object.Destroy();
        _symbols.Clear();
        foreach (var word in Table.Get<TableSymbol>().Listed(row.Symbol))
        {
            var entry = _symbol.Object.Clone(_symbol.Object.Parent).Get<SkillSymbol>()!;
            entry.Object.SetActive(true);
            entry.Setup(word);
            _symbols.Add(entry);
        }
    }
}

/// <summary>A snack's name with its stars. A spoilt one has a fishbone, one of the race a mark of its season.</summary>
public sealed class InstanceBuffNameController : Component
{
    private Label _nameText = null!;
    private SceneObject[] _stars = [];
    private SceneObject _goFishBone = null!, _goSeason = null!;

    public void SetUp(InstanceBuffData row)
    {
        bool isSeason = row.BuffType == BuffType.SeasonBuff;
        _nameText.Text = StringHelper.GetInstanceBuffName(row);
        foreach (var (i, star) in _stars.Index()) star.SetActive(!isSeason && row.Grade > i);
        _goFishBone.SetActive(row.Grade == 0);
        _goSeason.SetActive(isSeason);
    }
}
