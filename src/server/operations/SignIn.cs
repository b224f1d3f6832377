using System.Collections.Concurrent;
using System.Net;

namespace Server;

/// <summary>
/// Gives a new guest an account, or a returning one a fresh token. The client keeps the login; the match key is the public
/// half of the pair with which it signs its match calls, made where it is installed.
/// </summary>
public sealed class SignIn(World world, Store store, Calendar calendar, Tokens tokens)
{
    /// <summary>Each takes room for ever, so nobody may found them by the thousand.</summary>
    private const int MostGuestsAnHour = 100;

    private readonly ConcurrentDictionary<IPAddress, int> guestsOfHour = [];
    private long hour;

    public object Enter(Fields body, IPAddress caller)
    {
        caller = NetworkOf(caller);
        string? matchKey = body.OptionalText("matchKey", longest: 2000) is { } pem ? Tokens.ReadPublicKey(pem) : null;
        string login = body.OptionalText("login") ?? Tokens.NewSecret();
        bool isNew = false, hasClub = false;
        string user = store.Change(() =>
        {
            string? known = store.UserOfLogin(Tokens.Hash(login));
            if (known == null && body.Has("login"))
                throw new Refusal("This login is unknown here.", Refusal.NotSignedIn);
            isNew = known == null;
            known ??= Add(login, caller);
            (Account account, Ledger ledger) = store.Read(known)!.Value;
            hasClub = account.Club.Name != "";
            ledger.MatchKey = matchKey ?? ledger.MatchKey;
            store.Save(known, account, ledger);
            return known;
        });
        // Whoever finds no room on the disk tries again and again, and has taken none.
        if (isNew)
            guestsOfHour.AddOrUpdate(caller, 1, static (_, guests) => guests + 1);
        return new { uid = user, login, token = tokens.For(user), hostToken = tokens.ForHost(user), hasClub };
    }

    /// <summary>With IPv6 every home has countless addresses, which share their first half.</summary>
    private static IPAddress NetworkOf(IPAddress caller)
    {
        if (caller.IsIPv4MappedToIPv6)
            return caller.MapToIPv4();
        byte[] address = caller.GetAddressBytes();
        if (address.Length > 4)
            Array.Clear(address, 8, 8);
        return new IPAddress(address);
    }

    private string Add(string login, IPAddress caller)
    {
        long now = calendar.Milliseconds / (long)TimeSpan.FromHours(1).TotalMilliseconds;
        if (now != hour)
        {
            guestsOfHour.Clear();
            hour = now;
        }
        if (guestsOfHour.GetValueOrDefault(caller) >= MostGuestsAnHour)
            throw new Refusal("Too many new clubs come from your address. Try again in an hour.");
        string user = Guid.NewGuid().ToString("N");
        store.AddAccount(user, StarterClub.Make(world, calendar), new Ledger(), Tokens.Hash(login));
        return user;
    }
}
