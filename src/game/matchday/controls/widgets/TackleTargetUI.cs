namespace Zavo;

/// <summary>The place on a figure for marking him as the one to tackle. It has no size.</summary>
public sealed class TackleTargetUI : Component
{
    public cPlayer? myPlayer { get; private set; }

    public bool init => myPlayer != null;

    public void SetPlayer(cPlayer player) => myPlayer = player;

    protected override void OnCreated() => Object.LocalScale = Vector3.Zero;
}
