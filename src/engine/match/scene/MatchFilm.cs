namespace ME;

/// <summary>
/// What was shown of a match, so that a viewer can go back in it. The engine itself forgets what lies half a minute behind.
/// </summary>
public sealed class MatchFilm
{
    private const float SecondsBetweenFrames = 0.05f;

    private readonly HeadlessMatch game;
    private readonly List<Frame> frames = [];
    private readonly Frame shown;

    /// <summary>One person at one moment, in the scene's space. The facing is in radians; 0 looks along z.</summary>
    public record struct Spot(Vector3 Place, float Facing, bool IsOnPitch);

    /// <param name="Decided">The start of the state that brought it about; a tackle comes only at that state's end.</param>
    public readonly record struct Deed(float Time, EntityId Person, MEEventType Type, MEEvent Event, float Decided);

    public sealed class Frame(int people)
    {
        public float Time, Clock;
        public int HomeScore, AwayScore, StateCode;
        public TeamID Side;
        public int PlayerOnBall;
        public string Plan = "";
        public Vector3 Ball;

        /// <summary>In the order of the match's persons.</summary>
        public readonly Spot[] People = new Spot[people];
    }

    public MatchFilm(HeadlessMatch game)
    {
        this.game = game;
        shown = new Frame(game.Match.persons.Count);
        MEEventManager.OnMEEventGenerated += Note;
        SeController.instance.OnRollback += Forget;
    }

    /// <summary>
    /// What people do with the ball and each other, in the order in which it was generated; the
    /// last few lie ahead of the picture.
    /// </summary>
    public List<Deed> Deeds { get; } = [];

    public float Start => frames.Count > 0 ? frames[0].Time : 0;

    public float End => frames.Count > 0 ? frames[^1].Time : 0;

    public void Stop() => MEEventManager.OnMEEventGenerated -= Note;

    /// <summary>Takes the match as it is shown now, and shows it.</summary>
    public Frame Shoot()
    {
        Take(shown);
        if (frames.Count > 0 && shown.Time - frames[^1].Time < SecondsBetweenFrames)
            return shown;
        var kept = new Frame(shown.People.Length);
        Take(kept);
        frames.Add(kept);
        return shown;
    }

    /// <summary>The picture of an earlier moment. The frame is used again by the next call.</summary>
    public Frame At(float time)
    {
        int next = frames.FindIndex(frame => frame.Time >= time);
        if (next <= 0)
            return next < 0 ? frames[^1] : frames[0];
        (Frame before, Frame after) = (frames[next - 1], frames[next]);
        float share = (time - before.Time) / (after.Time - before.Time);
        CopyFacts(before);
        shown.Time = time;
        shown.Ball = Vector3.Lerp(before.Ball, after.Ball, share);
        for (int i = 0; i < shown.People.Length; i++)
        {
            (Spot a, Spot b) = (before.People[i], after.People[i]);
            float turn = MathF.IEEERemainder(b.Facing - a.Facing, MathF.Tau);
            shown.People[i] = new Spot(Vector3.Lerp(a.Place, b.Place, share), a.Facing + turn * share, a.IsOnPitch);
        }
        return shown;
    }

    private void Take(Frame frame)
    {
        cMatch match = game.Match;
        float time = game.Time;
        frame.Time = time;
        frame.Clock = ClockAt(match, time);
        (frame.HomeScore, frame.AwayScore) = (match.homeScore, match.awayScore);
        (frame.StateCode, frame.Side, frame.PlayerOnBall) = (match.engineStateVal, match.teamVal, match.playerOnBall);
        frame.Plan = match.plan is { } plan && match.planIndex >= 0 && match.planIndex < plan.actions.Count
            ? plan.actions[match.planIndex].type.ToString() : "";
        frame.Ball = match.ball.GetShownPositionAbs(time).ToScreen(true);
        for (int i = 0; i < frame.People.Length; i++)
        {
            cPerson person = match.persons[i];
            bool isOnPitch = person is not cPlayer { onPitch: false };
            frame.People[i] = new Spot(person.getVectorPositionAbs(time), person.getRotation(time - match.time), isOnPitch);
        }
    }

    /// <summary>The engine counts the clock from state to state; between two of them it runs evenly.</summary>
    private static float ClockAt(cMatch match, float time)
    {
        int next = match.liveStateIndex + 1;
        if (next >= match.stateHistory.Count || match.stateHistory[next].time <= match.time)
            return match.clockTime;
        cState following = match.stateHistory[next];
        return float.Lerp(match.clockTime, following.clockTime,
            Math.Clamp((time - match.time) / (following.time - match.time), 0, 1));
    }

    private void CopyFacts(Frame from)
    {
        (shown.Clock, shown.HomeScore, shown.AwayScore) = (from.Clock, from.HomeScore, from.AwayScore);
        (shown.StateCode, shown.Side, shown.PlayerOnBall, shown.Plan) = (from.StateCode, from.Side, from.PlayerOnBall, from.Plan);
    }

    private void Note(MEEvent happened)
    {
        if (happened.Subject is { } person)
            Deeds.Add(new Deed(happened.StartTime, person.Id, happened.EventType, happened, game.Match.time));
    }

    /// <summary>What lay ahead of the rollback never happened.</summary>
    private void Forget(float from) => Deeds.RemoveAll(deed => deed.Decided >= from);
}
