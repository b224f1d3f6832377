namespace ME;

/// <summary>What is heard of a match: a crowd that rises as the ball comes near a goal, and the referee's whistle.</summary>
public sealed class MatchAudio : Component
{
    public bool soundEnabled = true;

    private SeController scene = null!;
    private SoundSource crowd = null!, roar = null!, effects = null!;
    private int state;

    public void RegisterSeController(SeController controller, cSoccerEngine engine)
    {
        scene = controller;
        (crowd, roar, effects) = (Loop("Crowd"), Loop("Roar"), Object.Add(new SoundSource()));
    }

    /// <summary>Of the clips only the crowd's celebration is there to be asked for.</summary>
    public bool PlaySound(MatchAudioClip clipID, float volume, bool loop)
    {
        if (!soundEnabled || clipID != MatchAudioClip.CROWD_CELEBRATE)
            return false;
        Object.Add(new SoundSource { Clip = Resources.Load<SoundClip>("Roar"), Loops = loop, Volume = volume }).Play();
        return true;
    }

    public void SoundPause()
    {
        crowd.Pause();
        roar.Pause();
    }

    public void SoundResume()
    {
        crowd.Resume();
        roar.Resume();
    }

    public void UpdateSound()
    {
        effects.Volume = crowd.Volume = soundEnabled ? 1 : 0;
        float danger = Math.Clamp((MathF.Abs(scene.ballPos.vx) - 15) / 24, 0,
            1) * Math.Clamp((30 - MathF.Abs(scene.ballPos.vy)) / 16, 0, 1);
        roar.Volume += ((0.12f + 0.75f * danger) * crowd.Volume - roar.Volume) * MathF.Min(Clock.Delta * 1.2f, 1);
        if (scene.match.engineStateVal != state && !scene.IsInReplay)
            Hear(scene.match.engineStateVal);
        state = scene.match.engineStateVal;
    }

    private void Hear(int newState)
    {
        string? sound = newState switch
        {
            engineStates.KICK_OFF or engineStates.FREE_KICK_PREPARE or engineStates.PENALTY_PREPARE => "Whistle",
            engineStates.HALF_END_DEPART or engineStates.MATCH_END_DEPART => "FinalWhistle",
            engineStates.HITTING_POST => "Miss",
            engineStates.KEEPER_MAKING_SAVE => "FarMiss",
            engineStates.GOAL => Chance.Pick(["Goal1", "Goal2"]),
            _ => null,
        };
        if (sound != null)
            effects.PlayOnce(Resources.Load<SoundClip>(sound)!, 0.8f);
    }

    private SoundSource Loop(string name)
    {
        SoundSource source = Object.Add(new SoundSource { Clip = Resources.Load<SoundClip>(name), Loops = true, Volume = 0 });
        source.Play();
        return source;
    }
}
