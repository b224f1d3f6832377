/*
 * Places the aiming circle at the start of a restart and moves it with the stick.
 * SetInitialPosition picks the starting point and UIMode from the engine state and records
 * startPosition, from which MoveCursor measures the greatest distance. On the pitch the circle
 * travels in X and Z, in the goal in Y and Z. goalPosition has to be set before either of them
 * runs.
 */
using static ME.engineStates;
using static ME.PitchData.Dimensions;
using static ME.PitchData.Dimensions.Pitch;

namespace Zavo;

/// <summary>Where the target begins and where the stick may take it. Places are scene points.</summary>
public sealed partial class SetPieceTargetUI
{
    private const float Crossbar = Goal.CrossbarHeight, Post = Goal.Width / 2, NearPost = 2.75f, Raised = 0.2f;

    private Vector3 goalPosition, startPosition;
    private float MaxDistanceOfTarget, MinDistanceOfTarget;
    private bool DoWeCareAboutTargetDistToPlayer = true;

    /// <param name="h">With <paramref name="v"/>, the stick's direction on the pitch.</param>
    public void MoveCursor(float h, float v, float speed)
    {
        if (!inUse || IsFrozen)
            return;
        // Set even when the step is refused below, so the circle counts as aimed from the first
        // call that gets this far.
        MovedCursor = true;
        float step = Math.Clamp(speed, 0, 1) * UIMoveMaxSpeed * Clock.Delta;
        Vector3 from = Object.Position, to = from;
        if (UIMode == SetPieceUIMode.Pitch)
        {
            to.X = Within(from.X, step * h, -HalfLength, HalfLength);
            to.Z = Within(from.Z, -step * v, -HalfWidth, HalfWidth);
        }
        else
        {
            (h, v) = AsIfSeenFromTheFront(h, v);
            to.Y = Within(from.Y, step * h * (from.X < 0 ? -1 : 1), 0, Crossbar);
            to.Z = Within(from.Z, -step * v, goalPosition.Z - Post, goalPosition.Z + Post);
        }
        // A shot from a free kick skips both distance tests, and only the bounds given to Within
        // hold the circle.
        if (!DoWeCareAboutTargetDistToPlayer || Vector3.Distance(to, startPosition) < MaxDistanceOfTarget && MayMove(from, to))
            Object.Position = to;

        // A step over the edge is dropped whole, not shortened: at 0.3 below most, a step of 0.5
        // leaves the value as it is, while the other axis can still move.
        static float Within(float now, float by, float least, float most) =>
            now + by >= least && now + by <= most ? now + by : now;
    }

    /// <summary>The camera looks from the taker at the goal, so up on the stick would lead aside as well.</summary>
    private (float H, float V) AsIfSeenFromTheFront(float h, float v)
    {
        if (SwipeLayer.Camera?.Object.Forward is not { } view)
            return (h, v);
        // With the camera looking along X straight at the goal, both angles are equal and the
        // stick is turned by 0 before its sign flips.
        float front = MathF.CopySign(MathF.PI / 2, goalPosition.X);
        Vector2 stick = -AnalogStick.RotateStick(new Vector2(h, v), front - MathF.Atan2(view.X, view.Z));
        return (stick.X, stick.Y);
    }

    private bool MayMove(Vector3 from, Vector3 to)
    {
        Vector3 kicker = Scene.GetCurrentPlayerOnBall()?.GetPositionAbs(Scene.time).ToScreen() ?? startPosition;
        // Refuses a place behind the kicker: with him at X -45 and the circle bound for -48, the
        // product is -3 * -45 = 135, above 0.
        if (Match.engineStateVal is KEEPER_KICK_PREPARE or GOAL_KICK_PREPARE && (to.X - kicker.X) * kicker.X > 0)
            return false;
        float distance = Vector3.Distance(to, kicker);
        // Inside the minimum a step still passes if it brings the circle no nearer, so that it can
        // get out: with a minimum of 10, going from 6 to 7 passes and from 6 to 5 does not.
        return distance >= MinDistanceOfTarget || distance >= Vector3.Distance(from, kicker);
    }

    /// <summary>A penalty that nobody aims goes to one side, mostly near the post.</summary>
    private Vector3 UnaimedPenalty()
    {
        if (KickButton.Kicker == null)
            return goalPosition;
        // Only the sign counts: the circle goes 2.75 to one side of the goal's middle, or stays in
        // the middle at 0.
        float side = new PerformDefaultShot(default, default, 0).GetYDestinationPosition();
        return goalPosition + new Vector3(0, Crossbar / 2, -MathF.Sign(side) * NearPost);
    }

    private void SetInitialPosition(cPlayer taker)
    {
        Vector3 from = startPosition = taker.GetPositionAbs(Scene.time).ToScreen();
        bool isFreeKickShot = Match.engineStateVal == FREE_KICK_PREPARE
            && VornCameraController2.Instance?.nextCameraMode == VornCameraController2.eMode.FreeKickShot;
        var corner = new Vector3(from.X < 0 ? -HalfLength : HalfLength, 0, from.Z < 0 ? -HalfWidth : HalfWidth);
        DoWeCareAboutTargetDistToPlayer = !isFreeKickShot;
        (Object.Position, UIMode) = Match.engineStateVal switch
        {
            KEEPER_KICK_PREPARE or GOAL_KICK_PREPARE => OnPitch(from / 2),
            THROW_IN_PREPARE => OnPitch(from - 6 * MathF.Sign(from.Z) * Vector3.UnitZ),
            CORNER_PREPARE => OnPitch((0.85f * corner + 0.8f * goalPosition) / 2),
            PENALTY_PREPARE => (UnaimedPenalty(), SetPieceUIMode.Goal),
            FREE_KICK_PREPARE when isFreeKickShot => (goalPosition, SetPieceUIMode.Goal),
            FREE_KICK_PREPARE => OnPitch(from + 5 * Rotations.Normalize(goalPosition - from)),
            _ => (Object.Position, UIMode),
        };
        CircleDisplay.LiesFlat = UIMode == SetPieceUIMode.Pitch;
        CircleDisplay.StartWidth = CircleDisplay.EndWidth = CircleDisplay.LiesFlat ? PitchWidth : PenWidth;

        static (Vector3, SetPieceUIMode) OnPitch(Vector3 point) => (point with { Y = Raised }, SetPieceUIMode.Pitch);
    }
}
