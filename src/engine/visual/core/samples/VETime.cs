namespace VisualEngine;

public struct VETime
{
    public float entryTime, exitTime, contactTime;
}
