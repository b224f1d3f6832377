namespace Zavo;

/// <summary>The built-in server can't use its file.</summary>
/// <param name="textKey">Says why, and what the player can do.</param>
/// <param name="setAside">Only for a damaged file: moves it away, so that a new club can begin.</param>
public sealed class AccountFileTrouble(string textKey, string folder, Action? setAside, Exception cause)
    : Exception(cause.Message, cause)
{
    public string Words => Translation.GetText(textKey);
    public string Folder => folder;
    public Action? SetAside => setAside;
}
