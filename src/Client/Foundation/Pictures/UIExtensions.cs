namespace Vantor.Client;

public static class UIExtensions
{
    public static void SetButtonGrayScale(this Button button, bool value) => button.LooksOff = value;
    public static void SetSpriteGrayScale(this Image image, bool value) => image.Look = value ? Looks.Grey : null;

    public static void SetButtonGrayScaleAndEnable(this Button button, bool value)
    {
        button.SetButtonGrayScale(value);
        button.Interactable = !value;
    }

    /// <summary>Makes a panel as high as the rows on it. More than fit on the screen are scrolled.</summary>
    /// <param name="pitch">from one row to the next</param>
    /// <param name="frame">what the panel needs above and below them</param>
    public static void FitRows(this SceneObject panel, int rows, float pitch, float frame)
    {
        const float highest = 600;
        float height = frame + Math.Max(1, rows) * pitch;
        panel.Box.SizeDelta = panel.Box.SizeDelta with { Y = Math.Min(highest, height) };
    }

    /// <summary>The sign of a counter's button pales where the counter ends, and the button rests.</summary>
    public static void SetAtEnd(this Image sign, bool value)
    {
        sign.Object.GetOrAdd<Group>().Alpha = value ? .35f : 1;
        if (sign.Object.Parent?.Get<Button>() is { } button) button.Interactable = !value;
    }

    /// <summary>The tile of a grade; the plain one for what has none.</summary>
    public static void ShowGrade(this Image tile, EquipmentGrade? grade)
    {
        var name = $"{grade ?? EquipmentGrade.Normal}".ToLowerInvariant();
        tile.SetSprite("Atlas_Common", "tile_" + name);
    }

    /// <summary>The sign of a stat.</summary>
    public static void ShowStat(this Image sign, EquipmentBasicStatusType stat)
    {
        var name = stat == EquipmentBasicStatusType.ALL ? "all_stats" : $"{stat}".ToLowerInvariant();
        sign.SetSprite("Atlas_Common", "icon_" + name);
    }

    /// <summary>A picture by the names of its atlas and itself; a missing one is logged and leaves the old one.</summary>
    public static void SetSprite(this Image image, string atlasName, string spriteName)
    {
        if (UIManager.Instance.GetAtlas(atlasName) is not { } atlas)
        {
            Log.Warning("아틀라스 없음: " + atlasName);
            return;
        }
        if (atlas[spriteName] is { } sprite) image.Sprite = sprite;
        else Log.Warning("이미지 없음: " + spriteName);
    }
}
