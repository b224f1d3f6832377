using static ME.engineStates;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>
/// An assistant referee: patrols one half along one touchline, level with the second-last man of the side that
/// defends it.
/// </summary>
public partial class cLinesman : cPerson
{
    private const float OffTouchline = 33.5f;

    public static bool InUpdate;

    public float acceleration = 8f;
    public bool isOnLeftOfPitch = true;

    /// <summary>A <see cref="linesmanStates"/> value.</summary>
    public int lineState;

    public PatrolArea currentPatrol;
    public cTeam patrolTeam = null!;

    public cLinesman(cSoccerEngine soccerEngine) => m_Pointer = new Linesman(match.m_Pointer!, Id);

    /// <summary>Both sides must know their goal direction by now.</summary>
    public void initState()
    {
        lineState = 0;
        personType = personTypes.LINESMAN;
        patrolTeam = GetTeamToFollow();
        newRun = new cNewRun(Id, getKickoffPosition());
        match.updater.add(0.1f, cEvent.Type.PERSON, this, eventStates.NONE);
    }

    public cLinesmanState saveState(cLinesmanState? oldState = null)
    {
        oldState ??= new cLinesmanState();
        oldState.linesmanState = lineState;
        return oldState;
    }

    public void loadState(cLinesmanState? state)
    {
        if (state == null)
            initState();
        else
            lineState = state.linesmanState;
    }

    public void setRefState(int state) => lineState = state;

    public override void update(float liveTime, cPersonEvent ev)
    {
        InUpdate = true;
        try
        {
            syncToLiveTime(liveTime);
            ReleaseRun();
            float next = linesmanRunState();
            match.updater.add(liveTime + MathF.Max(next, 0.1f), cEvent.Type.PERSON, this, eventStates.NONE);
        }
        finally
        {
            InUpdate = false;
        }
    }

    public override void alert(alerts type, float liveTime)
    {
        if (type != alerts.KICK_OFF)
            return;
        match.updater.removeType(cEvent.Type.PERSON, this);
        match.updater.add(liveTime, cEvent.Type.PERSON, this, eventStates.NONE);
    }

    /// <summary>Chooses the patrol and answers the side that defends its half.</summary>
    public cTeam GetTeamToFollow()
    {
        bool homeAttacksRight = match.teams[TeamID.HOME].goalDirection == 1;
        currentPatrol = (homeAttacksRight, isOnLeftOfPitch) switch
        {
            (true, true) => PatrolArea.BOTTOM_LEFT,
            (true, false) => PatrolArea.TOP_RIGHT,
            (false, true) => PatrolArea.TOP_LEFT,
            (false, false) => PatrolArea.BOTTOM_RIGHT,
        };
        return match.teams[isLeftPatrol() == homeAttacksRight ? TeamID.HOME : TeamID.AWAY];
    }

    public v3d getKickoffPosition() => PatrolPoint(patrolTeam, match.nextStateTime - match.time);

    private bool isTopPatrol() => currentPatrol is PatrolArea.TOP_LEFT or PatrolArea.TOP_RIGHT;

    private bool isLeftPatrol() => currentPatrol is PatrolArea.TOP_LEFT or PatrolArea.BOTTOM_LEFT;

    private float GetLinesmanYPosition() => isTopPatrol() ? -OffTouchline : OffTouchline;

    private float linesmanRunState()
    {
        patrolTeam = GetTeamToFollow();
        (int state, ESI? info) = match.StateForOfficials;

        if (OffsidePosition(info) is { } foul && foul.vx < 0f == isLeftPatrol() && foul.vx != 0f)
        {
            lineState = linesmanStates.OFFSIDE;
            newRun.moveToX(new v3d(foul.vx, GetLinesmanYPosition(), foul.vz), 0f, 9f, 9f);
            return followPlay();
        }

        bool throwIn = state is THROW_IN or THROW_IN_PREPARE
            || (state == OUT_OF_PLAY && match.nextEngineStateVal == THROW_IN_PREPARE);
        bool keepsSignal = state is OUT_OF_PLAY or KICK_OFF_PREPARE or (>= MATCH_END_DEPART and <= PENALTIES_DEPART)
            or MATCH_FIRST_STATE or KICKOFF_LINEUP_SHAKE or (>= SUB_START and <= SWAP_END);
        if (throwIn)
            lineState = CheckIfNeededForThrow(info) ? linesmanStates.THROW_IN : linesmanStates.NONE;
        else if (!keepsSignal)
            lineState = 0;
        return followPlay();
    }

    private v3d? OffsidePosition(ESI? info)
    {
        return OffsideIn(match.prevEngineStateInfo) ?? OffsideIn(info);

        static v3d? OffsideIn(ESI? esi) =>
            esi != null && esi.ContainsKey("foulPos") && esi.GetText("type") == "offside" ? esi.GetVec("foulPos") : null;
    }

    private bool CheckIfNeededForThrow(ESI? info)
    {
        if (info == null || !info.ContainsKey("pPos"))
            return false;
        v3d ball = info.GetVec("pPos");
        return (isTopPatrol() ? ball.vy < 0f : ball.vy > 0f) && (isLeftPatrol() ? ball.vx < 0f : ball.vx > 0f);
    }

    private float followPlay()
    {
        float interval = match.nextStateTime - match.time;
        if (interval <= 0f)
            return 0f;
        v3d target = PatrolPoint(patrolTeam, interval);
        float speed = MathF.Max(MathF.Min(maxiSpeed, v3d.dist(getPosition(0f), target) / interval), 2f);
        return MathF.Min(headFor(target, interval, speed), 1f);
    }

    private v3d PatrolPoint(cTeam followingTeam, float interval)
    {
        v3d lastMan = getLastManPos(followingTeam, interval);
        return lastMan with { vx = Math.Clamp(isLeftPatrol() ? -lastMan.vx : lastMan.vx, -HalfLength, HalfLength) };
    }

    /// <summary>On the linesman's touchline, as far from the halfway line as a side's second-last man in his own half.</summary>
    private v3d getLastManPos(cTeam followingTeam, float interval)
    {
        float deepest = 0f;
        float second = 0f;
        foreach ((_, cPlayer player) in followingTeam.teamPos)
        {
            float depth = -player.getPosition(interval).vx * followingTeam.goalDirection;
            if (depth > deepest)
            {
                second = deepest;
                deepest = depth;
            }
            else if (depth > second)
                second = depth;
        }
        return new v3d(second, GetLinesmanYPosition(), 0f);
    }
}
