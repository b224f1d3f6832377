namespace Zavo;

/// <summary>A major season has ended.</summary>
public sealed class NewSeasonUserFlowCheckpoint() : LaunchFlowCheckpoint(
    [new SeasonRecapModalFlowStep(), new OpenPackWithDictionaryFlowStep()],
    static _ => AutoPick.FillGaps());
