using ME;
using Platform;

namespace Desktop;

/// <summary>
/// Steers the home side with a press every other moment, so that the people have to take back what they were about to do. He
/// runs at the goal, and half of the time on into the keeper's arms; without the ball he goes for it, often sliding, also from
/// afar.
/// </summary>
internal sealed class BusyPlayer(int seed)
{
    private const float ShootsFrom = 22, SlidesFrom = 4, FarthestSlide = 12;
    private const float LongestHoldSeconds = 0.3f, LongestPauseSeconds = 0.6f;

    private readonly Random chance = new(seed);
    private float actsAt;
    private PadButton? held;

    private static SeController Scene => SeController.instance;

    /// <summary>Once a frame.</summary>
    public void Play()
    {
        if (Scene.time < actsAt && Scene.time > actsAt - 1)
            return;
        if (held is { } button)
        {
            Hands.Hold(button, false);
            held = null;
            actsAt = Scene.time + chance.NextSingle() * LongestPauseSeconds;
            return;
        }
        actsAt = Scene.time + chance.NextSingle() * LongestHoldSeconds;
        if (Choose() is not { } next)
            return;
        Hands.Hold(next);
        held = next;
    }

    /// <summary>The next match begins with nothing pressed.</summary>
    public void LetGo()
    {
        if (held is { } button)
            Hands.Hold(button, false);
        Hands.Push(v3d.zero);
        held = null;
    }

    private PadButton? Choose()
    {
        cTeam own = Scene.match.HomeTeam;
        if (Hands.Restart != null)
        {
            Hands.Push(new v3d(own.goalDirection, chance.Next(-1, 2), 0));
            return chance.Next(4) > 0 ? null : Hands.Restart == FixedRollbackType.Penalty ? Hands.Shoot : Hands.Pass;
        }
        if (Hands.Steered is not { } player)
            return null;
        v3d place = player.GetPositionAbs(Scene.time), ball = Scene.match.ball.getPositionAbs(Scene.time);
        if (!Hands.HasBall)
        {
            Hands.Push(ball - place);
            return v3d.distXY(place, ball) is var away && away < SlidesFrom && chance.Next(3) == 0 ? Hands.Slide
                : away < FarthestSlide && chance.Next(12) == 0 ? Hands.Slide
                : chance.Next(8) == 0 ? Hands.Switch
                : Hands.Tackle;
        }
        v3d toGoal = player.GetOppositionGoalPos() - place;
        Hands.Push(v3d.normalize(toGoal) + new v3d(0, chance.NextSingle() - 0.5f, 0));
        if (v3d.length(toGoal) < ShootsFrom)
            return chance.Next(2) == 0 ? Hands.Shoot : Hands.Sprint;
        return chance.Next(6) switch { 0 => Hands.Pass, 1 => Hands.Through, _ => Hands.Sprint };
    }
}
