/*
 * Rebuilds a flat list of text at each update, with the name of each animation node followed by
 * its queued clip instructions.
 */
using static System.FormattableString;

namespace VisualEngine;

/// <summary>Lists everybody's queue of clips.</summary>
public sealed class PlayableActionDisplay : Component
{
    public List<string> output = [];
    public string objName = "";

    public static string GetData(PlayableGraphClipInstruction toGet) =>
        Invariant($"{toGet.Clip?.Name}|{toGet.StartTime}|{toGet.EndTime}");

    /// <summary>
    /// Appends to the list and reads objName, so the name has to be set before the call.
    /// </summary>
    public void SetOutput(SortedQueue<PlayableGraphClipInstruction> toSet) =>
        output.AddRange([objName, .. toSet.Select(GetData)]);

    protected override void OnUpdate()
    {
        // Emptied before the repository is checked, so that without one the list shows nothing
        // old.
        output = [];
        if (VisualEngineManager.AnimationPlayerNodeRepository is not { } repository)
            return;
        foreach (AnimationPlayerNode node in repository.GetNodes().Values)
        {
            objName = node.PlayerTransform.Name;
            SetOutput(node.PlayableGraphController.m_ClipInstructions);
        }
    }
}
