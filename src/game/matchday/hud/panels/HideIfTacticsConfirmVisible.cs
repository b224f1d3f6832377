namespace Zavo;

/// <summary>
/// Makes its widget clear during a highlight or a replay. Whoever shows the widget again must raise its opacity.
/// </summary>
public sealed class HideIfTacticsConfirmVisible : Component
{
    public bool HideAtNormalSpeed, HideInReplay;

    protected override void OnUpdate()
    {
        if (SeController.instance is not { match: { } match, matchRunning: true } scene || match.IsCutsceneState())
            return;
        if (HideAtNormalSpeed && match.highlightState == cMatch.IN_HIGHLIGHT || HideInReplay && scene.IsInReplay)
            ((Widget)Object).Opacity = 0;
    }
}
