using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>The kits, badges or nameplates that a club may choose from, and the chosen one.</summary>
public abstract class UserCosmetic
{
    private readonly CosmeticView view;
    private readonly Dictionary<int, Button> buttons = [];

    /// <param name="worn">It begins with that.</param>
    protected UserCosmetic(CosmeticType kind, string nameKey, List<int> owned, int worn)
    {
        (cosmeticType, Name, UnlockedIDs) = (kind, Translation.GetText(nameKey), [.. owned]);
        ItemID = AppliedID = worn;
        view = new CosmeticView(kind, worn);
    }

    public CosmeticType cosmeticType { get; }
    public string Name { get; private set; }
    public List<int> UnlockedIDs { get; }

    /// <summary>The one that is marked in the list.</summary>
    public int ItemID { get; private set; }

    /// <summary>The one that was confirmed, and that <see cref="View"/> shows.</summary>
    public int AppliedID { get; private set; }

    public Widget View => view;

    private static EventManager Events => ZavoController.Instance.Events;

    public void SetName(string text) => Name = text;

    /// <summary>What the club wears; 0 for what is no part of its dress.</summary>
    public static int GetItemIDForCosmetic(CosmeticType kind, Club club) => kind switch
    {
        CosmeticType.Kit => club.Kit.HomeID,
        CosmeticType.Badge => club.BadgeID,
        CosmeticType.Nameplate => club.BannerID,
        _ => 0,
    };

    /// <summary>One button for each, the newest first.</summary>
    public void InitSelectionList(Widget container, Button confirm)
    {
        DisableCosmetic();
        Events.AddListener<CosmeticDeselect>(HighlightSelectedButton);
        Events.AddListener<NewSelectionCosmetic>(HighlightOWNSelectedButton);
        foreach (int id in Enumerable.Reverse(UnlockedIDs))
        {
            buttons[id] = container.AddChild(new Button(clicked: () =>
            {
                Mark(id);
                InterfaceHost.GoOnAt(confirm);
            })
            {
                Name = $"{cosmeticType}{id}", Padding = 20, IsFirstFocus = id == ItemID,
                Content = [new CosmeticView(cosmeticType, id)],
            });
            buttons[id].Add(new SelectableButtonsToggle { ItemID = id });
        }
        Mark(ItemID);
    }

    public virtual void InitSelectionOnclick(int itemID)
    {
        ItemID = AppliedID = itemID;
        view.Show(itemID);
    }

    /// <summary>
    /// What was marked and not confirmed is forgotten; else the club would be saved in something it was not shown in.
    /// </summary>
    public void DisableCosmetic()
    {
        Events.RemoveListener<CosmeticDeselect>(HighlightSelectedButton);
        Events.RemoveListener<NewSelectionCosmetic>(HighlightOWNSelectedButton);
        buttons.Clear();
        ItemID = AppliedID;
    }

    /// <summary>The chosen one stays marked when the focus goes elsewhere.</summary>
    private void HighlightSelectedButton(CosmeticDeselect _) => Mark(ItemID);

    private void HighlightOWNSelectedButton(NewSelectionCosmetic chosen) => Mark(chosen.ItemID);

    protected virtual void SaveID(int itemID) => ItemID = itemID;

    private void Mark(int itemID)
    {
        SaveID(itemID);
        foreach ((int id, Button button) in buttons)
            button.IsChosen = id == itemID;
    }
}
