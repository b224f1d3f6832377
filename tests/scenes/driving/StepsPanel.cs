namespace Platform;

/// <summary>The steps of a scene as a list to click through, in the corner of its window.</summary>
public sealed class StepsPanel : Widget
{
    private const int PanelOrder = 990;
    private const float RowHeight = 72, MostHeight = 800;

    private readonly TestScene scene;
    private readonly ListRow[] rows;
    private readonly Card list;
    private int chosen = -1;

    public StepsPanel(TestScene scene)
    {
        this.scene = scene;
        Order = PanelOrder;
        rows = [.. scene.Steps.Select(MakeRow)];
        AddChild(list = new Card
        {
            Name = "Steps", Anchor = Anchor.BottomRight, Width = 760, Margin = (0, 0, 32, 120),
            Content =
            [
                new SectionTitle("Steps"),
                new ScrollView
                {
                    Height = MathF.Min(rows.Length * (RowHeight + 8) - 8, MostHeight),
                    Scrolled = new Column { Gap = 8, Content = rows },
                },
            ],
        }.Hidden());
        AddChild(new Button("Steps", clicked: () => list.SetActive(!list.ActiveSelf))
        {
            Name = "Show steps", Anchor = Anchor.BottomRight, Margin = 32,
        });
    }

    /// <summary>Called between two frames, because a step makes frames of its own.</summary>
    public void RunChosen(Driver driver)
    {
        if (chosen < 0)
            return;
        (int step, chosen) = (chosen, -1);
        list.SetActive(false);
        string? error = Run(step, driver);
        Text said = rows[step].Detail;
        (said.Value, said.Colour) = error == null ? ("Done", Look.Good) : (error, Look.Bad);
        said.SetActive(true);
        list.SetActive(true);
    }

    private ListRow MakeRow((string Words, Action<Driver> Action) step, int index) =>
        new(char.ToUpperInvariant(step.Words[0]) + step.Words[1..], clicked: () => chosen = index)
        {
            Name = $"Step {index}", MinHeight = RowHeight, Padding = (24, 4),
        };

    private string? Run(int step, Driver driver)
    {
        try
        {
            scene.Steps[step].Action(driver);
            return null;
        }
        catch (DriverException exception)
        {
            return exception.Message;
        }
    }
}
