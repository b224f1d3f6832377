/*
 * Declares the events about the squad's footballers: wild cards, drafts, upgrades, releases and
 * swaps. Some carry the Player object itself and others only a number, so a listener of the latter
 * has to find the footballer on its own.
 */
namespace Zavo;

public sealed class ApplyWildCardsCall(Player updatedPlayer, int applyAmount) : EventBase
{
    public Player updatedPlayer { get; set; } = updatedPlayer;
    public int ApplyAmount { get; set; } = applyAmount;
}

/// <summary>
/// Keeps a reference to the caller's dictionary, so a change on either side shows on both.
/// </summary>
public sealed class DisplayDraftPlayers(Dictionary<PlayerData, int> selectedDraftPlayers, int pitchIndex) : EventBase
{
    public Dictionary<PlayerData, int> SelectedDraftPlayers { get; set; } = selectedDraftPlayers;
    public int PitchIndex { get; set; } = pitchIndex;
}

public sealed class OnPlayerReleased(Player player) : EventBase
{
    public Player Player { get; set; } = player;
}

public sealed class OnPlayerUpgraded(Player player) : EventBase
{
    public Player Player { get; set; } = player;
}

public sealed class OnWildCardsApplied(Player player) : EventBase
{
    public Player Player { get; set; } = player;
}

public sealed class PlayerAddedToMatchSquad : EventBase;
public sealed class PlayersUpdated : EventBase;

/// <summary>
/// Carries only the flag, not which footballers are meant.
/// </summary>
public sealed class ReleasePlayersCall(bool playerInTactics) : EventBase
{
    public bool PlayerInTactics { get; set; } = playerInTactics;
}

public sealed class SwapPlayerEvent(int swappingPlayerID) : EventBase
{
    public int SwappingPlayerID { get; set; } = swappingPlayerID;
}

public sealed class UpgradePlayerCall(Player updatedPlayer) : EventBase
{
    public Player UpdatedPlayer { get; set; } = updatedPlayer;
}
