namespace Content;

/// <summary>Ball, frame, net and whistle.</summary>
public static class BallSounds
{
    public static float[] Kick() => Wave.Tone(0.22, static time => 62 + 150 * MathF.Exp(-time / 0.022f)).Fade(0.045f)
        .Add(Wave.Noise(0.05, 1).Band(1100, 0.8f).Fade(0.011f), 2.2f).At(0.8f);

    /// <summary>Heard at every touch, mostly together with a kick, to which it gives weight.</summary>
    public static float[] Touch() =>
        Wave.Tone(0.14, static time => 85 + 70 * MathF.Exp(-time / 0.015f)).Fade(0.025f).At(0.35f);

    public static float[] Post()
    {
        Wave ring = Wave.Noise(1.1, 2).Band(2600, 1).Fade(0.004f);
        (float Hertz, float Loudness, float Fade)[] partials =
            [(412, 1, 0.28f), (1043, 0.75f, 0.22f), (1876, 0.5f, 0.15f), (2954, 0.3f, 0.08f)];
        foreach ((float hertz, float loudness, float fade) in partials)
            ring.Add(Wave.Tone(1.1, _ => hertz).Fade(fade), loudness);
        return ring.At(0.6f);
    }

    public static float[] Net() =>
        Wave.Noise(0.5, 3).Band(2600, 0.6f).Shape(static time => Forms.Rise(0, 0.03f, time) * MathF.Exp(-time / 0.09f))
        .Add(Wave.Noise(0.4, 4).Band(500, 0.9f).Fade(0.05f), 0.6f).At(0.45f);

    public static float[] Whistle(params float[] lengths)
    {
        const float pause = 0.16f;
        var all = new Wave(lengths.Sum() + pause * lengths.Length + 0.1);
        double at = 0;
        foreach (float length in lengths)
        {
            // The pea inside makes the tone flutter.
            Wave blow = Wave.Tone(length, static time => 2930 + 45 * MathF.Sin(time * 230))
                .Add(Wave.Tone(length, static time => 3110 + 45 * MathF.Sin(time * 230 + 1)), 0.7f)
                .Add(Wave.Noise(length, 6).Band(3000, 2), 0.5f)
                .Shape(
                    time =>
                        Forms.Rise(0, 0.018f, time) * Forms.Rise(length, length - 0.05f,
                            time) * (0.72f + 0.28f * MathF.Sin(time * 230)));
            all.Add(blow, 1, at);
            at += length + pause;
        }
        return all.At(0.32f);
    }
}
