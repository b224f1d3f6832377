namespace ME;

public static partial class VisualEngineStandalonePlayer
{
    /// <summary>The playback code of every match takes its branch for stand-alone clips.</summary>
    public static readonly bool IsPlaying = true;
}
