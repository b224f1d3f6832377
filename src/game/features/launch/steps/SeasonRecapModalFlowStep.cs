using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Ends when the season's reward has come, and hands on its players.</summary>
public sealed class SeasonRecapModalFlowStep : FlowStep
{
    public SeasonRecapModalFlowStep() => FlowAction = static _ => UIController.Instance.ChangeScreen(Screen.EndOfSeasonOverview);
}
