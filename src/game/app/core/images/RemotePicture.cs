namespace Zavo;

/// <summary>Pictures from the web. Their addresses come from packs that anybody can make, so little is trusted.</summary>
public static class RemotePicture
{
    private const int LargestFile = 4 * 1024 * 1024;

    private static readonly HttpClient http = new()
    {
        Timeout = TimeSpan.FromSeconds(3.5),
        MaxResponseContentBufferSize = LargestFile,
    };

    /// <summary>Nothing when it doesn't come in time, is too large, or is no picture.</summary>
    public static async Task<Picture?> Download(Uri address)
    {
        if (address.Scheme != Uri.UriSchemeHttps && address.Scheme != Uri.UriSchemeHttp)
            return null;
        try
        {
            byte[] file = await http.GetByteArrayAsync(address);
            return PictureFile.Read?.Invoke(file);
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException)
        {
            Debug.Log($"The picture {address} did not come: {exception.Message}");
            return null;
        }
    }
}
