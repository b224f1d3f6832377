using System.Security.Cryptography;
using System.Text;
using Microsoft.IdentityModel.JsonWebTokens;
using Microsoft.IdentityModel.Tokens;

namespace Server;

/// <summary>
/// Four proofs of who asks: the login that the client keeps, the short-lived token it gets for it and sends with each request,
/// the one that it shows a match host, and the match tokens that it signs with its own key. And one of who answers.
/// </summary>
public sealed class Tokens(string key, TimeProvider clock)
{
    private const string Use = "use", ShownToHosts = "match";

    private static readonly TimeSpan Lifetime = TimeSpan.FromHours(1);

    private readonly JsonWebTokenHandler handler = new() { MapInboundClaims = false };
    private readonly SymmetricSecurityKey ownKey = new(Convert.FromBase64String(key));

    /// <summary>It follows from the other, so that every copy of the accounts has the same, however old it is.</summary>
    private readonly ECParameters serverKey = new()
    {
        Curve = ECCurve.NamedCurves.nistP256, D = SHA256.HashData(Encoding.UTF8.GetBytes($"server {key}")),
    };

    public static string NewSecret() => Convert.ToBase64String(RandomNumberGenerator.GetBytes(32));

    /// <summary>Only this is kept of a login.</summary>
    public static string Hash(string login) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(login)));

    /// <summary>By its key a game knows this server again, whatever its address and its certificate are.</summary>
    /// <param name="seal">What the caller sees of this server himself, so that nobody else can pass the proof on as his.</param>
    public object Prove(string question, string seal)
    {
        using var signer = ECDsa.Create(serverKey);
        return new
        {
            key = signer.ExportSubjectPublicKeyInfo(),
            proof = signer.SignData(Encoding.UTF8.GetBytes($"{question} {seal}"), HashAlgorithmName.SHA256),
        };
    }

    public string For(string user) => Make(new Dictionary<string, object> { ["sub"] = user });

    /// <summary>It travels over an open line, to whoever says that he is a host; so it opens nothing but a match.</summary>
    public string ForHost(string user) => Make(new Dictionary<string, object> { ["sub"] = user, [Use] = ShownToHosts });

    public Task Check(string token, string user) => Check(token, user, use: "");

    public Task CheckForHost(string token, string user) => Check(token, user, ShownToHosts);

    /// <summary>Whom a match token names, the away side only if it is another player's; it proves nothing yet.</summary>
    public (string Home, string Away) UsersOfMatch(string token)
    {
        try
        {
            JsonWebToken read = handler.ReadJsonWebToken(token);
            string home = read.GetPayloadValue<string?>("homeUID") ?? throw NotSignedIn();
            return (home, read.TryGetPayloadValue("awayUID", out string? away) ? away ?? "" : "");
        }
        catch (Exception unreadable) when (unreadable is ArgumentException or SecurityTokenException)
        {
            throw NotSignedIn();
        }
    }

    public async Task<bool> IsSignedByOneOf(IEnumerable<string> publicKeys, string token)
    {
        foreach (string key in publicKeys)
        {
            try
            {
                await CheckMatch(token, key);
                return true;
            }
            catch (Refusal)
            {
            }
        }
        return false;
    }

    public async Task CheckMatch(string token, string publicKey)
    {
        if (publicKey == "")
            throw NotSignedIn();
        using var rsa = RSA.Create();
        rsa.ImportFromPem(publicKey);
        // A cached provider would outlive the key.
        var uncached = new CryptoProviderFactory { CacheSignatureProviders = false };
        var key = new RsaSecurityKey(rsa) { CryptoProviderFactory = uncached };
        await Check(token, key, SecurityAlgorithms.RsaSha256);
    }

    /// <summary>Keeps the public half only, whatever was sent.</summary>
    public static string ReadPublicKey(string pem)
    {
        try
        {
            using var rsa = RSA.Create();
            rsa.ImportFromPem(pem);
            if (rsa.KeySize >= 2048)
                return rsa.ExportSubjectPublicKeyInfoPem();
        }
        catch (Exception unreadable) when (unreadable is ArgumentException or CryptographicException)
        {
        }
        throw new Refusal("The match key must be an RSA public key of 2048 bits or more, as PEM text.", Refusal.Unreadable);
    }

    private string Make(Dictionary<string, object> claims)
    {
        DateTime now = clock.GetUtcNow().UtcDateTime;
        return handler.CreateToken(new SecurityTokenDescriptor
        {
            Claims = claims,
            IssuedAt = now,
            NotBefore = now,
            Expires = now + Lifetime,
            SigningCredentials = new SigningCredentials(ownKey, SecurityAlgorithms.HmacSha256),
        });
    }

    private async Task Check(string token, string user, string use)
    {
        JsonWebToken valid = await Check(token, ownKey, SecurityAlgorithms.HmacSha256);
        if (valid.Subject != user || (valid.TryGetPayloadValue(Use, out string? told) ? told : "") != use)
            throw NotSignedIn();
    }

    private async Task<JsonWebToken> Check(string token, SecurityKey key, string algorithm)
    {
        TokenValidationResult result = await handler.ValidateTokenAsync(token, new TokenValidationParameters
        {
            IssuerSigningKey = key,
            ValidAlgorithms = [algorithm],
            ValidateIssuer = false,
            ValidateAudience = false,
            RequireExpirationTime = true,
            LifetimeValidator = (from, until, _, _) => until > clock.GetUtcNow().UtcDateTime,
        });
        return result.IsValid ? (JsonWebToken)result.SecurityToken : throw NotSignedIn();
    }

    private static Refusal NotSignedIn() => new("You are not signed in.", Refusal.NotSignedIn);
}
