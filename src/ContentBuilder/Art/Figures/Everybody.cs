namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>Everybody. Made anew each time, since figures take colours from the palette.</summary>
internal static class Everybody
{
    public static Figure[] All => [.. Heroes.All, .. Monsters];
    public static Figure[] Monsters => [.. Forest.All, .. Undergrowth.All, .. Marsh.All, .. Kitchen.All, .. Hill.All, .. NightShift.All];
}
