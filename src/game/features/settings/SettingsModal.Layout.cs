namespace Zavo;

public sealed partial class SettingsModal
{
    private readonly Button[] tabButtons;
    private readonly Button copyButton, getHelpButton;
    private readonly OrderedDictionary<SettingsTab, TabbedModalPanel> tabs = new()
    {
        [SettingsTab.General] = new GeneralSettings(),
        [SettingsTab.Data] = new DataSettings(),
        [SettingsTab.NewsFeed] = new NewsfeedModal(),
        [SettingsTab.NotificationsDebug] = new NotificationsDebugSettings(),
    };

    private readonly Text customerID;

    private SettingsModal(out Widget page)
    {
        tabButtons =
            [.. tabs.Keys.Select(tab => new QuonButton($"{tab}", clicked: () => ToggleTab((int)tab)) { Name = $"{tab}" })];
        tabButtons[^1].SetActive(false);
        page = new Widget
        {
            Content =
            [
                new ModalFrame(1_480, 864)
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

    public static Widget Create()
    {
        var modal = new SettingsModal(out Widget page) { ModalID = UIConstants.Modal.Settings };
        page.Add(modal);
        return page;
    }
}
