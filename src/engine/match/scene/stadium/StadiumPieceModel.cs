namespace ME;

/// <summary>On the root of every piece's template: the parts of it that are dressed or hidden.</summary>
public sealed class StadiumPieceModel : Component
{
    public bool isEmpty, showsAdverts;
    public MeshModel? seats, roof, ads;
    public SceneObject? construction, leftSupportParent, rightSupport, stewards;
    public ParticleCrowd[] crowd = [];
    public SceneObject[] crowdBlocks = [];
}
