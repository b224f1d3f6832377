using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>A ball on an empty pitch that can be kicked at any moment of its past or future.</summary>
internal sealed class BallField : Component
{
    private const float SampleStep = 1 / 30f;
    private const int Dots = 90;

    // Many times life size, or nobody would see it from the stand.
    private const float ShownRadius = 0.45f;

    private readonly cMatch match = new();
    private readonly cBall ball;
    private readonly SceneObject shown = new("Ball");
    private readonly CopiesModel path;

    public BallField()
    {
        cMatch.instance = match;
        Match.SimTime = 0;
        ball = new cBall(match);
        ball.initState();
        shown.Add(
            new MeshModel(new MeshBuilder().Ball(Vector3.Zero, new Vector3(ShownRadius)).Build("ball"), new Material("Lit")));
        path = new CopiesModel(new MeshBuilder().Ball(Vector3.Zero, new Vector3(0.12f), 6, 4).Build("dot"), new Material("Lit"))
        {
            CastsShadow = false
        };
    }

    public float Time { get; private set; }

    /// <summary>The latest moment that was seen.</summary>
    public float Latest { get; private set; }

    public bool IsPaused { get; set; }

    public string Outcome { get; private set; } = "Drag across the pitch to kick";

    public v3d Place => ball.getPositionAbs(Time);

    public void GoTo(float time)
    {
        Time = time;
        IsPaused = true;
    }

    public void Kick(v3d velocity, float curl)
    {
        Latest = Time;
        IsPaused = false;
        Send(ball.getPositionAbs(Time), velocity, v3d.rotateXY(v3d.normalize(v3d.flattenZ(velocity)), MathF.PI / 2) * curl);
        Outcome = Follow();
        Mark();
    }

    private void Send(v3d from, v3d velocity, v3d bend)
    {
        Match.SimTime = match.time = Time;
        p3d flight = new(from, velocity, Time);
        flight.addForce(bend);
        ball.kick(flight, checkSides: true);
    }

    /// <summary>Follows the ball off the frame, as often as it meets it, and names how it ends.</summary>
    private string Follow()
    {
        float now = Time;
        string before = "";
        for (int i = 0; i < 5; i++)
        {
            ball.currentP3d.genPoints(ball, 15, SampleStep, false);
            cCollisionInfo? contact = p3d.collidePoints(ball.posList, ball, ball.posListLength, true, SampleStep, 0);
            if (contact == null || contact.hitBoundary)
            {
                Time = now;
                return before + EndOf(contact);
            }
            before = contact.postIndex == 2 ? "Off the bar. " : "Off the post. ";
            Time += contact.t;
            Send(contact.pPos, contact.pVel, v3d.zero);
        }
        Time = now;
        return before;
    }

    private static string EndOf(cCollisionInfo? contact) => contact?.boundaryInfo[0] switch
    {
        null => "Stays on the pitch",
        0 => "Over the goal line",
        1 => "Over the touchline",
        _ => "Goal!",
    };

    private void Mark()
    {
        var copies = new CopiesModel.Copy[Dots];
        for (int i = 0; i < Dots; i++)
            copies[i] = new CopiesModel.Copy(ball.getPositionAbs(Time + i * 0.05f).ToScreen(true), 0,
                Vector3.One, new Colour32(185, 242, 74));
        path.Copies = copies;
    }

    protected override void OnCreated()
    {
        Object.AddChild(shown);
        Object.Add(path);
    }

    protected override void OnUpdate()
    {
        if (!IsPaused)
            Time += Clock.Delta;
        Latest = MathF.Max(Latest, Time);
        shown.Position = Place.ToScreen(true) + new Vector3(0, ShownRadius, 0);
    }
}
