namespace ME;

/// <summary>Keeps the run-downs of the match; the picture draws a line for the one that the user steers.</summary>
public partial class TackleLineUI
{
    public static TackleLineUI instance = new();

    public RunDownMoniter RunDownMoniter = new();

    public cPlayer? GetTacklingPlayer() => throw new NotImplementedException();

    public void ChopLastRundownEntry() => throw new NotImplementedException();
}
