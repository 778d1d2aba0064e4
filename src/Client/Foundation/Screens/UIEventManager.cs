namespace Vantor.Client;

/// <summary>Screens that were asked for before the one they stand on was ready. Each page says when it has come so far.</summary>
public sealed class UIEventManager : SingletonGameObject<UIEventManager>
{
    public enum UIEventTiming { LobbyRoot = 0, ChapterRoot_Setup = 1, StageInfo_Setup = 2 }
    public enum UIEventType { ShowScenarioStage = 0, ShowStageInfoPopup = 1, ShowInfraCenter = 2 }
    public sealed record UIEventData(UIEventType Type, object? param);

    public readonly List<UIEventData> UIEventDatas = [];

    public void AddUIEvent(UIEventType type, object? param = null)
    {
        AddDependencies(type, param);
        UIEventDatas.Add(new(type, param));
    }

    /// <summary>A stage stands on the map of its chapter.</summary>
    public void AddDependencies(UIEventType type, object? param = null)
    {
        if (type == UIEventType.ShowStageInfoPopup) UIEventDatas.Add(new(UIEventType.ShowScenarioStage, param));
    }

    /// <summary>Carries out what waited for this moment.</summary>
    public void ProcessUIEvent(UIEventTiming timing)
    {
        foreach (var waiting in UIEventDatas.ToArray())
        {
            if (Process(waiting, timing)) UIEventDatas.Remove(waiting);
        }
    }

    private static bool Process(UIEventData waiting, UIEventTiming timing)
    {
        switch (waiting.Type, timing)
        {
            case (UIEventType.ShowScenarioStage, UIEventTiming.LobbyRoot):
                UIManager.Instance.Push<Chapter_Root>();
                return true;
            case (UIEventType.ShowStageInfoPopup, UIEventTiming.ChapterRoot_Setup or UIEventTiming.StageInfo_Setup):
                return true;
            default:
                return false;
        }
    }
}
