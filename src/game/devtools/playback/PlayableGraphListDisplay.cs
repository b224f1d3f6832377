/*
 * Collects text about one player's playback: his clips, contact blends, weights and event states.
 * When created, it puts a shared callback into PageSlots unless one is there already; the callback
 * passes each line to the component on the player concerned and drops it if he has none. The match
 * time is read on each update.
 */
using System.Globalization;

namespace VisualEngine;

/// <summary>On a player's own object: what playback has made of his events.</summary>
public sealed class PlayableGraphListDisplay : Component
{
    public List<string>? dataToDisplay;
    public List<string> contactBlendData = [];
    public List<string> visualEngineStates = [];
    public float time;

    public void AddVisualEngineState(string data) => visualEngineStates.Add(data);

    /// <summary>
    /// Starts a new list, so weights added before are lost; PopulateWeights has to come afterwards
    /// if both are to show.
    /// </summary>
    public void PopulateData(SortedQueue<PlayableGraphClipInstruction> data)
    {
        dataToDisplay = [];
        foreach (PlayableGraphClipInstruction piece in data)
        {
            dataToDisplay.Add(piece.Clip?.Name ?? "");
            dataToDisplay.Add(string.Create(CultureInfo.InvariantCulture, $"Start Time{piece.StartTime}"));
            dataToDisplay.Add(string.Create(CultureInfo.InvariantCulture, $"End Time{piece.EndTime}"));
        }
    }

    public void AddContactBlendInfo(List<ContactBlendSegment> myData) =>
        contactBlendData = myData.ConvertAll(static blend => blend.ToString());

    public void PopulateWeights(List<float> weights) =>
        (dataToDisplay ??= []).AddRange(weights.Select(static weight => weight.ToString(CultureInfo.InvariantCulture)));

    /// <summary>From now on each event is written down with whoever has this component.</summary>
    protected override void OnCreated() => PageSlots.Instance.AddVisualEngineState ??=
        static (player, line) => player.Get<PlayableGraphListDisplay>()?.AddVisualEngineState(line);

    protected override void OnUpdate()
    {
        // The time stands still during standalone playback, and the match is asked for it only
        // once the engine exists.
        if (!VisualEngineStandalonePlayer.IsPlaying && MatchdayData.instance.DoesSoccerEngineExistHandler.Execute())
            time = MatchdayData.instance.GetMatchTimeHandler.Execute();
    }
}
