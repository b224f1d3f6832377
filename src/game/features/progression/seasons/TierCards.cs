using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>What a tier of the season's reward holds: cards, and after them the cards that the user may choose.</summary>
internal sealed class TierCards : Row
{
    private const float CardHeight = 76;

    public TierCards() => (Name, Gap, Height, ContentAnchor) = ("Cards", 14, CardHeight, Anchor.MiddleLeft);

    public static Image Backing(int cardType, bool isPick)
    {
        var backing = new Image
        {
            Name = "Backing", Width = CardHeight * 0.71f, Height = CardHeight, WaitsForPicture = true,
            Content = [new Icon(Icons.Search, Look.OnAccent) { Name = "PickOverlay" }.Hidden(!isPick)],
        };
        UIController.Instance.LoadSmallPlayerCardBacking(backing, (CardConstants.PlayerCardType)cardType);
        return backing;
    }

    public void Show(int tier)
    {
        this.Replace();
        foreach ((int cardType, int total) in StaticData.GetEndOfSeasonPacksMeta(tier))
            AddCard(cardType, total, isPick: false);
        foreach ((int cardType, int total) in StaticData.GetEndOfSeasonPlayerPicks(tier))
            AddCard(cardType, total, isPick: true);
    }

    private void AddCard(int cardType, int total, bool isPick) => AddChild(new Row
    {
        Name = $"Card{Children.Count}", Gap = 6, ContentAnchor = Anchor.MiddleLeft,
        Content = [Backing(cardType, isPick), Centred("Amount", $"x{total}", Look.SmallStrong)],
    });
}
