using System.ComponentModel;
using System.Diagnostics;

namespace Zavo;

/// <summary>Pages outside the game, in the user's own browser.</summary>
public static class WebPage
{
    /// <summary>Anything but a web address is refused: what opens it could run it.</summary>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? page)
            || page.Scheme != Uri.UriSchemeHttps && page.Scheme != Uri.UriSchemeHttp)
            return false;
        try
        {
            Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Exception exception) when (exception is Win32Exception or InvalidOperationException or FileNotFoundException)
        {
            Debug.LogWarning($"{page} can't be opened: {exception.Message}");
            return false;
        }
    }
}
