/*
 * Turns a cMatch into one byte array in a single pass over one StreamedRecordWriter. Write puts
 * down times, states and ball holders first, then the players by position, the referee, the
 * linesmen and the ball. People share WriteTimelines, which sends the run from the match's time
 * onwards and then the turns. Nothing in the record names its parts, so a reader must follow the
 * same order and use the counts to find where each list ends.
 */
namespace ME;

/// <summary>Puts the state that a match host shows into the record that it sends.</summary>
public static class StreamedMatchWriter
{
    private const int startersPerSide = 11;

    public static byte[] Write(cMatch match)
    {
        var writer = new StreamedRecordWriter();
        // StreamedStateInbox reads these fields at fixed offsets: the time at 0, nextStateTime at
        // 4 and stateCount at 8. Anything put before or between them breaks its sorting and
        // checking.
        writer.squishFloat(match.time);
        writer.squishFloat(match.nextStateTime);
        writer.squish(match.stateCount);
        writer.squishFloat(match.prevStateTime);
        // Four flags in one number: in period 1, with AWAY for teamVal and prevTeamInPlay and HOME
        // for the next, it is 1 + 2 + 8 = 11.
        writer.squish((match.currentPeriod == 1 ? 1 : 0) | Bit(match.teamVal, 2) | Bit(match.nextTeamInPlay, 4)
            | Bit(match.prevTeamInPlay, 8));

        writer.squish(match.engineStateVal);
        writer.squish(match.nextEngineStateVal);
        writer.squish(match.prevEngineState);
        writer.squishDictionary(match.engineStateInfo);
        writer.squishDictionary(match.nextEngineStateInfo);
        writer.squishDictionary(match.prevEngineStateInfo);
        writer.squishByte(match.playerOnBall);
        writer.squishByte(match.nextPlayerOnBall);
        writer.squishByte(match.prevPlayerOnBall);
        writer.squishByte((int)match.action);
        writer.squishByte((int)match.prevAction);

        // An entry holds neither position nor side, so the nesting of these loops is what tells a
        // reader whose it is.
        for (int position = 1; position <= startersPerSide; position++)
            foreach (cTeam team in match.teams)
                WritePlayer(writer, team, position, match.time);
        WriteTimelines(writer, match.referee, match.time);
        foreach (cLinesman linesman in match.linesmen)
            WriteTimelines(writer, linesman, match.time);
        WriteBall(writer, match.ball, match.time);
        return writer.ToArray();
    }

    private static int Bit(TeamID side, int value) => side == TeamID.AWAY ? value : 0;

    /// <summary>A place whose man was sent off has the number 0.</summary>
    private static void WritePlayer(StreamedRecordWriter writer, cTeam team, int position, float time)
    {
        if (!team.teamPos.TryGetValue(position, out cPlayer? player))
        {
            // The single 0 stands for the whole entry. Without it, everyone after would move up
            // one place.
            writer.squishByte(0);
            return;
        }
        writer.squishByte(player.playerNum);
        writer.squishHalf(player.freshness);
        WriteTimelines(writer, player, time);
    }

    /// <summary>Only what is still to come.</summary>
    private static void WriteTimelines(StreamedRecordWriter writer, cPerson person, float time)
    {
        cNewRun run = person.newRun;
        // A negative index, before the first section, is raised to 0. The section under way is
        // kept whole, so its first entry may start before the time.
        List<cRunEntry> sections = run.sections.Skip(Math.Max(run.getSectionIndex(time), 0)).SelectMany(Pieces).ToList();
        WriteRunSection(writer, new cRunEntry(time, run.positionAbs(time), run.velocityAbs(time), v3d.zero));
        // The entry for the present moment written above is not in this count.
        writer.squish(sections.Count);
        writer.squishFloat(run.stop);
        foreach (cRunEntry section in sections)
            WriteRunSection(writer, section);

        // The loop below walks rot.sections without a cut at the time, so numSections must equal
        // its length or all that follows is misread.
        writer.squish(person.rot.numSections);
        writer.squishFloat(person.rot.stop);
        writer.squish(person.rot.flag);
        foreach (cRotSection turn in person.rot.sections)
        {
            writer.squishFloat(turn.StartTime);
            writer.squishFloat(turn.ang);
            writer.squishFloat(turn.vel);
            writer.squishFloat(turn.acc);
            writer.squish((int)turn.mode);
        }
    }

    private static IEnumerable<cRunEntry> Pieces(cRunSection section)
    {
        // DefaultEntry takes the place of sub-section 0. With a total of 3 it is followed by 1 and
        // 2; with 0 or 1 it stands alone and SubSections is not touched.
        yield return section.DefaultEntry;
        for (int i = 1; i < section.TotalSubSections; i++)
            yield return section.SubSections![i];
    }

    private static void WriteRunSection(StreamedRecordWriter writer, cRunEntry section)
    {
        writer.squishFloat(section.StartTime);
        writer.squishV2d(section.Pos);
        writer.squishV2d(section.Vel);
        writer.squishV2d(section.Acc);
    }

    private static void WriteBall(StreamedRecordWriter writer, cBall ball, float time)
    {
        writer.squishByte(ball.player?.playerNum ?? 0);
        // The side follows only when there is a holder, so a reader must look at the number first.
        if (ball.player is { } holder)
            writer.squishHomeAway(holder.team.homeAway);
        // With flights whose t is 10, 20 and 30 and a time of 25, the last two are sent. If none
        // has begun, -1 becomes 0 and all are sent.
        int first = Math.Max(ball.sections.FindLastIndex(flight => flight.t <= time), 0);
        List<p3d> flights = ball.sections.Skip(first).ToList();
        writer.squish(flights.Count);
        foreach (p3d flight in flights)
        {
            writer.squishV3d(flight.kickPosition);
            writer.squishV3d(flight.kickVelocity);
            writer.squishFloat(flight.friction);
            writer.squishFloat(flight.airFriction);
            writer.squish(flight.sections.Count);
            foreach (cCurveSection section in flight.sections)
            {
                writer.squishFloat(section.t);
                writer.squishV3d(section.pos);
                writer.squishV3d(section.vel);
                writer.squishV3d(section.force);
            }
            writer.squishFloat(flight.t);
        }
    }
}
