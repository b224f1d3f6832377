namespace Zavo;

/// <summary>The seats, flags, pitches, lines or nets that a club may choose from.</summary>
public sealed class StadiumCosmetic : UserCosmetic
{
    private static readonly Colour magenta = new(1, 0, 1);

    private static readonly Colour[] colours =
    [
        new(0.5f, 0.5f, 0.5f), new(0, 0, 1), new(0, 1, 0), new(0, 1, 1), new(1, 119 / 255f, 0),
        magenta, new(1, 0, 0), new(1, 1, 1), new(1, 235 / 255f, 4 / 255f), new(0, 0, 0),
    ];

    public StadiumCosmetic(ZavoConstants.CosmeticType kind, int id)
        : base(kind, $"stadium-cosmetic-{kind}", OwnedOf(kind), id) =>
        ZavoController.Instance.Events.AddListener<SetCosmeticToAccount>(WriteToAccount);

    public static Colour GetCosmeticColour(int id) => id >= 1 && id <= colours.Length ? colours[id - 1] : magenta;

    /// <summary>The choice is only announced; the list keeps what the club has.</summary>
    public override void InitSelectionOnclick(int itemID) { }

    /// <summary>Seats, lines and nets are one white picture each, in the colour of the id.</summary>
    public void LoadImageCosmeticByType(Image image, int itemID)
    {
        string? imageKey = cosmeticType switch
        {
            ZavoConstants.CosmeticType.Stadium_Seat => "seats",
            ZavoConstants.CosmeticType.Stadium_PitchLine => "centercircleimage",
            ZavoConstants.CosmeticType.Stadium_NetColour => "nettingimage",
            _ => null,
        };
        image.Colour = imageKey == null ? Colour.White : GetCosmeticColour(itemID);
        if (imageKey == null)
            _ = AddressablesController.Instance.LoadAddressableByType(cosmeticType, itemID, image);
        else
            ImageController.Instance.LoadImage(imageKey, image, ImageType.Generic, 0);
    }

    public void StopListening() => ZavoController.Instance.Events.RemoveListener<SetCosmeticToAccount>(WriteToAccount);

    private void WriteToAccount(SetCosmeticToAccount _)
    {
        Club club = ZavoController.Zavoaccount.Club;
        switch (cosmeticType)
        {
            case ZavoConstants.CosmeticType.Stadium_Seat: club.SeatsCosmeticID = ItemID; break;
            case ZavoConstants.CosmeticType.Stadium_CornerFlag: club.CornerFlagCosmeticID = ItemID; break;
            case ZavoConstants.CosmeticType.Stadium_PitchStyle: club.PitchCosmeticID = ItemID; break;
            case ZavoConstants.CosmeticType.Stadium_PitchLine: club.PitchLinesCosmeticID = ItemID; break;
            case ZavoConstants.CosmeticType.Stadium_NetColour: club.NetCosmeticID = ItemID; break;
        }
    }

    private static List<int> OwnedOf(ZavoConstants.CosmeticType kind) => kind switch
    {
        ZavoConstants.CosmeticType.Stadium_Seat => ZavoController.Zavoaccount.Cosmetics_Stadium_Seats,
        ZavoConstants.CosmeticType.Stadium_CornerFlag => ZavoController.Zavoaccount.Cosmetics_Stadium_CornerFlags,
        ZavoConstants.CosmeticType.Stadium_PitchStyle => ZavoController.Zavoaccount.Cosmetics_Stadium_Pitch,
        _ => [.. Enumerable.Range(1, 9)],
    };
}
