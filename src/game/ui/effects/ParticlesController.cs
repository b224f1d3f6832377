namespace Zavo;

/// <summary>Coins or gems that spring out of the page and, after a moment, fly into their counter in the top bar.</summary>
public sealed class ParticlesController : Component
{
    private const int Most = 150;
    private const float ShortestLife = 2.3f, LongestLife = 4, FreeSeconds = 2, Gravity = 150, Drag = 1.6f, Arrived = 6;

    private readonly bool isCash;
    private Particle[] particles = [];
    private Widget? pointToMoveTo;
    private float timer, lerpT;
    private bool isInitialised;

    private ParticlesController(bool isCash) => this.isCash = isCash;

    private Widget Field => (Widget)Object;

    /// <summary>Put it on a page and call <see cref="InitialiseParticles"/> with what was earned.</summary>
    public static ParticlesController Create(bool isCash) =>
        new Widget
        {
            Name = isCash ? "CashParticles" : "CreditsParticles", IgnoresPointer = true,
        }.Add(new ParticlesController(isCash));

    public void InitialiseParticles(int particleCount)
    {
        particles = new Particle[GetNumberOfParticles(particleCount)];
        foreach (ref Particle particle in particles.AsSpan())
        {
            (float sin, float cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
            float size = Chance.Range(26f, 46f);
            particle.Coin =
                new Coin(isCash ? Currency.Cash : Currency.Credits) { Width = size, Height = size, Anchor = Anchor.Centre };
            particle.Speed = new Vector2(cos * 1.4f, sin * 0.7f - 0.2f) * Chance.Range(80f, 620f);
            // Lives of different lengths make a stream of them rather than a lump.
            particle.Life = particle.StartLife = Chance.Range(ShortestLife, LongestLife);
            Field.AddChild(particle.Coin);
        }
        isInitialised = true;
    }

    /// <summary>Small amounts show nearly each coin, large ones as many as there may be.</summary>
    public static int GetNumberOfParticles(int particleCount) => particleCount switch
    {
        >= 0 and <= 10 => 10,
        > 10 and <= 50 => 50,
        > 50 and <= 100 => 100,
        _ => Most,
    };

    protected override void OnStart() =>
        pointToMoveTo = UIController.Instance.TopBar.Find<Widget>(isCash ? "CurrencyBar/Cash" : "CurrencyBar/Credits");

    protected override void OnLateUpdate()
    {
        if (!isInitialised)
            return;
        timer += Clock.RealDelta;
        if (timer >= FreeSeconds)
            lerpT += Clock.RealDelta * 0.5f;
        // Places are counted from the middle of the page. Without a top bar they gather there again.
        Vector2 target = pointToMoveTo is { IsAlive: true } counter
            ? counter.AreaOnCanvas.Centre - Field.AreaOnCanvas.Centre
            : Vector2.Zero;
        foreach (ref Particle particle in particles.AsSpan())
        {
            if (particle.Life <= 0)
                continue;
            Move(ref particle, target);
            particle.Coin.SetActive(particle.Life > 0);
        }
        DestroyParticlesWhenAnimationEnds();
    }

    private void DestroyParticlesWhenAnimationEnds()
    {
        if (Array.TrueForAll(particles, static particle => particle.Life <= 0))
            Object.Destroy();
    }

    private void Move(ref Particle particle, Vector2 target)
    {
        particle.Life -= Clock.RealDelta;
        particle.Speed.Y += Gravity * Clock.RealDelta;
        particle.Speed *= MathF.Exp(-Drag * Clock.RealDelta);
        particle.Coin.Offset += particle.Speed * Clock.RealDelta;
        if (timer < FreeSeconds || lerpT >= 1)
            return;
        // The less life is left, the harder it is pulled.
        float pull = Math.Clamp(MathF.Pow(lerpT, Math.Max(0, particle.Life) / (particle.StartLife - FreeSeconds) * 3), 0, 1);
        particle.Coin.Offset = Vector2.Lerp(particle.Coin.Offset, target, pull);
        if (Vector2.Distance(particle.Coin.Offset, target) < Arrived)
            particle.Life = 0;
    }

    private struct Particle
    {
        public Coin Coin;
        public Vector2 Speed;
        public float Life, StartLife;
    }
}
