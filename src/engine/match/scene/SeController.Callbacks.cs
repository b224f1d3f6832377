using ME.MatchdayEvent;

namespace ME;

/// <summary>What the engine reports to the scene.</summary>
public partial class SeController
{
    /// <summary>What the scene does when the engine asks for it; a match without a scene leaves them empty.</summary>
    public Action<bool>? StadiumStandShown, ScoreboardMapShown, ScoreboardShown, CameraOptionsShown;
    public Action? MatchUIShownPostCutscenes;
    public Func<SkipReason, bool>? SkipButtonHidden;

    /// <summary>Registers a new person with the scene.</summary>
    public void AddPersonToDictionary(cPerson person) => PersonDictionary[person.Id.GetIDVal()] = person;

    /// <summary>Called when a newly generated state becomes the shown one: plays its recorded events.</summary>
    public void OnStateShownToUser(cState state)
    {
        if (state.engineStateVal == engineStates.GOAL && GetCurrentPlayerOnBall() is { } scorer)
            MEEventHelpers.AddContextMEEEvent(scorer.Pointer, time, "GOAL");
        if (state.engineStateInfo != null)
            meEventConverter.ConvertESIToEvents(state.engineStateInfo);
    }

    /// <summary>Called once for every state that live time has reached.</summary>
    public void liveUpdate(cState state)
    {
        if (state.engineStateVal == engineStates.GOAL && state.time != lastEventTime)
        {
            lastEventTime = state.time;
            RememberScorer(state);
        }
        ShowSubstitutionIcon(state);
        OnStateShown?.Invoke(state);
    }

    public void AssignPlayerVisuals(cPlayer player)
    {
        OnVisualGenerated?.Invoke(player.Id, player.teamPos, player.team.homeAway, player.m_Pointer);
    }

    public void AssignPlayerVisuals(cMatch match)
    {
        foreach (cTeam team in match.teams)
        {
            foreach (var (_, player) in team.playerCache)
                AssignPlayerVisuals(player);
        }
        AssignOfficial(match.referee, 1);
        AssignOfficial(match.physio, 4);
        AssignOfficial(match.linesmen[0], 2);
        AssignOfficial(match.linesmen[1], 3);
        AssignOfficial(match.medics, 5);
    }

    public void ChangeEnds() => swappedEnds = !swappedEnds;

    /// <summary>Leaves a replay and answers the time to go on from.</summary>
    public float EndReplay()
    {
        currentReplayPhase = eMatchReplayPhase.NONE;
        replayRequested = false;
        return replayResetTime > 0f ? replayResetTime : time;
    }

    public void ShowTransition(Action? done, float delay) => done?.Invoke();

    public void ShowStadiumStand(bool show) => StadiumStandShown?.Invoke(show);

    public void ShowScoreboardMapUI(bool show) => ScoreboardMapShown?.Invoke(show);

    public void ShowScoreboardUI(bool show) => ScoreboardShown?.Invoke(show);

    public void ShowCameraOptionsUI(bool show) => CameraOptionsShown?.Invoke(show);

    public void ShowMatchUIPostCutscenes() => MatchUIShownPostCutscenes?.Invoke();

    public bool ShouldHideSkipButton(SkipReason reason) => SkipButtonHidden?.Invoke(reason) ?? false;

    private void AssignOfficial(cPerson official, int index) =>
        OnVisualGenerated?.Invoke(official.Id, index, TeamID.NONE, official.m_Pointer);

    private void RememberScorer(cState state)
    {
        if (state.engineStateInfo is not { } info)
            return;
        if (info.Get<cPlayerID[]>("players") is [{ } scorer, ..])
        {
            ScoringTeam = scorer.team;
            ScoringPlayerId = scorer.playerNum;
        }
        if (!info.ContainsKey("goalType"))
            info.Set("goalType", 0);
    }

    private void ShowSubstitutionIcon(cState state)
    {
        bool substitution = state.engineStateVal == engineStates.TACTICS_PREPARE
            || (state.engineStateVal == engineStates.HALF_END_DEPART_END && match.halfTimeRun);
        TeamID side = substitution && state.engineStateInfo?.ContainsKey("team") == true
            ? (TeamID)state.engineStateInfo.GetInt("team")
            : TeamID.NONE;
        MatchdayData.Instance.events.Emit(new ShowSubIcon(side == TeamID.HOME, side == TeamID.AWAY));
    }
}
