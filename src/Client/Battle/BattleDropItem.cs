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
        drop.Run(drop.Setup(rewards));
        yield return Wait.Seconds(2);
        GlobalPoolManager.Get.Release(drop.Object);
    }

    /// <summary>One thing after the other leaps out of where the boss stood and all lie beside each other in a half circle.</summary>
    private IEnumerator Setup(List<ItemForm> rewardList)
    {
        foreach (var o in _goDropItem) o.SetActive(false);
        var shown = rewardList.Take(_goDropItem.Length).ToList();
        foreach (var (i, (item, place)) in shown.Zip(util.GetRandomInt(shown.Count, 0, _goDropItem.Length)).Index())
        {
            var o = _goDropItem[place];
            var (sin, cos) = MathF.SinCos(MathF.PI * (i + .5f) / shown.Count);
            o.Box.Position = new(0, 60);
            o.SetActive(true);
            o.GetInChildren<ItemSlot>()!.SetItem(item);
            o.MoveTo(new(cos * -260, 60 + sin * 170), .4f, Eases.OutBack);
            SoundManager.Instance.PlayFx("card_raise.wav");
            yield return Wait.Seconds(.12);
        }
    }
}
