namespace ME;

/// <summary>
/// The match's ball: every flight it has taken and the one predicted now, in order of time. The list is also the ball's
/// history, so a rollback only cuts it.
/// </summary>
public partial class cBall
{
    private const float HeldHeight = 1.5f;

    /// <summary>Told of every flight appended.</summary>
    public static Action<p3d>? OnSectionAdded;

    /// <summary>Told the index of every flight removed.</summary>
    public static Action<int>? OnSectionRemoved;

    /// <summary>Time, position, velocity and acceleration of a ball that is held.</summary>
    public static Action<float, v3d, v3d, v3d>? OnHoldAdded;

    public readonly cMatch match;
    public List<p3d> sections = [];
    public p3d currentP3d;
    public float kickTime;
    [NotCarried] public v3d[] posList = new v3d[600];
    public int posListLength;

    /// <summary>The holder now; each new flight takes him over.</summary>
    public cPlayer? player;
    public v3d angVel;
    public v3d currentPos;
    public v3d startPosition;
    public v3d stateEndPosition;
    public int chopEndIndex;

    private readonly Ball m_Pointer;

    public cBall(cMatch match)
    {
        this.match = match;
        m_Pointer = new Ball(match.m_Pointer!);
        AssignPointer();
        currentP3d = new p3d(v3d.zero, v3d.zero, -1);
    }

    public Ball Pointer => m_Pointer;

    public List<p3d> Sections => sections;

    private void AssignPointer()
    {
        m_Pointer.GetPosition = GetPosition;
        m_Pointer.GetPositionAbs = GetPositionAbs;
        m_Pointer.GetVelocity = GetVelocity;
    }

    public void initState() => move(v3d.zero);

    public void setPlayer(cPlayer? player) => this.player = player;

    public float getStartTime() => kickTime;

    public void move(v3d pos) => kick(new p3d(pos, v3d.zero, -1), false, false, match.time);

    public void kickP3d(v3d pos, v3d vel, bool checkGoal = false, bool checkSides = false)
    {
        if (v3d.length(pos) > 150 || v3d.length(vel) > 100)
            cDebugMatch.breaky();
        kick(new p3d(pos, vel, -1), checkGoal, checkSides);
    }

    /// <summary>Starts a flight; whatever was predicted after its start is gone.</summary>
    public void kick(p3d projectile, bool checkGoal = false, bool checkSides = false, float timeToKick = -1)
    {
        chopEnd(projectile.t);
        if (projectile.sections.Count == 0)
            projectile.preCalcSections(checkGoal, checkSides);
        currentP3d = projectile;
        projectile.player = player;
        kickTime = timeToKick >= 0 ? timeToKick : match.time;
        AddSection(projectile);
        cPerson.sendAlert(alerts.BALL_KICKED, kickTime);
        match.HasKickedBallThisState = true;
    }

    public void stop() => Rest(getPosition(0), -1);

    /// <summary>After the whistle: the ball drops and lies still within a second, instead of halting in the air.</summary>
    public void dieDown()
    {
        const float HeavyFriction = 1.6f;
        kick(new p3d(getPosition(0), getVelocity(0), -1) { friction = HeavyFriction, airFriction = HeavyFriction });
    }

    public void stopAtTime(float timeToStop) => Rest(getPosition(timeToStop - match.time), timeToStop);

    private void Rest(v3d place, float timeToKick) =>
        kick(new p3d(v3d.flattenZ(place), v3d.zero, -1), timeToKick: timeToKick);

    public void AddSection(p3d flight)
    {
        sections.Add(flight);
        OnSectionAdded?.Invoke(flight);
    }

    /// <summary>
    /// Forgets every kick from a time on. The flight before them stays whole: without a new kick the ball goes on bouncing.
    /// </summary>
    public void chopEnd(float time)
    {
        int last = sections.Count - 1;
        for (; last >= 0 && sections[last].t >= time; last--)
        {
            sections.RemoveAt(last);
            OnSectionRemoved?.Invoke(last);
        }
        chopEndIndex = Math.Max(last, 0);
    }

    public p3d[] FlightsFrom(float time)
    {
        int first = sections.Count;
        while (first > 0 && sections[first - 1].t >= time)
            first--;
        return first == sections.Count ? [] : [.. sections.Skip(first)];
    }

    /// <summary>Forgets flights that were over before a time.</summary>
    public bool chopStart(float time)
    {
        bool removed = false;
        while (sections.Count > 1 && time > sections[1].t)
        {
            sections.RemoveAt(0);
            OnSectionRemoved?.Invoke(0);
            removed = true;
        }
        return removed;
    }

    public cBallState saveState(cBallState? oldState)
    {
        cBallState state = oldState ?? new cBallState();
        state.currentP3d = currentP3d;
        state.player = player;
        state.sections = [.. sections];
        state.posListLength = posListLength;
        state.posList = [.. posList];
        return state;
    }

    public void loadState(cBallState state)
    {
        player = state.player;
        sections = state.sections;
        currentP3d = state.currentP3d;
        posListLength = state.posListLength;
        posList = state.posList;
    }
}
