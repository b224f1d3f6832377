/*
 * Loads a picture into the Image that this component is attached to, chosen by kind and number.
 * Loading starts when the object is enabled, or at once through AssignSpriteTypeAndID; both end in
 * LoadSprite, which sends large player cards to UIController and other kinds to
 * AddressablesController.
 */
using AddressableSpriteType = Zavo.AddressableData.AddressableSpriteType;

namespace Zavo;

/// <summary>Fills the image it stands on with the picture of a kind and number.</summary>
public sealed class AddressablesSpriteLoader : Component
{
    private bool loadTriggered;

    public AddressableSpriteType addressableSpritetype { get; set; } = AddressableSpriteType.None;
    public int ID { get; set; }

    /// <summary>For the kind <c>LargePlayerCard</c>.</summary>
    public CardConstants.PlayerCardType playerCardType { get; init; }

    /// <summary>Waits until it is told what to show.</summary>
    public bool autoAdded { get; init; }

    public string addressableKey { get; private set; } = "";

    public event Action<string>? Destroyed;

    public void AssignSpriteTypeAndID(AddressableSpriteType type, int ID)
    {
        // Lets the next enabling load once more, unless autoAdded holds it back.
        loadTriggered = false;
        addressableSpritetype = type;
        this.ID = ID;
        LoadSprite();
    }

    public void SetAddressableKey(string key) => addressableKey = key;

    public void LoadSprite()
    {
        if (Object is not Image image)
            return;
        // The kind None hides the parent, and with it the image; a real kind brings it back.
        image.Parent?.SetActive(addressableSpritetype != AddressableSpriteType.None);
        // The load by type isn't awaited, so the picture may arrive after this method has
        // returned.
        if (addressableSpritetype == AddressableSpriteType.LargePlayerCard)
            UIController.Instance.LoadPlayerCardBackingImage(image, playerCardType);
        else if (addressableSpritetype != AddressableSpriteType.None)
            _ = AddressablesController.Instance.LoadAddressableByType(addressableSpritetype, ID, image);
    }

    protected override void OnEnabled()
    {
        if (autoAdded || loadTriggered)
            return;
        loadTriggered = true;
        LoadSprite();
    }

    protected override void OnDestroyed() => Destroyed?.Invoke(addressableKey);
}
