namespace ME;

public partial class cMatch
{
    /// <summary>A player's run as the match editor draws it: all of it, and the part that he is on.</summary>
    public sealed class CapturedRunData
    {
        public Gradient lineGradient = new();
        public Vector3[] runPoints = [], currentRunPoints = [];
    }
}
