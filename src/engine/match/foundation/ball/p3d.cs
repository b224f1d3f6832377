namespace ME;

/// <summary>
/// One flight of the ball. The whole future of a kick is worked out at once, as a list of sections; inside a section the
/// position at any time is a formula. The same kick gives the same sections to the last bit.
/// </summary>
public partial class p3d
{
    public const float goalLineX = PitchData.Dimensions.Pitch.HalfLength;
    public const float goalBackX = 46.95f;
    public const float postY = 3.66f;
    public const float crossbarZ = 2.44f;
    public const float k_MinimumHeight = 0.05f;

    public static readonly v3d DEFAULT_GRAVITY_FORCE = new(0, 0, -meConst.BALL_GRAVITY);

    /// <summary>What a bounce on the grass leaves of the vertical speed, turned round, and of the horizontal speed.</summary>
    public static readonly float[] bounceRatios = [0.5f, 0.9f];

    public v3d kickPosition;
    public v3d kickVelocity;

    /// <summary>Gravity and whatever bends the first section.</summary>
    public v3d kickForce = DEFAULT_GRAVITY_FORCE;
    public int maxBounces = 10;
    public float friction = meConst.BALL_FRICTION;
    public float airFriction = meConst.BALL_AIR_FRICTION;
    public float mass = meConst.BALL_MASS;
    public List<cCurveSection> sections = [];

    /// <summary>Start on the engine clock.</summary>
    public float t;

    /// <summary>Who holds the ball during this flight.</summary>
    public cPlayer? player;
    public bool drawTrajectory;
    public v3d TrajectoryDestination;

    public p3d(v3d pos, v3d vel, float time)
    {
        t = time > 0 ? time : Match.SimTime;
        kickPosition = pos;
        kickVelocity = vel;
        if (pos.vz < 0)
            kickPosition.vz = 0;
        if (kickPosition.vz <= 0 && kickVelocity.vz < 0)
            kickVelocity = Bounced(kickVelocity);
    }

    public bool DrawTrajectory
    {
        get => drawTrajectory;
        set
        {
            drawTrajectory = value;
            if (sections.Count > 0)
                sections[0].DrawTrajectory = value;
        }
    }

    /// <summary>The same kick again, from now on and not yet worked out.</summary>
    public p3d clone() => new(kickPosition, kickVelocity, -1)
    {
        kickForce = kickForce,
        friction = friction,
        airFriction = airFriction,
        maxBounces = maxBounces,
        mass = mass,
    };

    /// <summary>Only before the flight is worked out.</summary>
    public void addForce(v3d force) => kickForce += force;

    public void setFriction(float friction) => this.friction = friction;

    public void setAirFriction(float airFriction) => this.airFriction = airFriction;

    public void setMass(float mass) => this.mass = mass;

    public void setMaxBounces(int maxBounces) => this.maxBounces = maxBounces;

    public void setBounceRatios(float[] ratios) { }

    private static v3d Bounced(v3d velocity) =>
        new(velocity.vx * bounceRatios[1], velocity.vy * bounceRatios[1], -bounceRatios[0] * velocity.vz);
}
