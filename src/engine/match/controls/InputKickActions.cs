using static ME.SwipeKickConstants;
using static ME.SwipeKickShoot;

namespace ME;

/// <summary>Makes the engine's inputs of what the user did, and fills the stores that the rules read.</summary>
public static partial class InputKickActions
{
    public const float k_jogDist = 10, k_runDist = 15, k_walkSpeed = 1, k_jogSpeed = 1.5f, k_runSpeed = 2;
    public const float ThrowInMaxDist = 45;

    private const float DoubleTapSpeed = 2.1f, SwipeCurlScale = 12;

    /// <summary>How a user's pass is to be played.</summary>
    public class PassSettings
    {
        public v3d target;
        public v3d curl;
        public float power;
        public bool alongGround;
        public bool lofted;
        public bool forceTurnover;
        public bool canIntercept = true;
        public bool OverrideCurl;

        /// <summary>The place was drawn from the circle with which the user aimed a restart.</summary>
        public bool IsInTarget;
    }

    private static cMatch Match => cMatch.instance;

    private static cState Shown => Match.currentState!;

    private static SwipeKickInputController Controls => SwipeKickInputController.Instance;

    public static void Pass(SwipeInputData data, SwipeEndData end)
    {
        if (IsShot(data, end))
            Shoot(data, end);
        else
            Match.Inputs.AddInput(new MatchInputPass(data.Time, data.Target.PlayerInControl!, SettingsOf(end), end.PlayerNum));
    }

    /// <summary>A pass drawn along the pitch into the six-yard box is a low shot, and gets its part of the goal here.</summary>
    public static bool IsShot(SwipeInputData data, SwipeEndData end)
    {
        int direction = data.Target.PlayerInControl!.team.goalDirection;
        Vector3 way = end.HitPoint - end.StartHitPoint;
        if (way.Length() <= 1e-5f || MathF.Abs(way.X) <= 0.8f * MathF.Abs(way.Z)
            || !Match.soccerEngine.InSixYardBox(SwipeKickInputController.InputToPitch(end.HitPoint), direction))
            return false;
        float width = Match.soccerEngine.matchSetup.dimensions.goal.vy;
        float aside = direction > 0 ? -end.HitPoint.Z : end.HitPoint.Z;
        if (MathF.Abs(aside) > width / 1.75f)
            return false;
        end.ShotTarget = aside < -width / 8 ? eShotTarget.BottomLeft
            : aside > width / 8 ? eShotTarget.BottomRight : eShotTarget.BottomMiddle;
        return true;
    }

    public static PassSettings GetPassSettings(SwipeEndData end, v3d target)
    {
        v3d ball = Match.ball.getPosition(0);
        target = v3d.clampedPoint(ball, target, SWIPE_MAX_DRIBBLE_RADIUS) with { vz = meConst.BALL_RADIUS };
        return new PassSettings
        {
            target = target,
            power = SwipeKickUtil.GetPassPower(v3d.dist(ball, target)),
            curl = new v3d(end.Curl.vx, 0, end.Curl.vz) * SwipeCurlScale,
        };
    }

    public static void PassSpace(SwipeInputData data, SwipeEndData end) { }

    public static void Shoot(SwipeInputData data, SwipeEndData end)
    {
        ShotData shot = ShotOf(data, end);
        if (Shown.engineStateVal == engineStates.FREE_KICK_PREPARE)
            Controls.SetPieceInputs.FreeKickShootData.SetTarget(shot, Match.teamVal);
        Match.Inputs.AddInput(new MatchInputShoot(data.Time, data.Target.PlayerInControl!, shot));
    }

    public static void Dribble(SwipeInputData data, SwipeEndData end)
    {
        v3d target = new(end.HitPoint), from = data.Target.PitchPosition;
        Match.Inputs.AddInput(new MatchInputDribble(data.Time, data.Target.PlayerInControl!, target - from, target,
            end.doubleTapped ? DoubleTapSpeed : GetDribbleSpeed(target, from)));
    }

    public static float GetDribbleSpeed(v3d target, v3d from) =>
        v3d.dist(target, from) switch { >= k_runDist => k_runSpeed, >= k_jogDist => k_jogSpeed, _ => k_walkSpeed };

    public static void Tackle(SwipeInputData data, cPlayer? tackler, bool slide) => Tackle(data.Time, tackler, slide);

    public static void Tackle() =>
        Tackle(Shown.time, TackleInputStore.GetTacklingPlayerFromInput?.Invoke(Match.managedTeam), slide: false);

    public static void SlideTackle() =>
        Tackle(Shown.time, TackleInputStore.GetSlideTacklingPlayerFromInput?.Invoke(Match.managedTeam), slide: true);

    public static void SlideTackle(SwipeInputData data, SwipeEndData end) => Dribble(data, end);

    public static void KeeperCharge()
    {
        if (Match.UserTeam.GetPlayerWithNumber(Match.UserTeam.getKeeperNum()) is { } keeper)
            Match.Inputs.AddInput(new MatchInputKeeperCharge(Shown.time, keeper));
    }

    private static void Tackle(float time, cPlayer? tackler, bool slide)
    {
        if (tackler == null)
            return;
        Match.Inputs.AddInput(slide ? new MatchInputSlideTackle(time, tackler) : new MatchInputTackle(time, tackler));
        Controls.TackleInputs.SetPlayerToPerformTackle(tackler, time, rollback: false, slide);
    }

    private static PassSettings SettingsOf(SwipeEndData end) =>
        GetPassSettings(end, SwipeKickInputController.InputToPitch(end.HitPoint));

    private static ShotData ShotOf(SwipeInputData data, SwipeEndData end) => CalculateShot(new ShotInput
    {
        ShotTarget = end.ShotTarget,
        LineCurvature = end.Curl,
        PlayerShooting = data.Target.PlayerInControl!,
        PowerScale = GetSwipePowerScale(end.SwipeStartPos, end.SwipeEndPos),
    });
}
