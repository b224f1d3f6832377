namespace ME.Data;

public abstract class MatchdayBase : Validator;
