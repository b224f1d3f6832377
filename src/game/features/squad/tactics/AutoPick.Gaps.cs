using static Zavo.TacticsConstants;

namespace Zavo;

public static partial class AutoPick
{
    /// <summary>Finds somebody for each place whose man is gone. All others stay where the user has put them.</summary>
    public static void FillGaps()
    {
        bool[] isGap = [.. LineUp.Select(static id => Account.GetPlayer(id) == null)];
        if (!isGap.Contains(true))
            return;

        int[] required = GetPositionsRequired(FormationHelperFactory.GetFormationHelper(Account.Tactics.inst.formationid));
        List<Player> candidates = [.. Account.GetNoneLineupPlayers().OrderByDescending(RatingOf)];
        foreach ((int slot, _) in isGap.Index().Where(static place => place.Item))
        {
            LineUp[slot] = EmptySlot;
            // The exact position leads the fallbacks, as no specialist pass runs here.
            FillWithStandIn(slot, [required[slot], .. FallbacksFor(slot, required)], candidates);
        }
        FillWithAnybody();
        TacticsController.GetInstance().KeepChange();
        ZavoController.Instance.Events.Emit(new TacticsChange(isPlayerSwap: false));
    }
}
