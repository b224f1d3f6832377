/*
 * Checks how the event timeline settles reports that repeat or contradict one another, and what
 * its searches, rollbacks and replacements give back. Add turns a short text into events and feeds
 * them in one by one, in the order written; Listed turns the timeline back into the same notation,
 * so a whole case fits on one line. The order of the words matters, since what is kept depends on
 * what is already there. Further tests cover the clips of a tackle that failed and the subjects
 * made for persons.
 */
using System.Globalization;
using VisualEngine;

namespace Engine.Tests.Playback;

public class EventTimelineTests : PlaybackTest
{
    // An event is written as kind, person and time; a tackle also names its dribbler: "Tackle a>b 1.5".
    [Theory]
    [InlineData("Pass a 2, Pass b 1, Shot c 2", "Pass b 1, Pass a 2, Shot c 2")]
    [InlineData("Pass a 1, Pass a 1.0005, Pass a 1.05, Pass a 0.2", "Pass a 1")]
    [InlineData("Sub a 2, Sub a 1", "Sub a 1, Sub a 2")]
    [InlineData("Intercept a 1, Shot b 1.08, Shot b 1.2", "Intercept a 1, Shot b 1.2")]
    [InlineData("Tackle a>b 1, Feint b 1.05", "Tackle a 1, Feint b 1.05")]
    [InlineData("KeeperTakeBall a 0.9, KeeperTakeBall b 1.1, Idle c 3, KeeperDeflectBall d 1", "KeeperDeflectBall d 1, Idle c 3")]
    [InlineData("KeeperDeflectBall a 1, KeeperTakeBall a 1.2, KeeperTakeBall a 1.3",
        "KeeperDeflectBall a 1, KeeperTakeBall a 1.3")]
    [InlineData("KeeperDeflectBall a 1, Idle c 3, KeeperTakeBall a 0.8", "KeeperDeflectBall a 1, Idle c 3")]
    [InlineData("Tackle b 1.5, Idle c 3, Receive a 1", "Tackle b 1.5, Idle c 3")]
    [InlineData("Tackle b 1.5, Receive a 1", "Receive a 1, Tackle b 1.5")]
    [InlineData("Idle b 1.2, Idle c 3, Control a 1", "Idle b 1.2, Idle c 3")]
    [InlineData("Feint a 1, Control a 1.2, Control b 1.2", "Feint a 1, Control b 1.2")]
    [InlineData("Pass a 1, Turn b 1.2, PositionBall b 1.2, Turn b 1.3", "Pass a 1, Turn b 1.3")]
    [InlineData("Block c 0, Tackle a 1, Block b 1.2", "Block c 0, Tackle a 1")]
    [InlineData("PlaceBall a 1, PickUp b 1.2", "PlaceBall a 1")]
    [InlineData("Dribble b 1, Shot a 1.2", "Shot a 1.2")]
    [InlineData("Control a 1, Tackle b>a 1.05, PassSpace a 1.2", "PassSpace a 1.2, Tackle b 1.05")]
    [InlineData("Tackle a>b 1, Pass a 1.2", "Pass a 1.2")]
    [InlineData("Receive a 1, Receive b 1.3, Tackle a>b 1.7", "Tackle a>b 1.7, Receive b 1.3")]
    [InlineData("Tackle b 1, KeeperSmotherBall a 1.2", "KeeperSmotherBall a 1.2")]
    [InlineData("Control a 1, Dribble a 1.2, Dribble a 1.3", "Control a 1, Dribble a 1.3")]
    [InlineData("Tackle a>b 1, Dribble b 1.05, Dribble a 1.2, Dribble c 1.2", "Tackle a>b 1, Dribble c 1.2")]
    public void Reports_that_repeat_or_contradict_each_other_are_settled(string added, string kept)
    {
        // Events at equal times stay in the order in which they were added. A repeated report is
        // dropped even if it is earlier, as with the pass at 0.2. In the case of Tackle a>b 1 and
        // Feint b 1.05 both stay, but the tackle loses its dribbler, who evidently went on
        // playing.
        Add(added);
        // The list is not always in order of time: a replacement takes over the index of what it
        // replaced, so a tackle at 1.7 can stand before a receive at 1.3.
        Assert.Equal(kept, Listed());
    }

    [Fact]
    public void A_replacement_takes_over_the_place_and_tells_what_it_replaced()
    {
        Add("Pass b 0, Receive a 1, Tackle a 1.2");
        ActionEvent tackle = Events.GetEvent(1)!;
        // The tackle stands at index 1, where the receive was, and its neighbours are linked anew:
        // it points back to 0, and the pass points on to 1.2 instead of 1.
        Assert.Equal((1, "REPLACEMENT False", 0f), (tackle.IndexInTimeline, tackle.ExtraInfo, tackle.PrevActionStart));
        Assert.Equal(1.2f, Events.GetEvent(0)!.NextActionStart);
    }

    [Fact]
    public void Searches_treat_the_ends_of_a_range_as_promised()
    {
        Add("Idle a 1, Idle b 2, Idle c 2, Idle d 3");
        // The start of the range is left out and its end included, so the event at 1 is missing
        // and the one at 3 is found. A range given backwards is empty.
        Assert.Equal([2, 2, 3], Events.GetEventsWithinTimeRange(1, 3).Select(found => found.StartTime));
        Assert.Empty(Events.GetEventsWithinTimeRange(3, 1));
        // The time of the first event itself gives -1, and a time past the end gives the last
        // index.
        Assert.Equal((-1, 1, 3), (Events.GetNextIndex(1), Events.GetNextIndex(1.5f), Events.GetNextIndex(9)));
        // Two events share second 2: the first search stops at the earlier of them, the second
        // passes both.
        Assert.Equal((1, 3), (Events.GetEventIndexAtOrAfterTime(2), Events.GetIndexOfEventAfterTime(2)));
    }

    [Fact]
    public void A_rollback_spares_only_a_tackle_at_its_very_time()
    {
        Add("Idle a 1, Idle b 2, Tackle c 2, Tackle d 3");
        Manager.RollbackVisualEngine(2);
        // The idle at second 2 goes although the tackle at the same time stays, and the tackle at
        // 3 goes because it lies later.
        Assert.Equal("Idle a 1, Tackle c 2", Listed());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_dribbler_who_gets_away_loses_his_fall_and_the_tackler_keeps_his_clip(bool dribblerHadClip)
    {
        Somebody tackler = AddPlayer(), dribbler = AddPlayer();
        var tackle = new TackleActionEvent(5, tackler.Subject, null) { Dribbler = dribbler.Subject };
        Events.AddEvent(tackle);
        Plan(tackle, tackler, 4.7f, 5.4f, X(1));
        if (dribblerHadClip)
            Plan(tackle, dribbler, 5, 6, X(2));

        // The dribbler passes 0.2 s after the tackle, so he was not brought down. His clip and his
        // override runs must vanish while the tackler's clip stays, and the case without a clip
        // for him must pass as well.
        Events.AddEvent(new PassActionEvent(5.2f, dribbler.Subject, null));
        Assert.Single(tackler.Node.PlayableGraphController.m_ClipInstructions);
        Assert.Empty(dribbler.Node.PlayableGraphController.m_ClipInstructions);
        Assert.Empty(dribbler.Node.OverrideRunTimeline.Runs);
    }

    [Fact]
    public void A_player_is_known_with_side_and_slot_however_he_is_asked_for()
    {
        Person away = new Player(new Team(new Match(), TeamID.AWAY), 7, EntityId.CreateInstance()) { PreferredFoot = true };
        ActionEventSubject subject = SubjectManager.GetAESubject(away);
        // PreferredFoot being true comes out as left-footed. A second request gives the same
        // subject object, and a person who is no player gets -1 as his PlayerID.
        Assert.True(subject.Properties is { PlayerID: 2048, PlayerNum: 7, HomeTeam: false, IsLeftFooted: true });
        Assert.Same(subject, SubjectManager.GetAESubject(away));
        Assert.Equal(-1, SubjectManager.GetAESubject(new Person(EntityId.CreateInstance())).Properties.PlayerID);
    }

    private void Add(string events)
    {
        // The first letter of a name becomes the entity's id. Each event gets a new subject
        // object, so the same person is recognised by that id and not by reference.
        foreach (string[] words in events.Split(", ").Select(text => text.Split(' ')))
        {
            ActionEventType kind = Enum.Parse<ActionEventType>(words[0]);
            float time = float.Parse(words[2], CultureInfo.InvariantCulture);
            ActionEventSubject[] who =
                [.. words[1].Split('>').Select(name => new ActionEventSubject { EntityID = new EntityId(name[0]) })];
            // Only a TackleActionEvent can carry a dribbler, so tackles are built apart; without a
            // second name he is null.
            Events.AddEvent(kind == ActionEventType.Tackle
                ? new TackleActionEvent(time, who[0], null) { Dribbler = who.ElementAtOrDefault(1) }
                : new ActionEvent(time, kind, who[0], null));
        }
    }

    /// <summary>
    /// Walks the timeline by index without sorting, so the text shows its real order, and casts the
    /// id back to the letter that Add took. The invariant culture keeps the decimal point on every
    /// machine.
    /// </summary>
    private string Listed() => string.Join(", ", Enumerable.Range(0, Events.EventCount).Select(Events.GetEvent).Select(listed =>
    {
        string dribbler = listed is TackleActionEvent { Dribbler: { } other } ? $">{(char)other.EntityID.m_Id}" : "";
        return FormattableString.Invariant(
            $"{listed!.EventType} {(char)listed.Subject!.EntityID.m_Id}{dribbler} {listed.StartTime}");
    }));
}
