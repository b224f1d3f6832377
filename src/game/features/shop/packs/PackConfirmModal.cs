namespace Zavo;

/// <summary>Asks in a sentence whether a pack shall be bought.</summary>
public sealed class PackConfirmModal : PackPurchaseModal
{
    private readonly Text question = new("", Look.Body with { Capitals = true })
    {
        Name = "ContentText", MaxLines = 3, Margin = (0, 8, 0, 24),
    };

    public static Widget Create()
    {
        var modal = new PackConfirmModal { ModalID = UIConstants.Modal.PackConfirm };
        return modal.MakePage(880, modal.question);
    }

    protected override void ShowOffer()
    {
        SetModalTitle(Translation.GetText("confirm"));
        question.Value = Translation.GetText("zavo-product-purchase-confirmation")
            .Replace("{Name}", Writing.Quoted(Translation.GetServerText(request.PackProduct.Name)))
            .Replace("{Cost}", buyButton.Text)
            .Replace("{PurchaseType}", Helpers.CurrencyInSentence(request.purchaseType));
    }
}
