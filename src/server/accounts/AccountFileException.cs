namespace Server;

/// <summary>The file with the accounts can't be used. Nothing in it has been changed.</summary>
public sealed class AccountFileException(AccountFileException.Trouble kind, string folder, Exception? cause = null)
    : IOException(Describe(kind, folder) + (cause == null ? "" : $" ({cause.Message})"), cause)
{
    public enum Trouble { Damaged, Unwritable, Newer, InUse }

    public Trouble Kind { get; } = kind;

    private static string Describe(Trouble kind, string folder) => kind switch
    {
        Trouble.Damaged => $"The account file in {folder} is damaged. Put back a copy of it, or move it away to begin anew.",
        Trouble.Newer => $"The account file in {folder} was written by a newer version of the game. Start that one.",
        Trouble.InUse => $"Another program uses the account file in {folder}. End that one, and try again.",
        _ => $"The account file in {folder} can't be written. Allow writing there, or name another folder with --data.",
    };
}
