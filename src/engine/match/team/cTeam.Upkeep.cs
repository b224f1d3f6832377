namespace ME;

/// <summary>Chores of every state: tiredness, run lengths and planned travels.</summary>
public partial class cTeam
{
    public void updateWorkdone(float time)
    {
        float seconds = MathF.Max(time, 0.01f);
        foreach ((_, cPlayer player) in teamPos)
        {
            player.updateWorkdone(seconds);
            player.UpdateEnergy(seconds);
            player.UpdateDribbleChain(seconds);
            player.UpdateEnergyQev(seconds);
            player.UpdateSprintAvailable(seconds);
        }
    }

    /// <summary>A walk into shape fills the whole state instead of ending in a long wait.</summary>
    public void adjustRunSpeeds(float timeTaken)
    {
        foreach ((_, cPlayer player) in teamPos)
        {
            float stop = player.getRunStateInterval();
            if (player.runFromFormation && timeTaken > stop)
                player.newRun.ScaleFromTime(timeTaken / MathF.Max(stop, 0.1f), Match.SimTime);
        }
    }

    public bool allPlayersOffPitch()
    {
        foreach ((_, cPlayer player) in players)
            if (soccerEngine.isOnPitch(player.getPosition(0), 0))
                return false;
        return true;
    }

    public void updateTravel(float time)
    {
        if (match.engineStateVal is not (engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT or engineStates.SLIDING_TACKLE))
        {
            deleteTravels();
            return;
        }

        foreach ((_, cPlayer player) in teamPos)
        {
            if (player.travel is not { } travel)
                continue;
            if (v3d.distXY(player.getPosition(0), travel.dest) < 2)
            {
                player.travel = null;
                continue;
            }

            if (!player.runFromFormation || player.isIndependent(0) || travel.startTime >= match.time + time)
                continue;
            if (travel.startTime > match.time)
            {
                player.newRun.chopEnd(travel.startTime);
                player.appendAvoidGoal(travel.dest, cSoccerEngine.runTypes.SPEED, travel.speed, 0, player.maxAccel());
            }
            else
            {
                player.removeRun();
                player.moveTo(travel.dest, player.maxSpeed(true));
            }

            player.newRun.slowToStop(player.maxAccel(), 5);
        }
    }

    public void deleteTravels()
    {
        foreach ((_, cPlayer player) in teamPos)
            player.travel = null;
    }

    /// <summary>Last step of a defensive plan. Keepers come out by their own rule, so there is nothing to do here.</summary>
    public void KeeperCharge(v3d ballPos)
    {
    }
}
