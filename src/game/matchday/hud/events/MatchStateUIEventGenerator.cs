namespace Zavo;

/// <summary>Passes on to the widgets what the viewer has just seen.</summary>
public static class MatchStateUIEventGenerator
{
    public static void Goal(DelegateStructs.GoalEvent goal) =>
        Raise(new MatchdayScoreEvent(goal.Team == TeamID.HOME, goal.PlayerID, goal.Time));

    public static void Shot(DelegateStructs.ShotEvent shot) => Raise(
        new MatchdayShotEvent(shot.Team == TeamID.HOME, shot.PlayerID, shot.Time, shot.OnTarget, shot.Blocked, shot.LeadsToGoal));

    public static void Card(DelegateStructs.CardEvent card) =>
        Raise(new MatchdayCardEvent(card.Team == TeamID.HOME, card.PlayerID, card.Time, card.IsRedCard));

    public static void Corner(DelegateStructs.CornerEvent corner) =>
        Raise(new MatchdayCornerEvent(corner.Team == TeamID.HOME, corner.PlayerID, corner.Time));

    public static void Possession(DelegateStructs.PossessionEvent spell) =>
        Raise(new MatchdayPossessionEvent(spell.Time, spell.Team, spell.PlayerID));

    private static void Raise(MatchdayUIEventBase happened) => MatchdayData.instance.uiEvents.Emit(happened);
}
