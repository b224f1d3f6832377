/*
 * Draws a list of places as dot objects under a single scene object. Show switches that object on,
 * puts a dot on each place through DotCache and hides the surplus, while Hide switches off the
 * parent and leaves the dots' own state alone.
 */
namespace ME;

/// <summary>The dotted path of a lofted ball.</summary>
public class BallTravelPath : Component
{
    private static BallTravelPath? instance;

    /// <summary>Makes one dot.</summary>
    public Func<SceneObject>? TemplateDot;

    private readonly DotCache cache;

    public BallTravelPath() => cache = new DotCache(this);

    /// <summary>Made on first use; none when the picture has no such path.</summary>
    private static BallTravelPath? Instance => instance.Exists()
        ? instance
        : instance = Resources.Instantiate("BallTravelPath", Scenes.Active?.Root)?.GetOrAdd<BallTravelPath>();

    public static void Show(List<Vector3> dotPositions)
    {
        if (Instance is not { } path)
            return;
        path.Object.SetActive(true);
        for (int i = 0; i < dotPositions.Count; i++)
        {
            SceneObject dot = path.cache.Get(i);
            dot.Position = dotPositions[i];
            dot.SetActive(true);
        }
        // A shorter path leaves dots over from a longer one: after 30 dots, a path of 20 hides
        // those from 20 to 29.
        path.cache.HideRemaining(dotPositions.Count);
    }

    public static void Hide()
    {
        // Asks the field and not Instance, so that hiding does not create a path first.
        if (instance.Exists())
            instance.Object.SetActive(false);
    }

    /// <summary>Dots are hidden and used again, never destroyed.</summary>
    public sealed class DotCache(BallTravelPath parent)
    {
        private readonly List<SceneObject> dots = new(100);

        public SceneObject Get(int index)
        {
            // Grows by one dot at a time, so indexes must be asked for in rising order without
            // gaps.
            if (index == dots.Count)
                dots.Add(parent.Object.AddChild(parent.TemplateDot?.Invoke() ?? new SceneObject("Dot")));
            return dots[index];
        }

        public void HideRemaining(int startIndex)
        {
            for (int i = startIndex; i < dots.Count; i++)
                dots[i].SetActive(false);
        }
    }
}
