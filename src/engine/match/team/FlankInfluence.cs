using static ME.FormationData.TacticalPos;

namespace ME;

/// <summary>How much of his flank each wide man has to himself, from back to front.</summary>
internal readonly struct FlankInfluence(cTeam team)
{
    private const int Lines = 5;

    public void Share()
    {
        Span<bool> occupied = stackalloc bool[2 * Lines];
        Span<int> onFlank = stackalloc int[2];
        Span<int> flankOf = stackalloc int[team.quickTeamLength];
        Span<int> lineOf = stackalloc int[team.quickTeamLength];
        int line = 0;
        for (int i = 0; i < team.quickTeamLength; i++)
        {
            flankOf[i] = FlankOf(team.quickTeamPos[i]);
            if (flankOf[i] < 0)
                continue;
            // Who has no line on the flank shares that of the man before him.
            line = FlankLine(team.quickTeamPos[i]) ?? line;
            lineOf[i] = line;
            occupied[flankOf[i] * Lines + line] = true;
            onFlank[flankOf[i]]++;
        }

        for (int i = 0; i < team.quickTeamLength; i++)
        {
            int flank = flankOf[i];
            if (flank < 0)
            {
                team.quickTeamPos[i].wideAttackingInfluence = 0f;
                continue;
            }
            int upToHim = occupied.Slice(flank * Lines, lineOf[i] + 1).Count(true);
            team.quickTeamPos[i].wideAttackingInfluence = ByMentality((float)upToHim / onFlank[flank]);
        }
    }

    /// <summary>0 or 1 for a man whose slot lies on the outermost column of the formation, else -1.</summary>
    private int FlankOf(cPlayer player)
    {
        int column = FormationData.GetFormation(team.formationID).positions[player.teamPos - 1].pos[0];
        return column switch
        {
            0 => 0,
            FormationData.GRID_NUM_COLS - 1 => 1,
            _ => -1,
        };
    }

    private static int? FlankLine(cPlayer player) => player.currentTacticalPos switch
    {
        DLR => 0,
        DMLR => 1,
        MLR => 2,
        AMLR => 3,
        FLR => 4,
        _ => null,
    };

    private float ByMentality(float influence)
    {
        if (influence >= 1f)
            return influence;
        return team.StateInstructions.mentality.value switch
        {
            Tactics.MentalityVeryDef => influence * 0.5f,
            Tactics.MentalityDef => influence * 0.75f,
            Tactics.MentalityAtt => influence + (1f - influence) * 0.25f,
            Tactics.MentalityVeryAtt => influence + (1f - influence) * 0.5f,
            _ => influence,
        };
    }
}
