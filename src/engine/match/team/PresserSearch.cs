using static ME.FormationData;

namespace ME;

/// <summary>Who goes at the man on the ball: the nearest free player. Who has been passed by counts as further away.</summary>
internal readonly struct PresserSearch(cTeam team, cPlayer pressed, bool useIntended, cPlayer? currentPresser)
{
    private const float PressingRange = 20, ThreatNotToLeave = 0.8f;

    private readonly v3d start = team.KeptPosition(pressed, true), end = team.KeptPosition(pressed, false);

    /// <summary>The second man stays away when the ball has left the first one behind.</summary>
    public bool IsTooLate => !useIntended && currentPresser != null
        && (start.vx - team.KeptPosition(currentPresser, true).vx) * team.goalDirection > 4;

    public cPlayer? Find()
    {
        v3d towardsGoal = v3d.normalize(team.soccerEngine.places.goal[team.dirIndex] - end);
        v3d target = useIntended ? start : end + towardsGoal * 3;
        float upfield = Math.Clamp((end.vx * team.goalDirection + 18.5f) / 30, 0, 1);
        float pressedX = v3d.Lerp(start, end, 0.4f).vx * team.goalDirection;

        cPlayer? best = null;
        float bestDistance = 0;
        foreach (cPlayer candidate in team.GetPlayersInCircleQuick(target, PressingRange, 1, true))
        {
            if (candidate.isIndependent(0))
                continue;
            v3d candidateStart = team.KeptPosition(candidate, true);
            v3d candidateEnd = team.KeptPosition(candidate, false);
            float x = v3d.Lerp(candidateStart, candidateEnd, 0.4f).vx * team.goalDirection;
            if (pressedX - x > Reach(candidate.currentTacticalPos, upfield))
                continue;
            if (!useIntended && (candidate == currentPresser || MarksAThreat(candidate)))
                continue;

            float distance = v3d.dist(useIntended ? candidateStart : candidateEnd, target);
            float beaten = (candidateStart.vx - start.vx) * team.goalDirection - 1;
            if (beaten > 0)
                distance *= 1 + 1.5f * MathF.Min(beaten / 5, 1);

            if (best != null && bestDistance != 0 && distance >= bestDistance)
                continue;
            best = candidate;
            bestDistance = distance;
        }
        return best;
    }

    /// <summary>How far upfield of himself a player goes to press.</summary>
    private static float Reach(TacticalPos position, float upfield) => position switch
    {
        TacticalPos.DC or TacticalPos.DLR => 7 + 5 * upfield,
        TacticalPos.DM => 9 + 3 * upfield,
        TacticalPos.DMLR => 11 + 2 * upfield,
        _ => 14,
    };

    private static bool MarksAThreat(cPlayer player) =>
        player.currentFormationData.formationAction == formationActions.MARKING
        && player.currentFormationData.formationActionTargetPlayer is { threat: >= ThreatNotToLeave };
}
