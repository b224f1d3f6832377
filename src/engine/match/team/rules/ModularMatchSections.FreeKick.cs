/*
 * Plays a free kick over successive calls, each reading the old state and recording the next.
 * ProcessFreeKick_Qev brings the ball to the foul, walks the taker to his run-up, waits, and lets
 * TakeFreeKick strike. Until the kick, ShapeForFreeKick sets the formations and, for a direct
 * kick, the wall, whose player list is carried between calls in the record. The kick itself leaves
 * by another way: it sets the match state directly and returns without Finish.
 */
namespace ME;

public static partial class ModularMatchSections
{
    private const float FreeKickWait = 0.6f;

    /// <summary>Brings the ball to the place of the foul, lets the others build their wall, and takes the kick.</summary>
    public static void ProcessFreeKick_Qev(cTeam team)
    {
        SetPieceInputStore inputs = Restart.Inputs;
        if (Restart.Begin(team, "freeKick", engineStates.FREE_KICK_PREPARE, team.freeKickSetPieceValues,
            inputs.FreeKickPassData, inputs.FreeKickShootData) is not { } freeKick)
            return;
        cMatch match = freeKick.Match;
        ESI old = freeKick.Old;
        match.afterGoalmouthDeadball = team.goalDirection;
        match.currentSetPiece = eFormationSetPiece.FREE_KICK;

        v3d spot = old.ContainsKey("foulPos") ? old.GetVec("foulPos") : match.ball.getPosition(0f);
        var type = (cTeam.freeKickTypes)old.GetInt("fkType");
        // With no taker recorded, getKickTaker picks one and also overwrites type through the out
        // argument. With one recorded, that call is skipped and the type stays as recorded.
        cPlayer taker = freeKick.Recorded("takerNum") ?? team.players[team.getKickTaker(spot, out type)];
        // Swaps between 0 and 1 on successive calls, starting from 0.
        int layout = old.ContainsKey("formationPosFlag") ? old.GetInt("formationPosFlag") ^ 1 : 0;
        List<int>? wall = old.Get<List<int>>("wallPlayers");
        bool atRunUp = old.GetBool("doneRunDown");
        bool waitedEnough = old.GetBool("waitedEnough");
        float waitStart = old.GetFloat("waitStart", -1f);
        freeKick.Duration = 1f;

        // While the taker is independent the whole stage is skipped, but the record is still
        // written, so the free kick resumes where it was.
        if (!taker.isIndependent(0f))
        {
            if (!team.ballOnSpot(spot))
            {
                freeKick.BringBall(taker, spot, JoggingSpeed, PlacedBallWait, true,
                    holder => freeKick.RaisePlaceBall(holder, spot));
                // Moving the ball again undoes the run-up and the wait, so both start over.
                atRunUp = false;
                waitStart = -1f;
            }
            else
            {
                taker.syncToState();
                if (!atRunUp)
                    freeKick.WalkToRunUp(taker, spot);
                else if (!waitedEnough)
                    waitedEnough = WaitForFreeKick(freeKick, taker, spot, ref waitStart);
                else
                {
                    TakeFreeKick(freeKick, taker, spot, wall, layout);
                    // TakeFreeKick has already set the match state, so the waiting record below
                    // must not be written.
                    return;
                }
                ShapeForFreeKick(freeKick, type, spot, layout, ref wall);
                // Set after the stage was chosen, so the next call goes on to wait.
                atRunUp = true;
            }
        }

        // Comes after the stage, which may have changed the duration.
        team.otherTeam.KeepClearOfFreeKick(spot, freeKick.Duration);
        ESI record = freeKick.Record;
        record.Set("foulPos", spot);
        record.Set("fkType", type);
        record.Set("kickType", old.GetInt("kickType", (int)cTeam.eFreeKickType.OFFENSIVE));
        record.Set("takerNum", taker.playerNum);
        record.Set("doneRunDown", atRunUp);
        record.Set("waitStart", waitStart);
        // Kept so that the same players form the wall later and can be frozen at the kick.
        if (wall != null)
            record.Set("wallPlayers", wall);
        record.Set("formationPosFlag", layout);
        record.Set("waitedEnough", waitedEnough);
        freeKick.Finish();
    }

    /// <summary>Answers whether the taker is on his way to the ball.</summary>
    private static bool WaitForFreeKick(Restart freeKick, cPlayer taker, v3d spot, ref float waitStart)
    {
        if (waitStart < 0f)
            waitStart = freeKick.Match.time;
        if (!freeKick.Team.matchReadyForFreeKick(spot, waitStart))
        {
            taker.standStill(1f);
            return false;
        }
        // Unlike at a corner, this is recorded only once the match is ready.
        freeKick.Record.Set("endDeadballSpeedUp", true);
        // Holds the taker while the restart is waiting and his side has given no free kick input.
        if (freeKick.IsWaiting && Restart.Inputs.GetFreeKickData(freeKick.Team.homeAway) == null)
        {
            taker.standStill(PlacedBallWait);
            freeKick.Wait(FixedRollbackType.FreeKick, FreeKickWait, FreeKickWait - 0.01f);
            return false;
        }
        freeKick.RunToBall(taker, spot);
        return true;
    }

    private static void TakeFreeKick(Restart freeKick, cPlayer taker, v3d spot, List<int>? wall, int layout)
    {
        cTeam team = freeKick.Team;
        cMatch match = freeKick.Match;
        // Worked out afresh at the kick, not taken from the record.
        cTeam.freeKickTypes type = team.getFreeKickType(spot, taker, team.goalDirection);
        match.currentSetPiece = eFormationSetPiece.NONE;
        match.afterDirectFreekick = type == cTeam.freeKickTypes.DIRECT;

        var options = new ESI();
        // The wall is frozen, and named as players to ignore, before the kick is worked out.
        if (wall != null)
        {
            options.Set("ignorePlayers", wall);
            team.otherTeam.freezeWall(spot, wall, true, taker);
        }
        // A null result still has to end the restart, so the ball goes long to a point 42 units
        // towards the goal on the centre line.
        if (taker.freeKick(type, options) is not { } result)
        {
            Log.Error($"No free kick came of type {type}; the ball is played long.");
            result = taker.longKick(
                new cPlayer.LongKickConfig { vTarget = new v3d(42f * team.goalDirection, 0f, 0f), IsSetPiece = true }, true);
        }
        result.engineStateInfo ??= new ESI();
        result.engineStateInfo.Set("endDeadballSpeedUp", true);

        // A wide kick has its own positioning; other types set formations around the place where
        // the ball will be when the result falls due.
        if (type == cTeam.freeKickTypes.WIDE)
            team.wideFreeKickPositioning(spot, result.t, layout);
        else
            match.formationParams.Set(
                cFormation.cFormationParams.FormationScenario.FreeKick, team, result.t,
                match.ball.getPosition(result.t), match.teamVal, 0f, 0f);
        team.setMatchState(result);
    }

    private static void ShapeForFreeKick(Restart freeKick, cTeam.freeKickTypes type, v3d spot, int layout, ref List<int>? wall)
    {
        cTeam team = freeKick.Team;
        // Midway between the spot and the goal line: at x = -15 with goalDirection -1 it is (15 +
        // 45) / 2 * -1 = -30. A direct kick uses the goal's centre instead.
        var formationPoint = new v3d((spot.vx * team.goalDirection + 45f) / 2f * team.goalDirection, spot.vy, spot.vz);
        if (type == cTeam.freeKickTypes.DIRECT)
        {
            formationPoint = new v3d(45f * team.goalDirection, 0f, 0f);
            // May create or change the list, which returns to the caller through the ref and is
            // recorded there.
            team.otherTeam.buildWall(spot, ref wall, type);
        }
        team.freekickFormations(type, spot, formationPoint, freeKick.Duration, layout);
    }
}
