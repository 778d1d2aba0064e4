namespace Vantor.Client;

/// <summary>Something in a screen that explains it.
/// The back key closes that first, and only then is meant for the screen.</summary>
internal interface IExplains
{
    bool IsOpen { get; }
    void Close();
}

/// <summary>Words that the player has called up: the next click closes them, wherever it goes.</summary>
public sealed class PassingTip : Component, IExplains
{
    private bool _wasThere;

    protected override void OnEnabled() => _wasThere = false;

    protected override void OnFrame()
    {
        // The click that called them up is still this frame's.
        if (_wasThere && World.Input.WasReleased) Object.SetActive(false);
        _wasThere = true;
    }

    bool IExplains.IsOpen => Object.IsActive;
    void IExplains.Close() => Object.SetActive(false);
}
