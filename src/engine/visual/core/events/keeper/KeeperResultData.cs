/*
 * Holds what comes next for a keeper as independent flags, so setting one does not clear another.
 */
namespace VisualEngine;

public sealed class KeeperResultData
{
    public bool IsNextSave;
    public bool IsNextPost;
    public bool IsNextMiss;
    public bool IsNextSet;
    public bool IsNextGoal;

    public override string ToString() => $" SAVE {IsNextSave} POST {IsNextPost} MISS {IsNextMiss} GOAL {IsNextGoal}";
}
