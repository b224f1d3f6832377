namespace Zavo;

/// <summary>
/// The lines of a match host. Errors are also posted to a chat channel, where somebody sees them without reading the log;
/// without an address and a token in the settings nothing is posted.
/// </summary>
public static class ZavoLogger
{
    private const string Channel = "logs-errors", AddressSetting = "chatAddress", TokenSetting = "chatToken";

    private static readonly HttpClient http = new();

    public static TimeSpan LongestWaitForChat { get; set; } = TimeSpan.FromSeconds(10);

    public static void InfoLogger(string text) => Console.WriteLine($"{DateTime.UtcNow}: {text}");

    public static void ErrorLogger(string text)
    {
        text = "ERROR: " + text;
        SendMessageToChat(text);
        Debug.LogError(text);
    }

    /// <summary>The match doesn't wait for the chat, and a chat that can't be reached harms nobody.</summary>
    public static async void SendMessageToChat(string text)
    {
        (string address, string token) = (Settings.GetText(AddressSetting), Settings.GetText(TokenSetting));
        if (address == "" || token == "")
            return;
        Console.WriteLine("inside send msg to chat");
        var form = new FormUrlEncodedContent(new Dictionary<string, string>
        {
            ["token"] = token, ["channel"] = Channel, ["as_user"] = "true", ["text"] = text,
        });
        using var timeout = new CancellationTokenSource(LongestWaitForChat);
        try
        {
            using HttpResponseMessage answer = await http.PostAsync(address, form, timeout.Token);
            Console.WriteLine(await answer.Content.ReadAsStringAsync(timeout.Token));
        }
        catch (Exception lost) when (lost is HttpRequestException or IOException or OperationCanceledException
            or InvalidOperationException or UriFormatException or NotSupportedException)
        {
            Console.WriteLine($"The chat can't be reached: {lost.Message}");
        }
    }
}
