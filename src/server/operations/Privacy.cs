using Newtonsoft.Json;

namespace Server;

/// <summary>A player's right to a copy of his data and to be forgotten. No mail is sent: the copy is a file.</summary>
public static class Privacy
{
    private const int LongestAddress = 254;

    /// <summary>The time in which a player can think better of a deletion.</summary>
    private static readonly TimeSpan Grace = TimeSpan.FromDays(7);

    /// <summary>After this a newer copy can be asked for.</summary>
    private static readonly TimeSpan CopyLasts = TimeSpan.FromDays(1);

    public static bool HasFreshCopy(Call call) => call.Ledger.CopyLastsUntil > call.Now;

    public static object CopyData(Call call)
    {
        var copy = new { requestedBy = Address(call), made = call.Calendar.Now, user = call.User, account = call.Account };
        string file = FileOf(call.Store, call.User);
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            PrivateFiles.Write(file, JsonConvert.SerializeObject(copy, Formatting.Indented));
        }
        catch (Exception unwritable) when (unwritable is IOException or UnauthorizedAccessException)
        {
            throw Refusal.NoRoom();
        }
        call.Ledger.CopyLastsUntil = call.After(CopyLasts);
        return new { };
    }

    public static object RequestDeletion(Call call)
    {
        Address(call);
        call.Ledger.DeleteAt ??= call.After(Grace);
        return new { };
    }

    public static object CancelDeletion(Call call)
    {
        call.Ledger.DeleteAt = null;
        return new { };
    }

    /// <summary>At the server's start, and whenever somebody signs in.</summary>
    public static void DeleteWhatIsDue(Store store, Calendar calendar)
    {
        foreach (string user in store.Change(() => store.UsersToDelete(calendar.Milliseconds)))
            Delete(store, user);
    }

    /// <summary>
    /// At once, for a player who gives his account up. When a full disk broke it off, the same again does what is left.
    /// </summary>
    public static void Delete(Store store, string user)
    {
        // On a full disk this is what fails, while the account is still whole.
        store.EmptyJournal();
        store.Change(() =>
        {
            if (store.Read(user) is var (account, _) && store.Group(account.GroupID) is { } group)
                Groups.Remove(store, group, user);
            store.Delete(user);
            return user;
        });
        // Few have ever asked for a copy, and without one there may be no folder either.
        if (File.Exists(FileOf(store, user)))
            File.Delete(FileOf(store, user));
        store.EmptyJournal();
    }

    private static string FileOf(Store store, string user) => Path.Combine(store.Folder, "my-data", $"{user}.json");

    private static string Address(Call call) =>
        System.Net.Mail.MailAddress.TryCreate(call.Body.Text("emailAddress", LongestAddress), out var address)
            ? address.Address
            : throw new Refusal("The email entered is invalid");
}
