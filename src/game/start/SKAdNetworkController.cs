namespace Zavo;

/// <summary>Some systems want the user asked before a purchase is traced to an advert. This one doesn't.</summary>
public sealed class SKAdNetworkController : DontDestroySingleton<SKAdNetworkController>
{
    protected override void OnStart()
    {
        Debug.LogInfo("Checking whether the permission to track may be asked for.");
        Debug.LogInfo("This is not iOS, so it is not asked for.");
    }

    public bool IsAbleToTrack()
    {
        Debug.LogInfo("Checking whether the event may be tracked.");
        Debug.LogInfo("It may, because this is not iOS.");
        return true;
    }
}
