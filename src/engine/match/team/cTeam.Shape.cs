namespace ME;

/// <summary>The whole side takes up its shape for a ball position, when play stops or restarts.</summary>
public partial class cTeam
{
    /// <summary>No place of a shape is nearer to a line: it could be a post's own, or lead its man over the line.</summary>
    public const float OffTheLine = 0.5f;

    internal const float Braking = 9f;

    private static readonly cFormation.cFormationOptions DefaultOptions = new();

    /// <summary>Sends every man to his spot and answers the longest run time. Positions are in the pitch frame.</summary>
    public float formationToBallPos(v3d ballPos, TeamID teamInPlay, cFormation.cFormationOptions? options = null)
    {
        options ??= DefaultOptions;
        ballPos = KeepFromDroppingBack(v3d.flattenZ(ballPos), ballPos.vx, teamInPlay);
        v3d ball = v3d.pitchPos(goalDirection, ballPos);
        v3d push = v3d.vNull;
        if (match.teamVal is TeamID.HOME or TeamID.AWAY
            && match.teams[match.teamVal].GetPlayerWithNumber(match.playerOnBall) is { } onBall)
            push = ball + v3d.pitchPos(goalDirection, onBall.getVelocity(0f));
        lastOffsideLine = OpponentsLine(ballPos, teamInPlay, options.destOffside) - 4f;

        v2d[] shape = formationToPos(ball, teamInPlay, options.biasMod);
        float longest = 0.1f;
        Span<v3d> taken = stackalloc v3d[teamPos.Count];
        int count = 0;
        foreach ((_, cPlayer player) in teamPos)
        {
            if (player == cDebugMatch.taggedPlayer)
                cDebugMatch.breaky();
            player.formationPosChanged = false;
            player.formationRunSpeed = options.speed;
            if (options.playersToIgnore?.Contains(player.teamPos) == true || player.getIndyType(0f) == indyTypes.FALLING)
            {
                taken[count++] = player.newRun.endPosition();
                continue;
            }

            v2d template = shape[player.teamPos - 1];
            v3d spot = GetBallFormationPosition(player, new v3d(template.x, template.y, 0f), options, ball, push);
            spot = v3d.pitchPos(goalDirection, spot);
            if (player.teamPos != 1)
                spot = RoomAmongMates.Beside(taken[..count], spot, player.startPosition);
            player.lastFormationFromBallPos = spot;
            player.formationPosChanged = true;
            var place = new PlaceInShape(this, player, options);
            if (place.KeepsHisRun)
            {
                player.makingIndependentRun = true;
                taken[count++] = player.newRun.endPosition();
                continue;
            }
            taken[count++] = spot;
            if (place.RunTo(spot, ballPos) is not { } time)
                continue;
            longest = MathF.Max(longest, time);
            player.runFromFormation = true;
            player.makingIndependentRun = false;
        }
        offsideTrapLine = -HalfLength;
        return longest;
    }

    /// <summary>
    /// One man's spot for a ball; all positions in the own frame. Without a man on the ball the push is the null vector.
    /// </summary>
    public v3d GetBallFormationPosition(cPlayer player, v3d formationPos, cFormation.cFormationOptions options,
        v3d ballPos, v3d pushPos)
    {
        isInPossession = match.teamVal == homeAway;
        if (player.teamPos is < 1 or > 11)
            return v3d.vNull;

        v3d spot = new PlaceInShape(this, player, options).Find(formationPos, ballPos, pushPos);
        float x = MathF.Max(MathF.Min(spot.vx, lastOffsideLine), OffTheLine - HalfLength);
        return new v3d(x, Math.Clamp(spot.vy, -30f, 30f), 0f);
    }

    public v3d getFormationPos(int teamPos, v2d[] formation)
    {
        v2d spot = formation[teamPos - 1];
        return v3d.pitchPos(goalDirection, new v3d(spot.x, spot.y, 0f));
    }

    public List<int> getIndependentPlayers()
    {
        var numbers = new List<int>();
        foreach ((_, cPlayer player) in teamPos)
        {
            if (player.isIndependent(0f))
                numbers.Add(player.playerNum);
        }
        return numbers;
    }

    /// <summary>Sends men, by player number, to their targets at a jog; those who have moved keep their runs.</summary>
    public float moveMulti(SerializableDictionary<int, v3d> positions, bool decelerate = false)
    {
        float longest = 0f;
        foreach ((int number, v3d target) in positions)
        {
            if (!players.TryGetValue(number, out cPlayer? player) || player.moved)
                continue;
            player.syncToState();
            float time = player.moveTo(target, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog));
            player.standStill(0.1f);
            player.runFromFormation = true;
            longest = MathF.Max(longest, time);
        }
        return longest;
    }

    /// <summary>The same, to arrive by a time where that is possible.</summary>
    public float headForMulti(SerializableDictionary<int, v3d> positions, float time, bool syncToState = true)
    {
        float longest = 0f;
        foreach ((int number, v3d target) in positions)
        {
            if (!players.TryGetValue(number, out cPlayer? player) || player.moved)
                continue;
            if (syncToState)
                player.syncToState();
            longest = MathF.Max(longest,
                player.headFor(target, time, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog)));
            player.newRun.slowToStop(Braking, 5f);
            player.runFromFormation = true;
        }
        return longest;
    }

    /// <summary>A ball played back deep in the own half does not draw the shape back with it.</summary>
    private v3d KeepFromDroppingBack(v3d position, float ballX, TeamID teamInPlay)
    {
        float previous = match.prevBallPos.vx * goalDirection;
        bool keeps = teamInPlay == homeAway && match.nextTeamInPlay == homeAway && previous < -15f
            && ballX * goalDirection < previous;
        return keeps ? new v3d(match.prevBallPos.vx, position.vy, position.vz) : position;
    }

    private float OpponentsLine(v3d ballPos, TeamID teamInPlay, bool atTheirSpots)
    {
        if (!atTheirSpots)
            return otherTeam.findOffsideLine(0f, 0f);
        v3d ball = v3d.pitchPos(otherTeam.goalDirection, ballPos);
        return otherTeam.findDestOffsideLine(otherTeam.formationToPos(ball, teamInPlay), ball);
    }

    public static bool IsBallOnThisPlayersSide(v3d formationPos, v3d ballPos) => formationPos.vy < 0f == ballPos.vy < 0f;

}
