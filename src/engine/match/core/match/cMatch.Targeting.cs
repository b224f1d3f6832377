namespace ME;

/// <summary>What the hands ask when a pass or a cross is aimed: the match as it is shown, not as it is planned.</summary>
public partial class cMatch
{
    /// <summary>Until half a second after the end of the state being resolved.</summary>
    internal float LookAhead => nextStateTime - time + 0.5f;

    /// <summary>Where the pass begins: a kick that an older input asked for would have taken the ball away from there.</summary>
    public v3d GroundUnderBall
    {
        get
        {
            float at = time + LookAhead;
            cState? replaced = stateHistory.Find(state => state.time >= nextStateTime && state.time < at && state.IsKickState());
            return v3d.flattenZ(ball.getPositionAbs(replaced?.time ?? at));
        }
    }

    /// <summary>
    /// Lets a side search by what everybody knew in the shown state. They remember the newest one, and how many seconds that
    /// lies ahead depends on the length of the frames.
    /// </summary>
    public void SearchAsShown(Action search)
    {
        CarriedValues shown = currentState!.carried!, newest = carriedMemory.Keep();
        RestoreKnowledge(shown);
        RestoreSeeds(currentState);
        try
        {
            search();
        }
        finally
        {
            RestoreSeeds(currentState);
            RestoreKnowledge(newest);
            carriedMemory.GiveBack(newest);
        }
    }

    private void RestoreKnowledge(CarriedValues carried)
    {
        foreach (cTeam team in teams)
        {
            carried.Of(team).RestoreKnowledge();
            foreach ((_, cPlayer player) in team.playerCache)
                carried.Of(player).RestoreKnowledge();
        }
    }

    public cPlayer? GetPlayerToTargetWithAimAssist(cPlayer kicker, v3d direction, v3d target) =>
        new PassAim(kicker).FurthestTowards(direction, target);

    public cPlayer? GetPlayerCloseToTarget(v3d target, cPlayer kicker) => new PassAim(kicker).NearestTo(target);

    public v3d GetButtonPassTargetWithAimAssist(cPlayer? kicker, v3d direction, float power) =>
        kicker == null ? v3d.zero : new PassAim(kicker).Target(direction, power);

    public cPlayer? GetButtonPassSpaceReceiver(cPlayer? kicker, v3d direction, float power) =>
        kicker == null ? null : new PassAim(kicker).SpaceReceiver(direction, power);

    public v3d GetButtonPassSpacePosition(cPlayer kicker, v3d direction, float power) =>
        new PassAim(kicker).SpacePosition(direction, power);

    /// <summary>A negative interval stands for half a second after this state.</summary>
    public v3d GetButtonCrossPosition(cPlayer kicker, float power, float interval)
    {
        v3d from = interval < 0f ? GroundUnderBall : ball.getPosition(interval);
        int direction = kicker.team.goalDirection;
        float aimX = (from.vx * direction) switch
        {
            > 39.5f => 38.5f * direction,
            > 28.5f => from.vx + direction,
            _ => 28.5f * direction,
        };
        v3d target = from + v3d.normalize(new v3d(aimX, 0f, 0f) - from) * PassAim.SpaceLength(power);
        return target + new v3d(0f, 0f, 0.4f + 1.7f * soccerEngine.rand.Float());
    }
}
