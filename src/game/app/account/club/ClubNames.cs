namespace Zavo;

internal static class ClubNames
{
    /// <summary>A new club has no name until its owner gives it one.</summary>
    public static string Shown(Club club) => club.Name.Length > 0 ? club.Name : Translation.GetText("landing-your-club");
}
