using ME;
using ME.Data;
using Zavo;

namespace Platform;

/// <summary>
/// Somebody on his first evening. He sees late what happened, aims roughly, passes ahead without looking, shoots as soon as the
/// goal is in sight, holds the tackle most of the time and never changes his man.
/// </summary>
public sealed class BeginnerPlayer(HeadlessMatch game, int seed)
{
    private const float Tick = 0.1f, ShootsFrom = 28, Near = 4, RoughAim = 0.4f;

    private readonly Random chance = new(seed);

    private static cTeam Own => cMatch.instance.HomeTeam;

    public void Play()
    {
        Chance.Seed(seed);
        Hands.Join(() => game.Step(Tick));
        while (!game.IsOver)
        {
            Wait(Tick);
            if (!Hands.Controls.TakesKeys || Hands.Steered is not { } player)
                continue;
            if (Hands.Restart is { } restart)
                TakeRestart(restart);
            else if (Hands.Moment != AnalogInputActions.ActionState.OpenPlay)
                continue;
            else if (Hands.HasBall)
                Attack(player);
            else
                Defend(player);
        }
        GameLoop.Reset();
    }

    private void Attack(cPlayer player)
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

    private void Defend(cPlayer player)
    {
        v3d toBall = game.Match.ball.getPositionAbs(game.Time) - PlaceOf(player);
        Hands.Hold(Hands.Tackle, chance.Next(5) > 0);
        Wait(Between(0.3f, 0.8f));
        Hands.Push(Roughly(toBall));
    }

    private void TakeRestart(FixedRollbackType restart)
    {
        Wait(Between(0.5f, 2));
        PadButton button = restart == FixedRollbackType.Penalty ? Hands.Shoot : Hands.Pass;
        Kick(button, new v3d(Own.goalDirection, Between(-1, 1), 0), 0.3f);
        while (Hands.Restart == restart && !game.IsOver)
            Wait(Tick);
    }

    private void Kick(PadButton button, v3d way, float seconds)
    {
        Hands.Push(Roughly(way));
        Hands.Hold(button);
        Wait(seconds);
        Hands.Hold(button, false);
    }

    private void Wait(float seconds)
    {
        for (float end = game.Time + seconds - Tick / 2; game.Time < end && !game.IsOver;)
            GameLoop.Step(Tick);
    }

    private static bool IsInTheWay(v3d away, v3d way) =>
        v3d.length(away) < Near && v3d.angleTo(v3d.flattenZ(away), v3d.flattenZ(way)) < 0.7f;

    private v3d Roughly(v3d way)
    {
        (float sine, float cosine) = MathF.SinCos(Between(-RoughAim, RoughAim));
        return new v3d(way.vx * cosine - way.vy * sine, way.vx * sine + way.vy * cosine, 0);
    }

    private float Between(float from, float to) => float.Lerp(from, to, chance.NextSingle());

    private v3d PlaceOf(cPlayer player) => player.GetPositionAbs(game.Time);
}
