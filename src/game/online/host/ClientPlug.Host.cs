namespace VelderSpace;

// What the host sends in pieces.
public sealed partial class ClientPlug
{
    public void LNTStateUpdate(byte[] state) => LNTState.SendBytesToClients(state);

    public void LNTSendFixture(NetworkConnection connection, FixtureInformation fixture) =>
        LNTFixture.SendBytesToClient(connection, new FixtureMessage { fixture = fixture }.ToBytes());
}
