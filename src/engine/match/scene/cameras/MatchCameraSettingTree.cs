namespace ME;

/// <summary>Blends the settings of its children by their distance from a place. One half of the pitch is authored.</summary>
public sealed class MatchCameraSettingTree : Component
{
    private const float LeastDistance = 0.001f, LeastNearness = 0.1f;

    public static MatchCameraSettingTree? instance;

    public MatchCameraSetting[] matchCameraSettingNodes = [];
    public Vector2 targetPos;

    private MatchCameraSetting blendedCameraData = null!;

    public MatchCameraSetting cameraData => blendedCameraData;

    public void UpdateWeights() => UpdateClosestPoints();

    public void UpdateClosestPoints()
    {
        if (matchCameraSettingNodes.Length == 0)
            return;
        float nearest = matchCameraSettingNodes.Min(DistanceTo), total = 0;
        foreach (MatchCameraSetting node in matchCameraSettingNodes)
        {
            float nearness = nearest / DistanceTo(node);
            node.weight = nearness < LeastNearness ? 0 : nearness * nearness * nearness;
            total += node.weight;
        }
        blendedCameraData.Reset();
        foreach (MatchCameraSetting node in matchCameraSettingNodes)
        {
            node.weight /= total;
            if (node.weight > 0)
                blendedCameraData.Add(node, node.weight);
        }
    }

    protected override void OnCreated()
    {
        if (instance.Exists() && instance != this)
            Object.Destroy();
        else
            instance = this;

        List<MatchCameraSetting> nodes =
            [.. Object.Children.Select(static child => child.Get<MatchCameraSetting>()).OfType<MatchCameraSetting>()];
        matchCameraSettingNodes = [.. nodes, .. nodes.Select(AddMirrorOf)];
        foreach (MatchCameraSetting node in matchCameraSettingNodes)
            node.SetPitchPosition();
        blendedCameraData = Object.GetOrAdd<MatchCameraSetting>();
    }

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }

    private MatchCameraSetting AddMirrorOf(MatchCameraSetting node)
    {
        SceneObject place = Object.AddChild(new SceneObject(node.Object.Name + "(Clone)"));
        place.Position = node.Object.Position * new Vector3(-1, 1, 1);
        MatchCameraSetting copy = place.Add<MatchCameraSetting>();
        copy.Reset();
        copy.Add(node, 1);
        copy.MirrorLeftToRight();
        return copy;
    }

    private float DistanceTo(MatchCameraSetting node) =>
        Vector2.Distance(targetPos, node.pitchPosition) is var distance and > 0 ? distance : LeastDistance;
}
