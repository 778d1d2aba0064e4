using System.Reflection;

namespace Vantor.Client;

/// <summary>
/// Takes every answer to its handler: a public static method of this class whose first parameter is the answer.
/// Write one beside the feature that it serves; it needs no registration.
/// One that treats many answers alike lists them in <see cref="TakesAttribute"/>.
/// </summary>
public static partial class ReceivePacketHandler
{
    private static Dictionary<Type, MethodInfo> _handlers = Find();

    /// <summary>Builds the table of handlers anew.</summary>
    public static void Register_RecvHandlers() => _handlers = Find();

    private static Dictionary<Type, MethodInfo> Find()
    {
        const BindingFlags ownPublicStatic = BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly;
        var found = new Dictionary<Type, MethodInfo>();
        foreach (var method in typeof(ReceivePacketHandler).GetMethods(ownPublicStatic))
        {
            if (method.GetParameters() is not [var first, ..]) continue;
            if (!first.ParameterType.IsAssignableTo(typeof(Vantor.ResponseHeader))) continue;
            if (method.ReturnType != typeof(void) && !method.ReturnType.IsAssignableTo(typeof(Task))) continue;

            var answers = method.GetCustomAttribute<TakesAttribute>()?.Answers ?? [first.ParameterType];
            foreach (var answer in answers)
            {
                if (!found.TryAdd(answer, method)) Log.Warning("conflict packet handler : " + answer);
            }
        }
        return found;
    }

    /// <summary>Answers without a class of their own.</summary>
    public static void ResponseHeader(Vantor.ResponseHeader answer, ProtocolEnum.ResultCode result) { }

    /// <summary>Dispatches an answer, or several in one, and gives the filled answers in their order.</summary>
    public static List<Vantor.ResponseHeader> Receive_LocalPacket(Vantor.ResponseHeader header) => Handle(Open(header));

    /// <summary>
    /// Reads an answer, or several in one, to the end before the first is handled: a damaged one changes nothing.
    /// </summary>
    /// <exception cref="System.Text.Json.JsonException">It is no answer.</exception>
    internal static List<OpenedAnswer> Open(Vantor.ResponseHeader header)
    {
        var type = MessageJson.FindClass(header.Id);
        if (type == typeof(CommonResponse))
        {
            if (header.ExtensionData == null) return [];
            var several = (CommonResponse)MessageJson.Fill(header, type);
            return [.. several.responseList.SelectMany(Open)];
        }

        if (type == null || !_handlers.TryGetValue(type, out var handler)) return [new(header, Answer: null, Handler: null)];
        return [new(header, MessageJson.Fill(header, type), handler)];
    }

    internal static List<Vantor.ResponseHeader> Handle(List<OpenedAnswer> opened)
    {
        var handled = new List<Vantor.ResponseHeader>();
        foreach (var (header, answer, handler) in opened)
        {
            if (answer == null || handler == null)
            {
                Log.Error("Not Found Protocol Handler " + header.Id);
                util.HideLockPacketPopup();
                continue;
            }

            Call(handler, answer, header);
            if (LockPacketAttribute.IsOn(answer)) util.HideLockPacketPopup();
            answer.ResultCode = header.ResultCode;
            answer.ErrorMessage = header.ErrorMessage;
            handled.Add(answer);
        }
        return handled;
    }

    private static void Call(MethodInfo handler, Vantor.ResponseHeader answer, Vantor.ResponseHeader header)
    {
        var wanted = handler.GetParameters();
        if (wanted.Length == 1 && header.ResultCode != ProtocolEnum.ResultCode.Success)
        {
            var problem = $"ErrorId : {header.Id}, {header.ErrorMessage}";
            UIManager.Instance.PushOverlay<MessageBoxConfirm>()?.Setup(MessageBoxType.Ok, problem);
            return;
        }

        if (BuildSetting.IsTalkative) Log.Info($"{header.Id}:{header.ResultCode}");
        try
        {
            var result = handler.Invoke(null, [.. wanted.Select(ValueFor)]);
            if (result is Task task) _ = Watch(task, header.Id);
        }
        catch (TargetInvocationException e) { Log.Error("handler of " + header.Id, e.InnerException!); }

        object? ValueFor(ParameterInfo parameter)
        {
            if (parameter.ParameterType == typeof(string)) return header.ErrorMessage;
            if (parameter.ParameterType == typeof(ProtocolEnum.ResultCode)) return header.ResultCode;
            return answer;
        }
    }

    /// <summary>While a handler runs, its answer still says Success: only the handler's own argument counts.</summary>
    private static bool IsGood(ProtocolEnum.ResultCode result) => result == ProtocolEnum.ResultCode.Success;

    /// <summary>The lobby's bar, when it is open: handlers tell it what changed.</summary>
    private static Hud_Lobby? Hud => UIManager.Instance.FindHud<Hud_Lobby>();

    /// <summary>What an answer gave and took becomes the player's, and the lobby's bar counts to it.</summary>
    internal static void TakeReward(ItemResult? reward)
    {
        util.UpdateReward(reward);
        Hud?.UpdateCurrency();
    }

    private static async Task Watch(Task task, string id)
    {
        try { await task; }
        catch (Exception e) { Log.Error("handler of " + id, e); }
    }
}

/// <summary>The answers that one handler takes, when they are more than its first parameter says.</summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class TakesAttribute(params Type[] answers) : Attribute
{
    public Type[] Answers => answers;
}

/// <summary>An answer with its handler; without both it is one that this client does not know.</summary>
internal sealed record OpenedAnswer(ResponseHeader Header, ResponseHeader? Answer, MethodInfo? Handler);
