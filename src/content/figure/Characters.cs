using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>People, and what they wear and carry, by the names under which the engine asks for them.</summary>
public static class Characters
{
    public const string Tools = "CharacterTools";

    private const string QuickPlayer = "QuickPlayer";

    public static void Register()
    {
        Resources.Register(Tools, MakeTools);
        Resources.Register(PlayerModelController.MatchPlayerLoadPath, MakeMatchBase);
        Resources.Register(PlayerModelController.CutScenePlayerLoadPath, MakeCutsceneBase);
        Resources.Register(PlayerModelController.CutScenePlayerIKLoadPath, MakeCutsceneBase);
        Resources.Register(PlayerModelStaticData.CharacterPresets, static () => Presets.Make(Portrait.Complexion));
        Resources.Register(PlayerModelStaticData.CharacterPresetsNoTexture, static () => Presets.Make(complexion: null));
        Resources.Register(PlayerModelStaticData.CharacterMeshes, Carve);
        Resources.Register(QuickPlayer, FlatFigure.Make);
        Resources.Register("GameObjects/Match/QevPlayerCircle", Marker.Make);
        Resources.Register("RefCard", Props.Card);
        Resources.Register("LinesmanFlag", Props.Flag);
        Resources.Register("physioBag", Props.Bag);
        Resources.Register("MatchBall", Ball.Make);
        BodyParts.Register();
        Kits.Register();
    }

    /// <summary>Carves every mesh that a player or a manager may need, so that no match has to wait for it.</summary>
    public static IReadOnlyList<Mesh> Carve()
    {
        Sculpture[] parts =
        [
            Body.WithoutSocks, Body.Socks, Body.WithSocks, HeadForm.Sculpture, Body.Gloves, .. Haircuts.All, .. Beards.All,
            Wardrobe.LongTop, Wardrobe.Trousers, Wardrobe.Shoes, Wardrobe.Trainers, Wardrobe.Cap,
        ];
        return [.. parts.Select(static part => part.Fine)];
    }

    /// <summary>What a scene needs in order to make characters.</summary>
    public static SceneObject MakeTools()
    {
        var tools = new SceneObject(Tools);
        AddPrinter(tools);
        tools.Add(new PlayerModelGenerator { quickPlayer = QuickPlayer });
        tools.Add(new PlayerModelController());
        return tools;
    }

    internal static KitTextCreator AddPrinter(SceneObject to) => to.Add(new KitTextCreator
    {
        nameGenerator = to.Add(new RenderTextureGenerator { TypeShare = 0.8f }),
        numberGenerator = to.Add(new RenderTextureGenerator()),
        shortsNumberGenerator = to.Add(new RenderTextureGenerator()),
    });

    private static SceneObject MakeMatchBase()
    {
        var root = new SceneObject("BaseMatch");
        AddRig(root.AddChild(new SceneObject("PlayerPivot")).AddChild(new SceneObject("Player"))
            .AddChild(new SceneObject("VisualContainer")));
        root.Add(new PlayerModelMatch());
        root.Add(new VisualEngine.IKControl());
        return root;
    }

    private static SceneObject MakeCutsceneBase()
    {
        var root = new SceneObject("BaseCutscene");
        AddRig(root);
        root.Add(new PlayerModelCutscene());
        return root;
    }

    private static void AddRig(SceneObject parent)
    {
        SceneObject rig = parent.AddChild(new SceneObject("Rig"));
        parent.AddChild(new SceneObject("Mesh"));
        rig.Add(new Skeleton());
        BoneReferences bones = rig.Add(new BoneReferences());
        bones.LeftHand.AddChild(new SceneObject("PhysioBag") { LocalPosition = new Vector3(0.02f, -0.11f, 0) })
            .Add(new PhysioBag());
        rig.Add(new LookSolver()).Enabled = false;
        SceneObject flagHand = bones.RightShoulder.AddChild(new SceneObject("RightHandLinesman"));
        flagHand.LocalPosition = new Vector3(0.25f, -0.5f, 0.07f);
        rig.Add(new LimbSolver(Bone.RightUpperArm, Bone.RightLowerArm, Bone.RightHand) { Target = flagHand }).Enabled = false;
    }
}
