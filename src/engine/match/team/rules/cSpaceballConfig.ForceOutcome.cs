namespace ME;

public static partial class cSpaceballConfig
{
    /// <summary>Overrides the outcome of a pass into space while developing; none during play.</summary>
    public class ForceOutcome
    {
        public List<v3d> Targets = [];
        public v3d Curl;
        public bool AlongGround;
        public bool Lofted;
    }
}
