/*
 * Turns one entry into the metadata that goes with its clip. Measure bakes the motion once,
 * samples the height of both soles at every frame, and settles the frames of touch and input;
 * contacts, root path, footfalls and velocities are then derived from these. Places come in two
 * spaces: the clip's, whose origin and heading are the root's at time 0, and the figure's own at a
 * given frame. Nothing is kept between calls, as clip, soles and frames are handed on as
 * arguments.
 */
using System.Numerics;
using Platform;
using VisualEngine;
using static Content.Shaping;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Content;

/// <summary>Bakes a movement and reads from the clip everything by which the match chooses and places it.</summary>
internal static class Measurer
{
    /// <summary>Not the radius: a tall player's scale would lift that into flight.</summary>
    private const float GroundBallHeight = 0.1f;

    /// <summary>
    /// Metres of sole height. The gap between the two limits keeps a foot that hovers near the
    /// grass from landing again and again.
    /// </summary>
    private const float BlendOutSeconds = 0.25f, DownBelow = 0.004f, UpAbove = 0.018f;

    public static AnimationMetaData Measure(Entry entry)
    {
        Motion motion = entry.Motion;
        Clip clip = motion.Bake();
        (float Left, float Right)[] soles = Soles(clip);
        // A cue replaces the touch as input contact only; the output contact stays on the touch.
        // So HasOutput needs a Touch, and HasPath needs a Touch or a Cue, or reading the missing
        // frame throws.
        int? touchFrame = motion.Touch == null ? null : TouchFrame(motion, clip);
        int? inputFrame = entry.Cue is { } cue ? FrameOf(cue) : touchFrame;
        return new AnimationMetaData
        {
            Clip = clip,
            MirroredClip = entry.HasPath || entry.Tags == Tag.None ? clip.Mirrored(clip.Name + "_Mirrored") : null,
            TagContainer = new AnimationTagContainer(entry.Tags),
            InputContact = inputFrame is { } input ? Contact(entry, clip, input) : null,
            OutputContact = entry.HasOutput ? Contact(entry, clip, touchFrame!.Value) : null,
            RootMotionMovement = entry.HasPath ? Path(clip, inputFrame!.Value - entry.BlendLead, soles) : null,
            LocomotionMetaData = FootFalls(clip, soles, Enumerable.FirstOrDefault),
            LocomotionEndMetaData = FootFalls(clip, soles, Enumerable.LastOrDefault),
            QueryData = QueryDataStore.Of(
            [
                .. entry.Data, (QueryDataType.MovementInitialVelocity, Velocity(clip, 1)),
                (QueryDataType.MovementFinalVelocity, Velocity(clip, clip.LastFrame)),
            ]),
        };
    }

    public static LocomotionMetaData FootFalls(Clip clip) => FootFalls(clip, Soles(clip), Enumerable.FirstOrDefault);

    /// <summary>
    /// The mean over the interval that ends at the frame, hence the frame must be at least 1. It is
    /// measured in the clip's space, not along the figure's heading at that moment.
    /// </summary>
    private static MovementVelocityData Velocity(Clip clip, int frame)
    {
        (float from, float to) = (clip.TimeOf(frame - 1), clip.TimeOf(frame));
        return new MovementVelocityData
        {
            MovementVelocity = (clip.TravelAt(to).Position - clip.TravelAt(from).Position) / (to - from)
        };
    }

    private static int FrameOf(float seconds) => (int)MathF.Round(seconds * Clip.FramesPerSecond);

    /// <summary>The frame in which the surface is nearest to the ball's place; for a miss, the one that was meant.</summary>
    private static int TouchFrame(Motion motion, Clip clip)
    {
        Touch touch = motion.Touch!;
        int meant = FrameOf(touch.Time);
        if (!touch.Meets)
            return meant;
        var pose = new Pose();
        // Searches three frames either side of the meant one. Each frame of distance costs a
        // centimetre, so a frame two away wins only if the surface is over 2 cm nearer there. The
        // ball is held at its place of touch and turned into the figure's space, where the sampled
        // pose lives.
        return Enumerable.Range(meant - 3, 7).MinBy(frame =>
        {
            float time = clip.TimeOf(frame);
            clip.Sample(time, pose);
            // A hand that rests on the ball is equally near in several frames.
            return Vector3.Distance(touch.Surface.BallOn(pose),
                Turned(touch.Ball - motion.ClipRootAt(time), -motion.Root.HeadingAt(time)))
                + 0.01f * Math.Abs(frame - meant);
        });
    }

    private static BallContactDataSO Contact(Entry entry, Clip clip, int frame)
    {
        (RootPath root, Touch? touch) = (entry.Motion.Root, entry.Motion.Touch);
        // The root's heading at the start is taken off to get from the motion's space to the
        // clip's, just as baking does with the travel.
        float time = clip.TimeOf(frame), startHeading = root.HeadingAt(0);
        var pose = new Pose();
        clip.Sample(time, pose);
        // Without a touch, the hips stand in for the surface and the figure's own root for the
        // ball.
        Bone bone = touch?.Surface.Bone ?? Bone.Hips;
        (Vector3 travel, float turn) = clip.TravelAt(time);
        // The clip holds its turn in radians, while Turned expects degrees.
        float heading = float.RadiansToDegrees(turn);
        Vector3 bonePlace = pose.PlaceOf(bone).Position;
        // Taken at this frame's time, so a cue before the touch sees the ball still on its way.
        Vector3 ball = touch == null ? travel : Turned(touch.BallAt(time) - entry.Motion.ClipRootAt(0), -startHeading);
        Vector3 ballSeen = Turned(ball - travel, -heading);
        (Vector3 coming, Vector3 going) = (Flat(touch?.In ?? default), Flat(touch?.Out ?? default));
        // The score of a kick punishes every turn but none.
        bool isTurned = coming != default && going != default && (entry.Tags & Tag.KickBall) == 0;
        return new BallContactDataSO
        {
            contactData = new BallContactData
            {
                m_ContactBone = bone,
                m_BoneWorldPosition = bonePlace,
                m_OffsetFromBone = ballSeen - bonePlace,
                m_BallPosition = ballSeen,
                m_BallDirection = Rotations.Normalize(Turned(touch?.In ?? default, -startHeading - heading)),
                m_ContactTime = time,
                PreparationTime = time,
                m_contactMovementData = travel == default ? ContactMovementData.NoMovement : ContactMovementData.Movement,
                UseRootmotionPath = entry.HasPath,
                m_CharacterRelativePosition = Flat(travel - ball),
                m_CharacterRelativeRotation = Wrapped(startHeading + heading),
                BallIdealHeight = ball.Y <= Touch.BallRadius + 0.001f ? GroundBallHeight : ball.Y,
                BallEntryDirection = new Vector3(0, DegreesOf(coming), 0),
                BallExitDirection = new Vector3(0, isTurned ? TurnBetween(coming, going) : 0, 0),
                BallExitSpeed = going.Length(),
                BallExitSpeedLower = entry.BallSpeed.Lower,
                BallExitSpeedUpper = entry.BallSpeed.Upper,
            },
        };
    }

    /// <summary>Whole degrees, so that straight on is exactly 0 and straight back keeps its side.</summary>
    private static float TurnBetween(Vector3 coming, Vector3 going)
    {
        // A turn of -179.8 rounds to -180 and is given as 180, so straight back has one value.
        // Adding 0 makes a plain zero of the negative zero that -0.3 rounds to.
        float degrees = MathF.Round(Wrapped(DegreesOf(going) - DegreesOf(coming)));
        return degrees == -180 ? 180 : degrees + 0;
    }

    private static RootMotionMovementSO Path(Clip clip, int blendInFrame, (float Left, float Right)[] soles)
    {
        // Starts at frame 1, for at frame 0 the travel is zero by the way the clip is baked.
        var samples = Enumerable.Range(1, clip.LastFrame).Select(frame =>
        {
            (Vector3 travel, float turn) = clip.TravelAt(clip.TimeOf(frame));
            return new RootMotionMovementSection.RootMotionMovement(
                clip.TimeOf(frame), travel, Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn));
        });
        // Positive while the left boot is the higher one. A key at every third frame: with a last
        // frame of 50, the last key is at 48.
        var placement = new Curve();
        for (int frame = 0; frame <= clip.LastFrame; frame += 3)
            placement.AddKey(clip.TimeOf(frame), soles[frame].Left - soles[frame].Right);
        return new RootMotionMovementSO(new RootMotionMovementSection(0, clip.Length, samples))
        {
            BlendInLength = clip.TimeOf(blendInFrame),
            BlendOutLength = BlendOutSeconds,
            m_FootPlacementCurve = placement,
        };
    }

    /// <summary>For each frame, how far each boot is above the grass.</summary>
    private static (float Left, float Right)[] Soles(Clip clip)
    {
        // One pose serves all frames; Height reads whatever was sampled last, so the sampling has
        // to come first.
        var pose = new Pose();
        var soles = new (float, float)[clip.LastFrame + 1];
        for (int frame = 0; frame < soles.Length; frame++)
        {
            clip.Sample(clip.TimeOf(frame), pose);
            soles[frame] = (Height(Bone.LeftFoot), Height(Bone.RightFoot));
        }
        return soles;

        float Height(Bone foot)
        {
            (Vector3 ankle, Quaternion turn) = pose.PlaceOf(foot);
            // The lower of heel and ball counts, so a foot on its heel or on tiptoe is down as
            // well. The ball's standing height is taken off, which makes 0 the level of a standing
            // foot; a sunken one gives less.
            return ankle.Y
                + MathF.Min(Vector3.Transform(Footing.Heel, turn).Y, Vector3.Transform(Footing.Ball, turn).Y - Footing.Ground);
        }
    }

    /// <summary>
    /// The pick takes the first or the last landing of each foot, left before right; -1 says that
    /// the foot never lands.
    /// </summary>
    private static LocomotionMetaData FootFalls(
        Clip clip, (float Left, float Right)[] soles, Func<IEnumerable<float>, float, float> pick) =>
        new(pick(Landings(clip, frame => soles[frame].Left), -1), pick(Landings(clip, frame => soles[frame].Right), -1));

    private static IEnumerable<float> Landings(Clip clip, Func<int, float> sole)
    {
        // At the start there is no earlier state, so the lower limit decides: a foot that begins
        // 10 mm up counts as in the air, and its coming down is a landing.
        bool isUp = sole(0) > DownBelow;
        for (int frame = 1; frame <= clip.LastFrame; frame++)
        {
            if (isUp && sole(frame) <= DownBelow)
                yield return clip.TimeOf(frame);
            // A foot on the ground must rise above 18 mm to count as up, and then stays up until
            // it is at 4 mm or less. Heights of 0, 10, 3 mm give no landing; 0, 20, 10, 3 give
            // one, at the last.
            isUp = sole(frame) > (isUp ? DownBelow : UpAbove);
        }
    }
}
