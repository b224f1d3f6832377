namespace Zavo;

/// <summary>Names the scorer over his celebration, and a milestone of his season.</summary>
public sealed partial class HighlightInfoDisplay : HudComponent
{
    private const float DelaySeconds = 0.5f, LingerSeconds = 0.05f;
    private const int maxOrdinal = 30;
    private const string ordinalKey = "ordinal-name-", Finished = "FinishedShowing";

    private float lastMatchTime, time = -1;
    private bool shouldHideDisplay;
    private Routine? finishing;

    public static HighlightInfoDisplay? Instance => Scenes.FindFirst<HighlightInfoDisplay>();

    public int PlayerShown { get; private set; } = -1;
    public TeamID TeamShown { get; private set; } = TeamID.UNDEFINED;

    private static SeController Scene => SeController.instance;

    public static bool ShouldDisplayHighlight(MatchEventType type, int playerNum, TeamID team) => type == MatchEventType.Goal;

    public static string GetCompetitionGoalText(int numGoalsInSeason) => numGoalsInSeason switch
    {
        1 => Words("highlight-firstseasongoal"),
        5 or 10 => Filled("highlight-goalsthisseason", numGoalsInSeason),
        _ => "",
    };

    public static string GetGoalsText(int numGoal) => numGoal switch
    {
        3 => Words("hattrick"),
        1 => Words("highlight-firstgoal"),
        _ => Filled("highlight-goalcount", numGoal),
    };

    public static Dictionary<string, string> GetReplacements(int numGoal)
    {
        int goals = numGoal == 0 ? 1 : numGoal;
        return new() { ["goals in match by player"] = GetTranslatedGoalNumber(goals), ["number of goals"] = $"{goals}" };
    }

    public static string GetTranslatedGoalNumber(int goals) => goals > maxOrdinal ? $"{goals}" : Words($"{ordinalKey}{goals}");

    public void PerformHighlightEventCheck()
    {
        cMatch match = Scene.match;
        if (match.playerOnBall == 0 || match.time == lastMatchTime)
            return;
        lastMatchTime = match.time;
        if (match.engineStateVal == engineStates.GOAL && match.engineStateInfo.Get<cPlayerID[]>("players") is [{ } scorer, ..]
            && ShouldDisplayHighlight(MatchEventType.Goal, scorer.playerNum, scorer.team))
            StartRoutine(ShowDetails(scorer.playerNum, scorer.team, Scene.time));
    }

    public IEnumerable<Wait> ShowDetails(int playerNum, TeamID team, float timeToDisplay)
    {
        if (Scene.IsInReplay)
            yield break;
        bool isOwnGoal = Scene.IsOwnGoalShown;
        yield return Wait.Seconds(DelaySeconds);
        (time, PlayerShown, TeamShown) = (timeToDisplay, playerNum, team);
        playerName.Value = MatchEventManager.Instance.IndexToPlayerName(team, playerNum);
        Dress(team, playerNum);
        // Not by the highlight report: only kick-offs have one.
        SetHighlightData(MatchEventType.Goal, playerNum, team);
        if (isOwnGoal)
            SetAdditionalDetails(Words("highlight-owngoal"));
        anim.SetBool(Finished, false);
        anim.Play("Show");
    }

    public void SetHighlightData(MatchEventType type, int playerNum, TeamID team)
    {
        if (type is not (MatchEventType.Goal or MatchEventType.None))
            return;
        eventName.Value = Words("csum-goal");
        // What an opponent scored in earlier matches is not known here.
        if (Hub.userUID != "" && (int)team != Hub.GetUserTeamID())
        {
            HideAdditionalDetails();
            return;
        }
        int today = MatchEventManager.Instance.GetAllEventsOfType(MatchEventType.Goal)
            .Count(goal => goal is ScoreEvent { OwnGoal: false } && goal.Team == team && goal.PlayerOnBall == playerNum);
        SetAdditionalDetails(
            GetCompetitionGoalText(
                GlobalStats.GetStatForPlayerForCurrentSeason(playerNum, team, (int)MatchdayStatType.Goal) + today));
    }

    public void SetAdditionalDetails(string text)
    {
        otherDetails.Value = text;
        otherDetails.Parent!.SetActive(text != "");
    }

    public void HideAdditionalDetails() => SetAdditionalDetails("");

    public void SetHighlightStart() => canvasGroup.Opacity = 1;

    public void SetHighlightFinish()
    {
        (canvasGroup.Opacity, time) = (0, -1);
        HideAdditionalDetails();
    }

    public void OnOpenMenu()
    {
        if (canvasGroup.Opacity == 1)
            (canvasGroup.Opacity, shouldHideDisplay) = (0, true);
    }

    public void OnCloseMenu()
    {
        if (shouldHideDisplay)
            (canvasGroup.Opacity, shouldHideDisplay) = (time < 0 ? 0 : 1, false);
    }

    /// <summary>Late, for the engine holds the shown state only after its step.</summary>
    protected override void OnLateUpdate()
    {
        if (Scene is not { completedFirstUpdate: true, matchQuitting: false })
            return;
        PerformHighlightEventCheck();
        if (time < 0)
            return;
        // The match stands still in the goal's own state while the celebration is staged.
        bool celebrates = !Scene.IsInReplay && Scene.match.engineStateVal is engineStates.GOAL or engineStates.GOAL_CELEBRATION;
        if (!celebrates && anim.Value(Finished) == 0 && finishing?.IsRunning != true)
            finishing = Scene.RunafterTime(LingerSeconds, () => anim.SetBool(Finished, true));
        OverviewParent? overview = OverviewParent.Instance;
        (canvasGroup.Scale, canvasGroup.Opacity) = (overview?.isOpen() == true ? 0 : 1, 1 - (overview?.GetAlpha() ?? 0));
        if (Scene.match.finished == 1)
            Object.SetActive(false);
    }

    private static string Words(string key) => Hub.GetTranslation.Execute(key);

    private static string Filled(string key, int goals) =>
        Hub.TemplateReplace.Execute(new DelegateStructs.StringReplace(Words(key), GetReplacements(goals)));
}
