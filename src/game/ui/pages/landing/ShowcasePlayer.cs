/*
 * Shows one footballer as a large button with portrait and name. The constructor lays out the
 * empty parts, and SetPromoPlayer fills them and can be called again with someone else. An owned
 * player also gets his card, rating and position; for any other these are emptied or hidden. Shown
 * and IsOwned keep the last choice for whoever handles the press.
 */
namespace Zavo;

/// <summary>One of the user's best players, large; or another one as long as he has none.</summary>
public sealed class ShowcasePlayer : Button
{
    private readonly Image cardType, playerImage;
    private readonly Text rating, position, name;

    public ShowcasePlayer(Action pressed) : base(kind: ButtonKind.Quiet, clicked: pressed)
    {
        Name = "Player";
        (Padding, Clips, Corner) = (0, true, 28);
        AddChild(new Image { Name = "CardType", KeepsAspect = false }.As(out cardType));
        AddChild(new Widget
        {
            Name = "Portrait", Margin = (24, 96, 24, 120), ContentAnchor = Anchor.BottomCentre,
            Content = [new Image { Name = "PlayerImage", Anchor = Anchor.Fill }.As(out playerImage)],
        });
        AddChild(new Column
        {
            Name = "Figures", Gap = 0, Anchor = Anchor.TopLeft, Margin = (32, 20, 0, 0),
            Content =
            [
                new Text("", Look.BigNumber with { Figures = true }) { Name = "ButtonText" }.As(out rating),
                new Text("", Look.Section) { Name = "Position", Margin = (4, -12, 0, 0) }.As(out position),
            ],
        });
        // Doesn't catch the pointer, so the bar doesn't take presses meant for the button it lies
        // on.
        AddChild(new Panel(Colour.Hex("#0A101CC4"))
        {
            Name = "NameBar", Corner = 0, Height = 120, Anchor = Anchor.BottomEdge, Padding = 24, CatchesPointer = false,
            Content = [new Text("", Look.Section with { Size = 40, Weight = FontWeight.Bold }) { Name = "PlayerName", Align = 0.5f }.As(out name)],
        });
    }

    /// <summary>
    /// Null until SetPromoPlayer has run, so a handler for the press must allow for that.
    /// </summary>
    public PlayerData? Shown { get; private set; }

    /// <summary>Only a user's own player has his card behind him and his rating beside him.</summary>
    public bool IsOwned { get; private set; }

    /// <summary>
    /// Each part is set in both cases, so nothing of an owned player stays behind when the next one
    /// isn't owned.
    /// </summary>
    public void SetPromoPlayer(PlayerData player, bool isOwned)
    {
        (Shown, IsOwned) = (player, isOwned);
        name.Value = $"{player.Forename} {player.GetSurname(false)}";
        // An empty text instead of a hidden one keeps the line in the layout.
        rating.Value = isOwned ? $"{player.AdjustedRating}" : "";
        position.Value = isOwned ? Helpers.GetPlayerPosString((ME.Data.PlayerPosition)player.Position) : "";
        // Hidden for a player who isn't owned, and then no card is loaded; a picture from before
        // stays out of sight.
        cardType.SetActive(isOwned);
        if (isOwned)
            UIController.Instance.LoadPlayerCardBackingImage(cardType, (CardConstants.PlayerCardType)player.CardType);
        // Loaded whether he is owned or not, and always as the action picture.
        PlayerPortrait.Load(player, playerImage, isAction: true);
    }
}
