/*
 * Lets a person steer the home side and shows what he needs for it, or answers a viewer's clicks
 * with a panel about a player. ChangePlayer hands the side over and back through Steering, the
 * object that MatchKeys and ClickPitch also act on. Show runs every frame and refreshes the
 * controls, which all hang under one widget so that the scene can hide them together. PlaceOf,
 * OnCanvas and OnGrass convert between pitch and canvas.
 */
using VisualEngine;
using Zavo;

namespace VelderSpace;

/// <summary>Keys and clicks that steer the home side, with their help.</summary>
public sealed class SteeringLayer : Widget
{
    /// <summary>How near to a player a click must be, in canvas units.</summary>
    private const float ClickReach = 70;

    /// <summary>
    /// Taken once, when the layer is made, so the controller has to exist by then.
    /// </summary>
    private readonly SeController scene = SeController.instance;
    /// <summary>
    /// Both texts are made in advance, so that a frame only has to choose between them.
    /// </summary>
    private readonly string keysWithBall = MatchKeys.Help(hasBall: true), keysWithoutBall = MatchKeys.Help(hasBall: false);
    private readonly MatchKeys hands;
    private readonly Widget controls;
    private readonly Text keys;
    private readonly PlayerPanel player;
    private readonly Button play;
    private readonly Panel help;
    private readonly GoalSign goal;
    private readonly Gauge power;

    /// <param name="isWatched">The computer plays both sides until the viewer takes over.</param>
    public SteeringLayer(bool isWatched)
    {
        AddChild(controls = new Widget
        {
            Name = "Controls",
            Content =
            [
                new Widget { Name = "Pitch", Clicked = ClickPitch },
                power = new Gauge { Name = "Power" },
                goal = new GoalSign { Name = "Goal" },
                player = new PlayerPanel(() => player!.Player = null)
                {
                    Name = "Player", Anchor = Anchor.TopLeft, Margin = (32, 176, 0, 0),
                }.Hidden(),
                help = new Panel(Look.GroundTop.WithAlpha(0.6f))
                {
                    Name = "Help", Anchor = Anchor.BottomCentre, Margin = 32, Corner = 8, Padding = (16, 6),
                    IgnoresPointer = true, Content = [keys = new Text("", Look.Small)],
                }.Hidden(),
                play = new Button(Translation.GetText("match-play"), clicked: ChangePlayer)
                {
                    Name = "Play", MinWidth = 170, Anchor = Anchor.BottomRight, Margin = 32,
                }.Hidden(!isWatched),
            ],
        }.Hidden());
        Add(new EveryFrame(Show));
        Add(hands = new MatchKeys(Steering));
        // Steered is read anew at each question, so the circle follows changes of player, of
        // control and of hidden controls without further calls.
        PageSlots.Instance.CanShowCircle = person => person == Steered;
        // The play button starts hidden when nobody is watching, so the person takes over at once.
        // This must come after the controls are built, because ChangePlayer writes to play and
        // help.
        if (!isWatched)
            ChangePlayer();
    }

    public SideSteering Steering { get; } = new();

    private cMatch Match => scene.match;

    /// <summary>
    /// Null while the computer plays and also while the controls are hidden, which removes the
    /// circle and the power gauge together.
    /// </summary>
    private cPlayer? Steered => Steering.IsSteered && !scene.ShouldControlsBeHidden() ? Steering.Steered : null;

    /// <summary>From the computer to a person and back.</summary>
    public void ChangePlayer()
    {
        if (Steering.IsSteered)
            Steering.GiveBack();
        else
            Steering.TakeOver();
        play.Text = Translation.GetText(Steering.IsSteered ? "match-watch" : "match-play");
        help.SetActive(Steering.IsSteered);
    }

    private void Show()
    {
        // Leaves before anything of the match is read, since it is being taken down.
        if (scene.matchQuitting)
            return;
        controls.SetActive(!scene.ShouldControlsBeHidden());
        keys.Value = Steering.HasBall ? keysWithBall : keysWithoutBall;
        player.Show();
        ShowPower();
        ShowGoal();
    }

    /// <summary>Under the steered player's feet, clear of his name.</summary>
    private void ShowPower()
    {
        const float belowFeet = 48;
        // Feet stay null, and the gauge hidden, unless a shot is being charged, the side has the
        // ball, a steered player is there and he is in front of the camera.
        Vector2? feet = hands.Power > 0 && Steering.HasBall && Steered is { } steered ? OnCanvas(PlaceOf(steered)) : null;
        power.SetActive(feet != null);
        if (feet is { } at)
            power.Show(hands.Power, hands.IsShotTooHard ? Look.Bad : Look.Ink, at with { Y = at.Y + belowFeet });
    }

    /// <summary>The way to the other side's goal, as long as that is not to be seen.</summary>
    private void ShowGoal()
    {
        const float goalLine = 50;
        // The direction doubles as the sign of the goal's x: 1 looks for it at 50, -1 at -50. Only
        // the horizontal position on the canvas decides whether it is in sight, and a side of 0
        // tells the sign that there is nothing to point at.
        float side = Match.HomeTeam.goalDirection;
        bool isInSight = OnCanvas(new Vector3(side * goalLine, 1, 0)) is { } at && at.X > 0 && at.X < InterfaceHost.CanvasSize.X;
        goal.Show(Steering.IsSteered && !isInSight ? side : 0);
    }

    private static Vector3 PlaceOf(cPlayer person) => PlayerVisualStore.GetPlayersTransform(person.Pointer).Position;

    /// <summary>
    /// Gives null without a camera or for a place behind it, where a projected point would mean
    /// nothing. Otherwise the screen position is a fraction of the view, scaled up to canvas units.
    /// </summary>
    private static Vector2? OnCanvas(Vector3 place)
    {
        Vector2 canvas = InterfaceHost.CanvasSize;
        if (Camera.Main is not { } camera || camera.ToScreen(place, canvas.X / canvas.Y) is not { Z: > 0 } seen)
            return null;
        return new Vector2(seen.X, seen.Y) * canvas;
    }

    /// <summary>While a person plays, a click sends the ball there; else it asks about a player.</summary>
    private void ClickPitch()
    {
        Vector2 pointer = InterfaceHost.ToCanvas(Input.PointerPosition);
        // During a pause, a steering person's click goes on to the question about a player. That
        // one is open only while the play button is active; a click near nobody finds null and so
        // closes the panel.
        if (Steering.IsSteered && !scene.matchPaused)
        {
            // The match has its ground in x and y, with y running against the scene's z: a click
            // at x 10, z -5 passes to (10, 5, 0). A click that misses the grass does nothing.
            if (OnGrass(pointer) is { } place)
                Steering.Pass(new v3d(place.X, -place.Z, 0));
        }
        else if (play.ActiveSelf)
            player.Player = scene.GetPlayers().Where(person => Distance(person) < ClickReach).MinBy(Distance);

        // Measured to a point one unit above the feet. A player who can't be projected gets
        // exactly ClickReach, which fails the strict comparison, so he is never picked.
        float Distance(cPlayer person) =>
            OnCanvas(PlaceOf(person) + Vector3.UnitY) is { } at ? Vector2.Distance(at, pointer) : ClickReach;
    }

    private static Vector3? OnGrass(Vector2 pointer)
    {
        Vector2 canvas = InterfaceHost.CanvasSize;
        // A ray that runs level or upwards does not come down to the grass; turning it away also
        // keeps zero out of the division below.
        if (Camera.Main?.RayThrough(pointer / canvas, canvas.X / canvas.Y) is not var (origin, direction) || direction.Y >= 0)
            return null;
        // Follows the ray to height 0. From a height of 20 with a direction Y of -0.5 the quotient
        // is -40, so the point lies 40 directions ahead of the origin.
        return origin - direction * (origin.Y / direction.Y);
    }
}
