/*
 * Keeps a list of specks in world space and draws each as a square that faces the viewer. OnUpdate
 * first ages, moves and removes the living ones, then adds new ones through Burst while IsPlaying
 * holds. Make turns the list into corners, taken back to the object's space. Specks don't follow
 * the object once they are born.
 */
using System.Numerics;

namespace Platform;

/// <summary>Many short-lived specks: sparks, confetti, smoke, grass. They stand still while the game's clock does.</summary>
public sealed class ParticleModel : FacingModel
{
    public record struct Particle(Vector3 Place, Vector3 Velocity, float Lifetime, float Remaining, float Size, Colour Colour);

    private readonly List<Particle> living = [];
    /// <summary>
    /// The fraction of a speck not yet born, carried from frame to frame.
    /// </summary>
    private float owed;

    public int Maximum { get; set; } = 200;
    public float PerSecond { get; set; } = 40;
    public float LifetimeSeconds { get; set; } = 1.5f;
    public float Size { get; set; } = 0.1f;

    /// <summary>The middle of the starting speed, and how far it may differ each way.</summary>
    public Vector3 Velocity { get; set; } = new(0, 3, 0);

    public Vector3 Spread { get; set; } = Vector3.One;

    /// <summary>How fast their time runs.</summary>
    public float Speed { get; set; } = 1;
    public float Gravity { get; set; } = 9.81f;
    public Colour[] StartColours { get; set; } = [Colour.White];

    public bool IsPlaying { get; private set; } = true;

    /// <summary>To be read and changed in place by whoever guides them.</summary>
    public List<Particle> Living => living;

    public void Play() => IsPlaying = true;

    /// <summary>No new ones; those in the air live on.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>
    /// Works while stopped too, and drops whatever would go beyond Maximum.
    /// </summary>
    public void Burst(int count)
    {
        for (int i = 0; i < count && living.Count < Maximum; i++)
        {
            Vector3 velocity = Velocity
                + Spread * new Vector3(Chance.Range(-1f, 1f), Chance.Range(-1f, 1f), Chance.Range(-1f, 1f));
            float lifetime = LifetimeSeconds * Chance.Range(0.7f, 1.3f);
            living.Add(new Particle(Object.Position, velocity, lifetime, lifetime, Size * Chance.Range(0.7f, 1.3f),
                Chance.Pick(StartColours)));
        }
    }

    public override (Vector3 Centre, float Radius) Bounds =>
        (Object.Position, (Velocity + Spread).Length() * LifetimeSeconds + Size);

    protected override void OnUpdate()
    {
        float seconds = Clock.Delta * Speed;
        // Runs backwards, because RemoveAt shifts the later ones down.
        for (int i = living.Count - 1; i >= 0; i--)
        {
            // A copy, as Particle is a struct; changes count only once it is written back.
            Particle one = living[i];
            one.Remaining -= seconds;
            one.Velocity -= new Vector3(0, Gravity * seconds, 0);
            one.Place += one.Velocity * seconds;
            if (one.Remaining > 0)
                living[i] = one;
            else
                living.RemoveAt(i);
        }
        if (!IsPlaying)
            return;
        // At 40 per second and 1/60 s a frame, 0.67 is owed and none is born; the next frame makes
        // 1.33, so one is born and 0.33 stays.
        owed += PerSecond * seconds;
        Burst((int)owed);
        // Also takes off those that Burst had no room for, so a full list builds up no backlog.
        owed -= (int)owed;
    }

    protected override void Make(Vector3 eye, Vector3 right, Vector3 up)
    {
        foreach (Particle one in living)
        {
            Vector3 x = right * one.Size / 2, y = up * one.Size / 2;
            // Full strength until the last third of the life, then fading evenly: with a tenth
            // left, 0.1 * 3 gives 0.3 of the alpha.
            Colour colour = one.Colour.WithAlpha(one.Colour.A * MathF.Min(one.Remaining / one.Lifetime * 3, 1));
            Add(Object.ToLocal(one.Place - x - y), Object.ToLocal(one.Place - x + y),
                Object.ToLocal(one.Place + x + y), Object.ToLocal(one.Place + x - y), colour, colour);
        }
    }
}
