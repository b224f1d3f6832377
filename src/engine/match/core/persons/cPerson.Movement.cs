namespace ME;

public partial class cPerson
{
    public const float UseMaxAccel = float.MinValue;

    public float moveTo(v3d pos, float topSpeed, float acc = UseMaxAccel) => throw new NotImplementedException();
    public float moveToTime(v3d pos, float time, float acc = UseMaxAccel) => throw new NotImplementedException();
    public float moveToX(v3d pos, float endSpeed, float topSpeed) => throw new NotImplementedException();
    public float moveToWithoutChecks(v3d pos, float topSpeed, float acc = UseMaxAccel) => throw new NotImplementedException();
    public float moveToTimeWithoutAvoid(v3d pos, float time, float acc = UseMaxAccel) => throw new NotImplementedException();
    public float AppendRun(v3d dest, float speed, float acc, int transition, float time) => throw new NotImplementedException();
    public float move(v3d v, int transition, float exactSpeed, float time = 0f, float stopAtEnd = 0f, float accelMul = 1f, bool skipFinish = false) => throw new NotImplementedException();
    public float appendRun(v3d v, int transition, float exactSpeed, float time = 0f, float stopAtEnd = 0f, float accelMul = 1f) => throw new NotImplementedException();
    public float appendAvoidGoal(v3d v, int transition, float exactSpeed, float time, float acceleration = 0f) => throw new NotImplementedException();
    public float MoveWithoutAvoid(v3d destination, int transition, float exactSpeed, float time = 0f, float stopAtEnd = 0f, float accelMul = 1f, bool debug = false) => throw new NotImplementedException();
    public float MoveBehindTime(v3d v, float fakeSimTime, int transition, float exactSpeed, float time, float stopAtEnd = 0f, float accelMul = 1f, bool debug = false) => throw new NotImplementedException();
    public float moveAndRotate(v3d v, int transition, float exactSpeed, float time = 0f, float stopAtEnd = 0f, float accelMul = 1f) => throw new NotImplementedException();
    public float moveToAndRotate(v3d dest, float topSpeed, float finalSpeed) => throw new NotImplementedException();
    public float moveToTimeAndRotate(v3d dest, float interval) => throw new NotImplementedException();
    public float runToPos(v3d endPos, float speed = 0f, float dist = 0f) => throw new NotImplementedException();
    public float headFor(v3d pos, float interval, float speed) => throw new NotImplementedException();
    public float standStill(float timeTaken) => throw new NotImplementedException();
    public float runStandStill(float timeTaken) => standStill(timeTaken);
    public void teleport(v3d pos, v3d vel, float t) => throw new NotImplementedException();
    public void removeRun() => throw new NotImplementedException();
    public void ResetRun(v3d pos, v3d vel) => throw new NotImplementedException();
    public void AddRunSection(float time, v3d pos, v3d vel, v3d acc) => throw new NotImplementedException();
    public float leavePitch(string type, int dirIndex) => throw new NotImplementedException();
}
