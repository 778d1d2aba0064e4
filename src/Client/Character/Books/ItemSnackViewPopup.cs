/*
 * Fills a popup with one snack: its lock, kind, stars, picture, name and description, and a line
 * for each symbol it refers to.
 */
namespace Vantor.Client;

/// <summary>All about one snack.</summary>
[UIResourceKey("Prefab/Dictionary/ItemSlot_SnackView_Popup")]
public sealed class ItemSnackViewPopup : UIBasePopup
{
    private Image _image = null!;
    private Label _name = null!, _desc = null!, _info = null!;
    private SceneObject[] _imgStar = [], _lockObjs = [];
    private SceneObject _debuff = null!, _season = null!;

    public void Setup(InstanceBuffData snack)
    {
        bool isLocked = !Player.CheckUnlockSnack(snack.Id);
        foreach (var o in _lockObjs) o.SetActive(isLocked);
        // Only a plain buff has stars, as many as its grade: grade 2 lights the first two. The
        // other two kinds have a sign of their own below.
        for (int i = 0; i < _imgStar.Length; i++) _imgStar[i].SetActive(snack.BuffType == BuffType.Buff && i < snack.Grade);
        _debuff.SetActive(snack.BuffType == BuffType.DeBuff);
        _season.SetActive(snack.BuffType == BuffType.SeasonBuff);
        _image.SetSprite("Atlas_InstanceBuff", snack.Resources);
        _name.Text = StringHelper.GetInstanceBuffName(snack);
        _desc.Text = StringHelper.GetInstanceBuffDesc(snack);

        // Symbol holds ids parted by semicolons. Empty parts are dropped, and OfType drops ids for
        // which no row came back.
        var words = snack.Symbol.Split(';', StringSplitOptions.RemoveEmptyEntries)
            .Select(id => Table.Get<TableSymbol>().GetData(id))
            .OfType<SymbolData>()
            .Select(symbol => $"{StringHelper.GetString(symbol.Name)} - {StringHelper.GetString(symbol.Desc)}");
        _info.Text = string.Join('\n', words);
    }
}
