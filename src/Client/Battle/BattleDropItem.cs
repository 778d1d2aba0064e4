/*
 * Shows the rewards of a battle as items that leap out one by one, using a pooled view. Show
 * fetches the view, starts Setup on it, waits two seconds and gives it back to the pool. Setup
 * hides what an earlier use left visible, then fills and moves the items.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>The treasure that jumps out of the chapter's boss.</summary>
public sealed class BattleDropItem : Component
{
    /// <summary>
    /// Its length is the most that can be shown; rewards beyond it are left out.
    /// </summary>
    private SceneObject[] _goDropItem = [];

    public static IEnumerator Show(List<ItemForm> rewards, SceneObject pivot)
    {
        const string View = BattleDefine.BattleDropItem;
        var pools = GlobalPoolManager.Get;
        if (!pools.ContainsPool(View)) yield return pools.ReserveAsync(View);
        if (pools.Acquire(View, pivot)?.Get<BattleDropItem>() is not { } drop) yield break;

        drop.Box.Position = System.Numerics.Vector2.Zero;
        drop.Object.SetActive(true);
        // Setup runs beside this wait and has to fit into it: items start .12 s apart and fly .4
        // s, so with 10 the last lands after 1.48 s. More than 14 would still be flying at the
        // release.
        drop.Run(drop.Setup(rewards));
        yield return Wait.Seconds(2);
        pools.Release(drop.Object);
    }

    /// <summary>One thing after the other leaps out of where the boss stood; in the end they lie in a half circle.</summary>
    private IEnumerator Setup(List<ItemForm> rewardList)
    {
        foreach (var o in _goDropItem) o.SetActive(false);
        int count = Math.Min(rewardList.Count, _goDropItem.Length);
        var chosen = util.GetRandomInt(count, 0, _goDropItem.Length);

        for (int i = 0; i < count; i++)
        {
            var o = _goDropItem[chosen[i]];
            o.Box.Position = new(0, 60);
            o.SetActive(true);
            o.GetInChildren<ItemSlot>()!.SetItem(rewardList[i]);

            // The half step keeps the arc even on both sides: one item goes to (0, 230), two go to
            // about x -184 and 184 at y 180.
            var (sin, cos) = MathF.SinCos(MathF.PI * (i + .5f) / count);
            o.MoveTo(new(cos * -260, 60 + sin * 170), .4f, Eases.OutBack);
            SoundManager.Instance.PlayFx("card_raise.wav");
            yield return Wait.Seconds(.12);
        }
    }
}
