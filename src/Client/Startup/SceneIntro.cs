namespace Vantor.Client;

/// <summary>The way from the first picture to the title page.</summary>
public sealed class SceneIntro : Component;
