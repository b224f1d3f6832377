using Platform;
using static Zavo.GraphicsQualitySettings;

namespace Zavo.Tests;

public sealed class FramerateTests : MenusTest
{
    public override void Dispose()
    {
        IsFramerateWatched = false;
        base.Dispose();
    }

    [Theory]
    [InlineData(20, GraphicsQualitySetting.Low)]
    [InlineData(40, GraphicsQualitySetting.Medium)]
    [InlineData(60, GraphicsQualitySetting.High)]
    public void Slow_frames_bring_one_offer_and_no_second(int framesPerSecond, GraphicsQualitySetting fitting)
    {
        BeMainThread();
        Settings.Open(null);
        ui.GraphicsQualitySettings.SwitchQualitySetting(GraphicsQualitySetting.High);
        ZavoController.Instance.MainSceneLaunchFlow = new();
        ZavoController.Instance.MainSceneLaunchFlow.playerGameStateData.gameState = GameStatePending.ReturningUser;
        ui.ChangeScreen(UIConstants.Screen.Landing);
        IsFramerateWatched = true;

        Step(44 * framesPerSecond, 1f / framesPerSecond);
        Assert.Empty(Dialogs.ActiveModals);
        Step(2 * framesPerSecond, 1f / framesPerSecond);
        (Scenes.Find("ConfirmButton") as Button)?.Press();
        Assert.Equal(fitting, Stored);

        Step(46 * 100, 0.01f);
        Assert.Empty(Dialogs.ActiveModals);
    }
}
