namespace Zavo;

/// <summary>The one dialog for all questions and messages. Words, picture and actions come with the request.</summary>
public sealed partial class GenericModal : BaseModalUI
{
    private const float PictureHeight = 160;

    public override void InitModal(BaseModalEvent opts)
    {
        if (opts is GenericModalOpts request)
            InitModal(request);
    }

    public void InitModal(GenericModalOpts genericModal)
    {
        SceneObject buttonImage = genericModal.freecurrencyPurchase ? cashIcon : confirmIcon;
        genericModal.PopulateModal(
            [modalTitle, message, proceedBtn.Label, cancelBtn.Label, cashButton.Label, confirmButton.Label, infoText],
            buttonImage,
            contentContainer);
        // The request writes into the labels; a button shows its own only once it was told the words.
        foreach (Button button in (Button[])[proceedBtn, cancelBtn, cashButton, confirmButton])
            (button.Text, button.KeepsLetters) = (button.Label.Value, genericModal.KeepsLetters);
        if (genericModal.KeepsLetters)
            SetModalName(modalTitle.Value);
        WireButtons(genericModal);
        ShowButtons(genericModal);
    }

    /// <summary>The guard lets a pressed button confirm once; the dialog is gone by then or about to go.</summary>
    public void OnConfirmWithNoMultipress(Button button, GenericModalOpts modalOpts)
    {
        button.Interactable = false;
        modalOpts.OnConfirm?.Invoke();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        proceedBtn.Text = confirmButton.Text = Translation.GetText("confirm");
        cancelBtn.Text = Translation.GetText("zavo-cancel");
    }

    /// <summary>
    /// A picture takes room only once there is one, and keeps a size that its request gave it. The words follow it.
    /// </summary>
    protected override void OnUpdate()
    {
        picture.Height = picture.Picture == null ? 0 : MathF.Max(picture.Height ?? 0, PictureHeight);
        // An empty place would push the cards beside it off the middle.
        picture.IgnoresLayout = picture.Picture == null;
        message.Align = ((Widget)picture.Parent!).Size.Y > 0 ? 0.5f : 0;
    }

    private void WireButtons(GenericModalOpts request)
    {
        foreach (Button button in (Button[])[proceedBtn, confirmButton, cashButton])
            button.Clicked = () => CloseAndConfirm(button, request);
        if (request.cancelButtonEnabled)
            proceedBtn.Clicked = () => request.OnConfirm?.Invoke();
        if (request.confirmSecondButtonEnabled)
            (proceedBtn.Kind, proceedBtn.Clicked) = (ButtonKind.Plain, () => CloseAnd(request.OnSecondaryAction));
        cancelBtn.Clicked = () => request.OnCancel?.Invoke();
        shopButton.Clicked = () =>
        {
            request.OnShop?.Invoke();
            CloseModalSafely();
        };
    }

    private void ShowButtons(GenericModalOpts request)
    {
        bool isCashPrice = request.isPurchase && request.freecurrencyPurchase;
        cancelBtn.SetActive(request.cancelButtonEnabled);
        shopButton.SetActive(request.shopButtonEnabled);
        cashButton.SetActive(isCashPrice);
        proceedBtn.SetActive(request.isPurchase && !isCashPrice || request.confirmSecondButtonEnabled);
        confirmButton.SetActive(!request.isPurchase && !request.shopButtonEnabled || request.confirmSecondButtonEnabled);
    }

    private void CloseAndConfirm(Button button, GenericModalOpts request)
    {
        CloseModalSafely();
        if (request.isMultipress)
            OnConfirmWithNoMultipress(button, request);
        else
            request.OnConfirm?.Invoke();
    }

    private void CloseAnd(Action? action)
    {
        CloseModalSafely();
        action?.Invoke();
    }
}
