namespace ME;

/// <summary>The dotted path of a lofted ball.</summary>
public class BallTravelPath : Component
{
    private static BallTravelPath? instance;

    /// <summary>Makes one dot.</summary>
    public Func<SceneObject>? TemplateDot;

    private readonly List<SceneObject> dots = new(100);

    /// <summary>Made on first use; none when the picture has no such path.</summary>
    private static BallTravelPath? Instance => instance is { IsAlive: true }
        ? instance
        : instance = Resources.Instantiate("BallTravelPath", Scenes.Active?.Root)?.GetOrAdd<BallTravelPath>();

    public static void Show(List<Vector3> dotPositions)
    {
        if (Instance is not { } path)
            return;
        path.Object.SetActive(true);
        for (int i = 0; i < dotPositions.Count; i++)
            path.Place(i, dotPositions[i]);
        for (int i = dotPositions.Count; i < path.dots.Count; i++)
            path.dots[i].SetActive(false);
    }

    public static void Hide()
    {
        if (instance is { IsAlive: true })
            instance.Object.SetActive(false);
    }

    private void Place(int index, Vector3 position)
    {
        if (index == dots.Count)
            dots.Add(Object.AddChild(TemplateDot?.Invoke() ?? new SceneObject("Dot")));
        dots[index].Position = position;
        dots[index].SetActive(true);
    }
}
