/*
 * Builds the widgets of the swap modal: on the left the slot's card with its actions, on the right
 * the players on offer with their position filter and pages. The constructor puts the tree
 * together once and keeps the parts that change in fields; the other half of the class fills them
 * when the modal opens. List, title, pager and shop text are inherited members that are only
 * placed here.
 */
namespace Zavo;

public sealed partial class SwapPlayerModal
{
    private const float CardWidth = 378, CardHeight = 532;

    private readonly DropDownController options = new();
    private ScrollView scroll = null!;
    /// <summary>
    /// These have no value until the constructor has built the tree: EmptyHolder assigns its own
    /// field, and the others are set by As(out ...) as each widget is made. Code that runs earlier
    /// would meet null.
    /// </summary>
    private Widget playerCardContainer = null!, emptySlotContainer = null!, shinyText = null!;
    private Button removeBtn = null!, profileBtn = null!, trainningButton = null!;

    private SwapPlayerModal(out Widget page)
    {
        positionDropdown.Add(options);
        // Must come before the page is built, for Offers puts playerShopPanel among its content.
        // It starts hidden.
        playerShopPanel = ShopPrompt().Hidden();
        page = new Widget
        {
            Content = [new ModalFrame(1720, 1000)
            {
                Content = [new Row { Name = "Content", Grow = 1, Gap = 48, Content = [Slot(), Offers()] }]
            }],
        };
    }

    /// <summary>
    /// The initializer sets ModalID after the constructor has run, so the building code cannot rely
    /// on it.
    /// </summary>
    public static Widget Create() => new SwapPlayerModal(out Widget page) { ModalID = UIConstants.Modal.SwapPlayer }.On(page);

    /// <summary>
    /// The actions read PlayerID when pressed, not when built, so they follow whatever InitModal
    /// stores later. The remove button starts with a blank text because its wording depends on
    /// whether the slot is filled; ShowSlot sets it, and also hides the buttons that need a player.
    /// </summary>
    private Column Slot() => new()
    {
        Name = "PlayerInfoContainer", Width = CardWidth, Gap = 20,
        Content =
        [
            new Widget { Name = "PlayerCardHolder", Height = CardHeight, Content = [EmptyHolder()] }.As(out playerCardContainer),
            new Column
            {
                Name = "ActionButtons", Gap = 12,
                Content =
                [
                    new QuonButton(Translation.GetText("zavo-view-profile"), icon: Icons.Person, clicked: ViewProfile)
                    {
                        Name = "ViewProfile",
                    }.As(out profileBtn),
                    new QuonButton(Translation.GetText("profile-train"), icon: Icons.Bolt,
                        clicked: () => TrainingShortcut.Open(PlayerID))
                    {
                        Name = "TrainingButton",
                    }.As(out trainningButton),
                    new QuonButton(" ", icon: Icons.Minus, clicked: () => Put(TacticsConstants.EmptySlot))
                    {
                        Name = "RemovePlayer"
                    }
                        .As(out removeBtn),
                ],
            },
            new Text(Translation.GetText("qev-shiny-explanation"), Look.Small with { Size = 20 })
            {
                Name = "ShinyText", MaxLines = 4
            }
                .As(out shinyText),
        ],
    };

    /// <summary>
    /// Keeps the panel in a field as it returns it, so that ShowSlot can switch it off when a card
    /// takes its place in the same holder.
    /// </summary>
    private Widget EmptyHolder() => emptySlotContainer = new Panel(Look.Hollow)
    {
        Name = "EmptySlotHolder", Corner = 28, Edge = Look.Line,
        Content =
        [
            Notice.Empty(Translation.GetText("zavo-empty-slot"), Translation.GetText("tactics-choose-player"), icon: Icons.Shirt)
        ],
        Padding = 24,
    };

    private Column Offers() => new()
    {
        Name = "PlayersAvailable", Grow = 1, Gap = 16,
        Content =
        [
            new Row { ContentAnchor = Anchor.MiddleAcross, Content = [listTitle, positionDropdown, pageUI] },
            playerShopPanel,
            new Widget
            {
                Name = "PlayerList", Grow = 1,
                Content =
                [
                    new ScrollView { Name = "Viewport", Padding = (12, 12, 20, 12), Scrolled = playerListContainer }
                        .As(out scroll),
                    noPlayers,
                ],
            },
        ],
    };

    private Panel ShopPrompt() => new(Look.Raised)
    {
        Name = "NoPlayershop", Padding = (24, 12, 12, 12),
        Content =
        [
            new Row
            {
                ContentAnchor = Anchor.MiddleAcross,
                Content =
                [
                    new Icon(Icons.Information, Look.Information),
                    shopText,
                    new QuonButton(Translation.GetText("shop"), ButtonKind.Premium, Icons.Shop, GoShopping)
                    {
                        Name = "ShopButton"
                    },
                ],
            },
        ],
    };
}
