namespace Zavo;

/// <summary>Prepares the scene for a club that stays in its division, which can't be skipped.</summary>
public sealed class NoDivisionChangeSceneLoader : Component
{
    public SceneObject? skipAnimationButton { get; private set; }
    public SceneObject? overlayCanvas { get; private set; }

    public void InitReferences()
    {
        SceneObject scene = Object.Scene!.Root;
        (skipAnimationButton, overlayCanvas) = (scene.FindAnywhere("SkipButton"), scene.FindAnywhere("OverlayCutsceneCanvas"));
        skipAnimationButton?.SetActive(false);
    }
}
