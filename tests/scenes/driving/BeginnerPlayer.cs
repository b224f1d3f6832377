using ME;

namespace Platform;

/// <summary>
/// Somebody on his first evening. He sees late what happened, aims roughly, passes ahead without looking, shoots as soon as the
/// goal is in sight, holds the tackle most of the time and never changes his man.
/// </summary>
public sealed class BeginnerPlayer(HeadlessMatch game, int seed) : SimplePlayer(game, seed)
{
    private const float ShootsFrom = 28, Near = 4, RoughAim = 0.4f;

    protected override void Attack(cPlayer player)
    {
        v3d toGoal = player.GetOppositionGoalPos() - PlaceOf(player);
        bool isBlocked = Own.otherTeam.players.Values.Any(man => IsInTheWay(PlaceOf(man) - PlaceOf(player), toGoal));
        Hands.Hold(Hands.Tackle, false);
        Wait(Between(0.3f, 0.8f));
        if (v3d.length(toGoal) < ShootsFrom)
            Kick(Hands.Shoot, toGoal, Between(0.2f, 0.8f));
        else if (isBlocked)
            Kick(Hands.Pass, new v3d(Own.goalDirection, Between(-0.7f, 0.7f), 0), Between(0.1f, 0.4f));
        else
            Hands.Push(Roughly(toGoal));
    }

    protected override void Defend(cPlayer player)
    {
        v3d toBall = Game.Match.ball.getPositionAbs(Game.Time) - PlaceOf(player);
        Hands.Hold(Hands.Tackle, chance.Next(5) > 0);
        Wait(Between(0.3f, 0.8f));
        Hands.Push(Roughly(toBall));
    }

    protected override void TakeRestart(FixedRollbackType restart)
    {
        Wait(Between(0.5f, 2));
        PadButton button = restart == FixedRollbackType.Penalty ? Hands.Shoot : Hands.Pass;
        Kick(button, new v3d(Own.goalDirection, Between(-1, 1), 0), 0.3f);
    }

    private void Kick(PadButton button, v3d way, float seconds)
    {
        Hands.Push(Roughly(way));
        Hands.Hold(button);
        Wait(seconds);
        Hands.Hold(button, false);
    }

    private static bool IsInTheWay(v3d away, v3d way) =>
        v3d.length(away) < Near && v3d.angleTo(v3d.flattenZ(away), v3d.flattenZ(way)) < 0.7f;

    private v3d Roughly(v3d way)
    {
        (float sine, float cosine) = MathF.SinCos(Between(-RoughAim, RoughAim));
        return new v3d(way.vx * cosine - way.vy * sine, way.vx * sine + way.vy * cosine, 0);
    }

    private float Between(float from, float to) => float.Lerp(from, to, chance.NextSingle());
}
