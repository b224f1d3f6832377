using Modal = Zavo.UIConstants.Modal;

namespace Zavo;

public sealed partial class TopBar
{
    public const float Height = 128;

    private readonly Widget editClubPanel, topRightButtons;
    private readonly Text screenName, clubName;
    private readonly Image clubBadge;
    private readonly Button backButton, betaButton;

    private TopBar(out Widget bar) => bar = new Row
    {
        Name = UIConstants.TopBar, Height = Height, Anchor = Anchor.TopEdge, Gap = 16, Padding = (Look.PageMargin, 24),
        ContentAnchor = Anchor.MiddleLeft,
        Content =
        [
            new QuonButton(icon: Icons.Back, clicked: () => UIController.Instance.BackButtonPressed(UIController.CurrentScreen))
            {
                Name = "BackButton", IsAside = true,
            }.Square().As(out backButton),
            new QuonButton(kind: ButtonKind.Quiet, clicked: () => Raise(new EditClubModalOpts(EditClubModal.Tabs.Profile)))
            {
                Name = "EditClub", Grow = 1, Padding = (8, 0),
                Content =
                [
                    new Row
                    {
                        Gap = 20, ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            new Image { WaitsForPicture = true, Name = "ClubBadge", Width = 72, Height = 80 }.As(out clubBadge),
                            new Text("", Look.Section) { Name = "ClubName" }.As(out clubName),
                            new Text("", Look.Section with { Capitals = true }) { Name = "ScreenName" }.As(out screenName),
                        ],
                    },
                ],
            }.As(out editClubPanel),
            CurrencyBar.Create(out betaButton),
            new Row
            {
                Name = "TopRightButtonContainer", Gap = 16,
                Content =
                [
                    RoundButton(
                        "DailyLoginReward", "zavo-daily-login", Icons.Gift, () => ModalController.Instance.ShowModal(Modal.DailyLogin),
                        NotificationBlob.Create(ZavoConstants.NotificationBlobType.DailyLogin)),
                    RoundButton("Friends", "qev-friend-group-title", Icons.People, ShowFriends),
                ],
            }.As(out topRightButtons),
            RoundButton(
                "SettingsButton", "settings", Icons.Settings, () => ModalController.Instance.ShowModal(Modal.Settings)),
        ],
    };

    public static Widget Create() => new TopBar(out Widget bar).On(bar);

    private static Button RoundButton(string name, string key, Shape icon, Action clicked, Widget? mark = null)
    {
        var button = new QuonButton(icon: icon, clicked: clicked) { Name = name, Content = [mark] }.Square();
        button.Add(new SignHint(key, isAtRight: true));
        return button;
    }

    private static void Raise(EventBase raised) => ZavoController.Instance.Events.Emit(raised);
}
