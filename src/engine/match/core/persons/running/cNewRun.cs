namespace ME;

/// <summary>
/// Where a person is at any time: manoeuvres of constant acceleration in time order, and the time after which the
/// person stays where the run ends. Section times and the stop time are absolute; the plain queries take offsets from
/// <see cref="Match.SimTime"/>.
/// </summary>
public partial class cNewRun
{
    [NotCarried] public static cNewRun? LastRunOfPlayerToPerformTackle;

    public readonly EntityId m_EntityId;
    public float m_Stop;

    private readonly List<cRunSection> m_Sections = [];
    [NotCarried] private float cachedPositionTime = -1f;
    [NotCarried] private v3d cachedPosition;

    /// <summary>History goes by the shown time, so no rule may notice how much of it is left.</summary>
    private int droppedSections;

    public cNewRun(EntityId entityId) => m_EntityId = entityId;

    public cNewRun(EntityId entityId, v3d initPosition, float stopTime = 0f) : this(entityId)
    {
        addSection(false, 0f, initPosition, v3d.zero, v3d.zero);
        m_Stop = stopTime;
    }

    public IReadOnlyList<cRunSection> sections => m_Sections;
    public int sectionCount => m_Sections.Count;
    public float stop { get => m_Stop; set => m_Stop = value; }

    public v3d position(float t) => positionAbs(Match.SimTime + t);

    public v3d velocity(float t) => velocityAbs(Match.SimTime + t);

    public v3d positionAbs(float time)
    {
        time = MathF.Min(time, m_Stop);
        if (time != cachedPositionTime)
        {
            cachedPosition = EvaluatePositionUnclamped(time);
            cachedPositionTime = time;
        }
        return cachedPosition;
    }

    public v3d velocityAbs(float time) => EvaluateVelocityUnclamped(MathF.Min(time, m_Stop));

    /// <summary>Goes on beyond the stop time, and back before the first section.</summary>
    public v3d EvaluatePositionUnclamped(float time)
    {
        return m_Sections.Count == 0 ? v3d.zero : m_Sections[Math.Max(getSectionIndex(time), 0)].EvaluatePosition(time);
    }

    public v3d EvaluateVelocityUnclamped(float time)
    {
        return m_Sections.Count == 0 ? v3d.zero : m_Sections[Math.Max(getSectionIndex(time), 0)].EvaluateVelocity(time);
    }

    public v3d endPosition() => m_Sections.Count == 0 ? v3d.zero : m_Sections[^1].EvaluatePosition(m_Stop);

    public v3d endVelocity() => m_Sections.Count == 0 ? v3d.zero : m_Sections[^1].EvaluateVelocity(m_Stop);

    public v3d sectionVel(int index) => m_Sections[index].vel;

    /// <summary>The section in force at an absolute time, or -1 before the first.</summary>
    public int getSectionIndex(float time)
    {
        return m_Sections.Count == 0 ? -1 : SearchHelpers.BinarySearch.FindBeforeOrAtTime(m_Sections, m_Sections.Count, time);
    }

    /// <summary>
    /// Appends a piece where the run stops. The pieces of one manoeuvre, the first not subsequent and the rest so,
    /// share one section.
    /// </summary>
    public void addSection(bool isSubsequent, float duration, v3d pos, v3d vel, v3d acc)
    {
        if (isSubsequent || !IsContinuation(duration, pos, vel, acc))
        {
            // In the first tenth of a second a piece starts at its own length, so that only its start state counts.
            float startTime = m_Stop < 0.1f ? duration : m_Stop;
            AddRunEvent(isSubsequent, startTime, OnGround(pos), OnGround(vel), OnGround(acc));
        }
        m_Stop += duration;
    }

    public void addSection(float duration, v3d pos, v3d vel) => addSection(false, duration, pos, vel, v3d.zero);

    public void addSection(float duration, v3d pos, v3d vel, v3d acc) => addSection(false, duration, pos, vel, acc);

    public void standStill(float t, bool isSubsequent = false)
    {
        addSection(isSubsequent, MathF.Max(t, 0.01f), endPosition(), v3d.zero, v3d.zero);
    }

    /// <summary>The person appears at the position at the current stop time.</summary>
    public void teleport(v3d pos, v3d vel, float t)
    {
        if (m_Stop < 0.1f)
            m_Sections.Clear();
        addSection(false, MathF.Max(t, 0.01f), pos, vel, v3d.zero);
    }

    /// <summary>Brakes harder than asked where a net or a line leaves no room.</summary>
    public float runToStop(v3d startPos, v3d startVel, float accel, bool isSubsequent = false)
    {
        float speed = v3d.length(startVel);
        v3d direction = v3d.normalize(startVel);
        float way = speed * speed / (2f * accel);
        float room = RoomAhead(startPos, direction, way);
        if (room >= way)
        {
            addSection(isSubsequent, speed / accel, startPos, startVel, direction * -accel);
            return speed / accel;
        }

        float duration = 2f * room / speed;
        addSection(isSubsequent, duration, startPos, startVel, duration > 0f ? startVel / -duration : v3d.zero);
        addSection(true, 0f, startPos + direction * room, v3d.zero, v3d.zero);
        return duration;
    }

    public float runToStandstill(float accel, bool isSubsequent = false) =>
        runToStop(endPosition(), endVelocity(), accel, isSubsequent);

    public void slowToStop(float accel, float pauseTime, bool isSubsequent = false)
    {
        runToStandstill(accel, isSubsequent);
        standStill(pauseTime, true);
    }

    /// <summary>Brakes before the stop time, which stays.</summary>
    public bool stopAtEnd(float accel, bool isSubsequent = false)
    {
        if (droppedSections + m_Sections.Count <= 2)
            return false;
        v3d lastVelocity = m_Sections[^1].LastSectionVel;
        float speed = v3d.length(lastVelocity);
        if (!(speed > 0f))
            return false;
        float braking = speed / (2f * accel);
        if (!(m_Stop - m_Sections[^1].LastSectionStartTime - braking > 0f))
            return false;

        float keptStop = m_Stop;
        v3d brakeFrom = positionAbs(keptStop - braking);
        chopEnd(keptStop - braking);
        m_Stop = keptStop - braking;
        addSection(true, braking, brakeFrom, lastVelocity, lastVelocity * (-accel / speed));
        addSection(true, 0f, endPosition(), v3d.zero, v3d.zero);
        m_Stop = keptStop;
        return true;
    }

    private void ClearPositionCache() => cachedPositionTime = -1f;

    private void AddRunEvent(bool isSubsequent, float startTime, v3d pos, v3d vel, v3d acc)
    {
        ClearPositionCache();
        if (isSubsequent)
        {
            AddSubsequentSection(startTime, pos, vel, acc);
            return;
        }
        if (m_Sections.Count > 0 && m_Sections[^1].StartTime == startTime)
            m_Sections.RemoveAt(m_Sections.Count - 1);
        AddSection(startTime, pos, vel, acc);
    }

    // States saved before a rollback keep the section as it was, so it is extended only within its own timeline.
    private void AddSubsequentSection(float startTime, v3d pos, v3d vel, v3d acc)
    {
        if (m_Sections.Count == 0 || m_Sections[^1].TimelineID != Match.TimelineID)
        {
            AddSection(startTime, pos, vel, acc);
            return;
        }
        cRunSection last = m_Sections[^1];
        last.AddSubSection(startTime, pos, vel, acc);
        m_Sections[^1] = last;
    }

    private void AddSection(float startTime, v3d pos, v3d vel, v3d acc)
    {
        TellSection(startTime, pos, vel, acc);
        m_Sections.Add(new cRunSection(startTime, pos, vel, acc));
    }

    /// <summary>Whether a piece would merely go on as the last section does.</summary>
    private bool IsContinuation(float duration, v3d pos, v3d vel, v3d acc)
    {
        if (m_Sections.Count == 0 || m_Sections[^1].TotalSubSections != 1)
            return false;
        cRunSection last = m_Sections[^1];
        return SameXY(last.acc, acc)
            && SameXY(last.EvaluatePosition(m_Stop + duration), cRunSection.EvaluatePositionCurve(duration, pos, vel, acc))
            && SameXY(last.EvaluateVelocity(m_Stop + duration), cRunSection.EvaluateVelocityCurve(duration, vel, acc));
    }

    private static v3d OnGround(v3d v) => new(v.vx, v.vy, 0f);

    private static bool SameXY(v3d a, v3d b) => a.vx == b.vx && a.vy == b.vy;
}
