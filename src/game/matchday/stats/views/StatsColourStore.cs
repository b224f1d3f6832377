namespace Zavo;

/// <summary>The colour of each kind of event, chosen to stand apart from its neighbours on the dark pitch.</summary>
public static class StatsColourStore
{
    private static readonly Colour violet = Colour.Hex("#C78BFF"), orange = Colour.Hex("#FF9A4D");

    public static readonly Colour
        normalPass = Look.Ink, shortPass = Look.Information, longPass = Look.Premium, throughPass = violet, cross = Look.Good,
        normalTackle = Look.Ink, failedTackle = Look.Bad, intercept = Look.Information, aerialChallenge = violet,
        warning = Look.Accent, foul = orange, yellowCard = new(1, 0.92156863f, 0.015686275f), redCard = new(1, 0, 0),
        onTargetShot = Look.Information, offTargetShot = Look.Bad, goal = Look.Accent, blocked = orange, penalty = orange,
        dribble = new(0, 1, 1);
}
