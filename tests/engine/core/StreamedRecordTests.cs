/*
 * Checks the reading of streamed match records, from single values up to a whole match state, and
 * the inbox that keeps received states in order.
 */
namespace Engine.Tests.Core;

public class StreamedRecordTests
{
    /// <summary>
    /// The first byte holds two fractions in sixteenths, the others whole metres shifted by 128:
    /// 0x80 and a fraction of 15 give 0 + 15/16 = 0.9375.
    /// </summary>
    [Theory]
    [InlineData(0x00, 0x80, 0x80, 0f, 0f)]
    [InlineData(0xFF, 0x80, 0x80, 0.9375f, 0.9375f)]
    [InlineData(0x00, 0x00, 0xFF, -128f, 127f)]
    public void A_point_takes_three_bytes(byte fractions, byte x, byte y, float expectedX, float expectedY)
    {
        var point = new StreamedRecordReader([fractions, x, y]).unsquishV2d();
        Assert.Equal((expectedX, expectedY), (point.vx, point.vy));
    }

    /// <summary>
    /// The leading bytes announce far more entries than the two bytes after them could hold.
    /// </summary>
    [Fact]
    public void A_list_longer_than_its_record_is_refused() =>
        Assert.Throws<InvalidDataException>(() => new StreamedRecordReader([0xFF, 0xFF, 1, 2]).unsquishIntArr());

    [Fact]
    public void A_match_that_reads_its_own_state_stands_where_it_stood()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(7));
        while (game.Match.engineStateVal != engineStates.PLAYER_IN_CONTROL)
            game.Step(0.1f);
        cMatch match = game.Match;
        var before = (match.time, match.nextStateTime, match.stateCount, match.engineStateVal, match.playerOnBall, match.teamVal);
        v3d[] places = Places(match);

        // The match is written and read back into itself with no step between, so whatever differs
        // was lost in the record.
        StreamedMatchState.unsquishMatchState(match, StreamedMatchWriter.Write(match));

        Assert.Equal(before,
            (match.time, match.nextStateTime, match.stateCount, match.engineStateVal, match.playerOnBall, match.teamVal));
        // Places are rounded when written and may be off by up to 0.1, whereas the fields above
        // must match exactly.
        foreach (var (was, now) in places.Zip(Places(match)))
            Assert.InRange(v3d.length(now - was), 0f, 0.1f);
    }

    /// <summary>
    /// The array is filled at once, so the places taken before the reading are not worked out anew
    /// from the state read in.
    /// </summary>
    private static v3d[] Places(cMatch match) =>
        [.. match.teams.SelectMany(static team => team.teamPos.Values).Select(player => player.newRun.positionAbs(match.time))];

    [Fact]
    public void Received_states_stand_in_order_and_short_ones_are_refused()
    {
        // The last of the ten bytes is the count by which the inbox sorts: 3, 1, 2 come out as 1,
        // 2, 3.
        static byte[] Record(byte count) => [0, 0, 0, 0, 0, 0, 0, 0, 0, count];
        var inbox = new StreamedStateInbox();
        Assert.False(inbox.InsertNewlyReceivedState([1, 2, 3]));
        foreach (byte count in new byte[] { 3, 1, 2 })
            Assert.True(inbox.InsertNewlyReceivedState(Record(count)));
        Assert.Equal([1, 2, 3], inbox.States.Select(state => (int)state[9]));
    }
}
