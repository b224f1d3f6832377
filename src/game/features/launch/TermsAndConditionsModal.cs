/*
 * Shows the terms dialog with its welcome text, two legal links, a data pack switch and a continue
 * button. Create builds the layout, which also fills the two control fields that ContinuePressed
 * reads later. Pressing continue stores the data pack choice, starts the loading of the default
 * pack and closes the dialog.
 */
namespace Zavo;

/// <summary>The first thing that a new user sees. Only accepting leads on.</summary>
public sealed class TermsAndConditionsModal : BaseModalUI
{
    /// <summary>
    /// Null until Layout has run; Create calls it before the widget is handed out.
    /// </summary>
    private Button continueButton = null!;
    private Toggle dataPackToggle = null!;

    public static Widget Create()
    {
        var modal = new TermsAndConditionsModal { ModalID = UIConstants.Modal.TermsAndConditions, CanClick = false };
        // Without a close button, going back leads to the quit question instead of out of the
        // dialog.
        return modal.On(new Widget { Back = QuitQuestion.Ask, Content = [new StadiumEvening(), modal.Layout()] });
    }

    public void ContinuePressed()
    {
        // The button is locked at the first press, so a second one can't store the choice and
        // start the loading again.
        if (!continueButton.Interactable)
            return;
        continueButton.Interactable = false;
        // The choice goes to the running game and to the club's settings, as 1 or 0, before the
        // loading starts.
        ZavoController.LoadPremiumDatapackAsDefault = dataPackToggle.Value;
        ClubSettings.Set(DataPackDownloader.PremiumPackSetting, dataPackToggle.Value ? 1 : 0);
        // Else names that were chosen for an earlier club would take its place at the next start.
        ClubSettings.Set(DataPackDownloader.ChosenPackSetting, DataPackDownloader.NoPack);
        DataPackDownloader.LoadDefaultDataPackFlowStep();
        CloseModal();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("tandcaccept-title"));
        (modalTitle.Style, modalTitle.MaxLines) = (Look.PageTitle, 2);
    }

    /// <summary>
    /// Without a built-in sign-in the club is unknown to the server; with one, the account file is
    /// missing, and the text names the data folder where it belongs.
    /// </summary>
    private static Text MissingClub() => new(
        SignInService.Instance.BuiltIn == null
            ? Translation.GetText("club-unknown-to-server")
            : Translation.GetText("account-file-missing").Replace("{folder}", Application.DataFolder),
        Look.Body)
    {
        Name = "MissingClub", MaxLines = 8,
    };

    /// <summary>Whoever plays on somebody else's server has his club there.</summary>
    private static string Welcome() => SignInService.Instance.BuiltIn == null
        ? Translation.GetText("tandcaccept-body1")
        : $"{Translation.GetText("tandcaccept-body1")} {Translation.GetText("tandcaccept-own-computer")}";

    /// <summary>
    /// Content may hold null: the notice about a missing club takes its place only when sign-in
    /// reports one. The switch starts on, so a user who leaves it alone stores 1.
    /// </summary>
    private ModalFrame Layout() => new(800, hasCloseButton: false)
    {
        Anchor = Anchor.MiddleLeft, Margin = (Look.PageMargin + 24, 0), Padding = 48, Fill = Look.GroundTop.WithAlpha(0.86f),
        Content =
        [
            SignInService.Instance.IsClubMissing ? MissingClub() : null,
            new Text($"{Welcome()}\n\n\n{Translation.GetText("tandcaccept-body2")}",
                Look.Body with { Colour = Look.Quiet })
            {
                Name = "ContentText", MaxLines = 12,
            },
            new Row
            {
                Gap = 16,
                Content =
                [
                    new QuonButton(Translation.GetText("terms-of-use-button"), clicked: LegalPage.OpenTerms)
                    {
                        Name = "TermsButton", Grow = 1
                    },
                    new QuonButton(Translation.GetText("view-privacypolicy-button"),
                        clicked: () => LegalPage.OpenPrivacy("/games-privacy-policy/"))
                    {
                        Name = "PrivacyButton", Grow = 1,
                    },
                ],
            },
            new Toggle(Translation.GetText("qev-enable-datapack"), true) { Name = "DataPackToggle" }.As(out dataPackToggle),
            new Button(Translation.GetText("zavo-continue"), ButtonKind.Main, clicked: ContinuePressed)
            {
                Name = "ContinueButton", Height = 96, IsFirstFocus = true,
            }.As(out continueButton),
        ],
    };
}
