/*
 * Swaps the material on the ball's mesh and remembers the first one it replaced.
 */
namespace Zavo;

/// <summary>Lets the match ball wear another material for a while.</summary>
public sealed class BallMaterialSelector : Component
{
    private static Material? meridianBall;

    private Material? defaultMaterial;

    private MeshModel meshRenderer => Get<MeshModel>()!;

    public void SetMaterial(Material material)
    {
        // Only the first swap stores a value, so later ones can't overwrite the default.
        defaultMaterial ??= meshRenderer.Material;
        meshRenderer.Material = material;
    }

    /// <summary>
    /// Before any swap this writes the current material back, which changes nothing.
    /// </summary>
    public void SetDefaultMaterial() => meshRenderer.Material = defaultMaterial ?? meshRenderer.Material;

    protected override void OnCreated()
    {
        if (Language.IsGerman)
            SetMaterial(meridianBall ??= Resources.Load<Material>("Balls/MeridianBall")!);
    }
}
