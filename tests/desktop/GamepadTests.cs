/*
 * Plays made-up gamepad events through Raylib and checks which pad events the game then tells of.
 * After hands each event to Happen, lets WindowInput.Feed and GameLoop.Step carry them on, and
 * returns what Note has gathered in told. The constructor connects pads 0 and 1, and Dispose takes
 * them away again, for the library and the game loop are static and outlive a test.
 */
using Desktop;
using Platform;
using Raylib_cs;

/// <summary>The window's library hears of gamepads without a window too, and from a test as from the system.</summary>
public sealed class GamepadTests : IDisposable
{
    /// <summary>The library's kinds of events.</summary>
    private const uint Connected = 9, Disconnected = 10, Up = 11, Down = 12;

    private readonly List<InputKind> told = [];

    public GamepadTests()
    {
        GameLoop.Reset();
        Input.Happened += Note;
        Happen(Connected, 0);
        Happen(Connected, 1);
    }

    public void Dispose()
    {
        foreach (int pad in new[] { 0, 1 })
        {
            Happen(Up, pad);
            Happen(Disconnected, pad);
        }
        WindowInput.Feed();
        GameLoop.Reset();
    }

    [Fact]
    public void A_gamepad_that_the_system_shows_as_two_presses_once()
    {
        Assert.Equal([InputKind.PadDown], After((Down, 0), (Down, 1)));
        // The second one hears it a little later.
        Assert.Empty(After((Up, 0)));
        Assert.Equal([InputKind.PadUp], After((Up, 1)));
        Assert.Equal([InputKind.PadDown], After((Down, 1)));
    }

    [Fact]
    public void A_gamepad_that_goes_away_lets_go()
    {
        After((Down, 0));
        // The press held on pad 0 ends as PadLost instead of PadUp, and pad 1 can then press
        // afresh.
        Assert.Equal([InputKind.PadLost], After((Disconnected, 0)));
        Assert.Equal([InputKind.PadDown], After((Down, 1)));
        Assert.Equal([InputKind.PadUp], After((Up, 1)));
    }

    /// <summary>
    /// The same list is cleared and filled by each call, so a result holds only until the next one.
    /// </summary>
    private List<InputKind> After(params (uint Kind, int Pad)[] events)
    {
        told.Clear();
        foreach ((uint kind, int pad) in events)
            Happen(kind, pad);
        WindowInput.Feed();
        GameLoop.Step(0);
        return told;
    }

    private void Note(InputEvent input)
    {
        if (input.Kind is InputKind.PadDown or InputKind.PadUp or InputKind.PadLost)
            told.Add(input.Kind);
    }

    private static unsafe void Happen(uint kind, int pad)
    {
        var what = new AutomationEvent { Type = kind };
        (what.Params[0], what.Params[1]) = (pad, (int)PadButton.FaceDown);
        Raylib.PlayAutomationEvent(what);
    }
}
