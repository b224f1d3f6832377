namespace Zavo;

/// <summary>The step to the next club level with what it brings, and the button that begins it.</summary>
public sealed class ClubLevelUpgradeModal : BaseModalUI
{
    private readonly ClubLevelStep levelStep;
    private readonly Button confirmButton;

    private ClubLevelUpgradeModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_080)
            {
                Content =
                [
                    new Row
                    {
                        Name = "LevelPanel", ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            new Text(Translation.GetText("zavo-club-level-increase"), Look.BodyStrong with { Capitals = true })
                            {
                                Name = "Caption", Grow = 1,
                            },
                            new ClubLevelStep().As(out levelStep),
                        ],
                    },
                    ClubLevelRewards.Create(),
                    new Row
                    {
                        Name = "Buttons", Gap = 16,
                        Content =
                        [
                            new QuonButton(Translation.GetText("zavo-view-levels"), clicked: ShowLevels)
                            {
                                Name = "InfoButton",
                            },
                            new QuonButton(" ", ButtonKind.Main, clicked: ClubUpgradeScreen.OfferUpgrade)
                            {
                                Name = "ConfirmButton", Grow = 1,
                            }.As(out confirmButton),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new ClubLevelUpgradeModal(out Widget page) { ModalID = UIConstants.Modal.ClubLevelUpgrade }.On(page);

    protected override void OnStart()
    {
        int level = Account.ClubLevel;
        if (level >= ZavoConstants.MaxClubLevel)
        {
            CloseModalSafely();
            return;
        }
        SetModalTitle(Translation.GetText("zavo-club-info"));
        levelStep.Show(level);
        confirmButton.Text = Translation.GetText("zavo-upgrade-now-cost")
            .Replace("{Cost}", Helpers.FormatNumberString(MapController.GetStartFacilityUpgradeCost()));
        confirmButton.Icon.AddChild(new Coin(Currency.Cash));
        confirmButton.Icon.SetActive(true);
    }

    private static void ShowLevels() => Events.Emit(new CLubLevelInfoModalOpts());
}
