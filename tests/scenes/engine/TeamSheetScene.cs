using ME;
using ME.Data;
using Platform;

namespace VelderSpace;

/// <summary>Both squads of a fixture, and what happens when something is missing at the start.</summary>
public sealed class TeamSheetScene : TestScene
{
    public TeamSheetScene()
    {
        Step("start with a side that has no name", driver =>
        {
            driver.Press("Without a name");
            driver.Expect(driver.Read("Answer").StartsWith("MatchdayData is invalid:"), "the reason is on screen");
        });
        Step("start with everything there", driver =>
        {
            driver.Press("Start");
            driver.Expect(driver.Read("Answer").StartsWith("Ready"), "nothing is missing");
        });
    }

    public override void Build(Scene scene) => scene.Add(new TeamSheetPage(FixtureMaker.Make(7)));

    private sealed class TeamSheetPage : Widget
    {
        private readonly FixtureInformation fixture;
        private readonly Text answer;

        public TeamSheetPage(FixtureInformation fixture)
        {
            this.fixture = fixture;
            Content =
            [
                new Ground(),
                new Column
                {
                    Margin = (Look.PageMargin, 32), Gap = 16,
                    Content =
                    [
                        new Row { Grow = 1, Content = [Sheet(fixture.Data.home), Sheet(fixture.Data.away)] },
                        new Row
                        {
                            ContentAnchor = Anchor.MiddleAcross,
                            Content =
                            [
                                new Text("Both squads are complete.", Look.Small)
                                {
                                    Name = "Answer", Grow = 1, MaxLines = 2
                                }.As(out answer),
                                new Button("Without a name", clicked: () => Try(awayHasName: false)),
                                new Button("Start", ButtonKind.Main, clicked: () => Try(awayHasName: true)),
                            ],
                        },
                    ],
                },
            ];
        }

        private void Try(bool awayHasName)
        {
            string name = fixture.Data.away.name;
            if (!awayHasName)
                fixture.Data.away.name = null!;
            answer.Value = Problem() ?? $"Ready: {fixture.Data.home.name} against {name}.";
            fixture.Data.away.name = name;
        }

        private string? Problem()
        {
            HeadlessHost.Host(fixture);
            try
            {
                MatchdayData.instance.Validate();
                return null;
            }
            catch (MatchdayNotValidException invalid)
            {
                return invalid.Message;
            }
        }

        private static Card Sheet(FixtureInformation.TeamData team) => new()
        {
            Grow = 1, Gap = 4,
            Content =
            [
                new Text($"{team.name}, {FormationData.GetName(team.formationID)}", Look.Section),
                Line("", "Name", "Position", "Rating", "Abilities", Look.Small),
                .. team.players.Skip(1)
                .Select(
                    player =>
                        Line($"{player.number}", $"{player.foreName} {player.surName}",
                            $"{(PlayerPosition)player.pos}", $"{player.rating}",
                    Abilities(player), Look.Small with { Colour = player.number <= 11 ? Look.Ink : Look.Quiet, Figures = true })),
            ],
        };

        private static string Abilities(PlayerData player) => player.SpecialAbilities.PlayerHasAbilities()
            ? string.Join(" ", player.SpecialAbilities.PlayerAbilities.Select(ability => $"{ability.Key}:{ability.Value}"))
            : "–";

        private static Row Line(string number, string name, string position, string rating, string abilities, TextStyle style) =>
            new()
            {
                Gap = 12, MinHeight = 38, ContentAnchor = Anchor.MiddleAcross,
                Content =
                [
                    new Text(number, style) { Width = 40, Align = 1 }, new Text(name, style) { Grow = 1 },
                    new Text(position, style) { Width = 130 },
                    new Text(rating, style) { Width = 70, Align = 1 }, new Text(abilities, style) { Width = 110, Align = 1 },
                ],
            };
    }
}
