namespace Zavo;

internal static class SideKit
{
    /// <summary>What a side of the present match wears on its portraits.</summary>
    public static Kit Of(TeamID side)
    {
        MatchdayKit kit = MatchdayData.Instance.GetTeamByID((int)side).kit;
        return new Kit { HomePrimaryColour = kit.HomeColour1!, HomeSecondaryColour = kit.HomeColour2! };
    }
}
