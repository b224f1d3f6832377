namespace Zavo;

/// <summary>Lets a training place show that something has happened in it.</summary>
public sealed class TrainingSlotSelectAnimation : AnimationBase
{
    public override void SetData() =>
        AnimationController.Instance.AddAnimationListener<TrainingSlotSelectAnimationEvent>(TrainingSlotSelectionAnimation);

    private static void TrainingSlotSelectionAnimation(AnimationEvent raised)
    {
        var selected = (TrainingSlotSelectAnimationEvent)raised;
        selected.slotTransform.Get<ObjectClipPlayer>()!.Play(selected.AnimationClip);
    }
}
