/*
 * Holds the actions behind the developers' buttons. RunSimMatches is a chain of callbacks: the
 * simulation ends, fresh match data is requested, and only when that has come is the landing
 * screen reloaded and the spinner hidden.
 */
namespace Zavo;

// For those who work on the game.
public sealed partial class SettingsModal
{
    private const int SimulatedMatches = 8, Defeat = -1, PlayersSold = 5;

    public static void RunSimMatches()
    {
        ModalController.Instance.ShowSpinnerModal();
        UIController.Instance.ShowToast($"Simulating x{SimulatedMatches} matches...");
        new MatchdayTester().SimulateMultipleMatches(UserID, SimulatedMatches, Defeat,
            static () =>
            {
                UIController.Instance.ShowToast("Sim complete, reloading data...");
                Request(new GetMatchReadyData(static () =>
                {
                    UIController.Instance.ReloadScreen(UIConstants.Screen.Landing);
                    ModalController.Instance.HideSpinnerModal();
                }));
            },
            MatchdayTester.ShowError);
    }

    public static void ShowDebug() => ModalController.Instance.ShowModal(UIConstants.Modal.Debug);

    public static void SellPlayersTest()
    {
        Player[] owned = [.. Account.Players.Values];
        // The shuffle works on an array copied from the account, whose own collection keeps its
        // order. Take then picks at random, and sells everyone if fewer than five are owned.
        Chance.Shuffle(owned.AsSpan());
        Player[] sold = [.. owned.Take(PlayersSold)];
        Request(new SellPlayers([.. sold.Select(static player => player.PlayerID)], postCallEvent: null));
        foreach (Player player in sold)
            Debug.LogError(player.PlayerData.Surname);
    }
}
