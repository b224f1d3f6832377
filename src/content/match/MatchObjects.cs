using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>What stands and moves on the pitch besides the people, with the children that the match scene looks up.</summary>
public static class MatchObjects
{
    private const float FarGoalMetres = 60;

    private static readonly Mesh dot = new MeshBuilder().Ball(Vector3.Zero, new Vector3(0.08f), 6, 4).Build("path dot");
    private static readonly Material white = new Material("Plain") { Queue = Material.TransparentQueue, IsTwoSided = true }
        .Set("_Color", Colour.White.WithAlpha(0.75f));

    public static void Register()
    {
        Resources.Register(SeController.BallTemplate, MakeBall);
        Resources.Register("BallTravelPath", MakeTravelPath);
        Resources.Register("BallTargetPoint", MakeTargetPoint);
        Resources.Register("PitchExtras", MakePitchExtras);
        Hoardings.Register();
    }

    private static SceneObject MakeBall()
    {
        SceneObject ball = Ball.Make(), visual = ball.Children[0];
        visual.Name = "BallVisual";
        SceneObject trail = visual.AddChild(new SceneObject("Trail"));
        trail.SiblingIndex = 0;
        trail.Add(new BallTrail(trail.Add(new LineModel
        {
            StartWidth = 0.02f, EndWidth = 1.7f * Ball.Radius, StartColour = Colour.White.WithAlpha(0), EndColour = Colour.White,
        })));
        SceneObject collider = visual.AddChild(new SceneObject("BallDynamic"));
        collider.Add(new CapsuleCollider { Radius = Ball.Radius, Height = 2 * Ball.Radius });
        collider.Add(new BallCollisionPosition(visual));
        ball.AddChild(new SceneObject("BallLookTarget") { LocalPosition = Vector3.UnitY });
        ball.AddChild(new SceneObject("DashedLine")).Add(new LineModel { Enabled = false });
        return ball;
    }

    private static SceneObject MakeTravelPath()
    {
        var path = new SceneObject();
        path.Add(new BallTravelPath { TemplateDot = static () => Painted("Dot", dot) });
        path.Add(new EveryFrame(() =>
        {
            ShowInPlayOnly();
            HidePassed(path.Children);
        }));
        return path;
    }

    /// <summary>Only the way that the ball still has to go is of use to anybody.</summary>
    private static void HidePassed(IReadOnlyList<SceneObject> dots)
    {
        if (SeController.instance?.ballVisual is not { } ball)
            return;
        (int nearest, float least) = (-1, float.MaxValue);
        for (int i = 0; i < dots.Count; i++)
        {
            float distance = Vector3.DistanceSquared(dots[i].Position, ball.Position);
            if (dots[i].ActiveSelf && distance < least)
                (nearest, least) = (i, distance);
        }
        // The nearest stays, or each frame would find the next one.
        for (int i = 0; i < nearest; i++)
            dots[i].SetActive(false);
    }

    private static SceneObject MakeTargetPoint()
    {
        var rings = new MeshBuilder();
        foreach ((float inner, float width) in (ReadOnlySpan<(float, float)>)[(0, 0.16f), (0.62f, 0.13f)])
        {
            rings.Surface(28, 1, (u, v) =>
                new Vector3(MathF.Sin(u * MathF.Tau), 0, MathF.Cos(u * MathF.Tau)) * (inner + v * width)
                    + new Vector3(0, 0.03f, 0));
        }
        SceneObject target = Painted("Target", rings.Build("landing marker"));
        target.Add(new EveryFrame(ShowInPlayOnly));
        return target;
    }

    /// <summary>They help whoever plays; in a replay they would only lie over the picture.</summary>
    private static void ShowInPlayOnly() =>
        white.Set("_Color", Colour.White.WithAlpha(SeController.instance?.IsInReplay == true ? 0 : 0.75f));

    private static SceneObject Painted(string name, Mesh mesh)
    {
        var item = new SceneObject(name);
        item.Add(new MeshModel(mesh, white) { CastsShadow = false });
        return item;
    }

    private static SceneObject MakePitchExtras()
    {
        var extras = new SceneObject();
        foreach ((string name, int end) in (ReadOnlySpan<(string, int)>)[("Goal1", -1), ("Goal2", 1)])
        {
            extras.AddChild(Pitch.Goal(name, end)).AddChild(Pitch.MovingNet());
            extras.AddChild(new SceneObject(name + "Far") { LocalPosition = new Vector3(end * FarGoalMetres, 0, 0) });
        }
        extras.AddChild(new SceneObject("SunRotationCorrector")).AddChild(new SceneObject("Sun")).Add(StadiumGround.Evening());
        extras.AddChild(Hoardings.Make());
        extras.Add(Hoardings.Controller());
        extras.Add(new MatchLighting(extras.AddChild(new SceneObject("Reflections"))));
        return extras;
    }
}
