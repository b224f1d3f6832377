/*
 * Builds a dialog with a picture, a date and a text, and fills it from one news item. Create lays
 * out the widgets; InitModal later takes the item from the options and passes it to Show.
 * NewsfeedPromoModal uses both too, with a widget of its own below the text and its own choice of
 * picture.
 */
namespace Zavo;

/// <summary>One item of the news with its picture.</summary>
public class NewsFeedPopupModal : BaseModalUI
{
    private readonly Image picture = new() { Name = "Image", WaitsForPicture = true, Height = 400, Corner = Look.Corner };
    private readonly Text date = new("", Look.Small) { Name = "Date" };
    private readonly Text contentText = new() { Name = "ContentText", MaxLines = 5 };

    public static Widget Create() => Create(new NewsFeedPopupModal { ModalID = UIConstants.Modal.NewsFeedPopup }, null);

    /// <summary>
    /// The options must be NewsfeedPopupModalOpts, or the cast throws.
    /// </summary>
    public override void InitModal(BaseModalEvent opts)
    {
        NewsfeedData item = ((NewsfeedPopupModalOpts)opts).newsfeedData;
        Show(item, item.ImageLargeAddress);
    }

    protected static Widget Create(NewsFeedPopupModal modal, Widget? below) => modal.On(new Widget
    {
        Content =
        [
            new ModalFrame(1_040)
            {
                Content = [modal.picture, new Column { Gap = 4, Content = [modal.date, modal.contentText] }, below],
            },
        ],
    });

    protected void Show(NewsfeedData item, string? pictureAddress)
    {
        SetModalTitle(NewsfeedController.HeadingOf(item));
        (date.Value, contentText.Value) = (NewsfeedController.DateOf(item), NewsfeedController.BodyOf(item));
        ImageController.Instance.LoadImage(pictureAddress ?? "", picture, ImageType.Generic);
        // An item without an address has its picture hidden, so the text moves into focus alone.
        picture.SetActive(!string.IsNullOrEmpty(pictureAddress));
    }
}
