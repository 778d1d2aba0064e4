namespace Vantor.Client;

/// <summary>Beside a puppet: it is the player's hero, in the dress that the player chose.</summary>
public sealed class PlayersHero : Component
{
    protected override void OnEnabled() => Dress();

    public void Dress()
    {
        if (PlayerOrNone?.GetCurrentSkinData() is not { } skin) return;
        if (Object.Get<Puppet>() is { } figure) figure.Data = World.Assets.Get<PuppetData>(skin.Resources);
    }
}
