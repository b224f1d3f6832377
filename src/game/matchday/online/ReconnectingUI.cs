/*
 * Shows a notice with the progress of the sync while this machine finds its way back into the
 * match. Create returns it hidden, and Display and Hide switch it on and off. Progress is set from
 * outside, and OnUpdate writes it into the text for as long as the message is displayed.
 */
namespace Zavo;

/// <summary>Covers the time in which this machine looks for its match again, and catches up with it.</summary>
public sealed class ReconnectingUI : Component
{
    private readonly Text messageDisplay = new("", Look.BodyStrong) { Name = "Message" };

    public static ReconnectingUI? Instance => Scenes.FindAll<ReconnectingUI>().FirstOrDefault();

    public bool DisplayingMessage { get; private set; }

    /// <summary>In percent.</summary>
    public float Progress { get; set; }

    public static Widget Create()
    {
        var overlay = new ReconnectingUI();
        Widget panel = OnlineNotice.Around(overlay.messageDisplay, "ReconnectingUI");
        panel.Add(overlay);
        return panel.Hidden();
    }

    public void Display()
    {
        DisplayingMessage = true;
        Object.SetActive(true);
        // Written at once, so that the notice does not open with an empty text or the last wait's
        // number.
        ShowProgress();
    }

    public void Hide()
    {
        DisplayingMessage = false;
        Object.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (DisplayingMessage)
            ShowProgress();
    }

    private void ShowProgress() => messageDisplay.Value = Translation.TemplateReplace(
        Translation.GetText("vorn-syncing-match"),
        new Dictionary<string, string> { ["progress"] = Progress.ToString("0.0", Writing.Culture) });
}
