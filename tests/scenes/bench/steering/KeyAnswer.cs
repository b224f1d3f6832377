namespace Desktop;

/// <summary>
/// What one sees of a press and after how many seconds, and when what the key is for was done: the kick, the slide, the tackle.
/// </summary>
internal readonly record struct KeyAnswer(string What, float SeenAfter, float DoneAfter)
{
    public const float Never = float.PositiveInfinity;

    public static KeyAnswer Nothing(string why = "nothing") => new(why, Never, Never);
}
