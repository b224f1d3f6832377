namespace Zavo;

public sealed class TacticPlayerClicked(int position, int playerID, int lineupIndex, Vector2 objectPosition) : EventBase
{
    public readonly int Position = position;
    public readonly int PlayerID = playerID;
    public readonly int LineupIndex = lineupIndex;
    public readonly Vector2 ObjectPosition = objectPosition;
}
