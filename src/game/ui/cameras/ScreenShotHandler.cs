namespace Zavo;

/// <summary>Keeps the club's badge as a picture of its own in the data folder.</summary>
public static class ScreenShotHandler
{
    private const string Folder = "Images", FileName = "ZavoSavedBadge.png";

    /// <summary>A later badge takes the place of the earlier one. Where nothing can be written there is no picture.</summary>
    public static IEnumerable<Wait> StartScreenShot(int width, int height, Image posRef)
    {
        yield return Wait.EndOfFrame;
        if (posRef.Picture is not { } badge)
            yield break;
        string folder = Path.Combine(Application.DataFolder, Folder);
        try
        {
            Directory.CreateDirectory(folder);
            PictureFile.Save?.Invoke(badge, width, height, Path.Combine(folder, FileName));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"The badge can't be written to {folder}: {exception.Message}");
        }
    }
}
