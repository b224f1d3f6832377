using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Newtonsoft.Json.Linq;

namespace Zavo.Tests;

/// <summary>A server that says what a test wants it to say, or breaks the connection.</summary>
public sealed class Answerer : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public Answerer()
    {
        listener.Start();
        Address = $"http://{listener.LocalEndpoint}/";
        _ = Task.Run(Listen);
    }

    public string Address { get; }

    public List<Request> Requests { get; } = [];

    /// <summary>Null breaks the connection.</summary>
    public Func<Request, (int Status, string Body)?> Answer { get; set; } = static _ => null;

    /// <summary>Where an answer with a status of 307 leads.</summary>
    public string Location { get; set; } = "";

    public void Say(string body, int status = 200) => Answer = _ => (status, body);

    public void Dispose() => listener.Stop();

    private async Task Listen()
    {
        try
        {
            while (true)
            {
                TcpClient client = await listener.AcceptTcpClientAsync();
                _ = Task.Run(() => Reply(client));
            }
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            // Stopped.
        }
    }

    private void Reply(TcpClient client)
    {
        using (client)
        {
            NetworkStream stream = client.GetStream();
            Request request = Read(stream);
            lock (Requests)
                Requests.Add(request);
            if (Answer(request) is not var (status, body))
                return;
            int length = Encoding.UTF8.GetByteCount(body);
            stream.Write(
                Encoding.UTF8.GetBytes(
                    $"HTTP/1.1 {status} Status\r\nLocation: {Location}\r\nContent-Length: {length}\r\nConnection: close\r\n\r\n"
                    + body));
        }
    }

    private static Request Read(NetworkStream stream)
    {
        var head = new StringBuilder();
        while (!head.ToString().EndsWith("\r\n\r\n", StringComparison.Ordinal))
            head.Append((char)stream.ReadByte());
        string[] lines = head.ToString().Split("\r\n", StringSplitOptions.RemoveEmptyEntries);
        Dictionary<string, string> headers = lines.Skip(1).Select(static line => line.Split(": ", 2))
            .ToDictionary(static pair => pair[0], static pair => pair[1], StringComparer.OrdinalIgnoreCase);
        var body = new byte[int.Parse(headers.GetValueOrDefault("Content-Length", "0"), CultureInfo.InvariantCulture)];
        stream.ReadExactly(body);
        return new Request(lines[0].Split(' ')[1].TrimStart('/'), headers, Encoding.UTF8.GetString(body));
    }

    public sealed record Request(string Path, Dictionary<string, string> Headers, string Text)
    {
        public JObject Body => JObject.Parse(Text);
    }
}
