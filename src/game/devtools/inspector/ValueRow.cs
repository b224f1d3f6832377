/*
 * Shows one InspectedValue in a line whose control MakeControl picks by type: a switch, a list of
 * choices, a text field, plain text, or a button that opens the value's parts below. The parts are
 * ValueRows one level deeper. MakeControl also hands back the action that brings the control up to
 * date, and Refresh runs it here and then in the open parts.
 */
namespace Zavo;

/// <summary>A value with its name, in the control that suits it. Records and lists open below their line.</summary>
internal sealed class ValueRow : Column
{
    /// <summary>
    /// Objects can lead back to themselves; from this depth on a value is shown as text and cannot
    /// be opened.
    /// </summary>
    private const int Deepest = 6;
    private const float LineHeight = 48;

    private static readonly TextStyle name = Look.Small with { Size = 20 }, written = Look.SmallStrong with { Size = 20 };

    private readonly InspectedValue value;
    private readonly int depth;
    private readonly Action refresh;
    private Column? parts;

    public ValueRow(InspectedValue value, int depth = 0)
    {
        (this.value, this.depth) = (value, depth);
        Gap = 4;
        Margin = (depth > 0 ? 20 : 0, 0, 0, 0);
        Widget control = MakeControl(out refresh);
        (control.Name, control.Grow) = (value.Name, 1);
        AddChild(new Row
        {
            Gap = 12, MinHeight = LineHeight,
            Content = [new Text(value.Name, name) { Width = 340 - 20 * depth }, control, .. SizeButtons()],
        });
    }

    public void Refresh()
    {
        refresh();
        if (parts == null)
            return;
        foreach (SceneObject part in parts.Children)
            (part as ValueRow)?.Refresh();
    }

    private Widget MakeControl(out Action show)
    {
        if (value.Type == typeof(bool) && value.Write != null)
        {
            var toggle = new Toggle("", value.Read() is true, on => value.Write(on)) { MinHeight = LineHeight };
            show = () => toggle.SetQuietly(value.Read() is true);
            return toggle;
        }
        if (value.Type.IsEnum && value.Write != null)
        {
            Array choices = Enum.GetValues(value.Type);
            // Names and values of an enum come in the same order, so the chosen index serves for
            // both. A value that has no name, such as a combination of flags, gives -1.
            var list = new DropDown(Enum.GetNames(value.Type), Chosen(), i => value.Write(choices.GetValue(i)))
            {
                MinHeight = LineHeight, Padding = (16, 4, 56, 4),
            };
            show = () =>
            {
                if (list.Chosen != Chosen())
                    list.SetQuietly(Chosen());
            };
            return list;

            int Chosen() => Array.IndexOf(choices, value.Read());
        }
        if (value.IsPlain && value.Write != null)
        {
            var field = new TextField(value.Text) { Height = LineHeight, Padding = (16, 0) };
            // Text that still equals the value's own is not written back. A vector's text is
            // rounded to three decimals, so leaving a field that shows 0.123 for 0.12345 would
            // otherwise lose digits.
            field.EditEnded = typed => field.HasError = typed != value.Text && !value.Take(typed);
            field.Submitted = field.EditEnded;
            show = () =>
            {
                // Text that is being typed or was refused stays as it is, so the refresh does not
                // wipe it out.
                if (!field.IsFocused && !field.HasError)
                    field.Value = value.Text;
            };
            return field;
        }
        // Reached by values that cannot be written, and by records and lists at the depth limit.
        if (value.IsPlain || value.Type.IsEnum || depth >= Deepest)
        {
            var text = new Text(value.Text, written);
            show = () => text.Value = value.Text;
            return text;
        }
        var summary = new Text(Summary(), written);
        show = () => summary.Value = Summary();
        return new Button("", ButtonKind.Quiet, clicked: Toggle)
        {
            MinHeight = LineHeight, Padding = (16, 4), Content = [summary],
        };
    }

    private string Summary() =>
        value.IsList ? $"{(value.Read() as System.Collections.IList)?.Count ?? 0} elements" : value.Text;

    /// <summary>
    /// An array without a writer gets no buttons, since a new length needs a new array to be
    /// stored. Another list without one still gets them, as it can change in place.
    /// </summary>
    private Widget[] SizeButtons() => !value.IsList || value.Write == null && value.Type.IsArray
        ? []
        : [SizeButton("+", 1), SizeButton("-", -1)];

    private Button SizeButton(string sign, int by) => new(sign, ButtonKind.Quiet, clicked: () => Resize(by))
    {
        Name = sign == "+" ? "Add" : "Take away", MinHeight = LineHeight, Padding = (18, 4),
    };

    private void Resize(int by)
    {
        value.Resize(by);
        // The open rows are tied to the list as it was, and a resized array is a new object, so
        // they are made again. This also opens a row that was closed.
        Close();
        Open();
        refresh();
    }

    private void Toggle()
    {
        if (parts == null)
            Open();
        else
            Close();
    }

    private void Open()
    {
        // With no value there are no parts, so parts stays null and the press changes nothing.
        if (value.Read() == null)
            return;
        parts = new Column
        {
            Name = "Parts", Gap = 4, Content = [.. value.Parts().Select(part => new ValueRow(part, depth + 1))],
        };
        AddChild(parts);
    }

    private void Close()
    {
        parts?.Destroy();
        parts = null;
    }
}
