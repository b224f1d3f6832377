/*
 * Describes a tackle and how it is to play out. The live constructor copies its arguments to the
 * members and then records those members; the parsed one restores them under the same keys.
 * Aggressiveness isn't recorded and starts at 0.5.
 */
namespace ME;

public sealed class TackleMEEvent : MEEvent
{
    public Player? TackledSubject { get; }
    public float Aggressiveness { get; set; } = 0.5f;
    public bool TackleLoss { get; }
    public bool ForceSlide { get; }
    public bool PurelyVisual { get; }
    public bool IsFromUserInput { get; }
    public bool AllowTackledPlayerReaction { get; }
    public bool IsKeeperCharge;
    public bool ForceFall;

    /// <summary>
    /// The flags are all bools, so the compiler can't catch two of them swapped in a call.
    /// </summary>
    public TackleMEEvent(
        float startTime, Player subject, MEBallData? ball, Player tackledSubject, bool tackleLoss, bool purelyVisual,
        bool forceSlide, bool allowTackledPlayerReaction, bool keeperCharge, bool forceFall, bool fromInput)
        : base(startTime, MEEventType.Tackle, subject, ball)
    {
        TackledSubject = tackledSubject;
        TackleLoss = tackleLoss;
        PurelyVisual = purelyVisual;
        ForceSlide = forceSlide;
        AllowTackledPlayerReaction = allowTackledPlayerReaction;
        IsKeeperCharge = keeperCharge;
        ForceFall = forceFall;
        IsFromUserInput = fromInput;
        MatchEventData recorded = Record();
        // Stores the id value, so the tackled player must not be null.
        recorded.AddData("tackled", tackledSubject.Id.GetIDVal());
        // Reads the members just assigned, so recording has to follow the assignments.
        recorded.AddData("tackleLoss", TackleLoss);
        recorded.AddData("visual", PurelyVisual);
        recorded.AddData("forceSlide", ForceSlide);
        recorded.AddData("allowReaction", AllowTackledPlayerReaction);
        recorded.AddData("keeperCharge", IsKeeperCharge);
        recorded.AddData("forceFall", ForceFall);
        recorded.AddData("fromInput", IsFromUserInput);
    }

    /// <summary>
    /// Each key must match the live constructor's in name and type; a new flag has to be added in
    /// both places to survive the round trip.
    /// </summary>
    public TackleMEEvent(ParsedMatchEventData data) : base(data)
    {
        TackledSubject = data.Player("tackled");
        TackleLoss = data.Read<bool>("tackleLoss");
        PurelyVisual = data.Read<bool>("visual");
        ForceSlide = data.Read<bool>("forceSlide");
        AllowTackledPlayerReaction = data.Read<bool>("allowReaction");
        IsKeeperCharge = data.Read<bool>("keeperCharge");
        ForceFall = data.Read<bool>("forceFall");
        IsFromUserInput = data.Read<bool>("fromInput");
    }
}
