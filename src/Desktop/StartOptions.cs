/*
 * Turns the command line into one record of settings, which Session and ViewPicture then read.
 * Read starts from the defaults below and goes through the arguments from left to right, replacing
 * the record with a changed copy at each option, so an option given twice keeps its last value.
 * Small readers turn text into typed values and throw FormatException for what they refuse. Rules
 * that join several options are checked after the loop, so the order of the options does not
 * matter.
 */
using System.Globalization;

namespace Vantor.Desktop;

/// <summary>What the program was asked to do when it was started; <see cref="Usage"/> says it of each option.</summary>
internal sealed record StartOptions
{
    public string Variant { get; init; } = "Live";
    /// <summary>
    /// DoNotVerify gives the path even where the folder does not exist yet; without it a missing
    /// folder would come back as an empty path, leaving only a relative "vantor".
    /// </summary>
    public string DataFolder { get; init; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "vantor");
    /// <summary>
    /// Null leaves the language to others: Session then sets no preference, and ViewPicture falls
    /// back to KR.
    /// </summary>
    public Define.LangType? Language { get; init; }
    public (int Width, int Height) Size { get; init; } = (1280, 720);
    public string? Script { get; init; }
    public double Patience { get; init; } = 10;
    public bool Headless { get; init; }
    public bool Proof { get; init; }
    /// <summary>
    /// In UTC. Null means the present moment; a value also makes Session's server follow the game's
    /// clock instead of the system's.
    /// </summary>
    public DateTime? Date { get; init; }
    /// <summary>
    /// Null differs from every outcome: Session turns the server's trial sign-ins on only when a
    /// value was given.
    /// </summary>
    public TrialOutcome? Providers { get; init; }
    public TrialOutcome Videos { get; init; }
    public bool Gallery { get; init; }
    public bool Battle { get; init; }
    public string Against { get; init; } = "";
    /// <summary>
    /// Session first tries this as a StageType name and otherwise takes it for an event's name. It
    /// counts only without Battle, which Session asks about first.
    /// </summary>
    public string? Stage { get; init; }
    public bool Tutorials { get; init; }
    /// <summary>A script that is about something else should not have to sit through the tutorials.</summary>
    public bool Taught => !Tutorials && (Script != null || Battle || Stage != null);
    public string? View { get; init; }
    public string? Shot { get; init; }

    /// <summary>
    /// An option needs both a line here and a case in Read; nothing ties the two together.
    /// </summary>
    public static string Usage => $"""
        usage: {Content.Command} [OPTION ...]
          --data DIR              where the player, the settings and the server's log are kept
          --lang LANGUAGE         KR, EN, JP, CS, CT, DE or FR
          --size 1280x720         the window's size; else one that fits the screen
          --variant NAME          for developers: Dev has the console (F1) and cheats, Local their login panel too
          --providers OUTCOME     shows more ways to sign in, for trials: they Accept, Cancel or Fail
          --videos OUTCOME        how videos for a reward end: Accept, Cancel or Fail
          --gallery               every widget, look and figure
          --battle                begins in the middle of a battle, past title and map
          --against MONSTERS      who waits in it: ids, joined by commas
          --stage NAME            a run whose next stage is a Shelter, a Cook or an event by its name, such as well
          --script FILE           plays the steps of a file, then quits
          --tutorials             a script meets a new player's tutorials too
          --patience SECONDS      how long a step waits for what it names; 10
          --headless              plays a script without a window, as fast as it goes
          --proof                 the window draws each picture whole as well, and stops where it differs
          --date 2026-12-15T12:00 begins at that moment (UTC) for the game and its server
          --view KEY --shot FILE  draws one view with its sample values, without a window
        """;

    /// <exception cref="FormatException">An option that does not exist, or a value that makes no sense.</exception>
    public static StartOptions Read(string[] args)
    {
        var o = new StartOptions();
        for (int i = 0; i < args.Length; i++)
        {
            var name = args[i];
            // Moves the loop's own index, so the value is not read again as an option. Only the
            // case that matches calls it, hence flags consume nothing. With "--lang" as the last
            // argument, i reaches args.Length and this throws, as it does for an empty value.
            string Value() => ++i < args.Length && args[i] != "" ? args[i] : throw new FormatException($"{name} needs a value");
            o = name switch
            {
                "--data" => o with { DataFolder = Value() },
                "--lang" => o with { Language = Choice<Define.LangType>(name, Value()) },
                "--size" => o with { Size = ReadSize(Value()) },
                "--variant" => o with { Variant = ReadVariant(Value()) },
                "--providers" => o with { Providers = Choice<TrialOutcome>(name, Value()) },
                "--videos" => o with { Videos = Choice<TrialOutcome>(name, Value()) },
                "--gallery" => o with { Gallery = true },
                "--battle" => o with { Battle = true },
                "--against" => o with { Against = Value() },
                "--script" => o with { Script = Value() },
                "--patience" => o with { Patience = ReadSeconds(Value()) },
                "--tutorials" => o with { Tutorials = true },
                "--headless" => o with { Headless = true },
                "--proof" => o with { Proof = true },
                "--date" => o with { Date = ReadDate(Value()) },
                "--stage" => o with { Stage = Value() },
                "--view" => o with { View = Value() },
                "--shot" => o with { Shot = Value() },
                _ => throw new FormatException($"unknown option '{name}'"),
            };
        }
        // True when exactly one of the two is given: --view alone makes false != true.
        if ((o.View == null) != (o.Shot == null)) throw new FormatException("--view and --shot belong together");
        if (o.Headless && o.Script == null) throw new FormatException("--headless needs a --script to play");

        // Who begins in a run has not asked where the servers of the other variants are.
        bool beginsInRun = o.Battle || o.Stage != null;
        // Overrides even an explicit choice: "--battle --variant Dev" ends as Local, for which
        // Session writes its server's address into the preferences.
        return beginsInRun ? o with { Variant = "Local" } : o;
    }

    private static T Choice<T>(string name, string value) where T : struct, Enum
    {
        var choices = Enum.GetNames<T>();
        // The names are compared first, case and all, because Enum.Parse alone would also take
        // numbers such as "1" and lists joined by commas.
        if (choices.Contains(value)) return Enum.Parse<T>(value);
        throw new FormatException($"{name} is one of {string.Join(", ", choices)}, not '{value}'");
    }

    private static string ReadVariant(string text) =>
        text is "Local" or "Dev" or "QA" or "Review" or "Live" or "LiveQA"
            ? text
            : throw new FormatException($"there is no variant '{text}'");

    /// <summary>
    /// The invariant culture reads "0.5" alike on every machine. Zero and negative numbers are
    /// refused, and so is NaN, since it is not greater than 0.
    /// </summary>
    private static double ReadSeconds(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double seconds) && seconds > 0
            ? seconds
            : throw new FormatException($"'{text}' is no number of seconds");

    private static DateTime ReadDate(string text)
    {
        // A time without a zone counts as UTC, and one with an offset is converted: 12:00+02:00
        // becomes 10:00. Either way the result is of the UTC kind.
        const DateTimeStyles utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        return DateTime.TryParse(text, CultureInfo.InvariantCulture, utc, out var date)
            ? date
            : throw new FormatException($"'{text}' is no date");
    }

    private static (int, int) ReadSize(string text) =>
        Engine.Script.ReadSize(text) ?? throw new FormatException($"--size is WIDTHxHEIGHT, not '{text}'");
}
