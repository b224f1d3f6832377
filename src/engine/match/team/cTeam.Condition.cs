namespace ME;

/// <summary>How patient, ordered and fresh a side is, each from 0 to 1.</summary>
public partial class cTeam
{
    private const float PatienceOnTheBall = 0.75f;

    public void UpdateStructure(float interval)
    {
        float sum = 0;
        int defenders = 0;
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer? player = quickTeamPos[i];
            if (player == null || Array.IndexOf(cFormationConstants.POS_DC_DLR_DM_DMLR, player.currentTacticalPos) < 0)
                continue;
            float awayFromSpot = v3d.dist(player.formationPitchPos, player.startPosition);
            sum += 1 - cGameutil.GetScoreBetweenLimits(awayFromSpot, cMatchSetup.STRUCTURE_MIN_DISTANCE.value,
                cMatchSetup.STRUCTURE_MAX_DISTANCE.value);
            defenders++;
        }

        // With nobody to measure, the last value stands: a mean of nothing would spread.
        if (defenders > 0)
            structure = sum / defenders;
    }

    public void UpdateEnergy(float interval)
    {
        float sum = 0;
        int outfield = 0;
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer? player = quickTeamPos[i];
            if (player == null || player.currentTacticalPos == FormationData.TacticalPos.GK)
                continue;
            sum += cGameutil.GetScoreBetweenLimits(player.energy, cMatchSetup.TEAM_ENERGY_MIN.value,
                cMatchSetup.TEAM_ENERGY_MAX.value);
            outfield++;
        }

        if (outfield > 0)
            energy = sum / outfield;
    }

    public void UpdatePatience(cPlan? plan, float interval) => patience = PatienceOnTheBall;

    public void RegenPatience(float interval) =>
        patience = Math.Clamp(patience + interval / (cMatchSetup.PATIENCE_RECHARGE_MINUTES.value * 60), 0, 1);

    public float GetBuildUpPlayMultiplier() => teamInfo.inst.attbuildupplay.value switch
    {
        Tactics.BuildUpPlaySlow => 0.9f,
        Tactics.BuildUpPlayFast => 1.1f,
        _ => 1,
    };

    public void teamFormAddons(float chance, float score)
    {
        foreach ((_, cPlayer player) in players)
            if (chance > rand.Float())
                player.form.adjust(0, 0, score);
    }

    public cPlayer? GetCaptain()
    {
        if (teamPos.TryGetValue(inst.captain.value + 1, out cPlayer? captain))
            return captain;
        foreach ((_, cPlayer player) in teamPos)
            return player;
        return null;
    }
}
