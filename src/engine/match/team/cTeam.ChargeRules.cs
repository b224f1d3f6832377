namespace ME;

/// <summary>Sends chosen players somewhere when a rule's filters hold. No rule is made today, so nobody travels.</summary>
public partial class cTeam
{
    public void checkCharge()
    {
        for (int i = 0; i < chargeRules.Count; i++)
        {
            if (!checkChargeRules(i))
                continue;
            foreach (List<object> action in chargeRules[i].actions)
                if ((int)action[0] == cChargeRule.TRAVEL_TO)
                    SendOnTravel(action);
        }
    }

    private void SendOnTravel(List<object> action)
    {
        bool byTeamPosition = (bool)action[1];
        if (!(byTeamPosition ? teamPos : players).TryGetValue((int)action[2], out cPlayer? player))
            return;
        v3d target = v3d.pitchPos(goalDirection, (v3d)action[4]);
        if ((bool)action[3] == cChargeRule.REL_COORDS)
            target += player.getPosition(0);
        player.travel = new cTravel(-1, target, 0);
    }

    public bool checkChargeRules(int idx)
    {
        v3d ball = v3d.pitchPos(goalDirection, match.ball.getPosition(0));
        foreach (List<object> filter in chargeRules[idx].filters)
            if (!Passes(filter, ball))
                return false;
        return true;
    }

    private bool Passes(List<object> filter, v3d ball)
    {
        switch ((int)filter[0])
        {
            case cChargeRule.RAND:
                return rand.Float() >= (float)filter[1];
            case cChargeRule.POB:
                int onBall = match.playerOnBall;
                if ((bool)filter[2])
                    onBall = match.GetPlayer(onBall, match.teamVal)?.teamPos ?? 0;
                return ((List<int>)filter[3]).Contains(onBall);
            case cChargeRule.BALL_IN_CIRCLE:
                return v3d.dist(ball, (v3d)filter[1]) < (float)filter[2];
            case cChargeRule.FORMATION:
                return ((List<int>)filter[1]).Contains(formationID);
            case cChargeRule.BALL_IN_BOX:
                var one = (v2d)filter[1];
                var other = (v2d)filter[2];
                return ball.vx >= MathF.Min(one.x, other.x) && ball.vx <= MathF.Max(one.x, other.x)
                    && ball.vy >= MathF.Min(one.y, other.y) && ball.vy <= MathF.Max(one.y, other.y);
            default:
                return true;
        }
    }
}
