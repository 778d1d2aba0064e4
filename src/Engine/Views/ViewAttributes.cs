using System.Xml.Linq;
using static Vantor.Engine.ViewMembers;

namespace Vantor.Engine;

/// <summary>Gives an object what the attributes of its element say.</summary>
internal sealed class ViewAttributes(ViewDraft draft, ViewNames names, Styles styles)
{
    private static readonly string[] Common = ["name", "class", "field", "style", "at", "pos", "size", "margin", "pivot", "scale", "turn", "alpha", "active", "look", "crop", "touch", "click", "free", "times", "sample", "text", "key", "icon"];

    public void Apply(ViewNode node, SceneObject o, Component[] own, XAttribute a)
    {
        switch (a.Name.LocalName)
        {
            case "name" or "class" or "field" or "times" or "view" or "at" or "pos" or "size" or "margin" or "pivot" or "free" or "text" or "key" or "icon" or "sample": return;
            case "style": draft.Try(a, text => SetStyle(node, o, text)); return;
            case "scale": draft.Try(a, text => o.Box.Scale = ViewValues.Pair(text)); return;
            case "turn": draft.Try(a, text => o.Box.Angle = ViewValues.Number(text)); return;
            case "active": draft.Try(a, text => o.SetActive((bool)draft.Convert(text, typeof(bool))!)); return;
            case "alpha": draft.Try(a, text => o.GetOrAdd<Group>().Alpha = ViewValues.Number(text)); return;
            case "look": draft.Try(a, text => o.GetOrAdd<Group>().Look = (Look)draft.Convert(text, typeof(Look))!); return;
            case "crop": draft.Try(a, text => { if (text == "true") o.GetOrAdd<Clip>(); else o.GetOrAdd<Clip>().Radius = ViewValues.Number(text); }); return;
            case "touch": draft.Try(a, text => (o.Get<Graphic>() ?? o.Add<TouchArea>()).TakesTouches = (bool)draft.Convert(text, typeof(bool))!); return;
            case "color" when node.Tag is "Image" or "Panel" && node["sprite"] is null or "": o.Get<Image>()!.Plain = true; break;
            case "click":
                if (o.Get<Button>() == null)
                {
                    (o.Get<Graphic>() ?? o.Add<TouchArea>()).TakesTouches = true;
                    o.Add<Button>().Springs = false;
                }
                break;
        }
        foreach (var c in own) if (TrySet(c, a, o)) return;
        foreach (var c in o.Components) if (IsEngine(c) && TrySet(c, a, o)) return;
        draft.Wrong(a, $"<{node.Tag}> has no '{a.Name}'{Spelling.Suggest(a.Name.LocalName, o.Components.SelectMany(c => Settable(c.GetType())).Concat(Common))}");
    }

    private void SetStyle(ViewNode node, SceneObject o, string text)
    {
        if (o.Get<Label>() is { } label && Theme.Of(draft.World).Texts.TryGetValue(text, out var letters)) label.Style = letters;
        else if (!styles.Has(node.Tag, text))
            throw new FormatException($"no style '{text}' for <{node.Tag}>{Spelling.Suggest(text, styles.Names(node.Tag).Concat(o.Get<Label>() != null ? Theme.Of(draft.World).Texts.Keys : []))}");
    }

    /// <summary>Texts and icons of a button, a toggle or a row stand in parts that its style made.</summary>
    public void ApplyToParts(ViewNode node, SceneObject o, XAttribute a)
    {
        switch (a.Name.LocalName)
        {
            case "text" or "key":
                if (o.GetInChildren<Label>() is not { } label) draft.Wrong(a, $"there is no text in this <{node.Tag}>");
                else if (a.Name == "text") label.Text = draft.Value(a).Replace("\\n", "\n");
                else draft.Options.Localize(label, draft.Value(a));
                break;
            case "icon":
                if (o.FindDeep("Icon")?.Get<Image>() is { } icon) draft.Try(a, text => icon.Sprite = (Sprite?)draft.Convert(text, typeof(Sprite)));
                else draft.Wrong(a, $"there is no image 'Icon' in this <{node.Tag}>");
                break;
            case "sample" when draft.Options.Samples:
                draft.Try(a, text =>
                {
                    if (o.Get<TextField>() is { } field) field.Text = text;
                    else if (text is "shown" or "hidden") o.SetActive(text == "shown");
                    else if (int.TryParse(text, out int count) && o.Get<Label>() == null) { o.SetActive(true); for (int i = 1; i < count; i++) o.Clone(o.Parent); }
                    else if (o.Get<Image>() is { } image && o.GetInChildren<Label>() == null) image.Sprite = (Sprite?)draft.Convert(text, typeof(Sprite));
                    else if (o.GetInChildren<Label>() is { } shown) shown.Text = text.Replace("\\n", "\n");
                    else throw new FormatException("a sample is shown, hidden, a number of copies, or what a text or image shows");
                });
                break;
        }
    }

    /// <summary>Fills the field or property of that name, if the component has one.</summary>
    public bool TrySet(Component c, XAttribute a, SceneObject o)
    {
        if (MemberOf(c.GetType(), a.Name.LocalName) is not { } member) return false;
        var type = TypeOf(member);
        if (IsListener(type)) { if (names.Call(a, type) is { } call) Set(c, member, call); return true; }
        if (IsReference(ElementOf(type) ?? type))
        {
            // Parts may be named before they are made.
            draft.Later(() =>
            {
                var found = draft.Value(a).Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(path => names.Part(a, o, path, ElementOf(type) ?? type)).ToArray();
                if (found.All(f => f != null)) Set(c, member, ElementOf(type) is { } element ? Collection(type, element, found) : found.FirstOrDefault());
            });
            return true;
        }
        draft.Try(a, text => Set(c, member, ElementOf(type) is { } element && type != typeof(string)
            ? Collection(type, element, [.. text.Split(',', StringSplitOptions.TrimEntries).Select(t => draft.Convert(t, element))])
            : draft.Convert(text, type)));
        return true;
    }
}
