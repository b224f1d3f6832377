/*
 * Works out position and velocity from the constant-acceleration entry in force at a time, which
 * EntryAt picks. The properties read and write DefaultEntry alone, so code that moves a whole
 * section must go through ApplyPositionOffset to reach the finer entries too.
 */
namespace VisualEngine;

/// <summary>One section of a run: a single entry, or finer ones in a list that all its copies share.</summary>
public struct RunAccelerationChange(PlayerMovementLogicSourceType createdBy, PlayerMovementLogicSourceType lastModifiedBy,
    List<RunEntry>? subSections, RunEntry entry) : SearchableStartTime
{
    public PlayerMovementLogicSourceType CreatedBySourceType = createdBy;
    public PlayerMovementLogicSourceType LastModifiedBySourceType = lastModifiedBy;
    /// <summary>
    /// A given list must not be empty, as its first entry is read here; the entry argument counts
    /// when there is no list.
    /// </summary>
    public RunEntry DefaultEntry = subSections?[0] ?? entry;
    public int TotalSubSections = subSections?.Count ?? 1;
    public List<RunEntry>? SubSections = subSections;

    public float StartTime
    {
        readonly get => DefaultEntry.StartTime;
        set => DefaultEntry.StartTime = value;
    }

    public Vector3 PositionAtApplication
    {
        readonly get => DefaultEntry.PositionAtApplication;
        set => DefaultEntry.PositionAtApplication = value;
    }

    public Vector3 VelocityAfterApplication
    {
        readonly get => DefaultEntry.VelocityAfterApplication;
        set => DefaultEntry.VelocityAfterApplication = value;
    }

    public Vector3 AccelerationAfterApplication
    {
        readonly get => DefaultEntry.AccelerationAfterApplication;
        set => DefaultEntry.AccelerationAfterApplication = value;
    }

    /// <summary>
    /// Half a second after a start at velocity 4 and acceleration 2, the way is 2 + 0.25 = 2.25.
    /// </summary>
    public readonly Vector3 EvaluatePosition(float time)
    {
        (float start, Vector3 position, Vector3 velocity, Vector3 acceleration) = EntryAt(time);
        float dt = time - start;
        return position + velocity * dt + acceleration * (0.5f * dt * dt);
    }

    public readonly Vector3 EvaluateVelocity(float time)
    {
        (float start, _, Vector3 velocity, Vector3 acceleration) = EntryAt(time);
        return velocity + acceleration * (time - start);
    }

    /// <summary>The caller stores the changed copy back.</summary>
    public void ApplyPositionOffset(Vector3 offset)
    {
        PositionAtApplication += offset;
        // With fewer than two entries, evaluation reads DefaultEntry, which has just been moved.
        if (TotalSubSections < 2)
            return;
        for (int i = 0; i < TotalSubSections; i++)
            SubSections![i] = SubSections[i] with { PositionAtApplication = SubSections[i].PositionAtApplication + offset };
    }

    public override readonly string ToString()
    {
        (float t, Vector3 p, Vector3 v, Vector3 a) = DefaultEntry;
        return $"T: {t}, P: ({p.X}, {p.Z}), V: ({v.X}, {v.Z}), A: ({a.X}, {a.Z}), "
            + $"CB: {CreatedBySourceType}, MB: {LastModifiedBySourceType}";
    }

    private readonly RunEntry EntryAt(float time)
    {
        if (TotalSubSections < 2)
            return DefaultEntry;
        // A time before the first finer entry finds none, and DefaultEntry is then run backwards
        // from its start.
        int index = SearchHelpers.BinarySearch.FindBeforeOrAtTime(SubSections!, TotalSubSections, time);
        return index >= 0 ? SubSections![index] : DefaultEntry;
    }
}
