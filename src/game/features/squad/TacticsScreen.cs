using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>The eleven who will play, on the way to the match. Changing them is still to come.</summary>
public sealed class TacticsScreen : BaseScreenUI
{
    private const int OnThePitch = 11, InFirstRow = 6;

    private readonly Row firstRow, secondRow;
    private readonly Button squadButton;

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

    protected override void OnEnabled()
    {
        base.OnEnabled();
        squadButton.Text = Translation.GetText("zavo-squad");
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
        foreach ((int place, Player player) in account.GetPlayers(account.Tactics.lineUp.Take(OnThePitch)).Index())
            await AddressablesController.Instance.CreatePlayerOwnedCard(
                player, CardConstants.CardSize.Small, place < InFirstRow ? firstRow : secondRow, () => ShowProfile(player, -1));
    }

    private static void OpenSquad() => ZavoController.Instance.Events.Emit(new SquadModalOpts(ShowProfile));

    private static void ShowProfile(Player player, int _) =>
        ZavoController.Instance.Events.Emit(new PlayerProfileModalOpts(player, false));
}
