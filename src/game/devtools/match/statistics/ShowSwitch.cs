namespace Zavo;

/// <summary>Shows or hides one sort of drawing. Its words say what the next press does.</summary>
public sealed class ShowSwitch : Button
{
    private readonly string what;
    private readonly Action<bool> switched;

    public ShowSwitch(string what, Action<bool> switched) : base("Show " + what)
    {
        (this.what, this.switched) = (what, switched);
        Clicked = Switch;
        this.MakeSmall();
    }

    public bool IsOn { get; private set; }

    public void Switch()
    {
        IsOn = !IsOn;
        Text = (IsOn ? "Hide " : "Show ") + what;
        switched(IsOn);
    }
}
