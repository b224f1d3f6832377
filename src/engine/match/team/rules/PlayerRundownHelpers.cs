namespace ME;

/// <summary>Chooses the defender who closes somebody down.</summary>
public static class PlayerRundownHelpers
{
    public const float MaxDistance = 20;
    public const float WeightLimitForPlayersBehindDribbler = 10;
    public const float WeightDifferenceLimit = 5;
    public const float RawDistanceOverride = 3;

    private readonly record struct Rundown(cPlayer Player, float Weight, float DistanceNow);

    public static cPlayer? ChoosePlayerToRunDownTarget(cPlayer target, v3d futurePos, cPlayer? currentClosest)
    {
        cTeam defenders = target.team.otherTeam;
        Rundown? best = null, nearest = null, current = null;
        foreach (var (position, player) in defenders.teamPos)
        {
            if (position == 1 && defenders.keeperCharging < 1)
                continue;
            Rundown option = Weigh(player, target, futurePos);
            if (best == null || option.Weight < best.Value.Weight)
                best = option;
            if (nearest == null || option.DistanceNow < nearest.Value.DistanceNow)
                nearest = option;
            if (player == currentClosest)
                current = option;
        }

        if (nearest is { DistanceNow: < RawDistanceOverride })
            return nearest.Value.Player;
        if (best == null || float.IsPositiveInfinity(best.Value.Weight))
            return null;
        bool hardlyBetter = current != null && current.Value.Weight - best.Value.Weight < WeightDifferenceLimit;
        return hardlyBetter ? currentClosest : best.Value.Player;
    }

    /// <summary>Who stands on the wrong side has a long way, unless he is near already.</summary>
    private static Rundown Weigh(cPlayer player, cPlayer target, v3d futurePos)
    {
        v3d place = player.getPosition(0);
        v3d targetPlace = target.getPosition(0);
        float weight = v3d.dist(place, futurePos);
        bool goalSide = (targetPlace.vx - place.vx) * player.team.goalDirection > 0;
        if (weight > WeightLimitForPlayersBehindDribbler && !goalSide)
            weight *= 5;
        return new Rundown(player, weight > MaxDistance ? float.PositiveInfinity : weight, v3d.dist(place, targetPlace));
    }
}
