namespace ME;

/// <summary>The weight of one kind of plan in the decision under way.</summary>
public class DecisionWeight(float value)
{
    public float value = value;

    public DecisionWeight(DecisionWeight existingDecisionWeight) : this(existingDecisionWeight.value) { }

    public float BaseValue => 1;

    public float PositionModPercent => 1;

    public float PersonalModPercent => 1;

    public void Reset(float value) => this.value = value;

    public void ModPosition(float mod) => value *= mod;

    public void ModPersonal(float mod) => value *= mod;
}
