using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>The eleven who will play, on the way to the match. Changing them is still to come.</summary>
public sealed class TacticsScreen : BaseScreenUI
{
    private const int OnThePitch = 11, InFirstRow = 6;

    private readonly Row firstRow, secondRow;
    private readonly Button squadButton, trainingButton;

    /// <summary>Cards come one by one; those asked for by an earlier showing are not wanted any more.</summary>
    private int timesShown;

    private TacticsScreen(out Widget page)
    {
        var play = new QuonButton(kind: ButtonKind.Main)
        {
            Name = "PlayButton", Width = 560, Style = Look.Section with { Weight = FontWeight.Bold }, IsFirstFocus = true,
        };
        play.Add(new PlayButtonScript { isTactics = true });
        page = new Widget
        {
            Content =
            [
                new Column
                {
                    Name = "Content", Padding = (Look.PageMargin, Zavo.TopBar.Height, Look.PageMargin, 40), Gap = 40,
                    Content =
                    [
                        new Column
                        {
                            Name = "LineUp", Gap = 40, Grow = 1, Gather = 0.5f,
                            Content =
                            [
                                new Row { Name = "First", Gap = 56, Height = 304, Gather = 0.5f }.As(out firstRow),
                                new Row { Name = "Second", Gap = 56, Height = 304, Gather = 0.5f }.As(out secondRow),
                            ],
                        },
                        new Row
                        {
                            Name = "Buttons", Height = 104,
                            Content =
                            [
                                new QuonButton(" ", icon: Icons.People, clicked: OpenSquad)
                                {
                                    Name = "SquadButton", Width = 360,
                                }.As(out squadButton),
                                new QuonButton(" ", icon: Icons.Bolt, clicked: OpenTraining)
                                {
                                    Name = "TrainingButton", Width = 360,
                                }.As(out trainingButton),
                                new Widget { Grow = 1 },
                                play,
                            ],
                        },
                    ],
                },
            ],
        };
    }

    public static Widget Create()
    {
        var screen = new TacticsScreen(out Widget page)
        {
            ScreenID = Screen.Tactics, HasTooltip = false, BackBtnFunc = UIConstants.BackBtnType.BackPreviousScreen,
        };
        page.Add(screen);
        return page;
    }

    protected override void OnCreated() => ReloadDel = ShowLineUp;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        squadButton.Text = Translation.GetText("zavo-squad");
        trainingButton.Text = Translation.GetText("zavo-training");
        ShowLineUp();
    }

    private async void ShowLineUp()
    {
        foreach (SceneObject card in firstRow.Children.Concat(secondRow.Children).ToArray())
        {
            card.SetParent(null);
            card.Destroy();
        }
        ZavoAccount account = ZavoController.Zavoaccount;
        int showing = ++timesShown;
        // An empty place gets a blank card.
        for (int place = 0; place < OnThePitch && showing == timesShown; place++)
        {
            Player? player = account.GetPlayer(account.Tactics.lineUp[place]);
            SceneObject? card = await AddressablesController.Instance.CreatePlayerOwnedCard(
                player, CardConstants.CardSize.Small, place < InFirstRow ? firstRow : secondRow, () => ShowProfile(player!, -1));
            if (showing != timesShown)
                card?.Destroy();
        }
    }

    private static void OpenTraining() => UIController.Instance.ChangeScreen(Screen.Facilities, backFunc: false);

    private static void OpenSquad() => ZavoController.Instance.Events.Emit(new SquadModalOpts(ShowProfile));

    private static void ShowProfile(Player player, int _) =>
        ZavoController.Instance.Events.Emit(new PlayerProfileModalOpts(player, false));
}
