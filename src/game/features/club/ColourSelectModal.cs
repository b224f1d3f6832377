namespace Zavo;

public static class ColourSelectModal
{
    public enum SelectionColourType { Primary, Secondary, Tertiary }
}
