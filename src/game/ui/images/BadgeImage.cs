namespace Zavo;

internal static class BadgeImage
{
    /// <summary>Shows the image once the badge has been loaded into it.</summary>
    public static async Task Show(int badgeID, Image image)
    {
        await AddressablesController.Instance.LoadAddressableByType(AddressableData.AddressableSpriteType.Badge, badgeID, image);
        if (image.IsAlive)
            image.SetActive(true);
    }
}
