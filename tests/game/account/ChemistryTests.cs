using ME;
using Zavo;

public class ChemistryTests : OwnedClub
{
    [Theory]
    [InlineData(1, 1, 1, 9, "green")]
    [InlineData(0, 1, 1, 9, "green")]
    [InlineData(0, 0, 1, 4, "orange")]
    [InlineData(0, 0, 0, -2, "red")]
    public void Shared_club_league_and_country_bind_two_players(int club, int league, int country, int score, string colour)
    {
        PlayerData one = Own(1).PlayerData, other = Own(2).PlayerData;
        (one.ClubID, one.LeagueDataID, one.CountryDataID) = (1, 1, 1);
        (other.ClubID, other.LeagueDataID, other.CountryDataID) = (club, league, country);
        Account.Tactics.lineUp = [1, 2, -1];
        Assert.Equal(score, ChemistryData.GetLineupChemistry(new FormationChemistryPos { pos = [0, 1] }));
        Assert.Equal(colour, ColourOf(score));
        Assert.Equal("white", ColourOf(ChemistryData.GetLineupChemistry(new FormationChemistryPos { pos = [0, 2] })));
    }

    private static string ColourOf(int score) => ChemistryData.GetChemistryLineColour(score).ToHex() switch
    {
        "#00FF00FF" => "green",
        "#FF0000FF" => "red",
        "#FFFFFFFF" => "white",
        _ => "orange",
    };
}
