using Newtonsoft.Json.Linq;

/// <summary>To the library's own comparison a number in JSON is a list without members, and so like any other.</summary>
internal abstract class Assert : Xunit.Assert
{
    public static void Equal(JToken? expected, JToken? actual) =>
        True(JToken.DeepEquals(expected, actual), $"Expected: {expected}\nActual:   {actual}");

    public static new void Equal<T>(T expected, T actual) => Xunit.Assert.Equal(expected, actual);
}
