namespace Zavo;

/// <summary>Asks for a movement on a page; only its derived classes are heard.</summary>
public class AnimationEvent : EventBase
{
    public ObjectClipPlayer? Animator { get; set; }
}
