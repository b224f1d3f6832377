namespace ME;

public class cTurnRes(bool success, float targetAngle, float time)
{
    public bool success = success;
    public float targetAngle = targetAngle;
    public float time = time;
}
