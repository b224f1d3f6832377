/*
 * Checks the events the engine raises for the picture and their passage through a streamed state.
 * The constructor sets up a small match and catches each raised event in a list; the tests call
 * the helpers of MEEventHelpers and look at that list. The last two tests also take the waiting
 * data from MatchEventESIConverter and turn it back into events. Much of this state is static, so
 * it is reset before and after each test.
 */
namespace Engine.Tests.Data;

public sealed class EngineEventTests : IDisposable
{
    private readonly List<MEEvent> raised = [];
    private readonly Match match = new();
    private readonly Player passer;
    private readonly Player receiver;

    public EngineEventTests()
    {
        MatchStatics.Reset();
        // Set after the reset, so that the events of this test alone end up in the list.
        MEEventManager.OnMEEventGenerated = raised.Add;
        var team = new Team(match, TeamID.HOME);
        passer = new Player(team, 4, EntityId.CreateInstance());
        receiver = new Player(team, 9, EntityId.CreateInstance());
        // The officials are not kept here because their constructors enter them in the match,
        // where the tests find them again.
        _ = new Referee(match, EntityId.CreateInstance());
        _ = new Linesman(match, EntityId.CreateInstance());
        _ = new Linesman(match, EntityId.CreateInstance());
        // The ball's x equals the time asked for, so a test can tell from a position at which
        // moment it was taken.
        _ = new Ball(match) { GetPosition = time => new v3d(time, 10, 2), GetVelocity = _ => new v3d(3, 0, 0) };
    }

    public void Dispose() => MatchStatics.Reset();

    [Fact]
    public void A_pass_shows_the_ball_above_the_ground_on_the_right_side()
    {
        MEEventHelpers.AddPassMEEvent(passer, 31.5f, receiver, 33, success: true, isSetPiece: false, specialAbility: 6);

        var pass = Assert.IsType<PassMEEvent>(Assert.Single(raised));
        Assert.Equal("ME T: [31.5] E: [Pass]S: 0", pass.ToString());
        Assert.Equal((receiver, 6), (pass.PassTarget, pass.SpecialAbilityID));
        // Engine coordinates (x, y, height) become (x, height, -y), so 10 and 2 turn into 2 and
        // -10. The x runs from 0 to 1.5, the 33 - 31.5 seconds of the pass.
        Assert.Equal(new Vector3(0, 2, -10), pass.Ball!.EntryPosition);
        Assert.Equal(new Vector3(1.5f, 2, -10), pass.Ball.ExitPosition);
    }

    [Fact]
    public void A_throw_in_is_followed_by_three_signals()
    {
        MEEventHelpers.AddThrowinMEEvent(passer, match.Referee, match.Linesmen[0], match.Linesmen[1],
            12, receiver, null, new Vector3(1, 0, 1));

        Assert.Equal([MEEventType.ThrowIn, MEEventType.RefSignal, MEEventType.RefSignal, MEEventType.RefSignal],
            raised.Select(e => e.EventType));
        // The thrower comes first, then the referee and both linesmen, in the order they were
        // passed in.
        Assert.Equal([passer, match.Referee, match.Linesmen[0], match.Linesmen[1]], raised.Select(e => e.Subject));
        Assert.False(((ThrowinMEEvent)raised[0]).isThrowingIntoSpace);
    }

    [Fact]
    public void The_same_dead_ball_is_told_once()
    {
        // The last time is static; -1 makes sure that the first call is not taken for a repeat.
        MEEventHelpers.s_lastDeadball = -1;
        MEEventHelpers.AddDeadballMEEvent(10);
        MEEventHelpers.AddDeadballMEEvent(10);
        MEEventHelpers.AddDeadballMEEvent(8);
        // Only an equal time is dropped: 8 is told although it lies before 10.
        Assert.Equal([10f, 8f], raised.Select(e => e.StartTime));
    }

    [Fact]
    public void Events_come_back_from_the_state_in_which_they_were_recorded()
    {
        MEEventHelpers.AddTackleMEEvent(passer, 5, receiver, success: true, forceSlide: false,
            allowTackledPlayerReaction: true, keeperCharge: false, forceFall: true, fromInput: false, specialAbility: 0);
        ESI state = MatchEventESIConverter.Instance.GetDataWaiting();
        Assert.Equal(11, state.Count);
        // Fetching the data also empties the store, so an event goes into one state only.
        Assert.Empty(MatchEventESIConverter.Instance.GetDataWaiting());

        // Time, type and subject are filled in by hand, and the other values are copied from the
        // recorded state.
        var parsed = new ParsedMatchEventData { time = 5, type = MEEventType.Tackle, id = passer.Id.GetIDVal() };
        foreach ((string key, object? value) in state)
        {
            // A key joins the event's index and the field's name; with a single event the field
            // alone is enough.
            MatchEventESIConverter.Instance.GetIndexFromKey(key, out _, out string field);
            parsed.data[field] = value;
        }
        var tackle = Assert.IsType<TackleMEEvent>(MatchEventESIConverter.Instance.GenerateEvent(parsed));

        Assert.Equal((passer, receiver), (tackle.Subject, tackle.TackledSubject));
        // Success is recorded the other way round, as TackleLoss, so true comes back as false.
        Assert.Equal((false, true, true, false),
            (tackle.TackleLoss, tackle.AllowTackledPlayerReaction, tackle.ForceFall, tackle.ForceSlide));
    }

    [Fact]
    public void A_broken_event_does_not_hide_the_others_of_its_state()
    {
        MEEventHelpers.AddThrowinMEEvent(passer, match.Referee, match.Linesmen[0], match.Linesmen[1],
            12, null, null, Vector3.Zero);
        MEEventHelpers.AddSubMEEvent(receiver, passer, 50, allPlayersOff: 55, angleForPlayerOn: 0);
        ESI state = MatchEventESIConverter.Instance.GetDataWaiting();
        // These entries belong to none of the recorded events, and the conversion must get past
        // them to the substitution.
        state.Add("-3_MEV_startTime", 1f);
        state.Add("type", "inst");
        // Cleared after recording, so that the 55 below can only come from the converted event.
        SubMEEvent.ResetLeavePitchTime();

        MatchEventESIConverter.Instance.ConvertESIToEvents(state);

        Assert.Equal(55, SubMEEvent.GetTimePlayerLeavesPitch());
    }
}
