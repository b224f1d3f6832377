/*
 * Plays the level-up clip when a ClubLevelCompletedAnimationEvent arrives, after writing both
 * levels into the panel.
 */
namespace Zavo;

/// <summary>The old and the new club level on their panel.</summary>
public sealed class ClubLevelCompletedAnimation(SceneObject animationObjectRef) : AnimationBase
{
    private const string Clip = "ClubLevelModal";

    private readonly ObjectClipPlayer player = animationObjectRef.Get<ObjectClipPlayer>()!;

    public override void SetData() => AnimationController.Instance.AddAnimationListener<ClubLevelCompletedAnimationEvent>(Play);

    private void Play(AnimationEvent raised)
    {
        int level = ((ClubLevelCompletedAnimationEvent)raised).newClubLevel;
        // The event carries only the new level, so the old one is derived: 5 shows as "4" and "5".
        // Both texts must exist under these paths.
        player.Object.Find<Text>("AnimationLevel/Current/Title")!.Value = $"{level - 1}";
        player.Object.Find<Text>("AnimationLevel/LevelNew/Title")!.Value = $"{level}";
        player.Play(Clip);
    }
}
