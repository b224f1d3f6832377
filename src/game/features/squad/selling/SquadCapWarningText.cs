using static Zavo.SquadCapState;
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>Belongs on a text: says so when new cards have taken the squad a step nearer to being full.</summary>
public sealed class SquadCapWarningText : Component
{
    private static readonly int[] SquadCapThresholdList =
        [SquadCapUndercap, SquadCapWarning1, SquadCapWarning2, SquadCapSoftCap, SquadCapMaxCap];

    private int newPlayersGiven;

    public AccountPlayerCapState squadcapWarningState { get; private set; }

    private Text warningText => (Text)Object;

    private bool HasGrownNearCap => squadcapWarningState != AccountPlayerCapState.Undercap && newPlayersGiven >= 1;

    public void SquadCapCheck(int newPlayersGiven)
    {
        this.newPlayersGiven = newPlayersGiven;
        (string warning, squadcapWarningState) = GetAccountPlayerCountState();
        if (!HasGrownNearCap)
        {
            warningText.SetActive(false);
            return;
        }
        int owned = ZavoController.Zavoaccount.GetNumberOfPlayersOnAccount();
        if (!DidPassAThreshold(owned - newPlayersGiven, owned))
            return;
        warningText.Value = Translation.GetText(warning);
        warningText.SetActive(true);
    }

    public void ShowWarningModalIfNeeded()
    {
        if (HasGrownNearCap)
            ZavoController.Instance.Events.Emit(new SquadCapWarningOpts(squadcapWarningState));
    }

    private static bool DidPassAThreshold(int before, int now)
    {
        foreach (int threshold in SquadCapThresholdList)
        {
            if (before <= threshold && threshold <= now)
                return before < threshold;
        }
        return now > SquadCapSoftCap;
    }
}
