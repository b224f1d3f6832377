namespace Content;

/// <summary>Ball, frame, net and whistle.</summary>
public static class BallSounds
{
    private const float Flutter = 230;

    /// <summary>
    /// Leather and air: the thump alone would be lost on small loudspeakers. Of many takes of the air this is the one that
    /// carries farthest over the crowd.
    /// </summary>
    public static float[] Kick() => Wave.Tone(0.22, static time => 95 + 170 * MathF.Exp(-time / 0.014f)).Fade(0.035f)
        .Add(Wave.Noise(0.1, 12).Band(350, 0.8f).Fade(0.025f), 7)
        .Add(Wave.Noise(0.05, 13).Band(900, 0.8f).Fade(0.01f), 2.5f).Soften(3500).InStadium(0.03f).At(0.65f);

    /// <summary>Heard at every touch, mostly together with a kick, to which it gives weight.</summary>
    public static float[] Touch() =>
        Wave.Tone(0.14, static time => 85 + 70 * MathF.Exp(-time / 0.015f)).Fade(0.025f).At(0.35f);

    public static float[] Post()
    {
        Wave ring = Wave.Noise(0.8, 2).Band(2600, 1).Fade(0.004f).Add(Wave.Tone(0.4, static _ => 118).Fade(0.05f), 1.6f);
        (float Hertz, float Loudness, float Fade)[] partials =
        [
            (287, 0.8f, 0.14f), (412, 1, 0.16f), (419, 0.6f, 0.16f),
            (1043, 0.6f, 0.13f), (1876, 0.4f, 0.09f), (2954, 0.2f, 0.05f),
        ];
        foreach ((float hertz, float loudness, float fade) in partials)
            ring.Add(Wave.Tone(0.8, _ => hertz).Fade(fade), loudness);
        return ring.InStadium().At(0.6f);
    }

    /// <summary>The cords give way one after the other.</summary>
    public static float[] Net()
    {
        const int swishes = 7;
        Wave net = Wave.Tone(0.7, static _ => 90).Fade(0.06f);
        for (int i = 0; i < swishes; i++)
        {
            Wave swish = Wave.Noise(0.3, 30 + i).Band(float.Lerp(900, 3000, i / (swishes - 1f)), 0.9f)
                .Shape(static time => Shaping.Rise(0, 0.02f, time) * MathF.Exp(-time / 0.05f));
            net.Add(swish, 1.2f * MathF.Exp(-i / 4f), i * 0.035);
        }
        return net.InStadium().At(0.45f);
    }

    public static float[] Whistle(params float[] lengths)
    {
        const float pause = 0.16f;
        var all = new Wave(lengths.Sum() + pause * lengths.Length + 0.1);
        double at = 0;
        foreach (float length in lengths)
        {
            // The breath sets in low, and the pea inside makes the tone flutter.
            Wave blow = Blow(length, 2930, 0).Add(Blow(length, 3110, 1), 0.7f).Add(Blow(length, 6040, 0), 0.13f)
                .Add(Wave.Noise(length, 6).Band(3000, 2), 0.5f)
                .Shape(time => Shaping.Rise(0, 0.018f, time) * Shaping.Rise(length, length - 0.05f, time)
                    * (0.72f + 0.28f * MathF.Sin(time * Flutter)));
            all.Add(blow, 1, at);
            at += length + pause;
        }
        return all.InStadium().At(0.32f);
    }

    private static Wave Blow(float seconds, float hertz, float late) => Wave.Tone(seconds, time =>
        (hertz + 45 * MathF.Sin(time * Flutter + late)) * (1 - 0.09f * Shaping.Rise(0.012f, 0, time)));
}
