namespace ME;

/// <summary>One press of Tackle or Slide. It is the user's, so it outlives the futures that are generated with it.</summary>
internal sealed class TacklePress(bool isSlide, float pressedAt)
{
    /// <summary>A tackle needs a touch of the ball to go for, so a mere tap of its button counts as held this long.</summary>
    public const float Shortest = 1;

    /// <summary>A slide is asked for also from afar, and he has to get there first.</summary>
    public const float LongestChase = 2;

    private float usedAt = float.PositiveInfinity;

    /// <summary>
    /// He waits until he is up, or is on his way from afar. Near the ball a slide is due at once, unless a tackle comes anyway.
    /// </summary>
    public enum Phases { Waits, OnHisWay, Due, AtTheBall }

    public bool IsSlide => isSlide;
    public Phases Phase { get; set; } = Phases.OnHisWay;
    public float EndsAt { get; set; } = float.PositiveInfinity;

    /// <summary>Whoever holds the button on sends him in again after a tackle.</summary>
    public bool IsHeld { get; set; } = true;

    public bool StandsAt(float time) => time < EndsAt && (IsHeld ? time != usedAt : time < usedAt);

    /// <summary>In a future that may yet be undone.</summary>
    public void UseUp(float time) => usedAt = IsHeld ? time : MathF.Min(usedAt, time);

    public void Undo(float from) => usedAt = usedAt < from ? usedAt : float.PositiveInfinity;

    public void LetGo(float now) => (IsHeld, EndsAt) = (false, MathF.Max(now, pressedAt + (isSlide ? LongestChase : Shortest)));
}
