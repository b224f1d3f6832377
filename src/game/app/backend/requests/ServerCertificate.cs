using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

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
    public static SocketsHttpHandler MakeHandler() => new()
    {
        UseProxy = false,
        SslOptions = new SslClientAuthenticationOptions
        {
            RemoteCertificateValidationCallback = static (_, certificate, _, errors) => IsTrusted(certificate, errors),
        },
    };

    private static bool IsTrusted(X509Certificate? certificate, SslPolicyErrors errors) => Fingerprint == ""
        ? errors == SslPolicyErrors.None
        : Fingerprint.Equals(certificate?.GetCertHashString(HashAlgorithmName.SHA256), StringComparison.OrdinalIgnoreCase);
}
