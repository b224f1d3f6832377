namespace ME;

public partial class cTeam
{
    public cPlayer? PressurePlayerOnball(v2d[]? formationPositions, cFormation.FormationReport? formationReport, bool useIntended, cPlayer? pressuringPlayer) => throw new NotImplementedException();
    public void StayGoalside() => throw new NotImplementedException();
    public cPlayer? FindClosestMarkingPlayer(cPlayer playerToMark, bool firstPass) => throw new NotImplementedException();
    public void UpdatePressurePlayerOnBallPosition(cPlayer playerOnBall, v3d ballPos) => throw new NotImplementedException();
    public void KeepStillUntil(float endTime, List<int>? playersToIgnore) => throw new NotImplementedException();
    public void markPlayers(float time, bool freekick) => throw new NotImplementedException();
    public List<cNearest> getMarkers(cPlayer attacker, v3d point, bool freekick) => throw new NotImplementedException();
    public cNearest firstToMark(v3d point) => throw new NotImplementedException();
    public void markThrowin(float time, v3d throwPos, int throwerNum) => throw new NotImplementedException();
}
