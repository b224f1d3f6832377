using System.Numerics;
using static Content.Shaping;

namespace Content;

/// <summary>
/// A movement told in the ground's space: the root's way, the feet, the ball, and what hips, trunk and arms add to the run
/// that these steps make by themselves. Knees, elbows, the height of the hips and the look at the ball follow when it is baked.
/// </summary>
public sealed partial class Motion
{
    public Motion(string name, float length)
    {
        (Name, Length) = (name, length);
        (Left, Right, LeftArm, RightArm) = (new Steps(this, -1), new Steps(this, 1), new Arm(this, -1), new Arm(this, 1));
    }

    public string Name { get; }

    public float Length { get; }

    public bool IsLooping { get; init; }

    /// <summary>Played over running legs, which it covers and leaves softly.</summary>
    public bool IsUpperBody { get; init; }

    public RootPath Root { get; init; } = RootPath.Still;

    /// <summary>
    /// From below the hips to the clip's own root, in the ground's space, where a rule of placing wants them apart.
    /// </summary>
    public VectorTrack? RootShift { get; set; }

    /// <summary>The time for which the ball is in the right hand.</summary>
    public (float From, float To)? Held { get; set; }

    public Steps Left { get; }

    public Steps Right { get; }

    public Arm LeftArm { get; }

    public Arm RightArm { get; }

    public Touch? Touch { get; set; }

    /// <summary>The ball's whole way, where it is more than a line in and a line out.</summary>
    public Func<float, Vector3>? Ball { get; set; }

    /// <summary>Metres from where the run has the hips, in the figure's own space.</summary>
    public VectorTrack? Hips { get; set; }

    /// <summary>
    /// Degrees of pitch, heading and roll: the hips against the root, the chest against the hips, the head against that.
    /// </summary>
    public VectorTrack? Pelvis { get; set; }

    public VectorTrack? Trunk { get; set; }

    public VectorTrack? Head { get; set; }

    /// <summary>How much of the run's bob, lean and swing shows; all of it unless set.</summary>
    public Track? Stride { get; set; }

    /// <summary>How far the head turns to the ball; fully unless set.</summary>
    public Track? Attention { get; set; }

    /// <summary>
    /// How far the hips turn into a sideways run. Less than in a cycle, for in an action the direction sweeps by.
    /// </summary>
    public float Sidestep { get; init; } = 0.4f;

    public Steps Foot(int side) => side < 0 ? Left : Right;

    public Arm ArmOn(int side) => side < 0 ? LeftArm : RightArm;

    public Vector3 ClipRootAt(float time) => Root.At(time) + (RootShift?.At(time) ?? default);

    public Vector3? BallAt(float time) => Ball?.Invoke(time) ?? Touch?.BallAt(time);

    /// <summary>The steps of the run up to, and with, the one whose foot leaves the ground at this time.</summary>
    public Motion RunIn(int side, float leaveTime)
    {
        float landing = leaveTime - Quicker(leaveTime - 0.3f, leaveTime - 0.1f).PlantedSeconds;
        Foot(side).Step(landing, leaveTime);
        for (int steps = 0; landing > -1 || steps < 2; steps++)
        {
            landing -= Quicker(landing - 0.35f, landing - 0.15f).StepSeconds;
            Foot(side = -side).Step(landing, landing + Root.GaitAt(landing + 0.1f).PlantedSeconds);
        }
        return this;
    }

    /// <summary>The steps of the run from the one whose foot lands at this time.</summary>
    public Motion RunOn(int side, float landingTime)
    {
        for (int beyond = 0; beyond < 3; side = -side)
        {
            Gait gait = Quicker(landingTime + 0.08f, landingTime + 0.28f);
            Foot(side).Step(landingTime, landingTime + gait.PlantedSeconds);
            beyond += landingTime > Length ? 1 : 0;
            landingTime += gait.StepSeconds;
        }
        return this;
    }

    /// <summary>
    /// The steps around something that the right leg does between these times, with the left one standing at its moment.
    /// </summary>
    public Motion OnLeftLeg(float leaveTime, float moment, float landingTime)
    {
        float half = 0.41f / MathF.Max(Root.VelocityAt(moment).Length(), 0.1f);
        Left.Step(MathF.Max(moment - half, leaveTime - 0.2f), MathF.Min(moment + half, landingTime + 0.02f));
        return RunIn(1, leaveTime).RunOn(1, landingTime);
    }

    /// <summary>Leads the right foot to the touch, hanging on its shin by these degrees; gives the ankle's place.</summary>
    public Vector3 FootToBall(float toesDown, float turnedOut)
    {
        Vector3 ankle = Root.Seen(Touch!.Time, Touch.Ball)
            - Vector3.Transform(Touch.Surface.BallCentre, Euler(toesDown * 0.7f, turnedOut, 0));
        Right.Pass(Touch.Time, ankle, toesDown, turnedOut, soleIn: -0.25f * MathF.Max(turnedOut, 0));
        return ankle;
    }

    /// <summary>The same gesture with both arms.</summary>
    public Motion Arms(Action<Arm> gesture)
    {
        gesture(LeftArm);
        gesture(RightArm);
        return this;
    }

    private Gait Quicker(float early, float late) =>
        Root.GaitAt(Root.VelocityAt(early).Length() > Root.VelocityAt(late).Length() ? early : late);
}
