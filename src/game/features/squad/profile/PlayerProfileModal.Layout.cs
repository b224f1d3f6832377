namespace Zavo;

public sealed partial class PlayerProfileModal
{
    private readonly Text playerClubValueText, shinyExplanationText, noAbility, notForSale;
    private readonly Widget playerClubValueBox, subjectPlayerCard;
    private readonly Panel shinyExplanationBox;
    private readonly Button trainingBtn, releaseOrTacticsRemoveBtn;
    private readonly RecordBox apps, goals, cleanSheets, assists, motm, performance;
    private readonly AbilityBoxUI abilityBox;

    private PlayerProfileModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1360, null, true,
                ValueBox(out playerClubValueBox, out playerClubValueText),
                new Button(" ", icon: Icons.Bolt, clicked: () => TrainingShortcut.Open(player.PlayerID))
                {
                    Name = "TrainingButton"
                }
                    .As(out trainingBtn),
                new Button(" ", icon: Icons.Bin, clicked: OnRemoveReleaseOnclick) { Name = "ReleasePlayerBtn" }
                    .As(out releaseOrTacticsRemoveBtn))
            {
                Content =
                [
                    new Row
                    {
                        Name = "Content", Gap = 48,
                        Content =
                        [
                            new Widget
                            {
                                Name = "PlayerInfoContainer", Width = 378, Height = 532, Anchor = Anchor.TopLeft,
                                Content = [new Widget { Name = "PlayerCard" }.As(out subjectPlayerCard)],
                            },
                            new Column
                            {
                                Name = "PlayerContent", Grow = 1, Gap = 28,
                                Content =
                                [
                                    new Grid
                                    {
                                        Name = "PlayerStats", Columns = 3, Gap = 16,
                                        Content =
                                        [
                                            new RecordBox("Apps").As(out apps),
                                            new RecordBox("Goals").As(out goals),
                                            new RecordBox("CleanSheets").As(out cleanSheets),
                                            new RecordBox("Assists").As(out assists),
                                            new RecordBox("Motm").As(out motm),
                                            new RecordBox("Avp").As(out performance),
                                        ],
                                    },
                                    new AbilityBoxUI { Name = "AbilityBox" }.As(out abilityBox),
                                    new Text("", Look.Small) { Name = "NoAbility" }.As(out noAbility).Hidden(),
                                    new Panel(Look.Raised)
                                    {
                                        Name = "ShinyExplanationBox", Padding = (20, 14), Corner = Look.SmallCorner,
                                        Content =
                                        [
                                            new Text("", Look.Small with { Capitals = true })
                                            {
                                                Name = "ContentText", MaxLines = 2,
                                            }.As(out shinyExplanationText),
                                        ],
                                    }.As(out shinyExplanationBox),
                                    new Text(Translation.GetText("player-not-for-sale"), Look.Small)
                                    {
                                        Name = "NotForSale", MaxLines = 2,
                                    }.As(out notForSale).Hidden(),
                                ],
                            },
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new PlayerProfileModal(out Widget page) { ModalID = UIConstants.Modal.PlayerProfile }.On(page);

    private void Translate()
    {
        apps.Title.Value = Translation.GetText("zavo-apps");
        goals.Title.Value = Translation.GetText("zavo-goals-scored");
        cleanSheets.Title.Value = Translation.GetText("zavo-clean-sheet");
        assists.Title.Value = Translation.GetText("assists");
        motm.Title.Value = Translation.GetText("zavo-motm-accro");
        performance.Title.Value = Translation.GetText("Squad-AvgPerformance");
        releaseOrTacticsRemoveBtn.Text = Translation.GetText("profile-sell");
        shinyExplanationText.Value = Translation.GetText("qev-shiny-explanation");
    }

    private static Widget ValueBox(out Widget box, out Text value) => box = new Widget
    {
        Name = "PlayerClubValueBox", Margin = (0, 0, 8, 0),
        Content =
        [
            new Row
            {
                Name = "InnerContainer", Gap = 12, ContentAnchor = Anchor.MiddleAcross,
                Content =
                [
                    new Coin(Currency.Cash) { Width = 36, Height = 36 },
                    new Text("", Look.BodyStrong with { Figures = true }) { Name = "ClubValue" }.As(out value),
                ],
            },
        ],
    };
}
