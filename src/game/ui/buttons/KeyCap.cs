namespace Zavo;

/// <summary>Names the key of a control, or its button once a gamepad is used.</summary>
public sealed class KeyCap : Panel
{
    public KeyCap(string key, string padButton) : base(Look.Ink.WithAlpha(0.92f))
    {
        (Corner, Padding, MinWidth, Height, IgnoresPointer) = (8, (8, 0), 34, 34, true);
        Text name =
            AddChild(new Text(key, new TextStyle(20, FontWeight.Bold, Look.GroundTop)) { Name = "KeybindText", Align = 0.5f });
        Add(new EveryFrame(() => (name.Value, Corner) = InputDevice.IsGamepad ? (padButton, 17) : (key, 8)));
    }
}
