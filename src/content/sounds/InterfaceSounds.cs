namespace Content;

/// <summary>Short clicks, and the quiet music of the menus.</summary>
public static class InterfaceSounds
{
    public static float[] Click(float hertz) =>
        Wave.Tone(0.07, time => hertz * (1 + 0.5f * MathF.Exp(-time / 0.006f))).Fade(0.012f)
        .Add(Wave.Noise(0.02, 9).Band(3200, 1).Fade(0.002f), 0.25f).At(0.22f);

    public static float[] Open() =>
        Wave.Tone(0.3, static time => 420 + 260 * Forms.Rise(0, 0.12f, time))
            .Shape(static time => Forms.Rise(0, 0.02f, time)).Fade(0.07f).At(0.16f);

    /// <summary>Something light that passes.</summary>
    public static float[] Swish(float seconds, float hertz) => Wave.Noise(seconds, 34).Band(hertz, 0.8f)
        .Shape(time => Forms.Rise(0, seconds * 0.4f, time) * Forms.Rise(seconds, seconds * 0.4f, time)).At(0.16f);

    /// <summary>Four soft chords with a few plucked notes over them, in a key and at a pace of its own for each track.</summary>
    public static float[] Music(int track)
    {
        int[][] chords = track % 2 == 0
            ? [[0, 4, 7, 11], [9, 12, 16, 19], [5, 9, 12, 16], [7, 11, 14, 17]]
            : [[0, 3, 7, 10], [8, 12, 15, 19], [3, 7, 10, 14], [10, 14, 17, 20]];
        float root = 110 * MathF.Pow(2, track * 3 % 7 / 12f), bar = 4.2f + track * 0.35f;
        const int rounds = 2;
        var music = new Wave(bar * 4 * rounds + 2);
        var random = new Random(100 + track);
        for (int i = 0; i < 4 * rounds; i++)
        {
            foreach (int note in chords[i % 4])
            {
                float pitch = root * MathF.Pow(2, note / 12f);
                Wave pad = Wave.Tone(bar + 1.8, time => pitch * (1 + 0.0015f * MathF.Sin(time * 4.5f + note)), 3)
                    .Shape(time => Forms.Rise(0, 1.4f, time) * Forms.Rise(bar + 1.8f, bar - 0.2f, time));
                music.Add(pad, 0.16f, i * bar);
            }
            for (int beat = 0; beat < 8; beat++)
            {
                if (random.NextSingle() > 0.62f)
                    continue;
                float pitch = root * 4 * MathF.Pow(2, chords[i % 4][random.Next(4)] / 12f);
                music.Add(Wave.Tone(1.2, _ => pitch, 2).Shape(static time => Forms.Rise(0, 0.006f, time)).Fade(0.28f),
                    0.11f + 0.05f * random.NextSingle(), i * bar + beat * bar / 8);
            }
        }
        return music.Soften(2600).Loop(2).At(0.25f);
    }
}
