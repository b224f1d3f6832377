namespace ME;

public partial class cPlayer
{
    public class LongKickConfig
    {
        public v3d vTarget;
        /// <summary>Radians; below 0 the elevation follows from the distance.</summary>
        public float angle = -1;
        public bool alongGround;
        public cRange speedRange = new(22, 30);
        /// <summary>
        /// A person chose the target: the ball comes down there, however much softer or harder than the range that is.
        /// </summary>
        public bool IsAimed;
        public float radius;
        public TeamID pruneUp = TeamID.UNDEFINED;
        public List<cPlayer>? ignorePlayers;
        public v3d curl;
        public bool clampWidth;
        public float distLimit = 1000;
        public bool throwin;
        public bool IsSetPiece;
        public int specialAbilityID;
        public cPlayer? intendedPlayer;
    }
}
