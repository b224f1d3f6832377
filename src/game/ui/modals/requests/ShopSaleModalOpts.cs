/*
 * Carries the texts, time span and images of a sale to the ShopSale dialog. Though derived from
 * GenericModalOpts, it names its own ModalID, and confirming just closes it.
 */
namespace Zavo;

/// <summary>Announces a sale; its own dialog shows it and counts down.</summary>
public sealed class ShopSaleModalOpts : GenericModalOpts
{
    /// <summary>Text keys.</summary>
    public string header, description;

    public DateTime saleStartTime, saleEndTime;
    public string productImage, backgroundImage;

    public ShopSaleModalOpts(string header, string description, DateTime saleStartTime, DateTime saleEndTime, string productImage,
        string backgroundImage)
    {
        ModalID = UIConstants.Modal.ShopSale;
        (this.header, this.description) = (header, description);
        (this.saleStartTime, this.saleEndTime) = (saleStartTime, saleEndTime);
        (this.productImage, this.backgroundImage) = (productImage, backgroundImage);
        OnConfirm = CloseModal;
    }

    /// <summary>
    /// Left empty, so no generic text slot is filled from here.
    /// </summary>
    protected override void InitModalData() { }
}
