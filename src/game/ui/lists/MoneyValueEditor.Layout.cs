/*
 * Builds the widgets of the money editor and ties them to the methods that change the amount.
 * Create runs the private constructor, which fills the digit and wheel fields and hands out the
 * row, then attaches the behaviour to that row. Wheels call ChangeWheel or ChangeMillions, and the
 * three text fields call the setter for their group when editing ends.
 */
namespace Zavo;

public sealed partial class MoneyValueEditor
{
    private readonly Text[] millionDigits;
    private readonly Wheel[] wheels;

    private MoneyValueEditor(out Widget editor)
    {
        string[] names = ["HundThou", "TensThou", "Thou", "Hund", "Tens", "Ones"];
        // The order runs from the highest place to the lowest. Each wheel's index is also its
        // position in the six-digit text that SetValue writes and GetNewValue reads.
        wheels = [.. names.Select((name, index) => new Wheel(name, by => ChangeWheel(index, by)))];
        var millions = new Wheel("Millions", ChangeMillions);
        // The last digit of the millions sits on their only wheel; the two before it have no
        // buttons and change through ShowMillions.
        millionDigits = [MakeDigit("HundMill"), MakeDigit("TensMill"), millions.Digit];
        editor = new Row
        {
            Name = "MoneyValueEditor", Gap = 8, ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                millionDigits[0], millionDigits[1], millions, Comma(), .. wheels[..3], Comma(), .. wheels[3..],
                new Column
                {
                    Name = "Typing", Width = 232, Gap = 8, Margin = (16, 0, 0, 0),
                    Content =
                    [
                        Entry("MillionsInput", "× 1,000,000", SetMillions), Entry("ThousandsInput", "× 1,000", SetThousands),
                        Entry("HundredsInput", "× 1", SetHundreds),
                    ],
                },
            ],
        };
    }

    public static Widget Create(out MoneyValueEditor behaviour)
    {
        behaviour = new MoneyValueEditor(out Widget editor);
        return behaviour.On(editor);
    }

    private static Text MakeDigit(string name) => new("", Look.Figure with { Figures = true })
    {
        Name = name, MinWidth = 32, Align = 0.5f,
    };

    private static Text Comma() => new(",", Look.Figure) { Name = "Comma" };

    /// <summary>
    /// The limit of three characters and the digit filter match what SetMillions and SetGroup
    /// expect: one group from 0 to 999.
    /// </summary>
    private static TextField Entry(string name, string hint, Action<TextField> done)
    {
        var field = new TextField("", hint)
        {
            Name = name, MaxLength = 3, Filter = static (_, _, typed) => char.IsAsciiDigit(typed) ? typed : '\0',
        };
        field.EditEnded = _ => done(field);
        return field;
    }

    /// <summary>A digit between the buttons that turn it up and down.</summary>
    private sealed class Wheel : Column
    {
        public Wheel(string name, Action<int> turn)
        {
            (Name, Gap, ContentAnchor) = (name, 4, Anchor.TopCentre);
            AddChild(Turn(name + "Up", Icons.Up, () => turn(1)));
            AddChild(Digit = MakeDigit("Digit"));
            AddChild(Turn(name + "Down", Icons.Down, () => turn(-1)));
        }

        public Text Digit { get; }

        private static Button Turn(string name, Shape sign, Action clicked) =>
            new(icon: sign, kind: ButtonKind.Quiet, clicked: clicked) { Name = name, Width = 56, Padding = 0 };
    }
}
