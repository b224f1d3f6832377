/*
 * Declares the events of the tactics page, from bare signals to a clicked card with its place on
 * the page. TacticsChange alone has two constructors, picked by the argument's type.
 */
namespace Zavo;

public sealed class HighlightEmptyPlayerTacticsCard : EventBase;

public sealed class OnCaptainChange(int captainId) : EventBase
{
    public int CaptainId { get; set; } = captainId;
}

public sealed class SaveTactics : EventBase;

public sealed class TacticCardView(TacticsConstants.TacticsCardView view) : EventBase
{
    public readonly TacticsConstants.TacticsCardView View = view;
}

public sealed class TacticLineupChanged : EventBase;

public sealed class TacticPlayerClicked(int position, int playerID, int lineupIndex, Vector2 objectPosition) : EventBase
{
    public readonly int Position = position;
    public readonly int PlayerID = playerID;
    public readonly int LineupIndex = lineupIndex;
    public readonly Vector2 ObjectPosition = objectPosition;
}

public sealed class TacticsChange : EventBase
{
    public readonly byte formationID;
    public readonly byte mentalityID;
    public readonly bool isPlayerSwap;

    /// <summary>
    /// Leaves formationID at 0, which then isn't a chosen formation.
    /// </summary>
    public TacticsChange(bool isPlayerSwap) => this.isPlayerSwap = isPlayerSwap;

    /// <summary>
    /// new TacticsChange((byte)3) sets formationID to 3 and leaves isPlayerSwap false.
    /// </summary>
    public TacticsChange(byte formationID) => this.formationID = formationID;
}
