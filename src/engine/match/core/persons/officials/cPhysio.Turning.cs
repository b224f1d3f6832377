using static ME.engineStates;

namespace ME;

/// <summary>Where he would look without a rotation of his own. No match asks.</summary>
public partial class cPhysio
{
    /// <summary>Towards the man on the ground while he is looked at, else along the run.</summary>
    public float oldGetRotation(float time)
    {
        if (match.engineStateVal is not (INJURY_ASSESS or INJURY_PHYSIO_ASSESS))
            return getRotationFromVel(time);
        var side = (TeamID)match.engineStateInfo.GetInt("team");
        return side is TeamID.HOME or TeamID.AWAY
            && match.teams[side].GetPlayerWithNumber(match.engineStateInfo.GetInt("playerNum")) is { } player
            ? getRotationToFacePlayer(player, time)
            : 0f;
    }
}
