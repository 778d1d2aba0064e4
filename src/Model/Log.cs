namespace Vantor.Model;

/// <summary>What client and server rules have to say. The program's own log listens; lines may come from any thread.</summary>
public static class Log
{
    public enum Level { Info, Warning, Error }

    public static event Action<Level, string>? Written;

    public static void Info(string text) => Written?.Invoke(Level.Info, text);
    public static void Warning(string text) => Written?.Invoke(Level.Warning, text);
    public static void Error(string text) => Written?.Invoke(Level.Error, text);
}
