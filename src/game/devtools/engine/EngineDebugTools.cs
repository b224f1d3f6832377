namespace Zavo;

/// <summary>
/// Gives the engine's pointer tools their frames: Shift and a click tag a player, Control and a click set a mark.
/// </summary>
public sealed class EngineDebugTools : Component
{
    protected override void OnEnabled() => DebugLineView.Open();

    protected override void OnUpdate()
    {
        if (SeController.instance is { debugMatch: { } debug } scene)
            debug.update(scene.time - ME.Match.SimTime);
    }
}
