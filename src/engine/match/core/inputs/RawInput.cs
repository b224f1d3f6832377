namespace ME;

/// <summary>The reading of the controls behind an input.</summary>
public class RawInput
{
    public Vector2 AnalogStick, ButtonStick;
    public float Power, StartHold, EndHold;
}
