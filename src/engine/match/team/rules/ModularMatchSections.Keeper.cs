/*
 * Settles what happens when a keeper meets a shot and when two players contest a ball.
 * ProcessSave_Qev weighs ball speed, flight time, handling and luck to pick a catch or a
 * deflection, lets FormAfterSave place the players, then prepares the engine state carried by the
 * result. ResolveFiftyFifty_Qev is independent of it: it reads the foul stored under "checkFoul"
 * and turns it into a duel plan. Both answer null when there is nothing for them to settle.
 */
namespace ME;

/// <summary>Whether the keeper holds a shot or parries it, and how a contested ball becomes a duel.</summary>
public static partial class ModularMatchSections
{
    public static cPlayResult? ProcessSave_Qev(cPlayer keeper, bool shootout, int goalDir)
    {
        cMatch match = soccerEngine.match;
        // Outside a shoot-out only the keeper of the side in teamVal is handled; null leaves the
        // match state untouched.
        if (!shootout && keeper.team.homeAway != match.teamVal)
            return null;

        ESI info = match.engineStateInfo ??= new ESI();
        int direction = goalDir != 0 ? goalDir : keeper.team.goalDirection;
        float speed = v3d.length(match.ball.getVelocity(0));
        float flightTime = MathF.Min(match.time - match.ball.kickTime, 0.5f);
        float handling = keeper.attributes.handling.value;
        float luck = soccerEngine.rand.Float();
        float shotDistance = v3d.dist(info.GetVec("shotPos"), match.ball.getPosition(0));

        // At speed 20, flight time 0.5, handling 0.8 and luck 0.5 this gives 0.5 * 1 * 1.1 - 1.35
        // = -0.8, which can be held. At speed 25, flight time 0.1, handling 0.2 and luck 0 it
        // gives 0.75 * 1.4 * 2 - 0.6 = 1.5, a parry.
        float difficulty = Math.Clamp((speed - 10) / 20, 0, 1) * (1.5f - flightTime) * ((1 - handling) * 1.5f + 0.8f)
            - (luck * 1.5f + 0.6f);
        bool holdable = speed <= 26 && shotDistance >= 6 && difficulty <= 0;
        bool charging = false;
        if (info.GetBool("keeperCharge") && DeterministicRandoms.Noise.minMax(0, 1) < 0.25f)
        {
            holdable = false;
            charging = true;
        }

        cPlayResult result;
        // A ball that he came out for among others is his.
        if (shotDistance > 40 || speed < 4 || holdable || keeper.PerformedKeeperCharge || info.GetBool("isClaimed"))
        {
            result = keeper.keeperCatchBall(false, direction, true);
        }
        else
        {
            // A fast, close or charged ball can be parried although its difficulty is zero or
            // less, so 0.1 keeps the value passed on positive.
            result = keeper.keeperDeflectBall(difficulty > 0 ? difficulty : 0.1f, direction);
            if (charging)
                keeper.newRun.chopEnd(match.time);
        }

        if (!shootout)
            FormAfterSave(match, keeper, result);

        ESI next = result.engineStateInfo ??= new ESI();
        if (next.ContainsKey("shotInfo"))
            next.Set("shotInfo", info.GetInt("shotInfo"));
        if (info.ContainsKey("saveMethod"))
            next.Set("saveMethod", info.GetInt("saveMethod"));
        info.Set("keeper", keeper.team.getKeeperNum());
        // Cleared only after the catch test has read it, so one charge counts for one save.
        keeper.PerformedKeeperCharge = false;
        return result;
    }

    private static void FormAfterSave(cMatch match, cPlayer keeper, cPlayResult result)
    {
        v3d ball = match.ball.getPosition(result.t);
        if (SeController.instance.debugFormationsFromOppositionPositions)
            match.formationParams.Set(cFormationParams.FormationScenario.KeeperSave, keeper.team,
                result.t, ball, result.teamInPlay, 0, 0);
        else
            keeper.formationsToPos(ball, result.teamInPlay, new cFormationOptions { maxTime = result.t });
    }

    public static cPlan? ResolveFiftyFifty_Qev(cPlayer player, cDecisionResult decisionResult, float interval)
    {
        cMatch match = soccerEngine.match;
        if (match.engineStateInfoTemp?.Get<cFoul>("checkFoul") is not { } foul)
            return null;

        decisionResult.SetAsConsidered();
        if (!IsStillOn(foul.tackler) || !IsStillOn(foul.tackledPlayer))
        {
            decisionResult.Reject("Tackle involves a player that is no longer on the pitch");
            return null;
        }

        // Measured at offset 0, so the plan is refused if the two have drifted apart since the
        // foul was stored.
        if (v3d.dist(foul.tackler.getPosition(0), foul.tackledPlayer.getPosition(0)) > MaxDistFor5050)
        {
            decisionResult.Reject("Players too far apart for a 5050");
            return null;
        }

        var plan = new cPlan(subPlan.FIFTYFIFTY);
        for (int step = 0; step < 2; step++)
            plan.actions.Add(new cActionFiftyFifty(foul.tackler, foul.tackledPlayer, match.ball.getVelocity(0)));
        decisionResult.plan = plan;
        decisionResult.SetAsCompleted();
        decisionResult.scoreData.score = 1;
        return plan;
    }

    private static bool IsStillOn(cPlayer player) => player.team.players.ContainsKey(player.playerNum);
}
