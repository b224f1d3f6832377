using ME.MatchdayEvent;

namespace ME;

/// <summary>What the interface hears of a shown state.</summary>
internal sealed class StateNews(cMatch match, cState state) : ShownState(match, state)
{
    private readonly MatchdayData hub = MatchdayData.instance;
    private readonly float second = state.time * cTimescale.TIMER_SCALE;

    public void Tell()
    {
        if (Code == engineStates.GOAL)
            TellGoal();
        else if (State.EndsShot)
        {
            // The ball may be with the other side's keeper by now.
            bool blocked = Info.GetBool("shotBlocked");
            hub.ShotTakenUIHandler.Execute(new DelegateStructs.ShotEvent(State.prevTeamInPlay, State.prevStatePlayerOnBall,
                second, Info.GetBool("shotOnTarget") && !blocked, blocked, State.nextEngineStateVal == engineStates.GOAL));
        }
        switch (Code)
        {
            case engineStates.YELLOW_CARD or engineStates.SECOND_YELLOW_CARD or engineStates.RED_CARD:
                TellCard();
                break;
            case engineStates.CORNER:
                hub.CornerGivenUIHandler.Execute(new DelegateStructs.CornerEvent(Attackers, State.playerOnBall, second));
                break;
            case engineStates.TACTICS_END or engineStates.SUB_END:
                hub.uiEvents.Emit(new TacticsImplemented());
                break;
        }
        // A ball that nobody has would count for the visitors, and after the final whistle nobody plays for it.
        if (IsSide(State.teamInPlay)
            && Code is not (engineStates.SECOND_HALF_END or engineStates.MATCH_END or engineStates.MATCH_END_DEPART))
            hub.PossessionBarUIHandler.Execute(new DelegateStructs.PossessionEvent(State.teamInPlay, State.playerOnBall,
                (State.nextStateTime - State.time) * cTimescale.TIMER_SCALE));
    }

    private void TellGoal()
    {
        if (CreditGoal() is not { } goal)
            return;
        hub.GoalScoredUIHandler.Execute(new DelegateStructs.GoalEvent(goal.side, goal.scorer.playerNum, second));
        // Or a side would lead without a shot.
        if (!IsShotCounted && goal.goalType != (int)goalTypes.OWN_GOAL)
            hub.ShotTakenUIHandler.Execute(
                new DelegateStructs.ShotEvent(goal.side, goal.scorer.playerNum, second, true, false, true));
    }

    /// <summary>A second yellow card is a red one too.</summary>
    private void TellCard()
    {
        if (Match.SHOW_YELLOW_CARDS && Code != engineStates.RED_CARD)
            Tell(isRed: false);
        if (Match.SHOW_RED_CARDS && Code != engineStates.YELLOW_CARD)
            Tell(isRed: true);

        void Tell(bool isRed) => hub.CardShownUIHandler.Execute(
            new DelegateStructs.CardEvent((TeamID)Info.GetInt("team"), Info.GetInt("playerNum"), second, isRed));
    }
}
