namespace Zavo;

internal static class ClubBadge
{
    /// <summary>The sides of a friendly between made-up clubs have none, and leave no gap.</summary>
    public static void Show(Image image, TeamID side)
    {
        string? name = MatchdayData.instance.GetTeamLogoFilenameHandler.Execute((int)side);
        image.Picture = name != null && Resources.Has(name) ? Resources.Load<Picture>(name) : null;
        image.SetActive(image.Picture != null);
    }
}
