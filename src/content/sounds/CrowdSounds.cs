namespace Content;

/// <summary>
/// Voices of a crowd: many people's throats, each with its own pitch and moment, through the mouth of one vowel, over the
/// wash of all those who are farther away.
/// </summary>
public static class CrowdSounds
{
    private const float Semitone = 1 / 12f;

    private static readonly (float Low, float High)
        a = (760, 1250), o = (620, 1080), u = (420, 900), e = (520, 1750),
        // Whoever shouts opens the mouth wider.
        shoutedA = (1000, 1600), shoutedE = (780, 2100);

    private static readonly (int Note, float Beats)[]
        chant = [(0, 1), (0, 1), (3, 0.5f), (5, 0.5f), (3, 1), (0, 1), (-2, 1), (0, 2)],
        answer = [(7, 1.5f), (5, 0.5f), (7, 1), (10, 1), (7, 1.5f), (5, 0.5f), (3, 2)],
        song = [(0, 2), (4, 1), (7, 1), (9, 2), (7, 2), (5, 1), (4, 1), (2, 2), (0, 4)];

    /// <summary>Long enough that nobody notices how it comes round.</summary>
    public static float[] Murmur()
    {
        const float seam = 1.5f, length = 128 + seam;
        Wave crowd = Wash(length, 420, 3, wander: 4).Add(Wash(length, 950, 4, wander: 3), 0.5f);
        float loudness = crowd.Loudness;
        Shout(crowd, 150, (140, 360), (0.25f, 0.95f), (0.3f, 4), seed: 5);
        // Each ear hears the loop half its length later than the other, and both should hear one song.
        Chant(11, chant, 165);
        Chant(43, answer, 147);
        Chant(75, chant, 165);
        Chant(107, answer, 147);
        return crowd.Loop(seam).At(0.243f);

        void Chant(float at, (int Note, float Beats)[] line, float keyNote)
        {
            const float beat = 0.46f;
            float lasts = line.Sum(static note => note.Beats) * beat;
            for (int round = 0; round < 3; round++)
                Sing(crowd, line, at + round * lasts, beat, keyNote, loudness * 3.2f, drums: true);
        }
    }

    public static float[] Roar()
    {
        const float seam = 1.2f, length = 20 + seam;
        Wave crowd = Wash(length, 800, 7, wander: 2).Add(Wash(length, 1800, 8, wander: 2));
        Shout(crowd, 500, (240, 480), (0.3f, 1), (0.15f, 0.7f), seed: 9);
        return crowd.Thin(1000, 0.7f).Loop(seam).At(0.54f);
    }

    public static float[] Goal(int seed)
    {
        const float length = 6.5f;
        Wave cheer = Throats(length, 46, 250, 300, shoutedA, seed).Add(Throats(length, 18, 360, 330, shoutedE, seed + 1), 0.6f);
        cheer.Add(Wash(length, 1100, seed + 2), 1.5f).Add(Wash(length, 2400, seed + 3), 2.4f);
        Shout(cheer, 110, (240, 520), (0.3f, 1.1f), (0.2f, 0.6f), seed + 4, early: 2);
        return cheer.Thin(1200, 0.85f).Shape(static time => Shaping.Rise(0, 0.35f, time)
            * (0.35f + 0.65f * MathF.Exp(-MathF.Max(time - 2, 0) / 1.6f)) * Shaping.Rise(length, length - 1.5f, time)).At(0.66f);
    }

    /// <summary>What a crowd says when the ball goes just wide.</summary>
    public static float[] Groan(float length, float loudness, int seed) =>
        Throats(length, 40, 300, 175, o, seed).Add(Wash(length, 1000, seed + 1), 0.9f)
        .Shape(time => Shaping.Rise(0, 0.18f, time) * Shaping.Rise(length, length * 0.35f, time)).At(loudness);

    public static float[] Boo(int seed) => Throats(3.2f, 44, 150, 128, u, seed).Add(Wash(3.2, 900, seed + 1), 0.6f)
        .Shape(static time => Shaping.Rise(0, 0.5f, time) * Shaping.Rise(3.2f, 2, time)).At(0.45f);

    public static float[] Jeer(int seed) => Throats(2.2f, 36, 270, 210, e, seed).Add(Wash(2.2, 1100, seed + 1), 0.7f)
        .Shape(static time => Shaping.Rise(0, 0.25f, time) * Shaping.Rise(2.2f, 1.1f, time)).At(0.45f);

    public static float[] Clapping()
    {
        const float length = 6;
        return Hands(length).Shape(static time => Shaping.Rise(0, 0.5f, time) * Shaping.Rise(length, length - 2, time)).At(0.35f);
    }

    /// <summary>The winners' song over the applause: one line of it, once for each ear, which comes round on the beat.</summary>
    public static float[] Celebration()
    {
        const float beat = 0.5f, lineSeconds = 16 * beat, length = 2 * lineSeconds, seam = 1;
        Wave crowd = Wash(length + seam, 800, 81).Add(Hands(length + seam), 0.5f);
        float loudness = crowd.Loudness * 1.2f;
        Sing(crowd, song, 0, beat, 165, loudness);
        Sing(crowd, song, lineSeconds, beat, 165, loudness);
        return crowd.Loop(seam).At(0.5f);
    }

    /// <summary>Many people at nearly one pitch, a third of them an octave higher.</summary>
    private static void Sing(
        Wave crowd, (int Note, float Beats)[] melody, float at, float beat, float keyNote, float loudness, bool drums = false)
    {
        // Untrained voices reach for a note from below, and let it sink again.
        const float reach = 0.05f;
        foreach ((int note, float beats) in melody)
        {
            float pitch = (1 - 0.64f * reach) * keyNote * MathF.Pow(2, note * Semitone), lasts = beats * beat + 0.15f;
            // No note is sung twice alike.
            int seed = 82 + note + (int)(at * 100);
            Wave voices = Throats(lasts, 16, pitch, pitch, beats > 1 ? o : a, seed, octaves: 0.09f, reach)
                .Add(Throats(lasts, 8, pitch * 2, pitch * 2, a, seed + 1, octaves: 0.09f, reach), 0.7f)
                .Shape(time => MathF.Sqrt(MathF.Max(Hill(time, lasts), 0)));
            crowd.Add(voices, loudness / voices.Loudness, at);
            at += beats * beat;
            if (drums && beats >= 1)
                crowd.Add(Wave.Tone(0.3, static _ => 78).Fade(0.06f), loudness * 3, at - beats * beat);
        }
    }

    /// <summary>Here and there one to three people who are heard above all others.</summary>
    /// <param name="loudness">As a share of what is there already.</param>
    /// <param name="early">Above 1 most of them come soon.</param>
    private static void Shout(
        Wave crowd, int count, (float From, float To) hertz, (float From, float To) seconds, (float From, float To) loudness,
        int seed, float early = 1)
    {
        var random = new Random(seed);
        (float around, float end) = (crowd.Loudness, (float)crowd.Samples.Length / Wave.Rate);
        var shouts = new Wave(end);
        for (int i = 0; i < count; i++)
        {
            float pitch = Within(hertz), lasts = Within(seconds);
            Wave shout = Throats(lasts, random.Next(1, 4), pitch, pitch * Within((0.75f, 1.15f)),
                random.Next(2) == 0 ? shoutedA : shoutedE, seed * 1000 + i, octaves: 0.3f, bend: Within((0.1f, 0.5f)))
                .Shape(time => Hill(time, lasts));
            shouts.Add(shout, around * Within(loudness) / shout.Loudness, (end - lasts) * MathF.Pow(random.NextSingle(), early));
        }
        crowd.Add(shouts.InStadium());

        float Within((float From, float To) range) => float.Lerp(range.From, range.To, random.NextSingle());
    }

    private static Wave Hands(double seconds)
    {
        var hands = new Wave(seconds);
        var random = new Random(61);
        Wave[] claps = [.. Enumerable.Range(0, 12).Select(i => Wave.Noise(0.05, 70 + i).Band(900 + i * 110, 1.6f).Fade(0.009f))];
        for (int person = 0; person < 70; person++)
        {
            double pace = 0.19 + random.NextDouble() * 0.11;
            for (double at = random.NextDouble() * pace; at < seconds; at += pace * (0.94 + random.NextDouble() * 0.12))
                hands.Add(claps[person % claps.Length], 0.3f + 0.7f * random.NextSingle(), at);
        }
        return hands;
    }

    /// <param name="wander">By how many decibels it grows and falls while people look up and talk on.</param>
    private static Wave Wash(double seconds, float hertz, int seed, float wander = 1)
    {
        const float stepSeconds = 2.5f;
        var random = new Random(seed);
        float[] levels = [.. Enumerable.Range(0, (int)(seconds / stepSeconds) + 2)
            .Select(_ => MathF.Pow(10, wander * (random.NextSingle() * 2 - 1) / 20))];
        return Wave.Noise(seconds, seed).Band(hertz, 0.7f).Shape(time =>
        {
            int step = (int)(time / stepSeconds);
            return float.Lerp(levels[step], levels[step + 1], Shaping.Rise(0, 1, time / stepSeconds - step));
        });
    }

    /// <param name="bend">By how much the pitch rises on the way and falls again, as a share of it.</param>
    private static Wave Throats(float length, int people, float fromPitch, float toPitch, (float Low, float High) vowel, int seed,
        float octaves = 1.1f, float bend = 0)
    {
        var random = new Random(seed);
        var all = new Wave(length);
        for (int i = 0; i < people; i++)
        {
            float own = MathF.Pow(2, (random.NextSingle() - 0.5f) * octaves);
            (float trill, float moment) = (4 + random.NextSingle() * 3, random.NextSingle() * 6);
            float late = random.NextSingle() * 0.12f * length;
            all.AddReed(
                time =>
                    own * (fromPitch + (toPitch - fromPitch) * time / length) * (1 + bend * Hill(time, length))
                    * (1 + 0.02f * MathF.Sin(time * trill + moment)),
                0.5f + random.NextSingle(), late);
        }
        return all.Copy().Band(vowel.Low, 2.2f).Add(all.Band(vowel.High, 3), 0.6f);
    }

    private static float Hill(float time, float length) => MathF.Sin(MathF.Min(time / length, 1) * MathF.PI);
}
