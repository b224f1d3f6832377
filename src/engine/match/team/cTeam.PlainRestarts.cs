namespace ME;

/// <summary>Short forms of the restarts, for a rule set that does not play them out.</summary>
public partial class cTeam
{
    /// <summary>Where kicker and ball stand before a short goal kick, on the side on which the ball went out.</summary>
    public SerializableDictionary<string, float> getGoalKickBallAndKickerPos(int goalDirection)
    {
        cDimensions pitch = soccerEngine.matchSetup.dimensions;
        float y = pitch.goalarea.y / 2 - 1;
        if (match.engineStateInfo?.ContainsKey("pPos") == true && match.engineStateInfo.GetVec("pPos").vy < 0)
            y = -y;
        int end = goalDirection == -1 ? -1 : 1;
        return new SerializableDictionary<string, float>
        {
            { "xPos", -42f * end }, { "yPos", y }, { "xBallPos", (pitch.goalarea.x - HalfLength) * end }, { "yBallPos", y },
        };
    }

    /// <summary>Both sides take their shape for this side's throw.</summary>
    public float scaleThrowFormations(v3d throwPos, int throwerNum, float time, bool markThrower)
    {
        formationToBallPos(throwPos, homeAway,
            new cFormation.cFormationOptions { jiggleDist = 30, pullScale = 1, speed = 3, throwin = true });
        if (markThrower)
            otherTeam.markThrowin(time, throwPos, throwerNum);
        otherTeam.formationToBallPos(throwPos, homeAway, new cFormation.cFormationOptions { jiggleDist = 1, pullScale = 0.95f });
        match.adjustRunSpeeds(time);
        return time;
    }

    /// <summary>
    /// Those who only keep the shape break off at some moment and jog to somewhere near their targets, by player number.
    /// </summary>
    public void moveMultiAppendHack(SerializableDictionary<int, v3d> positions, float minDist,
        float maxDist, float minTime, float maxTime)
    {
        foreach ((int number, v3d target) in positions)
        {
            if (!players.TryGetValue(number, out cPlayer? player) || !player.runFromFormation)
                continue;

            v3d place = match.clampToPitch(target + rand.randXY(rand.minMax(minDist, maxDist)), 4);
            player.newRun.FinishAtTime(match.time + rand.minMax(minTime, maxTime));
            player.moveTo(place, Jog);
        }
    }

    public cPlayResult longGoalKick(cPlayer taker, v3d target)
    {
        cPlayer receiver = getClosePlayer2(target, 0, [.. getIndependent(false), getKeeperNum(), taker.playerNum])
            .player ?? taker;
        return taker.longBall(new cActionLongball(receiver.getPosition(0), 0) { receiver = receiver, IsSetPiece = true });
    }

    /// <summary>
    /// Who has fetched the dead ball brings it to the spot or plays it to the taker. Answers how long that takes.
    /// </summary>
    public float deadballReturn(cPlayer holder, cPlayer kickTaker, v3d kickPos)
    {
        if (holder != kickTaker)
            return giveBallToPlayer(holder, kickTaker, kickPos, 0.01f);

        match.ball.player = holder;
        holder.syncToState();
        return holder.moveToAndRotate(kickPos, Jog, 0);
    }

    public static string getCornerYHighLow(v3d crossPos, float farCornerY) => crossPos.vy > farCornerY / 2 ? "high" : "low";
}
