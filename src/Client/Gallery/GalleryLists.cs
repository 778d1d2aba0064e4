namespace Vantor.Client;

/// <summary>A page of the gallery: a list of a thousand rows, a grid of as many,
/// and a sideways list on a page that scrolls itself.</summary>
public sealed class GalleryLists : Component
{
    private InfiniteScroll[] _lists = [];

    protected override void OnFirstFrame()
    {
        foreach (var list in _lists)
        {
            list.OnFill = (i, row) => ((GalleryNumber)row).Show(i + 1);
            list.InitData(1000, firstSetting: true);
        }
    }

    public void Jump(int to) => _lists[0].SetVerticalTargetPos(to - 1);
}

/// <summary>A row or cell of them: its number.</summary>
public sealed class GalleryNumber : ScrollItem
{
    private Label _number = null!;

    public void Show(int number) => _number.Text = $"No. {number}";
}

/// <summary>A page of the gallery: all figures, and everything that each of them can do.</summary>
public sealed class GalleryFigures : Component
{
    private Puppet _figure = null!;
    private SceneObject _name = null!, _clip = null!;

    protected override void OnCreated()
    {
        foreach (var file in Directory.EnumerateFiles(World.Assets.PathOf("puppets"), "*.json").Order(StringComparer.Ordinal))
        {
            var name = Path.GetFileNameWithoutExtension(file);
            AddButton(_name, name, () => Show(name));
        }
        Show("Pim_Dusk");
    }

    private void Show(string name)
    {
        _figure.Data = World.Assets.Get<PuppetData>(name);
        foreach (var old in _clip.Parent!.Children.Skip(1).ToArray()) old.Destroy();
        foreach (var clip in _figure.Data?.Clips.Values ?? []) AddButton(_clip, clip.Name, () => Play(clip));
    }

    private void Play(PuppetData.Clip clip)
    {
        _figure.Set(clip.Name, clip.Loops);
        if (!clip.Loops) _figure.Add("idle", loop: true);
    }

    private static void AddButton(SceneObject template, string title, Action click)
    {
        var button = template.Clone(template.Parent);
        button.SetActive(true);
        button.Find("Title")!.Get<Label>()!.Text = title;
        button.Get<Button>()!.Clicked = click;
    }
}

/// <summary>A page of the gallery: the same sentences in every language,
/// and Korean words with the particles that they need.</summary>
public sealed class GalleryWords : Component
{
    private Label[] _words = [];
    private Label _particles = null!;

    protected override void OnFirstFrame()
    {
        var chosen = StringHelper.Language;
        for (int i = 0; i < _words.Length; i++)
        {
            var language = (Define.LangType)i;
            StringHelper.Language = language;
            var one = StringHelper.GetStringFormat("등불팝업_남은등불", 1);
            var five = StringHelper.GetStringFormat("등불팝업_남은등불", 5);
            _words[i].Text = $"{Languages.NameOf(language)}\n{StringHelper.GetString("리뷰팝업_내용")}\n{one}  {five}";
        }
        StringHelper.Language = chosen;

        object[] values = ["사과", "수박", "핌", "마를라", "등불", "서울", 3, 6, 10, "빵 2"];
        const string particles = "{0:을/를}  {0:이/가}  {0:(으)로}";
        var lines = values.Select(value => string.Format(KoreanFormatInfo.CurrentInfo, particles, value));
        _particles.Text = string.Join("\n", lines);
    }
}
