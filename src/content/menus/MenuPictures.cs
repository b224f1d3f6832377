using Platform;
using PlayerData = ME.Data.PlayerData;

namespace Content;

/// <summary>Everything that is drawn for the menus, by the names under which the game asks for it.</summary>
public static class MenuPictures
{
    public static void Register()
    {
        CardPicture.Register();
        PackPicture.Register();
        PackStage.Register();
        FlagPicture.Register();
        ContinentPictures.Register();
        BadgePicture.Register();
        AbilityPicture.Register();
        EmotePictures.Register();
        SignPictures.Register();
        StadiumSign.Register();
        Town.Register();
        HonourPictures.Register();
        SeasonPictures.Register();
        ShirtPicture.Register();
        NameplatePicture.Register();
        BundlePicture.Register();
        MoneyPictures.Register();
        RatingPicture.Register();
        GuidePictures.Register();
        GroundPictures.Register();
        StandIns.Register();
        Resources.Register<Func<PlayerData, Colour, Colour, Picture>>("Portraits", static () => Portrait.Make);
    }

    internal static void Add(string name, float width, float height, Action<Painter> paint)
    {
        var picture = new DrawnPicture(width, height, paint);
        Resources.Register<Picture>(name, () => picture);
    }
}
