/*
 * Requests the newsfeed promo dialog by its ModalID and carries the NewsfeedData given at
 * construction.
 */
namespace Zavo;

public sealed class NewsfeedPromoModalOpts : BaseModalEvent
{
    public readonly NewsfeedData newsfeedData;

    public NewsfeedPromoModalOpts(NewsfeedData newsfeedData)
    {
        ModalID = UIConstants.Modal.NewsfeedPromo;
        this.newsfeedData = newsfeedData;
    }
}
