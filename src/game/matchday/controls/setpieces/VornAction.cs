namespace Zavo;

/// <summary>What the <see cref="Vorn_ActionButton"/> offers.</summary>
public class VornAction
{
    public virtual bool CanPerformAction() => true;

    public virtual void PerformAction() { }

    public virtual string GetText() => "Vorn Action.";
}
