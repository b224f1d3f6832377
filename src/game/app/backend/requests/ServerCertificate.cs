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

    /// <summary>Connections outlive the match too.</summary>
    [OutlivesMatch]
    private static string vouchedFor = "";

    /// <summary>The fingerprint of the certificate that the server has shown, however it is known.</summary>
    public static string Shown => Fingerprint == "" ? vouchedFor : Fingerprint.ToUpperInvariant();

    /// <summary>The server is mostly on this machine, which no proxy leads to.</summary>
    public static SocketsHttpHandler MakeHandler() => new()
    {
        UseProxy = false,
        SslOptions = new SslClientAuthenticationOptions
        {
            RemoteCertificateValidationCallback = static (_, certificate, _, errors) => IsTrusted(certificate, errors),
        },
    };

    private static bool IsTrusted(X509Certificate? certificate, SslPolicyErrors errors)
    {
        string shown = certificate?.GetCertHashString(HashAlgorithmName.SHA256) ?? "";
        if (Fingerprint != "")
            return Fingerprint.Equals(shown, StringComparison.OrdinalIgnoreCase);
        if (errors != SslPolicyErrors.None)
            return false;
        vouchedFor = shown;
        return true;
    }
}
