using Zavo;
using Debug = Zavo.Debug;

namespace VelderSpace;

public sealed partial class QuonPlayer
{
    private const float KeepAliveSeconds = 5;

    /// <summary>The host hears that there was an input, and of which kind; no more of it travels.</summary>
    public void SendInput(MatchInput input)
    {
        MatchdayUIBase.matchOverlayObject?.InputTimer.HideTimer(input.pauseID);
        switch (input.type)
        {
            case MatchInput.Type.Pass:
                SendMatchInputPass(input);
                break;
            case MatchInput.Type.Shoot:
                SendMatchInputShoot(input);
                break;
            case MatchInput.Type.Long_Ball:
                SendMatchInputLongPass(input);
                break;
            case MatchInput.Type.Dribble:
                SendMatchInputDribble(input);
                break;
            default:
                Debug.Log("MatchInput type not found.");
                break;
        }
    }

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
