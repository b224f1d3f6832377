using static Engine.Tests.Scene.Press;

namespace Engine.Tests.Scene;

/// <summary>
/// A restless person at the keys of the home side. He keeps keys held while he presses others, does not always wait for
/// what he asked for, and knows no more than the screen tells him.
/// </summary>
public sealed class ScriptedPlayer
{
    /// <summary>He looks at the match this often, which fits no frame rate.</summary>
    private const float Tick = 0.07f;

    private readonly HeadlessMatch game;
    private readonly SideSteering steering = new();
    private readonly Random chance;
    private v3d? stick;
    private bool sprints, hadBall, hasAimed;
    private float nextPress, tacklesUntil;

    public ScriptedPlayer(HeadlessMatch game, int seed)
    {
        (this.game, chance) = (game, new Random(seed));
        steering.TakeOver();
    }

    public List<Press> Presses { get; } = [];

    /// <summary>When the tackle key was down, and for whom.</summary>
    public List<(float Time, cPlayer Player)> TackleHeld { get; } = [];

    private cTeam Team => game.Match.HomeTeam;

    public void Play(int framesPerSecond, Spectator spectator)
    {
        for (int tick = 1, frame = 1; !game.IsOver && game.Time < 3000; tick++)
        {
            for (; (float)frame / framesPerSecond < tick * Tick; frame++)
                game.StepTo((float)frame / framesPerSecond);
            game.StepTo(tick * Tick);
            spectator.Look();
            UseKeys();
        }
    }

    private void UseKeys()
    {
        if (steering.HasBall != hadBall)
            (hadBall, stick, tacklesUntil) = (steering.HasBall, null, 0);
        hasAimed &= steering.Restart != null;
        if (game.Time >= nextPress && Choose() is { } press)
        {
            Presses.Add(press);
            bool isHasty = chance.Next(8) == 0;
            nextPress = game.Time + (isHasty ? Between(0.1f, 0.6f) : Between(0.9f, 1.8f));
        }
        steering.Sprint(sprints);
        steering.Tackle(game.Time < tacklesUntil);
        if (game.Time < tacklesUntil && steering.Steered is { } tackler)
            TackleHeld.Add((game.Time, tackler));
        if (stick is { } way)
            steering.Run(way);
    }

    private Press? Choose()
    {
        cState shown = game.Match.currentState!;
        bool isInPlay = shown.nextEngineStateVal == engineStates.PLAYER_IN_CONTROL;
        bool seemsToHaveBall = shown is { engineStateVal: engineStates.PLAYER_IN_CONTROL,
            teamInPlay: TeamID.HOME, action: actions.DRIBBLE or actions.CONTROL };
        if (steering.Restart is { } restart)
            return !hasAimed || chance.Next(400) == 0 ? TakeRestart(restart) : null;
        if (seemsToHaveBall && !steering.HasBall)
            return Shoot(Team.players[shown.playerOnBall]);
        if (!isInPlay || steering.Steered is not { } player)
            return null;
        return steering.HasBall ? Attack(player) : Defend(player);
    }

    private Press TakeRestart(FixedRollbackType restart)
    {
        hasAimed = true;
        cPlayer taker = steering.Steered ?? Team.teamPos[1];
        if (restart == FixedRollbackType.Penalty || restart == FixedRollbackType.FreeKick && chance.Next(2) == 0)
            return Shoot(taker) with { Restart = restart };
        v3d from = steering.KickPlace;
        v3d target = PlaceNear(from, 8, restart == FixedRollbackType.ThrowIn ? 22 : 45);
        steering.Pass(target);
        return new Press(game.Time, Kinds.PassIntoSpace, taker, target, Restart: restart);
    }

    private Press Attack(cPlayer player)
    {
        v3d here = PlaceOf(player);
        int draw = chance.Next(10);
        if (draw < 3 && here.vx * Team.goalDirection > 10 || draw == 0 && chance.Next(3) == 0)
            return Shoot(player);
        if (draw < 4)
        {
            cPlayer mate = Team.players.Values.Where(other => other != player && other.teamPos != 1)
                .OrderBy(other => v3d.distXY(PlaceOf(other), here)).ElementAt(chance.Next(4));
            steering.Pass(PlaceOf(mate));
            return new Press(game.Time, Kinds.PassToMan, player, PlaceOf(mate), mate);
        }
        v3d place = PlaceNear(steering.KickPlace, 12, 30);
        if (draw < 6 && Team.players.Values.All(mate => v3d.distXY(PlaceOf(mate), place) > 5))
        {
            steering.Pass(place);
            return new Press(game.Time, Kinds.PassIntoSpace, player, place);
        }
        (stick, sprints) = (v3d.normalize(place - steering.KickPlace), draw == 9);
        return new Press(game.Time, sprints ? Kinds.Sprint : Kinds.Dribble, player, stick.Value);
    }

    private Press Shoot(cPlayer player)
    {
        var way = new v3d(Team.goalDirection, chance.Next(2) - 0.5f, 0);
        steering.Shoot(way, Between(0.2f, 0.9f));
        return new Press(game.Time, Kinds.Shot, player, way);
    }

    private Press? Defend(cPlayer player)
    {
        if (game.Time < tacklesUntil + 1)
            return null;
        int draw = chance.Next(6);
        if (draw == 0)
        {
            steering.SwitchDefender();
            return new Press(game.Time, Kinds.Switch, player, v3d.zero, steering.Steered);
        }
        if (draw < 3)
        {
            stick = v3d.normalize(PlaceNear(PlaceOf(player), 12, 30) - PlaceOf(player));
            return new Press(game.Time, Kinds.Defend, player, stick.Value);
        }
        (stick, tacklesUntil) = (null, game.Time + (draw == 3 ? Tick : Between(1, 4)));
        return new Press(game.Time, Kinds.Tackle, player, v3d.zero);
    }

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
