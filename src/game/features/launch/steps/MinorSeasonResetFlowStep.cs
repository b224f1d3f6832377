using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Ends with its dialog, which hands on the season's record.</summary>
public sealed class MinorSeasonResetFlowStep : FlowStep
{
    public MinorSeasonResetFlowStep() => FlowAction = static _ =>
    {
        UIController.Instance.ChangeScreen(Screen.Landing);
        ModalController.Instance.ShowModal(UIConstants.Modal.EndOfSeason, new EndOfSeasonModalOpts(useDummyData: false));
    };
}
