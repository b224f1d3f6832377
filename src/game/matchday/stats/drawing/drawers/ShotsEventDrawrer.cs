namespace Zavo;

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
