namespace Vantor.Engine;

/// <summary>What a view's <c>click="OnClickChoice(2)"</c> does: an operation of a screen's class,
/// called with the arguments that the view gives.</summary>
public sealed class ViewCall(Component target, string operation, object?[] arguments) : IOwnedData
{
    private readonly Component _target = target;
    private readonly string _operation = operation;
    private readonly object?[] _arguments = arguments;

    internal Component Target => _target;

    public void Run() => Operations.TryCall(_target, _operation, _arguments);

    /// <summary>For widgets that report a value: an operation without arguments of its own receives it,
    /// if it takes one.</summary>
    public void Run<T>(T value)
    {
        if (_arguments.Length > 0 || !Operations.TryCall(_target, _operation, value)) Run();
    }

    /// <summary>The operation behind a listener that a view set, as scripts name it: "EventPopup.OnClickChoice(2)".</summary>
    public static string? Name(Delegate? listener) => (listener?.Target as ViewCall)?.ToString();

    public override string ToString()
    {
        var arguments = _arguments.Length > 0 ? $"({string.Join(", ", _arguments)})" : "";
        return $"{_target.GetType().Name}.{_operation}{arguments}";
    }
}
