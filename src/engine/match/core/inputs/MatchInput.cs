namespace ME;

/// <summary>One decision of the person who plays, stamped with the simulation time it applies at.</summary>
public class MatchInput
{
    public enum Type
    {
        Unknown, Pass, Shoot, Long_Ball, Dribble, Tutorial, Run, ThrowIn, Corner, KickOff,
        Penalty, GoalKick, KeeperKick, FreeKick, Tackle, SlideTackle, KeeperCharge, FiftyFifty,
    }

    public enum State { New, ReadyToAction, Actioned, AwaitingApplication }

    public Type type;
    public float time;
    public float ActionTime = -1f;
    /// <summary>The shown time at which it was given; its own time may be the start of a long flight before that.</summary>
    public float PressedAt;
    public bool RolledBack, Blocked, CanRollBack5050Decision;
    public cPlayer? player;
    public int pauseID;
    public State state;
    public TeamID TeamPerforming = TeamID.UNDEFINED;
    public byte tutorialStates;
    public ME_SpecialAbilityData? SpecialAbilityData;
    public RawInput? MyRawInput;

    public MatchInput() { }

    public MatchInput(Type type, float time, cPlayer? player)
    {
        this.type = type;
        this.time = time;
        this.player = player;
        if (player != null)
            TeamPerforming = player.team.homeAway;
    }

    public bool IsSetpieceInput => type is >= Type.ThrowIn and <= Type.FreeKick;

    public FixedRollbackType GetFixedRollbackType() => type switch
    {
        Type.ThrowIn => FixedRollbackType.ThrowIn,
        Type.Corner => FixedRollbackType.Corner,
        Type.KickOff => FixedRollbackType.KickOff,
        Type.Penalty => FixedRollbackType.Penalty,
        Type.GoalKick => FixedRollbackType.GoalKick,
        Type.KeeperKick => FixedRollbackType.KeeperKick,
        Type.FreeKick => FixedRollbackType.FreeKick,
        _ => FixedRollbackType.Unknown,
    };

    public void SetActionedAtTime(float at)
    {
        ActionTime = at;
        state = State.Actioned;
    }

    /// <summary>The time is kept, because a rollback to before it lets the input apply again.</summary>
    public void BlockAtTime(float at)
    {
        if (Blocked || state != State.ReadyToAction)
            return;
        Blocked = true;
        ActionTime = at;
    }

    public void DoneRollback()
    {
        RolledBack = true;
        MarkReadyForApplication();
    }

    public void MarkReadyForApplication()
    {
        Blocked = false;
        ActionTime = -1f;
        state = State.ReadyToAction;
    }
}
