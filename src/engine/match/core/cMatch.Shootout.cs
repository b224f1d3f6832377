/*
 * Holds the match's shoot-out fields, which start as false and 0, beside methods that throw
 * NotImplementedException when called.
 */
namespace ME;

public partial class cMatch
{
    public bool shootoutComing;
    public int penaltyGoalDirection;

    public void processShootout() => throw new NotImplementedException();
    public int getShootoutTakerNum(TeamID side, int kickCount) => throw new NotImplementedException();

    /// Where the kicker starts his run-up.
    public v3d getKickerPos(int goalDirection, cPlayer kicker, v3d ballPos, float maxRunLength) => throw new NotImplementedException();
}
