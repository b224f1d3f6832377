/*
 * Shows a row of tabs, one for each card type in the list, of which several can be on at once. A
 * click first updates the TabSelection and then emits SquadFilterApplied with the type of the tab.
 */
using static Zavo.CardConstants;

namespace Zavo;

/// <summary>A tab for each ordinary type of card; any number of them can be chosen.</summary>
public sealed class CardTypeFilterTabs : Row
{
    /// <summary>
    /// Also the order of the tabs from first to last.
    /// </summary>
    private static readonly PlayerCardType[] types =
    [
        PlayerCardType.Silver, PlayerCardType.Green, PlayerCardType.Blue, PlayerCardType.Purple, PlayerCardType.Gold,
        PlayerCardType.CaptainCard,
    ];

    private readonly TabSelection selection;

    public CardTypeFilterTabs()
    {
        (Name, Gap) = ("CardTypeFilters", 12);
        foreach (PlayerCardType type in types)
            AddChild(MakeTab(type));
        // Assigned after the tabs are made, which works because their click handlers read the
        // field only when clicked.
        selection = Add(new TabSelection { canClickOnMultipleTabs = true, setClicksInScript = true });
    }

    public void ClearAllTabs() => selection.ClearAllTabs();

    private Button MakeTab(PlayerCardType type)
    {
        var icon = new Image { WaitsForPicture = true, Name = "Icon", Width = 34, Height = 48, Anchor = Anchor.Centre };
        var tab = new Button { Name = $"{type}", Content = [icon] }.Square();
        tab.Opened = () => UIController.Instance.LoadSmallPlayerCardBacking(icon, type);
        tab.Clicked = () =>
        {
            selection.OnTabClick(tab);
            // Sent on every click, whether it turns the tab on or off, and carries only the type.
            ZavoController.Instance.Events.Emit(new SquadFilterApplied(type));
        };
        tab.Add(new ObjectClipPlayer(
            new ObjectClip(TabSelection.SelectClip, Look.Calm).Change(0.7f, 1, scale => icon.Scale = scale),
            new ObjectClip(TabSelection.UnselectClip, Look.Calm).Change(1.2f, 1, scale => icon.Scale = scale)));
        // The enum name is part of the translation key, as in "zavo-Gold-players", so renaming a
        // type changes the key too.
        tab.Add(new SignHint(type == PlayerCardType.CaptainCard ? $"qev-card-{type}" : $"zavo-{type}-players"));
        return tab;
    }
}
