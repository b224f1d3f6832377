namespace Engine.Tests.Scene;

/// <summary>One input of a script; a kick's time is that of its release.</summary>
/// <param name="Player">Who was lit when it was given.</param>
/// <param name="Aim">A place for a pass, a direction for everything else.</param>
/// <param name="Other">The man who was lit after a switch.</param>
public sealed record Press(float Time, Press.Kinds Kind, cPlayer Player, v3d Aim, cPlayer? Other = null,
    FixedRollbackType? Restart = null)
{
    public enum Kinds { Pass, Through, Shot, Dribble, Sprint, Defend, Tackle, Slide, Switch }

    /// <summary>Of the circle that a restart was aimed with.</summary>
    public float Radius { get; init; }

    /// <summary>Its button was greyed or gone before it was let go.</summary>
    public bool WasRefused { get; init; }

    public bool IsKick => Kind <= Kinds.Shot;

    public string Name => Restart?.ToString() ?? Kind.ToString();

    public override string ToString() => $"{Restart} {Kind} by {Player.playerNum} at {Time:F2}";
}
