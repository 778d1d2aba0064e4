namespace Vantor.Client;

/// <summary>A mark of the lobby and what it stands for.</summary>
public sealed class AlertObject : IOwnedData
{
    public LobbyAlertType _type { get; set; }
    public SceneObject? _obj { get; set; }
}

/// <summary>What the marks of the bar stand for. Total is the one on the menu.</summary>
public enum LobbyAlertType { Total = 0, Mission = 1, Mail = 2, Guide = 3, Achievement = 4 }
