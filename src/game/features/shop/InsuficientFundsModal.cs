namespace Zavo;

/// <summary>Says what is missing for something that the user wanted, and leads to where it can be had.</summary>
public sealed partial class InsuficientFundsModal : BaseModalUI
{
    private bool isCash;

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (InsuficientFundsModalOpts)opts;
        ZavoAccount account = ZavoController.Zavoaccount;
        isCash = request.PurchaseType == ZavoController.PurchaseTypeZavo.FreeCurrency;
        SetModalTitle(Translation.GetText("zavo-insufficient-funds"));
        message.Value = Translation.TemplateReplace(Translation.GetText("funds-missing"), new Dictionary<string, string>
        {
            ["Cost"] = Helpers.FormatNumberString(request.Amount),
            ["Owned"] = Helpers.FormatNumberString(isCash ? account.ZavoCash : account.ZavoCredits),
            ["Currency"] = Translation.GetText(isCash ? "zavo-cash" : "zavo-credits"),
        });
        shopButton.Text = Translation.GetText("zavo-visit-shop").ToUpper();
        coins.SetActive(isCash);
        gems.SetActive(!isCash);
    }

    private void VisitShop()
    {
        ModalController.Instance.CloseAllModal();
        UIController.Instance.ChangeScreen(isCash ? UIConstants.Screen.Cash : UIConstants.Screen.Coins);
    }
}
