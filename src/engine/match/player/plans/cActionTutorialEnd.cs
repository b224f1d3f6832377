namespace ME;

/// <summary>Ends a tutorial.</summary>
public class cActionTutorialEnd() : cAction(Type.TUTORIAL_END);
