namespace Zavo;

/// <summary>One line of the settings: what it is about, and a button for each choice.</summary>
public sealed class SettingsRow : Row
{
    private const int ManyButtons = 4;

    private readonly string rowText;
    private readonly string[] buttonText;
    private readonly Text label;
    private readonly TextField input = new TextField { Name = "Input", Width = 128 }.Hidden();

    /// <summary>All texts are given by their keys.</summary>
    public SettingsRow(string rowText, params string[] buttonText)
    {
        (this.rowText, this.buttonText) = (rowText, buttonText);
        Name = "RowTile";
        (Gap, MinHeight, ContentAnchor) = (16, 96, Anchor.MiddleAcross);
        AddChild(label = new Text(rowText, Look.Body) { Name = "Text", Grow = 1 });
        RowButtons = AddButtonsToRow();
    }

    public Button[] RowButtons { get; }
    public Text Label => label;
    public bool hasInputfield { init => input.SetActive(value); }

    public string GetInputFieldText() => input.Value;

    public void UpdateTexts()
    {
        label.Value = Translation.GetText(rowText);
        for (int i = 0; i < RowButtons.Length; i++)
            RowButtons[i].Text = Translation.GetText(buttonText[i]);
    }

    /// <summary>Of a row with one button.</summary>
    public void AddButtonListener(Action action) => RowButtons[0].Clicked = action;

    /// <summary>An action for each button, in their order.</summary>
    public void AddMultipleButtonListeners(params Action[] actions)
    {
        for (int i = 0; i < RowButtons.Length; i++)
            RowButtons[i].Clicked = actions[i];
    }

    /// <summary>Of a row with one button that switches something.</summary>
    public void ToggleOnOffButton(bool on)
    {
        RowButtons[0].Text = Translation.GetText(on ? "on" : "off");
        RowButtons[0].IsChosen = on;
    }

    /// <summary>Of a row with one button that chooses between much and little.</summary>
    public void ToggleHighLowButton(bool high) => RowButtons[0].Text = Translation.GetText(high ? "qev-high" : "qev-low");

    private Button[] AddButtonsToRow()
    {
        int width = buttonText.Length < ManyButtons ? 192 : 136;
        Button[] buttons = [.. buttonText.Select(key => new Button(key) { Name = key, MinWidth = width })];
        AddChild(new Row { Name = "ButtonContainer", Gap = 12, Content = [input, .. buttons] });
        return buttons;
    }

    protected override void Paint(Painter painter) =>
        painter.Box(new Rect(0, Size.Y - Look.Hairline, Size.X, Look.Hairline), Look.Line.WithAlpha(0.45f));
}
