using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Server;

/// <summary>
/// What the server shows on a network. Somebody may have put one into the folder, as "certificate.pem" with its key in
/// "certificate-key.pem". Else it makes its own at the first start, which clients know by its fingerprint.
/// </summary>
internal static class Certificate
{
    private const int YearsOfOwn = 20;

    public static X509Certificate2 Open(string folder, IPAddress address)
    {
        string file = Path.Combine(folder, "certificate.pem"), keyFile = Path.Combine(folder, "certificate-key.pem");
        if (!File.Exists(file))
            Make(file, keyFile, address);
        try
        {
            using X509Certificate2 read = X509Certificate2.CreateFromPemFile(file, keyFile);
            // Not every system can serve with a key that was only just read.
            return X509CertificateLoader.LoadPkcs12(read.Export(X509ContentType.Pkcs12), null);
        }
        catch (Exception fault) when (fault is CryptographicException or ArgumentException or UnauthorizedAccessException)
        {
            throw new IOException($"The certificate in {file} can't be used with its key. ({fault.Message})", fault);
        }
    }

    private static void Make(string file, string keyFile, IPAddress address)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=Brisvale game server", key, HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        names.AddIpAddress(address);
        request.CertificateExtensions.Add(names.Build());
        DateTimeOffset now = DateTimeOffset.UtcNow;
        using X509Certificate2 made = request.CreateSelfSigned(now.AddDays(-1), now.AddYears(YearsOfOwn));
        PrivateFiles.Write(keyFile, key.ExportPkcs8PrivateKeyPem());
        File.WriteAllText(file, made.ExportCertificatePem());
    }
}
