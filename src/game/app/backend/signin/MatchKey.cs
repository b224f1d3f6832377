using System.Security.Cryptography;
using Microsoft.IdentityModel.JsonWebTokens;
using Microsoft.IdentityModel.Tokens;

namespace Zavo;

/// <summary>
/// The pair of keys with which this machine signs its match calls. It is made at the first start and kept in the settings;
/// the server learns only the public half.
/// </summary>
public static class MatchKey
{
    /// <summary>Where the pair is kept. The server would refuse the matches of a player who loses it.</summary>
    public const string Setting = "matchKey";

    private const int Bits = 2048;

    private static readonly TimeSpan lifetime = TimeSpan.FromHours(1);

    private static readonly (string Claim, string Setting)[] agreedClaims =
        [("iss", "matchTokenIssuer"), ("sub", "matchTokenSubject"), ("aud", "matchTokenAudience")];

    /// <summary>Two may ask before there is one, and must not get a pair each.</summary>
    private static Task<string>? making;

    /// <summary>The server learns it at every start, so a pair that can't be read any more is replaced.</summary>
    public static async Task<string> ReadPublicHalf()
    {
        string kept = Settings.GetText(Setting);
        // The first use of a key loads the system's library for it, which takes longer than a frame.
        if (kept != "" && await Task.Run(() => PublicHalfOf(kept)) is { } known)
            return known;
        string made = await (making ??= Task.Run(Make));
        making = null;
        if (Settings.GetText(Setting) == kept)
            Settings.Set(Setting, made);
        string now = Settings.GetText(Setting);
        return (await Task.Run(() => PublicHalfOf(now)))!;
    }

    /// <summary>
    /// Names who plays. Without an away side the claim is left out; an empty one is a club of the game's own, which is nobody.
    /// </summary>
    public static string SignToken(string homeUID, string? awayUID, string? reason = null)
    {
        var named = new Dictionary<string, object?> { ["homeUID"] = homeUID };
        if (awayUID != null)
            named["awayUID"] = awayUID == "" ? null : awayUID;
        if (reason != null)
            named["reason"] = reason;
        return JWTFactory(named);
    }

    /// <summary>Signs what is named here, and what every match token holds.</summary>
    public static string JWTFactory(IReadOnlyDictionary<string, object?> named)
    {
        // The server judges the token by its own clock, whatever this machine's says.
        var claims = new Dictionary<string, object>
        {
            ["exp"] = EpochTime.GetIntDate(CustomerDataController.Instance.ServerTime + lifetime),
            ["alg"] = SecurityAlgorithms.RsaSha256,
        };
        // Another server than the game's own may expect these.
        foreach ((string claim, string setting) in agreedClaims)
            claims[claim] = Settings.GetText(setting) is { Length: > 0 } agreed ? agreed : "brisvale";
        foreach ((string claim, object? value) in named)
            claims[claim] = value!;
        using RSA key = Read(Settings.GetText(Setting));
        return new JsonWebTokenHandler { SetDefaultTimesOnTokenCreation = false }.CreateToken(
            new SecurityTokenDescriptor { Claims = claims, SigningCredentials = AlgorithmFactory(key) });
    }

    private static SigningCredentials AlgorithmFactory(RSA key)
    {
        // A cached provider would outlive the key.
        var uncached = new CryptoProviderFactory { CacheSignatureProviders = false };
        return new SigningCredentials(
            new RsaSecurityKey(key) { CryptoProviderFactory = uncached }, SecurityAlgorithms.RsaSha256);
    }

    private static string Make()
    {
        using var key = RSA.Create(Bits);
        return key.ExportRSAPrivateKeyPem();
    }

    private static string? PublicHalfOf(string kept)
    {
        try
        {
            using RSA key = Read(kept);
            return key.ExportSubjectPublicKeyInfoPem();
        }
        catch (Exception unreadable) when (unreadable is ArgumentException or CryptographicException)
        {
            Debug.LogError($"The key that signs match calls can't be read, so there will be another: {unreadable.Message}");
            return null;
        }
    }

    private static RSA Read(string kept)
    {
        if (kept == "")
            throw new InvalidOperationException("The key that signs match calls is missing; the next start makes a new one.");
        var key = RSA.Create();
        key.ImportFromPem(kept);
        return key;
    }
}
