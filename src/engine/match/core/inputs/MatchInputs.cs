namespace ME;

/// The inputs that wait to be played: one per side and slot, the newer replaces the older.
public partial class MatchInputs
{
    public const float TimeDribbleCanOverrideAt = 0.2f;

    public MatchInput? HomeInput, HomeDribbleInput, AwayInput, AwayDribbleInput, Home5050Input, Away5050Input;

    public void AddInput(MatchInput input) => throw new NotImplementedException();

    public MatchInput? ActivateAnyInputRollbacks(MatchInput.State state, float time) => throw new NotImplementedException();

    public MatchInputResult? GetCurrentInputResult(
        cPlayer inputPlayer, bool useDribble, bool canTurn, List<MatchInput.Type>? excludedInputTypes) =>
        throw new NotImplementedException();

    public T? GetPlayerInputAtTime<T>(MatchInput.State state, float time, cPlayer player, bool useDribble, bool markComplete)
        where T : MatchInput => throw new NotImplementedException();

    public MatchInput? GetAnyPlayerInputAtTime(MatchInput.State state, float time, cPlayer player, bool useDribble) =>
        GetPlayerInputAtTime<MatchInput>(state, time, player, useDribble, false);

    public bool HasInputAtTime<T>(MatchInput.State state, float time, cPlayer player, bool useDribble) where T : MatchInput =>
        GetPlayerInputAtTime<T>(state, time, player, useDribble, false) != null;

    public void ClearInputPost5050() => HomeInput = AwayInput = Home5050Input = Away5050Input = null;

    public void AllowInputsToReApply(float time) => throw new NotImplementedException();
}
