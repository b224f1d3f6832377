namespace ME;

/// <summary>The marker on the place that a lofted ball is played to.</summary>
public class BallTargetPoint : Component
{
    private static BallTargetPoint? instance;

    /// <summary>Made on first use; none when the picture has no such marker.</summary>
    private static BallTargetPoint? Instance => instance.Exists()
        ? instance
        : instance = Resources.Instantiate("BallTargetPoint", Scenes.Active?.Root)?.GetOrAdd<BallTargetPoint>();

    public static void Show(Vector3 position)
    {
        if (Instance is not { } marker)
            return;
        marker.Object.Position = position;
        marker.Object.SetActive(true);
    }

    public static void Hide()
    {
        if (instance.Exists())
            instance.Object.SetActive(false);
    }
}
