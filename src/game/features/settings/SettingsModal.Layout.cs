/*
 * Builds the page of the settings: a side panel with a button for each tab, and beside it all the
 * panels, of which ToggleTab shows one at a time. The tabs are created by a field initializer, so
 * they exist when the constructor derives the buttons from them. Texts that need translating are
 * filled in later by TranslateModal.
 */
namespace Zavo;

public sealed partial class SettingsModal
{
    private readonly Button[] tabButtons;
    /// <summary>
    /// As(out ...) fills these from within the widget tree. They are readonly, so the tree has to
    /// be built in the constructor itself.
    /// </summary>
    private readonly Button copyButton, getHelpButton;
    /// <summary>
    /// The entries must stand in the order of SettingsTab, because the buttons made from them are
    /// indexed by the enum's number: NewsFeed is 3 and the fourth entry.
    /// </summary>
    private readonly OrderedDictionary<SettingsTab, TabbedModalPanel> tabs = new()
    {
        [SettingsTab.General] = new GeneralSettings(),
        [SettingsTab.Data] = new DataSettings(),
        [SettingsTab.Dev] = new DevSettings(),
        [SettingsTab.NewsFeed] = new NewsfeedModal(),
        [SettingsTab.NotificationsDebug] = new NotificationsDebugSettings(),
    };

    private readonly Text customerID;

    private SettingsModal(out Widget page)
    {
        // The enum's name is only a first label for General, Data and NewsFeed, which
        // TranslateModal renames. Dev keeps it.
        tabButtons =
            [.. tabs.Keys.Select(tab => new QuonButton($"{tab}", clicked: () => ToggleTab((int)tab)) { Name = $"{tab}" })];
        // The last button belongs to NotificationsDebug and stays hidden for everyone; developers
        // reach that tab by "Reminders" in DeveloperControls. A tab added after it would be hidden
        // in its place.
        tabButtons[^1].SetActive(false);
        // Only the button is hidden from other users. The panel is still created, and set up with
        // the rest in OnCreated.
        tabButtons[(int)SettingsTab.Dev].SetActive(IsDeveloper);
        Button news = tabButtons[(int)SettingsTab.NewsFeed];
        news.AddChild(NotificationBlob.Create(ZavoConstants.NotificationBlobType.NewsFeed, news.Padding));
        page = new Widget
        {
            Content =
            [
                new ModalFrame(1_480, 864, true, DeveloperControls())
                {
                    Content =
                    [
                        new Row
                        {
                            Name = "Content", Gap = 48, Grow = 1,
                            Content =
                            [
                                new Column
                                {
                                    Name = "SidePanel", Width = 336, Gap = 16,
                                    Content =
                                    [
                                        .. tabButtons,
                                        new Widget { Name = "Space", Grow = 1 },
                                        new Text("", Look.Small with { Size = 20 })
                                        {
                                            Name = "CustomerID", MaxLines = 2, Width = 224, Align = 0.5f,
                                            Anchor = Anchor.TopCentre,
                                        }.As(out customerID),
                                        new QuonButton(" ", clicked: CopyToClipboard) { Name = "CopyUID" }.As(out copyButton),
                                        new QuonButton(" ", icon: Icons.Chat, clicked: GetHelp)
                                        {
                                            Name = "GetHelp",
                                        }.As(out getHelpButton),
                                    ],
                                },
                                new Widget { Name = "Contents", Grow = 1, Content = [.. tabs.Values] },
                            ],
                        },
                    ],
                },
            ],
        };
    }

    /// <summary>What has no row in the developers' tab.</summary>
    private Row DeveloperControls()
    {
        // The row is built for every user and hidden from those who aren't developers.
        return new Row
        {
            Name = "DeveloperControls", Gap = 8, Margin = (0, 0, 24, 0),
            Content =
            [
                Small("Reminders", () => ToggleTab((int)SettingsTab.NotificationsDebug)), Small("Debug", ShowDebug),
                Small("Play 8", RunSimMatches), Small("Sell 5", SellPlayersTest),
            ],
        }.Hidden(!IsDeveloper);

        static Button Small(string text, Action pressed) =>
            new(text, clicked: pressed) { Name = text, MinHeight = 52, Padding = (20, 4), Style = Look.SmallStrong };
    }

    /// <summary>
    /// The constructor runs first and sets page, which is why On can use it in the same expression.
    /// </summary>
    public static Widget Create() => new SettingsModal(out Widget page) { ModalID = UIConstants.Modal.Settings }.On(page);
}
