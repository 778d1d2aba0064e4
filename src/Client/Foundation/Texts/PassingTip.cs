namespace Vantor.Client;

/// <summary>Words that the player has called up: the next click closes them, wherever it goes.</summary>
public sealed class PassingTip : Component
{
    private bool _wasThere;

    protected override void OnEnabled() => _wasThere = false;

    protected override void OnFrame()
    {
        // The click that called them up is still this frame's.
        if (_wasThere && World.Input.WasReleased) Object.SetActive(false);
        _wasThere = true;
    }
}
