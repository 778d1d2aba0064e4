namespace Vantor;

public enum LogLevel { Info, Warning, Error }

/// <summary>The program's log. Lines may come from any thread; whoever shows or stores them listens.</summary>
public static class Log
{
    public static event Action<LogLevel, string>? Written;

    public static void Info(string text) => Written?.Invoke(LogLevel.Info, text);
    public static void Warning(string text) => Written?.Invoke(LogLevel.Warning, text);
    public static void Error(string text) => Written?.Invoke(LogLevel.Error, text);

    public static void Error(string what, Exception error) =>
        Error($"{what}: {error.GetType().Name}: {error.Message}\n{error.StackTrace}");
}
