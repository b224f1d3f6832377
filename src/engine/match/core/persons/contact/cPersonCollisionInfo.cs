/*
 * Holds a person's collision values; cPlayerCollision rewrites pos and offset at each update.
 */
namespace ME;

public class cPersonCollisionInfo
{
    public float index;
    public v3d pos;
    public v3d offset;
    public float radius = 0.5f;
    public float dir;
}
