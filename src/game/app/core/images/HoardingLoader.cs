namespace Zavo;

/// <summary>Puts the game's own picture on every board of a stadium.</summary>
public static class HoardingLoader
{
    private const string Texture = "PitchHoardingQuon";

    /// <summary>Stands without a board are passed over; those round the pitch belong to none.</summary>
    public static void LoadHoardingTexture(IEnumerable<StadiumPieceModel> stadiumSections)
    {
        if (Resources.Load<Picture>(Texture) is not { } picture)
            return;
        MeshModel? roundThePitch = Scenes.Find("Hoardings")?.Get<MeshModel>();
        foreach (MeshModel? board in stadiumSections.Select(static section => section.ads).Append(roundThePitch))
            board?.Material?.Set(MatchBillboardController.TEXTURE_1_ID, picture);
    }
}
