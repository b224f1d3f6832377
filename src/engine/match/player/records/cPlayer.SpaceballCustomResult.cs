namespace ME;

public partial class cPlayer
{
    /// <summary>How well one kick shape would do.</summary>
    public class SpaceballCustomResult(eConfigType configType)
    {
        public eConfigType configType = configType;
        public cInterceptPointGenResult? genResult;
        public InterceptFreeBallConfig config = null!;
        public float score;
    }
}
