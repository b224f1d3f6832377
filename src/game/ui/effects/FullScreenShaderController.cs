namespace Zavo;

/// <summary>A veil of colour over the whole page for as long as its object is there.</summary>
public sealed class FullScreenShaderController : Component
{
    private Panel? veil;

    public bool activateOnStart { get; init; }
    public Fill Colour { get; init; } = Look.Veil;

    protected override void OnStart()
    {
        if (activateOnStart)
            veil = UIController.Instance.OverlayCanvas.AddChild(
                new Panel(Colour) { Name = "FullScreenEffect", Corner = 0, IgnoresPointer = true });
    }

    protected override void OnDisabled()
    {
        veil?.Destroy();
        veil = null;
    }
}
