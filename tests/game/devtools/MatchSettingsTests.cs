using Platform;
using Zavo;

public sealed class MatchSettingsTests : Fresh
{
    [Fact]
    public void The_log_that_a_tester_silenced_is_written_again_after_the_match()
    {
        Widget canvas = Show(new Widget());
        Widget template = MatchSettingsLayout.Build(canvas, new Button("Rules")).TemplateToggleRow;
        SceneObject reporter =
            template.Parent!.Children.First(static row => row.Find<Text>("Label")?.Value == "Reporter:");
        reporter.Find<Button>("Button")!.Clicked!();
        Log.Warning("during");
        canvas.Destroy();
        Step();
        Log.Warning("after");
        Assert.Equal(["after"], logged);
    }
}
