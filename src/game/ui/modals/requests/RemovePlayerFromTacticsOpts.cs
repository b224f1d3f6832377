namespace Zavo;

/// <summary>The page that asks says in <see cref="GenericModalOpts.OnConfirm"/> how to take him out.</summary>
public sealed class RemovePlayerFromTacticsOpts(Player playerToRemove) : GenericModalOpts
{
    public Player playerToRemove = playerToRemove;

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-remove-from-tactics");
        TextComponents[1].Value = Translation.GetText("zavo-remove-from-tactics-confirm")
            .Replace("{Name}", playerToRemove.PlayerData.GetSurname(true));
        TextComponents[2].Value = Translation.GetText("confirm");
    }
}
