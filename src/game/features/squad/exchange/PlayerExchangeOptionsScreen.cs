namespace Zavo;

/// <summary>The way into every exchange: by colour on one tab, by challenge on the other.</summary>
public sealed class PlayerExchangeOptionsScreen : BaseScreenUI
{
    private readonly Button generalTab, challengeTab;
    private readonly Widget general, challenges;

    private PlayerExchangeOptionsScreen(out Widget page) => page = new Column
    {
        Padding = (Look.PageMargin, Zavo.TopBar.Height + 16, Look.PageMargin, 48),
        Content =
        [
            new Row
            {
                Name = "Tabs", Gap = 16,
                Content =
                [
                    Tab("GeneralExchange", Icons.Swap, () => Show(general!), out generalTab),
                    Tab("ChallengeExchange", Icons.Star, () => Show(challenges!), out challengeTab),
                ],
            },
            new Widget
            {
                Name = "ChallengeContainer", Grow = 1,
                Content =
                [
                    GeneralPlayerExchangeScreen.Create().As(out general),
                    ChallengePlayerExchangeScreen.Create().As(out challenges).Hidden(),
                ],
            },
        ],
    };

    public static Widget Create() => new PlayerExchangeOptionsScreen(out Widget page)
    {
        ScreenID = UIConstants.Screen.PlayerExchangeOptions, TitleKey = "zavo-tut-splash-title-playerexchangeoptions",
    }.On(page);

    protected override void OnCreated()
    {
        Show(general);
        challengeTab.AddChild(NotificationBlob.Create(ZavoConstants.NotificationBlobType.Exchange, challengeTab.Padding));
        SetupScreen();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        HearWhileShown<UpdateTranslations>(UpdateTranslations);
        UpdateTranslations(null);
    }

    private static Widget Tab(string name, Shape icon, Action clicked, out Button button) => new()
    {
        Name = name,
        Content = [new Button(" ", icon: icon, clicked: clicked) { Name = $"{name}Button" }.As(out button)],
    };

    private void Show(Widget panel)
    {
        general.SetActive(generalTab.IsChosen = panel == general);
        // The other tab has one main button, where keys begin.
        challenges.SetActive(challengeTab.IsFirstFocus = challengeTab.IsChosen = panel == challenges);
    }

    private void UpdateTranslations(UpdateTranslations? _) =>
        (generalTab.Text, challengeTab.Text) =
            (Translation.GetText("zavo-general-exchange"), Translation.GetText("zavo-challenge-exchange"));
}
