/*
 * Fills a generic dialog with the title, explanation and close label for player picks; confirming
 * does nothing but close it.
 */
namespace Zavo;

public sealed class PlayerPickInfoOpts : GenericModalOpts
{
    public PlayerPickInfoOpts() => OnConfirm = CloseModal;

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-player-picks");
        TextComponents[1].Value = Translation.GetText("zavo-player-pick-description");
        TextComponents[2].Value = Translation.GetText("close");
    }
}
