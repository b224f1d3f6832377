/*
 * Asks the user to confirm putting one player in another's place, and shows both cards, or just
 * the newcomer's when the place is free. InitModalData writes the texts and starts ShowCards,
 * which loads the cards one after the other through ShowCard. Confirming emits a SwapPlayerEvent
 * with the incoming player's ID.
 */
namespace Zavo;

public sealed class SwapPlayerOpts : GenericModalOpts
{
    /// <summary>Who holds the place now; -1 for nobody.</summary>
    public int PlayerID;

    public int SwappingPlayerID, lineUpIndex;

    public SwapPlayerOpts(int playerID, int swappingPlayerID, int lineUpIndex)
    {
        (PlayerID, SwappingPlayerID, this.lineUpIndex) = (playerID, swappingPlayerID, lineUpIndex);
        isPurchase = false;
        // The field is read on confirming, not now, so a later change to SwappingPlayerID counts.
        OnConfirm = () => ZavoController.Instance.Events.Emit(new SwapPlayerEvent(SwappingPlayerID));
    }

    public override bool KeepsLetters => true;

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-confirm-swap");
        TextComponents[1].SetActive(false);
        TextComponents[2].Value = Translation.GetText("confirm");
        ShowCards();
    }

    private async void ShowCards()
    {
        // Two large cards with the arrows between them.
        if (contentContainer.Parent is ModalFrame frame)
            frame.Width = 1000;
        if (PlayerID == -1)
        {
            imageContainer.Find("TacticsCard")?.SetActive(false);
            imageContainer.Find("Image")?.SetActive(false);
        }
        else
        {
            // Without the leaving card the rest is given up, and the arrows stay as they were.
            if (await ShowCard(PlayerID) is not { } leaving)
                return;
            // First child here and last child for the coming card, which keeps the arrows between
            // them.
            leaving.SiblingIndex = 0;
            contentContainer.Find("ImageContainer/LoopedArrows")?.SetActive(true);
            (modalImage.Width, modalImage.Height) = (150, 150);
            modalImage.SetActive(false);
        }
        if (await ShowCard(SwappingPlayerID) is { } coming)
            coming.SiblingIndex = imageContainer.Children.Count - 1;
    }

    private async Task<SceneObject?> ShowCard(int playerID)
    {
        Player? player = ZavoController.Zavoaccount.GetPlayer(playerID);
        if (player == null || !imageContainer.IsAlive)
            return null;
        SceneObject? card = await AddressablesController.Instance.CreatePlayerOwnedCard(
            player, CardConstants.CardSize.Large, imageContainer, null);
        // The card may be gone by the time the load returns, hence a check after the await too.
        return card.Exists() ? card : null;
    }
}
