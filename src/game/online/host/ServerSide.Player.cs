using VelderSpace;

namespace ME;

public sealed partial class ServerSide
{
    /// <summary>Somebody who has joined. Whoever loses his line and comes back keeps his record.</summary>
    public sealed class Player
    {
        public required string uid { get; init; }

        /// <summary>The name of his club, as his client gives it.</summary>
        public required string clubID { get; init; }

        /// <summary>Came when both sides were taken, so he has no say.</summary>
        public bool spectator { get; init; }

        public TeamID teamID { get; init; } = TeamID.UNDEFINED;

        public int homeAway => (int)teamID;

        public int actorNr { get; init; }

        /// <summary>How often he may still ask for a break.</summary>
        public int numChanges { get; set; }

        public NetworkConnection? conn { get; set; }

        /// <summary>His line is lost, and his place is kept for a while.</summary>
        public bool disconnected { get; set; }

        public bool disconnectedPermanently { get; set; }

        public bool receiveServerLogs { get; set; }

        public List<object?> matchInputs { get; } = [];

        public override string ToString() =>
            $"Player\n\tclubID = {clubID}\n\trandomID = {uid}\n\tspectator = {spectator}\n\thomeAway = {homeAway}\n"
            + $"\tactorNr = {actorNr}\n\tconn = {conn?.connectionId}\n";
    }
}
