namespace Zavo;

public static partial class Extensions
{
    public static T Pop<T>(this List<T> list) => throw new NotImplementedException();

    public static T RandomElement<T>(this IReadOnlyCollection<T> items) => throw new NotImplementedException();

    public static IEnumerable<T> Slice<T>(this IEnumerable<T> items, int start, int count) => items.Skip(start).Take(count);

    public static IEnumerable<T> SliceRow<T>(this T[,] array, int row) => throw new NotImplementedException();

    public static List<T> Splice<T>(this List<T> list, int index, int count) => throw new NotImplementedException();

    public static bool WithinRange(this int value, int minimum, int maximum) => minimum <= value && value <= maximum;

    public static string FirstLetterToUpperCaseOrConvertNullToEmptyString(this string? text) => throw new NotImplementedException();

    public static void ScrollToTop(this ScrollView view) => throw new NotImplementedException();

    public static void ScrollToBottom(this ScrollView view) => throw new NotImplementedException();

    public static char CheckForEmoji(char character) => throw new NotImplementedException();
}
