namespace Zavo;

/// <summary>Marks an object as the arrow of a lesson.</summary>
public sealed class TutorialPointerArrow : Component;
