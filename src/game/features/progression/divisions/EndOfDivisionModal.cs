/*
 * Holds one hidden panel per outcome and reveals the one that fits when InitModal receives the
 * event. The panel draws itself in Init, and the dialog adds a title with the division's number.
 * Both Continue and CloseModalSafely complete the flow step, without which the launch flow would
 * go on waiting.
 */
using static Zavo.DivisionUpdate;

namespace Zavo;

/// <summary>Tells how the season in the division ended. The launch flow waits for it.</summary>
public sealed class EndOfDivisionModal : BaseModalUI
{
    /// <summary>
    /// Has to match the place of TopDivisionChampionType in the array, which no promotion type
    /// selects by itself.
    /// </summary>
    private const int TopDivisionPanel = 4;

    /// <summary>By promotion type.</summary>
    private readonly DivisionUpdateType[] panels =
    [
        new RelegationDivisionType().Hidden(), new DivisionUpdateType().Hidden(), new PromotionDivsionType().Hidden(),
        new ChampionDivisionType().Hidden(), new TopDivisionChampionType().Hidden(),
    ];

    private EndOfDivisionModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1200)
            {
                Content =
                [
                    new Widget { Name = "Content", Content = [.. panels] },
                    new QuonButton(Translation.GetText("zavo-continue"), ButtonKind.Main, clicked: Continue)
                    {
                        Name = "ContinueButton", IsFirstFocus = true,
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new EndOfDivisionModal(out Widget page) { ModalID = UIConstants.Modal.EndOfDivision }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        // The event must be an EndOfDivisionModalOpts; the cast throws for anything else.
        PromotionType outcome = ((EndOfDivisionModalOpts)opts).PromotionType;
        bool isAtTheTop = Account.Division.DivisionID >= (int)DivisionID.Division1;
        // The outcome's numeric value is the index, so the panels must stay in the enum's order. A
        // title while the club is now in the top division goes to index 4 instead.
        int index = outcome == PromotionType.Champions && isAtTheTop ? TopDivisionPanel : (int)outcome;
        // An index outside the array leaves the panels hidden and the title unset.
        if (panels.ElementAtOrDefault(index) is not { } panel)
            return;

        panel.Init();
        // The number comes from the panel, since a promoted club is told its new division and
        // others the previous one; case is ignored, so "{x}" is filled in too.
        SetModalTitle(TitleOf(outcome).Replace("{X}", $"{panel.GetTitleDiv()}", StringComparison.OrdinalIgnoreCase));
    }

    public override void CloseModalSafely()
    {
        ResourceController.CompleteFlowStep();
        CloseModal();
    }

    private static string TitleOf(PromotionType outcome) => outcome switch
    {
        PromotionType.Relegation => Translation.GetText("zavo-relegated-title"),
        PromotionType.NoChange => Translation.GetText("zavo-stayed-in-division-title"),
        PromotionType.Promotion => Translation.GetText("zavo-division-promotion"),
        PromotionType.Champions => Translation.GetText("zavo-division-champions-title"),
        _ => "",
    };

    private void Continue()
    {
        CloseModal();
        ResourceController.CompleteFlowStep();
    }
}
