namespace Zavo;

/// <summary>Up to four drills that suit a player, drawn by chance; one of them is bought.</summary>
public sealed class TrainingDrillsSelectionModal : BaseModalUI
{
    private const int MostOffered = 4, DrillPrice = 2_500;

    private readonly Widget cardContainer, drills;
    private int playerID = -1, slotID = -1;

    private TrainingDrillsSelectionModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_600, beforeClose: ModalFrame.ToolTip())
            {
                Content =
                [
                    new Row
                    {
                        Name = "Content", Gap = 40,
                        Content =
                        [
                            new Widget { Name = "PlayerCard", Width = 378, Height = 532, Anchor = Anchor.MiddleLeft }
                                .As(out cardContainer),
                            new Column { Name = "DrillContainer", Grow = 1, Gap = 12, Gather = 0.5f, IsFirstFocus = true }
                                .As(out drills),
                        ],
                    },
                ],
            },
        ],
    };

    /// <summary>For how many matches a drill's ability lasts at the club's level, in words.</summary>
    public static string MatchCount => Translation.WithNumber(
        "zavo-duration-matches",
        StaticData.TrainingFeatureUnlocks![Account.ClubLevel].FeatureObject.AbilityDuration);

    public static Widget Create() => new TrainingDrillsSelectionModal(out Widget page)
    {
        ModalID = UIConstants.Modal.TrainingDrillsSelection, HasToolTip = true,
    }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (TrainingDrillsSelectionModalOpts)opts;
        (playerID, slotID) = (request.playerID, request.slotID);
        SetModalTitle(Translation.GetText("zavo-drill-selection"));
        Player player = Account.GetPlayer(playerID)!;
        if (Account.GetTrainingDrillPositionBasedOnPlayerPosition(playerID).Count == 0)
        {
            UIController.Instance.ShowToast("no ability available");
            CloseModalSafely();
            return;
        }
        List<int> candidates = Account.GetDrillsLeft(player);
        if (candidates.Count == 0)
            drills.AddChild(
                new Text(Translation.GetText("training-nothing-to-learn"), Look.Body with { Colour = Look.Quiet })
                {
                    Align = 0.5f,
                });
        for (int i = 0; i < MostOffered && candidates.Count > 0; i++)
        {
            int abilityID = Chance.Pick([.. candidates]);
            candidates.Remove(abilityID);
            AddDrill(abilityID, player);
        }
        _ = AddressablesController.Instance.CreatePlayerOwnedCard(player, CardConstants.CardSize.Large, cardContainer);
    }

    private void AddDrill(int abilityID, Player player)
    {
        string level = Translation.WithNumber("zavo-level", CardData.GetAbilityLevelForCardType(player.CardType));
        string duration = Helpers.FormatTimeWithIdentifiers(TrainingSlotContainer.DrillDuration);
        drills.AddChild(new Panel(Look.Raised.WithAlpha(0.55f))
        {
            Name = $"Drill{abilityID}", MinHeight = 124, Padding = (24, 12), Corner = Look.SmallCorner,
            Content =
            [
                new Row
                {
                    ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        new AbilityRow { Name = "Ability", Grow = 1 }.As(out AbilityRow ability),
                        new Column
                        {
                            Gap = 4,
                            Content =
                            [
                                new Text(MatchCount, Look.SmallStrong) { Name = "MatchCount", Align = 1 },
                                new Text($"{level}  ·  {duration}", Look.Small) { Name = "Duration", Align = 1 },
                            ],
                        },
                        new PayButton(Currency.Cash, ButtonKind.Main, () => StartDrill(abilityID)) { Name = "x_Button_Cash" }
                            .As(out PayButton buy),
                    ],
                },
            ],
        });
        ability.Show(abilityID);
        buy.Show("", Helpers.FormatNumberString(DrillPrice));
    }

    private void StartDrill(int abilityID)
    {
        CloseModalSafely();
        if (Validator.ValidateUserCash(DrillPrice))
            Request(new StartTrainingDrill(playerID, slotID, abilityID, new TrainingUpdated(slotID)));
    }
}
