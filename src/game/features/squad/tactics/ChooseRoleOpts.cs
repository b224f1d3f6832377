/*
 * Fills a modal with one row per player on the pitch and gives the pressed one the role.
 * InitModalData sorts the rows by the skill and marks the present holder. Choose then assigns his
 * slot, keeps the change, raises the event and closes the modal.
 */
using static Zavo.TacticsConstants;

namespace Zavo;

/// <summary>Offers the eleven for a role, the one with the most of the skill that counts first.</summary>
public sealed class ChooseRoleOpts(string title, Func<PlayerAttributes, float> skill, params TacticsInstructionRole[] roles)
    : GenericModalOpts
{
    protected override void InitModalData()
    {
        TextComponents[0].Value = title;
        TextComponents[1].SetActive(false);
        contentContainer.Parent!.Find("Buttons")!.SetActive(false);
        // The first role stands for the whole set when the holder is looked up, so at least one
        // role must be given.
        int holder = TacticsController.GetInstance().GetPlayerInstructionID(roles[0]);
        contentContainer.AddChild(new Grid
        {
            Name = "Eleven", Columns = 2, Gap = 12, Anchor = Anchor.Fill,
            Content =
            [
                .. ZavoController.Zavoaccount.GetTacticsPlayersOnPitch()
                    .OrderByDescending(card => skill(card.PlayerData.PlayerAttributes))
                    .Select(card => Choice(card, isHolder: card.PlayerID == holder)),
            ],
        });
    }

    /// <summary>
    /// The figure is rounded but the order isn't: 78.4 stands above 78.2, and both read 78.
    /// </summary>
    private ListRow Choice(Player card, bool isHolder) => new(
        card.PlayerData.GetSurname(true),
        lead: new Badge(Helpers.GetPlayerPosString((PlayerPosition)card.PlayerData.Position), Look.Quiet) { MinWidth = 60 },
        trail: new Text($"{skill(card.PlayerData.PlayerAttributes):0}", Look.BodyStrong with { Figures = true }))
    {
        Name = $"Choice{card.PlayerID}", IsChosen = isHolder, IsFirstFocus = isHolder, Clicked = () => Choose(card.PlayerID),
    };

    private void Choose(int playerID)
    {
        // Roles are assigned by slot, so the ID is turned into an index first.
        int slot = Array.IndexOf(ZavoController.Zavoaccount.Tactics.lineUp, playerID);
        foreach (TacticsInstructionRole role in roles)
            TacticsController.GetInstance().AssignInstructionRole(role, slot);
        TacticsController.GetInstance().KeepChange();
        ZavoController.Instance.Events.Emit(new TacticsChange(isPlayerSwap: true));
        CloseModal();
    }
}
