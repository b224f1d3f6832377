namespace Zavo;

/// <summary>Hides or removes an object that this game has no use for.</summary>
public sealed class DisableObjectByVersion : Component
{
    public bool DisableIfQev, DestroyIfQev;

    protected override void OnCreated()
    {
        if (DisableIfQev)
            Object.SetActive(false);
        if (DestroyIfQev)
            Object.Destroy();
    }
}
