/*
 * Shows a fighter's buffs, as small lasting icons and as large names that pass over the figure.
 * PlayerInfo takes an icon from the pool, calls SetBuff once, then RefreshBuff at each change, and
 * releases it itself after the last clip. The icon keeps the BuffInfo it was last given, and its
 * id, table row and tip text are read from that. PlayLargeAni hands name, row and picture to a
 * pooled BuffLargeIcon, which releases itself when its clip ends.
 */
using SkiaSharp;

namespace Vantor.Client;

/// <summary>A buff under a fighter: its picture, and how many turns or how much is left.
/// It tells a resting pointer what it does.</summary>
public sealed class IcoBuff : Component, IPointerEnter, IPointerExit
{
    private Image _icon = null!;
    private Label _textNum = null!, _textCost = null!, _name = null!, _says = null!;
    private SceneObject _cost = null!, _tip = null!;
    private ClipPlayer _animation = null!;
    private BuffInfo _buff = new();
    private PlayerInfo? _parent;

    public BuffId Id => _buff.BuffId;
    public BuffData? Row => Table.Get<TableBuff>().GetData(Id);

    public static Sprite? PictureOf(World world, BuffData? row)
    {
        var atlas = world.Assets.Get<Atlas>(Atlas.Address("Atlas_Buff"));
        // Null only if there is no atlas or it yields neither picture.
        return atlas?[row?.Icon ?? ""] ?? atlas?["Buff_Icon_temp"];
    }

    public void SetBuff(BuffInfo buffInfo, PlayerInfo parent)
    {
        _parent = parent;
        // An icon from the pool may still have its tip open from its last use.
        _tip.SetActive(false);
        Take(buffInfo);
        _icon.Sprite = PictureOf(World, Row);
        _animation.Play("Icon_Buff_new_in");
    }

    public void RefreshBuff(BuffInfo buffInfo, bool isDelete)
    {
        // Must come before Take, which overwrites the old count: from 3 to 5 gives 2 and plays the
        // plus clip. The same object changed in place would give 0 and no clip.
        int change = buffInfo.TurnCount - _buff.TurnCount;
        Take(buffInfo);
        // An open tip is rewritten from the new buff, or closed when the buff goes.
        if (_tip.ActiveSelf) ShowTip(!isDelete);
        if (isDelete) _animation.Play("Icon_Buff_minus_out");
        else if (change != 0) _animation.Play(change > 0 ? "Icon_Buff_plus" : "Icon_Buff_minus");
    }

    public void Alert() => _animation.Play("Icon_Buff_action");

    private void Take(BuffInfo buffInfo)
    {
        _buff = buffInfo;
        // Dusk takes HP: beside its picture stands how many.
        bool isCost = buffInfo.BuffId == BuffId.Dusk;
        _cost.SetActive(isCost);
        _textCost.Text = $"-{buffInfo.TurnCount}";
        Box.SizeDelta = new(isCost ? 84 : 30, 30);
        _textNum.Text = isCost ? "" : $"{buffInfo.TurnCount}";
        _textNum.Color = buffInfo.TurnCount < 0 ? new SKColor(0xffff6b6b) : SKColors.White;
    }

    /// <summary>The name of what comes or goes, large over the fighter.</summary>
    public void PlayLargeAni(SceneObject parent, bool isDelete)
    {
        var large = GlobalPoolManager.Get.Acquire(BattleDefine.IconBuffLarge, parent)?.Get<BuffLargeIcon>();
        if (large == null) return;
        large.Box.Position = System.Numerics.Vector2.Zero;
        large.Object.SetActive(true);

        var name = StringHelper.GetString("버프이름_" + EnumUtil.GetDescription(Id));
        if (isDelete) name += StringHelper.GetString("Ingame_Buff_Delete");
        // The picture is the one SetBuff chose, so SetBuff must have run before.
        large.Setup(isDelete, name, Row, _icon.Sprite);
    }

    public void OnPointerEnter(PointerEvent e)
    {
        if (Battle2._Instance?.ShowsTips == true) ShowTip(true);
    }

    public void OnPointerExit(PointerEvent e) => ShowTip(false);

    private void ShowTip(bool isOn)
    {
        _tip.SetActive(isOn);
        // The words are made only on showing, with the fighter's maximum HP at that moment.
        if (isOn && _parent != null) (_name.Text, _says.Text) = Buff_Debuff_List.Words(_buff, _parent._MaxHP);
    }

    public void OnClickIconBuff() => _ = _parent?.OnClickPlayerInfo();
}

/// <summary>The name and picture of a buff that comes or goes, for a moment over the fighter.</summary>
public sealed class BuffLargeIcon : Component
{
    private static readonly SKColor Good = new(0xff7bea6a), Bad = new(0xffd59bff);

    private ClipPlayer _animation = null!;
    private Label _text = null!;
    private Image _icon = null!;

    public void Setup(bool isDelete, string buffName, BuffData? row, Sprite? img)
    {
        // A buff without a row counts as good.
        bool harms = row?.BuffType == BuffType.DeBuff;
        _text.Text = buffName;
        _text.Color = harms ? Bad : Good;
        _icon.Sprite = img;

        // Removal decides the clip before harm does, but the colour still tells which kind has
        // gone.
        if (isDelete) Run(Play("Icon_Buff_large_x"));
        else Run(Play(harms ? "Icon_Buff_large_debuff" : "Icon_Buff_large_buff"));
    }

    private System.Collections.IEnumerator Play(string clip)
    {
        yield return _animation.Played(clip);
        GlobalPoolManager.Get.Release(Object);
    }
}
