namespace Zavo;

public sealed partial class StatsOverviewController
{
    private readonly Button leftTeamSelectButton, rightTeamSelectButton;
    private readonly DropDown optionsSelectDropdown;
    private readonly FilterToggle filterAllPlayers;
    private readonly Column playerToggleParent = new() { Gap = 2 };
    private readonly ThirdsDisplay thirds = new();
    private readonly Icon direction = new(Icons.Back, Look.Quiet) { Width = 28, Height = 28, Anchor = Anchor.Centre };

    public StatsOverviewController()
    {
        Anchor = Anchor.Centre;
        categories = Categories();
        Pitch = new PitchDrawing(this) { Content = [thirds] };
        Content =
        [
            new Column
            {
                Width = 400, Gap = Look.Step,
                Content =
                [
                    leftTeamSelectButton = TeamButton("HomeTeam", OnLeftTeamToggle),
                    rightTeamSelectButton = TeamButton("AwayTeam", OnRightTeamToggle),
                    optionsSelectDropdown = new DropDown([.. GetDropdownOptions()], changed: OnDropdownValueChange)
                    {
                        Name = "View", Margin = (0, 2 * Look.Step),
                    },
                    .. categories.Select(static category => category.Button),
                ],
            },
            new Column
            {
                Gap = Look.Step,
                Content =
                [
                    Pitch,
                    new Row
                    {
                        Gap = Look.Step, Gather = 0.5f,
                        Content = [direction, new Text(Translation.GetText("stats-direction"), Look.Small)],
                    },
                ],
            },
            new Column
            {
                Width = 400, Height = 680, Gap = 2 * Look.Step,
                Content =
                [
                    filterAllPlayers = new FilterToggle(Translation.GetText("stats-all-players"), Look.Accent)
                    {
                        Name = "AllPlayers", MinHeight = 64, Changed = OnFilterAllPlayers,
                    },
                    new ScrollView { Grow = 1, Scrolled = playerToggleParent },
                ],
            },
        ];
    }

    private static Button TeamButton(string name, Action clicked) => new(clicked: clicked)
    {
        Name = name, KeepsLetters = true, Style = Look.SmallStrong, Padding = (72, 12, 24, 12),
        Content =
        [
            new Image
            {
                Name = "BadgeImage", WaitsForPicture = true, IgnoresLayout = true, Anchor = Anchor.MiddleLeft,
                Width = 48, Height = 48, Offset = new Vector2(-56, 0),
            },
        ],
    };

    private void InitTeamButtons()
    {
        FixtureInformation.FixtureData fixture = MatchdayData.instance.GetFixtureInfoData();
        (leftTeamSelectButton.Text, rightTeamSelectButton.Text) = (fixture.home.name, fixture.away.name);
        // By side: the clubs of the game share one id.
        ClubBadge.Show((Image)leftTeamSelectButton.FindAnywhere("BadgeImage")!, TeamID.HOME);
        ClubBadge.Show((Image)rightTeamSelectButton.FindAnywhere("BadgeImage")!, TeamID.AWAY);
    }

    private void ShowDirection(bool isLeftwards) => direction.TurnDegrees = isLeftwards ? 0 : 180;
}
