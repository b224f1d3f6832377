namespace Zavo;

/// <summary>
/// Gives the engine's pointer tools their frames: Shift and a click tag a player, Control and a click set a mark.
/// </summary>
public sealed class EngineDebugTools : Component
{
    protected override void OnUpdate()
    {
        if (SeController.instance is not { debugMatch: { } debug } scene)
            return;
        DebugLineView.Open();
        debug.update(scene.time - ME.Match.SimTime);
    }
}
