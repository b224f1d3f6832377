/*
 * Run event that keeps the position, velocity and acceleration of one moment of a run.
 * ConvertToESI has the base class build the values first, then adds the three vectors under keys
 * made of the caller's prefix and a suffix.
 */
namespace ME;

public class RunAccelleration(EntityId performing, float time, Vector3 position, Vector3 velocity, Vector3 acceleration)
    : MERunEvent(MERunEventType.RunAccelleration, performing, time)
{
    public readonly Vector3 PositionAtApplication = position;
    public readonly Vector3 VelocityAfterApplication = velocity;
    public readonly Vector3 AccelerationAfterApplication = acceleration;

    public override ESI ConvertToESI(string keyPrefix)
    {
        ESI values = base.ConvertToESI(keyPrefix);
        values.Add(keyPrefix + "_pos", PositionAtApplication);
        values.Add(keyPrefix + "_vel", VelocityAfterApplication);
        values.Add(keyPrefix + "_acc", AccelerationAfterApplication);
        return values;
    }
}
