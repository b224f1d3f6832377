namespace Content;

/// <summary>Short clicks, and the quiet music of the menus.</summary>
public static class InterfaceSounds
{
    private static readonly (int Root, bool IsMinor)[][][] partsOfTracks =
    [
        [[(0, false), (-3, true), (5, false), (-5, false)], [(5, false), (4, true), (2, true), (-5, false)]],
        [[(-3, true), (5, false), (0, false), (-5, false)], [(2, true), (-3, true), (5, false), (-5, false)]],
        [[(0, false), (4, true), (5, false), (5, false)], [(-3, true), (4, true), (5, false), (-5, false)]],
        [[(2, true), (-5, false), (0, false), (-3, true)], [(5, false), (-5, false), (4, true), (-3, true)]],
    ];

    /// <summary>Beats within a bar, and notes of its chord; from 4 on an octave higher.</summary>
    private static readonly (float Beat, int Step)[][] tunes =
        [[(0.5f, 2), (1, 4), (2.5f, 1)], [(0, 4), (1.5f, 2), (2, 3)], [(1, 1), (1.5f, 2), (3, 4)]];

    private static readonly Wave
        drum = Wave.Tone(0.3, static time => 55 + 60 * MathF.Exp(-time / 0.02f)).Fade(0.07f),
        brush = Wave.Noise(0.2, 61).Band(2200, 0.7f).Shape(static time => Shaping.Rise(0, 0.01f, time)).Fade(0.04f),
        shaker = Wave.Noise(0.08, 62).Band(6000, 1).Shape(static time => Shaping.Rise(0, 0.015f, time)).Fade(0.015f);

    public static float[] Click(float hertz) =>
        Wave.Tone(0.07, time => hertz * (1 + 0.5f * MathF.Exp(-time / 0.006f))).Fade(0.012f)
        .Add(Wave.Noise(0.02, 9).Band(3200, 1).Fade(0.002f), 0.25f).At(0.22f);

    public static float[] Open() =>
        Wave.Tone(0.3, static time => 420 + 260 * Shaping.Rise(0, 0.12f, time))
            .Shape(static time => Shaping.Rise(0, 0.02f, time)).Fade(0.07f).At(0.16f);

    /// <summary>Something light that passes.</summary>
    public static float[] Swish(float seconds, float hertz) => Wave.Noise(seconds, 34).Band(hertz, 0.8f)
        .Shape(time => Shaping.Rise(0, seconds * 0.4f, time) * Shaping.Rise(seconds, seconds * 0.4f, time)).At(0.16f);

    /// <summary>
    /// A quiet piece of sixteen bars: struck chords over a bass, soon with a soft drum, then with a tune of three notes that
    /// follows the chords. All tracks stay in C major, with the chimes, and end on its chord.
    /// </summary>
    public static float[] Music(int track)
    {
        const int bars = 16;
        const float silenceSeconds = 0.1f, ringSeconds = 3;
        // Half tones above C of the chords of both parts, a bar each.
        (int Root, bool IsMinor)[][] parts = [.. partsOfTracks[track % partsOfTracks.Length]];
        float beat = 60f / (84 + track * 5 % 13);
        var music = new Wave(silenceSeconds + bars * 4 * beat + ringSeconds);
        Dictionary<(float, float, int), Wave> struck = [];
        for (int bar = 0; bar < bars; bar++)
        {
            bool isLast = bar == bars - 1;
            (int root, bool isMinor) = isLast ? (0, false) : parts[bar / 4 == 2 ? 1 : 0][bar % 4];
            int[] chord = [root, root + (isMinor ? 3 : 4), root + 7, root + (isLast ? 12 : isMinor ? 10 : 14)];
            float start = silenceSeconds + bar * 4 * beat;
            foreach (float at in isLast ? (float[])[0] : [0, 2.5f])
            {
                foreach (int note in chord)
                    Strike(HertzOf(note), isLast ? 1.2f : 0.7f, 4, at == 0 ? 0.16f : 0.11f, start + at * beat);
                Strike(HertzOf(root) / 2, 0.6f, 3, 0.5f, start + at * beat);
            }
            if (isLast)
                break;
            if (bar >= 2)
                AddBeat(music, start, beat);
            if (bar >= 4)
            {
                foreach ((float at, int step) in tunes[(track + bar / 4) % tunes.Length])
                    Strike(HertzOf(chord[step % 4] + 12 * (1 + step / 4)), 0.4f, 2, 0.2f, start + at * beat);
            }
        }
        float end = (float)music.Samples.Length / Wave.Rate;
        return music.Soften(5000).Shape(time => Shaping.Rise(end - 0.02f, end - ringSeconds, time)).At(0.25f);

        void Strike(float hertz, float fadeSeconds, int overtones, float loudness, float at)
        {
            // Most notes come back many times.
            if (!struck.TryGetValue((hertz, fadeSeconds, overtones), out Wave? note))
            {
                struck[(hertz, fadeSeconds, overtones)] = note = Wave.Tone(fadeSeconds * 4, _ => hertz, overtones)
                    .Shape(static time => Shaping.Rise(0, 0.008f, time)).Fade(fadeSeconds);
            }
            music.Add(note, loudness, at);
        }
    }

    private static void AddBeat(Wave music, float start, float beat)
    {
        for (int half = 0; half < 8; half++)
        {
            float at = start + half * beat / 2;
            music.Add(shaker, half % 2 == 0 ? 0.05f : 0.09f, at);
            if (half is 0 or 5)
                music.Add(drum, 0.55f, at);
            if (half is 2 or 6)
                music.Add(brush, 0.3f, at);
        }
    }

    private static float HertzOf(int halfTonesAboveC) => 261.63f * MathF.Pow(2, halfTonesAboveC / 12f);
}
