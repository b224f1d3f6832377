namespace Zavo;

public static partial class Helpers
{
    public static Colour HexToColour(string text) => throw new NotImplementedException();

    public static Colour GetColourForPlayerRating(int rating) => throw new NotImplementedException();

    public static string GetColourForTextPlayerRating(int rating) => rating > 84 ? "000000" : "FFFFFF";

    public static string GetColourForOutterPlayerRating(int rating) => rating > 90 ? "B28104" : "000000";

    public static void SetPlayerRatingColoursZavo(SceneObject ratingObject, int rating) => throw new NotImplementedException();
}
