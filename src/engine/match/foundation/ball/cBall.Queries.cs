namespace ME;

/// <summary>Times are offsets from the engine clock, except in the forms whose names end in Abs.</summary>
public partial class cBall
{
    public v3d getPosition(float time)
    {
        p3d flight = findSection(Match.SimTime + time);
        if (flight.player == null)
            return flight.position(null, time);
        v3d held = flight.player.getBallPos(time);
        held.vz = HeldHeight;
        return held;
    }

    public v3d GetPosition(float time) => getPosition(time);

    public v3d getPositionAbs(float time)
    {
        float clock = Match.SimTime;
        Match.SimTime = 0;
        try
        {
            return getPosition(time);
        }
        finally
        {
            Match.SimTime = clock;
        }
    }

    public v3d GetPositionAbs(float time) => getPositionAbs(time);

    public v3d getVelocity(float time)
    {
        p3d flight = findSection(Match.SimTime + time);
        return flight.player?.getBallVel(time) ?? flight.velocity(time);
    }

    public v3d GetVelocity(float time) => getVelocity(time);

    public v3d getVelocityAbs(float time)
    {
        float clock = Match.SimTime;
        Match.SimTime = 0;
        try
        {
            return getVelocity(time);
        }
        finally
        {
            Match.SimTime = clock;
        }
    }

    public cPlayer? getPlayer(float time) => getPlayerAbs(Match.SimTime + time);

    public cPlayer? getPlayerAbs(float time) => findSection(time).player;

    public v3d GetEndPosition() => (sections.Count > 0 ? sections[^1] : currentP3d).position(null, 1);

    /// <summary>The rise of the bounce under way at an absolute time.</summary>
    public float maxHeight(float time)
    {
        p3d flight = findSection(time);
        return flight.maxHeight(time - Match.SimTime);
    }

    /// <summary>For the small map, which reads the first and last component.</summary>
    public Vector3 GetVisualPosition(float time)
    {
        v3d place = getPositionAbs(time);
        return new Vector3(place.vx, -place.vz, -place.vy);
    }

    /// <summary>A rollback to the very start leaves no flight but the last one kicked.</summary>
    public p3d findSection(float t) => sections.Count > 0 ? sections[TravelIndexAtTime(t)] : currentP3d;

    /// <summary>
    /// The flight in force at an absolute time; a new one counts from its very start. Searched from the nearer end.
    /// </summary>
    public int TravelIndexAtTime(float t)
    {
        int last = sections.Count - 1;
        if (t - sections[0].t < sections[last].t - t)
        {
            int i = 0;
            while (i < last && sections[i + 1].t <= t)
                i++;
            return i;
        }
        while (last > 0 && sections[last].t > t)
            last--;
        return last;
    }
}
