namespace ME;

/// <summary>
/// One thing that happened in the match, as the statistics and their drawings know it. Places have x along and z across.
/// </summary>
public abstract class MatchEvent(MatchEventType eventType)
{
    /// <summary>When off, a drawing shows every player.</summary>
    public static bool FilterPlayers = true;

    private readonly Dictionary<TeamID, List<int>> playersToNotRender = new();
    private uint ballPosition;

    public MatchEventType EventType { get; } = eventType;
    public float Time { get; protected set; }
    public int PlayerOnBall { get; protected set; }
    public TeamID Team { get; protected set; }

    /// <summary>Which way the sides played, so that drawings can show all records the same way round.</summary>
    public bool flipEvent { get; } = match.stateHistory[match.liveStateIndex].HomeAttacksLeft;

    public Vector3 BallPosition => StatsPositionConverter.UnconvertPosition(ballPosition);

    protected static cMatch match => cMatch.instance;
    protected static TeamID other(TeamID side) => side == TeamID.HOME ? TeamID.AWAY : TeamID.HOME;

    protected static Vector3 GetBallPos(float time) => match.ball.getPositionAbs(time).toVector3(true);

    protected static uint pack(Vector3 position) => StatsPositionConverter.ConvertPosition(position);
    protected static Vector3 unpack(uint packed) => StatsPositionConverter.UnconvertPosition(packed);

    protected void SetBallPosition(Vector3 position) => ballPosition = pack(position);

    public Vector3 GetCorrectPosition(Vector3 position) =>
        flipEvent ? new Vector3(position.X, -position.Y, -position.Z) : new Vector3(-position.X, position.Y, position.Z);

    protected void AddPlayerToNotRender(TeamID team, int player)
    {
        if (!playersToNotRender.TryGetValue(team, out List<int>? players))
            playersToNotRender[team] = players = new();
        players.Add(player);
    }

    public bool ShouldRenderPlayer(TeamID team, int player) =>
        !FilterPlayers || !playersToNotRender.TryGetValue(team, out List<int>? players) || !players.Contains(player);

    protected void countThird(TeamID side) => MatchEventManager.Instance.AddThirdData(side, this);

    /// <summary>The run that a player had in a saved state, or none.</summary>
    protected static cNewRun? runOf(cState state, TeamID side, int player) =>
        side is TeamID.HOME or TeamID.AWAY
            ? cMatch.GetPlayerFromStateByIndex(state.teams[side].players, player)?.personState.newRun
            : null;
}
