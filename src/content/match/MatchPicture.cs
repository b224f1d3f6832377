using System.Numerics;
using Assets.Character;
using ME;
using ME.Data;
using Platform;

namespace Content;

/// <summary>Shows the people and the ball of a match.</summary>
public sealed class MatchPicture(WatchedMatch watched) : Component
{
    private const float LongestDeedSeconds = 4, LongestLeadSeconds = 0.65f, BallScaleFromAbove = 5;

    private readonly List<MatchFigure> figures = [];
    private readonly (Clip Clip, float Seconds)?[] deeds = new (Clip, float)?[watched.Frame.People.Length];
    private readonly Dictionary<EntityId, int> numbers = [];
    private readonly Dictionary<MatchFilm.Deed, (Clip Clip, float Lead)?> movements = [];
    private SceneObject ball = null!, ring = null!;
    private float shownTime;
    private Vector3 ballPlace;

    /// <summary>From so high a ball of its own size would not be seen.</summary>
    public bool IsFromAbove
    {
        get;
        set
        {
            field = value;
            ball.Children[0].LocalScale = new Vector3(value ? BallScaleFromAbove : 1);
        }
    }

    protected override void OnCreated()
    {
        FixtureInformation.FixtureData fixture = watched.Fixture.Data;
        ball = Object.AddChild(Ball.Make());
        ring = Object.AddChild(MakeRing());
        foreach (cPerson person in watched.Game.Match.persons)
        {
            numbers[person.Id] = figures.Count;
            SceneObject figure = person switch
            {
                cPlayer player => Figure.Make(
                    PersonLook.Of(player.playerSetup),
                    KitLook.Of(player.team.homeAway == TeamID.HOME ? fixture.home : fixture.away)),
                _ =>
                    Figure.Make(new PersonLook(),
                        new KitLook { Shirt = Colour.Black, Shorts = Colour.Black, Socks = Colour.Black }),
            };
            Object.AddChild(figure);
            figures.Add(new MatchFigure(figure));
        }
    }

    protected override void OnLateUpdate()
    {
        MatchFilm.Frame frame = watched.Frame;
        float seconds = frame.Time - shownTime;
        shownTime = frame.Time;
        FindDeeds(frame.Time);
        for (int i = 0; i < figures.Count; i++)
            figures[i].Show(frame.People[i], MathF.Abs(seconds), deeds[i]);
        MoveBall(frame.Ball);
        MarkSteered(frame);
    }

    private static SceneObject MakeRing()
    {
        const float inner = 0.55f, width = 0.2f, height = 0.03f;
        Mesh mesh = new MeshBuilder().Surface(32, 1, static (u, v) =>
        {
            (float sin, float cos) = MathF.SinCos(u * MathF.Tau);
            return new Vector3(sin, 0, cos) * (inner + v * width) + new Vector3(0, height, 0);
        }).Build("ring");
        var ring = new SceneObject("Ring");
        ring.Add(new MeshModel(mesh, new Material("Plain") { IsTwoSided = true }.Set("_Color", Look.Accent))
        {
            CastsShadow = false
        });
        return ring;
    }

    private void MarkSteered(MatchFilm.Frame frame)
    {
        cPlayer? steered = watched.Steering.IsSteered && watched.IsLive ? watched.Steering.Steered : null;
        ring.SetActive(steered != null);
        if (steered != null)
            ring.LocalPosition = frame.People[numbers[steered.Id]].Place with { Y = 0 };
    }

    private void FindDeeds(float time)
    {
        Array.Clear(deeds);
        List<MatchFilm.Deed> all = watched.Film.Deeds;
        for (int i = all.Count - 1; i >= 0 && all[i].Time > time - LongestDeedSeconds * 2; i--)
        {
            if (all[i].Time > time + LongestLeadSeconds || !numbers.TryGetValue(all[i].Person, out int number)
                || deeds[number] != null)
                continue;
            if (MovementOf(all[i], number) is not { } movement)
                continue;
            float since = time - all[i].Time + movement.Lead;
            if (since > 0 && since < movement.Clip.Length)
                deeds[number] = (movement.Clip, since);
        }
    }

    /// <summary>Chosen once, when the deed comes near, so that it does not change on the way.</summary>
    private (Clip Clip, float Lead)? MovementOf(MatchFilm.Deed deed, int number)
    {
        if (movements.TryGetValue(deed, out (Clip, float)? known))
            return known;
        Vector3 ballThen = watched.Game.Match.ball.getPositionAbs(deed.Time).ToScreen(true);
        return movements[deed] = DeedMovements.Of(deed, watched.Frame.People[number], ballThen);
    }

    /// <summary>It rolls as far as it goes.</summary>
    private void MoveBall(Vector3 at)
    {
        Vector3 way = at - ballPlace;
        ballPlace = at;
        ball.LocalPosition = new Vector3(at.X, 0, at.Z);
        SceneObject sphere = ball.Children[0];
        sphere.LocalPosition = new Vector3(0, MathF.Max(at.Y, Ball.Radius) * sphere.LocalScale.Y, 0);
        var axis = new Vector3(way.Z, 0, -way.X);
        if (axis.LengthSquared() > 1e-6f)
            sphere.LocalRotation = Quaternion.Normalize(
                Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), axis.Length() / Ball.Radius) * sphere.LocalRotation);
    }
}
