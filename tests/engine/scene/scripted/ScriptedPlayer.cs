/*
 * Plays a match by pushing the stick and pressing buttons, and keeps a list of what was asked for.
 * Play loops over the match: it waits a tick, then takes a restart, attacks or defends, and
 * pauses. All these steps let time pass through Wait, so the match also moves on in the middle of
 * a kick or a tackle. His choices come from one seeded generator, so an added or moved draw
 * changes the rest of that seed's match.
 */
using Zavo;
using static Engine.Tests.Scene.Press;

namespace Engine.Tests.Scene;

/// <summary>
/// A restless person at the gamepad of the home side. He keeps buttons held while he presses others, does not always wait
/// for what he asked for, and knows no more than the screen tells him.
/// </summary>
public sealed class ScriptedPlayer(HeadlessMatch game, int seed)
{
    /// <summary>He looks at the match this often, which fits no frame rate.</summary>
    private const float Tick = 0.07f;

    private readonly Random chance = new(seed);
    private int tick, frame = 1;
    private bool hadBall;

    public List<Press> Presses { get; } = [];

    /// <summary>When a tackle button was down, and for whom.</summary>
    public List<(float Time, cPlayer Player)> TackleHeld { get; } = [];

    private cTeam Team => game.Match.HomeTeam;

    private bool IsOver => game.IsOver || game.Time > 3000;

    public void Play(int framesPerSecond, Action afterTick)
    {
        Chance.Seed(seed);
        Hands.Join(() =>
        {
            // Steps the frames that fall before the next tick, then the tick itself, so that he
            // looks and presses at the same times at any frame rate. At 30 frames per second, tick
            // 1 takes frames 1 and 2 (0.033 and 0.067 s) and then 0.07 s; frame 3 is left for tick
            // 2.
            for (tick++; (float)frame / framesPerSecond < tick * Tick; frame++)
                game.StepTo((float)frame / framesPerSecond);
            game.StepTo(tick * Tick);
            afterTick();
        });
        while (!IsOver)
        {
            Wait(Tick);
            if (!Hands.Controls.TakesKeys || Hands.Steered is not { } player)
                continue;
            if (Hands.Restart is { } restart)
                TakeRestart(restart, player);
            else if (Hands.Moment != AnalogInputActions.ActionState.OpenPlay)
                continue;
            else if (Hands.HasBall)
                Attack(player);
            else
                Defend(player);
            bool isHasty = chance.Next(8) == 0;
            WaitInPlay(isHasty ? Between(0.1f, 0.6f) : Between(0.9f, 1.8f));
        }
        GameLoop.Reset();
    }

    /// <summary>
    /// Waits in whole ticks, so 0.1 s takes two of them, 0.14 s. The millisecond taken off keeps a
    /// rounding error from costing one tick more.
    /// </summary>
    private void Wait(float seconds)
    {
        for (float end = game.Time + seconds - 0.001f; game.Time < end && !IsOver;)
        {
            GameLoop.Step(Tick);
            // Both ends of the tick are noted, because the steered man may have changed within it:
            // Verdicts accepts a tackle only if its man was noted at or before the time it was
            // decided.
            if (Hands.Steered is { } tackler && !Hands.HasBall && (Input.IsHeld(Hands.Tackle) || Input.IsHeld(Hands.Slide)))
                TackleHeld.AddRange((game.Time - Tick, tackler), (game.Time, tackler));
            if (Hands.HasBall == hadBall)
                continue;
            // The stick was pushed for the other situation, with or without the ball, and must not
            // steer on in the new one.
            hadBall = Hands.HasBall;
            Hands.Push(v3d.zero);
        }
    }

    /// <summary>Not through a restart, which the stick would aim.</summary>
    private void WaitInPlay(float seconds)
    {
        for (float end = game.Time + seconds; game.Time < end && !IsOver; Wait(Tick))
        {
            if (Hands.Moment != AnalogInputActions.ActionState.OpenPlay)
                Hands.Push(v3d.zero);
        }
    }

    private void TakeRestart(FixedRollbackType restart, cPlayer taker)
    {
        SetPieceTargetUI target = SetPieceTargetUI.Instance!;
        var side = new v3d(0, chance.Next(2) * 2 - 1, 0);
        Hands.Push(v3d.zero);
        Wait(Tick);
        if (restart == FixedRollbackType.KickOff)
            Kick(Kinds.Pass, side, Between(0, 0.5f));
        else if (restart == FixedRollbackType.FreeKick && !target.HasUsedCursor() && Button(Kinds.Shot).Interactable)
            Kick(Kinds.Shot, side, Between(0.1f, 0.6f));
        else if (restart == FixedRollbackType.Penalty)
        {
            Hands.Push(side);
            Wait(Tick);
            Kick(Kinds.Shot, side, 0);
        }
        else
        {
            v3d place = PlaceNear(PlaceOf(taker), 11, restart == FixedRollbackType.ThrowIn ? 18 : 45);
            // The circle is pushed for one tick at least and 25 at most, 1.75 s. If it is still
            // more than 2 m away, the kick is taken all the same, and Kick notes where the circle
            // really lies.
            for (int steps = 0; steps == 0 || steps < 25 && v3d.distXY(new v3d(target.Object.Position), place) > 2; steps++)
            {
                Hands.Push(v3d.flattenZ(place - new v3d(target.Object.Position)));
                Wait(Tick);
            }
            Kick(Kinds.Pass, v3d.zero, 0, target);
        }
        // Otherwise Play would find the same restart and take it again.
        while (Hands.Restart == restart && !IsOver)
            Wait(Tick);
    }

    private void Attack(cPlayer player)
    {
        v3d way = v3d.normalize(PlaceNear(PlaceOf(player), 12, 30) - PlaceOf(player));
        // With a live shot button, 0 to 2 shoot, 3 passes, 4 plays a through ball, 5 to 8 dribble
        // and 9 sprints. With a greyed one, 0 still tries a shot one time in three; otherwise 0 to
        // 2 become passes.
        int draw = chance.Next(10);
        if (draw < 3 && Button(Kinds.Shot).Interactable || draw == 0 && chance.Next(3) == 0)
            Kick(Kinds.Shot, new v3d(0, chance.Next(2) * 2 - 1, 0), Between(0.1f, 0.6f));
        else if (draw < 5)
            Kick(draw < 4 ? Kinds.Pass : Kinds.Through, way, Between(0, 0.6f));
        else
        {
            Hands.Push(way);
            Hands.Hold(Hands.Sprint, draw == 9);
            Presses.Add(new Press(game.Time, draw == 9 ? Kinds.Sprint : Kinds.Dribble, player, way));
        }
    }

    private void Kick(Kinds kind, v3d way, float seconds, SetPieceTargetUI? circle = null)
    {
        AnalogInputButton button = Button(kind);
        cPlayer player = Hands.Steered!;
        Hands.Hold(button.ButtonBind);
        Wait(MathF.Max(seconds, Tick));
        // Counts as refused until the button reports its input. A shot keeps this aim, of which
        // Verdicts reads only the signs: vx for the goal, vy for the side of it.
        Press press = new(game.Time, kind, Hands.Controls.CurrentPlayer ?? player, way with { vx = Team.goalDirection },
            Restart: Hands.Restart)
        {
            WasRefused = true,
        };
        // The stick may still be pushed while the button is held, and moves the circle on.
        Action note = () => press = press with
        {
            WasRefused = false,
            Aim = kind == Kinds.Shot ? press.Aim : circle != null ? new v3d(circle.Object.Position with { Y = 0 }) : HandedIn(),
            Radius = circle?.Radius ?? 0,
        };
        button.OnInput += note;
        Hands.Push(way);
        Hands.Hold(button.ButtonBind, false);
        Wait(Tick);
        Hands.Push(v3d.zero);
        button.OnInput -= note;
        // Added last, because the note puts a new record in place of the old one; added earlier,
        // the list would hold the refused copy.
        Presses.Add(press);
    }

    /// <summary>Where the aiming help has sent the pass.</summary>
    private v3d HandedIn() => game.Match.Inputs.HomeInput switch
    {
        MatchInputPass pass => pass.target,
        MatchInputKickOff kickOff => kickOff.PassSettings.target,
        _ => v3d.zero,
    };

    private void Defend(cPlayer player)
    {
        int draw = chance.Next(7);
        v3d way = draw is 1 or 2 ? v3d.normalize(PlaceNear(PlaceOf(player), 12, 30) - PlaceOf(player)) : v3d.zero;
        Press press = new(game.Time, draw switch
        {
            0 => Kinds.Switch,
            < 3 => Kinds.Defend,
            < 6 => Kinds.Tackle,
            _ => Kinds.Slide
        },
            player, way);
        Hands.Push(way);
        if (press.Kind == Kinds.Switch)
        {
            Hands.Tap(Hands.Switch);
            Wait(Tick);
            press = press with { Other = cPlayer.currentQevDefensive };
        }
        Presses.Add(press);
        if (press.Kind is not (Kinds.Tackle or Kinds.Slide))
            return;
        PadButton button = press.Kind == Kinds.Tackle ? Hands.Tackle : Hands.Slide;
        Hands.Hold(button);
        TackleHeld.Add((game.Time, player));
        Wait(Tick);
        // A draw of 3 is a tap, held for the one tick above; the others hold on for 1 to 4 s or
        // until the ball is won.
        for (float end = game.Time + (draw == 3 ? 0 : Between(1, 4)); game.Time < end && !Hands.HasBall && !IsOver;)
            Wait(Tick);
        Hands.Hold(button, false);
        Wait(1);
    }

    /// <summary>
    /// Relies on Pass, Through and Shot standing first in Kinds, in the order of the offensive
    /// buttons.
    /// </summary>
    private static AnalogInputButton Button(Kinds kick) => Hands.Controls.OffensiveButtons()[(int)kick];

    /// <summary>Well inside the pitch, and more often forward than back.</summary>
    private v3d PlaceNear(v3d from, float nearest, float furthest)
    {
        for (int tries = 0; tries < 10000; tries++)
        {
            var place = new v3d(Between(-38, 38), Between(-26, 26), 0);
            float distance = v3d.distXY(place, from);
            if (distance > nearest && distance < furthest
                && ((place.vx - from.vx) * Team.goalDirection > 0 || chance.Next(3) == 0))
                return place;
        }
        throw new InvalidOperationException($"No place on the pitch is near {from} at {game.Time}.");
    }

    private v3d PlaceOf(cPlayer player) => player.GetPositionAbs(game.Time);

    private float Between(float least, float most) => least + (most - least) * chance.NextSingle();
}
