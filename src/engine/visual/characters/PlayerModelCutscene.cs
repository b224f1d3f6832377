/*
 * Finds the rig, mesh, bones and skeleton of a cutscene character before PlayerModelBase attaches
 * parts to them.
 */
namespace Assets.Character;

public sealed class PlayerModelCutscene : PlayerModelBase
{
    /// <summary>What a cutscene poses.</summary>
    public Skeleton animator = null!;

    public override void InitReferences()
    {
        Rig = Object.Find("Rig")!;
        Mesh = Object.Find("Mesh")!;
        BoneReferences = Rig.Get<BoneReferences>()!;
        animator = BoneReferences.Skeleton;
    }
}
