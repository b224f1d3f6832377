namespace ME;

public sealed class BallMEEvent : MEEvent
{
    public List<MECurveSection> CurveSections { get; } = [];

    public BallMEEvent(float time) : base(time, MEEventType.BallKicked, null, null) => Record();
}

public sealed class ControlMEEvent : MEEvent
{
    public ControlMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.Control, subject, ball) =>
        Record();

    public ControlMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class ReceiveMEEvent : MEEvent
{
    public bool Control { get; }

    public ReceiveMEEvent(float startTime, Player subject, MEBallData? ball, bool control)
        : base(startTime, MEEventType.Receive, subject, ball)
    {
        Control = control;
        Record().AddData("isControl", control);
    }

    public ReceiveMEEvent(ParsedMatchEventData data) : base(data) => Control = data.Read<bool>("isControl");
}

public sealed class DribbleMEEvent : MEEvent
{
    public bool IsTakingControl { get; set; }
    public bool IsTurn { get; set; }

    public DribbleMEEvent(float startTime, Player subject, MEBallData? ball, bool isTakingControl, bool isTurn)
        : base(startTime, MEEventType.Dribble, subject, ball)
    {
        IsTakingControl = isTakingControl;
        IsTurn = isTurn;
        MatchEventData recorded = Record();
        recorded.AddData("takingControl", isTakingControl);
        recorded.AddData("isTurn", isTurn);
    }

    public DribbleMEEvent(ParsedMatchEventData data) : base(data)
    {
        IsTakingControl = data.Read<bool>("takingControl");
        IsTurn = data.Read<bool>("isTurn");
    }
}

public sealed class FeintMEEvent : MEEvent
{
    public FeintMEEvent(float startTime, Player subject, MEBallData? ball) : base(startTime, MEEventType.Feint, subject, ball) =>
        Record();

    public FeintMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class InterceptMEEvent : MEEvent
{
    public Person? SecondarySubject { get; }
    public bool Success { get; }

    public InterceptMEEvent(float startTime, Player subject, MEBallData? ball, Person? secondarySubject, bool success)
        : base(startTime, MEEventType.Intercept, subject, ball)
    {
        SecondarySubject = secondarySubject;
        Success = success;
        Record().AddData("success", success);
    }

    public InterceptMEEvent(ParsedMatchEventData data) : base(data) => Success = data.Read<bool>("success");
}

public sealed class BlockMEEvent : MEEvent
{
    /// <summary>He runs on meanwhile, and only his upper body goes for the ball.</summary>
    public bool IsOnTheRun;

    public BlockMEEvent(float startTime, Player subject, MEBallData? ball) : base(startTime, MEEventType.Block, subject, null) { }
}

public enum FiftyFiftyAction { Control = 0, Header = 1, Kick = 2 }

public sealed class FiftyFiftyMEEvent : MEEvent
{
    public Player? player;
    public FiftyFiftyAction action;
    public bool IsWinner;

    public FiftyFiftyMEEvent(float startTime, Player player, MEBallData? ball, bool isWinner, FiftyFiftyAction action)
        : base(startTime, MEEventType.FiftyFifty, player, ball)
    {
        this.player = player;
        this.action = action;
        IsWinner = isWinner;
    }

    public FiftyFiftyMEEvent(ParsedMatchEventData data) : base(data)
    {
        player = data.Player("winner");
        action = (FiftyFiftyAction)data.Read<int>("action");
    }
}
