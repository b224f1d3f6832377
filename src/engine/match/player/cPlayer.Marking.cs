using static ME.FormationData;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>How dangerous an attacker is, and where a defender stands to press the man on the ball.</summary>
public partial class cPlayer
{
    private const float BoxHalfWidth = 20.15f;
    public const float JoystickHold = 2;

    /// <summary>Between a dribbler and the man before him who bides his time.</summary>
    private const float JockeyDistance = 1.4f;

    /// <summary>The threat of this attacker if he stood at a place; -1 for none.</summary>
    public float GetThreatLevel(v3d playerPos)
    {
        cTeam defending = team.otherTeam;
        threatLevel = -1;
        wideThreat = 0;
        if (currentTacticalPos == TacticalPos.GK)
            return -1;
        threatEndX = MathF.Max(defending.formationReport.formationEdges.backline, threatHighestBeyondX);
        threatRelativePos = new v3d(playerPos.vx * defending.goalDirection + HalfLength, MathF.Abs(playerPos.vy), 0);
        float depth = threatRelativePos.vx;
        float across = threatRelativePos.vy;

        float level = 1;
        if (depth >= threatEndX || across >= BoxHalfWidth)
        {
            threatStartX = threatEndX - threatHighestBeyondX + ThreatBand(currentTacticalPos);
            if (depth > threatStartX)
                return -1;
            float band = threatStartX - threatEndX;
            float share = band > 0 ? Math.Clamp((depth - threatEndX) / band, 0, 1) : 0;
            float width = 1 - Math.Clamp((across - BoxHalfWidth) / 6.85f, 0, 1);
            wideThreat = 0.7f + 0.3f * width;
            level = (1 - Maths.Pow(share, 1.4f)) * wideThreat;
        }
        if (team.homeAway == match.managedTeam && !team.isBot)
            level = Math.Clamp(level + match.m_botAI.CurrentProfile.ThreatLevelBoost, 0, 1);
        threatLevel = Maths.Pow(level, 1.5f);
        return threatLevel;
    }

    public void DetermineMarkingPriority(float interval) =>
        markingRequirement = threat > 0.6f ? MarkingType.TIGHT : threat > 0.1f ? MarkingType.LOOSE : MarkingType.NONE;

    /// <summary>Sends this defender between the man on the ball and the goal.</summary>
    public void CalculatePositionToPressurePlayerOnBall(cPlayer playerWithBall, v3d ballPos)
    {
        int forward = team.goalDirection;
        v3d velocity = playerWithBall.getVelocity(match.nextStateTime - match.time);
        v3d end = playerWithBall.stateEndPosition;
        v3d goalLine = soccerEngine.places.GetClosestGoalLinePoint(forward > 0 ? 0 : 1, end);
        v3d away = v3d.normalize(playerWithBall.startPosition - goalLine);
        float distance = v3d.dist(playerWithBall.startPosition, startPosition);
        v3d backOff = away * Math.Clamp(distance / 5, 1, 4);

        bool userMayTackle = SwipeKickInputController.Instance.TackleInputs.CanTackle(team.homeAway, match.time);
        float reach = (userMayTackle ? cMatchSetup.PRESSURE_PLAYER_DISTANCE : cMatchSetup.Qev_PRESSURE_PLAYER_DISTANCE).value;
        float closeReach =
            (userMayTackle ? cMatchSetup.PRESSURE_PLAYER_CLOSE_DISTANCE : cMatchSetup.Qev_PRESSURE_PLAYER_CLOSE_DISTANCE).value;
        float closeStart =
            (userMayTackle ? cMatchSetup.PRESSURE_PLAYER_CLOSE_START : cMatchSetup.Qev_PRESSURE_PLAYER_CLOSE_START).value;
        float pace =
            (userMayTackle ? cMatchSetup.PRESSURE_PLAYER_ESTIMATED_SPEED : cMatchSetup.Qev_PRESSURE_PLAYER_ESTIMATED_SPEED).value;
        float offset = reach - (reach - closeReach) * Math.Clamp((distance + closeReach) / (closeReach + closeStart), 0, 1);

        float speed = maxSpeed();
        float hurry = Math.Clamp(Maths.Pow(v3d.length(velocity) / playerWithBall.maxSpeed(), 0.7f), 0.2f, 0.9f);
        v3d retreat = away * (-offset * speed * pace * hurry);
        v3d point = cTeam.FirstOrderIntercept(startPosition, v3d.zero, speed * pace, end, retreat, goalLine, -offset) - backOff;

        float carelessness = 1 - Math.Clamp(attributes.marking.value, 0, 1);
        v2d stray = RandomPointInCircle(0.8f, 0.8f, 11, 12);
        point.vx -= MathF.Abs(stray.x) * carelessness * forward;
        point.vy -= stray.y * carelessness;
        float pull = MathF.Min(1 - MathF.Min(v3d.dist(point, startPosition) / 3, 1), 0.8f);
        point += (end - point) * pull;
        if (ModularMatchSections.KeepsOff(this, playerWithBall) && v3d.distXY(point, end) < JockeyDistance)
            point = end - away * JockeyDistance;

        point = v3d.pitchPos(forward, point);
        float furthest = MathF.Abs(point.vy) > 7.15f ? 44 : 43;
        point = new v3d(Math.Clamp(point.vx, -furthest, furthest), Math.Clamp(point.vy, -30, 30), 0);
        formationPitchPos = v3d.pitchPos(forward, point);
        formationPos = formationPitchPos;
        cFormation.MakeFormationRun(this, v3d.pitchPos(forward, v3d.flattenZ(ballPos)), new cFormation.cFormationOptions());
    }

    /// <summary>Whether the user has just moved him with the joystick.</summary>
    public bool IsControlledByUser() => LastThumbstickMoveTime > 0 && match.time < LastThumbstickMoveTime + JoystickHold;

    /// <summary>The point between him and the goal that he attacks.</summary>
    /// <param name="matchTime">Below 0 for the end of the state.</param>
    public v3d GetPositionGoalSide(float distance, float matchTime)
    {
        v3d place = matchTime < 0 ? stateEndPosition : GetPositionAbs(matchTime);
        return place + v3d.normScale(AttackedGoal - place, distance);
    }

    /// <summary>For points near the goal at x = -45.</summary>
    public static v3d clampToPenaltyArea(ref v3d point, float delta)
    {
        float width = BoxHalfWidth - delta;
        point.vx = MathF.Min(point.vx, -28.5f - delta);
        point.vy = Math.Clamp(point.vy, -width, width);
        return point;
    }

    /// <summary>Sends both sides to their shape for a ball position and tells how long that takes.</summary>
    public float formationsToPos(v3d pos, TeamID teamInPlay, cFormation.cFormationOptions? options)
    {
        cTeam side = match.teams[teamInPlay];
        float time = side.formationToBallPos(pos, teamInPlay, options);
        return MathF.Max(0.1f, MathF.Max(time, side.otherTeam.formationToBallPos(pos, teamInPlay, options)));
    }

    private static float ThreatBand(TacticalPos position) => position switch
    {
        TacticalPos.DC or TacticalPos.DM or TacticalPos.FC or TacticalPos.FLR => 30,
        TacticalPos.DLR or TacticalPos.DMLR or TacticalPos.MC or TacticalPos.MLR => 40,
        TacticalPos.AM or TacticalPos.AMLR => 35,
        _ => 0,
    };

    /// <summary>Opens the choice of marking a man, for those whose position asks for it.</summary>
    public void GetMarkPlayerScore()
    {
        cDecisionResult marking = defendingPlayerDecisions.results[(int)eDefensiveDecisions.MARK_PLAYER];
        currentDecisionResult = marking;
        marking.SetAsConsidered();
        if (currentTacticalPos is not (>= FormationData.TacticalPos.DC and <= FormationData.TacticalPos.MLR))
            marking.Reject("Playing in a position not requiring to mark");
    }
}
