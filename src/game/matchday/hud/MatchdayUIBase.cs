/*
 * Holds what the interface of one match shares: the hub, its two event managers, the canvas and
 * the main screens. The constructor subscribes virtual handlers that do nothing here, so a
 * subclass reacts by overriding them. Load must follow to supply the canvas, and Destroy ends the
 * subscriptions.
 */
using ME.MatchdayEvent;

namespace Zavo;

/// <summary>Ties the interface of one match to the hub.</summary>
public class MatchdayUIBase
{
    /// <summary>
    /// Set before the constructor's body runs, which already needs uiEvents.
    /// </summary>
    protected readonly MatchdayData matchdayData = MatchdayData.instance;
    protected readonly MatchdayEventManager events = MatchdayData.instance.events, uiEvents = MatchdayData.instance.uiEvents;

    public MatchdayUIBase()
    {
        uiEvents.AddListener<ControllerReadyForUI>(OnControllerReadyForUI);
        uiEvents.AddListener<SetAndShowMatchOver>(OnShowMatchOverDialog);
        uiEvents.AddListener<MatchStartOutro>(OnMatchOutroStart);
    }

    /// <summary>Of the match that is shown; nothing once its scene has gone.</summary>
    public static MatchOverlayLayout? matchOverlayObject { get => field.Exists() ? field : null; protected set; }

    public static OverviewLayout? overviewScreen { get => field.Exists() ? field : null; protected set; }

    public SeController seController => SeController.instance;

    /// <summary>
    /// Null until Load has run, despite its type.
    /// </summary>
    public Widget matchCanvas { get; private set; } = null!;

    public Widget? topPanel => matchOverlayObject?.TopPanel;

    public OverviewLayout matchOverviewScreen { get; protected set; } = null!;

    public SceneObject? postMatchScreen { get; protected set; }

    public virtual void Load(Widget canvas) => matchCanvas = canvas;

    public virtual void OnMatchOutroStart(MatchStartOutro e) { }

    public virtual void OnControllerReadyForUI(ControllerReadyForUI e) { }

    public virtual void OnShowMatchOverDialog(SetAndShowMatchOver e) { }

    /// <summary>
    /// Must mirror the constructor, or the hub would go on calling, and holding, this object. An
    /// override has to call it too.
    /// </summary>
    public virtual void Destroy()
    {
        uiEvents.RemoveListener<ControllerReadyForUI>(OnControllerReadyForUI);
        uiEvents.RemoveListener<SetAndShowMatchOver>(OnShowMatchOverDialog);
        uiEvents.RemoveListener<MatchStartOutro>(OnMatchOutroStart);
    }

    /// <summary>Or they would hold the match until the next one.</summary>
    protected static void ForgetScreens() => (matchOverlayObject, overviewScreen) = (null, null);
}
