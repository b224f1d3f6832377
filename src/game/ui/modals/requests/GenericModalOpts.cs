namespace Zavo;

/// <summary>
/// A question or message in the general dialog. Its words, its picture and what its buttons do all stand here; the
/// dialog knows nothing of them.
/// </summary>
public abstract class GenericModalOpts : BaseModalEvent
{
    protected SceneObject contentContainer = null!;
    protected SceneObject imageContainer = null!;

    /// <summary>Title, message, confirm, cancel, cash, second confirm, and the words on the picture, in this order.</summary>
    protected Text[] TextComponents = [];

    protected Image modalImage = null!;

    /// <summary>The place for the price's sign on the button.</summary>
    protected SceneObject imageParent = null!;

    /// <summary>A cancel button stands beside; the confirm button then leaves the closing to the request.</summary>
    public bool cancelButtonEnabled;

    /// <summary>The way to the shop takes the place of confirming.</summary>
    public bool shopButtonEnabled;

    /// <summary>One button with the price on it.</summary>
    public bool isPurchase = true;

    /// <summary>Confirms only once, however often it is pressed.</summary>
    public bool isMultipress = true;

    /// <summary>The price is in cash.</summary>
    public bool freecurrencyPurchase;

    /// <summary>Two ways on: the second button confirms, the first runs <see cref="OnSecondaryAction"/>.</summary>
    public bool confirmSecondButtonEnabled;

    protected GenericModalOpts() => ModalID = UIConstants.Modal.Generic;

    public Action? OnConfirm { get; set; }
    public Action? OnCancel { get; set; }
    public Action? OnShop { get; set; }
    public Action? OnSecondaryAction { get; set; }

    /// <summary>Title and buttons show their words as they are written, not in capitals.</summary>
    public virtual bool KeepsLetters => false;

    public void PopulateModal(Text[] textComponents, SceneObject buttonImage, SceneObject contentContainer)
    {
        TextComponents = textComponents;
        this.contentContainer = contentContainer;
        modalImage = contentContainer.Find<Image>("ImageContainer/Image")!;
        imageContainer = contentContainer.Find("ImageContainer")!;
        imageParent = buttonImage;
        InitModalData();
    }

    /// <summary>Writes the request's words and pictures into the dialog.</summary>
    protected abstract void InitModalData();

    /// <summary>Shows the sign of a currency on the button.</summary>
    protected void AssignImageToButton(AddressableData.AddressableSpriteType type, int ID)
    {
        if (type == AddressableData.AddressableSpriteType.None)
            return;
        SceneObject image = imageParent.Find("Image")!;
        image.Get<AddressablesSpriteLoader>()!.AssignSpriteTypeAndID(type, ID);
        // A pile leaves room around it for its sparkle, which a button does not have.
        ((Widget)image).Scale = ID > 1 ? 1.5f : 1;
        image.SetActive(true);
    }

    protected void CloseModal() => ModalController.Instance.CloseModalOf(this);
}
