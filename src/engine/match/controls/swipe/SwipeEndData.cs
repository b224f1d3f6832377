namespace ME;

/// <summary>A finished gesture. Its places are scene points.</summary>
public sealed class SwipeEndData
{
    public enum eInputAction { Undefined = -1, TappedPlayer, DraggedToPlayer, TappedSpace, DraggedToSpace }

    public eInputAction Action = eInputAction.Undefined;

    /// <summary>The origin where no line was drawn.</summary>
    public Vector3 SwipeStartPos;
    public Vector3 SwipeEndPos, StartHitPoint, HitPoint;
    public v3d Curl;
    public int PlayerNum = -1;
    public float Speed = 1;
    public bool Dribble, doubleTapped;
    public SwipeKickShoot.eShotTarget ShotTarget = SwipeKickShoot.eShotTarget.None;
}
