/*
 * Builds its page from the trouble's words and folder, with buttons to quit and to try again, and
 * one between them that sets the file aside if the trouble brings an action for it.
 */
namespace Zavo;

/// <summary>Names what is wrong with the account file and where it lies, and offers the ways out.</summary>
public sealed class AccountFileDialog : Dialog
{
    public AccountFileDialog(AccountFileTrouble trouble, Action tryAgain) : base(Translation.GetText("account-file-title"), 1_280)
    {
        Debug.LogError(trouble.Message);
        Name = "AccountFileDialog";
        Back = null;
        Body =
        [
            new Text(trouble.Words) { Name = "ContentText", MaxLines = 5 },
            new Text(trouble.Folder, Look.Small) { Name = "Folder", MaxLines = 6, Shrinks = false },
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
                // The order matters: the file is moved before the next try looks for it. If the
                // move throws, the dialog isn't closed and no new try begins.
                first?.Invoke();
                Close();
                tryAgain();
            })
            {
                Name = name,
            };
    }
}
