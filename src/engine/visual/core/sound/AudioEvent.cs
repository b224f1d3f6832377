namespace VisualEngine;

public readonly record struct AudioEvent(
    float Time, AudioManager.eSound Sound = AudioManager.eSound.KickBall, float Volume = 1, float Pitch = 1, bool Loop = false);
