using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>Looks back on a season of the season pass, and hands its record on to the step that opens its pack.</summary>
public sealed class EndOfSeasonModal : BaseModalUI
{
    private const float PictureSide = 176;

    private readonly Row content;
    private readonly Column unclaimed;
    private readonly Button continueButton;
    private SeasonResetData? seasonResetData;
    private bool useDummyData;

    private EndOfSeasonModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1560)
            {
                Content =
                [
                    new Row { Name = "Content", Height = 590 }.As(out content),
                    new Column { Name = "UnclaimedPart" }.As(out unclaimed).Hidden(),
                    new QuonButton(Translation.GetText("zavo-continue"), ButtonKind.Main, clicked: CloseModalSafely)
                    {
                        Name = "ContinueButton", IsFirstFocus = true,
                    }.As(out continueButton),
                ],
            },
        ],
    };

    public static Widget Create() => new EndOfSeasonModal(out Widget page) { ModalID = UIConstants.Modal.EndOfSeason }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        useDummyData = ((EndOfSeasonModalOpts)opts).UseDummyData;
        seasonResetData = useDummyData
            ? Placeholder()
            : FlowStep.Read<SeasonResetData>(ZavoController.Instance.MainSceneLaunchFlow?.playerGameStateData.data);
        if (seasonResetData?.endSeasonData is not { } season)
        {
            ResourceController.CompleteFlowStep();
            CloseModal();
            return;
        }

        SetModalTitle(Translation.GetText("zavo-endofseason-number").Replace("{Number}", ""));
        if (useDummyData)
        {
            content.AddChild(LastSeason(season, "bronze", ""));
            return;
        }

        string pack = season.Reward ?? "";
        Floodlit last = content.AddChild(LastSeason(season, pack, pack.Length == 0 ? "" : PackName(pack)));
        last.AddChild(Centred("ClubName", Account.Club.Name, Look.BodyStrong));
        last.AddChild(Record(season.Stats?.Wins ?? 0, season.Stats?.Draws ?? 0, season.Stats?.Losses ?? 0));
        content.AddChild(NewSeason());
        unclaimed.SetActive(season.Unclaimed is { Count: > 0 });
        unclaimed.AddChild(new UnclaimedRewards(season.Unclaimed));
    }

    /// <summary>However it is closed, the season's pack comes next.</summary>
    public override void CloseModalSafely()
    {
        if (!continueButton.Interactable)
            return;

        continueButton.Interactable = false;
        Events.Emit(new OnCompletedFlowStep(seasonResetData));
        CloseModal();
    }

    private static SeasonResetData Placeholder() => new()
    {
        endSeasonData = new MinorResetData { Stats = new(), DivisionData = new() { Highest = 1, Current = 0 }, Reward = "Test" },
    };

    private static Floodlit LastSeason(MinorResetData season, string pack, string packName)
    {
        int division = season.DivisionData?.Current ?? 0, divisions = ZavoMetaData.MetaData.DivisionData.Divisions.Count;
        string passLevel = Translation.WithNumber("zavo-level", season.BattlepassLevel);
        Image packImage = Square("RewardImage", PictureSide);
        UIController.Instance.LoadPackImage(pack, packImage);

        return new Floodlit(Look.Premium)
        {
            Name = "PreviousSeason", Grow = 1, Horizon = 0.42f,
            Content =
            [
                Centred("Title", Translation.GetText("previous-season"), Look.Section),
                new Row
                {
                    Grow = 1, Anchor = Anchor.TopEdge,
                    Content =
                    [
                        Exhibit("SeasonPass", Drawn("SeasonPassFree", PictureSide), "zavo-seasonpass-level", passLevel),
                        Exhibit("FinalDivision", Crest(division, PictureSide), "zavo-last-season-ranking",
                            Translation.WithNumber("zavo-division", divisions - division)),
                        Exhibit("SeasonReward", packImage, "season-your-reward", packName).Hidden(pack.Length == 0),
                    ],
                },
            ],
        };
    }

    private static Card NewSeason()
    {
        Card section = Inset(
            "NewSeason",
            Centred("Title", Translation.GetText("zavo-new-season"), Look.Section),
            Exhibit("StartingDivision", Crest(Account.Division.DivisionID, PictureSide), "zavo-starting-division",
                Translation.WithNumber("zavo-division", Account.DivisionNumberNormalised)),
            new Disc(Icons.Gift, Look.Accent, 64),
            Centred("NewRewards", Translation.GetText("zavo-new-season-rewards"), Look.Small with { Size = 24 }, lines: 3));
        (section.Width, section.Padding) = (420, 32);
        return section;
    }

    private static Column Exhibit(string name, Image picture, string labelKey, string value) => new()
    {
        Name = name, Grow = 1, Gap = 4,
        Content =
        [
            picture, Centred("Label", Translation.GetText(labelKey), Look.Small with { Size = 24 }),
            Centred("Value", value, Look.Section),
        ],
    };
}
