namespace ME;

/// <summary>An outcome noted for later.</summary>
public class MatchFuture(float time, MatchFuture.Outcome outcome)
{
    public enum Outcome { NONE, NO_DRIBBLE }

    public float time = time;
    public bool performed;
    public Outcome outcome = outcome;

    public void SetPerformed() => performed = true;
}
