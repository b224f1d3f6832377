/*
 * Picks which opponent of a target should close him down, or null if nobody is suitable. Each
 * candidate is measured once, a very near one wins outright, and the rest are compared by Weigh.
 * The present chaser is kept unless another is clearly better, which stops the choice from
 * flickering between two defenders.
 */
namespace ME;

/// <summary>Chooses the defender who closes somebody down.</summary>
public static class PlayerRundownHelpers
{
    public const float MaxDistance = 20;
    public const float WeightLimitForPlayersBehindDribbler = 10;
    public const float WeightDifferenceLimit = 5;
    public const float RawDistanceOverride = 3;

    public static cPlayer? ChoosePlayerToRunDownTarget(cPlayer target, v3d futurePos, cPlayer? currentClosest)
    {
        cTeam defenders = target.team.otherTeam;
        var options = new List<RundownDistanceData>();
        foreach ((int position, cPlayer player) in defenders.teamPos)
        {
            // The keeper, at position 1, is a candidate only while he is charging.
            if (position != 1 || defenders.keeperCharging >= 1)
                options.Add(new RundownDistanceData(player, target, futurePos));
        }

        RundownDistanceData? nearest = options.MinBy(static option => option.DistToTargetsCurrentPos);
        // This comes before the weighing, so a defender under 3 away is taken whichever side he is
        // on and whoever is chasing now.
        if (nearest is { DistToTargetsCurrentPos: < RawDistanceOverride })
            return nearest.player;
        if (options.MinBy(Weigh) is not { } best || float.IsPositiveInfinity(Weigh(best)))
            return null;
        RundownDistanceData? current = options.Find(option => option.player == currentClosest);
        // With weights 12 for the current man and 8 for the best, the gap of 4 keeps the current
        // one. If his weight is infinite, the gap is too, and he is replaced.
        return current != null && Weigh(current) - Weigh(best) < WeightDifferenceLimit ? currentClosest : best.player;
    }

    /// <summary>Who stands on the wrong side has a long way, unless he is near already.</summary>
    private static float Weigh(RundownDistanceData option)
    {
        float weight = option.DistToTargetsFuturePos;
        // A wrong-side defender at 12 weighs 60, above MaxDistance, and is ruled out; at 9 he
        // still weighs 9.
        if (weight > WeightLimitForPlayersBehindDribbler && !option.AreWeBetweenTargetAndOurGoal)
            weight *= 5;
        return weight > MaxDistance ? float.PositiveInfinity : weight;
    }
}
