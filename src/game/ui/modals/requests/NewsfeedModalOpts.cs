/*
 * Asks for the news dialog and brings the list of entries, held by reference.
 */
namespace Zavo;

public sealed class NewsfeedModalOpts : BaseModalEvent
{
    public readonly List<NewsfeedData> newsfeedData;

    public NewsfeedModalOpts(List<NewsfeedData> newsfeedData)
    {
        ModalID = UIConstants.Modal.Newsfeed;
        this.newsfeedData = newsfeedData;
    }
}
