namespace Zavo;

/// <summary>Picks a player for a free place in training; who can't train or trains already is left out.</summary>
public sealed class TrainningSelectionSquadModalOpts : SquadModalOpts
{
    public TrainningSelectionSquadModalOpts(Action<Player, int> cardClickAction, int slotID) : base(cardClickAction)
    {
        this.slotID = slotID;
        remainOpenAfterCardClicked = false;
        ZavoAccount account = ZavoController.Zavoaccount;
        excludedPlayersIDs =
        [
            .. from player in account.Players.Values
               where !player.CanTrainSlot(player.CardType) || account.Training.GetPlayerTrainingSlot(player.PlayerID) != -1
               select player.PlayerID,
        ];
    }
}
