using VelderSpace;

namespace Zavo;

/// <summary>What the search for an opponent is doing, and the way out of it.</summary>
public sealed class MultiplayerSearchScreen : Component
{
    private readonly Text statusText = new("", Look.Body with { Colour = Look.Quiet }) { Name = "StatusText", Align = 0.5f };

    public Button cancelButton { get; }

    private MultiplayerSearchScreen(Action cancelled)
    {
        Action cancel = static () => ClientPlug.instance?.CancelFindingGame();
        cancelButton = new Button(Translation.GetText("zavo-cancel"), clicked: cancel + cancelled) { Name = "CancelButton" };
    }

    public static Widget Create(Action cancelled, out MultiplayerSearchScreen search)
    {
        search = new MultiplayerSearchScreen(cancelled);
        var panel = new Row
        {
            Name = nameof(MultiplayerSearchScreen), Anchor = Anchor.Centre, Gap = 32, Gather = 0.5f,
            ContentAnchor = Anchor.MiddleLeft,
            Content = [search.statusText, search.cancelButton],
        };
        panel.Add(search);
        return panel.Hidden();
    }

    public void ShowSearchScreen() => Object.SetActive(true);

    public void HideSearchScreen() => Object.SetActive(false);

    public void SetStatus(string text) => statusText.Value = text;
}
