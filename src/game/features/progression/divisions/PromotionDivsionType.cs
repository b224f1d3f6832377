/*
 * Shows a rise: Init in the base class calls these overrides in turn to add the new crest, load
 * both pictures and name the division reached.
 */
namespace Zavo;

internal sealed class PromotionDivsionType : DivisionUpdateType
{
    private Image newDivisionImage = null!;

    public override void InitReferences()
    {
        base.InitReferences();
        // Must happen here, as Init calls SetDivisionImages later.
        newDivisionImage = AddNewDivision(Icons.Up, Look.Good);
    }

    public override void SetDivisionImages()
    {
        base.SetDivisionImages();
        UIController.Instance.LoadDivisionCrest(newDivisionImage, newDivID);
    }

    public override void SetDisplayText() => Say("zavo-division-promotion", Current);

    public override int GetTitleDiv() => Current.GetDivisionNumber();
}
