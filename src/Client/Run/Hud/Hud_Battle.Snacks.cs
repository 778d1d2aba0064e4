namespace Vantor.Client;

// The snacks of the run, in the order in which they came.
public sealed partial class Hud_Battle
{
    private SceneObject _goInstanceBuffSlot = null!;
    private InstanceBuffItem_Hud _goBattleInstanceItem = null!;
    [NotCloned] private readonly List<InstanceBuffItem_Hud> _instanceBuffItemHudList = [];

    /// <summary>Shows exactly what the run holds.</summary>
    /// <param name="isRemoveEffect">what has gone leaves visibly</param>
    /// <param name="removed">called when it has left</param>
    public void RefreshInstanceBuff(bool isRemoveEffect, Action? removed = null)
    {
        var held = RunOrNone?.UserInstanceBuffList ?? [];
        foreach (var snack in held)
        {
            var item = Find(snack) ?? Add();
            item.Setup(snack, OnClickInstanceBuff);
        }

        var gone = _instanceBuffItemHudList.FindAll(item => !held.Exists(snack => snack.index == item.SnackIndex));
        _instanceBuffItemHudList.RemoveAll(gone.Contains);
        foreach (var item in gone)
        {
            if (isRemoveEffect && item.Object.IsActive) item.Leave(item == gone[^1] ? removed : null);
            else item.Object.Destroy();
        }

        // Whoever waits for a snack to leave must not wait for one that nobody sees.
        bool isOneLeaving = isRemoveEffect && gone.Count > 0 && Object.IsActive;
        if (!isOneLeaving) removed?.Invoke();
    }

    /// <summary>One snack more, or one less: the next result may then be shown.</summary>
    public void RefreshInstanceBuff(UserInstanceBuffInfo buff, bool isRemoveEffect)
    {
        if (isRemoveEffect) RefreshInstanceBuff(isRemoveEffect, () => NetworkManager.Instance.isNext = true);
        else RefreshInstanceBuff(isRemoveEffect);
    }

    /// <summary>A snack did its work.</summary>
    public void NoticeInstanceBuffActive(UserInstanceBuffInfo info)
    {
        var item = Find(info);
        item?.Setup(info, OnClickInstanceBuff);
        item?.Alert();
    }

    private InstanceBuffItem_Hud? Find(UserInstanceBuffInfo snack) =>
        _instanceBuffItemHudList.Find(item => item.SnackIndex == snack.index);

    private InstanceBuffItem_Hud Add()
    {
        var item = _goBattleInstanceItem.Object.Clone(_goInstanceBuffSlot).Get<InstanceBuffItem_Hud>()!;
        item.Object.SetActive(true);
        _instanceBuffItemHudList.Add(item);
        return item;
    }

    /// <summary>Explains one snack, and no other.</summary>
    public void OnClickInstanceBuff(int snackIndex)
    {
        foreach (var item in _instanceBuffItemHudList) item.SetToolTip(item.SnackIndex == snackIndex);
    }

    public void OnClickToolTipClose() => OnClickInstanceBuff(-1);

    /// <summary>The run is over: the next one begins with an empty bar.</summary>
    public void Release()
    {
        foreach (var item in _instanceBuffItemHudList) item.Object.Destroy();
        _instanceBuffItemHudList.Clear();
    }
}
