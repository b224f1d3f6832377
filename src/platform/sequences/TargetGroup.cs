using System.Numerics;

namespace Platform;

/// <summary>Keeps its object at the weighted middle of several others, for a camera to look at.</summary>
public sealed class TargetGroup : Component
{
    public record struct Target(SceneObject? Object, float Weight, float Radius);

    public Target[] Targets { get; set; } = [];

    protected override void OnLateUpdate()
    {
        (Vector3 sum, float total) = (Vector3.Zero, 0);
        foreach (Target target in Targets)
        {
            if (target.Object.Exists())
                (sum, total) = (sum + target.Object.Position * target.Weight, total + target.Weight);
        }
        if (total > 0)
            Object.Position = sum / total;
    }
}
