/*
 * Hands over the drafted footballers, each with a number, and a pitch index; the dictionary isn't
 * copied.
 */
namespace Zavo;

public sealed class DisplayDraftPlayers(Dictionary<PlayerData, int> selectedDraftPlayers, int pitchIndex) : EventBase
{
    public Dictionary<PlayerData, int> SelectedDraftPlayers { get; set; } = selectedDraftPlayers;
    public int PitchIndex { get; set; } = pitchIndex;
}
