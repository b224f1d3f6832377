namespace Zavo;

/// <summary>Switches one category of events.</summary>
public sealed class RadialButton : FilterToggle
{
    public RadialButton(string text, Colour onColor, bool value, Action<bool> changed) : base(text, onColor)
    {
        Debug.Log($"Stats Trans: init radial button to text {text}");
        (Label.Colour, MinHeight) = (onColor, 64);
        SetQuietly(value);
        Changed = changed;
    }

    public void SetButtonState(bool val) => Value = val;

    public void AppendExtraText(string text) => Count.Value = text;
}
