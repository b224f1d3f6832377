namespace ME;

/// <summary>The offside line: the second-deepest defender, or the ball when it is deeper.</summary>
public partial class cTeam
{
    private const float OffsideAllowance = 1.2f;

    [NotCarried] private readonly List<float> depths = new(11);

    /// <summary>Asked of the defending side; the answer is in the attackers' frame.</summary>
    public float findOffsideLine(float interval, float error)
    {
        // Only who stands in his own half counts, so the line never passes halfway.
        float deepest = 0, second = 0;
        foreach ((_, cPlayer player) in teamPos)
        {
            float x = player.getPosition(interval).vx * goalDirection;
            if (x < deepest)
                (deepest, second) = (x, deepest);
            else if (x < second)
                second = x;
        }

        float line = -MathF.Min(match.ball.getPosition(interval).vx * goalDirection, second);
        return error > 0 ? rand.Float() * error + line : line;
    }

    public cPlayResult? checkOffsideNew(cPlayer kicker, int receiverNum, TeamID receiverTeam, float time)
    {
        if (SeController.instance.debugNoOffsides || SeController.instance.debugKnobbleBots)
            return null;
        if (receiverTeam != homeAway || receiverNum == kicker.playerNum
            || !players.TryGetValue(receiverNum, out cPlayer? receiver))
            return null;

        float line = otherTeam.findOffsideLine(0, 0);
        float allowance = OffsideAllowance * rand.Float();
        v3d position = receiver.getPosition(0);
        if (position.vx * goalDirection <= line + allowance)
            return null;

        var info = new ESI();
        info.Set("type", "offside");
        info.Set("t", match.time);
        info.Set("foulPos", match.clampToPitch(position, 0.5f));
        return new cPlayResult
        {
            t = time,
            engineStateVal = engineStates.PLAYER_IN_CONTROL,
            engineStateInfo = info,
            teamInPlay = homeAway,
            playerOnBall = receiverNum,
        };
    }

    /// <summary>The line that a shape would give; here everybody counts.</summary>
    public float findDestOffsideLine(v2d[] formation, v3d ballPos)
    {
        float deepest = float.MaxValue, second = float.MaxValue;
        foreach ((int position, cPlayer _) in teamPos)
        {
            float x = formation[position - 1].x;
            if (x < deepest)
                (deepest, second) = (x, deepest);
            else if (x < second)
                second = x;
        }

        return -MathF.Min(ballPos.vx, second);
    }

    /// <summary>Keeps the attackers' spots near the opponents' line, the less so the less they concentrate.</summary>
    public void StayOnside(v3d ballPos)
    {
        depths.Clear();
        foreach ((int position, cPlayer _) in otherTeam.teamPos)
            depths.Add(-otherTeam.formationReport.formationPositions[position - 1].X);
        depths.Sort();
        float line = depths.Count < 2 ? 0 : depths[^2];
        line = MathF.Max(ballPos.vx * goalDirection, line);

        foreach ((int position, cPlayer player) in teamPos)
        {
            if (position <= 1 || player.isPOB() || player.currentFormationData.formationAction != formationActions.NONE
                || (hasTargettedPass && targettedPassReciever == player))
                continue;
            float limit = line + (rand.Float() - 0.35f) * 2 * (2 - player.attributes.concentration.value);
            ref Vector2 spot = ref formationReport.formationPositions[position - 1];
            if (spot.X > limit)
                spot.X = limit;
        }
    }

    public void CalculateOffsideLine()
    {
        depths.Clear();
        cMatchGatheredData data = match.CurrentGatheredData ?? match.GatherMatchData(match.time);
        cMatchGatheredPlayerData[] ends = data.GetTeamData(homeAway).playerData;
        foreach ((_, cPlayer player) in teamPos)
            if (player.quickTeamPos < ends.Length)
                depths.Add(ends[player.quickTeamPos].stateEndPos.vx * goalDirection);
        depths.Sort();
        float ballX = data.ballEndPos.vx * goalDirection;
        offsideLineX = depths.Count < 2 ? MathF.Min(ballX, 0) : MathF.Min(ballX, depths[1]);
    }

    public void CalculateStartingOffsideLine()
    {
        depths.Clear();
        foreach ((_, cPlayer player) in otherTeam.teamPos)
            depths.Add(player.startPosition.vx * goalDirection);
        depths.Sort();
        float ballX = match.ball.getPosition(0).vx * goalDirection;
        oppStartingOffsideLine = depths.Count < 2 ? MathF.Max(ballX, 0) : MathF.Max(ballX, depths[^2]);
    }

    /// <summary>
    /// Nobody but the keeper and who presses the ball stays behind the side's own line, the careless less surely.
    /// </summary>
    public void KeepOffsideLine(v3d ballPos)
    {
        const float EdgeOfArea = -28.5f;
        CalculateOffsideLine();
        float line = ballPos.vx * goalDirection > EdgeOfArea ? MathF.Max(offsideLineX, EdgeOfArea) : offsideLineX;
        foreach ((int position, cPlayer player) in teamPos)
        {
            if (position == 1 || player.currentFormationData.formationAction == formationActions.PRESSURE_POB)
                continue;

            float allowance = (rand.Float() - 0.8f) * 1.5f * 3 * (1 - player.attributes.concentration.value);
            ref Vector2 spot = ref formationReport.formationPositions[position - 1];
            spot.X = MathF.Max(spot.X, line + allowance);
        }
    }

    /// <summary>
    /// A side that plays for offside steps up, past the line, when a defender near the ball has fallen behind it.
    /// </summary>
    /// <param name="line">In the own frame.</param>
    public void offsideTrap(v3d ballPos, float line)
    {
        if (!inst.playoffside || match.teamVal == homeAway)
            return;
        if (GetPlayersBehindLine(line, goalDirection, 0)
            .Exists(player => player.type == formPlayerTypes.defender && v3d.distXY(player.getPosition(0), ballPos) < 30))
            offsideTrapLine = line + 1.5f;
    }
}
