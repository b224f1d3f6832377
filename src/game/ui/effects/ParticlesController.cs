namespace Zavo;

/// <summary>Coins or gems that spring out of the page and, after a moment, fly into their counter in the top bar.</summary>
public sealed class ParticlesController : Component
{
    private const int Most = 150;
    private const float LifeSeconds = 4, FreeSeconds = 2, Gravity = 260, Arrived = 6;

    private readonly ParticleField field;
    private readonly bool isCash;
    private Particle[] particles = [];
    private Widget? pointToMoveTo;
    private float timer, lerpT;
    private bool isInitialised;

    private ParticlesController(bool isCash, ParticleField field) => (this.isCash, this.field) = (isCash, field);

    /// <summary>Put it above the pages and call <see cref="InitialiseParticles"/> with what was earned.</summary>
    public static ParticlesController Create(bool isCash)
    {
        var field = new ParticleField(isCash ? Look.Premium : Look.Information) { Name = isCash ? "CashParticles" : "CreditsParticles" };
        return field.Add(new ParticlesController(isCash, field));
    }

    public void InitialiseParticles(int particleCount)
    {
        particles = new Particle[GetNumberOfParticles(particleCount)];
        foreach (ref Particle particle in particles.AsSpan())
        {
            (float sin, float cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
            particle.Speed = new Vector2(cos, sin * 0.7f - 0.6f) * Chance.Range(90, 420);
            particle.Life = LifeSeconds * Chance.Range(0.85f, 1);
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
        Vector2 target = pointToMoveTo is { IsAlive: true } counter ? counter.AreaOnCanvas.Centre - field.Size / 2 : Vector2.Zero;
        bool isAnyAlive = false;
        foreach (ref Particle particle in particles.AsSpan())
        {
            Move(ref particle, target);
            isAnyAlive |= particle.Life > 0;
        }
        field.Show(particles);
        if (!isAnyAlive)
            Object.Destroy();
    }

    private void Move(ref Particle particle, Vector2 target)
    {
        if (particle.Life <= 0)
            return;
        particle.Life -= Clock.RealDelta;
        if (timer < FreeSeconds || lerpT >= 1)
        {
            particle.Speed.Y += Gravity * Clock.RealDelta;
            particle.Speed *= 1 - 1.2f * Clock.RealDelta;
            particle.Place += particle.Speed * Clock.RealDelta;
            return;
        }
        // The less life is left, the harder it is pulled.
        float pull = Math.Clamp(MathF.Pow(lerpT, Math.Max(0, particle.Life) / (LifeSeconds - FreeSeconds) * 3), 0, 1);
        particle.Place += (target - particle.Place) * pull;
        if (Vector2.Distance(particle.Place, target) < Arrived)
            particle.Life = 0;
    }

    private struct Particle
    {
        public Vector2 Place, Speed;
        public float Life;
    }

    private sealed class ParticleField(Colour colour) : Widget
    {
        private const float Radius = 11;

        private Particle[] shown = [];

        public void Show(Particle[] particles)
        {
            shown = particles;
            Repaint();
        }

        protected override void Paint(Painter painter)
        {
            foreach (Particle particle in shown)
            {
                if (particle.Life <= 0)
                    continue;
                var coin = new Rect(Size / 2 + particle.Place - new Vector2(Radius), new Vector2(2 * Radius));
                painter.Oval(coin, Fill.Down(Colour.Lerp(colour, Colour.White, 0.35f), colour));
                painter.Oval(coin.Grow(-5), Colour.Lerp(colour, Look.GroundTop, 0.25f));
            }
        }
    }
}
