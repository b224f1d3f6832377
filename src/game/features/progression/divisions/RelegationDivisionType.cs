/*
 * Shows a descent by overriding steps of the base class's Init, with a downward arrow and the new
 * crest beside the old.
 */
using static Zavo.AddressableData.AddressableSpriteType;

namespace Zavo;

internal sealed class RelegationDivisionType : DivisionUpdateType
{
    private Image newDivisionImage = null!;

    public override void InitReferences()
    {
        base.InitReferences();
        newDivisionImage = AddNewDivision(Icons.Down, Look.Bad);
    }

    /// <summary>
    /// Init does not wait for this, so the text and the animation go ahead while the crests load
    /// one after the other.
    /// </summary>
    public override async void SetDivisionImages()
    {
        await AddressablesController.Instance.LoadAddressableByType(DivisionPatterns, newDivID, newDivisionImage);
        await AddressablesController.Instance.LoadAddressableByType(DivisionPatterns, prevDivID, previousDivisionImage);
    }

    public override void SetDisplayText() => Say("zavo-relegated-text", Previous);
}
