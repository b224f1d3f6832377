using System.Globalization;

namespace ME;

/// <summary>
/// A panel of values that is written as one walk of calls. The first walk builds a row for each call, every later one reads the
/// row's control back into the variable, or shows the newest text.
/// </summary>
public sealed class DebugRows(Widget panel)
{
    private const float OpenListHeight = 215, RowHeight = 65;
    private const int ChildrenOfClosedList = 3;

    private readonly Widget scrollArea = panel.Find<Widget>("Scroll View/Viewport/Content")!;
    private readonly Widget varsArea = panel.Find<Widget>("VariableWatch/Viewport/Content")!;
    private readonly Dictionary<int, Toggle> toggles = [];
    private readonly Dictionary<int, (Slider Slider, float Seen)> sliders = [];
    private readonly Dictionary<int, DropDown> dropdowns = [];
    private readonly Dictionary<int, Text> vars = [];
    private int numElements;

    public bool generatedSettings { get; private set; }

    public void Walk(Action<DebugRows> calls)
    {
        numElements = 0;
        calls(this);
        generatedSettings = true;
    }

    public Toggle? EditableBool(string label, ref bool variable)
    {
        numElements++;
        if (!generatedSettings)
        {
            Toggle made = Row("DebugBoolRow", label).Find<Toggle>("Toggle")!;
            made.SetQuietly(variable);
            return toggles[numElements] = made;
        }
        if (toggles.GetValueOrDefault(numElements) is not { } toggle)
            return null;
        variable = toggle.Value;
        return toggle;
    }

    public Slider? EditableSlider(string label, ref float variable, float min, float max)
    {
        numElements++;
        if (!generatedSettings)
        {
            Widget row = Row("DebugSliderRow", label);
            Slider made = row.Find<Slider>("Slider")!;
            (made.Min, made.Max, made.Value) = (min, max, variable);
            row.Find<Text>("ValueBox/Value")!.Value = Number(variable);
            sliders[numElements] = (made, made.Value);
            return made;
        }
        if (!sliders.TryGetValue(numElements, out (Slider Slider, float Seen) held))
            return null;
        Slider slider = held.Slider;
        if (variable == slider.Value)
            return slider;
        // Two panels have sliders for the free camera. The one that was moved counts.
        if (slider.Value == held.Seen)
            slider.SetQuietly(variable);
        else
            variable = slider.Value;
        sliders[numElements] = (slider, slider.Value);
        slider.Parent!.Find<Text>("ValueBox/Value")!.Value = Number(variable);
        return slider;
    }

    public DropDown? EditableDropdown(string label, string[] choices, ref int variable)
    {
        numElements++;
        if (!generatedSettings)
        {
            DropDown made = Row("DebugDropdownRow", label).Find<DropDown>("Dropdown")!;
            made.SetOptions(choices, variable);
            return dropdowns[numElements] = made;
        }
        if (dropdowns.GetValueOrDefault(numElements) is not { } list)
            return null;
        variable = list.Chosen;
        ((Widget)list.Parent!).MinHeight = list.IsOpen || list.Children.Count > ChildrenOfClosedList ? OpenListHeight : RowHeight;
        return list;
    }

    public void EditableTitle(string text)
    {
        if (!generatedSettings)
            Make("DebugDividerRow", scrollArea).Find<Text>("Title")!.Value = text;
    }

    public Button? EditableButton(string label, Action action)
    {
        if (generatedSettings)
            return null;
        Widget row = Make("DebugButtonRow", scrollArea);
        Button button = row.Find<Button>("Button")!;
        row.Find<Text>("Button/ButtonText")!.Value = label;
        button.Clicked += action;
        return button;
    }

    public void WatchVar(string label, object? text = null) =>
        Watch("DebugPrintVariable", static row => row.Find<Text>("Title")!, $"{label} {text}");

    public void WatchVarMultiline(string label, string text) =>
        Watch("DebugPrintMultiLineVariable", static row => (Text)row, $"{label} {text}");

    /// <summary>A state's information, an entry a line.</summary>
    public static string Tell(SerializableDictionaries.ESI? info) => info == null
        ? "null"
        : string.Concat(info.Select(static entry => FormattableString.Invariant(
            $"\n       -> {entry.Key}  :  {entry.Value ?? "null"}")));

    private static string Number(float value) => value.ToString("0.###", CultureInfo.InvariantCulture);

    private void Watch(string template, Func<Widget, Text> find, string text)
    {
        numElements++;
        if (!generatedSettings)
            vars[numElements] = find(Make(template, varsArea));
        if (vars.TryGetValue(numElements, out Text? shown))
            shown.Value = text;
    }

    private Widget Row(string template, string label)
    {
        Widget row = Make(template, scrollArea);
        row.Find<Text>("VarName")!.Value = label;
        return row;
    }

    private static Widget Make(string template, Widget area) => (Widget)Resources.Instantiate(template, area)!;
}
