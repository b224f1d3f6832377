using ME;
using Zavo;

namespace Platform;

/// <summary>A person at the home side's gamepad, who looks at the match ten times a second.</summary>
public abstract class SimplePlayer(HeadlessMatch game, int seed)
{
    protected const float Tick = 0.1f;

    protected readonly Random chance = new(seed);

    protected static cTeam Own => cMatch.instance.HomeTeam;

    protected HeadlessMatch Game => game;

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
            {
                TakeRestart(restart);
                while (Hands.Restart == restart && !game.IsOver)
                    Wait(Tick);
            }
            else if (Hands.Moment != AnalogInputActions.ActionState.OpenPlay)
                continue;
            else if (Hands.HasBall)
                Attack(player);
            else
                Defend(player);
        }
        GameLoop.Reset();
    }

    protected abstract void Attack(cPlayer player);

    protected abstract void Defend(cPlayer player);

    protected abstract void TakeRestart(FixedRollbackType restart);

    protected void Wait(float seconds)
    {
        for (float end = game.Time + seconds - Tick / 2; game.Time < end && !game.IsOver;)
            GameLoop.Step(Tick);
    }

    protected v3d PlaceOf(cPlayer player) => player.GetPositionAbs(game.Time);
}
