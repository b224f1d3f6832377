namespace Zavo;

/// <summary>How the season went, and the pack that it has earned.</summary>
public sealed class EndOfSeasonOverviewScreen : BaseScreenUI
{
    private const int PlaceholderDraftPoints = 100;

    /// <summary>Each figure stands above a tile; closer together they would lie over the backdrop's floodlight.</summary>
    private const float TileWidth = 380;

    private static readonly TextStyle heading = Look.Small with { Capitals = true };

    private readonly Widget page, seasonRewardsPanel, freePass, premiumPass;
    private readonly Text clubNameText, gamesWon, gamesDrawn, gamesLost, placement, passLevel, packName;
    private readonly Column unclaimed;
    private readonly Image crest, pack;
    private readonly Button confirmButton;

    private EndOfSeasonOverviewScreen() => page = new Widget
    {
        Content =
        [
            new MatchBackdrop(),
            new Column
            {
                Name = "Container", Gap = 24, Gather = 0.5f, ContentAnchor = Anchor.TopCentre,
                Content =
                [
                    new Text(Translation.GetText("zavo-end-of-season"), Look.Body with { Colour = Look.Quiet, Capitals = true })
                    {
                        Name = "TopPanel"
                    },
                    clubNameText = new Text("", Look.Title) { Name = "ClubNameTitle" },
                    new Row
                    {
                        Name = "PlayerStats",
                        Content =
                        [
                            Count("Wins", "zavo_won", Look.Good, out gamesWon),
                            Count("Draws", "zavo_drawn", Look.Ink, out gamesDrawn),
                            Count("Loss", "zavo_lost", Look.Bad, out gamesLost),
                        ],
                    },
                    new Row
                    {
                        Name = "EndofSeasonCriteria",
                        Content =
                        [
                            Tile("DivisionInfo", "zavo-highest-division", out placement,
                                crest = new Image { Name = "DivisionCrest", WaitsForPicture = true }),
                            Tile("SeasonPassLevel", "zavo-season-pass", out passLevel,
                                freePass = Star("FreeSeasonPass", Look.Accent),
                                premiumPass = Star("PremiumSeasonPass", Look.Premium)),
                            seasonRewardsPanel = Tile("EndOfSeasonRewards", "zavo-rewards", out packName,
                                pack = new Image { Name = "Image", WaitsForPicture = true }),
                        ],
                    },
                    unclaimed = new Column { Name = "UnclaimedPart" }.Hidden(),
                    confirmButton = new Button(Translation.GetText("zavo-claim-rewards"), ButtonKind.Main,
                        clicked: ContinueButtonPressed)
                    {
                        Name = "Primary", MinWidth = 420, IsFirstFocus = true,
                    },
                ],
            },
        ],
    };

    public static Widget Create()
    {
        var screen = new EndOfSeasonOverviewScreen
        {
            ScreenID = UIConstants.Screen.EndOfSeasonOverview, HasTooltip = false, ShowTopBar = false,
            BackBtnFunc = UIConstants.BackBtnType.NoFunction,
        };
        return screen.On(screen.page);
    }

    /// <summary>The server gives the pack only after the players that may be picked.</summary>
    public void ContinueButtonPressed()
    {
        confirmButton.Interactable = false;
        if (!seasonRewardsPanel.ActiveSelf)
            ResourceController.CompleteFlowStep();
        else if (!Account.endOfSeasonData.HasPickedAllPlayers())
            UIController.Instance.ChangeScreen(UIConstants.Screen.EndofSeasonRewardLadder);
        else
            Request(new OpenEOSRewardPack());
    }

    protected override void OnStart()
    {
        Events.Emit(new UpdateTranslations());
        Hear<ServerCallError>(AllowAgain);
        SetupScreenValues();
        AnalyticsEventLogger.LogEvent("viewEndSeasonStats", false);
    }

    private static Column Count(string name, string key, Colour colour, out Text value) => new()
    {
        Name = name, Width = TileWidth, Gap = 0, ContentAnchor = Anchor.TopCentre,
        Content =
        [
            new Text(Translation.GetText(key) + Writing.Colon, heading) { Name = name + "Title" },
            value = new Text("", Look.BigNumber with { Colour = colour }) { Name = name + "Container" },
        ],
    };

    private static Icon Star(string name, Colour colour) =>
        new(Icons.Star, colour) { Name = name, IsFilled = true, Width = 160, Height = 160, Anchor = Anchor.Centre };

    private static Card Tile(string name, string titleKey, out Text value, params Widget[] pictures) => new()
    {
        Name = name, Width = TileWidth, Height = 320, Gap = 16,
        Content =
        [
            new Text(Translation.GetText(titleKey), heading) { Name = "Title", Align = 0.5f },
            new Widget { Grow = 1, Content = pictures },
            value = new Text("", Look.BodyStrong) { Name = "Value", Align = 0.5f },
        ],
    };

    /// <summary>There is no other way off this page.</summary>
    private void AllowAgain(ServerCallError error) => confirmButton.Interactable |= error.ServerCall is OpenEOSRewardPack;

    private void SetupScreenValues()
    {
        clubNameText.Value = ClubNames.Shown(Account.Club);
        EndSeasondata? season = Account.endOfSeasonData == null
            ? new EndSeasondata { RewardedDraftPoints = PlaceholderDraftPoints, EndSeasonDivisionData = { HighestDivision = 1 } }
            : CustomerDataController.Instance.seasonEndData?.SeasonalEndData;
        if (season == null)
        {
            ResourceController.CompleteFlowStep();
            return;
        }
        EndOfSeasonStats games = season.EndSeasonStats;
        (gamesWon.Value, gamesDrawn.Value, gamesLost.Value) = ($"{games.Wins}", $"{games.Draws}", $"{games.Losses}");
        unclaimed.SetActive(season.Unclaimed is { Count: > 0 });
        unclaimed.AddChild(new UnclaimedRewards(season.Unclaimed));
        SetupDivision(season.EndSeasonDivisionData.HighestDivision);
        SetupBattlePass(season.BattlePassLevel);
        DrawCurrentReward();
    }

    private void SetupDivision(int highest)
    {
        UIController.Instance.LoadDivisionCrest(crest, highest + 1);
        placement.Value = Translation.WithNumber("zavo-division", Helpers.GetNormalisedDivisionNumber(highest));
    }

    private void SetupBattlePass(int level)
    {
        freePass.SetActive(!Account.battlePassData.IsPremium);
        premiumPass.SetActive(Account.battlePassData.IsPremium);
        passLevel.Value = Translation.WithNumber("zavo-level", level);
    }

    private void DrawCurrentReward()
    {
        string? achieved = Account.endOfSeasonData?.packAchieved;
        seasonRewardsPanel.SetActive(Enum.TryParse(achieved, out CardConstants.PackType type));
        if (!seasonRewardsPanel.ActiveSelf)
        {
            confirmButton.Text = Translation.GetText("zavo-continue");
            return;
        }
        UIController.Instance.LoadPackSprite(type, pack);
        packName.Value = Writing.InCapitals(Translation.GetText(
            Translation.HasText("zavo-" + achieved)
                ? "zavo-" + achieved
                : ZavoConstants.GetPackTypeNameForTranslation(achieved!)));
    }
}
