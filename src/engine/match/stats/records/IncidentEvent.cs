namespace ME;

/// <summary>A foul. The record belongs to the side that was fouled.</summary>
public class IncidentEvent : MatchEvent
{
    public int GetPlayerInWrong { get; }
    public IncidentType MyIncidentType { get; }
    public bool PenaltyWon { get; }
    public TeamID GetTeamOfCausingPlayer => other(Team);

    public IncidentEvent(cState state) : base(MatchEventType.Incident)
    {
        ESI info = state.engineStateInfo;
        Time = state.time;
        Team = info.ContainsKey("team") ? other((TeamID)info.GetInt("team")) : state.teamInPlay;
        GetPlayerInWrong = info.GetInt("playerNum");
        PlayerOnBall = info.GetInt("fouledNum", state.playerOnBall);
        if (info.GetText("type") == "card")
            MyIncidentType = IncidentOf(info.GetInt("cardState"));
        RatingsEventType? change = MyIncidentType switch
        {
            IncidentType.YellowCard or IncidentType.SecondYellowCard => RatingsEventType.YellowCard,
            IncidentType.RedCard => RatingsEventType.RedCard,
            _ => null,
        };
        if (change is { } rating)
            MatchEventManager.Instance.ChangeRating(GetPlayerInWrong, GetTeamOfCausingPlayer, Time, rating);
        if (info.ContainsKey("foulPos"))
        {
            SetBallPosition(GetBallPos(state.time));
            countThird(Team);
        }
        PenaltyWon = WasPenaltyWon(state);
    }

    private static IncidentType IncidentOf(int cardState) => cardState switch
    {
        engineStates.YELLOW_CARD => IncidentType.YellowCard,
        engineStates.RED_CARD => IncidentType.RedCard,
        engineStates.NO_CARD => IncidentType.Warning,
        engineStates.SECOND_YELLOW_CARD => IncidentType.SecondYellowCard,
        _ => IncidentType.None,
    };

    public static bool WasPenaltyWon(cState state) =>
        state.nextEngineStateVal is engineStates.PENALTY or engineStates.PENALTY_PREPARE or engineStates.PRE_PENALTIES;
}
