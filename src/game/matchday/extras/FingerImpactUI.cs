/*
 * Animates a single ring at a given point. Build makes the hidden layer with the ring as its first
 * child, on which Sprite relies. ShowImpactEffect resets the ring and shows the layer, and
 * OnUpdate then drives it until effectLength has passed and hides it again.
 */
namespace Zavo;

/// <summary>A ring that grows and fades where a finger came down.</summary>
public sealed class FingerImpactUI : Component
{
    private bool running;
    private float timer;

    /// <summary>
    /// Reading this can add an object to the active scene, when none is found there.
    /// </summary>
    public static FingerImpactUI Instance => Scenes.FindFirst<FingerImpactUI>()
        ?? Resources.Instantiate("FingerImpactUI", Scenes.Active!.Root)!.Get<FingerImpactUI>()!;

    public float startScale { get; init; } = 0.4f;
    public float endScale { get; init; } = 1.3f;
    public float effectLength { get; init; } = 0.45f;
    public float pointToReduceTransparency { get; init; } = 0.1f;

    private Widget Sprite => (Widget)Object.Children[0];

    public Widget Build()
    {
        var ring = new Panel(Colour.Clear)
        {
            Width = 96, Height = 96, Corner = 48, Edge = Colour.White, EdgeWidth = 6, Anchor = Anchor.TopLeft,
            Pivot = new Vector2(0.5f),
        };
        var layer = new Widget { IgnoresPointer = true, Content = [ring] };
        layer.Add(this);
        return layer.Hidden();
    }

    /// <param name="position">On the canvas.</param>
    public void ShowImpactEffect(Vector2 position)
    {
        (running, timer, Sprite.Offset, Sprite.Opacity, Sprite.Scale) = (true, 0, position, 0, startScale);
        Object.SetActive(true);
    }

    public void Hide()
    {
        // Has no effect while the ring is running; OnUpdate calls it in each such frame, and it
        // acts once running has turned false.
        if (!running)
            Object.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (!running)
            return;
        timer += Clock.Delta;
        Sprite.Scale = float.Lerp(startScale, endScale, Share(timer, effectLength));
        // With the default lengths the opacity climbs to 1 within 0.1 s and falls to 0 over the
        // other 0.35 s, so at 0.275 s it is 0.5.
        Sprite.Opacity = timer < pointToReduceTransparency
            ? Share(timer, pointToReduceTransparency)
            : 1 - Share(timer - pointToReduceTransparency, effectLength - pointToReduceTransparency);
        running = timer < effectLength;
        Hide();
    }

    private static float Share(float part, float whole) => whole == 0 ? 0 : Math.Clamp(part / whole, 0, 1);
}
