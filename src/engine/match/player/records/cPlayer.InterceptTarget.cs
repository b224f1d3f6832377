namespace ME;

public partial class cPlayer
{
    /// <summary>Where and by whom a kick is meant to be met.</summary>
    public class InterceptTarget(v3d interceptPoint, cPlayer? interceptPlayer)
    {
        public v3d interceptPoint = interceptPoint;
        public cPlayer? interceptPlayer = interceptPlayer;
    }
}
