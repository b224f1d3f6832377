namespace ME;

/// <summary>
/// Shape, marking and runs often lead two men of a side to one place. Whoever has the lesser business there stops beside it.
/// </summary>
internal readonly ref struct RoomAmongMates(cTeam team)
{
    private const float Room = 3;

    private enum Business { Fixed, MarkingAtGoal, Run, Marking, Shape }

    /// <summary>Once everybody has his place, and before anybody runs there.</summary>
    public void Make()
    {
        Span<v3d> taken = stackalloc v3d[team.quickTeamLength];
        int count = 0;
        for (var business = Business.Fixed; business <= Business.Shape; business++)
        {
            for (int i = 0; i < team.quickTeamLength; i++)
            {
                cPlayer player = team.quickTeamPos[i];
                if (BusinessOf(player) != business)
                    continue;
                if (business > Business.MarkingAtGoal)
                    player.formationPitchPos = Beside(taken[..count], player.formationPitchPos, player.startPosition);
                taken[count++] = business == Business.Fixed && player.teamPos != 1
                    ? player.newRun.endPosition()
                    : player.formationPitchPos;
            }
        }
    }

    /// <summary>The place itself, or the nearest with room on the side from which he comes.</summary>
    public static v3d Beside(ReadOnlySpan<v3d> taken, v3d place, v3d from)
    {
        const int Rounds = 3;
        for (int round = 0; round < Rounds; round++)
        {
            v3d nearest = place;
            float least = Room;
            foreach (v3d other in taken)
            {
                float distance = v3d.distXY(place, other);
                if (distance < least)
                    (least, nearest) = (distance, other);
            }
            if (least == Room)
                return place;
            v3d aside = v3d.flattenZ(place - nearest) + v3d.normScale(v3d.flattenZ(from - nearest), Room - least);
            place = cMatch.instance.clampToPitch(nearest + v3d.normScale(aside, Room), cTeam.OffTheLine);
        }
        return place;
    }

    private Business BusinessOf(cPlayer player)
    {
        formationActions action = player.currentFormationData.formationAction;
        bool isFixed = player.teamPos == 1 || player.moved || !player.IsAvailableToRun() || player.IsControlledByUser()
            || action is formationActions.PRESSURE_POB or formationActions.KEEPER_CHARGE
            || (team.hasTargettedPass && team.targettedPassReciever == player);
        return isFixed ? Business.Fixed : action switch
        {
            formationActions.MAKE_RUN => Business.Run,
            formationActions.MARKING when MarksTightlyAtGoal(player) => Business.MarkingAtGoal,
            formationActions.MARKING => Business.Marking,
            _ => Business.Shape,
        };
    }

    /// <summary>A step away from his man would be a chance for the other side.</summary>
    private bool MarksTightlyAtGoal(cPlayer player) =>
        player.currentFormationData.formationActionTargetPlayer is { markingRequirement: MarkingType.TIGHT }
        && player.soccerEngine.inPenaltyArea(player.formationPitchPos, -team.goalDirection);
}
