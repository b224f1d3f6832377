/*
 * Reads a binary record from front to back and writes it straight into a live match: times and
 * flags, engine states, players, officials, then the ball. The record has no field names, so the
 * order of the reads is the format; one read added, dropped or moved shifts everything after it.
 * Values that are not needed are still read. Counts and zero numbers tell how much follows.
 */
namespace ME;

/// <summary>Puts one whole streamed state into a match.</summary>
public static class StreamedMatchState
{
    private const int startersPerSide = 11;

    /// <summary>
    /// A set bit means the away side or, for currentPeriod, period 1. A value of 6 gives period 0,
    /// away in play and next, home before.
    /// </summary>
    [Flags]
    private enum squishBits { currentPeriod = 1, teamInPlay = 2, nextTeamInPlay = 4, prevTeamInPlay = 8 }

    public static void unsquishMatchState(cMatch match, byte[] record)
    {
        var reader = new StreamedRecordReader(record);
        match.time = reader.unsquishFloat();
        match.nextStateTime = reader.unsquishFloat();
        match.stateCount = reader.unsquish();
        match.prevStateTime = reader.unsquishFloat();

        var bits = (squishBits)reader.unsquish();
        TeamID Side(squishBits bit) => bits.HasFlag(bit) ? TeamID.AWAY : TeamID.HOME;
        match.currentPeriod = bits.HasFlag(squishBits.currentPeriod) ? 1 : 0;
        match.teamVal = Side(squishBits.teamInPlay);
        match.nextTeamInPlay = Side(squishBits.nextTeamInPlay);
        match.prevTeamInPlay = Side(squishBits.prevTeamInPlay);

        match.engineStateVal = reader.unsquish();
        match.nextEngineStateVal = reader.unsquish();
        match.prevEngineState = reader.unsquish();
        // Only the current info is replaced by an empty one when the record has none; the next and
        // previous ones may be null.
        match.engineStateInfo = reader.unsquishDictionary(match) ?? new ESI();
        match.nextEngineStateInfo = reader.unsquishDictionary(match);
        match.prevEngineStateInfo = reader.unsquishDictionary(match);
        match.playerOnBall = reader.unsquishByte();
        match.nextPlayerOnBall = reader.unsquishByte();
        match.prevPlayerOnBall = reader.unsquishByte();
        match.action = (actions)reader.unsquishByte();
        match.prevAction = (actions)reader.unsquishByte();

        ReadPlayers(match, reader);
        unsquishRunAndRot(match.referee, reader);
        foreach (cLinesman linesman in match.linesmen)
            unsquishRunAndRot(linesman, reader);
        ReadBall(match, reader);
    }

    private static void ReadPlayers(cMatch match, StreamedRecordReader reader)
    {
        // Everyone is taken off first, so that only the players named in the record end up on the
        // pitch.
        foreach (cTeam team in match.teams)
        {
            team.players = new PlayerDictionary();
            team.teamPos = new PlayerDictionary();
            foreach ((_, cPlayer player) in team.playerCache)
                player.onPitch = false;
        }
        // The record alternates between the sides: position 1 of each, then position 2 of each,
        // and so on.
        for (int position = 1; position <= startersPerSide; position++)
            foreach (cTeam team in match.teams)
                unsquishPlayer(match, team, position, reader);
    }

    private static void unsquishPlayer(cMatch match, cTeam team, int teamPos, StreamedRecordReader reader)
    {
        byte number = reader.unsquishByte();
        // An empty position is this single byte, so nothing more may be read for it.
        if (number == 0)
            return;
        var player = StreamedRecordReader.playerOf(match, new cPlayerID(number, team.homeAway));
        player.onPitch = true;
        player.freshness = reader.unsquishHalf();
        team.players[player.playerNum] = player;
        team.teamPos[teamPos] = player;
        player.KeepRun();
        unsquishRunAndRot(player, reader);
    }

    private static void unsquishRunAndRot(cPerson person, StreamedRecordReader reader)
    {
        // This section and the number after the count are read only to move the reader on.
        unsquishNewSection(reader);
        int count = reader.unsquish();
        reader.unsquishFloat();
        var sections = new List<(float start, v3d pos, v3d vel, v3d acc)>();
        for (int i = 0; i < count; i++)
            sections.Add(unsquishNewSection(reader));
        if (count > 0)
        {
            // Cuts the run where the first new section starts, then appends. With no sections the
            // present run stays as it is.
            person.newRun.chopEnd(sections[0].start);
            person.newRun.stop = sections[0].start;
            for (int i = 0; i < count; i++)
            {
                (float start, v3d pos, v3d vel, v3d acc) = sections[i];
                // A section lasts until the next one starts, and the last gets 0: starts of 10,
                // 10.5 and 11.2 give 0.5, 0.7 and 0.
                person.newRun.addSection(false, i + 1 < count ? sections[i + 1].start - start : 0f, pos, vel, acc);
            }
        }

        int turns = reader.unsquish();
        float stop = reader.unsquishFloat();
        var rotation = new cRot { flag = reader.unsquish() };
        for (int i = 0; i < turns; i++)
        {
            float start = reader.unsquishFloat();
            rotation.sections.Add(new cRotSection(start, reader.unsquishFloat(), reader.unsquishFloat(), reader.unsquishFloat())
            {
                mode = (sectionModes)reader.unsquish(),
            });
        }
        rotation.m_Stop = stop;
        // The stop and flag are in the record even without turns, but then the person keeps the
        // rotation he has.
        if (turns > 0)
            person.rot = rotation;
    }

    /// <summary>
    /// Tuple elements are evaluated from left to right, which is the order in the record.
    /// </summary>
    private static (float start, v3d pos, v3d vel, v3d acc) unsquishNewSection(StreamedRecordReader reader) =>
        (reader.unsquishFloat(), reader.unsquishV2d(), reader.unsquishV2d(), reader.unsquishV2d());

    /// <summary>The short form of a section whose start is known from the one before it.</summary>
    public static cRunEntry unsquishSection(StreamedRecordReader reader, float t, v3d lastPos) =>
        new(t, lastPos, reader.unsquishV3d(), reader.unsquishV3d());

    private static void ReadBall(cMatch match, StreamedRecordReader reader)
    {
        byte holder = reader.unsquishByte();
        // The holder's side follows only if there is a holder; for 0 it must not be read.
        match.ball.player = holder == 0
            ? null
            : StreamedRecordReader.playerOf(match, new cPlayerID(holder, reader.unsquishHomeAway()));
        int flights = reader.unsquish();
        for (int i = 0; i < flights; i++)
        {
            p3d flight = unsquishP3D(reader);
            // Cuts the ball's way just before the flight begins, at 11.9999 for a flight from 12,
            // so that the new flight takes over from there.
            match.ball.chopEnd(flight.t - 0.0001f);
            match.ball.AddSection(flight);
        }
    }

    private static p3d unsquishP3D(StreamedRecordReader reader)
    {
        // The -1 only fills the constructor's place, since the flight's time comes last in the
        // record. Sections are cleared so that only those from the record remain.
        var flight = new p3d(reader.unsquishV3d(), reader.unsquishV3d(), -1f)
        {
            friction = reader.unsquishFloat(),
            airFriction = reader.unsquishFloat(),
        };
        flight.sections.Clear();
        int sections = reader.unsquish();
        for (int i = 0; i < sections; i++)
            flight.sections.Add(
                new cCurveSection(reader.unsquishFloat(), reader.unsquishV3d(), reader.unsquishV3d(), reader.unsquishV3d()));
        flight.t = reader.unsquishFloat();
        return flight;
    }
}
