/*
 * Asks for the popup that shows one news entry, and brings that entry.
 */
namespace Zavo;

public sealed class NewsfeedPopupModalOpts : BaseModalEvent
{
    public readonly NewsfeedData newsfeedData;

    public NewsfeedPopupModalOpts(NewsfeedData newsfeedData)
    {
        ModalID = UIConstants.Modal.NewsFeedPopup;
        this.newsfeedData = newsfeedData;
    }
}
