/*
 * Adds a trophy to the division update display and words it for champions, with the old and the
 * new division number.
 */
namespace Zavo;

internal sealed class ChampionDivisionType : DivisionUpdateType
{
    private Image trophyImage = null!;

    public override void InitReferences()
    {
        base.InitReferences();
        trophyImage = AddTrophy();
    }

    public override void SetDivisionImages()
    {
        base.SetDivisionImages();
        // Needs the image that InitReferences creates. The trophy is that of the previous
        // division, where the title was won.
        UIController.Instance.LoadTrophyImage(trophyImage, prevDivID);
    }

    public override void SetDisplayText() => displayText.Value = Translation.GetText("zavo-division-champions")
        .Replace("{oldDiv}", $"{Previous.GetDivisionNumber()}")
        .Replace("{newDiv}", $"{Current.GetDivisionNumber()}");
}
