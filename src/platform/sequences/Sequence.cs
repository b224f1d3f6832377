namespace Platform;

/// <summary>What happens in a staged scene, as a tree of tracks that run side by side.</summary>
public sealed class Sequence(params SequenceTrack[] rootTracks)
{
    public IReadOnlyList<SequenceTrack> RootTracks => rootTracks;

    /// <summary>Every track that moves something, muted or not.</summary>
    public IEnumerable<SequenceTrack> OutputTracks => rootTracks.SelectMany(static track => track.Outputs(withMuted: true));

    /// <summary>Those that are not muted and stand in no muted group.</summary>
    public IEnumerable<SequenceTrack> LiveTracks => rootTracks.SelectMany(static track => track.Outputs(withMuted: false));
}
