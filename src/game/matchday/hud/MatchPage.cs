/*
 * Runs the interface of one match from kick-off to result. The constructor builds the layout and
 * hooks the page to the hub's events; from then on EveryFrame calls Show, which copies the state
 * of the scene and of the steering into the widgets. End is reached from the hub or from Leave,
 * reports a league match once and starts the routine that adds the result page. Helper methods
 * turn places on the pitch into canvas points and back, which the power bar, the goal sign and
 * clicks rely on.
 */
using System.Numerics;
using ME;
using ME.Data;
using Platform;
using VisualEngine;
using Zavo;

namespace VelderSpace;

/// <summary>Everything around the picture of a match: score and clock, the keys, pause, and at the end the result.</summary>
public sealed partial class MatchPage : Widget
{
    /// <summary>How near to a player a click must be, in canvas units.</summary>
    private const float ClickReach = 70;

    /// <summary>The final whistle is seen before its result, and so is the scene that follows it.</summary>
    private const float ResultDelaySeconds = 2;

    private readonly SeController scene = SeController.instance;
    /// <summary>
    /// Fed by Follow in each Show and read when the result page is made.
    /// </summary>
    private readonly MatchTally tally = new(cMatch.instance);
    private readonly Action leave;
    private readonly OfflineMatchLoader? league;
    /// <summary>
    /// Built once, as Show picks one of the two in every frame.
    /// </summary>
    private readonly string keysWithBall = MatchKeys.Help(hasBall: true), keysWithoutBall = MatchKeys.Help(hasBall: false);
    private readonly MatchKeys hands;
    /// <summary>
    /// The player whose name is switched on now, kept so that ShowName can switch it off again.
    /// </summary>
    private cPlayer? named;
    private bool wantsScore, hasEnded;

    /// <param name="league">Brought the match and takes its result; a friendly has none.</param>
    public MatchPage(Action leave, OfflineMatchLoader? league)
    {
        (this.leave, this.league) = (leave, league);
        Back = Leave;
        // Fills the widget fields that the handlers below, Show and ChangePlayer use, so it must
        // run before them.
        Content = Layout();
        Add(new EveryFrame(this));
        Add(hands = new MatchKeys(Steering));
        // A static hook that would outlive the page; EveryFrame clears it when it is destroyed.
        ApplicationEventHandler.PauseMatch = PauseWhileAway;
        PageSlots.Instance.CanShowCircle = person => person == Steered;
        MatchdayData hub = MatchdayData.Instance;
        hub.EndMatchHandler.Register(_ => End());
        hub.ShowScoreboard.Register(show => wantsScore = show);
        hub.uiEvents.AddListener<ME.MatchdayEvent.LiveUpdateTime>(live => scoreboard.Show(Match, live.playTime));
        if (league != null)
            ChangePlayer();
    }

    public SideSteering Steering { get; } = new();

    private cMatch Match => scene.match;

    private FixtureInformation Fixture => scene.fixtureInfo!;

    /// <summary>
    /// Null while the computer plays or the controls are hidden, which takes the circle, the
    /// steered name and the power bar away together.
    /// </summary>
    private cPlayer? Steered => Steering.IsSteered && !scene.ShouldControlsBeHidden() ? Steering.Steered : null;

    /// <summary>From the computer to a person and back.</summary>
    public void ChangePlayer()
    {
        if (Steering.IsSteered)
            Steering.GiveBack();
        else
            Steering.TakeOver();
        // The label names what the next press does: once a person steers, it offers to watch.
        play.Text = Translation.GetText(Steering.IsSteered ? "match-watch" : "match-play");
        help.SetActive(Steering.IsSteered);
    }

    private void End()
    {
        // The hub and Leave can both get here; without this guard a league match would be reported
        // twice and two result pages added.
        if (hasEnded)
            return;
        hasEnded = true;
        league?.ZavoMatchEnd(Match.matchStats);
        scene.StartRoutine(ShowResult());
    }

    private IEnumerable<Wait> ShowResult()
    {
        yield return Wait.Seconds(ResultDelaySeconds);
        // A missing bridge callback gives null, which counts as no cutscene, so the wait can't
        // hang on it.
        yield return Wait.Until(() => scene.CutsceneBridge.IsCutscenePlaying?.Invoke() != true);
        AddChild(new ResultPage(
            MatchReport.Of(Match, Fixture, tally), Fixture.Data, leave, league == null ? null : new MatchRewards(league)));
    }

    /// <summary>A match of the league that is broken off doesn't count, so that is asked first.</summary>
    private void Leave()
    {
        // A finished match is reported even if the user leaves before the hub has announced the
        // end. End sets hasEnded, so the next test then leaves without asking.
        if (Match.finished != 0)
            End();
        if (league == null || hasEnded)
        {
            leave();
            return;
        }
        // Remembered so that closing the dialog restores it: a match the user had already paused
        // stays paused after "no".
        bool wasPaused = scene.manualPaused;
        scene.PauseResumeMatch(true);
        // Declared before it is built because the button's callback refers to it.
        Dialog question = null!;
        question = new Dialog(Translation.GetText("match-leave"))
        {
            Body = [new Text(Translation.GetText("match-leave-words"), Look.Body with { Colour = Look.Quiet }) { MaxLines = 3 }],
            Buttons =
            [
                new Button(Translation.GetText("match-leave-yes"), clicked: leave) { Name = "LeaveMatch" },
                new Button(Translation.GetText("match-leave-no"), ButtonKind.Main, clicked: () => question.Close())
                {
                    Name = "PlayOn"
                },
            ],
            Closed = () => scene.PauseResumeMatch(wasPaused),
        };
        AddChild(question);
    }

    private void Show()
    {
        // Nothing is read from the match any more once it is being torn down, the tally included.
        if (scene.matchQuitting)
            return;
        tally.Follow();
        scoreboard.SetActive(wantsScore && !scene.IsInReplay && scene.CutsceneBridge.IsCutscenePlaying?.Invoke() != true);
        controls.SetActive(!scene.ShouldControlsBeHidden());
        // Shows what a click will do, not the present state.
        pause.Icon.Shape = scene.matchPaused ? Icons.Play : Icons.Pause;
        keys.Value = Steering.HasBall ? keysWithBall : keysWithoutBall;
        player.Show();
        // The steered player comes first, then whoever is on the ball; hidden controls take the
        // name away.
        ShowName(scene.ShouldControlsBeHidden() ? null : Steered ?? scene.GetCurrentPlayerOnBall());
        ShowPower();
        ShowGoal();
    }

    private void ShowName(cPlayer? wanted)
    {
        // Acts on a change alone; the old name goes off before the new one comes on, so this page
        // shows one at a time.
        if (wanted == named)
            return;
        named?.ShowPlayerName(false);
        (named = wanted)?.ShowPlayerName(true);
    }

    /// <summary>Under the steered player's feet, clear of his name.</summary>
    private void ShowPower()
    {
        const float belowFeet = 48;
        // Null without power, ball or steered player, or when the feet are behind the camera; the
        // bar is then hidden. Canvas Y grows downwards, so feet at Y 600 put the bar at 648.
        Vector2? feet = hands.Power > 0 && Steering.HasBall && Steered is { } steered ? OnCanvas(PlaceOf(steered)) : null;
        power.SetActive(feet != null);
        if (feet is { } at)
            power.Show(hands.Power, hands.IsShotTooHard ? Look.Bad : Look.Ink, at with { Y = at.Y + belowFeet });
    }

    /// <summary>The way to the other side's goal, as long as that is not to be seen.</summary>
    private void ShowGoal()
    {
        const float goalLine = 50;
        float side = Match.HomeTeam.goalDirection;
        // Tests a point one unit above the ground on the goal line, X 50 or -50 for a side of 1 or
        // -1. It counts as in sight when it is ahead of the camera and between the left and right
        // edges; the height isn't tested.
        bool isInSight = OnCanvas(new Vector3(side * goalLine, 1, 0)) is { } at && at.X > 0 && at.X < InterfaceHost.CanvasSize.X;
        goal.Show(Steering.IsSteered && !isInSight ? side : 0);
    }

    private static Vector3 PlaceOf(cPlayer person) => PlayerVisualStore.GetPlayersTransform(person.Pointer).Position;

    private static Vector2? OnCanvas(Vector3 place)
    {
        Vector2 canvas = InterfaceHost.CanvasSize;
        // ToScreen gives fractions of the screen, so (0.5, 0.25) on a canvas of 1920 by 1080
        // becomes (960, 270). Z must be positive, or a point behind the camera would land on the
        // canvas too.
        if (Camera.Main is not { } camera || camera.ToScreen(place, canvas.X / canvas.Y) is not { Z: > 0 } seen)
            return null;
        return new Vector2(seen.X, seen.Y) * canvas;
    }

    /// <summary>While a person plays, a click sends the ball there; else it asks about a player.</summary>
    private void ClickPitch()
    {
        Vector2 pointer = InterfaceHost.ToCanvas(Input.PointerPosition);
        // A paused match takes no pass. In a friendly such a click picks a player instead, and in
        // a league it does nothing.
        if (Steering.IsSteered && !scene.matchPaused)
        {
            // The engine's ground plane is X and Z, the match's is X and Y with the sign turned:
            // (10, 0, 5) is passed as (10, -5, 0).
            if (OnGrass(pointer) is { } place)
                Steering.Pass(new v3d(place.X, -place.Z, 0));
        }
        else if (league == null)
            player.Player = scene.GetPlayers().Where(person => Distance(person) < ClickReach).MinBy(Distance);

        // Measured one unit above the feet. A player out of view gets ClickReach itself, which
        // fails the strict "less than" above; if nobody is left, MinBy gives null and the panel is
        // cleared.
        float Distance(cPlayer person) =>
            OnCanvas(PlaceOf(person) + Vector3.UnitY) is { } at ? Vector2.Distance(at, pointer) : ClickReach;
    }

    private static Vector3? OnGrass(Vector2 pointer)
    {
        Vector2 canvas = InterfaceHost.CanvasSize;
        // A ray that is level or rises never meets the ground ahead, and a level one would divide
        // by zero below.
        if (Camera.Main?.RayThrough(pointer / canvas, canvas.X / canvas.Y) is not var (origin, direction) || direction.Y >= 0)
            return null;
        // Follows the ray to height 0. From (0, 20, -30) along (0, -0.5, 0.8) the quotient is -40,
        // which gives (0, 0, 2).
        return origin - direction * (origin.Y / direction.Y);
    }

    private void Pause()
    {
        // PauseGame is a routine and has to be started by the scene, while UnPauseGame acts when
        // called.
        if (scene.matchPaused)
            scene.UnPauseGame();
        else
            scene.StartRoutine(scene.PauseGame());
    }

    /// <summary>The user goes on himself once he is back.</summary>
    private void PauseWhileAway()
    {
        // Pause toggles, so without the last test a match that is already paused would start again
        // while the user is away.
        if (IsAlive && ApplicationEventHandler.Instance.isPaused && !scene.matchPaused)
            Pause();
    }

    private sealed class EveryFrame(MatchPage page) : Component
    {
        protected override void OnLateUpdate() => page.Show();

        protected override void OnDestroyed() => ApplicationEventHandler.PauseMatch = null;
    }
}
