namespace Platform;

public enum InputKind
{
    PointerMove,
    PointerDown,
    PointerUp,
    Wheel,
    KeyDown,
    KeyUp,
    Character,
    PadDown,
    PadUp,
    PadAxis,

    /// <summary>The gamepad went away, and can't tell what is let go.</summary>
    PadLost,
    FocusLost,
}
