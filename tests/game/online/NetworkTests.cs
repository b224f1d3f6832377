using System.Reflection;
using Platform;
using VelderSpace;

public class NetworkTests : Fresh
{
    private const ushort SendEmote = 15012;
    private const ushort Prepare = 43915;

    private readonly LineManager host;

    public NetworkTests()
    {
        host = LineManager.Make();
        Step();
        host.StartServer();
    }

    public override void Dispose()
    {
        foreach (LineManager manager in Scenes.FindAll<LineManager>())
        {
            manager.StopClient();
            manager.StopServer();
        }
        base.Dispose();
    }

    [Fact]
    public void All_seventy_calls_have_numbers_of_their_own()
    {
        NetworkCall[] calls =
        [
            .. from owner in new[] { typeof(ClientPlug), typeof(QuonPlayer), typeof(LargeNetworkTransmitter) }
               from field in owner.GetFields(BindingFlags.Static | BindingFlags.NonPublic)
               where field.FieldType == typeof(NetworkCall)
               select (NetworkCall)field.GetValue(null)!,
        ];
        Assert.Equal(70, calls.Select(static call => call.Id).Distinct().Count());
        Assert.Equal(21, calls.Count(static call => call.Kind == CallKind.Command));
        Assert.Equal(18869, NetworkCall.Identity("FixtureMessage"));
        Assert.Contains(calls, static call =>
            call.Signature == "none VelderSpace.ClientPlug::ReceiveEmote(ME.Data.TeamID,int32)" && call.Id == 61684);
        Assert.Contains(calls, static call =>
            call.Signature == "none VelderSpace.ClientPlug::FoundOpp(connection,Zavo.TeamData)" && call.Id == 18797);
        Assert.Contains(calls, static call =>
            call.Signature == "none VelderSpace.ClientPlug::OpponentReconnected()" && call.Id == 52276);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1024)]
    [InlineData(2049)]
    public void A_payload_arrives_whole_in_pieces_of_a_kilobyte(int length)
    {
        byte[] payload = [.. Enumerable.Range(0, length).Select(static i => (byte)i)];
        List<int> pieces = [];
        List<byte[]> arrived = [];
        LineManager client = Connect();
        client.Transmitter.OnDataFragmentReceived += (_, piece) => pieces.Add(piece.Length);
        client.Transmitter.OnDataCompletelyReceived += (id, bytes) => arrived.Add([(byte)id, .. bytes]);

        host.Transmitter.SendBytesToClients(payload);
        WaitFor(() => arrived.Count == 1);
        host.Transmitter.SendBytesToClient(host.Player!.connectionToClient!, payload);
        WaitFor(() => arrived.Count == 2);

        Assert.Equal([1, .. payload], arrived[0]);
        Assert.Equal([0, .. payload], arrived[1]);
        Assert.Equal((length + 1023) / 1024 * 2, pieces.Count);
        Assert.Equal(length * 2, pieces.Sum());
        Assert.Empty(logged);
    }

    [Fact]
    public void Each_side_hears_that_the_other_has_gone()
    {
        LineManager first = Connect(), second = Connect();
        first.StopClient();
        WaitFor(() => host.Events.Contains("-1"));
        Assert.Equal(["+1", "+2", "-1"], host.Events);
        Assert.Equal(["connected"], first.Events);

        host.StopServer();
        WaitFor(() => second.Events.Contains("lost"));
        Assert.False(second.IsClientActive);
        Assert.Null(second.Transmitter.connectionToServer);
    }

    [Fact]
    public void A_client_without_a_host_stops_trying()
    {
        LineManager client = LineManager.Make(1);
        client.StartClient();
        Assert.True(client.IsClientConnecting);
        WaitFor(() => !client.IsClientConnecting);
        Assert.False(client.IsClientConnected);
    }

    [Fact]
    public void What_a_client_may_not_say_is_dropped_and_nothing_else_happens()
    {
        LineManager good = Connect();
        using var bad = new RawLine(host.networkPort);
        WaitFor(() => host.Events.Count == 2);
        bad.Call(2, 1);
        bad.Call(1, SendEmote, 1, 0, 0, 0);
        bad.Call(1, 0, Prepare, new byte[8]);
        bad.Call(77, 0, SendEmote, 1, 0, 0, 0);
        bad.SendMessage(9);
        WaitFor(() => logged.Count == 5);
        Assert.Equal(
        [
            "There is no call 1 on the component 0 of object 1002.",
            "Command SendEmote was called for another's player.",
            "RPC RpcPrepareToReceiveBytes called on server.",
            $"There is no call {SendEmote} on the component 0 of object 77.",
            "A message of the kind 9 is unknown.",
        ], logged);
        Assert.Equal(["+1", "+2"], host.Events);
        Assert.True(good.IsClientConnected);
    }

    [Fact]
    public void A_line_that_sends_what_can_not_be_is_closed()
    {
        LineManager good = Connect();
        using RawLine cut = new(host.networkPort), huge = new(host.networkPort), negative = new(host.networkPort),
            unreadable = new(host.networkPort);
        WaitFor(() => host.Events.Count == 5);
        cut.Send(100, 0, 0, 0, 1, 2, 3);
        cut.Dispose();
        huge.Send(0, 0, 0, 0x80);
        negative.Send(0xFF, 0xFF, 0xFF, 0xFF);
        for (int connection = 2; connection < 6; connection++)
            unreadable.Call(connection, SendEmote, 1);
        WaitFor(() => host.Events.Count == 9);
        Assert.DoesNotContain("-1", host.Events);
        Assert.True(good.IsClientConnected);
    }

    /// <summary>
    /// A machine that stands still for as long as the silence may last cuts the good line too, so there is a second, longer try.
    /// </summary>
    [Fact]
    public void A_line_that_was_cut_without_a_word_is_noticed()
    {
        TimeSpan usual = NetworkConnection.LongestSilence;
        try
        {
            Assert.True(CutsOnlyTheSilent(seconds: 2, good: 1, silent: 2) || CutsOnlyTheSilent(seconds: 10, good: 3, silent: 4));
        }
        finally
        {
            NetworkConnection.LongestSilence = usual;
        }

        bool CutsOnlyTheSilent(int seconds, int good, int silent)
        {
            NetworkConnection.LongestSilence = TimeSpan.FromSeconds(seconds);
            LineManager alive = Connect();
            using var line = new RawLine(host.networkPort);
            WaitFor(() => host.Events.Contains($"-{silent}"));
            return alive.IsClientConnected && !host.Events.Contains($"-{good}");
        }
    }

    [Fact]
    public void Ten_thousand_random_messages_leave_the_host_and_its_other_clients_alone()
    {
        LineManager good = Connect();
        var random = new Random(5);
        using var bad = new RawLine(host.networkPort);
        Task noise = Task.Run(() =>
        {
            for (int i = 0; i < 10_000; i++)
            {
                byte[] message = new byte[random.Next(1, 60)];
                random.NextBytes(message);
                // Most would end at the first byte, and a message that ends the line would spare the host the rest.
                message[0] = 1;
                bad.SendMessage(message);
            }
        });
        WaitFor(() => noise.IsCompleted);
        Assert.True(noise.IsCompletedSuccessfully);
        bool arrived = false;
        good.Transmitter.OnDataCompletelyReceived += (_, _) => arrived = true;
        host.Transmitter.SendBytesToClients([1]);
        WaitFor(() => arrived);
        Assert.InRange(logged.Count, 1, 30);
    }

    private LineManager Connect()
    {
        LineManager client = LineManager.Make(host.networkPort);
        client.StartClient();
        WaitFor(() => client.Player != null);
        return client;
    }
}
