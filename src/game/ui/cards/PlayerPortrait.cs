namespace Zavo;

/// <summary>Shows a footballer's face: his photo where the data pack has one, else the portrait drawn from his record.</summary>
public static class PlayerPortrait
{
    /// <summary>The colours that footballers wear on the user's cards.</summary>
    internal static (string, string) OwnShirt =>
        (ZavoController.Zavoaccount.Club.Kit.HomePrimaryColour, ZavoController.Zavoaccount.Club.Kit.HomeSecondaryColour);

    /// <param name="kit">What he wears, if not the shirt of the user's club.</param>
    public static void Load(PlayerData player, Image image, bool isAction = false, Kit? kit = null)
    {
        string address = isAction ? player.PhotoFileNameAction : player.PhotoFileName;
        if (string.IsNullOrEmpty(address))
            image.Picture = Draw(player, kit ?? ZavoController.Zavoaccount.Club.Kit);
        else if (isAction)
            ImageController.Instance.ZavoLoadPlayerActionImage(address, player.PlayerID, image);
        else
            ImageController.Instance.ZavoLoadPlayerImage(address, player.PlayerID, image);
    }

    /// <summary>As much of the engine's record as it takes to draw him.</summary>
    public static ME.Data.PlayerData LooksOf(PlayerData player) => new()
    {
        id = player.PlayerID, skinColour = player.SkinColour, hairColour = player.HairColour, hairStyle = player.HairStyle,
        facialHair = player.FacialHair, height = player.Height / 100f, pos = player.Position, preferredPosition = player.Position,
    };

    private static Picture? Draw(PlayerData player, Kit kit) =>
        Resources.Load<Func<ME.Data.PlayerData, Colour, Colour, Picture>>("Portraits")?.Invoke(
            LooksOf(player), Helpers.HexToColour(kit.HomePrimaryColour), Helpers.HexToColour(kit.HomeSecondaryColour));
}
