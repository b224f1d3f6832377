namespace ME;

public static partial class InputKickActions
{
    /// <summary>How a user's pass is to be played.</summary>
    public class PassSettings
    {
        public v3d target;
        public v3d curl;
        public float power;
        public bool alongGround;
        public bool lofted;
        public bool forceTurnover;
        public bool canIntercept = true;
        public bool OverrideCurl;
    }
}
