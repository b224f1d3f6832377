namespace Engine.Tests.Scene;

/// <summary>One input of a script.</summary>
/// <param name="Player">Who was lit when it was given; at a restart the taker may not be known yet.</param>
/// <param name="Aim">A place for a pass, a direction for everything else.</param>
/// <param name="Other">The receiver of a pass, or the man who was lit after a switch.</param>
public sealed record Press(float Time, Press.Kinds Kind, cPlayer Player, v3d Aim, cPlayer? Other = null,
    FixedRollbackType? Restart = null)
{
    public enum Kinds { PassToMan, PassIntoSpace, Shot, Dribble, Sprint, Defend, Tackle, Switch }

    public bool IsKick => Kind <= Kinds.Shot;

    public string Name => Restart?.ToString() ?? Kind.ToString();

    public override string ToString() => $"{Restart} {Kind} by {Player.playerNum} at {Time:F2}";
}
