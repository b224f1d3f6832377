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
    FocusLost,
}
