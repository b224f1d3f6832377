namespace Zavo;

/// <summary>A car has come to the end of its road.</summary>
public sealed class CarReachedDestination(SceneObject vehicleObject) : EventBase
{
    public readonly SceneObject vehicleObject = vehicleObject;
}
