using System.Numerics;
using ME;
using ME.Data;
using Platform;

namespace Desktop;

/// <summary>Ways to a moment of a match that a person plays.</summary>
public static class Playing
{
    private static cMatch Match => cMatch.instance;

    public static void TakeOver(this Driver driver)
    {
        driver.ReachKickOff();
        driver.Press("Play");
    }

    /// <summary>Skips every scene and takes every restart on the way.</summary>
    public static void PlayUntil(this Driver driver, string awaited, Func<bool> hasCome, Action? go = null,
        bool takesRestarts = true) =>
        driver.SkipUntil(awaited, () =>
        {
            if (Hands.Controls.TakesKeys && hasCome())
                return true;
            if (takesRestarts && Hands.Restart != null)
                Tap(Hands.Restart == FixedRollbackType.Penalty ? Key.K : Key.J);
            go?.Invoke();
            return false;
        });

    /// <summary>Until a man of the home side has just begun a touch of the ball that he keeps.</summary>
    public static void GetBall(this Driver driver)
    {
        driver.PlayUntil("the ball",
            () => Match is { action: actions.DRIBBLE, teamVal: TeamID.HOME } && KeepsBall(1.2f) && Hands.HasBall,
            () => Hands.Hold(Key.L, !Hands.HasBall));
        Hands.Hold(Key.L, false);
    }

    /// <summary>Until an opponent dribbles.</summary>
    public static void LoseBall(this Driver driver) => driver.PlayUntil("the opponents' ball",
        () => Match is { action: actions.DRIBBLE, teamVal: TeamID.AWAY } && KeepsBall(1) && !Hands.HasBall);

    /// <summary>With the mouse, between two places of the scene.</summary>
    public static void Swipe(this Driver driver, Vector3 from, Vector3 to)
    {
        const int Moves = 14;
        Input.Feed(new InputEvent(InputKind.PointerDown, PixelOf(from)));
        for (int move = 1; move <= Moves; move++)
        {
            driver.Step();
            if (from != to)
                Input.Feed(new InputEvent(InputKind.PointerMove, PixelOf(Vector3.Lerp(from, to, (float)move / Moves))));
        }
        Input.Feed(new InputEvent(InputKind.PointerUp, from == to ? Input.PointerPosition : PixelOf(to)));
        driver.Step();
    }

    /// <summary>No button lies over it that would take a click.</summary>
    public static bool IsInTheOpen(Vector3 place) => InterfaceHost.WidgetAt(InterfaceHost.ToCanvas(PixelOf(place))) == null;

    private static Vector2 PixelOf(Vector3 place)
    {
        var window = new Vector2(InterfaceHost.Width, InterfaceHost.Height);
        Vector3 seen = SwipeLayer.Camera!.ToScreen(place, window.X / window.Y);
        return new Vector2(seen.X, seen.Y) * window;
    }

    public static bool KeepsBall(float seconds) => Match.stateHistory
        .Where(state => state.time >= Match.time && state.time < SeController.instance.time + seconds)
        .All(state => state.nextEngineStateVal == engineStates.PLAYER_IN_CONTROL
            && state.nextTeamVal == Match.teamVal && state.nextPlayerOnBall == Match.playerOnBall);

    private static void Tap(Key key)
    {
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)key));
        Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)key));
    }
}
