/*
 * Declares the bare signals about divisions, objectives, leaderboards and the season pass; with no
 * data inside, listeners fetch the state themselves.
 */
namespace Zavo;

public sealed class DivisionClaimReward : EventBase;
public sealed class HideObjectiveToast : EventBase;
public sealed class LeaderBoardsUpdatedEvent : EventBase;
public sealed class UpdateDivisionInfo : EventBase;
public sealed class UpdateDivisionSlider : EventBase;
public sealed class UpdateObjectives : EventBase;
public sealed class UpdateSeasonPass : EventBase;
