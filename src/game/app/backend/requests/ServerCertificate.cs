using System.Net.Security;
using System.Security.Cryptography;

namespace Zavo;

/// <summary>
/// How the game knows its server on a network: by an authority that vouches for the certificate, or by the fingerprint that
/// the address of the server ends with.
/// </summary>
public static class ServerCertificate
{
    /// <summary>SHA-256 in hexadecimal digits; empty when an authority vouches.</summary>
    public static string Fingerprint { get; set; } = "";

    /// <summary>The server is mostly on this machine, which no proxy leads to.</summary>
    /// <param name="tellShown">Hears the fingerprint of each certificate that is shown.</param>
    public static SocketsHttpHandler MakeHandler(Action<string>? tellShown = null) => new()
    {
        UseProxy = false,
        SslOptions = new SslClientAuthenticationOptions
        {
            RemoteCertificateValidationCallback = (_, certificate, _, errors) =>
            {
                string shown = certificate?.GetCertHashString(HashAlgorithmName.SHA256) ?? "";
                tellShown?.Invoke(shown);
                return Fingerprint == ""
                    ? errors == SslPolicyErrors.None
                    : Fingerprint.Equals(shown, StringComparison.OrdinalIgnoreCase);
            },
        },
    };
}
