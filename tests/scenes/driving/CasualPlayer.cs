using ME;
using ME.Data;
using Zavo;

namespace Platform;

/// <summary>
/// Somebody who has learnt the buttons and no more: he runs at the goal, passes when a man stands in his way, shoots when he is
/// near and goes for the ball when he has lost it.
/// </summary>
public sealed class CasualPlayer(HeadlessMatch game, int seed)
{
    private const float Tick = 0.1f, ShootsFrom = 24, Crowded = 4;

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

    private void Wait(float seconds)
    {
        for (float end = game.Time + seconds - Tick / 2; game.Time < end && !game.IsOver;)
            GameLoop.Step(Tick);
    }

    private void TakeRestart(FixedRollbackType restart)
    {
        Hands.Push(v3d.zero);
        Wait(0.5f);
        if (restart == FixedRollbackType.Penalty)
            Kick(Hands.Shoot, AnySide(), 0.3f);
        else
            Kick(Hands.Pass, new v3d(Own.goalDirection, 0, 0), 0.3f);
        while (Hands.Restart == restart && !game.IsOver)
            Wait(Tick);
    }

    private void Attack(cPlayer player)
    {
        v3d place = PlaceOf(player), toGoal = player.GetOppositionGoalPos() - place;
        Hands.Hold(Hands.Tackle, false);
        if (v3d.length(toGoal) < ShootsFrom && Hands.Controls.OffensiveInputButtons[2].Interactable)
            Kick(Hands.Shoot, toGoal + AnySide() * 3, 0.3f);
        else if (Own.otherTeam.players.Values.Any(man => IsInTheWay(PlaceOf(man) - place, toGoal)) && Free(player) is { } mate)
            Kick(Hands.Pass, PlaceOf(mate) - place, 0.2f);
        else
        {
            Hands.Push(toGoal);
            Hands.Hold(Hands.Sprint);
            Wait(0.3f);
            Hands.Hold(Hands.Sprint, false);
        }
    }

    private void Defend(cPlayer player)
    {
        Hands.Push(v3d.zero);
        if (v3d.distXY(PlaceOf(player), game.Match.ball.getPositionAbs(game.Time)) > 12 && chance.Next(5) == 0)
            Hands.Tap(Hands.Switch);
        Hands.Hold(Hands.Tackle);
        Wait(0.2f);
    }

    private void Kick(PadButton button, v3d way, float seconds)
    {
        Hands.Push(way);
        Hands.Hold(button);
        Wait(seconds);
        Hands.Hold(button, false);
        Wait(0.5f);
    }

    private static bool IsInTheWay(v3d away, v3d way) =>
        v3d.length(away) < Crowded && v3d.angleTo(v3d.flattenZ(away), v3d.flattenZ(way)) < 1;

    /// <summary>Of those whom a pass reaches the one with most room, and rather ahead than behind.</summary>
    private cPlayer? Free(cPlayer player) => Own.players.Values
        .Where(mate => mate != player && mate.teamPos != 1 && v3d.distXY(PlaceOf(mate), PlaceOf(player)) is > 6 and < 25)
        .MaxBy(mate => PlaceOf(mate).vx * Own.goalDirection / 3
            + MathF.Min(8, Own.otherTeam.players.Values.Min(man => v3d.distXY(PlaceOf(man), PlaceOf(mate)))));

    private v3d AnySide() => new(0, 2 * chance.Next(2) - 1, 0);

    private v3d PlaceOf(cPlayer player) => player.GetPositionAbs(game.Time);
}
