namespace Zavo;

/// <summary>The frame of the menus: the ground below, the pages on it, and bars, dialogs and messages above.</summary>
public sealed partial class UIController
{
    private readonly Image wifiIcon, pageStill;
    private readonly Text pingText;
    private readonly Toast toast;
    private readonly Widget objectiveToasts;

    public UIController()
    {
        CameraAnchor = new SceneObject(UIConstants.CameraAnchor);
        BackgroundCanvas = new Widget
        {
            Name = UIConstants.BackgroundCanvas,
            Content =
            [
                new Ground { Name = "Ground" },
                new Image { Name = "SceneBackground", Colour = Colour.Clear }.As(out Image background),
            ],
        };
        GameCanvas = new Widget
        {
            Name = UIConstants.GameCanvas, Back = OnBackAsked,
            Content = [new Widget { Name = UIConstants.Screens }.As(out Widget screens), NavBar.Create()],
        };
        OverlayCanvas = new Widget
        {
            Name = UIConstants.OverlayCanvas,
            Content =
            [
                new Widget
                {
                    Name = "ModalContainer",
                    Content =
                    [
                        new Image { Name = "PageStill", KeepsAspect = false }.As(out pageStill).Hidden(),
                        new Panel(Look.Veil.WithAlpha(0.6f)) { Name = "Backing", Corner = 0 }.As(out Panel backing).Hidden(),
                        new Widget { Name = UIConstants.ModalPanel }.As(out Widget modals).Hidden(),
                        new Text("", Look.Small) { Name = "PingText", Anchor = Anchor.BottomLeft, MaxLines = 2 }
                            .As(out pingText).Hidden(),
                    ],
                }.As(out Widget modalContainer),
                Zavo.TopBar.Create().As(out Widget topBar),
                new Image
                {
                    WaitsForPicture = true, Name = "WifiIcon", Width = 32, Height = 32, Anchor = Anchor.BottomRight, Margin = 14,
                }.As(out wifiIcon).Hidden(),
                ObjectiveToastController.Create().As(out objectiveToasts),
                Toast.Create(out toast),
            ],
        };
        (BackgroundImage, ScreenContainer, ModalContainer) = (background, screens, modalContainer);
        (ModalBacking, ModalPanel, TopBar) = (backing, modals, topBar);
    }

    public SceneObject CameraAnchor { get; }
    public Widget BackgroundCanvas { get; }
    public Image BackgroundImage { get; }
    public Widget GameCanvas { get; }
    public Widget ScreenContainer { get; private set; }
    public Widget OverlayCanvas { get; internal set; }
    public Widget ModalContainer { get; }
    public Panel ModalBacking { get; }
    public Widget ModalPanel { get; internal set; }
    public Widget TopBar { get; }

    /// <summary>Puts the whole frame into a scene.</summary>
    public static UIController AddTo(Scene scene)
    {
        var controller = new UIController();
        scene.Add(controller.CameraAnchor);
        scene.Add(controller.BackgroundCanvas);
        scene.Add(controller.GameCanvas);
        scene.Add(controller.OverlayCanvas);
        var holder = new SceneObject("ZavoUIController");
        holder.Add<GraphicsQualitySettings>();
        holder.Add(controller);
        holder.Add<ModalController>();
        holder.Add<TutorialController>();
        holder.Add<AnimationController>();
        scene.Add(holder);
        var mapHolder = new SceneObject("MapController");
        mapHolder.Add<MapController>();
        scene.Add(mapHolder);
        return controller;
    }
}
