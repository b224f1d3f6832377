/*
 * Confirms the sale of one card in a generic dialog. InitModalData fills in the player's name, the
 * expected value and the card itself; on confirm, OnConfirmCheck sends a SellPlayers call with
 * that one PlayerID.
 */
namespace Zavo;

/// <summary>Asks before a card is sold. The server pays; the amount shown is what it will most likely be.</summary>
public sealed class ReleasePlayerOpts : GenericModalOpts
{
    public Player playerToRelease;
    public bool playerStartingXI;

    public ReleasePlayerOpts(Player playerToRelease, bool playerStartingXI)
    {
        this.playerToRelease = playerToRelease;
        this.playerStartingXI = playerStartingXI;
        OnConfirm = OnConfirmCheck;
    }

    public override bool KeepsLetters => true;

    public void OnConfirmCheck() => ZavoController.Instance.ServerCallController.RequestServerCall(
        new SellPlayers([playerToRelease.PlayerID], new ReleasePlayersCall(playerStartingXI)));

    protected override void InitModalData()
    {
        // Formatted once, so that the message and the button show the same amount.
        string value = Helpers.FormatNumberString(Helpers.GetPlayerClubValuePerRatingPointCost(playerToRelease.CardType));
        TextComponents[0].Value = Translation.GetText("zavo-release-player");
        TextComponents[1].Value = Translation.TemplateReplace(
            Translation.GetText("zavo-release-player-confirm"),
            new Dictionary<string, string> { ["Name"] = playerToRelease.PlayerData.GetSurname(true), ["Value"] = value });
        // Adds what LostWithCards says of this card; TrimEnd drops the joining space when that is
        // empty.
        TextComponents[1].Value = $"{TextComponents[1].Value} {LostWithCards.Describe([playerToRelease])}".TrimEnd();
        TextComponents[2].Value = $"+{value}";
        AssignImageToButton(AddressableData.AddressableSpriteType.CashHQ, 2);
        // The task is discarded, so nothing here waits for the card to load.
        _ = AddressablesController.Instance.CreatePlayerOwnedCard(playerToRelease, CardConstants.CardSize.Large,
            imageContainer, null);
    }
}
