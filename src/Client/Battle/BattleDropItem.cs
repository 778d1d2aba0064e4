using System.Collections;

namespace Vantor.Client;

/// <summary>The treasure that jumps out of the chapter's boss.</summary>
public sealed class BattleDropItem : Component
{
    private SceneObject[] _goDropItem = [];

    public static IEnumerator Show(List<ItemForm> rewards, SceneObject pivot)
    {
        if (!GlobalPoolManager.Get.ContainsPool(BattleDefine.BattleDropItem)) yield return GlobalPoolManager.Get.ReserveAsync(BattleDefine.BattleDropItem);
        if (GlobalPoolManager.Get.Acquire(BattleDefine.BattleDropItem, pivot)?.Get<BattleDropItem>() is not { } drop) yield break;
        drop.Box.Position = System.Numerics.Vector2.Zero;
        drop.Object.SetActive(true);
        yield return drop.Setup(rewards);
        GlobalPoolManager.Get.Release(drop.Object);
    }

    private IEnumerator Setup(List<ItemForm> rewardList)
    {
        foreach (var o in _goDropItem) o.SetActive(false);
        var shown = rewardList.Take(_goDropItem.Length).ToList();
        foreach (var (item, place) in shown.Zip(util.GetRandomInt(shown.Count, 0, _goDropItem.Length)))
        {
            var o = _goDropItem[place];
            o.Box.Position = new(0, 60);
            var (sin, cos) = MathF.SinCos(MathF.PI * (place + .5f) / _goDropItem.Length);
            o.MoveTo(new(cos * -190, 60 + sin * 150), .4f, Eases.OutBack);
            o.GetInChildren<Image>()!.Sprite = World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_Icon_Item.spriteatlas")?[Table.Get<TableCommonItemInfo>().Get((int)item.itemType, item.itemId)?.Resource ?? ""];
            o.GetInChildren<Label>()!.Text = $"{item.itemValue}";
            o.SetActive(true);
            yield return Wait.Seconds(.12);
        }
        yield return Wait.Seconds(.8);
    }
}
