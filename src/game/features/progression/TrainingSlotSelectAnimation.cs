/*
 * Listens for training slot events and answers each by starting a particle effect for the player's
 * card type and playing the event's clip on the slot.
 */
namespace Zavo;

/// <summary>Lets a training place show that something has happened in it.</summary>
public sealed class TrainingSlotSelectAnimation : AnimationBase
{
    public override void SetData() =>
        AnimationController.Instance.AddAnimationListener<TrainingSlotSelectAnimationEvent>(TrainingSlotSelectionAnimation);

    private static void TrainingSlotSelectionAnimation(AnimationEvent raised)
    {
        var selected = (TrainingSlotSelectAnimationEvent)raised;
        // An ID that matches no player in the account skips only the particles; the clip still
        // plays.
        if (ZavoController.Zavoaccount.GetPlayer(selected.PlayerID) is { } player)
            ((PackFireParticleEffect)selected.slotTransform.FindAnywhere("Stars")!).InitParticleEffect(player.CardType);
        selected.slotTransform.Get<ObjectClipPlayer>()!.Play(selected.AnimationClip);
    }
}
