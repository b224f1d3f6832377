namespace ME;

public sealed record GoalCutsceneData(CameraBrain CameraBrain, int ScorerID, int AssisterID, bool HomeTeamScored)
    : CutsceneData(CameraBrain);
