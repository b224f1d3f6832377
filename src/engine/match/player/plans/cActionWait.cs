namespace ME;

/// <summary>Holds the plan while a tutorial waits.</summary>
public class cActionWait() : cAction(Type.TUTORIAL_WAIT);
