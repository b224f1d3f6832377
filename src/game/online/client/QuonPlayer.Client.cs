using Platform;

namespace VelderSpace;

public sealed partial class QuonPlayer
{
    private const float KeepAliveSeconds = 5;

    protected internal override void OnStartLocalPlayer()
    {
        QuonNetworkManager manager = QuonNetworkManager.instance!;
        manager.localPlayer = this;
        manager.clientPlug.SetLocalPlayer(this);
        StartRoutine(KeepAlive());
    }

    private IEnumerable<Wait> KeepAlive()
    {
        while (connectionToServer is { IsOpen: true })
        {
            UserMsgKeepAlive();
            yield return Wait.RealSeconds(KeepAliveSeconds);
        }
    }
}
