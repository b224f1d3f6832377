namespace Zavo;

/// <summary>
/// The tools that look into a running match. Each is made when it is first asked for and taken away at the next press, so that
/// none costs anything while it is closed.
/// </summary>
public static class PitchTools
{
    public static IEnumerable<(string Words, Action Toggle)> All =>
    [
        ("Stats", ToggleStats),
        ("States", static () => Toggle("MatchStateViewer", static () => new MatchStateViewer().Layout())),
        ("Choices", static () => Toggle("DecisionViewer", static () => new DecisionViewer().Layout())),
        ("Tags", static () => Toggle("Pointer tools", static () => With(new EngineDebugTools()))),
        ("Paths", static () => Toggle("Paths", static () => With(new BallPathDrawrer(), new PlayerPathDrawrer()))),
        ("Memory", static () => Toggle("IngameMemoryViewer", MakeMemoryViewer)),
        ("Camera", static () => Toggle("FreeCamera", static () => With(new FreeCamera()))),
    ];

    private static void ToggleStats()
    {
        if (StatsDebugDisplay.IsOpen)
        {
            StatsDebugDisplay.Instance.Object.Destroy();
            return;
        }
        StatsDebugDisplay.Register();
        StatsDebugDisplay.Instance.Show();
        StatsDebugDisplay.Instance.ShowStats();
    }

    private static void Toggle(string name, Func<Widget> make)
    {
        if (Scenes.Find("Tool " + name) is { } open)
            open.Destroy();
        else
            Scenes.Active!.Add(new Widget { Name = "Tool " + name, Order = 590, Content = [make()] });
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
