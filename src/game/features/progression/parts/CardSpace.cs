/*
 * Gives a player card the room it takes at a wanted height: the card is laid out at its own size
 * inside Holder, and Holder's scale alone makes it fit.
 */
namespace Zavo;

/// <summary>Room for one player card, which shrinks or grows to a height.</summary>
internal sealed class CardSpace : Widget
{
    private readonly CardConstants.CardSize size;

    public CardSpace(float height, CardConstants.CardSize size = CardConstants.CardSize.Small)
    {
        Vector2 own = PlayerCardFace.SizeOf(size);
        this.size = size;
        (Name, Width, Height, Anchor) = ("CardSpace", own.X * height / own.Y, height, Anchor.Centre);
        // A card of 200 by 400 in a height of 300 gets the scale 0.75 and a room 150 wide.
        AddChild(Holder = new Widget
        {
            Name = "Holder", Width = own.X, Height = own.Y, Scale = height / own.Y, Anchor = Anchor.Centre, Interactable = false,
        });
    }

    public Widget Holder { get; }

    public Task<SceneObject?> Show(PlayerData? player) =>
        AddressablesController.Instance.CreatePlayerCard(player, size, Holder, overrideQuality: true);
}
