using System.Collections.Specialized;
using System.Net;
using System.Net.Sockets;
using Newtonsoft.Json.Linq;

namespace Zavo.Tests;

/// <summary>A server that says what a test wants it to say.</summary>
public sealed class Answerer : IDisposable
{
    private readonly HttpListener listener = new();

    public Answerer()
    {
        int port = FindFreePort();
        Address = $"http://127.0.0.1:{port}/";
        listener.Prefixes.Add(Address);
        listener.Start();
        _ = Task.Run(Listen);
    }

    public string Address { get; }

    public List<Request> Requests { get; } = [];

    /// <summary>Null breaks the connection instead of answering.</summary>
    public Func<Request, (int Status, string Body)?> Answer { get; set; } = static _ => (200, """{"success": true}""");

    public void Say(string body, int status = 200) => Answer = _ => (status, body);

    public void Dispose() => listener.Close();

    private async Task Listen()
    {
        while (listener.IsListening)
        {
            HttpListenerContext context;
            try
            {
                context = await listener.GetContextAsync();
            }
            catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
            _ = Task.Run(() => Reply(context));
        }
    }

    private void Reply(HttpListenerContext context)
    {
        using var reader = new StreamReader(context.Request.InputStream);
        var request = new Request(context.Request.RawUrl!.TrimStart('/'), context.Request.Headers, reader.ReadToEnd());
        lock (Requests)
            Requests.Add(request);
        if (Answer(request) is not var (status, body))
        {
            context.Response.Abort();
            return;
        }
        context.Response.StatusCode = status;
        using var writer = new StreamWriter(context.Response.OutputStream);
        writer.Write(body);
    }

    private static int FindFreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    public sealed record Request(string Path, NameValueCollection Headers, string Text)
    {
        public JObject Body => JObject.Parse(Text);
    }
}
