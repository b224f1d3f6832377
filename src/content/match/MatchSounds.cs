using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>
/// What is heard of a match: a crowd that rises as the ball comes near a goal, the ball, and the referee's whistle.
/// </summary>
public sealed class MatchSounds(WatchedMatch watched) : Component
{
    private const float KickChange = 5, ShortestBetweenKicks = 0.15f, CheerSeconds = 6;

    private SoundSource crowd = null!, roar = null!, effects = null!;
    private Crowd? spectators;
    private Vector3 ball, ballSpeed;
    private float time, kickedAt, cheersUntil, cheersOfHome;
    private int state, homeScore, awayScore;

    protected override void OnCreated()
    {
        Sounds.Register();
        crowd = Loop("Crowd");
        roar = Loop("Roar");
        effects = Object.Add(new SoundSource());
    }

    protected override void OnStart()
    {
        spectators = Scenes.FindFirst<Crowd>();
        Remember(watched.Frame);
        crowd.Play();
        roar.Play();
    }

    protected override void OnLateUpdate()
    {
        MatchFilm.Frame frame = watched.Frame;
        effects.Volume = crowd.Volume = Settings.GetInt("SFX") == 0 ? 1 : 0;
        float seconds = frame.Time - time;
        bool isShownAsPlayed = watched is { IsLive: true, IsPaused: false } && seconds is > 0 and < 0.2f;
        if (isShownAsPlayed)
        {
            HearBall(frame, seconds);
            HearReferee(frame.StateCode);
            HearGoals(frame);
        }
        float danger = Loft.Rise(30, 6, PitchMeasures.HalfLength - MathF.Abs(frame.Ball.X)) * Loft.Rise(30,
            14, MathF.Abs(frame.Ball.Z));
        float wanted = (0.12f + 0.75f * danger) * crowd.Volume;
        roar.Volume += (wanted - roar.Volume) * MathF.Min(Clock.Delta * 1.2f, 1);
        Cheer();
        Remember(frame);
    }

    private SoundSource Loop(string name) => Object.Add(new SoundSource { Clip = Resources.Load<SoundClip>(name), Loops = true });

    private void HearBall(MatchFilm.Frame frame, float seconds)
    {
        Vector3 speed = (frame.Ball - ball) / seconds, change = speed - ballSpeed;
        ballSpeed = speed;
        // A bounce turns the ball only up; a foot gives it another way over the ground. A leap is a ball put down anew.
        float kick = new Vector2(change.X, change.Z).Length();
        if (kick is < KickChange or > 45 || speed.Length() < KickChange || frame.Time < kickedAt + ShortestBetweenKicks)
            return;
        kickedAt = frame.Time;
        Once("kickBall", Math.Clamp(kick / 28, 0.15f, 1));
    }

    private void HearReferee(int newState)
    {
        if (newState == state)
            return;
        switch (newState)
        {
            case engineStates.KICK_OFF or engineStates.FREE_KICK_PREPARE or engineStates.PENALTY_PREPARE:
                Once("Whistle", 0.8f);
                break;
            case engineStates.HALF_END_DEPART or engineStates.MATCH_END_DEPART:
                Once("FinalWhistle", 0.8f);
                break;
            case engineStates.HITTING_POST:
                Once("PostHit", 1);
                Once("Miss", 0.9f);
                break;
            case engineStates.KEEPER_MAKING_SAVE:
                Once("FarMiss", 0.8f);
                break;
        }
    }

    private void HearGoals(MatchFilm.Frame frame)
    {
        bool isHome = frame.HomeScore > homeScore;
        if (!isHome && frame.AwayScore <= awayScore)
            return;
        Once("NetHit", 0.9f);
        Once(Chance.Pick(["Goal1", "Goal2"]), isHome ? 1 : 0.5f);
        (cheersUntil, cheersOfHome) = (frame.Time + CheerSeconds, isHome ? 1 : 0);
    }

    private void Cheer()
    {
        if (spectators is not { IsAlive: true })
            return;
        float joy = Loft.Rise(cheersUntil, cheersUntil - 2, watched.Frame.Time);
        joy = cheersUntil > 0 && watched.Frame.Time > cheersUntil - CheerSeconds ? joy : 0;
        spectators.Joy = new Vector2(joy * cheersOfHome, joy * (1 - cheersOfHome));
    }

    private void Once(string name, float volume) => effects.PlayOnce(Resources.Load<SoundClip>(name)!, volume);

    private void Remember(MatchFilm.Frame frame) =>
        (time, state, homeScore, awayScore, ball) = (frame.Time, frame.StateCode, frame.HomeScore, frame.AwayScore, frame.Ball);
}
