/*
 * Runs the reset, then the pack, and fills gaps through AutoPick once the idle state's save has
 * been answered.
 */
namespace Zavo;

public sealed class MinorSeasonEndFlow() : LaunchFlowCheckpoint(
    [new MinorSeasonResetFlowStep(), new MinorSeasonResetOpenPackFlowStep()],
    static _ => AutoPick.FillGaps());
