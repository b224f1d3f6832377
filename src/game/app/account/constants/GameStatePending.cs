namespace Zavo;

/// <summary>Where the server has the user: what the next start leads him through.</summary>
public enum GameStatePending
{
    NewUser, ReturningUser, NewSeasonDraft, PostMatch, LevelUp, TrainingComplete, TutorialComplete, SeasonEnd, MatchEnded,
    MatchInProgress, NewSeasonDraftComplete, MinorSeasonEnd, PostFriendlyMatch, FirstMatchCompleted, TestCutscenes,
}
