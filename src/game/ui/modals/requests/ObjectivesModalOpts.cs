/*
 * Requests the objectives dialog; with no arguments it asks for the Daily tab and no particular
 * objective, as objectiveID then stays -1.
 */
namespace Zavo;

public sealed class ObjectivesModalOpts : BaseModalEvent
{
    public readonly ZavoConstants.ChallengeCategory TabIndex;

    /// <summary>Shown first; -1 for none.</summary>
    public readonly int ObjectiveID;

    public ObjectivesModalOpts(
        ZavoConstants.ChallengeCategory tabIndex = ZavoConstants.ChallengeCategory.Daily, int objectiveID = -1)
    {
        ModalID = UIConstants.Modal.Objectives;
        TabIndex = tabIndex;
        ObjectiveID = objectiveID;
    }
}
