/*
 * Collects what Verdicts later judges the presses by. Two paths fill the lists: Note runs whenever
 * a state is shown and adds states and touches, while Look is called after each tick of the
 * scripted player and adds a Moment with everybody's place. The spectator must exist before play
 * begins, and its lists can still be read once Dispose has stopped the deed log.
 */
namespace Engine.Tests.Scene;

/// <summary>Notes what the picture shows of a match. It reads neither the inputs nor the log nor the statistics.</summary>
public sealed class Spectator : IDisposable
{
    private readonly HeadlessMatch game;
    private readonly DeedLog log;

    /// <summary>Where the ball and the home side were at one time.</summary>
    public sealed record Moment(float Time, v3d Ball, Dictionary<cPlayer, v3d> Places, HashSet<cPlayer> Down);

    /// <summary>Somebody played the ball, and it flew so, or would have if nobody had stopped it.</summary>
    public sealed record Touch(float Time, cPlayer Player, MEEvent Deed, p3d Flight, cState State)
    {
        public bool IsKick => Deed.EventType is not (MEEventType.Dribble or MEEventType.Control);

        public v3d PlaceAfter(float seconds) => Flight.position(Time + seconds - Match.SimTime);
    }

    public Spectator(HeadlessMatch game)
    {
        (this.game, log) = (game, new DeedLog());
        SeController.instance.OnStateShown += Note;
    }

    public List<cState> States { get; } = [];
    public List<Moment> Moments { get; } = [];
    public List<Touch> Touches { get; } = [];
    public Dictionary<cState, v3d> BallAtEnd { get; } = [];

    /// <summary>
    /// Leaves out deeds that lie later than the last state shown.
    /// </summary>
    public IEnumerable<DeedLog.Deed> Deeds => log.Deeds.Where(deed => deed.Time <= States[^1].time);

    public cPlayer PlayerOf(EntityId id) => (cPlayer)game.Match.persons.Find(person => person.Id.Equals(id))!;

    public cPlayer? OnBall(cState state) => state.engineStateVal is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT
        ? game.Match.teams[state.teamInPlay].playerCache[state.playerOnBall] : null;

    /// <summary>
    /// Places holds only the men on the pitch, so a reader must expect a player to be missing from
    /// a later moment.
    /// </summary>
    public void Look()
    {
        cPlayer[] playing = [.. game.Match.HomeTeam.playerCache.Values.Where(player => player.onPitch)];
        Moments.Add(new Moment(game.Time, game.Match.ball.getPositionAbs(game.Time),
            playing.ToDictionary(player => player, player => player.GetPositionAbs(game.Time)),
            [.. playing.Where(player => !player.IsAbleToTackle(game.Time - Match.SimTime))]));
    }

    public void Dispose() => log.Stop();

    private void Note(cState state)
    {
        // Once the departure at the end has been noted, nothing more is added.
        if (game.IsOver && States[^1].engineStateVal == engineStates.MATCH_END_DEPART)
            return;
        // The ball's place when the next state appears ends the one before, so the last state gets
        // no entry.
        if (States.Count > 0)
            BallAtEnd[States[^1]] = game.Match.ball.getPositionAbs(state.time);
        States.Add(state);
        // Only a deed decided at the very time of this state counts, not one planned earlier. If
        // none fits, Event is null and no touch is added.
        DeedLog.Deed deed =
            log.Deeds.FindLast(deed => deed.Time == state.time && deed.Decided == state.time && deed.Type is MEEventType.Pass
            or MEEventType.PassSpace or MEEventType.Shot or MEEventType.ThrowIn or MEEventType.KeeperKick
                or MEEventType.Dribble or MEEventType.Control);
        if (deed.Event != null)
            Touches.Add(new Touch(state.time, PlayerOf(deed.Person), deed.Event,
                game.Match.ball.sections.FindLast(flight => flight.t <= state.time)!, state));
    }
}
