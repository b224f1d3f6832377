namespace VisualEngine;

public static class MultiCharacterQueryMatchExtensions
{
    public static void Deconstruct(this MultiCharacterQueryMatch2 match,
        out SingleAnimationQueryMatchData first, out SingleAnimationQueryMatchData second) =>
        (first, second) = (match.MetaData0, match.MetaData1);

    public static void Deconstruct(this MultiCharacterQueryMatch3 match,
        out SingleAnimationQueryMatchData first, out SingleAnimationQueryMatchData second,
        out SingleAnimationQueryMatchData third) =>
        (first, second, third) = (match.MetaData0, match.MetaData1, match.MetaData2);

    public static void Deconstruct(this MultiCharacterQueryMatch4 match,
        out SingleAnimationQueryMatchData first, out SingleAnimationQueryMatchData second,
        out SingleAnimationQueryMatchData third, out SingleAnimationQueryMatchData fourth) =>
        (first, second, third, fourth) = (match.MetaData0, match.MetaData1, match.MetaData2, match.MetaData3);
}
