using ME.MatchdayEvent;
using static ME.engineStates;

namespace ME;

/// <summary>What the engine reports to the scene.</summary>
public partial class SeController
{
    public void AddPersonToDictionary(cPerson toAdd) => PersonDictionary.Add(toAdd.Id.GetIDVal(), toAdd);

    /// <summary>Called when a newly generated state becomes the shown one.</summary>
    public void OnStateShownToUser(cState state)
    {
        if (state.engineStateVal == GOAL && GetCurrentPlayerOnBall() is { } scorer)
            MEEventHelpers.AddContextMEEEvent(scorer.Pointer, time, "GOAL");
        meEventConverter.ConvertESIToEvents(state.engineStateInfo);
    }

    /// <summary>Called once for every state that live time has reached.</summary>
    public void liveUpdate(cState state)
    {
        if (quon == null)
            return;
        if (state.engineStateVal is GOAL or YELLOW_CARD or SECOND_YELLOW_CARD or RED_CARD && state.time != lastEventTime)
        {
            lastEventTime = state.time;
            if (state.engineStateVal == GOAL)
                RememberScorer(state.engineStateInfo);
        }
        ShowSubstitutionIcon(state);
        OnStateShown?.Invoke(state);
    }

    public void AssignPlayerVisuals(cPlayer player) =>
        OnVisualGenerated?.Invoke(player.Id, player.teamPos, player.team.homeAway, player.m_Pointer);

    public void AssignPlayerVisuals(cMatch match)
    {
        foreach (cPlayer player in Squads)
            AssignPlayerVisuals(player);
        AssignOfficial(match.referee, 1);
        AssignOfficial(match.physio, 4);
        AssignOfficial(match.linesmen[0], 2);
        AssignOfficial(match.linesmen[1], 3);
        AssignOfficial(match.medics, 5);
    }

    /// <summary>Called when the sides get ready for a kick-off; nothing has to be done for it.</summary>
    public void InitIdleState() { }

    public void ChangeEnds() => swappedEnds = !swappedEnds;

    private void AssignOfficial(cPerson official, int index) =>
        OnVisualGenerated?.Invoke(official.Id, index, TeamID.UNDEFINED, official.m_Pointer);

    private void RememberScorer(ESI info)
    {
        if (info.Get<cPlayerID[]>("players") is [{ } scorer, ..])
            (ScoringTeam, ScoringPlayerId) = (scorer.team, scorer.playerNum);
        if (!info.ContainsKey("goalType"))
            info.Set("goalType", 0);
    }

    private void ShowSubstitutionIcon(cState state)
    {
        bool substitution = state.engineStateVal == TACTICS_PREPARE
            || state.engineStateVal == HALF_END_DEPART_END && match.halfTimeRun;
        TeamID side = substitution && state.engineStateInfo.ContainsKey("team")
            ? (TeamID)state.engineStateInfo.GetInt("team")
            : TeamID.UNDEFINED;
        Hub.events.Emit(new ShowSubIcon(side == TeamID.HOME, side == TeamID.AWAY));
    }
}
