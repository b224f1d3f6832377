namespace ME;

/// <summary>Goes where another object goes without taking its turn or its size, and ends with it.</summary>
public sealed class BallCollisionPosition(SceneObject toFollow) : Component
{
    protected override void OnStart() => Object.SetParent(Object.Root, keepWorldPlace: true);

    protected override void OnUpdate()
    {
        if (toFollow.IsAlive)
            Object.Position = toFollow.Position;
        else
            Object.Destroy();
    }
}
