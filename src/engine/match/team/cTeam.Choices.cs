using static ME.FormationData;

namespace ME;

/// <summary>Questions about a side that a rule set or a host may put; the installed rules have their own answers.</summary>
public partial class cTeam
{
    /// <summary>By the sum of his attributes, crossing and work rate aside.</summary>
    public cPlayer? FindBestPlayer() =>
        teamPos.Values.Where(player => Talent(player.attributes) > 0).MaxBy(player => Talent(player.attributes));

    /// <summary>The family that the line-up belongs to, 1 to 8, or 0 for none.</summary>
    public int GetFormationTactic()
    {
        int Count(params TacticalPos[] positions) =>
            teamPos.Values.Count(player => positions.Contains(player.currentTacticalPos));
        int central = Count(TacticalPos.AM, TacticalPos.AMLR, TacticalPos.FC);
        int holding = Count(TacticalPos.DM);
        return (Count(TacticalPos.DC, TacticalPos.DLR), central + Count(TacticalPos.FLR)) switch
        {
            (4, 1 or >= 4) => 2,
            (4, 2) => holding == 1 ? 4 : (holding == 2) != (Count(TacticalPos.MC) == 2) ? 1 : 3,
            (4, 3) => 5,
            (3, _) => Count(TacticalPos.FC, TacticalPos.FLR) == 2 ? 7 : central < 4 ? 6 : 8,
            _ => 0,
        };
    }

    /// <param name="depth">From -1, the highest line, to 1, the deepest.</param>
    public float CalculateBackLineXPosition(float depth, bool includeGoalDirection, bool usingGoalAsZero) =>
        (22.5f - 22.5f * depth + 5 * MathF.Abs(depth)) * (includeGoalDirection ? goalDirection : 1)
            - (usingGoalAsZero ? goalDirection * HalfLength : 0);

    public List<cPlayer> GetPlayersBehindLine(float x, int direction, float interval) =>
        [.. teamPos.Values.Where(player => player.getPosition(interval).vx * direction < x)];

    public static cClosestPlayer firstToPointList(v3d point, List<cPlayer> candidates) =>
        candidates.MinBy(player => player.getInterceptPointTime(point, 0, true)) is { } first
            ? new cClosestPlayer(first, first.getInterceptPointTime(point, 0, true))
            : new cClosestPlayer(null, 10000);

    /// <summary>The earliest tackle of a man who is sliding already, or none.</summary>
    public cPlayResult? sliderCheckInterception(v3d[] ballPoints, List<int> idxList, float timeStep,
        int first, float tolerance) => teamPos.Values
        .Where(player => player.getIndyType(0) == indyTypes.SLIDING)
        .Select(player => player.sliderInterceptPointList(idxList, ballPoints, first, timeStep, tolerance, 0))
        .Where(tackle => tackle is { t: < 100 })
        .MinBy(tackle => tackle?.t);

    public float GetFastInterceptDistSquared() => 225f;

    /// <summary>Where the nearest team-mate stands who is closer to the goal than the passer.</summary>
    public v3d? GetPositionTo5050To(cPlayer passer)
    {
        v3d from = passer.getPosition(0), goal = passer.GetOppositionGoalPos();
        return teamPos.Values.Where(player => v3d.dist(player.getPosition(0), goal) < v3d.dist(from, goal))
            .MinBy(player => v3d.dist(player.getPosition(0), from))?.getPosition(0);
    }

    /// <summary>The man asked for while he is on the pitch, else the one whose place in the formation lies nearest.</summary>
    public int getAvailableDeadBallTaker(int requested, v3d kickPos, int ignoreNum) => players.ContainsKey(requested)
        ? requested
        : teamPos.Values.Where(player => player.teamPos != 1 && player.playerNum != ignoreNum)
            .MinBy(player => v3d.distXY(TemplateSpot(player), kickPos))?.playerNum ?? 0;

    /// <summary>Everybody jogs to his place in the formation as it is drawn up.</summary>
    public void moveToFormation()
    {
        foreach ((_, cPlayer player) in teamPos)
            player.moveAndRotate(TemplateSpot(player), cSoccerEngine.runTypes.SPEED, Jog);
    }

    private v3d TemplateSpot(cPlayer player)
    {
        v2d spot = formationMetres![player.teamPos - 1];
        return v3d.pitchPos(goalDirection, new v3d(spot.x - HalfLength, spot.y - 32, 0));
    }

    private static float Talent(PlayerData player) =>
        player.All().Where(attribute => attribute != player.crossing && attribute != player.workrate)
            .Sum(attribute => attribute.value);
}
