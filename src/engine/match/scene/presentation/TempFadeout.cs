namespace ME;

/// <summary>Goes away behind a wipe after a moment, also in a pause.</summary>
public sealed class TempFadeout : Component
{
    public float FadeoutAfterLength = 1.5f;

    protected override void OnStart() => StartRoutine(FadeOut());

    private IEnumerable<Wait> FadeOut()
    {
        yield return Wait.RealSeconds(FadeoutAfterLength);
        PageSlots.Instance.DisplaySwipe?.Invoke();
        Object.Destroy();
    }
}
