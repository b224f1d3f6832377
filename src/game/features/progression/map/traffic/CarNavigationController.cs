/*
 * Moves a car forward each frame while turning it towards its destination by a limited angle.
 * SetDestination starts a leg, and reachedDestination turns true within stopDistance, where the
 * car halts until it is given another point.
 */
namespace Zavo;

/// <summary>Steers a car towards a point and says when it is there.</summary>
public sealed class CarNavigationController : Component
{
    public const string EmissionKeyword = "_EMISSION";

    public Vector3 destination { get; private set; }
    public float stopDistance { get; init; }

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed { get; init; }

    public float movementSpeed { get; private set; }
    public bool reachedDestination { get; private set; }

    public void RandomiseVelocityInRange() => movementSpeed = Chance.Range(2.5f, 3f);

    public void SetDestination(Vector3 destination) => (this.destination, reachedDestination) = (destination, false);

    public void ToggleCarLights(bool isDayTime) =>
        Object.GetInChildren<Model>()!.Material!.Set(EmissionKeyword, isDayTime ? 0 : 1);

    protected override void OnCreated() => RandomiseVelocityInRange();

    protected override void OnUpdate()
    {
        Vector3 way = destination - Object.Position;
        // So close to the point there is no direction to steer by.
        if (way.LengthSquared() < 1e-10f)
            return;

        // Height is ignored, so a point above or below the car still counts as reached.
        reachedDestination = (way with { Y = 0 }).Length() < stopDistance;
        if (reachedDestination)
            return;

        float heading = MathF.Atan2(Object.Forward.X, Object.Forward.Z), most =
            float.DegreesToRadians(rotationSpeed) * Clock.Delta;
        // The remainder picks the shorter way round: from 170 to -170 degrees it turns 20, not
        // -340. At 420 degrees a second and 60 frames, one step is at most 7.
        heading += Math.Clamp(MathF.IEEERemainder(MathF.Atan2(way.X, way.Z) - heading, MathF.Tau), -most, most);
        Object.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, heading);
        Object.Position += Object.Forward * movementSpeed * Clock.Delta;
    }
}
