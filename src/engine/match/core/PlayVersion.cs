namespace ME;

/// <summary>
/// How three matches end, by which two programs know whether they play the same football. A test plays them, so no change of
/// the simulation goes unnoticed here.
/// </summary>
public static class PlayVersion
{
    public const string Hashes = "8f17d8864bbd3dea e4f06f0a579a9959 2223243ad8aedf25";
}
