namespace ME;

public class MatchInputKeeperCharge(float time, cPlayer keeper) : MatchInput(Type.Tackle, time, keeper);
