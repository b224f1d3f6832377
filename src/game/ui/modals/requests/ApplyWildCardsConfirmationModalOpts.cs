namespace Zavo;

/// <summary>The page that asks says in <see cref="GenericModalOpts.OnConfirm"/> what is applied.</summary>
public sealed class ApplyWildCardsConfirmationModalOpts(Player playerToApplyTo) : GenericModalOpts
{
    public Player playerToApplyTo = playerToApplyTo;

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-apply-wildcards");
        TextComponents[1].Value = Translation.GetText("zavo-apply-wildcards-message");
        TextComponents[2].Value = Translation.GetText("confirm");
    }
}
