using System.Numerics;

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

    public Vector3? BallAt(float time) => Ball?.Invoke(time) ?? Touch?.BallAt(time);

    /// <summary>The steps of the run up to, and with, the one whose foot leaves the ground at this time.</summary>
    public Motion RunIn(int side, float leaveTime)
    {
        float landing = leaveTime - Root.GaitAt(leaveTime - 0.1f).PlantedSeconds;
        Foot(side).Step(landing, leaveTime);
        for (int steps = 0; landing > -1 || steps < 2; steps++)
        {
            landing -= Root.GaitAt(landing - 0.15f).StepSeconds;
            Foot(side = -side).Step(landing, landing + Root.GaitAt(landing + 0.1f).PlantedSeconds);
        }
        return this;
    }

    /// <summary>The steps of the run from the one whose foot lands at this time.</summary>
    public Motion RunOn(int side, float landingTime)
    {
        for (int beyond = 0; beyond < 3; side = -side)
        {
            Gait gait = Root.GaitAt(landingTime + 0.08f);
            Foot(side).Step(landingTime, landingTime + gait.PlantedSeconds);
            beyond += landingTime > Length ? 1 : 0;
            landingTime += gait.StepSeconds;
        }
        return this;
    }

    /// <summary>The same gesture with both arms.</summary>
    public Motion Arms(Action<Arm> gesture)
    {
        gesture(LeftArm);
        gesture(RightArm);
        return this;
    }
}
