namespace Zavo;

/// <summary>Tells the page's animator which pack slot is about to be filled, and makes the sounds of that.</summary>
public sealed class LandingScreenAnimatorController : Component
{
    private bool queuePackAnimation;
    private int packSlotKey;

    /// <summary>Takes effect the next time that the page is shown.</summary>
    public void ReadyPackAnimationValues(int slot) => (queuePackAnimation, packSlotKey) = (true, slot);

    public void ResetAnimatorControllerState() => (queuePackAnimation, packSlotKey) = (false, 0);

    public void PackAnimationFinished()
    {
        ResetAnimatorControllerState();
        AudioController.Instance.PlaySFX(AudioController.SoundEffect.PACK_SLOT_APPEAR);
    }

    public void PlayPackSlotFillSFX() => AudioController.Instance.PlaySFX(AudioController.SoundEffect.PACK_SLOT_FILL);

    protected override void OnEnabled()
    {
        StateAnimator animator = Object.GetOrAdd<StateAnimator>();
        animator.SetBool("QueuePackAnimation", queuePackAnimation);
        animator.SetInt("PackSlotId", packSlotKey);
    }
}
