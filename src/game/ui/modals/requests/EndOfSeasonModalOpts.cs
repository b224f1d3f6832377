namespace Zavo;

/// <summary>Not heard on the bus: it is handed to the dialog controller directly.</summary>
public sealed class EndOfSeasonModalOpts : BaseModalEvent
{
    public readonly bool UseDummyData;

    public EndOfSeasonModalOpts(bool useDummyData)
    {
        ModalID = UIConstants.Modal.EndOfSeason;
        UseDummyData = useDummyData;
    }
}
