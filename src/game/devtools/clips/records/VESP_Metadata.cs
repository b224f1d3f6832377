/*
 * Describes a clip by its kind, its key-value pairs and its times.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_Metadata
{
    /// <summary>The clip's kind, such as "Shot".</summary>
    public string ActionType = "";
    public VESP_SerializableDictionary Metadata = new();
    public float Duration, PreEventTime, PostEventTime, EventTime;

    public void AddMetadata(string key, string value) => Metadata.AddMetadata(key, value);

    /// <summary>
    /// Duration is future minus past, so offsets of -3 and 2 would give 5.
    /// </summary>
    public void SetTimes(float eventTime)
    {
        (PreEventTime, PostEventTime) = (VEPlayerSerializer.PastSample, VEPlayerSerializer.FutureSample);
        (Duration, EventTime) = (PostEventTime - PreEventTime, eventTime);
    }
}
