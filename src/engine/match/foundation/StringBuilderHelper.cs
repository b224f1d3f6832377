/*
 * Joins and edits text in StringBuilders taken from a stack of idle ones. Nested builds go through
 * builderStack: StartBuilder pushes a builder, AppendToBuilder writes to the top one and
 * FinishBuilder pops it, so starts and finishes must pair. Builds that last longer are kept by key
 * in MultiFrameBuilders until FinishMultiFrameBuilder takes them out. Finished builders of both
 * kinds go back through Release, and the stacks and the dictionary are shared by all callers
 * without a lock.
 */
using System.Text;

namespace ME;

/// <summary>Texts for logs and keys, built in builders that are used again. Main thread only.</summary>
public static class StringBuilderHelper
{
    public const string DASH = "-";
    public const string OPEN_BRACKET = "(";
    public const string CLOSE_BRACKET = ")";
    public const string OPEN_BRACE = "{";
    public const string CLOSE_BRACE = "}";
    public const string SPACE = " ";
    public const string COMMA = ",";
    public const string SLASH = "/";
    public const string COLON = ":";

    [OutlivesMatch] public static readonly Stack<StringBuilder> UnusedStringBuilders = new();
    public static readonly Stack<StringBuilder> builderStack = new();

    private static Dictionary<string, StringBuilder>? multiFrameBuilders;

    public static Dictionary<string, StringBuilder> MultiFrameBuilders => multiFrameBuilders ??= [];

    public static bool DoWeHaveFreeStringBuilders() => UnusedStringBuilders.Count > 0;

    public static StringBuilder GetStringBuilder() =>
        UnusedStringBuilders.TryPop(out StringBuilder? builder) ? builder : new StringBuilder();

    public static void StartBuilder(string text)
    {
        StringBuilder builder = GetStringBuilder();
        builder.Append(text);
        builderStack.Push(builder);
    }

    public static void AppendToBuilder(string text)
    {
        if (builderStack.TryPeek(out StringBuilder? builder))
            builder.Append(text);
        else
            Log.Error(
                "Trying to peek when there's no string builder to grab, check the call stack and make sure you're calling start builder before appending text.");
    }

    /// <summary>
    /// Ends the innermost build: after starting "a" and then "b", the first call gives "b" and the
    /// second "a". With no build open the answer is an empty text.
    /// </summary>
    public static string FinishBuilder() => builderStack.TryPop(out StringBuilder? builder) ? Release(builder) : "";

    public static string MultiArgumentBuilder(params IReadOnlyList<string>? arguments)
    {
        if (arguments == null || arguments.Count == 0)
            return "";
        StringBuilder builder = GetStringBuilder();
        foreach (string argument in arguments)
            builder.Append(argument);
        return Release(builder);
    }

    /// <summary>Puts each value in the place of its key.</summary>
    public static string EfficiantReplace(string originalString, Dictionary<string, string> replacements)
    {
        StringBuilder builder = GetStringBuilder().Append(originalString);
        // The pairs work one after another on the same text, so a later key also matches what an
        // earlier value put in: with a to b and then b to c, "a" ends as "c".
        foreach ((string key, string value) in replacements)
            builder.Replace(key, value);
        return Release(builder);
    }

    public static void StartMultiFrameBuilder(string key, string text)
    {
        // A key still in use keeps its builder and starts over, so its earlier text is lost.
        if (!MultiFrameBuilders.TryGetValue(key, out StringBuilder? builder))
            MultiFrameBuilders[key] = builder = GetStringBuilder();
        builder.Clear().Append(text);
    }

    /// <summary>
    /// An unknown key is passed over silently, whereas AppendToBuilder logs an error when nothing
    /// is open.
    /// </summary>
    public static void AppendMultiFrameBuilder(string key, string text)
    {
        if (MultiFrameBuilders.TryGetValue(key, out StringBuilder? builder))
            builder.Append(text);
    }

    public static void ReplaceMultiFrameBuilder(string key, string toReplace, string toReplaceWith)
    {
        if (MultiFrameBuilders.TryGetValue(key, out StringBuilder? builder))
            builder.Replace(toReplace, toReplaceWith);
    }

    /// <summary>
    /// The key goes before the builder is released; otherwise the dictionary would still point to a
    /// builder that the next caller may be filling.
    /// </summary>
    public static string FinishMultiFrameBuilder(string key) =>
        MultiFrameBuilders.Remove(key, out StringBuilder? builder) ? Release(builder) : "";

    private static string Release(StringBuilder builder)
    {
        // The text has to be taken before the clearing, and the clearing comes before the push
        // because GetStringBuilder hands builders out as they lie.
        string text = builder.ToString();
        builder.Clear();
        UnusedStringBuilders.Push(builder);
        return text;
    }
}
