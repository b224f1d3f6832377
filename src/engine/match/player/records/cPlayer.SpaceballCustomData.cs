/*
 * Describes one kick to try for a pass into space, with friction of 0.2 on the ground and 0.1 in
 * the air unless the caller says otherwise. The player list and header flags are kept by
 * reference, so shapes built from the same ones share later changes.
 */
namespace ME;

public partial class cPlayer
{
    /// <summary>One kick shape for a pass into space.</summary>
    public class SpaceballCustomData(eConfigType configType, v3d passPos, cRange speedRange, float launchAngle, v3d curl,
        bool stayFlat, List<cPlayer> players, bool[] canHeader, float groundFriction = 0.2f, float airFriction = 0.1f)
    {
        public eConfigType configType = configType;
        public v3d passPos = passPos;
        public cRange speedRange = speedRange;
        public float launchAngle = launchAngle;
        public v3d curl = curl;
        public bool stayFlat = stayFlat;
        public float groundFriction = groundFriction;
        public float airFriction = airFriction;
        public List<cPlayer> players = players;
        public bool[] canHeader = canHeader;
    }
}
