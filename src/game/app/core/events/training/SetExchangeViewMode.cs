namespace Zavo;

public sealed class SetExchangeViewMode(ChallengeViewMode viewMode) : EventBase
{
    public ChallengeViewMode ViewMode { get; set; } = viewMode;
}
