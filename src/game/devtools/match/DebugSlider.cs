/*
 * Builds a column with a text above a slider, and keeps the text and a number in step with the
 * slider. Build makes the widgets and hands them to Init, which writes the range and the start.
 * From then on OnUpdate polls the slider each frame, so the slider leads and Value is a copy of
 * it.
 */
using System.Globalization;

namespace Zavo;

/// <summary>A slider that tells its name and its value.</summary>
public sealed class DebugSlider : Component
{
    /// <summary>
    /// Compared exactly, so a start of -1 means the smallest even where the range holds -1, as in
    /// -5 to 5.
    /// </summary>
    private const float AtTheStart = -1;

    public float Value, min, max;
    public string name = "";

    private float lastValue;

    public required Text display { get; init; }

    public required Slider slider { get; init; }

    /// <summary>The words above the control, which takes the width it is given.</summary>
    public static Widget Build(string name, float min, float max, float curVal = AtTheStart)
    {
        var holder = new Column { Name = name, Gap = 4 };
        var made = new DebugSlider
        {
            display = holder.AddChild(new Text("", DebugWords.Small) { Name = "display" }),
            slider = holder.AddChild(new Slider { Name = "slider" }),
        };
        made.Init(name, min, max, curVal);
        return made.On(holder);
    }

    /// <param name="curVal">-1 for the smallest.</param>
    public void Init(string name, float min, float max, float curVal)
    {
        (this.name, this.min, this.max) = (name, min, max);
        Value = curVal == AtTheStart ? min : curVal;
        display.Value = $"{name}:{Value.Words()}";
        (slider.Min, slider.Max, slider.Value) = (min, max, Value);
    }

    public float GetValue() => Value;

    protected override void OnUpdate()
    {
        Value = slider.Value;
        // The text is built anew only when the slider has moved.
        if (Value == lastValue)
            return;
        display.Value = name + ":" + Value.ToString("0.00", CultureInfo.InvariantCulture);
        lastValue = Value;
    }
}
