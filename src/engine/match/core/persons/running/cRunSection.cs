namespace ME;

/// <summary>
/// One manoeuvre of a run timeline: a first piece and the pieces that continue it. A value that is copied wherever it
/// is read; the copies share the list of pieces, so each evaluates only as many as it counted itself.
/// </summary>
public struct cRunSection : SearchableStartTime
{
    /// <summary>A dash and the standing after it, so that the list need not grow.</summary>
    private const int UsualPieces = 5;

    public bool IndependentSection;
    [NotCarried] public ulong TimelineID;
    public cRunEntry DefaultEntry;
    public int TotalSubSections;
    public List<cRunEntry>? SubSections;

    public cRunSection(float t, v3d pos, v3d vel, v3d acc)
    {
        DefaultEntry = new cRunEntry(t, pos, vel, acc);
        TotalSubSections = 1;
        TimelineID = Match.TimelineID;
    }

    public float StartTime
    {
        readonly get => DefaultEntry.StartTime;
        set => DefaultEntry.StartTime = value;
    }

    public readonly v3d pos => DefaultEntry.Pos;
    public readonly v3d vel => DefaultEntry.Vel;
    public readonly v3d acc => DefaultEntry.Acc;

    public readonly float LastSectionStartTime => Last.StartTime;
    public readonly v3d LastSectionVel => Last.Vel;
    public readonly v3d LastSectionAcc => Last.Acc;

    private readonly cRunEntry Last => TotalSubSections > 1 ? SubSections![TotalSubSections - 1] : DefaultEntry;

    public static v3d EvaluatePositionCurve(float t, v3d pos, v3d vel, v3d acc)
    {
        float half = t * t * 0.5f;
        return new v3d(
            vel.vx * t + (pos.vx + half * acc.vx),
            vel.vy * t + (pos.vy + half * acc.vy),
            vel.vz * t + (pos.vz + half * acc.vz));
    }

    public static v3d EvaluateVelocityCurve(float t, v3d vel, v3d acc)
    {
        return new v3d(vel.vx + acc.vx * t, vel.vy + acc.vy * t, vel.vz + acc.vz * t);
    }

    public readonly v3d EvaluatePosition(float time)
    {
        cRunEntry piece = PieceAt(time);
        return EvaluatePositionCurve(time - piece.StartTime, piece.Pos, piece.Vel, piece.Acc);
    }

    public readonly v3d EvaluateVelocity(float time)
    {
        cRunEntry piece = PieceAt(time);
        return EvaluateVelocityCurve(time - piece.StartTime, piece.Vel, piece.Acc);
    }

    /// <summary>Appends a piece; callers append in time order.</summary>
    public void AddSubSection(float t, v3d pos, v3d vel, v3d acc)
    {
        // Pieces beyond our own count belong to an older copy, which still evaluates them.
        if (TotalSubSections == 1)
            SubSections = new List<cRunEntry>(UsualPieces) { DefaultEntry };
        else if (SubSections!.Count > TotalSubSections)
            SubSections = SubSections.GetRange(0, TotalSubSections);
        SubSections!.Add(new cRunEntry(t, pos, vel, acc));
        TotalSubSections++;
    }

    /// <summary>The same motion without the pieces that start after a time.</summary>
    public readonly cRunSection Until(float time)
    {
        cRunSection cut = this;
        while (cut.TotalSubSections > 1 && SubSections![cut.TotalSubSections - 1].StartTime > time)
            cut.TotalSubSections--;
        return cut;
    }

    /// <summary>The rest of the same motion from a time on, as a section of its own.</summary>
    public readonly cRunSection From(float time)
    {
        var rest = new cRunSection(time, EvaluatePosition(time), EvaluateVelocity(time), PieceAt(time).Acc);
        for (int i = 1; i < TotalSubSections; i++)
        {
            cRunEntry piece = SubSections![i];
            if (piece.StartTime > time)
                rest.AddSubSection(piece.StartTime, piece.Pos, piece.Vel, piece.Acc);
        }
        return rest;
    }

    /// <summary>A developer's check: reports where another section begins otherwise.</summary>
    public readonly void equals(cRunSection other)
    {
        cMatch.compare(StartTime, other.StartTime);
        pos.equals(other.pos);
        vel.equals(other.vel);
        acc.equals(other.acc);
    }

    private readonly cRunEntry PieceAt(float time)
    {
        if (TotalSubSections < 2)
            return DefaultEntry;
        int index = SearchHelpers.BinarySearch.FindBeforeOrAtTime(SubSections!, TotalSubSections, time);
        return index < 0 ? DefaultEntry : SubSections![index];
    }

    public override readonly string ToString() => $"t:{StartTime:F3} | ss:{TotalSubSections} | p:{pos} v:{vel} a:{acc}";
}
