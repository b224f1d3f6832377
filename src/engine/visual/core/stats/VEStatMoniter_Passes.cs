namespace VisualEngine;

public sealed class VEStatMoniter_Passes : VEStatMoniter
{
    public int homePasses;
    public int awayPasses;
    public int homeSuccessfulPasses;
    public int awaySuccessfulPasses;

    public override void CheckForStatChange(ActionEvent e, ActionEvent? nextEvent)
    {
        if (e is not { EventType: ActionEventType.Pass or ActionEventType.PassSpace, Subject.Properties.HomeTeam: var isHome })
            return;
        Count(e, one => (isHome ? ref homePasses : ref awayPasses) += one);
        if (nextEvent?.Subject?.Properties.HomeTeam == isHome)
            Count(e, one => (isHome ? ref homeSuccessfulPasses : ref awaySuccessfulPasses) += one);
    }

    public string PassData() => $"home {homeSuccessfulPasses}/{homePasses} away {awaySuccessfulPasses}/{awayPasses}";
}
