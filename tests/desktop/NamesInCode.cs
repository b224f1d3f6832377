/*
 * Searches the source text with regular expressions to learn which names reach a method. PassedTo
 * starts Follow for each method; Follow finds the calls, cuts out the argument and gives it to
 * Note. If the argument is a parameter of the calling method, Note follows that method's callers
 * in turn; otherwise Patterns turns it into regular expressions, which gather in found. The
 * sources and constants are read once and shared, while followed and found belong to a single
 * question.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

/// <summary>
/// Reads from the source which names a method is called with. Names also come by way of methods that pass them on, of
/// constants, of variables and of tables; whatever else is worked out while the game runs fits any name. Of a page the
/// enumerator's name is taken.
/// </summary>
public sealed class NamesInCode
{
    private const string Anything = ".+";

    /// <summary>
    /// Must stand above constants, because static fields are set in the order they are written and
    /// constants reads this one.
    /// </summary>
    private static readonly (string File, string Text)[] sources =
    [
        .. from path in Directory.EnumerateFiles(Root(), "*.cs", SearchOption.AllDirectories)
           where !Regex.IsMatch(path, @"[/\\](bin|obj)[/\\]")
           select (Path.GetFileName(path), File.ReadAllText(path)),
    ];

    /// <summary>
    /// One declaration may hold several constants, so each is matched within it. The same name can
    /// occur in several classes, hence a lookup, which gives an empty sequence for an unknown name.
    /// </summary>
    private static readonly ILookup<string, (string Class, string Value)> constants =
        (from source in sources
         from Match declared in Regex.Matches(source.Text, @"const string ([^;]+);")
         from Match one in Regex.Matches(declared.Value, @"(\w+)\s*=\s*""([^""]*)""")
         select (Name: one.Groups[1].Value, Class: ClassOf(source.File), one.Groups[2].Value))
        .ToLookup(static one => one.Name, static one => (one.Class, one.Value));

    /// <summary>
    /// Ends the search where methods pass a name round in a circle.
    /// </summary>
    private readonly HashSet<(string Method, int Argument, string Owner)> followed = [];
    private readonly SortedSet<(string Pattern, string File)> found = [];

    public static IReadOnlyCollection<(string File, string Text)> Sources => sources;

    /// <summary>As regular expressions, each with the file that holds it.</summary>
    public static IReadOnlyCollection<(string Pattern, string File)> PassedTo(params string[] methods)
    {
        var names = new NamesInCode();
        foreach (string method in methods)
            names.Follow(method, argument: 0, owner: "", isPrivate: false);
        return names.found;
    }

    /// <summary>
    /// Takes the class from the file name up to the first dot, so Shop.cs and Shop.Items.cs count
    /// as one class.
    /// </summary>
    public static string ClassOf(string file) => file.Split('.')[0];

    private void Follow(string method, int argument, string owner, bool isPrivate)
    {
        if (!followed.Add((method, argument, owner)))
            return;
        // The method is itself a pattern, so dots in it come escaped. The look behind rejects
        // longer names with the same ending, and for a private method also calls on another
        // object.
        var call = new Regex($@"(?<![\w{(isPrivate ? "." : "")}]){method}(?:<[\w<>?,. ]+>)?\(");
        foreach ((string file, string text) in sources)
        {
            // A private method is sought in its own class only; any other also elsewhere, except
            // where a file declares a method of that name itself.
            if (ClassOf(file) != owner && (isPrivate || Declares(text, method)))
                continue;
            foreach (Match match in call.Matches(text))
            {
                string[] given = Split(text, match.Index + match.Length, ',');
                // A call that leaves out an optional argument has nothing to note.
                if (given.Length > argument)
                    Note(given[argument], file, text, match.Index);
            }
        }
    }

    private void Note(string expression, string file, string text, int place)
    {
        if (Regex.IsMatch(expression, @"^[a-z]\w*$") && Passing(expression, text, place) is { } passing)
        {
            Follow(passing.Method, passing.Argument, ClassOf(file), passing.IsPrivate);
            return;
        }

        // A pattern of nothing but ".+" would fit each name and check nothing, so it is dropped,
        // while "UI/.+" stays.
        foreach (string pattern in Patterns(expression, file, text, place).Where(static one => one.Replace(Anything, "") != ""))
            found.Add((pattern, file));
    }

    /// <summary>Another class's method of the same name is another method.</summary>
    private static bool Declares(string text, string method) =>
        Regex.IsMatch(text, $@" {method}\((?!static |out |ref |async )[\w<>?.\[\]]+ \w+[,)]");

    /// <summary>The method whose parameter this is.</summary>
    private static (string Method, int Argument, bool IsPrivate)? Passing(string parameter, string text, int place)
    {
        // Wants at least one modifier before the method and a string or Screen as the parameter's
        // type. The commas before the parameter give its index: in Open(int a, string name) one
        // comma stands before name, so it is argument 1.
        var signature = new Regex(
            $@"^ +(?<words>(?:(?:public|private|internal|protected|static|async|override) )+)[^=;\n(]*?(?<name>\w+)(?:<\w+>)?\(" +
            $@"(?<before>[^;{{}}]*?)\b(?:string|Screen)\??\s+{parameter}\b", RegexOptions.Multiline);
        // The nearest signature above counts only if no method's closing brace lies between it and
        // the place; otherwise the place belongs to another method.
        Match? last = signature.Matches(text[..place]).LastOrDefault();
        return last == null || text[(last.Index + last.Length)..place].Contains("\n    }\n")
            ? null
            : (last.Groups["name"].Value, last.Groups["before"].Value.Count(static letter => letter == ','),
                !Regex.IsMatch(last.Groups["words"].Value, "public|internal|protected"));
    }

    /// <summary>
    /// Tries the forms from the surest to the vaguest: a literal, a sum, a constant, an enumerator
    /// of Screen, and last the texts within an expression or assignment. A text that is the whole
    /// expression and still no literal becomes ".+", which ends the recursion.
    /// </summary>
    private static IEnumerable<string> Patterns(string expression, string file, string text, int place)
    {
        // A hole becomes the constant it names or else ".+", so $"UI/{kind}Modal" gives
        // "UI/.+Modal". Anything after a colon in the hole is formatting and ignored.
        if (Regex.Match(expression, @"^\$?""(?<words>(?:[^""{]|\{[^}]*\})*)""$") is { Success: true } literal)
            return [Regex.Replace(Escape(literal.Groups["words"].Value), @"\{([^}:]*)[^}]*\}", hole =>
                Constant(hole.Groups[1].Value, file) is { } known ? Escape(known) : Anything)];
        // Each part gives its first pattern, or ".+" if it has none.
        if (Split(expression, 0, '+') is { Length: > 1 } parts)
            return [string.Concat(parts.Select(part => Patterns(part, file, text, place).FirstOrDefault(Anything)))];
        if (Constant(expression, file) is { } value)
            return [Escape(value)];
        if (Regex.Matches(expression, @"\bScreen\.([A-Z]\w+)") is { Count: > 0 } pages)
            return pages.Select(static page => page.Groups[1].Value);

        // A variable or a table is worth all the words that it is made of.
        string made = expression;
        // Takes the last assignment above the place. The space required after "=" keeps a
        // comparison from being taken for one.
        if (Regex.Match(expression, @"^(\w+)(\[.*\])?$") is { Success: true } name)
            made = Regex.Matches(text[..place], $@"\b{name.Groups[1].Value}\s*=\s[^;]*;").LastOrDefault()?.Value ?? "";
        // Quotes within the braces of a text cut it short, and what is left is no literal.
        return Regex.Matches(made, @"\$?""[^""]+""")
            .SelectMany(word => word.Value == expression ? [Anything] : Patterns(word.Value, file, text, place));
    }

    private static string? Constant(string name, string file)
    {
        string[] path = name.Trim().Split('.');
        string owner = path.Length > 1 ? path[^2] : ClassOf(file);
        (string Class, string Value)[] known = [.. constants[path[^1]]];
        // A constant of the named or own class wins. Failing that, a name is trusted only if a
        // single constant bears it and it starts with a capital, as a small letter may mean a
        // local variable. The count is tested first, so an empty name never reaches IsUpper.
        return known.FirstOrDefault(one => one.Class == owner).Value
            ?? (known.Length == 1 && char.IsUpper(path[^1], 0) ? known[0].Value : null);
    }

    /// <summary>
    /// Braces are left alone, since Patterns looks for the holes after escaping.
    /// </summary>
    private static string Escape(string words) => Regex.Replace(words, @"[\[\]().+*?^$|\\]", @"\$0");

    /// <summary>Splits what stands between brackets, from inside the first of them on.</summary>
    private static string[] Split(string text, int from, char separator)
    {
        List<string> parts = [];
        int depth = 0, start = from, at = from;
        // Stops at the bracket that closes the one before the start: "a, f(b, c)) + d" split at
        // commas gives "a" and "f(b, c)". Separators and brackets within quotes don't count.
        for (bool isQuoted = false; at < text.Length && depth >= 0; at++)
        {
            char letter = text[at];
            if (letter == '"')
                isQuoted = !isQuoted;
            if (isQuoted)
                continue;
            depth += letter is '(' or '[' or '{' ? 1 : letter is ')' or ']' or '}' ? -1 : 0;
            if (depth < 0 || depth == 0 && letter == separator)
            {
                parts.Add(text[start..at].Trim());
                start = at + 1;
            }
        }

        // The text ended without a closing bracket, as a bare expression does, so the rest is the
        // last part. Otherwise the loop has already added it.
        if (depth >= 0)
            parts.Add(text[start..at].Trim());
        return [.. parts];
    }

    /// <summary>
    /// The compiler fills in this file's own path, so call it without an argument. The tests need
    /// the source where it was built, and moving this file to another depth breaks the way to src.
    /// </summary>
    private static string Root([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "../../src");
}
