namespace ME;

public sealed class ThrowinMEEvent : MEEvent
{
    private const float NoTargetBelow = 9.99999944e-11f;

    public Player? PassTarget { get; }
    public List<Player>? Feints { get; set; }
    public Vector3 throwIntoSpaceTarget;
    public bool isThrowingIntoSpace;

    public ThrowinMEEvent(float startTime, Player subject, MEBallData? ball, Player? passTarget, Vector3 throwIntoSpaceTarget)
        : base(startTime, MEEventType.ThrowIn, subject, ball)
    {
        PassTarget = passTarget;
        MatchEventData recorded = Record();
        if (passTarget != null)
            recorded.AddData("passTarget", passTarget.Id.GetIDVal());
        if (throwIntoSpaceTarget.LengthSquared() < NoTargetBelow)
            return;
        this.throwIntoSpaceTarget = throwIntoSpaceTarget;
        isThrowingIntoSpace = true;
        recorded.AddData("throwTarget", throwIntoSpaceTarget);
    }

    public ThrowinMEEvent(ParsedMatchEventData data) : base(data)
    {
        isThrowingIntoSpace = data.data.ContainsKey("throwTarget");
        if (isThrowingIntoSpace)
            throwIntoSpaceTarget = data.Read<Vector3>("throwTarget");
        else
            PassTarget = data.Player("passTarget");
    }
}
