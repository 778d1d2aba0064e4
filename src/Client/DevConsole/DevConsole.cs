/*
 * Turns a typed line into a call of a member that carries a CommandAttribute. Initialize has to
 * come first: it sets the display and the world and hooks the log, which Shutdown unhooks. From
 * ProcessCommand or ProcessBatch a line goes to Execute, which splits it into words, looks the
 * first one up in a table built by reflection, and calls a static member once or an instance
 * member on the running components of its type. Results and error messages end up on the display.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Vantor.Client;

/// <summary>Where the console writes. Any thread may call the writers.</summary>
public interface IDisplay
{
    void Write(string message);
    void WriteDebug(string message);
    void WriteWarning(string message);
    void WriteError(string message);
    void Clear();
}

/// <summary>Runs the commands that the game's own classes declare: typed lines, and files of lines.</summary>
public sealed partial class DevConsole
{
    /// <summary>
    /// Find runs at the first lookup and its table is kept from then on. Names are compared
    /// exactly, so a command declared as SetStamina isn't found as setstamina.
    /// </summary>
    private readonly Lazy<Dictionary<string, CommandInfo>> _commands = new(Find);
    private readonly HistoryInfo history = new();
    private IDisplay? display;
    private World? _world;

    public static DevConsole Instance => World.Current.Service<DevConsole>();

    public void Initialize(IDisplay display, World world)
    {
        this.display = display;
        _world = world;
        display.Clear();
        // The same handler added twice would show a logged line twice, so a second Initialize
        // needs a Shutdown before it.
        Log.Written += HandleLog;
        display.Write("> ");
    }

    public void Shutdown() => Log.Written -= HandleLog;

    private void HandleLog(LogLevel level, string text)
    {
        if (level == LogLevel.Error) display?.WriteError(text);
        else if (level == LogLevel.Warning) display?.WriteWarning(text);
        else display?.WriteDebug(text);
    }

    // ---- the commands ----

    // Looking through the program takes a moment, which a player who never opens the console should not spend.
    private static Dictionary<string, CommandInfo> Find()
    {
        // DeclaredOnly yields a member only at the type that declares it. Without it, inherited
        // members would turn up again at subclasses and be reported as duplicates.
        const BindingFlags all = BindingFlags.Public | BindingFlags.NonPublic
            | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

        var found = new Dictionary<string, CommandInfo>();
        foreach (var member in typeof(DevConsole).Assembly.GetTypes().SelectMany(type => type.GetMembers(all)))
        {
            if (member.GetCustomAttribute<CommandAttribute>() is not { } declared) continue;

            var aliases = member.GetCustomAttributes<CommandAliasAttribute>().Select(other => other.Alias);
            // An alias gets an entry of its own beside the command's name, so lists and help show
            // both.
            foreach (var name in aliases.Prepend(declared.Command))
            {
                // Whoever comes first keeps the name; a later one is left out with a warning, and
                // the table goes on filling.
                if (!found.TryAdd(name, new(name, declared.Title, member))) Log.Warning(name + " already exists.");
            }
        }
        return found;
    }

    public CommandInfo? GetCommand(string name) => _commands.Value.GetValueOrDefault(name);

    public IEnumerable<CommandInfo> GetCommandList() =>
        _commands.Value.Values.OrderBy(command => command.Command, StringComparer.InvariantCulture);

    /// <summary>What a half-typed name may mean: names that begin like it come first.</summary>
    public List<CommandInfo> GetCommandList(string text) => GetCommandList()
        .Where(command => command.Command.Contains(text, StringComparison.OrdinalIgnoreCase))
        .OrderBy(command => command.Command.IndexOf(text, StringComparison.Ordinal))
        .ToList();

    // ---- running them ----

    public void ProcessCommand(string commandLine)
    {
        display?.Write(commandLine);
        history.Add(commandLine);
        // When Execute gives false, it has shown the error already. A line without words also
        // gives false, so Enter alone brings only a new prompt.
        if (Execute(commandLine)) display?.WriteDebug("OK");
        display?.Write("> ");
    }

    /// <summary>A line that begins with "#" is a comment; one that begins with "@" is not echoed.</summary>
    public void ProcessBatch(TextReader lines)
    {
        while (lines.ReadLine() is { } line)
        {
            if (string.IsNullOrWhiteSpace(line) || line.StartsWith('#')) continue;
            if (!line.StartsWith('@')) display?.Write("> " + line);
            // The result is dropped on purpose of the flow: a failing line shows its error and the
            // next one still runs. Batch lines get no OK and don't enter the history.
            Execute(line.TrimStart('@'));
        }
    }

    private bool Execute(string line)
    {
        // Quotes keep spaces inside one word: run "my file" gives run and my file, as Trim takes
        // the quotes off.
        var words = Words().Matches(line).Select(word => word.Value.Trim('"', ' ')).ToList();
        if (words.Count == 0) return false;
        try
        {
            Execute(words[0], words[1..]);
            return true;
        }
        catch (Exception e)
        {
            // Shows the innermost cause, not the message of an exception wrapped around it.
            display?.WriteError(e.GetBaseException().Message);
            return false;
        }
    }

    private void Execute(string name, List<string> arguments)
    {
        var command = GetCommand(name) ?? throw new ArgumentException("Command not found.");
        // A lone "?" asks about the command instead of running it. This stands before the search
        // for instances, so help also works when none is running.
        if (arguments is ["?"])
        {
            display?.Write(Help(command));
            return;
        }
        if (command.IsStatic)
        {
            Tell(command.Process(null, arguments));
            return;
        }

        // Reads the world that Initialize set. Only running components count, so a command of a
        // closed page ends with "Instance not found."
        var objects = _world!.Root.GetAll<Component>()
            .FindAll(component => component.IsRunning && command.DeclaringType.IsInstanceOfType(component));
        if (objects.Count == 0) throw new InvalidOperationException("Instance not found.");
        display?.WriteDebug(objects.Count + " instance(s) found.");
        // The same arguments go to each object in turn. If one throws, those after it are not
        // reached and the line counts as failed.
        foreach (var on in objects) Tell(command.Process(on, arguments));
    }

    private void Tell(object? result)
    {
        if (result != null) display?.Write($"{result}");
    }

    [GeneratedRegex("[\"].+?[\"]|[^ ]+")]
    private static partial Regex Words();

    private static string Help(CommandInfo command)
    {
        var kind = (command.IsStatic ? "static" : "instance") + " " + command.Kind;
        return $"{command.Title}\n\nMember type: \n\t{kind}\n\nSyntax: \n\t{command.Command} {command.Parameters}";
    }

    /// <summary>
    /// The filter may stand anywhere in a name, in any case: "help CARD" lists addcard and
    /// setcustomcard among others.
    /// </summary>
    [Command("help", "Show all commands."), CommandAlias("?")]
    private static string Help(string filter = "")
    {
        var lines = Instance.GetCommandList()
            .Where(command => command.Command.Contains(filter, StringComparison.OrdinalIgnoreCase))
            .Select(command => $"{command.Command} : {command.Title}\n");
        return string.Concat(lines) + "\n* For more command information, type '[command] ?'.";
    }

    /// <summary>
    /// The lines run before this returns, so the OK for run comes after their output, even if some
    /// of them failed.
    /// </summary>
    [Command("run", "Run batch file from Resources folder")]
    private static void Run(string filePath)
    {
        // They are part of the program (the folder Batches), so that a name can't lead anywhere else.
        using var batch = typeof(DevConsole).Assembly.GetManifestResourceStream($"Batches/{filePath}.txt")
            ?? throw new FileNotFoundException("File not found");
        using var lines = new StreamReader(batch);
        Instance.ProcessBatch(lines);
    }

    public string GetHistoryPrevious() => history.Step(-1);
    public string GetHistoryNext() => history.Step(1);

    /// <summary>The lines that were entered, and where among them the player looks.</summary>
    private sealed class HistoryInfo
    {
        private readonly List<string> data = [];
        private int selectedIndex;

        public void Add(string line)
        {
            if (line.Length > 0) data.Add(line);
            // Points one past the newest line, so that the next step back lands on that line.
            selectedIndex = data.Count;
        }

        public string Step(int by)
        {
            if (data.Count == 0) return "";
            // Stops at both ends instead of wrapping. With three lines the index is 3 after Add;
            // steps of -1 give 2, 1, 0 and then stay at 0, and a step of 1 never passes 2.
            selectedIndex = Math.Clamp(selectedIndex + by, 0, data.Count - 1);
            return data[selectedIndex];
        }
    }
}
