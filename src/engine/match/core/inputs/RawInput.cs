namespace ME;

/// The reading of the controls behind an input.
public class RawInput
{
    public Vector2 AnalogStick, ButtonStick;
    public float Power, StartHold, EndHold;
}
