namespace Server;

/// <summary>One request of a signed-in player and all it may touch. What it changes is kept only if it isn't refused.</summary>
public sealed record Call(World World, Store Store, Calendar Calendar, string User, Account Account, Ledger Ledger, Fields Body)
{
    public Rules Rules => World.Rules;
    public long Now => Calendar.Milliseconds;

    /// <summary>The folder's own player, on a server that was started for developers.</summary>
    public bool IsDeveloper => User == Developer;

    public string? Developer => World.HasDeveloper ? Store.OwnGuest : null;

    /// <summary>The own account is the one with the changes of this request.</summary>
    public Account AccountOf(string user) => user == User ? Account : Store.Read(user)!.Value.Account;

    public void SpendCash(long price)
    {
        RefuseAboveShown("Cash", price);
        Account.SpendCash(price);
    }

    public void SpendCredits(long price)
    {
        RefuseAboveShown("Credits", price);
        Account.SpendCredits(price);
    }

    /// <summary>For what a client may leave out: it has shown the player something else than he would get.</summary>
    public void RefuseUnlessShown(string field, int present)
    {
        if (Body.Has(field) && Body.Number(field) != present)
            throw Refusal.NotAsShown();
    }

    public long After(TimeSpan time) => Now + (long)time.TotalMilliseconds;

    /// <summary>What finishing now costs; a started half hour counts as a whole one.</summary>
    public int CostOfWaiting(long end, int creditsPerHalfHour) =>
        (int)Math.Ceiling(Math.Max(0, end - Now) / TimeSpan.FromMinutes(30).TotalMilliseconds) * creditsPerHalfHour;

    private void RefuseAboveShown(string currency, long price)
    {
        if (Body.Has("shownPrice") && new Fields(Body.Record("shownPrice")).Number(currency) < price)
            throw Refusal.NotAsShown();
    }
}
