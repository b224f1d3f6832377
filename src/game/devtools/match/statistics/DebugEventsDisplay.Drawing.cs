/*
 * Turns one match event into markers on the pitch and a few lines of text. RenderEvent writes the
 * common heading into details, picks a Render overload by the event's runtime type and shows the
 * text once that returns. The overloads add to details and draw through Mark, which records the
 * marker in createdObjects so that CreatedObjectsCleanup can remove it before the next drawing.
 * Trail and event colours come from currentVisual, which has to be right before they are read:
 * goals and shots set it themselves, the other kinds rely on OnTypeValueChange.
 */
namespace Zavo;

public sealed partial class DebugEventsDisplay
{
    private const float TrailSeconds = 4, MarkerScale = 0.75f, BallScale = 0.25f;

    private static readonly Colour ballColour = new(1, 1, 1);

    private string details = "";

    public void RenderEvent(MatchEvent ev, MatchEventType typeOfEvent)
    {
        details = $"Event Type: {typeOfEvent}\nTime of Event: {ev.Time.Words()}\nEvent Team: {ev.Team}\n";
        // Where a case tests its switch here, a switch that is off leaves just the heading.
        // Tackles, shots and smothers test theirs inside Render, so their details are written even
        // when nothing is drawn.
        switch (ev)
        {
            case ScoreEvent goal when showGoals.IsOn: Render(goal); break;
            case InterceptedPassEvent intercepted when showIntercepts.IsOn: Render(intercepted); break;
            // Stops an intercepted pass whose switch is off from being tried against the cases
            // below, where it would be drawn as a plain pass if its type derives from PassEvent.
            case InterceptedPassEvent: break;
            case PassEvent pass when showPasses.IsOn: Render(pass); break;
            case TackleEvent tackle: Render(tackle); break;
            case ShotEvent shot: Render(shot); break;
            case CrossEvent cross when showCrosses.IsOn: Render(cross); break;
            case DribbleEvent dribble when showDribbles.IsOn: Render(dribble); break;
            case ClearanceEvent clearance when showClearances.IsOn: Render(clearance); break;
            case FailedTackle failed when showFailedTackles.IsOn: Render(failed); break;
            case SmotherEvent smother: Render(smother); break;
        }
        eventInfoDisplay.Value = details;
    }

    /// <summary>
    /// Marks the recorded ball positions within range seconds of the given time. For time 100 and
    /// range 4, a sample at 98 gets the colour for before and one at 102 the colour for after; a
    /// sample at exactly 100 passes both tests. The number in the label counts through the whole
    /// window, including samples that are skipped.
    /// </summary>
    public void DrawTrail(float timeToDraw, bool drawBefore, bool drawAfter, float range)
    {
        foreach ((int j, BallPosition at) in BallPositionRecorder.Instance
            .GetPositionsInTimeRange(timeToDraw - range, timeToDraw + range).Index())
        {
            string label = $"{timeToDraw.Words()} | {j}";
            if (at.Time <= timeToDraw && drawBefore)
                Mark(at.Position, label, currentVisual.PreTrailColor);
            if (at.Time >= timeToDraw && drawAfter)
                Mark(at.Position, label, currentVisual.PostTrailColor);
        }
    }

    public void DrawPlayerIcon(Vector3 position, int number, TeamID team) =>
        Mark(position, $"{number}", PlayerPositionRenderer.GetColorForTeam(team));

    /// <summary>
    /// Drops the height (Y) and scales metres to the units of the pitch widget: (5, 1.5, -20)
    /// becomes (50, -200).
    /// </summary>
    public static Vector2 ConvertV3DToUIPosition(Vector3 pos) => new Vector2(pos.X, pos.Z) * UnitsPerMetre;

    /// <summary>
    /// Mark sets the usual scale, so the smaller one for the ball has to be assigned to the marker
    /// it returns.
    /// </summary>
    public void CreateBallPositionPrefab(BallPosition bp, int i) =>
        Mark(bp.Position, "", ballColour, $"Ball {i}").Scale = BallScale;

    public void CreatedObjectsCleanup()
    {
        // Markers are destroyed before the list is emptied, since the list is what leads back to
        // them.
        createdObjects.ForEach(static marker => marker.Destroy());
        createdObjects.Clear();
    }

    private void DrawBall(MatchEvent ev)
    {
        foreach ((int i, BallPosition at) in BallPositionRecorder.Instance
            .GetPositionsInTimeRange(ev.Time - rangeToRenderBall, ev.Time + rangeToRenderBall).Index())
        {
            CreateBallPositionPrefab(at, i);
        }
    }

    private void DrawPlayers(MatchEvent ev)
    {
        foreach (TeamID side in MatchSides.Both)
        {
            // A player without a sample at this time comes as null and is skipped. For an event
            // that is not flipped, (10, 0, 5) is drawn at (-10, 0, -5).
            foreach ((int number, RecordedPlayerPosition? at)
                in PlayerPositionRecorder.Instance.GetAllPlayersAtTime(ev.Time, side))
            {
                // The recorder has turned them for the statistics, and an event is drawn as it was played.
                if (at is { } sample && ev.ShouldRenderPlayer(side, number))
                    DrawPlayerIcon(ev.flipEvent ? sample.Position : -sample.Position, number, side);
            }
        }
    }

    private void Render(ScoreEvent goal)
    {
        details += $"Scorer: {goal.PlayerOnBall}";
        // An own goal needs both switches: showGoals to get here at all, and showOwnGoals to be
        // drawn. Its scorer is in the text either way.
        if (goal.OwnGoal && !showOwnGoals.IsOn)
            return;
        // Set before Mark and DrawTrail, which take their colours from it. The goal entry in kinds
        // carries no visual of its own.
        currentVisual = goal.OwnGoal ? ownGoalVisual : goalsVisual;
        Mark(goal.BallPosition, goal.Time.Words(), goal.OwnGoal ? currentVisual.AltColor : currentVisual.MainColor);
        if (showGoalTrails.IsOn)
            DrawTrail(goal.Time, drawBefore: true, drawAfter: false, TrailSeconds);
    }

    private void Render(PassEvent pass)
    {
        details += $"Passer {pass.PassedBall} | passed to {pass.PlayerOnBall}";
        if (showPassTrails.IsOn)
            DrawTrail(pass.Time, drawBefore: true, drawAfter: true, TrailSeconds);
        // The passer gets the alternative colour and the receiver the main one.
        Mark(pass.PositionPassedFrom, $"{pass.PassedBall} | {pass.PassType}", currentVisual.AltColor);
        Mark(pass.BallPosition, $"{pass.PlayerOnBall} | {pass.PassType}", currentVisual.MainColor);
    }

    private void Render(TackleEvent tackle)
    {
        details += $"Tackler {tackle.PlayerOnBall}\nTackled {tackle.GetPlayerTackled}\n";
        // A tackle that was a clearance adds its text but no marker.
        if (showTackles.IsOn && !tackle.IsTackleClearance)
            Mark(tackle.Position, $"{tackle.PlayerOnBall} Tackled {tackle.GetPlayerTackled}", currentVisual.MainColor);
    }

    private void Render(ShotEvent shot)
    {
        // The first matching arm wins, so a blocked shot counts as blocked whether or not it was
        // on target. The arm picks both the switch that must be on and the colours.
        details += $"Shot by: {shot.PlayerOnBall}\nShot on Target: {shot.ShotOnTarget}\nShot Blocked: {shot.ShotBlocked}\n";
        (ShowSwitch shown, EventsDisplayVisual visual) = shot switch
        {
            { ShotBlocked: true } => (showBlockedShots, blockedShotVisual),
            { ShotOnTarget: false } => (showOffTargetShots, offTargetShotVisual),
            _ => (showShots, shotVisual),
        };
        if (!shown.IsOn)
            return;
        // MarkBoth reads currentVisual, so this has to come first.
        currentVisual = visual;
        MarkBoth(shot, shot.BallPosition, shot.Time.Words(), shot.ShooterPosition, shot.Time.Words());
    }

    private void Render(InterceptedPassEvent ev)
    {
        details += $"Intercept By: {ev.PlayerOnBall}({ev.Team})Intercepted: {ev.PlayerIntercepted}({ev.TeamIntercepted})";
        MarkBoth(ev, ev.BallPosition, $"{ev.PlayerOnBall}", ev.PositionPassedFrom, $"{ev.PlayerIntercepted}");
    }

    private void Render(CrossEvent cross)
    {
        details += $"Cross From : {cross.Passed}\nCross To: {cross.PlayerOnBall}";
        if (showCrossTrails.IsOn)
            DrawTrail(cross.Time, drawBefore: true, drawAfter: true, TrailSeconds);
        MarkBoth(cross, cross.BallPosition, $"{cross.PlayerOnBall}", cross.PasserPosition, $"{cross.Passed}");
    }

    private void Render(DribbleEvent dribble)
    {
        details += $"Dribbler : {dribble.PlayerOnBall}";
        MarkBoth(dribble, dribble.DribbleStartPosition, dribble.Time.Words(), dribble.DribbleEndPosition, dribble.Time.Words());
    }

    private void Render(ClearanceEvent clearance)
    {
        details += $"Clearance by: {clearance.PlayerOnBall}";
        if (showClearanceTrails.IsOn)
            DrawTrail(clearance.Time, drawBefore: true, drawAfter: true, TrailSeconds);
        Mark(clearance.BallPosition, clearance.Time.Words(), currentVisual.MainColor, clearance.Time.Words());
    }

    private void Render(FailedTackle ev)
    {
        details += $"Player on ball : {ev.PlayerOnBall}({ev.Team})\n"
            + $"Player who failed: {ev.GetPlayerWhoFailed}({ev.GetFailedTeam})\n";
        Mark(ev.BallPosition, $"W {ev.PlayerOnBall} L{ev.GetPlayerWhoFailed}", currentVisual.MainColor, ev.Time.Words());
    }

    private void Render(SmotherEvent smother)
    {
        details += $"Player Smothering : {smother.PlayerOnBall}\nPlayer Smotherd : {smother.GetPlayerSmotherd}\n"
            + $"Smotherd was doing : {smother.LastEventType}";
        // Tested after the text is added, so the details appear even with the runs hidden.
        if (!showSmothers.IsOn)
            return;
        MarkRun(smother.GetSmotherdRunPoints(), "S", currentVisual.MainColor);
        MarkRun(smother.GetSmotherdPrevRunPoints(), "S P", currentVisual.MainColor);
        MarkRun(smother.GetKeeperRunPoints(), "K", currentVisual.AltColor);
    }

    /// <summary>A run's points have their height last.</summary>
    private void MarkRun(List<Vector3> points, string label, Colour colour)
    {
        // Y and Z change places because ConvertV3DToUIPosition reads X and Z: (10, 20, 1) becomes
        // (10, 1, 20) and lands at (100, 200). The index follows the label, as in S0, S1.
        foreach ((int j, Vector3 point) in points.Index())
            Mark(new Vector3(point.X, point.Z, point.Y), label + j, colour);
    }

    /// <summary>
    /// Draws the two ends of an event, the first in the main colour and the second in the
    /// alternative one. Both markers are named after the event's time.
    /// </summary>
    private void MarkBoth(MatchEvent ev, Vector3 main, string mainLabel, Vector3 alt, string altLabel)
    {
        Mark(main, mainLabel, currentVisual.MainColor, ev.Time.Words());
        Mark(alt, altLabel, currentVisual.AltColor, ev.Time.Words());
    }

    private MatchEventMarker GetPositionPrefab() => (MatchEventMarker)Resources.Instantiate(MarkerTemplate, PitchUI)!;

    /// <summary>
    /// Markers should be made through here, because this is where they enter createdObjects; one
    /// made elsewhere would outlive the cleanup. The marker is returned so that a caller can still
    /// change it.
    /// </summary>
    private MatchEventMarker Mark(Vector3 at, string label, Colour colour, string name = "")
    {
        MatchEventMarker marker = GetPositionPrefab();
        marker.Offset = PitchDrawing.Painted(ConvertV3DToUIPosition(at), Vector2.Zero);
        marker.Scale = MarkerScale;
        marker.SetText(label);
        marker.SetColor(colour);
        // Without a name given, the marker keeps the one it was instantiated with.
        if (name.Length > 0)
            marker.Name = name;
        createdObjects.Add(marker);
        return marker;
    }
}
