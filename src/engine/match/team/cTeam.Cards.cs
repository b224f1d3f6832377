namespace ME;

public partial class cTeam
{
    public void processCard() => throw new NotImplementedException();
    public void ProcessCardWithNoStop() => throw new NotImplementedException();
    public void processSendingOff() => throw new NotImplementedException();
    public void processInjury() => throw new NotImplementedException();
    public float returnPlayersToTunnel(float speed) => throw new NotImplementedException();
    public bool checkForInjuredPlayer() => throw new NotImplementedException();
}
