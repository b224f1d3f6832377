using ME;

namespace VisualEngine;

public sealed partial class QueryInformation
{
    private const float HeadingSeconds = 0.3f;

    /// <summary>Starts afresh for another event and another player.</summary>
    public QueryInformation Capture(BallTimeline ballTimeline, AnimationPlayerNode node, float contactTime,
        FixedDirection fixedDirection, float timeOffset = 0, bool captureOffsets = false)
    {
        (ContactTime, PlayerScale) = (contactTime, node.PlayerHeightScale);
        CapturePositions(ballTimeline, node, contactTime, fixedDirection, timeOffset, captureOffsets);
        return this;
    }

    public void CapturePositions(BallTimeline ballTimeline, AnimationPlayerNode node, float contactTime,
        FixedDirection fixedDirection, float timeOffset, bool captureOffsets)
    {
        PositionData ball = BallPositionData, player = CharacterPositionData;
        ball.Begin(BallAt(contactTime + timeOffset));
        player.Begin(node.GetRunPosition(contactTime), node.GetRotation(contactTime));
        for (int step = 1; step <= PositionData.k_TotalSteps; step++)
        {
            float before = contactTime - step * PositionData.k_Interval, after = contactTime + step * PositionData.k_Interval;
            ball.PositionsBeforeContact.Add(BallAt(before));
            ball.PositionsAfterContact.Add(BallAt(after));
            player.PositionsBeforeContact.Add(node.GetRunPosition(before));
            player.PositionsAfterContact.Add(node.GetRunPosition(after));
            player.RotationsBeforeContact.Add(node.GetRotation(before));
            player.RotationsAfterContact.Add(node.GetRotation(after));
        }
        FixDirection(fixedDirection);
        ContactDiff = captureOffsets ? player.PositionAtContactXZ - ball.PositionAtContactXZ : Vector3.Zero;
        (ContactDist, ContactDiffNormalised) = (ContactDiff.Length(), Rotations.Normalize(ContactDiff));

        Vector3 BallAt(float time) => ballTimeline.GetPosition(time, considerHolding: false);
    }

    private void FixDirection(FixedDirection fixedDirection)
    {
        PositionData ball = BallPositionData, player = CharacterPositionData;
        Vector3 playerBefore = player.GetPositionRelativeToContactTime(-HeadingSeconds);
        (Vector3 origin, Vector3 target) = fixedDirection switch
        {
            FixedDirection.BallOut => (ball.PositionAtContactXZ, ball.GetPositionRelativeToContactTime(HeadingSeconds)),
            FixedDirection.PlayerOut => (player.PositionAtContactXZ, player.GetPositionRelativeToContactTime(HeadingSeconds)),
            FixedDirection.PlayerIn => (playerBefore, player.PositionAtContactXZ),
            _ => (ball.GetPositionRelativeToContactTime(-HeadingSeconds), ball.PositionAtContactXZ),
        };
        // A resting ball lies its radius above its own ground point, so only the way across the ground tells that it rests.
        if (fixedDirection is FixedDirection.PlayerIn or FixedDirection.BallIn
            && (target - origin with { Y = 0 }).Length() < 0.01f)
            (origin, target) = (playerBefore, ball.PositionAtContactXZ);
        MotionFixedDirection = fixedDirection;
        BaseAnimationRotation = cRot.clamp(RotationHelpers.GetRotationBetween(origin, target)) * Headings.DegreesPerRadian;
    }
}
