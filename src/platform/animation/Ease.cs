namespace Platform;

/// <summary>How a movement spends its time. <see cref="Out"/> is fast first, then gentle, and is the game's usual one.</summary>
public enum Ease { Line, Out, In, InOut, Sine, Overshoot }
