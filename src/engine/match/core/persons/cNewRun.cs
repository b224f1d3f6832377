namespace ME;

/// <summary>
/// Where a person is at any time: manoeuvres of constant acceleration in time order, and the time after which the
/// person stays where the run ends. Section times and the stop time are absolute; the plain queries take offsets from
/// <see cref="Match.SimTime"/>.
/// </summary>
public partial class cNewRun
{
    public static cNewRun? LastRunOfPlayerToPerformTackle;

    public readonly EntityId m_EntityId;
    public float m_Stop;

    private readonly List<cRunSection> m_Sections = [];
    private float cachedPositionTime = -1f;
    private v3d cachedPosition;

    public cNewRun(EntityId entityId) => m_EntityId = entityId;

    public cNewRun(EntityId entityId, v3d initPosition, float stopTime = 0f) : this(entityId)
    {
        addSection(false, 0f, initPosition, v3d.zero, v3d.zero);
        m_Stop = stopTime;
    }

    public IReadOnlyList<cRunSection> sections => m_Sections;
    public int sectionCount => m_Sections.Count;
    public float stop { get => m_Stop; set => m_Stop = value; }

    public void Clear() => throw new NotImplementedException();
    public void ClearSections() => throw new NotImplementedException();
    public int getSectionIndex(float time) => throw new NotImplementedException();
    public v3d position(float t) => throw new NotImplementedException();
    public v3d velocity(float t) => throw new NotImplementedException();
    public v3d positionAbs(float time) => throw new NotImplementedException();
    public v3d velocityAbs(float time) => throw new NotImplementedException();
    public v3d EvaluatePositionUnclamped(float time) => throw new NotImplementedException();
    public v3d EvaluateVelocityUnclamped(float time) => throw new NotImplementedException();
    public v3d endPosition() => throw new NotImplementedException();
    public v3d endVelocity() => throw new NotImplementedException();
    public v3d sectionVel(int index) => throw new NotImplementedException();
    public void addSection(bool isSubsequent, float duration, v3d pos, v3d vel, v3d acc) => throw new NotImplementedException();
    public void addSection(float duration, v3d pos, v3d vel) => throw new NotImplementedException();
    public void addSection(float duration, v3d pos, v3d vel, v3d acc) => throw new NotImplementedException();
    public void standStill(float t, bool isSubsequent = false) => throw new NotImplementedException();
    public void teleport(v3d pos, v3d vel, float t) => throw new NotImplementedException();
    public float runToStop(v3d startPos, v3d startVel, float accel, bool isSubsequent = false) => throw new NotImplementedException();
    public float runToStandstill(float accel, bool isSubsequent = false) => throw new NotImplementedException();
    public void slowToStop(float accel, float pauseTime, bool isSubsequent = false) => throw new NotImplementedException();
    public bool stopAtEnd(float accel, bool isSubsequent = false) => throw new NotImplementedException();
    public void chopEnd(float time) => throw new NotImplementedException();
    public void ChopEndRelativeToSimTime(float t) => throw new NotImplementedException();
    public void FinishAtTime(float time, bool zeroVelocity = false, bool isSubsequent = false) => throw new NotImplementedException();
    public bool chopStart(float time) => throw new NotImplementedException();
    public bool syncToLiveTime(float liveTime) => throw new NotImplementedException();
    public void MarkSectionsAsIndependent(float startTime, float endTime) => throw new NotImplementedException();
    public void ScaleFromTime(float scale, float lastUnscaledStopTime) => throw new NotImplementedException();
    public void Scale(float scale, int startingIndex) => throw new NotImplementedException();
    public float moveTo(v3d vTo, float topSpeed, float maxAcceleration) => throw new NotImplementedException();
    public float withdrawFromPos(v3d tunnelPos, float speed) => throw new NotImplementedException();
    public float moveToTime(v3d vTo, float t, float a) => throw new NotImplementedException();
    public void FixRun(float currentTime, v3d targetPos) => throw new NotImplementedException();
    public float moveToX(v3d vTo, float arrivalSpeed, float maxSpeed, float acc) => throw new NotImplementedException();
    public void runFromTo(v3d vFrom, v3d vTo, float speed, float t) => throw new NotImplementedException();
    public void leaveOrEnterPitch(v3d pos, v3d exit, int goalDirection, float speed, float t, bool enter) => throw new NotImplementedException();
    public void subApproachPitch(bool enter, v3d entrance, v3d bench, v3d tunnel, float t) => throw new NotImplementedException();
    public v3d GetBenchPosition(v3d[] benches, int goalDirection) => throw new NotImplementedException();
    public v3d GetSubStartPosition(v3d[] entrances, int orderIndex) => throw new NotImplementedException();
}
