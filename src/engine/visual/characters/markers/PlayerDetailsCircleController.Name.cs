/*
 * Fades a player's name in and out. The showName setter records the wish, and each OnUpdate then
 * moves durationShown up through ShowName or down through HideName. These work out an alpha from
 * that clock, and FadeTo applies it to the canvas, the text and the label's visibility. Both
 * directions share the clock, which stays between 0 and 0.4.
 */
namespace Assets.Character;

public partial class PlayerDetailsCircleController
{
    private const float showDelay = 0.2f, showFadeTime = 0.2f, showTotalTime = 0.4f;
    private const float hideFadeTime = 0.2f, hideTotalTime = 0.4f;

    protected bool showNameVal;

    /// <summary>
    /// transition marks the update that first sees showNameVal changed.
    /// </summary>
    private bool prevShowName, transition;
    private float durationShown;

    public float currentAlpha { get; private set; }

    public bool showName
    {
        get => showNameVal;
        set
        {
            nameCanvas.Object.SetActive(value);
            SetNameVisible(value, forceSet: false);
            showNameVal = value;
        }
    }

    private bool fading => currentAlpha is > 0 and < 1;

    public virtual void ShowName()
    {
        if (durationShown >= showTotalTime)
        {
            if (currentAlpha < 1)
                FadeTo(1);
            return;
        }
        // When a fade is turned round halfway, the clock is set to fit the alpha so that the name
        // doesn't jump: alpha 0.5 gives 0.5 * 0.2 + 0.2 = 0.3, and 0.3 leads back to 0.5 below.
        if (fading && transition)
            durationShown = currentAlpha * showFadeTime + showDelay;
        durationShown = MathF.Min(durationShown + Clock.Delta, showTotalTime);
        FadeTo(durationShown < showDelay ? 0 : (durationShown - showDelay) / showFadeTime);
    }

    public virtual void HideName()
    {
        if (durationShown <= 0)
        {
            if (currentAlpha > 0)
                FadeTo(0);
            return;
        }
        if (fading && transition)
            durationShown = currentAlpha * hideFadeTime;
        if (currentAlpha == 1 && transition)
            durationShown = hideTotalTime;
        durationShown = MathF.Max(durationShown - Clock.Delta, 0);
        // Full for the first half of the countdown, then falling: 0.3 gives 1, 0.1 gives 0.5.
        FadeTo(durationShown > hideFadeTime ? 1 : durationShown / hideFadeTime);
    }

    public virtual void SetNameTextAlpha(float alpha)
    {
        nameCanvas.Opacity = alpha;
        nameCanvas2D?.Opacity = alpha;
        nameText.Colour = nameText.Colour.WithAlpha(alpha);
    }

    public virtual void SetPlayerNameVisible(bool visible)
    {
        nameText.Enabled = visible;
        nameText2D?.Enabled = visible;
        overheadBillboard.SetVisible(visible);
        nameVisible = visible;
    }

    public virtual void SetName(string name)
    {
        if (name == PlayerData.PlaceholderSurName)
            return;
        nameText.Text = name;
        nameText2D?.Text = name;
        // Called directly, because Create enables the text without setting nameVisible;
        // SetNameVisible would see no change and leave the text on.
        SetPlayerNameVisible(false);
    }

    public virtual void SetNameVisible(bool visible, bool forceSet)
    {
        if (forceSet || visible != nameVisible)
            SetPlayerNameVisible(visible);
    }

    /// <summary>
    /// Switches the canvases alone; each marker's showNameVal and fade clock stay as they were.
    /// </summary>
    public static void SetNamesVisible(bool value, bool ifNearBall)
    {
        foreach (PlayerDetailsCircleController marker in Scenes.FindAll<PlayerDetailsCircleController>())
            marker.nameCanvas.Object.SetActive(value);
    }

    protected override void OnUpdate()
    {
        // Without a name nothing fades and prevShowName isn't renewed, so a change made meanwhile
        // still counts as a transition once there is one.
        if (nameText.Text.Length == 0)
            return;
        (transition, prevShowName) = (prevShowName != showNameVal, showNameVal);
        FadeName();
    }

    protected void FadeName()
    {
        if (showNameVal)
            ShowName();
        else
            HideName();
    }

    private void FadeTo(float alpha)
    {
        currentAlpha = alpha;
        SetNameTextAlpha(alpha);
        // Alpha 0, as during the delay before showing, also disables the label.
        SetNameVisible(alpha > 0, forceSet: false);
    }
}
