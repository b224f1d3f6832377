using static Zavo.CardConstants;

namespace Zavo;

/// <summary>The named players who can be had for other cards just now, each with the time that is left.</summary>
public sealed class ChallengePlayerExchangeScreen : MenuPart
{
    private readonly Widget optionsPanel, noneAvailable;
    private List<PlayerExchangeData> playerExchangeData = [];

    private ChallengePlayerExchangeScreen(out Widget panel) => panel = new Widget
    {
        Name = "Challenges",
        Content =
        [
            new ScrollView
            {
                Name = "ScrollViewHorizontal", IsLevel = true, Scrolled = new Row { Name = "OptionsPanel" }.As(out optionsPanel)
            },
            new Widget { Name = "NoneAvailableText", Anchor = Anchor.Centre }.As(out noneAvailable),
        ],
    };

    private static DateTime Now => CustomerDataController.Instance.ServerTime;

    public static Widget Create() => new ChallengePlayerExchangeScreen(out Widget panel).On(panel);

    protected override void OnCreated()
    {
        Hear<UpdateTranslations>(Draw);
        Hear<UpdateExchange>(UpdatePanel);
        ZavoController.Zavoaccount.SetExchangePlayerPrefs();
        Events.Emit(new UpdateNotificationBlob(ZavoConstants.NotificationBlobType.Exchange));
        ListChallenges();
    }

    protected override void OnEnabled() => Draw(null);

    private static bool IsCompleted(PlayerExchangeData challenge) =>
        ZavoController.Zavoaccount.CompletedExchangeChallenges.Contains(challenge.PK);

    private static void OpenPlayerExchangeChallenge(PlayerExchangeData challenge)
    {
        PlayerExchangeScreen.Open(new PlayerExchangeRequirementsInfo(
            PlayerExchangeChallengeType.Specific, PlayerCardType.CaptainCard, PlayerCardType.None, challenge));
        AnalyticsEventLogger.LogEvent("visitPlayerExchangeChallengeTab", true);
    }

    private void ListChallenges() =>
        playerExchangeData = [.. (StaticData.PlayerExchangeChallengeData ?? []).OrderBy(IsCompleted)];

    private void UpdatePanel(UpdateExchange? _)
    {
        ListChallenges();
        Draw(null);
    }

    /// <summary>A hidden panel is drawn when it shows again.</summary>
    private void Draw(UpdateTranslations? _)
    {
        if (!Object.IsActive)
            return;

        optionsPanel.Replace();
        foreach ((int i, PlayerExchangeData challenge) in playerExchangeData.Index())
        {
            if (challenge.StartDate < Now && Now < challenge.EndDate)
                DrawRow(i, challenge);
        }

        noneAvailable.Replace(
            Notice.Empty(
                Writing.InCapitals(Translation.GetText("zavo-none-available")), Translation.GetText("exchange-next-week"),
                icon: Icons.Star));
        noneAvailable.SetActive(optionsPanel.Children.Count == 0);
        // The next ones have begun, and come with the new day.
        if (noneAvailable.ActiveSelf)
            CustomerDataController.Instance.CallHomeForNews();
    }

    private void DrawRow(int index, PlayerExchangeData challenge)
    {
        PlayerData? player = StaticData.PlayerDataDict.GetValueOrDefault(challenge.PlayerID);
        string header = Translation.GetText("quon-challenge-exchange-title")
            .Replace("{PlayerName}", player?.Surname ?? "No Name");
        bool isCompleted = IsCompleted(challenge);
        optionsPanel.AddChild(new Card
        {
            Name = $"ChallengeExchange{index}", Width = 581, Floats = false,
            Fill = Fill.Glow(Colour.Lerp(Look.Surface, Look.Premium, 0.3f), Look.Surface,
                new Vector2(0.5f, 0.42f), new Vector2(0.8f, 0.5f)),
            Content =
            [
                new Text(header, Look.Section with { Capitals = true }) { Name = "ContentHeader", Align = 0.5f },
                new Widget
                {
                    Grow = 1, IgnoresPointer = true,
                    Content =
                    [
                        new Widget { Name = "ImageContainer", ContentAnchor = Anchor.Centre, Opacity = isCompleted ? 0.35f : 1 }
                            .As(out Widget holder),
                        new Disc(Icons.Check, Look.Good, 144) { Name = "CompletedPanel" }.Hidden(!isCompleted),
                    ],
                },
                new Row
                {
                    Height = Look.ControlHeight, Gap = 12, ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        new Icon(Icons.Clock, Look.Quiet).Hidden(isCompleted),
                        new Text("", Look.BodyStrong with { Figures = true }) { Name = "TimerText", Grow = 1 }
                            .As(out Text timer).Hidden(isCompleted),
                        new QuonButton(Translation.GetText("view"), ButtonKind.Main,
                            clicked: () => OpenPlayerExchangeChallenge(challenge))
                        {
                            Name = "x_Button_Primary", Width = 260,
                        }.Hidden(isCompleted),
                        new Text(
                            Translation.GetText("zavo-challenge-completed"),
                            Look.BodyStrong with { Colour = Look.Good, Capitals = true })
                        {
                            Name = "CompletedText", Grow = 1, Align = 0.5f,
                        }.Hidden(!isCompleted),
                    ],
                },
            ],
        });
        _ = AddressablesController.Instance.CreatePlayerCard(player, CardSize.Large, holder, overrideQuality: true);
        if (!isCompleted)
            timer.Add(new Countdown(() => challenge.EndDate - Now, time => timer.Value = time, () => UpdatePanel(null)));
    }
}
