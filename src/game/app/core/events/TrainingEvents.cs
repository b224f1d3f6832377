/*
 * Declares the events for training and for exchanging footballers. Listeners are found by exact
 * class, so the two areas stay apart even where their events carry the same values.
 */
namespace Zavo;

public sealed class ExchangeCompleteEvent(Player player) : EventBase
{
    public Player player { get; set; } = player;
}

public sealed class OnPlayerExchangeAutoPick(List<Player> playerSelection) : EventBase
{
    /// <summary>
    /// The caller's own list, not a copy, so it shouldn't be changed while listeners may still use
    /// it.
    /// </summary>
    public List<Player> PlayerSelection { get; set; } = playerSelection;
}

public sealed class OnTrainingCardClick(CardConstants.TrainingCardID id) : EventBase
{
    public CardConstants.TrainingCardID ID { get; set; } = id;
}

public sealed class PlayerExchangePickPlayerEvent(int pickedPlayerID, int slotIndex) : EventBase
{
    public int PickedPlayerID { get; set; } = pickedPlayerID;
    public int SlotIndex { get; set; } = slotIndex;
}

/// <summary>
/// Same values as PlayerExchangePickPlayerEvent, but a class of its own, so a pick for a drill
/// doesn't reach the listeners for exchange picks.
/// </summary>
public sealed class PlayerTrainingDrillPickPlayerEvent(int pickedPlayerID, int slotIndex) : EventBase
{
    public int PickedPlayerID { get; set; } = pickedPlayerID;
    public int SlotIndex { get; set; } = slotIndex;
}

public sealed class PostStartTraining : EventBase;
public sealed class PostUpgradeTraining : EventBase;

public sealed class RemovePlayerFromPlayerExchangeEvent(int playerID) : EventBase
{
    public int PlayerID { get; set; } = playerID;
}

public sealed class SetExchangeViewMode(ChallengeViewMode viewMode) : EventBase
{
    public ChallengeViewMode ViewMode { get; set; } = viewMode;
}

public sealed class TrainingCardEvent(Dictionary<int, int> packContents) : EventBase
{
    public Dictionary<int, int> PackContents { get; set; } = packContents;
}

/// <summary>
/// Says nothing about the slot, unlike TrainingUpdated, which names it.
/// </summary>
public sealed class TrainingRunEvent : EventBase;

public sealed class TrainingUpdated(int slotID) : EventBase
{
    public readonly int slotID = slotID;
}

public sealed class UpdateExchange : EventBase;
