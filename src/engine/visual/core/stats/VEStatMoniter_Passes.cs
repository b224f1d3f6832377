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
        base.CheckForStatChange(e, nextEvent);
        (isHome ? ref homePasses : ref awayPasses)++;
        if (nextEvent?.Subject?.Properties.HomeTeam == isHome)
            (isHome ? ref homeSuccessfulPasses : ref awaySuccessfulPasses)++;
    }

    public string PassData() => $"home {homeSuccessfulPasses}/{homePasses} away {awaySuccessfulPasses}/{awayPasses}";
}
