/*
 * Shares one set of mutable match switches; the interaction target is null, which Setup answers
 * with a fallback.
 */
namespace ME;

/// <summary>Switches of the steered match.</summary>
public sealed class VornUtil
{
    public enum eMatchMode { Standalone, Client, Server }

    public static readonly VornUtil Instance = new();

    public eMatchMode MatchMode = eMatchMode.Standalone;
    public bool launchTutorial;

    public v3d? GetInteractionTarget() => null;
}
