namespace ME;

public partial class cPlayer
{
    public v3d passPos;

    /// <summary>The speed of a pass to this player.</summary>
    public cRange? backPassType;

    private cKick KickSpeeds => soccerEngine.matchSetup.kick;

    internal cTactics.Instructions Instructions => team.StateInstructions;

    /// <summary>The plan of the best pass forward, or none.</summary>
    public cPlan? getBestPassScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo,
        bool allowTurn, int specialType, float interceptTime, float interval) =>
        team.PlayersCanOnlyDribble || team.ForcePlayerToAttack ? null
            : new ForwardPassSearch(this, decisionResult, controlInfo, allowTurn, specialType, interceptTime, interval)
                .Run(planData);

    /// <summary>The plan of a safe pass, or none.</summary>
    public cPlan? getBackPassScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo,
        float interceptTime, float interval) =>
        team.PlayersCanOnlyDribble || team.ForcePlayerToAttack ? null
            : new SafePassSearch(this, decisionResult, controlInfo, interceptTime, interval).Run(planData);

    /// <summary>From 0 for a pass that an opponent reaches in time to 1 for a safe one.</summary>
    public float GetSafePassMultiplier(float closestOppositionInterceptTime)
    {
        if (teamPos == 1)
            return Math.Clamp((closestOppositionInterceptTime - 0.7f) / (1.5f - 0.7f), 0, 1);
        float calm = Math.Clamp(1 - MathF.Max(threat, 0), 0, 1);
        float care = IsInOwnPenaltyArea() ? 1.5f : 1;
        float low = (0.01f + 0.19f * calm) * care;
        float high = (0.2f + 0.5f * calm) * care;
        return Math.Clamp((closestOppositionInterceptTime - low) / (high - low), 0, 1);
    }

    /// <summary>Whether a pass ends in front of the own goal or crosses the space there.</summary>
    public static bool passGoesThroughBox(v3d ourGoal, v3d passStart, v3d passDest)
    {
        v3d toGoal = ourGoal - passDest;
        if (4 * toGoal.vx * toGoal.vx + toGoal.vy * toGoal.vy + toGoal.vz * toGoal.vz < 81)
            return true;
        return cGameutil.pointLinesegDistance(ourGoal, passStart, passDest, out float along) < 7 && along > 0;
    }

    /// <summary>Team-mates inside a rectangle around <paramref name="pos"/>, which is given in the attacking frame.</summary>
    public List<cPlayer> getPlayersInRect(int goalDirection, v3d pos, float lowX, float highX,
        float lowY, float highY, float interval)
    {
        var found = new List<cPlayer>();
        foreach ((_, cPlayer player) in team.players)
        {
            v3d place = v3d.pitchPos(goalDirection, player.getPosition(interval)) - pos;
            if (place.vx > lowX && place.vx < highX && place.vy > lowY && place.vy < highY)
                found.Add(player);
        }
        return found;
    }

    internal static void Complete(cDecisionResult decisionResult, cPlan? plan, float score)
    {
        decisionResult.scoreData.score = score;
        decisionResult.plan = plan;
        decisionResult.SetAsCompleted();
    }

    internal float NearestOpponentTo(cPlayer player)
    {
        float nearest = float.MaxValue;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
            nearest = MathF.Min(nearest, v3d.distSquaredXY(player.startPosition, opponent.startPosition));
        return nearest == float.MaxValue ? 0 : MathF.Sqrt(nearest);
    }
}
