/*
 * Prepares one skinned piece of a character in a fixed order. SetModelTypeAndQuality comes first,
 * because InitReferences reads the quality to decide whether to apply the preset. InitReferences
 * fetches the mesh and gives it its own materials. InitBoneReferences then binds it to the
 * skeleton and calls SetAdditionalData, where derived parts do their colouring.
 */
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

/// <summary>A piece of a character that binds itself to the skeleton and colours itself.</summary>
public abstract class CharacterBodyPartBase : Component
{
    public const string SkinColourReference = "_SkinColour";

    protected SkinnedModel mesh = null!;
    protected SkinnedMeshBoneReferencer skinnedMeshBoneReferencer = null!;
    protected PlayerGenerationData playerGenerationData = null!;
    protected BoneReferences boneReferences = null!;
    protected Material[] materials = [];
    protected CharacterPreset characterPreset = null!;

    public CharacterBodyPart bodyPart;
    public ModelType ModelType;
    public ModelQuality ModelQuality;

    /// <summary>None for the rig itself.</summary>
    protected abstract Bone? RootBone { get; }

    public virtual void InitReferences(PlayerGenerationData data, CharacterPreset preset)
    {
        mesh = Get<SkinnedModel>()!;
        skinnedMeshBoneReferencer = Get<SkinnedMeshBoneReferencer>()!;
        (playerGenerationData, characterPreset) = (data, preset);
        // Copies, because parts write their own colours: writing to the shared materials would
        // recolour whatever else uses them.
        materials = mesh.Materials = Array.ConvertAll(mesh.Materials, static shared => shared.Copy());
        if (ModelQuality == ModelQuality.High)
            ConfigurePresetData();
    }

    public virtual void SetAdditionalData() { }

    public virtual void SetColours() { }

    public virtual void InitBoneReferences(BoneReferences bones)
    {
        // The referencer has to know the bones before GetBonesArray can list them for the mesh
        // below.
        skinnedMeshBoneReferencer.SetBoneReferences(bones);
        (mesh.RootBone, mesh.Skeleton, boneReferences) = (RootBone, bones.Skeleton, bones);
        mesh.Bones = skinnedMeshBoneReferencer.GetBonesArray();
        // Runs after the binding, so an override can count on materials and boneReferences alike.
        SetAdditionalData();
        Get<ILikeness>()?.Resemble(playerGenerationData, characterPreset);
    }

    public virtual void ConfigurePresetData() { }

    public void SetBodyPart(CharacterBodyPart part) => bodyPart = part;

    public void SetModelTypeAndQuality(ModelType type, ModelQuality quality) => (ModelType, ModelQuality) = (type, quality);

    public Material[] GetMaterials() => materials;

    public SkinnedModel GetMesh() => mesh;

    public void SetRandomBlendShapeValues(int startIndex, int endIndex) { }

    /// <summary>Gives the shapes from one index up to, not including, another the preset's values in turn.</summary>
    protected void TakeFaceShape(int from, int to)
    {
        // The preset is read from its start wherever the shapes begin: from 5 to 8 sets shapes 5,
        // 6 and 7 to values 0, 1 and 2. It must hold at least to - from values.
        for (int shape = from; shape < to; shape++)
            mesh.SetBlendShapeWeight(shape, characterPreset.BlendShapes[shape - from].Value);
    }
}
