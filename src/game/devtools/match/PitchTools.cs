namespace Zavo;

/// <summary>
/// The tools that look into a running match. Each is made when it is first asked for and taken away at the next press, so that
/// none costs anything while it is closed.
/// </summary>
public static class PitchTools
{
    /// <summary>Each says whether it is open now.</summary>
    public static IEnumerable<(string Words, Func<bool> Toggle)> All =>
    [
        ("Stats", ToggleStats),
        ("States", static () => Toggle("MatchStateViewer", static () => new MatchStateViewer().Layout())),
        ("Choices", static () => Toggle("DecisionViewer", static () => new DecisionViewer().Layout())),
        ("Tags", static () => Toggle("Pointer tools", static () => Tags())),
        ("Paths", static () => Toggle("Paths", static () => With(new BallPathDrawrer(), new PlayerPathDrawrer()))),
        ("Memory", static () => Toggle("IngameMemoryViewer", MakeMemoryViewer)),
        ("Camera", static () => Toggle("FreeCamera", static () => With(new FreeCamera()))),
    ];

    private static bool ToggleStats()
    {
        if (StatsDebugDisplay.IsOpen)
        {
            StatsDebugDisplay.Instance.Object.Destroy();
            return false;
        }
        StatsDebugDisplay.Register();
        StatsDebugDisplay.Instance.Show();
        StatsDebugDisplay.Instance.ShowStats();
        return true;
    }

    private static bool Toggle(string name, Func<Widget> make)
    {
        if (Scenes.Find("Tool " + name) is { } open)
        {
            open.Destroy();
            return false;
        }
        Scenes.Active!.Add(new Widget { Name = "Tool " + name, Order = 590, Content = [make()] });
        return true;
    }

    private static Widget Tags()
    {
        Widget tools = With(new EngineDebugTools());
        tools.AddChild(new Text("Shift + click tags a player, Ctrl + click sets a mark", Look.SmallStrong)
        {
            Name = "Keys", Anchor = Anchor.TopCentre, Margin = (0, 160, 0, 0), Outline = Look.GroundTop,
        });
        return tools;
    }

    private static Widget With(params Component[] tools)
    {
        var holder = new Widget { IgnoresPointer = true };
        foreach (Component tool in tools)
            holder.AddChild(new Widget()).Add(tool);
        return holder;
    }

    private static Widget MakeMemoryViewer()
    {
        IngameMemoryViewer.IsWanted = true;
        return new IngameMemoryViewer().Layout();
    }
}
