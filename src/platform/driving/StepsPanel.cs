namespace Platform;

/// <summary>The steps of a showcase as a list to click through, in the corner of its window.</summary>
public sealed class StepsPanel : Widget
{
    private const int PanelOrder = 990;

    private readonly Showcase showcase;
    private readonly ListRow[] rows;
    private readonly Card list;
    private int chosen = -1;

    public StepsPanel(Showcase showcase)
    {
        this.showcase = showcase;
        Order = PanelOrder;
        rows =
        [
            .. showcase.Steps.Select(
                (step, index) => new ListRow(step.Words, " ", clicked: () => chosen = index) { Name = $"Step {index}" }),
        ];
        AddChild(list = new Card
        {
            Name = "Steps", Anchor = Anchor.BottomRight, Width = 640, Margin = (0, 0, 32, 120), Gap = 8,
            Content = [new SectionTitle("Steps"), .. rows],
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
        (string said, Colour colour) = Run(step, driver) is { } error ? (error, Look.Bad) : ("Done", Look.Good);
        (rows[step].Detail.Value, rows[step].Detail.Colour) = (said, colour);
        list.SetActive(true);
    }

    private string? Run(int step, Driver driver)
    {
        try
        {
            showcase.Steps[step].Action(driver);
            return null;
        }
        catch (DriverException exception)
        {
            return exception.Message;
        }
    }
}
