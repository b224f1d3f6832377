namespace ME;

public enum eCutScene
{
    None, BehindGoal, TeamMatchDetails, GameEntrance, PrematchLineup, Postmatch, GoalCelebration, PostMatchWin, PostMatchDraw,
    TrophyCelebration, PenaltyShootout, PenaltyShootout2, Subs, HalfTime,
    RefereeWarning, RefereeYellowCard, RefereeRedCard, BadFoul, Goal,
}
