using static ME.cTeam;
using static ME.ModularMatchSections;

namespace ME;

/// <summary>
/// One step of a free kick: the ball is brought to the place of the foul, the others build their wall, and the taker waits,
/// runs up and kicks.
/// </summary>
internal sealed class FreeKickStep
{
    private readonly Restart restart;
    private readonly cMatch match;
    private readonly cTeam team;
    private readonly cPlayer taker;

    // What one step leaves to the next.
    private readonly v3d spot;
    private readonly freeKickTypes type;
    private readonly int layout;
    private List<int>? wall;
    private bool atRunUp, waitedEnough;
    private float waitStart;

    public FreeKickStep(Restart restart)
    {
        (this.restart, match, team) = (restart, restart.Match, restart.Team);
        ESI old = restart.Old;
        spot = old.ContainsKey("foulPos") ? old.GetVec("foulPos") : match.ball.getPosition(0f);
        type = (freeKickTypes)old.GetInt("fkType");
        taker = restart.Recorded("takerNum") ?? team.players[team.getKickTaker(spot, out type)];
        layout = old.ContainsKey("formationPosFlag") ? old.GetInt("formationPosFlag") ^ 1 : 0;
        wall = old.Get<List<int>>("wallPlayers");
        atRunUp = old.GetBool("doneRunDown");
        waitedEnough = old.GetBool("waitedEnough");
        waitStart = old.GetFloat("waitStart", -1f);
    }

    public void Take()
    {
        match.afterGoalmouthDeadball = team.goalDirection;
        match.currentSetPiece = eFormationSetPiece.FREE_KICK;
        restart.Duration = 1f;
        if (!taker.isIndependent(0f))
        {
            if (!team.ballOnSpot(spot))
                PlaceBall();
            else if (atRunUp && waitedEnough)
            {
                Kick();
                return;
            }
            else
                PrepareKick();
        }

        team.otherTeam.KeepClearOfFreeKick(spot, restart.Duration);
        ESI record = restart.Record;
        record.Set("foulPos", spot);
        record.Set("fkType", type);
        record.Set("kickType", restart.Old.GetInt("kickType", (int)eFreeKickType.OFFENSIVE));
        record.Set("takerNum", taker.playerNum);
        record.Set("doneRunDown", atRunUp);
        record.Set("waitStart", waitStart);
        if (wall != null)
            record.Set("wallPlayers", wall);
        record.Set("formationPosFlag", layout);
        record.Set("waitedEnough", waitedEnough);
        restart.Finish();
    }

    private void PlaceBall()
    {
        restart.BringBall(taker, spot, JoggingSpeed, PlacedBallWait, true, holder => restart.RaisePlaceBall(holder, spot));
        atRunUp = false;
        waitStart = -1f;
    }

    private void PrepareKick()
    {
        taker.syncToState();
        if (atRunUp)
            WaitOrRunUp();
        else
            restart.WalkToRunUp(taker, spot);
        atRunUp = true;

        var formationPoint = new v3d((spot.vx * team.goalDirection + HalfLength) / 2f * team.goalDirection, spot.vy, spot.vz);
        if (type == freeKickTypes.DIRECT)
        {
            formationPoint = new v3d(HalfLength * team.goalDirection, 0f, 0f);
            team.otherTeam.buildWall(spot, ref wall, type);
        }
        team.freekickFormations(type, spot, formationPoint, restart.Duration, layout);
    }

    private void WaitOrRunUp()
    {
        if (waitStart < 0f)
            waitStart = match.time;
        if (!team.matchReadyForFreeKick(spot, waitStart))
        {
            taker.standStill(1f);
            return;
        }
        restart.Record.Set("endDeadballSpeedUp", true);
        if (restart.WaitsForAim(0.6f))
        {
            taker.standStill(PlacedBallWait);
            return;
        }
        restart.RunToBall(taker, spot);
        waitedEnough = true;
    }

    private void Kick()
    {
        taker.syncToState();
        freeKickTypes kind = team.getFreeKickType(spot, taker, team.goalDirection);
        match.currentSetPiece = eFormationSetPiece.NONE;
        match.afterDirectFreekick = kind == freeKickTypes.DIRECT;

        var options = new ESI();
        if (wall != null)
        {
            options.Set("ignorePlayers", wall);
            team.otherTeam.freezeWall(spot, wall, true, taker);
        }
        if (taker.freeKick(kind, options) is not { } result)
        {
            Log.Error($"No free kick came of type {kind}; the ball is played long.");
            result = taker.longKick(
                new cPlayer.LongKickConfig { vTarget = new v3d(42f * team.goalDirection, 0f, 0f), IsSetPiece = true }, true);
        }
        result.engineStateInfo ??= new ESI();
        result.engineStateInfo.Set("endDeadballSpeedUp", true);

        if (kind == freeKickTypes.WIDE)
            team.wideFreeKickPositioning(spot, result.t, layout);
        else
            match.formationParams.Set(
                cFormation.cFormationParams.FormationScenario.FreeKick, team, result.t,
                match.ball.getPosition(result.t), match.teamVal, 0f, 0f);
        team.setMatchState(result);
    }
}
