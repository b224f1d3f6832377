/*
 * Hides the loading spinner and plays the reveal clip when a PlayerRevealRewardEvent arrives.
 */
namespace Zavo;

/// <summary>Uncovers a player whom the user just got.</summary>
public sealed class PlayerRevealRewardAnimation(SceneObject modal) : AnimationBase
{
    private ObjectClipPlayer? player;

    public override void SetData()
    {
        player = modal.Get<ObjectClipPlayer>();
        AnimationController.Instance.AddAnimationListener<PlayerRevealRewardEvent>(Play);
    }

    private void Play(AnimationEvent raised)
    {
        var reveal = (PlayerRevealRewardEvent)raised;
        ModalController.Instance.HideSpinnerModal();
        // The event brings its own clip player, which replaces the one SetData took from the
        // modal.
        player = reveal.animComponent;
        player.Play(reveal.AnimationClip);
    }
}
