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
        RestAtHome(GraphicsQualitySetting.High);
        Step(44 * framesPerSecond, 1f / framesPerSecond);
        Assert.Empty(Dialogs.ActiveModals);
        Step(2 * framesPerSecond, 1f / framesPerSecond);
        (Scenes.Find("ConfirmButton") as Button)?.Press();
        Assert.Equal(fitting, Stored);

        Step(46 * 100, 0.01f);
        Assert.Empty(Dialogs.ActiveModals);
    }

    [Fact]
    public void A_page_that_stands_still_and_is_drawn_now_and_then_tells_nothing_about_the_machine()
    {
        RestAtHome(GraphicsQualitySetting.Low);
        for (int frame = 0; frame < 120 * 60; frame++)
        {
            Application.NoteFrame(isDrawn: frame % 12 == 0);
            Step(1, 1f / 60);
        }
        Assert.Empty(Dialogs.ActiveModals);
    }

    private void RestAtHome(GraphicsQualitySetting setting)
    {
        BeMainThread();
        Settings.Open(null);
        ui.GraphicsQualitySettings.SwitchQualitySetting(setting);
        ZavoController.Instance.MainSceneLaunchFlow = new();
        ZavoController.Instance.MainSceneLaunchFlow.playerGameStateData.gameState = GameStatePending.ReturningUser;
        ui.ChangeScreen(UIConstants.Screen.Landing);
        IsFramerateWatched = true;
    }
}
