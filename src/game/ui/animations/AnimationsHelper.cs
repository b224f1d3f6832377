namespace Zavo;

/// <summary>Lets a clip close the dialog on which it plays.</summary>
public sealed class AnimationsHelper : Component
{
    public void TriggerCloseModal() => Get<BaseModalUI>()?.CloseModalSafely();
}
