namespace Zavo;

public static class StatsTranslationKeys
{
    public const string
        homeTeam = "stats-home", awayTeam = "stats-away", possession = "possession",
        ballPosition = "stats-ballPosition", playerPosition = "stats-playerPosition", dribble = "stats-dribble",
        passes = "stats-passes", crosses = "stats-crosses", normal = "stats-normal", launched = "inst-passingstyleid-4",
        shortPass = "stats-shortPass", through = "stats-through",
        tackle = "stats-tackle", failedTackles = "stats-failedTackles", intercepts = "stats-intercept",
        arialChallenges = "stats-aerialChallenges", incident = "stats-incident", penalties = "attr-penalties",
        shots = "shots", goals = "goals", onTargetShots = "shots-on-target", offTargetShots = "stats-offTargetShots",
        blockedShots = "shots-blocked";
}
