namespace Zavo;

public sealed partial class PlayerAnimationData
{
    public sealed class ClipStorage
    {
        /// <summary>Replaced by a new one on every change.</summary>
        public ClipData[] clipArray = [];

        public void AddClip(ClipData record) => clipArray = [.. clipArray, record];

        public ClipData CreateEmptyClip(bool addToClipArray = true)
        {
            var record = new ClipData();
            if (addToClipArray)
                AddClip(record);
            return record;
        }

        public void RemoveClipAt(int index)
        {
            if (index >= 0 && index < clipArray.Length)
                clipArray = [.. clipArray[..index], .. clipArray[(index + 1)..]];
            else
                Log.Warning($"RemoveClipAt Failed: Index being removed ({index}) is outside of clipArray's range.");
        }

        /// <summary>Two records without a clip count as the same.</summary>
        public bool HasClipData(ClipData record) => HasClip(record.clipReference);

        public bool HasClip(Clip? clip) => GetClipdata(clip) != null;

        public ClipData? GetClipdata(Clip? clip) => Array.Find(clipArray, held => held.clipReference == clip);
    }
}
