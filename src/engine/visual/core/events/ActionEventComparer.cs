/*
 * Orders events by start time alone; neither may be null.
 */
namespace VisualEngine;

public readonly struct ActionEventComparer : IComparer<ActionEvent>
{
    public int Compare(ActionEvent? x, ActionEvent? y) => x!.StartTime.CompareTo(y!.StartTime);
}
