using static Zavo.AddressableData.AddressableSpriteType;

namespace Zavo;

/// <summary>A title that leads into the top division, or is won there.</summary>
internal sealed class TopDivisionChampionType : DivisionUpdateType
{
    private Image trophyImage = null!;

    public override void InitReferences()
    {
        base.InitReferences();
        trophyImage = AddTrophy();
    }

    /// <summary>Both crests go into one image, so the new one must come last.</summary>
    public override async void SetDivisionImages()
    {
        UIController.Instance.LoadTrophyImage(trophyImage, prevDivID);
        await AddressablesController.Instance.LoadAddressableByType(DivisionPatterns, prevDivID, previousDivisionImage);
        await AddressablesController.Instance.LoadAddressableByType(DivisionPatterns, newDivID, previousDivisionImage);
    }

    public override void SetDisplayText() => Say("zavo-top-division-win-title", Current);
}
