namespace Zavo;

/// <param name="time">The minute of the match.</param>
public sealed record CommenteryData(int time, string message);
