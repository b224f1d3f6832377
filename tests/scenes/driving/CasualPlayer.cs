using ME;

namespace Platform;

/// <summary>
/// Somebody who has learnt the buttons and no more: he runs at the goal, passes when a man stands in his way, shoots when he is
/// near and goes for the ball when he has lost it.
/// </summary>
public sealed class CasualPlayer(HeadlessMatch game, int seed) : SimplePlayer(game, seed)
{
    private const float ShootsFrom = 24, Crowded = 4;

    protected override void TakeRestart(FixedRollbackType restart)
    {
        Hands.Push(v3d.zero);
        Wait(0.5f);
        if (restart == FixedRollbackType.Penalty)
            Kick(Hands.Shoot, AnySide(), 0.3f);
        else
            Kick(Hands.Pass, new v3d(Own.goalDirection, 0, 0), 0.3f);
    }

    protected override void Attack(cPlayer player)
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

    protected override void Defend(cPlayer player)
    {
        Hands.Push(v3d.zero);
        if (v3d.distXY(PlaceOf(player), Game.Match.ball.getPositionAbs(Game.Time)) > 12 && chance.Next(5) == 0)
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
}
