using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Tables;
using Vantor.ContentBuilder.Tables.Checks;
using Vantor.ContentBuilder.Views;

namespace Vantor.ContentBuilder.Art.Icons;

/// <summary>Pictures of one kind, be they rows of a sheet or lines of a list in content/art: each shows something else, and none what another one is called.</summary>
public static partial class RecipeRules
{
    private const int Enough = 8;

    /// <param name="Icon">the words of the icon's name, without its set</param>
    private sealed record Shown(string Name, string Recipe, string[] Icon, SourceCell At)
    {
        public string[] Called { get; } = ViewBonds.Words(Name);
        public bool IsNamedAfterIcon => Called.Length >= Icon.Length && Called.AsSpan(^Icon.Length..).SequenceEqual(Icon);
        /// <summary>Icon_Stage_Boss and Icon_Stage_Event are of one family.</summary>
        public string Family => Name[..Math.Max(0, Name.LastIndexOf('_'))];
        /// <summary>An icon that is another one's: "food-truck" for what is called SnackTruck. The last word says what a thing is, but for "sands-of-time".</summary>
        public bool IsCalledLike(Shown other) => Icon is [.., { Length: > 2 } thing] && !Styles.Contains(thing) && !Recipe.Contains("-of-", StringComparison.Ordinal) && other.Called is [.., var last] && last == thing && !Called.Contains(last);
        public bool SharesAWord => Icon.Any(Called.Contains);
    }

    /// <summary>What kind of picture it is says nothing of what it shows.</summary>
    private static readonly HashSet<string> Styles = [.. Enum.GetNames<Style>().Select(style => style.ToLowerInvariant())];

    public static void Check(Content content)
    {
        foreach (var sheet in ArtNeeds.Of(content.Tables).Where(need => need.Recipe is not null).GroupBy(need => need.Sheet))
        {
            List<Shown> all = [.. sheet.Select(need => Read(need.Sprite, need.Recipe!, need.Row.Cell("art")!))];
            // Where all others are called after what they show, the one that isn't shows the wrong thing.
            if (all.FindAll(picture => !picture.IsNamedAfterIcon) is [var odd] && all.Count > Enough) content.Report(odd.At, $"{odd.Name} shows \"{odd.Recipe}\", and all other pictures here are called after what they show");
            else
                foreach (var same in all.GroupBy(picture => picture.Recipe).Where(same => same.Count() > 1))
                    content.Report(same.Select(twin => twin.At), $"{string.Join(" and ", same.Select(one => one.Name))} are the same picture; where that is meant, both rows name the same one");
            foreach (var picture in all.Where(picture => picture.Icon.Length > 0))
                if (all.Find(other => other != picture && !other.IsNamedAfterIcon && !picture.IsNamedAfterIcon && other.Called.AsSpan().EndsWith(picture.Icon)) is { } owner) Exchanged(picture, owner);
        }

        foreach (var file in content.Files("art", "Atlas_*.yaml"))
            foreach (var family in IconLists.Lines(content.Shop, file).Select(line => Read(line.Name, line.Text, new("art", line.Name, file, line.Line, line.Column))).GroupBy(picture => picture.Family).Select(family => family.ToList()))
            {
                foreach (var picture in family)
                    if (family.Find(other => picture.IsCalledLike(other) && !other.SharesAWord) is { } owner) Exchanged(picture, owner);
                // "medal_2" is the second of something that is counted.
                var counted = family.Where(picture => Number(picture.Name) is not null && Number(picture.Recipe.Split(' ')[0]) is not null).ToList();
                foreach (var picture in counted.Where(picture => !HasOwn(picture) && counted.Exists(HasOwn))) content.Report(picture.At, $"{picture.Name} shows \"{picture.Recipe}\", which has another number");
                var sizes = family.ConvertAll(picture => picture.Recipe.Split(' ').LastOrDefault(word => char.IsAsciiDigit(word[0])) ?? "");
                if (family.Count >= 5 && !sizes.Contains("") && sizes.CountBy(size => size).ToList() is [_, _] sides && sides.Find(side => side.Value == 1).Key is { } lone) content.Report(family[sizes.IndexOf(lone)].At, $"{family[sizes.IndexOf(lone)].Name} is {lone} large, and all others of {family[0].Family} are {sizes.Find(size => size != lone)}");
            }

        foreach (var same in content.Files("art/Atlas_ChapterTitle", "*.svg").Select(file => (File: file, Crest: Crest().Match(File.ReadAllText(file)))).Where(cover => cover.Crest.Success).GroupBy(cover => cover.Crest.Value).Where(same => same.Count() > 1))
            content.Report(same.Select(cover => new SourceCell("data-crest", "svg", cover.File, 1, cover.Crest.Index + 1)), $"{string.Join(" and ", same.Select(cover => Path.GetFileNameWithoutExtension(cover.File)))} have one crest, which tells chapters apart on small buttons");

        void Exchanged(Shown picture, Shown owner) => content.Report(picture.At, $"{picture.Name} shows \"{picture.Recipe}\", which fits to {owner.Name}, and that shows \"{owner.Recipe}\"");
    }

    private static bool HasOwn(Shown picture) => Number(picture.Name) == Number(picture.Recipe.Split(' ')[0]);

    private static string? Number(string name) => Digits().Match(name) is { Success: true } found ? found.Value : null;

    private static Shown Read(string name, string recipe, SourceCell at) => new(name, recipe, ViewBonds.Words(recipe.Split(' ')[0].Split(':')[^1]), at);

    [GeneratedRegex("data-crest=\"[^\"]*\"")] private static partial Regex Crest();
    [GeneratedRegex(@"\d+")] private static partial Regex Digits();
}
