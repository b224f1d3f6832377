namespace Zavo;

public sealed class MatchdayCardEvent(bool wasHome, int playerGettingCard, float time, bool redCard) : MatchdayUIEventBase
{
    public readonly bool WasHome = wasHome;
    public readonly int PlayerGettingCard = playerGettingCard;
    public readonly float Time = time;
    public readonly bool RedCard = redCard;
}
