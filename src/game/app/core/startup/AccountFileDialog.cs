namespace Zavo;

/// <summary>Names what is wrong with the account file and where it lies, and offers the ways out.</summary>
public sealed class AccountFileDialog : Dialog
{
    private const int LettersInALine = 64;

    public AccountFileDialog(AccountFileTrouble trouble, Action tryAgain) : base(Translation.GetText("account-file-title"), 1_080)
    {
        Debug.LogError(trouble.Message);
        Name = "AccountFileDialog";
        Back = null;
        // A path has no blanks at which it could be wrapped.
        string[] folder = [.. trouble.Folder.Chunk(LettersInALine).Select(static line => new string(line))];
        Body =
        [
            new Text(trouble.Words) { Name = "ContentText", MaxLines = 5 },
            new Text(string.Join('\n', folder), Look.Small) { Name = "Folder", MaxLines = folder.Length },
        ];
        Button[] setAside = trouble.SetAside is { } move ? [Choice("SetAsideButton", "account-file-set-aside", move)] : [];
        Buttons =
        [
            new Button(Translation.GetText("quit-game"), clicked: Application.Quit) { Name = "QuitButton" },
            .. setAside,
            Choice("RetryButton", "qev-retry", first: null),
        ];

        Button Choice(string name, string key, Action? first) =>
            new(Translation.GetText(key), first == null ? ButtonKind.Main : ButtonKind.Plain, clicked: () =>
            {
                first?.Invoke();
                Close();
                tryAgain();
            }) { Name = name };
    }
}
