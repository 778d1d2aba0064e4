using System.Globalization;

namespace Vantor.Model;

// Whether a word stands where a battle understands it, with the arguments that it takes.
public static partial class BattleWords
{
    /// <summary>Which ids the tables hold, for arguments that name one.</summary>
    public sealed record ContentIds(Func<string, bool> IsCard, Func<string, bool> IsMonster, Func<string, bool>? IsSnack = null);

    /// <summary>
    /// What is wrong with a snack of a battle; none for one that acts elsewhere, in the food truck or at a rest place.
    /// </summary>
    public static string? Problem(InstanceBuffData snack)
    {
        if (!Snacks.TryGetValue((InstanceBuffType)snack.InstanceBuffType, out var form)) return null;

        var numbers = snack.Value.Split(',', StringSplitOptions.RemoveEmptyEntries);
        var noIds = new ContentIds(IsCard: _ => false, IsMonster: _ => false);
        return Misfit(form, [.. numbers], noIds);
    }

    /// <summary>What is wrong with an effect of a card; none when nothing is.</summary>
    public static string? Problem(SkillEffect effect, ContentIds ids) => Problem(effect, CardEffects, ids);

    /// <summary>What is wrong with an effect of a monster's behaviour; none when nothing is.</summary>
    public static string? MonsterProblem(SkillEffect effect, ContentIds ids) => Problem(effect, MonsterEffects, ids);

    /// <summary>What is wrong with any other term, such as a condition; none when nothing is.</summary>
    /// <param name="words">the words that are understood here, with their arguments</param>
    public static string? Problem<T>(T kind, List<string> arguments, IReadOnlyDictionary<T, string> words, ContentIds ids)
        where T : struct, Enum
    {
        var name = EnumUtil.GetDescription(kind);
        if (!words.TryGetValue(kind, out var form)) return $"nothing happens at {name} here";
        return Misfit(form, arguments, ids) is { } misfit ? $"{name}: {misfit}" : null;
    }

    private static string? Problem(SkillEffect effect, IReadOnlyDictionary<EffectType, string> words, ContentIds ids)
    {
        var name = EnumUtil.GetDescription(effect.EffectType);
        if (!words.TryGetValue(effect.EffectType, out var form)) return $"a battle does not know the effect {name} here";
        if (Misfit(form, effect.Effects, ids) is { } misfit) return $"{name}: {misfit}";

        if (effect.EffectType == EffectType.TargetIntention)
        {
            var problems = effect.Alternatives.SelectMany(one => one).Select(inner => Problem(inner, words, ids));
            return problems.FirstOrDefault(problem => problem != null);
        }

        if (effect.EffectType is not (EffectType.Buff or EffectType.MyBuff)) return null;

        var keyword = effect.Effects[0];
        var buff = TypesUtil.FromDescription<BuffId>(keyword)!.Value;
        if (!Buffs.TryGetValue(buff, out var extra)) return $"a battle does not know the buff {keyword}";
        return Misfit(extra, effect.Effects[2..], ids) is { } wrong ? $"{name}({keyword}): {wrong}" : null;
    }

    /// <summary>How the arguments differ from the form of <see cref="CardEffects"/> and its sisters; none when they fit.</summary>
    private static string? Misfit(string form, List<string> arguments, ContentIds ids)
    {
        var parts = form.Split('?');
        var needed = Split(parts[0]);
        var all = parts.Length > 1 ? [.. needed, .. Split(parts[1])] : needed;
        if (arguments.Count < needed.Length || arguments.Count > all.Length)
        {
            return $"takes the arguments ({form}), not ({string.Join(',', arguments)})";
        }

        foreach (var (kind, argument) in all.Zip(arguments))
        {
            if (!Fits(kind, argument, ids)) return $"\"{argument}\" is no {Describe(kind)}";
        }
        return null;

        static string[] Split(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
    }

    private static bool Fits(string kind, string argument, ContentIds ids) => kind switch
    {
        "n" => IsAmount(argument),
        "+-" => IsNumber(argument),
        "chance" => IsAmount(argument) && int.Parse(argument, CultureInfo.InvariantCulture) <= 100,
        "bound" => IsNumber(argument.Trim('+', '-', '%')),
        "stat" => TypesUtil.FromDescription<EquipmentBasicStatusType>(argument) != null,
        "%" => IsAmount(argument.TrimEnd('%')),
        "hp" => IsAmount(argument.Replace("최대체력", "").TrimEnd('%')),
        "buff" => TypesUtil.FromDescription<BuffId>(argument) != null,
        "kind" => TypesUtil.FromDescription<SkillType>(argument) != null,
        "intention" => TypesUtil.FromDescription<IntentionType>(argument) != null,
        "snack" => ids.IsSnack?.Invoke(argument) != false,
        "card" => ids.IsCard(argument),
        "monster" => ids.IsMonster(argument),
        _ => true,
    };

    private static string Describe(string kind) => kind switch
    {
        "n" => "whole number from 0 on",
        "+-" => "whole number",
        "chance" => "chance from 0 to 100",
        "bound" => "number such as 3, +3 (at least) or -3 (at most)",
        "%" => "number or share such as 10%",
        "hp" => "amount of HP",
        "kind" => "kind of card",
        _ => kind,
    };

    private static bool IsAmount(string text) => IsNumber(text) && text[0] != '-';
    private static bool IsNumber(string text) => int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _);
}
