/*
 * Shows a panel with the sign and name of the restart in preparation. Make builds the widgets and
 * attaches the component, whose OnUpdate turns the engine state into a Kind, or null for none.
 * From that it sets the panel's visibility, and it moves the panel to suit the camera.
 */
using static ME.engineStates;

namespace Zavo;

/// <summary>Names the restart that is being set up, with its sign.</summary>
public sealed class Vorn_SetPeiceInputUI(Widget SetPieceDisplay, Icon sign, Text name) : Component
{
    /// <summary>
    /// Words is a translation key, not the text that is shown.
    /// </summary>
    private sealed record Kind(string Words, Shape Sign);

    private static readonly Kind
        FreeKick =
            new("match-restart-free-kick", new("M4 19 A2 2 0 1 0 4 18.9 M7 15 Q10 3 21 6 M12 20 V13 M16 20 V13 M20 20 V13")),
        Corner = new("match-restart-corner", Icons.Flag),
        GoalKick = new("match-restart-goal-kick", new("M8 4 H3 V20 H8 M10 12 H21 M17 8 L21 12 L17 16")),
        KeeperKick =
            new("match-restart-keeper-kick", new("M12 4 A4 4 0 1 0 12.1 4 M4 11 Q5 17 10 17 V21 M20 11 Q19 17 14 17 V21")),
        KickOff = new("match-restart-kick-off", new("M12 2 V22 M12 6 A6 6 0 1 0 12.1 6")),
        ThrowIn = new("match-restart-throw-in", new("M12 3 A3 3 0 1 0 12.1 3 M7 7 L9 14 H15 L17 7 M12 14 V21")),
        Penalty = new("match-restart-penalty", new("M3 12 V4 H21 V12 M12 16 A2.5 2.5 0 1 0 12.1 16"));

    /// <summary>Above the map; where there is none, it would lie over the kicker.</summary>
    private static readonly Edges high = (0, 0, 0, 224), low = (0, 0, 0, 24);

    /// <summary>
    /// The kind last written to the widgets. It is kept while the panel is hidden, so the same kind
    /// can come back without being written again.
    /// </summary>
    private Kind? shown;

    public bool ShouldDisplayFreeKick => State == FREE_KICK_PREPARE;
    public bool ShouldDisplayCorner => State == CORNER_PREPARE;
    public bool ShouldDisplayGoalKick => State == GOAL_KICK_PREPARE;
    public bool ShouldDisplayKeeperKick => State == KEEPER_KICK_PREPARE;
    public bool ShouldDisplayKickoff => State is KICK_OFF_PREPARE or KICK_OFF_DECISION;
    public bool ShouldDisplayThrowIn => State == THROW_IN_PREPARE;
    public bool ShouldDisplayPenalty => State == PENALTY_PREPARE;

    private static int State => cMatch.instance.engineStateVal;

    internal static Widget Make()
    {
        var holder = new Widget
        {
            Name = "SetPiece", IgnoresPointer = true,
            Content =
            [
                new Panel(Look.GroundTop.WithAlpha(0.7f))
                {
                    Name = "SetPieceDisplay", Anchor = Anchor.BottomCentre, Margin = high, Corner = Look.SmallCorner,
                    Padding = (16, 6),
                    Content =
                    [
                        new Row
                        {
                            Gap = 10, ContentAnchor = Anchor.MiddleLeft,
                            Content =
                                [new Icon(null, Look.Accent).As(out Icon sign), new Text("", Look.SmallStrong).As(out Text name)],
                        },
                    ],
                }.As(out Panel display).Hidden(),
            ],
        };
        // The component goes on the holder and not on the panel, because OnUpdate switches the
        // panel off and has to be able to bring it back.
        holder.Add(new Vorn_SetPeiceInputUI(display, sign, name));
        return holder;
    }

    protected override void OnUpdate()
    {
        // Comes before the first use of cMatch.instance, which the State property reads without a
        // null check.
        if (SeController.instance?.quon == null)
            return;
        // The first match wins. Hidden controls or a restart already taken give null whatever the
        // state.
        Kind? kind = SeController.instance.ShouldControlsBeHidden() || cMatch.instance.currentState?.IsTakenRestart == true ? null
            : ShouldDisplayFreeKick ? FreeKick : ShouldDisplayCorner ? Corner : ShouldDisplayGoalKick ? GoalKick
            : ShouldDisplayKeeperKick ? KeeperKick : ShouldDisplayKickoff ? KickOff : ShouldDisplayThrowIn ? ThrowIn
            : ShouldDisplayPenalty ? Penalty : null;
        // Without an active camera or a target the panel counts as not in the way. Otherwise it
        // gives way to a circle that the user has moved under it.
        bool hidesAim = MatchCameraController.instance?.GetActiveCamera() is { } camera
            && SetPieceTargetUI.Instance?.LiesUnder(camera, SetPieceDisplay) == true;
        SetPieceDisplay.SetActive(kind != null && !hidesAim);
        SetPieceDisplay.Margin = VornCameraController2.Instance?.IsBehindKicker == true ? low : high;
        // Translates and writes only when the kind changes, not at each update.
        if (kind != null && kind != shown)
            (shown, sign.Shape, name.Value) = (kind, kind.Sign, Translation.GetText(kind.Words));
    }
}
