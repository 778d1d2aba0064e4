/*
 * Turns the attributes of a view element into settings on the object made for it. The builder
 * calls Apply while the object has no children from the view yet, and ApplyToParts once they are
 * made, because texts, icons and samples may belong to something further down. What has no case of
 * its own goes to TrySet, which looks up a member by name and picks the way to fill it by its
 * type. References to other parts are put off through the draft until the builder finishes it.
 */
using System.Xml.Linq;
using static Vantor.Engine.ViewMembers;

namespace Vantor.Engine;

/// <summary>Gives an object what the attributes of its element say.</summary>
internal sealed class ViewAttributes(ViewDraft draft, ViewNames names, Styles styles)
{
    /// <summary>What each element may have, for advice.</summary>
    private static readonly string[] Common =
    [
        "name", "class", "field", "style", "at", "pos", "size", "margin", "pivot", "scale", "turn", "free", "times",
        "alpha", "active", "look", "crop", "touch", "click", "sample", "text", "key", "icon",
    ];

    public void Apply(ViewNode node, SceneObject o, Component[] own, XAttribute a)
    {
        switch (a.Name.LocalName)
        {
            // Others look after these: the builder, the places, and ApplyToParts.
            case "name" or "class" or "field" or "times" or "view":
            case "at" or "pos" or "size" or "margin" or "pivot" or "free":
            case "text" or "key" or "icon" or "sample":
                return;

            case "style":
                draft.Try(a, text => SetStyle(node, o, text));
                return;
            case "scale":
                draft.Try(a, text => o.Box.Scale = ViewValues.Pair(text));
                return;
            case "turn":
                draft.Try(a, text => o.Box.Angle = ViewValues.Number(text));
                return;
            case "active":
                draft.Try(a, text => o.SetActive(draft.Convert<bool>(text)));
                return;
            case "alpha":
                draft.Try(a, text => o.GetOrAdd<Group>().Alpha = ViewValues.Number(text));
                return;
            case "look":
                draft.Try(a, text => o.GetOrAdd<Group>().Look = draft.Convert<Look>(text));
                return;
            case "crop":
                draft.Try(a, text => o.GetOrAdd<Clip>().Radius = text == "true" ? 0 : ViewValues.Number(text));
                return;
            case "touch":
                draft.Try(a, text => Face(o).TakesTouches = draft.Convert<bool>(text));
                return;

            // Leaves the switch without returning: the colour itself is still set by TrySet below.
            case "color" when IsPatch(node):
                o.Get<Image>()!.Plain = true;
                break;
            // The new button is then among the object's components, so the loop below can hand it
            // the listener.
            case "click" when o.Get<Button>() == null:
                Face(o).TakesTouches = true;
                o.Add<Button>().Springs = false;
                break;
        }

        // The view's own classes come first, so their member wins over one of the same name in an
        // engine component.
        foreach (var c in own)
            if (TrySet(c, a, o)) return;
        foreach (var c in o.Components)
            if (IsEngine(c) && TrySet(c, a, o)) return;

        var known = o.Components.SelectMany(c => Settable(c.GetType())).Concat(Common);
        draft.Wrong(a, $"<{node.Tag}> has no '{a.Name}'{Spelling.Suggest(a.Name.LocalName, known)}");
    }

    /// <summary>An image without a picture is a patch of its colour.</summary>
    private static bool IsPatch(ViewNode node) => node.Tag is "Image" or "Panel" && string.IsNullOrEmpty(node["sprite"]);

    /// <summary>
    /// Adds a touch area only where no graphic stands; a second call finds the one added before.
    /// </summary>
    private static Graphic Face(SceneObject o) => o.Get<Graphic>() ?? o.Add<TouchArea>();

    private void SetStyle(ViewNode node, SceneObject o, string text)
    {
        var label = o.Get<Label>();
        var letters = Theme.Of(draft.World).Texts;
        // On a label, a text style of the theme goes before an element style of the same name.
        if (label != null && letters.TryGetValue(text, out var style))
        {
            label.Style = style;
            return;
        }
        // Nothing is left to do here: the builder makes its nodes with these same styles.
        if (styles.Has(node.Tag, text)) return;

        var known = styles.Names(node.Tag).Concat(label != null ? letters.Keys : []);
        throw new FormatException($"no style '{text}' for <{node.Tag}>{Spelling.Suggest(text, known)}");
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
                if (o.FindDeep("Icon")?.Get<Image>() is { } icon) draft.Try(a, text => icon.Sprite = draft.Convert<Sprite?>(text));
                else draft.Wrong(a, $"there is no image 'Icon' in this <{node.Tag}>");
                break;
            // Without the samples option the attribute is passed over silently, as Apply skips it
            // too.
            case "sample" when draft.Options.Samples:
                draft.Try(a, text => ShowSample(o, text));
                break;
        }
    }

    /// <summary>
    /// The order of the cases decides: "3" is text in a text field or on an object with its own
    /// label, but a count on a button whose label stands below it.
    /// </summary>
    private void ShowSample(SceneObject o, string text)
    {
        var label = o.GetInChildren<Label>();
        if (o.Get<TextField>() is { } field) field.Text = text;
        else if (text is "shown" or "hidden") o.SetActive(text == "shown");
        else if (int.TryParse(text, out int count) && o.Get<Label>() == null)
        {
            o.SetActive(true);
            // The object counts as the first: 3 adds two copies, 1 or 0 none.
            for (int i = 1; i < count; i++) o.Clone(o.Parent);
        }
        else if (label != null) label.Text = text.Replace("\\n", "\n");
        else if (o.Get<Image>() is { } image) image.Sprite = draft.Convert<Sprite?>(text);
        else throw new FormatException("a sample is shown, hidden, a number of copies, or what a text or image shows");
    }

    /// <summary>Fills the field or property of that name, if the component has one.</summary>
    public bool TrySet(Component c, XAttribute a, SceneObject o)
    {
        // False means only that there is no such member. A value that fails still gives true, so
        // no other component is tried.
        if (MemberOf(c.GetType(), a.Name.LocalName) is not { } member) return false;
        var type = TypeOf(member);
        var itemType = ItemTypeOf(type);
        if (IsListener(type))
        {
            if (names.Call(a, type) is { } call) Set(c, member, call);
        }
        // Parts may be named before they are made.
        else if (IsReference(itemType ?? type)) draft.Later(SetParts);
        else draft.Try(a, SetValue);
        return true;

        void SetParts()
        {
            var paths = draft.Value(a).Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
            var found = paths.Select(path => names.Part(a, o, path, itemType ?? type)).ToArray();
            // One missing part leaves the member as it was, even if the others were found.
            if (found.Contains(null)) return;
            // An empty text has no paths: a collection becomes empty, a single reference null.
            Set(c, member, itemType != null ? Collection(type, found) : found.FirstOrDefault());
        }

        void SetValue(string text)
        {
            if (itemType == null) Set(c, member, draft.Convert(text, type));
            else
            {
                // Empty items are kept here, unlike in paths: "1,,2" converts three items, the
                // middle one from an empty text.
                var items = text.Split(',', StringSplitOptions.TrimEntries).Select(item => draft.Convert(item, itemType));
                Set(c, member, Collection(type, [.. items]));
            }
        }
    }
}
