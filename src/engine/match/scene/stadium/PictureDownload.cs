/*
 * Downloads and decodes one picture on a pool thread, while the caller polls IsDone each frame. An
 * exception ends the task too, so IsDone turns true after a failure as well and Picture stays
 * null.
 */
namespace ME;

/// <summary>Fetches a picture beside the frames.</summary>
internal sealed class PictureDownload
{
    private const int MostBytes = 16 << 20;

    private static readonly TimeSpan patience = TimeSpan.FromSeconds(30);

    private readonly Task fetching;

    public PictureDownload(string address) => fetching = Task.Run(() => Fetch(address));

    public bool IsDone => fetching.IsCompleted;

    public int Percent { get; private set; }

    /// <summary>Nothing after any failure.</summary>
    public Picture? Picture { get; private set; }

    private async Task Fetch(string address)
    {
        using var client = new HttpClient();
        using var limit = new CancellationTokenSource(patience);
        using HttpResponseMessage answer = await client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, limit.Token);
        await using Stream body = await answer.EnsureSuccessStatusCode().Content.ReadAsStreamAsync(limit.Token);
        using var file = new MemoryStream();
        byte[] piece = new byte[16 << 10];
        // The size is checked before each read, so the total can pass 16 MiB by less than one 16
        // KiB piece.
        while (file.Length < MostBytes && await body.ReadAsync(piece, limit.Token) is > 0 and int count)
        {
            file.Write(piece, 0, count);
            // Stays 0 when the server gives no length.
            Percent = (int)(100 * file.Length / answer.Content.Headers.ContentLength ?? 0);
        }
        Picture = PictureFile.Read?.Invoke(file.ToArray());
    }
}
