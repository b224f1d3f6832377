using Assets.Character;
using Platform;
using static Assets.Character.PlayerModelStaticData;
using static Assets.Character.SkinnedMeshBoneReferencer;

namespace Content;

/// <summary>The templates that characters are put together from.</summary>
internal static class BodyParts
{
    private static readonly Colour first = new(1, 0, 0), second = new(0, 1, 0), third = new(0, 0, 1);
    private static readonly Material skin = new("Skin"), hair = new("Hair");
    private static readonly Picture cut = KitPicture.Cut(KitPattern.Plain);

    // For the cloth shader: red, green and blue say where each of its three colours lies.
    private static readonly Picture trimmed = KitPicture.Make(new KitLook { Shirt = second, Trim = first });
    private static readonly Picture leather = BootPicture.Make("#00FF00", "#FF0000");
    private static readonly Picture suit =
        OnTop("M-62 -1530 L62 -1530 L0 -1210 Z", "M-12 -1470 L12 -1470 L22 -1300 L0 -1240 L-22 -1300 Z");
    private static readonly Picture zipped = OnTop("M-400 -1400 L400 -1400 L400 -1365 L-400 -1365 Z",
        "M-5 -1470 L5 -1470 L5 -900 L-5 -900 Z");

    private static readonly Picture padding = new DrawnPicture(64, 64, static painter =>
    {
        painter.Box(new Rect(0, 0, 64, 64), first);
        painter.Box(new Rect(36, 22, 28, 16), second);
        painter.Box(new Rect(0, 0, 64, 18), third);
    });

    public static void Register()
    {
        Register<CharacterBody>(CharacterBodyMPResourceString, Bone.Hips,
            () => Model(Body.WithoutSocks.Fine, Kit(), skin), WearBoots);
        Register<CharacterBody>(CharacterBodyLPResourceString, Bone.Hips,
            () => Model(Body.WithSocks.Simple, Kit(), skin), WearBoots);
        Register<CharacterSocks>(CharacterSocksMP, Bone.Hips, () => Model(Body.Socks.Fine, Kit()));
        Register<CharacterGloves>(CharacterGoalkeeperGlovesMP, Bone.Chest, () => Model(Body.Gloves.Fine, Latex()));
        Register<CharacterGloves>(CharacterGoalkeeperGlovesLP, Bone.Chest, () => Model(Body.Gloves.Simple, Latex()));
        Register<CharacterHead>(CharacterHeadMPResourceString, null, () => Model(HeadForm.Sculpture.Fine, skin), WearFace);
        Register<CharacterHeadLP>(CharacterHeadLPResourceString, Bone.Chest,
            () => Model(HeadForm.Sculpture.Simple, skin), WearFace);
        Resources.Register("KitTextures/Club_Kit", Kit);
        RegisterHair();
        RegisterClothes();
    }

    /// <summary>One name serves several styles, so the person decides the mesh.</summary>
    private static void RegisterHair()
    {
        string[] haircuts =
            [
                HairTypeShort, HairTypeLong, HairTypeAfro, HairTypeMohawk, HairTypeBun,
                HairTypeShaved, HairTypeDreadlocks, HairTypeCurly
            ];
        foreach (string name in haircuts)
            Register<CharacterHair>(name, Bone.Neck, Hair,
                static (model, look) => Grow(model, look, Haircuts.Of(look.HairStyle)?.Fine));
        foreach (string name in (string[])[HairTypeShortLP, HairTypeLongLP])
            Register<CharacterHairLP>(name, Bone.Neck, Hair,
                static (model, look) => Grow(model, look, Haircuts.Of(look.HairStyle)?.Simple));
        foreach (string name in (string[])[BeardTypeShort, BeardTypeMedium, BeardTypeLong])
            Register<CharacterBeard>(name, Bone.Neck, Hair,
                static (model, look) => Grow(model, look, Beards.Of(look.Beard)?.Fine));
        Register<CharacterBeard>(BeardTypeLongLP, Bone.Neck, Hair,
            static (model, look) => Grow(model, look, Beards.Of(look.Beard)?.Simple));

        static SkinnedModel Hair() => new() { Materials = [hair], CastsShadow = false };
    }

    private static void RegisterClothes()
    {
        Register<CharacterShirt>(CharacterTshirt, Bone.Hips, () => Model(Wardrobe.ShortTop.Fine, skin, Cloth(trimmed)));
        Register<CharacterShirt>(CharacterShirtMP, Bone.Hips, () => Model(Wardrobe.LongTop.Fine, skin, Cloth(trimmed)));
        Register<CharacterShirt>(CharacterJumper, Bone.Hips, () => Model(Wardrobe.LongTop.Fine, skin, Cloth("#FFFFFF")));
        Register<CharacterBlazer>(PlayerModelStaticData.CharacterBlazer, Bone.Hips,
            () => Model(Wardrobe.LongTop.Fine, skin, Cloth(suit)), BareHands);
        Register<CharacterBlazer>(ChracterTracksuitJacket, Bone.Hips,
            () => Model(Wardrobe.LongTop.Fine, skin, Cloth(zipped)), BareHands);
        foreach (string name in (string[])[CharacterJeans, CharacterSuitTrousersMP, CharacterTracksuitBottoms])
            Register<CharacterTrousers>(name, Bone.Hips, () => Model(Wardrobe.Trousers.Fine, Cloth("#262B38")));
        Register<CharacterShoes>(CharacterShoesMP, Bone.Hips,
            () => Model(Wardrobe.Shoes.Fine, Cloth("#FFFFFF"), Leather("#1C1A1A")));
        Register<CharacterShoes>(CharacterTrainers, Bone.Hips, () => Model(Wardrobe.Trainers.Fine, Leather("#8892A6")));
        Register<CharacterHeadwear>(CharacterBeanie, Bone.Neck, () => Model(Wardrobe.Beanie.Fine, Cloth("#39415A")));
        Register<CharacterHeadwear>(CharacterCap, Bone.Neck, () => Model(Wardrobe.Cap.Fine, Cloth("#1F3A6E")));
        Register<CharacterHeadwear>(CharacterScarf, Bone.Neck, () => Model(Wardrobe.Scarf.Fine, Cloth("#A8262E")));

        static void BareHands(SkinnedModel model, PersonLook look) =>
            model.Materials[0].Set(CharacterBodyPartBase.SkinColourReference, look.Skin);
    }

    private static void Register<TPart>(string name, Bone? root, Func<SkinnedModel> model,
        Action<SkinnedModel, PersonLook>? resemble = null)
        where TPart : CharacterBodyPartBase, new()
    {
        BoneReference[]? bones = null;
        Resources.Register(name, () =>
        {
            var part = new SceneObject(name);
            part.Add(model());
            // Meshes number their bones as the skeleton does.
            bones ??= Array.ConvertAll(Enum.GetValues<Bone>(), bone => new BoneReference(WayTo(bone, root) ?? []));
            part.Add(new SkinnedMeshBoneReferencer { bones = bones });
            part.Add<TPart>();
            if (resemble != null)
                part.Add(new Likeness(resemble));
            return part;
        });
    }

    /// <summary>Null for a bone that does not descend from the root.</summary>
    private static int[]? WayTo(Bone? bone, Bone? root)
    {
        if (bone == root)
            return [];
        if (bone == null)
            return null;
        Bone? parent = bone == Bone.Hips ? null : (Bone)Pose.ParentOf((int)bone);
        return WayTo(parent, root) is { } way ? [.. way, Array.IndexOf(ChildrenOf(parent), bone.Value)] : null;
    }

    private static SkinnedModel Model(Mesh mesh, params Material[] materials) => new() { Mesh = mesh, Materials = materials };

    private static Material Kit() => new Material("Kit").Set(ShirtPatternId, cut).Set("_Folds", FoldsPicture.Picture);

    private static Material Cloth(Picture colours) => new Material("Cloth").Set(KitTexId, colours);

    private static Material Cloth(string colour) => new Material("Cloth").Set(ManagerColour_1, Colour.Hex(colour));

    private static Material Leather(string sole) => Cloth(sole).Set(KitTexId, leather);

    private static Material Latex() =>
        Cloth("#F4F6FA").Set(KitTexId, padding).Set(ManagerColour_2, Colour.Hex("#FF6A2B"))
            .Set(ManagerColour_3, Colour.Hex("#1B2230"));

    private static DrawnPicture OnTop(string inSecond, string inThird) => new(256, 256, painter =>
    {
        painter.Box(new Rect(0, 0, 256, 256), first);
        KitPicture.TurnToShirt(painter, 256);
        painter.Draw(new Shape(inSecond), second);
        painter.Draw(new Shape(inThird), third);
    });

    private static void WearBoots(SkinnedModel body, PersonLook look) =>
        body.Materials[BODY_SKIN_INDEX].Set(KitTexId, BootPicture.Of(look.Face));

    private static void WearFace(SkinnedModel head, PersonLook look)
    {
        head.Object.Add(new Expression(look)).Show(Mood.Calm);
        TakeOutline(head, look);
        if (look.Scalp is { } cut)
            AddScalpHair(head, look, cut);
    }

    /// <summary>A bald man has no part for his hair, so what he has of it belongs to the head.</summary>
    private static void AddScalpHair(SkinnedModel head, PersonLook look, Sculpture cut)
    {
        Mesh mesh = head.Mesh == HeadForm.Sculpture.Fine ? cut.Fine : cut.Simple;
        SkinnedModel scalp = head.Object.AddChild(new SceneObject("Scalp")).Add(new SkinnedModel
        {
            Mesh = mesh, Skeleton = head.Skeleton, RootBone = head.RootBone, Bones = head.Bones, CastsShadow = false,
            Materials =
            [
                hair.Copy().Set(CharacterBodyPartBase.SkinColourReference, look.Skin)
                    .Set(CharacterHair.HairColourReference, GetHairColour(look.HairColour))
                    .Set(CharacterHair.RootColourReference, GetRootColour(look.HairColour)),
            ],
        });
        // The head has six shapes more, for its eyes, before those that both have.
        int more = head.Mesh.BlendShapes.Length - mesh.BlendShapes.Length;
        for (int shape = 0; shape < mesh.BlendShapes.Length; shape++)
            scalp.SetBlendShapeWeight(shape, head.GetBlendShapeWeight(shape + more));
    }

    private static void Grow(SkinnedModel model, PersonLook look, Mesh? mesh)
    {
        if (mesh == null)
            return;
        model.Mesh = mesh;
        model.Material!.Set(CharacterBodyPartBase.SkinColourReference, look.Skin);
        TakeOutline(model, look);
    }

    private static void TakeOutline(SkinnedModel model, PersonLook look)
    {
        (float wider, float longer) = Portrait.OutlineOf(look);
        model.SetBlendShapeWeight(model.Mesh.BlendShapes.Length - 2, wider * 10_000);
        model.SetBlendShapeWeight(model.Mesh.BlendShapes.Length - 1, longer * 10_000);
    }
}
