namespace Zavo;

/// <summary>The four buttons for having the ball, or for not having it.</summary>
public sealed class AnalogInputLayout(AnalogInputLayout.Type type, AnalogInputButton[] buttons) : Component
{
    public enum Type { None, Offensive, Defensive }

    public Type LayoutType => type;

    public AnalogInputButton[] Buttons => buttons;

    public void Show(bool show) => Object.SetActive(show);
}
