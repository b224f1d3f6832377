/*
 * Defines how the answers to a requested change of line-up or instructions are passed on, and
 * clears a waiting request. Swaps and instructions are reported apart, each with its own success
 * and reason, beside an overall flag. The request itself waits in pendingChanges, and
 * hasPendingInstructions tests that field for null.
 */
namespace ME;

public partial class cSquad
{
    /// <summary>
    /// Fixed once built, so one result can be shared without a holder altering it.
    /// </summary>
    public class cTestRes(bool success, string reason)
    {
        public readonly bool success = success;
        public readonly string reason = reason;
    }

    public class cChanges
    {
        public bool success;
        /// <summary>
        /// Both results are null until assigned, despite the non-nullable type, so whoever creates
        /// the object must fill them before passing it on.
        /// </summary>
        public cTestRes swapResult = null!;
        public cTestRes instResult = null!;
        public bool hasChanges;
    }

    public class cPendingRes
    {
        public bool success;
        public cTestRes swapResult = null!;
        public cTestRes instResult = null!;

        /// <summary>Player numbers coming off, and player numbers coming on.</summary>
        public List<int>[] subs = [[], []];
        /// <summary>
        /// Both inner lists start empty, so code can loop over them without a null check when
        /// nobody swaps.
        /// </summary>
        public List<int>[] swaps = [[], []];
        public List<int> lineUp = [];

        /// <summary>The formation id to use, or -1 when the instructions do not change.</summary>
        public int instChanges = -1;
        public bool hasChanges;
    }

    public cChanges requestChanges(cTactics? changes, float time, bool force) => throw new NotImplementedException();
    public cPendingRes testPendingInstructions() => throw new NotImplementedException();
    public cChanges doPendingInstructions(float time) => throw new NotImplementedException();
    /// <summary>
    /// Drops the waiting request only; currentLineUp and currentInst stay as they are, and
    /// hasPendingInstructions answers false afterwards.
    /// </summary>
    public void clearPendingChanges() => pendingChanges = null;
    public cTactics? getPendingChangesStringKeys() => throw new NotImplementedException();
    public cTactics.Instructions getCurrentInstStringKeys() => throw new NotImplementedException();
    public cTactics.Instructions instructionDataToStringKeys(cTactics.Instructions? inst) => throw new NotImplementedException();
    public cTactics.Instructions instructionDataFromStringKeys(cTactics.Instructions? inst) => throw new NotImplementedException();
    public cTactics.Instructions createInstructionData(cTactics.Instructions? overrides = null) => throw new NotImplementedException();
    public List<int>[] getSubsFromSwapData(int[] currentLineUp, int[] swapData) => throw new NotImplementedException();
    public List<int>[] getOnPitchSwaps(int[] currentLineUp, int[] swapData) => throw new NotImplementedException();
    public int getChangesFromInstructionData(cTactics.Instructions current, cTactics.Instructions req) => throw new NotImplementedException();
}
