namespace ME;

/// <summary>Settings of the branded mode.</summary>
public sealed class VornUtil
{
    public enum eMatchMode { Standalone, Client, Server }

    public static readonly VornUtil Instance = new();

    public eMatchMode MatchMode = eMatchMode.Standalone;
    public bool launchTutorial;

    public v3d? GetInteractionTarget() => null;
}
