namespace Zavo;

/// <summary>Names the key of a control, or its button once a gamepad is used.</summary>
public sealed class KeyCap : Panel
{
    public KeyCap(Func<string> nameKey, string padButton) : base(Look.Ink.WithAlpha(0.92f))
    {
        (IReadOnlyDictionary<Key, string> labels, string key) = (Input.KeyLabels, nameKey());
        (Corner, Padding, MinWidth, Height, IgnoresPointer) = (8, (8, 0), 34, 34, true);
        Text name =
            AddChild(new Text(key, new TextStyle(20, FontWeight.Bold, Look.GroundTop)) { Name = "KeybindText", Align = 0.5f });
        Add(new EveryFrame(() =>
        {
            // Who comes back to the match may have changed the keyboard's layout.
            if (labels != Input.KeyLabels)
                (labels, key) = (Input.KeyLabels, nameKey());
            (name.Value, Corner) = InputDevice.IsGamepad ? (padButton, 17) : (key, 8);
        }));
    }
}
