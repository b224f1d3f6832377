/*
 * Extends the news dialog with a grid of rows, each with a button to a page of the game. Create
 * hands the still empty grid to the base's layout, and InitModal fills it from the item's calls to
 * action after Show has set the texts and the picture.
 */
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>An item of the news with ways to the pages that it speaks of.</summary>
public sealed class NewsfeedPromoModal : NewsFeedPopupModal
{
    /// <summary>
    /// This order is the order of the rows, whatever the order of the item's calls. A call to a
    /// screen that isn't listed here gets no row, and two calls to the same screen give one row.
    /// </summary>
    private static readonly (Screen Screen, string Label)[] sections =
    [
        (Screen.Pack, "zavo-get-more-packs"), (Screen.PlayerExchangeOptions, "zavo-tut-splash-title-playerexchangeoptions"),
        (Screen.Spotlight, "zavo-spotlight"), (Screen.ClubItems, "zavo-shop-clubitems"),
    ];

    private readonly Grid ways = new() { Name = "GoSections", Columns = 2, Gap = 16 };

    public static new Widget Create()
    {
        var modal = new NewsfeedPromoModal { ModalID = UIConstants.Modal.NewsfeedPromo };
        return Create(modal, modal.ways);
    }

    public override void InitModal(BaseModalEvent opts)
    {
        NewsfeedData item = ((NewsfeedPromoModalOpts)opts).newsfeedData;
        // Takes ImageAddress when the large picture's address is null or empty.
        Show(item, string.IsNullOrEmpty(item.ImageLargeAddress) ? item.ImageAddress : item.ImageLargeAddress);
        // It opens by itself, and a late Enter must not lead to another page.
        closeModalBtn!.IsFirstFocus = true;
        foreach ((Screen screen, string label) in sections)
        {
            if (!item.CallToActions.Exists(call => call.ScreenID == (int)screen))
                continue;
            var go = new QuonButton(
                Translation.GetText("qev-go"), ButtonKind.Main, clicked: () => NewsfeedController.GoTo((int)screen))
            {
                Name = $"Go{screen}",
            };
            ways.AddChild(new ListRow(Translation.GetText(label), trail: go));
        }
    }
}
