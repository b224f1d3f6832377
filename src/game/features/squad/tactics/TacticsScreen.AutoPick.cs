/*
 * Swaps the line-up for an automatic one and back. PressAutoPick asks CanTakeBack, which compares
 * the present team with picked, the line-up the last pick left behind. PickTeam first stores the
 * old tactics in beforePick, and TakeBack writes them into Account.Tactics again. Of the tactics,
 * only formation and line-up are compared.
 */
using static Zavo.TacticsConstants;

namespace Zavo;

// The automatic pick: it says what it changed, and its button takes that back until something else is changed.
public sealed partial class TacticsScreen
{
    private cTactics? beforePick;
    private int[] picked = [];

    private bool CanTakeBack => beforePick?.inst.formationid == Controller.GetFormationID()
        && picked.SequenceEqual(Account.Tactics.lineUp);

    private static int TeamRating => ClubHelpers.GetAverageRating(Account.GetPlayerDataSortedFromLineuFromPitch());

    private static int MenInPlace
    {
        get
        {
            cTactics tactics = Account.Tactics;
            int[] required = AutoPick.GetPositionsRequired(FormationHelperFactory.GetFormationHelper(tactics.inst.formationid));
            // Pairs men and required positions by index, so both must run in slot order; an empty
            // slot counts as not in place.
            return tactics.lineUp.Take(OnThePitch).Zip(required)
                .Count(static slot => Account.GetPlayerData(slot.First)?.Plays(slot.Second) == true);
        }
    }

    private void PressAutoPick()
    {
        if (CanTakeBack)
            TakeBack();
        else
            PickTeam();
    }

    private void PickTeam()
    {
        (int rating, int inPlace) = (TeamRating, MenInPlace);
        // Copied before the pick, as Account.Tactics holds the new team afterwards.
        beforePick = new cTactics(cleanCopy: true);
        Account.Tactics.lineUp.CopyTo(beforePick.lineUp, 0);
        beforePick.inst.copy(Account.Tactics.inst);
        AutoPick.AutoPickTeam();
        picked = [.. Account.Tactics.lineUp];
        if (picked.SequenceEqual(beforePick.lineUp))
        {
            // Then captain and takers stay as well.
            TakeBack();
            UIController.Instance.ShowToast(Translation.GetText("tactics-best-already"), overrideShowing: true);
            return;
        }
        // A man in his own position is worth more than his rating says.
        bool isForPlaces = TeamRating < rating && MenInPlace > inPlace;
        (string key, int old, int now) =
            isForPlaces ? ("tactics-picked-places", inPlace, MenInPlace) : ("tactics-picked", rating, TeamRating);
        // If the rating falls from 80 to 79 while the men in place rise from 8 to 10, the toast
        // tells 8 and 10; otherwise it tells the ratings.
        UIController.Instance.ShowToast(
            Translation.GetText(key).Replace("{Old}", $"{old}").Replace("{New}", $"{now}"), overrideShowing: true);
    }

    private void TakeBack()
    {
        // Who was sold meanwhile leaves his place empty.
        int[] men = [.. beforePick!.lineUp.Select(static id => Account.HasPlayer(id) ? id : EmptySlot)];
        men.CopyTo(Account.Tactics.lineUp, 0);
        Account.Tactics.inst.copy(beforePick.inst);
        // Cleared before the event goes out, so that its hearers find CanTakeBack false.
        beforePick = null;
        Controller.KeepChange();
        Events.Emit(new TacticsChange(isPlayerSwap: false));
    }

    private void ShowAutoPickButton()
    {
        autoPickBtn.Text = Translation.GetText(CanTakeBack ? "tactics-undo-pick" : "auto-pick");
        autoPickBtn.Icon.Shape = CanTakeBack ? Icons.Back : Icons.Star;
    }
}
