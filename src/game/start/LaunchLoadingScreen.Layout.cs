/*
 * Builds the launch screen's widgets and keeps those that loading changes later. The screen object
 * comes first, because the retry button calls its LoadGame and the fields are filled while the
 * tree is being made.
 */
namespace Zavo;

public sealed partial class LaunchLoadingScreen
{
    private LoadingPicture picture = null!;
    private Widget loadingSpinner = null!;
    private Button retryButton = null!;

    public static Widget Make()
    {
        var screen = new LaunchLoadingScreen { ScreenID = UIConstants.Screen.LaunchLoading, ShowTopBar = false };
        return screen.On(new Widget
        {
            Content =
            [
                screen.picture = new LoadingPicture(
                    "PercentageText",
                    new Spinner { Name = "LoadingSpinnerLogo" }.As(out screen.loadingSpinner),
                    new Button(Translation.GetText("qev-try-again"), ButtonKind.Main, clicked: screen.LoadGame)
                    {
                        Name = "TryAgainButton",
                    }.As(out screen.retryButton),
                    new Button(icon: Icons.Settings, clicked: OpenSettings) { Name = "Settings", IsAside = true })
                {
                    // Starts the bar at the splash's fill instead of 0. Each loading text then
                    // adds 35% of the rest: 0.6 becomes 0.74.
                    Name = "LoadingPanel", Fill = SplashController.ShownFill,
                },
                new VersionControlInfo(),
            ],
        });
    }

    private static void OpenSettings() => ModalController.Instance.CreateModal(UIConstants.Modal.Settings);
}
