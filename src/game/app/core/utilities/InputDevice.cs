using System.Text.RegularExpressions;

namespace Zavo;

/// <summary>Which device the user touched last, in a match or on his way to it, and what its keys are called.</summary>
public static partial class InputDevice
{
    public static bool IsGamepad { get; internal set; }

    public static string NameOf(Key key) =>
        key == Key.LeftShift ? "Shift" : Input.KeyLabels.GetValueOrDefault(key) ?? key.ToString().Replace("Digit", "");

    /// <summary>A text that speaks of keys, such as "{W}", with what is printed on them here.</summary>
    public static string WithKeys(string text) => KeyInText().Replace(text, static key => NameOf((Key)key.Value[1]));

    public static string NameOf(PadButton button) => button switch
    {
        PadButton.FaceDown => "A",
        PadButton.FaceRight => "B",
        PadButton.FaceLeft => "X",
        PadButton.FaceUp => "Y",
        PadButton.LeftShoulder => "LB",
        PadButton.RightShoulder => "RB",
        PadButton.LeftTrigger => "LT",
        PadButton.RightTrigger => "RT",
        _ => button.ToString(),
    };

    internal static void Note(InputEvent input) => IsGamepad = input.Kind switch
    {
        InputKind.PadDown => true,
        // A stick at rest is never quite still.
        InputKind.PadAxis when MathF.Abs(input.Amount) > 0.5f => true,
        InputKind.KeyDown or InputKind.PointerDown => false,
        _ => IsGamepad,
    };

    [GeneratedRegex("{[A-Z]}")]
    private static partial Regex KeyInText();
}
