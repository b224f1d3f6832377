namespace Zavo;

/// <summary>Turns its object round and round.</summary>
public sealed class Rotate : Component
{
    private const float DegreesPerSecond = 100;

    private Vector3 angle;

    protected override void OnStart() => angle = Object.LocalEulerDegrees;

    protected override void OnUpdate()
    {
        angle.Y += DegreesPerSecond * Clock.Delta;
        Object.LocalEulerDegrees = angle;
    }
}
