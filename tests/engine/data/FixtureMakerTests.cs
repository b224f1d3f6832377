/*
 * Checks that FixtureMaker gives repeatable fixtures for a seed and that the squads it makes are
 * complete and distinct.
 */
namespace Engine.Tests.Data;

public sealed class FixtureMakerTests
{
    [Fact]
    public void The_same_seed_gives_the_same_clubs()
    {
        // Two calls give separate objects, so they are compared by a text of their contents, with
        // one line for each team.
        static string Describe(FixtureInformation fixture) =>
            string.Join('\n', new[] { fixture.Data.home, fixture.Data.away }.Select(team =>
            $"{team.name} {team.formationID} {team.inst.mentality.value} " + string.Join(',',
                team.players.Skip(1).Select(player => $"{player.shortName} {player.rating} {player.pace.value}"))));

        Assert.Equal(Describe(FixtureMaker.Make(7)), Describe(FixtureMaker.Make(7)));
        Assert.NotEqual(Describe(FixtureMaker.Make(7)), Describe(FixtureMaker.Make(8)));
    }

    [Fact]
    public void Every_squad_can_play()
    {
        using var log = new LoggedLines();
        // Many seeds are tried because a clash of names or colours may turn up in only a few of
        // them.
        for (int seed = 0; seed < 300; seed++)
        {
            FixtureInformation fixture = FixtureMaker.Make(seed);
            Assert.True(fixture.isReady);
            Assert.NotEqual(fixture.Data.home.colour, fixture.Data.away.colour);
            Assert.NotEqual(fixture.Data.home.nameShort, fixture.Data.away.nameShort);
            Assert.NotEqual(fixture.Data.home.logoFilename, fixture.Data.away.logoFilename);
            // No surname may occur in both squads; the check for repeats within one squad follows
            // below.
            Assert.Empty(NamesOf(fixture.Data.home).Intersect(NamesOf(fixture.Data.away)));
            foreach (TeamID side in new[] { TeamID.HOME, TeamID.AWAY })
            {
                PlayerData[] players = fixture.GetTeamData(side).players;
                // Index 0 stays empty so that a player's index equals his shirt number, which is
                // why the other checks skip one.
                Assert.Null(players[0]);
                Assert.Equal(Enumerable.Range(1, 16), players.Skip(1).Select(player => player.number));
                // Keepers wear 1 and 12, which gives each side one to start and one on the bench.
                Assert.Equal([1, 12],
                    players.Skip(1).Where(player => player.PlayerIsGoalKeeper()).Select(player => player.number));
                Assert.Equal(16, players.Skip(1).Select(player => player.surName).Distinct().Count());
                Assert.All(players.Skip(1), player => Assert.InRange(player.height, 1.65f, 2f));
                Assert.All(players.Skip(1), player => player.AssertAttributeValues());
            }
        }
        // Looked at after all seeds, for problems that were logged rather than thrown.
        Assert.Empty(log.Errors);
    }

    private static IEnumerable<string> NamesOf(FixtureInformation.TeamData team) =>
        team.players.Skip(1).Select(player => player.surName);
}
