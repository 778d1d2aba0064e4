using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Stages;

/// <summary>Changes to single snacks of the run.</summary>
internal static class SnackWork
{
    /// <summary>A snack that may be changed: those of the race's season stay.</summary>
    public static UserInstanceBuffInfo Find(InGameInfo run, int index)
    {
        var snack = run.UserInstanceBuffList.Find(snack => snack.index == index)
            ?? throw new Refusal(ResultCode.InvalidIngameInfo);
        Refusal.Unless(snack.CanBeRemoved(), ResultCode.InvalidIngameInfo);
        return snack;
    }
}
