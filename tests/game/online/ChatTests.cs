/*
 * Checks how a logged error travels to a chat, with a listener on the loopback address in the
 * chat's place. The constructor points the settings at that listener and catches the console,
 * where the logger tells how the post went. Both are static, as is the waiting time, so Dispose
 * sets them again for other tests.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Platform;
using Zavo;

/// <summary>An error of a match host reaches the chat, and a chat in trouble doesn't reach the host.</summary>
public sealed class ChatTests : Fresh
{
    private const string Reply = "{\"ok\":true}";

    private readonly TextWriter console = Console.Out;
    private readonly StringWriter told = new();
    private readonly TcpListener chat = new(IPAddress.Loopback, 0);
    /// <summary>
    /// Written by the task that takes the post and read by the test, hence volatile.
    /// </summary>
    private volatile string request = "";

    public ChatTests()
    {
        chat.Start();
        Console.SetOut(told);
        Settings.Set("chatAddress", $"http://{chat.LocalEndpoint}/api/chat.postMessage");
        // The blanks and the ampersand show the form's encoding: they arrive as + and %26.
        Settings.Set("chatToken", "a secret & more");
    }

    public override void Dispose()
    {
        Console.SetOut(console);
        chat.Stop();
        Settings.Set("chatAddress", "");
        ZavoLogger.LongestWaitForChat = TimeSpan.FromSeconds(10);
        base.Dispose();
    }

    [Fact]
    public void An_error_is_posted_as_a_form_and_the_answer_told()
    {
        BeMainThread();
        _ = Task.Run(TakeOnePost);
        ZavoLogger.ErrorLogger("no port is free");
        Assert.Equal(["ERROR: no port is free"], logged);
        // The answer is sent only after the request has been read, so the request can be checked
        // from here on.
        WaitFor(() => told.ToString().Contains(Reply));
        Assert.StartsWith("POST /api/chat.postMessage ", request);
        Assert.EndsWith(
            "token=a+secret+%26+more&channel=logs-errors&as_user=true&text=ERROR%3A+no+port+is+free", request);
        Assert.DoesNotContain("secret", told.ToString());
    }

    /// <summary>
    /// With null the listener's address stays: it lets the line in but nobody answers, so only the
    /// waiting time ends the call. The last two are no complete addresses.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("http://")]
    [InlineData("chat")]
    public void A_chat_that_does_not_answer_harms_nobody(string? address)
    {
        BeMainThread();
        ZavoLogger.LongestWaitForChat = TimeSpan.FromMilliseconds(200);
        if (address != null)
            Settings.Set("chatAddress", address);
        ZavoLogger.ErrorLogger("no port is free");
        WaitFor(() => told.ToString().Contains("The chat can't be reached"));
    }

    private async Task TakeOnePost()
    {
        using TcpClient client = await chat.AcceptTcpClientAsync();
        NetworkStream stream = client.GetStream();
        byte[] piece = new byte[4096];
        while (!request.Contains("&text="))
            request += Encoding.UTF8.GetString(piece, 0, await stream.ReadAsync(piece));
        await stream.WriteAsync(Encoding.UTF8.GetBytes(
            $"HTTP/1.1 200 OK\r\nContent-Length: {Reply.Length}\r\nConnection: close\r\n\r\n{Reply}"));
    }
}
