using System.Numerics;
using static Content.Shaping;

namespace Content;

/// <summary>How a footballer walks or runs at one velocity, which is given as he sees it: x to his right, z ahead.</summary>
public readonly struct Gait
{
    public static readonly float[] Speeds = [0.3f, 1, 1.8f, 2.6f, 4, 5.5f, 7, 8.7f, 11];

    //                                         0.3     1.0     1.8     2.6     4.0     5.5     7.0     8.7     11
    #pragma warning disable format // aligned by hand
    private static readonly Track cadence = By(1.4f,   1.6f,   2.1f,   2.65f,  2.85f,  3.2f,   3.6f,   4.15f,  4.7f);
    private static readonly Track contact = By(0.95f,  0.78f,  0.56f,  0.27f,  0.21f,  0.16f,  0.13f,  0.11f,  0.09f);
    private static readonly Track drop    = By(0.020f, 0.024f, 0.036f, 0.046f, 0.046f, 0.048f, 0.050f, 0.052f, 0.054f);
    private static readonly Track bob     = By(-.003f, -.012f, -.017f, 0.036f, 0.038f, 0.035f, 0.031f, 0.027f, 0.024f);
    private static readonly Track lean    = By(2,      3,      4,      7,      9,      11,     13,     14,     15);
    private static readonly Track swing   = By(5,      13,     20,     25,     33,     42,     50,     57,     60);
    private static readonly Track elbow   = By(22,     24,     32,     88,     95,     96,     96,     95,     95);
    private static readonly Track twist   = By(1.5f,   5,      7,      7,      8,      9,      9,      9,      9);
    #pragma warning restore format

    /// <summary>By the direction of the run: the hips turn half way into it, until he goes backwards.</summary>
    private static readonly Track opening = new((0, 0), (45, 26), (90, 42), (135, 0), (180, 0));

    /// <summary>A walker turns them further, for his feet pass each other close above the grass.</summary>
    private static readonly Track walkingOpening = new((0, 0), (45, 28), (90, 51), (135, -3), (180, 0));

    /// <summary>The rest of the time on the ground belongs to the heel and the tips of the toes, which roll.</summary>
    private const float PlantedShare = 0.88f;

    public Gait(Vector3 velocity)
    {
        Speed = velocity.Length();
        float degrees = DegreesOf(velocity), moving = Rise(0, 0.3f, Speed);
        Ahead = Speed > 0 ? Mix(1, velocity.Z / Speed, moving) : 1;
        OpeningDegrees = MathF.Sign(degrees) * Rise(0.1f, 1, Speed)
            * Mix(walkingOpening.At(MathF.Abs(degrees)), opening.At(MathF.Abs(degrees)), Running);
        Crabwise = MathF.Abs(MathF.Sin(float.DegreesToRadians(degrees - OpeningDegrees))) * moving;
        Direction = Towards(degrees, moving);
    }

    public float Speed { get; }

    public Vector3 Direction { get; }

    /// <summary>1 forwards, 0 sideways, -1 backwards.</summary>
    public float Ahead { get; }

    public float OpeningDegrees { get; }

    /// <summary>How much of the way the legs still go sideways after the hips have turned.</summary>
    public float Crabwise { get; }

    /// <summary>0 while one foot is always down, 1 with a flight between the steps.</summary>
    public float Running => Rise(1.8f, 2.6f, Speed);

    /// <summary>0 at a jog, 1 with high heels and knees.</summary>
    public float Sprinting => Math.Clamp((Speed - 2.6f) / 6.1f, 0, 1.1f) * Forwards;

    /// <summary>0 for the short, flat steps of a man who goes sideways or backwards.</summary>
    public float Forwards => Rise(-0.3f, 0.7f, Ahead);

    public float StepSeconds => 1 / (cadence.At(Speed) * Haste);

    /// <summary>
    /// Who walks sideways lifts a foot before the leg is stretched: two stretched legs would blend to one in the grass.
    /// </summary>
    public float PlantedSeconds => contact.At(Speed) * PlantedShare / Haste * (1 - 0.28f * Crabwise * (1 - Running));

    public float Drop =>
        drop.At(Speed) * Mix(0.55f, 1, Rise(0, 0.3f, Speed)) + 0.035f * (Haste - 1) / 0.18f * Rise(0, 1.5f, Speed);

    /// <summary>A runner is lowest over his standing foot, a walker highest.</summary>
    public float Bob => bob.At(Speed) * Mix(0.6f, 1, Forwards) * Rise(0, 0.3f, Speed);

    public float LeanDegrees => lean.At(Speed);

    public float ArmSwingDegrees => swing.At(Speed) * Mix(0.55f, 1, Forwards) * Rise(0, 0.3f, Speed);

    public float ElbowDegrees => elbow.At(Speed) + 25 * (1 - Forwards) * (1 - Running) * Rise(0.3f, 1.8f, Speed);

    public float TwistDegrees => twist.At(Speed) * Mix(0.4f, 1, Forwards) * Rise(0, 0.3f, Speed);

    /// <summary>Where the ball of a foot stands in the middle of its step, seen from the hips.</summary>
    public Vector3 Footing(int side)
    {
        float apart = Mix(0.125f, Mix(0.085f, 0.06f, Running), Rise(0, 1, Speed)) + 0.072f * Crabwise + 0.025f * (1 - Forwards);
        return new Vector3(side * apart, 0, Mix(0.1f, 0.005f, Rise(0.3f, 2.2f, Speed) * Forwards));
    }

    public float ToesOutDegrees => Mix(12, 5, Rise(0, 2, Speed));

    private float Haste => 1 + 0.18f * Rise(0.7f, 0, Ahead);

    private static Track By(params float[] values) => new([.. Speeds.Zip(values)]);
}
