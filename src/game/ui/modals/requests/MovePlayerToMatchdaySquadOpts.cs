/*
 * Asks whether a player should move into the matchday squad, and announces a yes on the bus.
 */
namespace Zavo;

public sealed class MovePlayerToMatchdaySquadOpts : GenericModalOpts
{
    public Player playerToAdd;

    public MovePlayerToMatchdaySquadOpts(Player playerToAdd)
    {
        this.playerToAdd = playerToAdd;
        // The event is made without the player; playerToAdd serves the question's wording here.
        OnConfirm = static () => ZavoController.Instance.Events.Emit(new PlayerAddedToMatchSquad());
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-move-to-squad");
        TextComponents[1].Value = Translation.GetText("zavo-move-to-squad-confirm")
            .Replace("{Name}", playerToAdd.PlayerData.GetSurname(true));
        TextComponents[2].Value = Translation.GetText("confirm");
    }
}
