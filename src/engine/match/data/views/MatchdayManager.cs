namespace ME.Data;

public sealed class MatchdayManager
{
    public string? Name;
    public int Appearance;

    public void SetName(string name) => Name = name;

    public void SetAppearance(int appearance) => Appearance = appearance;
}
