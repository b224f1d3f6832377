/*
 * Declares the events around a match, which travel on two separate buses. Those derived from
 * EventBase go through EventManager, those from MatchdayEventBase through the match day's own, so
 * a listener must register on the matching one.
 */
namespace Zavo;

/// <summary>Travels on the match day's own bus.</summary>
public sealed class OpponentFoundEvent(TeamData opponentTeamData) : MatchdayEventBase
{
    public TeamData OpponentTeamData { get; } = opponentTeamData;
}

public sealed class PostMatchAnimationsEvent : EventBase;

public sealed class PostMatchDataEvent(PostMatchData postMatchData) : EventBase
{
    public readonly PostMatchData PostMatchData = postMatchData;
}

/// <summary>Travels on the match day's own bus.</summary>
public sealed class PostMatchRewardEvent : MatchdayEventBase;

/// <summary>
/// Not to be confused with PostMatchRewardEvent, which carries nothing and uses the other bus.
/// </summary>
public sealed class PostMatchRewardsEvent(ResultData resultRewards, AfterMatchBattlePassData battlePassRewards) : EventBase
{
    public readonly ResultData ResultRewards = resultRewards;
    public readonly AfterMatchBattlePassData BattlePassRewards = battlePassRewards;
}
