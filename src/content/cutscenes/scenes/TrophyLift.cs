using System.Numerics;
using ME;
using ME.Data;
using Platform;
using static Content.Gestures;

namespace Content;

/// <summary>The winners crouch round the man with the cup, and go up with it.</summary>
internal static class TrophyLift
{
    public const float LiftsAt = 2.4f;
    public const int Bearer = 9;

    private const float Seconds = 7.5f;

    /// <summary>The cup's outline: radius by height, from the middle of its handles.</summary>
    private static readonly Track outline = new(
        (-0.24f, 0.09f), (-0.19f, 0.085f), (-0.16f, 0.03f), (-0.08f, 0.025f), (0, 0.09f), (0.12f, 0.13f),
        (0.26f, 0.135f), (0.3f, 0.16f));

    public static SceneObject Make()
    {
        var stage = new Stage(Seconds, 0, -14);
        var setup = new TrophyCutsceneSetup();
        SceneObject[] winners = stage.Figures("WinningTeam", CutsceneBase.NumberOfPlayers);
        stage.Cast(winners, Winner);
        stage.Faces(winners, static (man, now) => now < LiftsAt ? Mood.Smiling : Expression.Joy(man % 2, now - LiftsAt));

        SceneObject cup = stage.Object.AddChild(Cup(Look.Premium));
        Skeleton bearer = winners[Bearer].GetInChildren<Skeleton>()!;
        stage.Prop("Cup", _ => cup.Position = BetweenHands(bearer) + AboveFace(bearer));
        Confetti(stage);

        stage.Add(CutsceneBase.TimelineTrackRoot.Trophy, new CameraTrack("Shots", Shots(stage, Seconds)));
        stage.Caption(LiftsAt + 0.6f, Seconds, () =>
        {
            TeamID side = setup.homeWin ? TeamID.HOME : TeamID.AWAY;
            return new Caption(Broadcast.Words("broadcast-winners"), Broadcast.Side(side).name, side);
        });
        return stage.Finish(setup);
    }

    /// <summary>Near the cup until it is lifted, then back to show them all.</summary>
    public static CameraTrack.Shot[] Shots(Stage stage, float seconds) =>
    [
        stage.Dolly(LiftsAt - 0.2f, new View(0.9f, 1.2f, -3, 28, 1.2f), new View(0.4f, 1.2f, -2.7f, 28, 1.2f)),
        stage.Dolly(seconds - LiftsAt + 0.2f, new View(-0.8f, 0.7f, -4.4f, 38, 1.45f), new View(0.6f, 1, -6.2f, 36, 1.35f)),
    ];

    public static Vector3 BetweenHands(Skeleton bearer) =>
        (bearer.WorldPosition(Bone.LeftHand) + bearer.WorldPosition(Bone.RightHand)) / 2 + new Vector3(0, 0.04f, -0.04f);

    /// <summary>Over his head he holds it by its foot, which would else hide his face.</summary>
    private static Vector3 AboveFace(Skeleton bearer)
    {
        float lifted = BetweenHands(bearer).Y - bearer.WorldPosition(Bone.Head).Y;
        return new Vector3(0, 0.2f * Math.Clamp(lifted / 0.2f, 0, 1), 0);
    }

    public static void Confetti(Stage stage)
    {
        ParticleModel confetti =
            stage.Object.AddChild(new SceneObject("Confetti") { LocalPosition = new Vector3(0, 0, 2.2f) }.Hidden())
            .Add(new ParticleModel
            {
                Material = new Material("Plain"), CastsShadow = false, StartColours = [Look.Premium, Look.Ink, Look.Premium],
                Maximum = 900, PerSecond = 260, LifetimeSeconds = 3.4f, Size = 0.045f,
                Velocity = new Vector3(0, 3.4f, -0.4f), Spread = new Vector3(2.2f, 1.2f, 1), Gravity = 2,
            });
        stage.Prop("Confetti", seconds => confetti.Object.SetActive(seconds > LiftsAt));
    }

    public static Act Winner(int man)
    {
        if (man == Bearer)
            return Act.Standing(0, 0).Doing(HoldsCup).Doing(Crouches, 1.2f, LiftsAt + 0.2f).Doing(LiftsCup, LiftsAt);
        int place = man > Bearer ? man - 1 : man, side = place % 2 * 2 - 1, rank = place / 2;
        float x = side * (0.5f + 0.48f * rank), late = 0.05f * (man * 3 % 7);
        return Act.Standing(x, rank % 2 == 0 ? 1.1f : 0.35f, 180 + 7 * x).Doing(Claps, -1 - late, LiftsAt)
            .Doing(Crouches, 1.2f + late, LiftsAt + 0.2f).Doing(ArmsUp, LiftsAt + late / 2).Doing(Bounces, LiftsAt + late);
    }

    public static SceneObject Cup(Colour metal)
    {
        var mesh = new MeshBuilder().Surface(24, 28, static (u, v) =>
        {
            float height = float.Lerp(-0.24f, 0.3f, v);
            (float sin, float cos) = MathF.SinCos(u * MathF.Tau);
            return new Vector3(-sin * outline.At(height), height, cos * outline.At(height));
        });
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bar([new(side * 0.13f, 0.22f, 0), new(side * 0.21f, 0.23f, 0), new(side * 0.23f, 0.14f, 0),
                new(side * 0.19f, 0.02f, 0), new(side * 0.07f, -0.02f, 0)], 0.014f);
        }
        var cup = new SceneObject("Cup");
        cup.Add(new MeshModel(mesh.Build("cup"),
            new Material("Lit") { IsTwoSided = true }.Set("_Color", metal).Set("_Gloss", 0.9f)));
        return cup;
    }
}
