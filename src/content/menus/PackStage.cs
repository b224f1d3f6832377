using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>
/// Where packs are opened: a tunnel of light that leads along z to a stage at the origin, with a gate behind it. All of it
/// is light in the dark, and takes the colour of the best card.
/// </summary>
public static class PackStage
{
    private const float GateDistance = 4.5f, ReflectedShare = 0.16f;

    private static readonly Vector2[] arch =
        [new(-2.3f, 0), new(-3, 1.7f), new(-1.6f, 3.7f), new(1.6f, 3.7f), new(3, 1.7f), new(2.3f, 0)];

    // Across a tube of light: metres from its middle, and how bright it is there.
    private static readonly (float Offset, float Light)[] tube =
        [(-0.3f, 0), (-0.1f, 0.1f), (-0.035f, 0.32f), (-0.02f, 1), (0.02f, 1), (0.035f, 0.32f), (0.1f, 0.1f), (0.3f, 0)];

    private static readonly (string Name, string Light)[] colours =
        [("Silver", "#DCE6F7"), ("Green", "#62F09A"), ("Blue", "#5AB8FF"), ("Purple", "#BE8CFF"), ("Gold", "#FFD25E")];

    private static readonly DrawnPicture spark = new(64, 64, static painter => painter.Oval(
        new Rect(0, 0, 64, 64), Fill.Glow(Colour.White, Colour.White.WithAlpha(0), new Vector2(0.5f), new Vector2(0.5f))));

    private static readonly DrawnPicture glitter = new(
        64, 64,
        static painter => painter.Draw(new Shape("M32 0 Q37 27 64 32 Q37 37 32 64 Q27 37 0 32 Q27 27 32 0 Z"), Colour.White));

    public static void Register()
    {
        Resources.Register<SceneObject>("PackOpening/Stage", Make);
        Resources.Register<Func<PlayerGenerationData, SceneObject>>("PackOpening/Player", static () => MakePlayer);
        foreach ((string name, string light) in colours)
            Resources.Register($"PackOpeningStageMaterials/PackStage_{name}.mat",
                () => Glowing().Set("_Color", Colour.Hex(light)));
    }

    private static SceneObject Make()
    {
        var root = new SceneObject("PackOpening");
        root.Add(new Daylight
        {
            TowardsSun = Vector3.Normalize(new Vector3(-0.4f, 0.5f, -0.77f)), Sun = new Colour(1, 0.97f, 0.92f),
            SunStrength = 1.3f,
            Bounce = Colour.Hex("#4A5878"), ShadowReach = 6,
        });

        SceneObject props = root.AddChild(new SceneObject("StageProps"));
        AddProp(props, "Glow", Glow());
        AddProp(props, "Tunnel", Tunnel(1));
        AddProp(props, "Stage", Stage(1));
        AddProp(props, "Tunnel_Reflection Probe", Tunnel(ReflectedShare)).LocalScale = new Vector3(1, -1, 1);
        AddProp(props, "Stage_Reflection Probe", Stage(ReflectedShare)).LocalScale = new Vector3(1, -1, 1);

        SceneObject packs = root.AddChild(new SceneObject("PackContainer"));
        foreach ((int index, string metal) in ((string[])["Bronze", "Silver", "Gold", "Diamond"]).Index())
            packs.AddChild(PackModel.Make(metal + "Pack", index + 1));

        root.AddChild(new SceneObject("Sparks") { LocalPosition = new Vector3(0, 1.7f, -1) }).Add(Sparks());
        SceneObject effects = root.AddChild(new SceneObject("SpecialEffects"));
        effects.AddChild(new SceneObject("Confetti") { LocalPosition = new Vector3(0, 0.2f, 1.4f) }).Add(Confetti());
        root.AddChild(new SceneObject("PlayerModel"));
        root.AddChild(new SceneObject("CameraRig")).Add(new Camera
        {
            FieldOfViewDegrees = 36, Near = 0.1f, Ground = CameraGround.Colour, GroundColour = Colour.Hex("#060A14"),
        });
        return root;
    }

    /// <summary>He walks out of the gate, stops in the ring and cheers.</summary>
    private static SceneObject MakePlayer(PlayerGenerationData player)
    {
        const float WalkSeconds = 2.1f;
        var figure = new SceneObject("Player");
        PlayerModelController.PopulatePlayerModel(
            Resources.Instantiate(PlayerModelController.CutScenePlayerLoadPath, figure)!, player);
        figure.LocalPosition = new Vector3(0, 0, Movements.Walk.GroundSpeed * WalkSeconds);
        MeshBuilder shadow = new MeshBuilder().Surface(
            16, 2, static (u, v) => Around(u, v * 0.45f) with { Y = 0.01f },
            paint: static (_, v) => (Colour.Black, 0.7f * (1 - v)));
        figure.Add(new MeshModel(shadow.Build("Shadow"),
            new Material("Plain") { Queue = Material.TransparentQueue + 1, IsTwoSided = true })
        {
            CastsShadow = false,
        });
        Mover mover = figure.Add(new Mover { Heading = MathF.PI });
        Expression face = figure.GetInChildren<Expression>()!;
        figure.Add(new StateAnimator().With("WalkOut", new ObjectClip("WalkOut", 6)
            .Call(0, () => mover.Play(Movements.Walk))
            .Call(WalkSeconds, () => mover.Play(Movements.Cheer))
            .Call(WalkSeconds, () => face.Show(Mood.Cheering))
            .Call(WalkSeconds + Movements.Cheer.Length, () => mover.Play(Movements.Idle))
            .Call(WalkSeconds + Movements.Cheer.Length, () => face.Show(Mood.Smiling))));
        return figure;
    }

    private static Material Glowing() => new("Plain") { Queue = Material.TransparentQueue, IsTwoSided = true };

    private static SceneObject AddProp(SceneObject props, string name, MeshBuilder mesh)
    {
        SceneObject prop = props.AddChild(new SceneObject(name));
        prop.Add(new MeshModel(mesh.Build(name), Glowing()) { CastsShadow = false });
        return prop;
    }

    private static MeshBuilder Tunnel(float strength)
    {
        var mesh = new MeshBuilder();
        for (int z = -6; z >= -33; z -= 3)
            AddArch(mesh, z, 1, strength);
        foreach (int side in (int[])[-1, 1])
            AddTube(mesh, 1, strength * 0.6f,
                (along, aside) => new Vector3(side * 1.5f + aside, 0, float.Lerp(-40, -4.5f, along)));
        return mesh;
    }

    private static MeshBuilder Stage(float strength)
    {
        var mesh = new MeshBuilder();
        for (int i = 3; i >= 0; i--)
            AddArch(mesh, GateDistance + i * 2.2f, 0.8f, strength / (1 + i * i * 0.7f));
        for (int i = 0; i < 6; i++)
        {
            (float x, float z, float height) = (3.1f + i * 0.5f, GateDistance + 1.5f - i * 0.35f, 1.4f + i * 0.55f);
            foreach (int side in (int[])[-1, 1])
                AddTube(mesh, 1, strength * 0.16f, (along, aside) => new Vector3(side * x + aside, along * height, z));
        }
        AddTube(mesh, 48, strength, static (along, aside) => Around(along, 0.85f + aside));
        return mesh;
    }

    /// <summary>Haze in the gate, and the pool that the lights make on the floor.</summary>
    private static MeshBuilder Glow()
    {
        var mesh = new MeshBuilder();
        mesh.Surface(24, 8,
            static (u, v) =>
            {
                Vector3 at = Around(u, v * 6.5f);
                return new Vector3(at.X, 1.3f + at.Z * 0.7f, 8);
            },
            paint: static (_, v) => (Colour.White, 0.6f * MathF.Pow(1 - v, 2.4f)));
        return mesh.Surface(24, 6, static (u, v) => Around(u, v * 3),
            paint: static (_, v) => (Colour.White, 0.4f * (1 - v) * (1 - v)));
    }

    private static void AddArch(MeshBuilder mesh, float z, float size, float strength) =>
        AddTube(mesh, arch.Length - 1, strength, (along, aside) =>
        {
            Vector2 corner = arch[(int)MathF.Round(along * (arch.Length - 1))] * size;
            return new Vector3(corner + Vector2.Normalize(corner) * aside, z);
        });

    private static void AddTube(MeshBuilder mesh, int pieces, float strength, Func<float, float, Vector3> point)
    {
        mesh.Surface(tube.Length - 1, pieces, (u, v) => point(v, Across(u).Offset),
            paint: (u, _) => (Colour.White, Across(u).Light * strength));

        static (float Offset, float Light) Across(float share) => tube[(int)MathF.Round(share * (tube.Length - 1))];
    }

    private static Vector3 Around(float turn, float radius) =>
        new Vector3(MathF.Cos(turn * MathF.Tau), 0, MathF.Sin(turn * MathF.Tau)) * radius;

    private static ParticleModel Sparks()
    {
        var sparks = new ParticleModel
        {
            PerSecond = 0, Size = 0.07f, LifetimeSeconds = 1.3f, Velocity = new Vector3(0, 1.2f, 0),
            Spread = new Vector3(3, 2.4f, 1.5f),
            Gravity = 3,
        };
        sparks.Material!.Set("_BaseMap", spark);
        return sparks;
    }

    private static ParticleModel Confetti()
    {
        var confetti = new ParticleModel
        {
            PerSecond = 0, Maximum = 400, Size = 0.085f, LifetimeSeconds = 3.2f, Velocity = new Vector3(0, 2.5f, 0),
            Spread = new Vector3(1.9f, 1.3f, 0.6f), Gravity = 1.9f,
        };
        confetti.Material!.Set("_BaseMap", glitter);
        return confetti;
    }
}
