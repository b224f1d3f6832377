namespace Platform;

/// <summary>The buttons of a gamepad, by their place.</summary>
public enum PadButton
{
    None, Up, Right, Down, Left,
    FaceUp, FaceRight, FaceDown, FaceLeft,
    LeftShoulder, LeftTrigger, RightShoulder, RightTrigger,
    Back, Guide, Start, LeftStick, RightStick,
}
