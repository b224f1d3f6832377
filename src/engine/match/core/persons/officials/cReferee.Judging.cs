namespace ME;

public partial class cReferee
{
    private const int FriendlyCompetition = 5;

    /// <summary>Developer switches.</summary>
    public static bool ForceFouls;
    public static bool ForcePens;
    public static bool OnlyUserFouled;

    public readonly List<cStoppage>[] stoppages = [[], [], [], []];

    public void recordStoppage(float t, float len, int period) => StoppagesOf(period).Add(new cStoppage(t, len));

    public float getStoppageTime(float t, int period)
    {
        float total = 0f;
        foreach (cStoppage stoppage in StoppagesOf(period))
        {
            if (stoppage.t > t)
                break;
            total += stoppage.len;
        }
        return total;
    }

    public int getStoppageMinutes(float t, int period)
    {
        return Math.Min((int)MathF.Round((getStoppageTime(t, period) + 30f) / 60f), 6);
    }

    /// <summary>
    /// Forgets the stoppages of a future that a rollback has undone. One that ends at the time itself belongs to the state
    /// that stays, and nobody would record it again.
    /// </summary>
    public void RollBackStoppages(float time)
    {
        foreach (List<cStoppage> period in stoppages)
            period.RemoveAll(stoppage => stoppage.t > time);
    }

    /// <summary>Whether a challenge is a foul, and how bad. Takes one draw in every case.</summary>
    public static cFoulResult checkForFoul(
        cSoccerEngine soccerEngine, tackleTypes tackleType, cPlayer tackledPlayer, cPlayer interceptPlayer,
        float time, List<float>? tacklerYCs = null)
    {
        float chance = soccerEngine.rand.Float();
        if (ForceFouls)
            chance = 1f;
        int level = chance < 1f - FoulChance(tackleType, tackledPlayer, interceptPlayer, time) ? 0 : 1;

        cTeam side = interceptPlayer.team;
        if (!OnlyUserFouled || side.homeAway == SeController.instance.homeAway)
        {
            int forced = ForcePens ? 3 : ForceFouls ? 2 : SeController.instance.debugForceFouls[side.index];
            if (forced >= 1)
                level = forced - 1;
        }

        bool noRedCard = MatchdayData.matchFixture?.competitionType == FriendlyCompetition
            || side.squad.starting.Count(player => player?.sentOffTime >= 0f) >= 2;
        if (noRedCard)
            level = Math.Min(level, 2);
        if (interceptPlayer.teamPos == 1)
            level = Math.Min(level, 1);
        // Only a forced foul is ever bad enough for a card.
        return (eFoulSeverity)(level - 1) switch
        {
            eFoulSeverity.RED_CARD => new cFoulResult(level, engineStates.RED_CARD, 0f, refStates.RED_CARD),
            eFoulSeverity.YELLOW_CARD when tacklerYCs is { Count: > 0 } =>
                new cFoulResult(level, engineStates.SECOND_YELLOW_CARD, 0f, refStates.SECOND_YELLOW_CARD),
            eFoulSeverity.YELLOW_CARD => new cFoulResult(level, engineStates.YELLOW_CARD, 0f, refStates.YELLOW_CARD),
            _ => new cFoulResult(level, engineStates.NO_CARD, 0f, refStates.WARNING),
        };
    }

    private static float FoulChance(tackleTypes type, cPlayer tackled, cPlayer tackler, float time)
    {
        if (type is tackleTypes.SHORT_SLIDE or tackleTypes.BARGE)
            return 0f;
        bool aerial = cMatch.instance.ball.getPosition(time).vz > 1.2f;
        float tacklerSkill = aerial ? tackler.attributes.aerialAbility.value : tackler.attributes.tackling.value;
        float tackledSkill = aerial ? tackled.attributes.aerialAbility.value : tackled.attributes.dribbling.value;
        float chance = 0.04f - 0.02f * Math.Clamp(tacklerSkill, 0f, 1f) + (0.02f + 0.02f * Math.Clamp(tackledSkill, 0f, 1f));
        if (type == tackleTypes.SLIDE)
            chance += 0.1f;
        return Math.Clamp(chance, 0f, 1f);
    }

    private List<cStoppage> StoppagesOf(int period) => stoppages[Math.Clamp(period, 0, 3)];

    private void resetStoppage()
    {
        foreach (List<cStoppage> period in stoppages)
            period.Clear();
    }
}
