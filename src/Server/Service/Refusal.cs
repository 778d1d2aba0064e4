using System.Diagnostics.CodeAnalysis;

namespace Vantor.Server.Service;

/// <summary>Ends a request without having changed anything. The player reads the text of the code.</summary>
public sealed class Refusal(ResultCode code) : Exception(code.ToString())
{
    public ResultCode Code { get; } = code;

    /// <summary>Refuses unless that holds.</summary>
    public static void Unless([DoesNotReturnIf(false)] bool condition, ResultCode code)
    {
        if (!condition) throw new Refusal(code);
    }
}
