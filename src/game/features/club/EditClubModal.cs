namespace Zavo;

public static class EditClubModal
{
    public enum Tabs { Profile, Trophies, Collection, Challenges }
}
