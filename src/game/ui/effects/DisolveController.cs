namespace Zavo;

/// <summary>Lets a picture appear or vanish, a moment after its page.</summary>
public sealed class DisolveController : Component
{
    private const float Seconds = 1, DelaySeconds = 0.8f;

    public bool isFadingIn { get; init; }

    private Widget Picture => (Widget)Object;

    public void FadeImageIn()
    {
        Picture.Opacity = 0;
        Picture.FadeTo(1, Seconds, DelaySeconds);
    }

    public void FadeImageOut()
    {
        Picture.Opacity = 1;
        Picture.FadeTo(0, Seconds, DelaySeconds);
    }

    protected override void OnEnabled()
    {
        if (isFadingIn)
            FadeImageIn();
        else
            FadeImageOut();
    }
}
