/*
 * Puts the cards to be given away before the user and runs the caller's action after confirming.
 * The words are written at once, while ShowCards adds the cards to a scrolling grid one after
 * another.
 */
namespace Zavo;

/// <summary>Shows several cards and asks whether they may go, with all that goes with them.</summary>
public sealed class GiveAwayOpts : GenericModalOpts
{
    private const int MostInARow = 6, RowsSeen = 2;
    private const float Gap = 16;

    private static readonly Vector2 cardSize = PlayerCardFace.SizeOf(CardConstants.CardSize.Small);

    private readonly IReadOnlyList<Player> cards;
    private readonly string title, words, confirm;

    public GiveAwayOpts(IReadOnlyList<Player> cards, string title, string words, string confirm, Action giveAway)
    {
        (this.cards, this.title, this.words, this.confirm) = (cards, title, words, confirm);
        cancelButtonEnabled = true;
        OnCancel = CloseModal;
        // Closes first, so the action may open another dialog without this one in its way.
        OnConfirm = () =>
        {
            CloseModal();
            giveAway();
        };
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = title;
        // TrimEnd takes off the joining space when nothing is lost along with the cards.
        TextComponents[1].Value = $"{words} {LostWithCards.Describe(cards)}".TrimEnd();
        TextComponents[2].Value = confirm;
        ShowCards();
    }

    private async void ShowCards()
    {
        // Rounds up to whole rows: 8 cards give 6 columns and 13 / 6 = 2 rows; 13 cards need 3,
        // but 2 are seen and the rest is scrolled to. Needs at least one card, as columns is the
        // divisor.
        int columns = Math.Min(cards.Count, MostInARow), rows = Math.Min((cards.Count + columns - 1) / columns, RowsSeen);
        var grid = new Grid { Name = "Cards", Columns = columns, CellHeight = cardSize.Y, Gap = Gap };
        imageContainer.AddChild(new ScrollView
        {
            Name = "ScrollView", Padding = (4, 4, 24, 4), Scrolled = grid,
            Width = columns * (cardSize.X + Gap) + 28, Height = rows * (cardSize.Y + Gap),
        });
        // Widens the frame when the grid needs it, but never narrows it; 28 is the 4 and 24 of the
        // padding.
        if (contentContainer.Parent is ModalFrame frame)
            frame.Width = MathF.Max(frame.Width!.Value, columns * (cardSize.X + Gap) + 28 + frame.Padding.Across);
        foreach (Player card in cards)
        {
            // Waiting for each card keeps them in the list's order.
            SceneObject? made = await AddressablesController.Instance.CreatePlayerOwnedCard(
                card, CardConstants.CardSize.Small, grid);
            if (made == null)
                return;
        }
    }
}
