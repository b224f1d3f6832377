namespace Zavo;

/// <summary>Short messages, and the small helpers of the frame around the pages.</summary>
public sealed partial class UIController
{
    private static readonly Vector3 lowerToastPlace = new(0, -300, -5);

    public bool IsToastShown => toast is { toastShowing: true };

    public void ShowToast(string message, bool overrideShowing = false) => toast?.ShowToast(message, overrideShowing);

    /// <summary>The message strip stays at the lower place for later messages.</summary>
    public void ShowToastLowerOnScreen(string message, bool overrideShowing = false)
    {
        if (toast?.Object is Widget strip)
            strip.Offset = new Vector2(lowerToastPlace.X, -lowerToastPlace.Y);
        ShowToast(message, overrideShowing);
    }

    public void MainScreenEnabled(bool screensEnabled, bool topBarEnabled)
    {
        ScreenContainer.SetActive(screensEnabled);
        TopBar.SetActive(topBarEnabled);
    }

    public void ModalPanelButtonClickable(bool canClick) => ModalPanel.Interactable = canClick;

    /// <summary>The page is switched off behind a dialog, so a still of it stands in.</summary>
    public void ToggleModalBackingImage(bool active)
    {
        if (active)
            ModalController.MakeSpinnersInvisible();
        pageStill.Picture = active ? TakeStill() : null;
        pageStill.SetActive(pageStill.Picture != null);
        ModalBacking.SetActive(active);
    }

    /// <summary>Without the messages: they pass, and the still would keep them.</summary>
    private Picture? TakeStill()
    {
        Widget[] messages = [objectiveToasts, (Widget)toast.Object];
        foreach (Widget message in messages)
            message.Opacity = 0;
        Picture? still = InterfaceHost.TakeBlurredStill?.Invoke(MapController.Instance?.ShownCamera);
        foreach (Widget message in messages)
            message.Opacity = 1;
        return still;
    }

    /// <summary>Fills the first stars of a row; its last child shows how a filled one looks.</summary>
    public void PopulateStarsPanel(SceneObject starsHolder, int level)
    {
        Picture? filled = (starsHolder.Children[^1] as Image)?.Picture;
        for (int i = 0; i < Math.Min(level, starsHolder.Children.Count); i++)
        {
            if (starsHolder.Children[i] is Image star)
                star.Picture = filled;
        }
    }

    /// <summary>Milliseconds; they stay in sight from the first on.</summary>
    public void SetPing(int latestPing, int avgPing)
    {
        PingText.Value = $"ping: {latestPing}\n 3 avg: {avgPing}";
        PingText.SetActive(true);
    }

    private void ToggleWifiIcon(WifiConnectionStatusChanged changed)
    {
        if (CurrentScreen == UIConstants.Screen.LaunchLoading)
            return;
        WifiIcon.SetActive(true);
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.ConnectionIcon, changed.connectionLevel, WifiIcon);
    }
}
