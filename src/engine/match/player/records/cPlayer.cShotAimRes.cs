namespace ME;

public partial class cPlayer
{
    public class cShotAimRes
    {
        /// <summary>Where the shot crosses the goal line.</summary>
        public v3d pos;
        public float speed;
        public cSoccerEngine.shotTypes shotType;
        /// <summary>Where the shooter means to put it.</summary>
        public v3d aimPos;
        public float errorH;
        public float errorV;
        public float pressure;
    }
}
