/*
 * Offers small actions for clips to trigger: showing a random text, playing a named clip and
 * switching off an animator. Each does nothing when the part it needs is missing.
 */
namespace Zavo;

/// <summary>What clips of the menus may call at a moment.</summary>
public sealed class AnimationsController : Component
{
    public StateAnimator? anim { get; init; }
    public string clipName { get; init; } = "";
    public SceneObject? obj { get; init; }
    public string[] randomStrings { get; init; } = [];
    public Text? nameText { get; init; }

    public void PickRandomString()
    {
        // An empty list leaves the text as it was.
        if (nameText != null && randomStrings.Length > 0)
            nameText.Value = Chance.Pick(randomStrings);
    }

    public void TurnOffAnimtorOnObj() => TurnOff(obj);

    public void TurnOffAnimator() => TurnOff(Object);

    public void PlaySpecificClip() => anim?.Play(clipName);

    private static void TurnOff(SceneObject? animated)
    {
        // Covers both a missing object and one without an animator.
        if (animated?.Get<StateAnimator>() is { } animator)
            animator.Enabled = false;
    }
}
