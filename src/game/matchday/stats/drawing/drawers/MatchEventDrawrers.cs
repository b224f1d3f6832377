namespace Zavo;

internal sealed class PassEventDrawrer() : MatchEventDrawrer(MatchEventType.Pass)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var pass = (PassEvent)happened;
        Player(pass.PositionPassedFrom, $"{pass.PassedBall} | {pass.PassType} | Passer", Kit(pass.PassedBall, pass.Team));
        Player(pass.BallPosition, $"{pass.PlayerOnBall} Reciver", Kit(pass.PlayerOnBall, pass.Team));
        Arrow(pass.PositionPassedFrom, pass.BallPosition);
    }
}

internal sealed class CrossEventDrawrer() : MatchEventDrawrer(MatchEventType.Cross)
{
    private static readonly EventsDisplayVisual crossVisual = new(Look.Good, Look.Information);

    public override void DrawEvent(MatchEvent happened)
    {
        var cross = (CrossEvent)happened;
        Player(cross.BallPosition, cross.PlayerOnBall, crossVisual.MainColor);
        Player(cross.PasserPosition, cross.Passed, crossVisual.AltColor);
        Arrow(cross.PasserPosition, cross.BallPosition);
    }
}

internal sealed class DribbleEventDrawrer() : MatchEventDrawrer(MatchEventType.Dribble)
{
    private static readonly EventsDisplayVisual dribbleVisual = new(Look.Line, Look.Information);

    public override void DrawEvent(MatchEvent happened)
    {
        var dribble = (DribbleEvent)happened;
        Player(dribble.DribbleStartPosition, dribble.PlayerOnBall, dribbleVisual.MainColor);
        Player(dribble.DribbleEndPosition, dribble.PlayerOnBall, dribbleVisual.AltColor);
        Arrow(dribble.DribbleStartPosition, dribble.DribbleEndPosition);
    }
}

internal sealed class ShotsEventDrawrer() : MatchEventDrawrer(MatchEventType.Shot)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var shot = (ShotEvent)happened;
        Player(shot.ShooterPosition, shot.PlayerOnBall, Kit(shot.PlayerOnBall, shot.Team));
        Ball(shot.BallPosition, shot.ShotBlocked ? "Blocked" : shot.ShotOnTarget ? "On Target" : "Off Target");
        Arrow(shot.ShooterPosition, shot.BallPosition);
    }
}

internal sealed class GoalEventDrawrer() : MatchEventDrawrer(MatchEventType.Goal)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var goal = (ScoreEvent)happened;
        Colour side = PlayerPositionRenderer.GetColorForTeam(goal.Team);
        Ball(goal.BallPosition, FormattableString.Invariant($"{goal.Time}"), goal.OwnGoal ? Colour.White : side);
        Ball(goal.GetBallNextState, "After Goal", goal.OwnGoal ? Kit(goal.PlayerOnBall, goal.Team) : side);
    }
}

internal sealed class PenaltyEventDrawrer() : MatchEventDrawrer(MatchEventType.Penalty)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var penalty = (PenaltyEvent)happened;
        Player(penalty.BallPosition, penalty.PlayerOnBall, Kit(penalty.PlayerOnBall, penalty.Team));
        Ball(penalty.BallPosition, penalty.WasPenGoal ? "Goal" : "Blocked");
        Arrow(penalty.BallPosition, penalty.PostPenaltyPosition);
    }
}

internal sealed class TackleEventDrawrer() : MatchEventDrawrer(MatchEventType.Tackle)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var tackle = (TackleEvent)happened;
        Duel(Icons.Check, tackle.Position, tackle.PlayerOnBall, tackle.Team, tackle.GetPlayerTackled);
    }
}

internal sealed class FailedTackleDrawrer() : MatchEventDrawrer(MatchEventType.FailedTackle)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var miss = (FailedTackle)happened;
        Duel(Icons.Close, miss.BallPosition, miss.PlayerOnBall, miss.Team, miss.GetPlayerWhoFailed);
    }
}

internal sealed class InterceptEventDrawrer() : MatchEventDrawrer(MatchEventType.Intercept)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var pass = (InterceptedPassEvent)happened;
        Player(pass.BallPosition, pass.PlayerOnBall, Kit(pass.PlayerOnBall, pass.Team));
        Player(pass.PositionPassedFrom, pass.PlayerIntercepted, Kit(pass.PlayerIntercepted, pass.TeamIntercepted));
        Arrow(pass.PositionPassedFrom, pass.BallPosition);
    }
}

internal sealed class ClearanceEventDrawrer() : MatchEventDrawrer(MatchEventType.Clearance)
{
    private static readonly EventsDisplayVisual clearanceVisual = new(Look.Information, Colour.White);

    public override void DrawEvent(MatchEvent happened)
    {
        var clearance = (ClearanceEvent)happened;
        Player(clearance.BallPosition, clearance.PlayerOnBall, clearanceVisual.MainColor);
        Ball(clearance.GetBallAfterClearance);
        Arrow(clearance.BallPosition, clearance.GetBallAfterClearance);
    }
}

internal sealed class SmotherEventDrawrer() : MatchEventDrawrer(MatchEventType.Smother)
{
    private static readonly EventsDisplayVisual smotherVisual = new(Look.Information, Look.Premium);

    public override void DrawEvent(MatchEvent happened)
    {
        var smother = (SmotherEvent)happened;
        if ((smother.GetSmotherdRunPoints(), smother.GetKeeperRunPoints()) is not ([var runner, ..], [var keeper, ..]))
            return;
        // The points of runs are the engine's, whose width is y.
        (runner.Z, keeper.Z) = (runner.Y, keeper.Y);
        Player(runner, "", smotherVisual.MainColor);
        Ball(keeper, "", smotherVisual.AltColor);
        Arrow(runner, keeper);
    }
}

internal sealed class IncidentEventDrawrer() : MatchEventDrawrer(MatchEventType.Incident)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var foul = (IncidentEvent)happened;
        if (foul.MyIncidentType == IncidentType.None)
            return;
        Mark(MatchEventMarker.Card(IncidentRenderer.ColourOf(foul.MyIncidentType)), foul.BallPosition, foul.GetPlayerInWrong,
            Kit(foul.GetPlayerInWrong, foul.GetTeamOfCausingPlayer));
    }
}

internal sealed class InjuryEventDrawrer() : MatchEventDrawrer(MatchEventType.Injury)
{
    public override void DrawEvent(MatchEvent happened)
    {
        var injury = (InjuryEvent)happened;
        Duel(Icons.Plus, injury.BallPosition, injury.InjuredBy, injury.GetTeamOfCausingPlayer, injury.PlayerOnBall);
    }
}
