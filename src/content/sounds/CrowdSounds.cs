namespace Content;

/// <summary>
/// Voices of a crowd: many people's throats, each with its own pitch and moment, through the mouth of one vowel, over the
/// wash of all those who are farther away.
/// </summary>
public static class CrowdSounds
{
    private static readonly (float Low, float High) a = (760, 1250), o = (440, 820), u = (320, 700), e = (520, 1750);

    public static float[] Murmur()
    {
        Wave crowd = Wash(14, 420, 3).Add(Wash(14, 950, 4), 0.5f);
        var random = new Random(5);
        // Here and there a single shout is heard.
        for (int i = 0; i < 26; i++)
        {
            float pitch = 130 + random.NextSingle() * 150, length = 0.25f + random.NextSingle() * 0.5f;
            Wave shout = Throats(length, 2, pitch, pitch * 0.85f, random.Next(2) == 0 ? a : e, i)
                .Shape(time => Hill(time, length));
            crowd.Add(shout, 0.10f + 0.12f * random.NextSingle(), random.NextSingle() * 13);
        }
        return crowd.Loop(1.5).At(0.30f);
    }

    public static float[] Roar() =>
        Wash(8, 650, 7).Add(Wash(8, 1300, 8), 0.8f).Add(Throats(8, 26, 210, 215, a, 9), 0.5f).Loop(1.2).At(0.42f);

    public static float[] Goal(int seed)
    {
        const float length = 6.5f;
        Wave cheer = Throats(length, 46, 190, 250, a, seed).Add(Throats(length, 18, 330, 300, e, seed + 1), 0.6f);
        return cheer.Add(Wash(length, 1000, seed + 2), 1.3f).Add(Wash(length, 2300, seed + 3), 0.6f)
            .Shape(
                time =>
                    Forms.Rise(0, 0.35f, time) * (0.35f + 0.65f * MathF.Exp(-MathF.Max(time - 2, 0) / 1.6f)) * Forms.Rise(length,
                        length - 1.5f, time)).At(0.75f);
    }

    /// <summary>What a crowd says when the ball goes just wide.</summary>
    public static float[] Groan(float length, float loudness) =>
        Throats(length, 40, 235, 135, o, 31).Add(Wash(length, 520, 32), 0.6f)
        .Shape(time => Forms.Rise(0, 0.18f, time) * Forms.Rise(length, length * 0.35f, time)).At(loudness);

    public static float[] Boo() => Throats(3.2f, 44, 150, 128, u, 41).Add(Wash(3.2, 380, 42), 0.4f)
        .Shape(time => Forms.Rise(0, 0.5f, time) * Forms.Rise(3.2f, 2, time)).At(0.45f);

    public static float[] Jeer() => Throats(2.2f, 36, 270, 210, e, 51).Add(Wash(2.2, 1100, 52), 0.7f)
        .Shape(time => Forms.Rise(0, 0.25f, time) * Forms.Rise(2.2f, 1.1f, time)).At(0.45f);

    public static float[] Clapping() => Hands(6).Loop(0.8).At(0.35f);

    /// <summary>The winners' song over the applause: one line of it, which comes round on the beat.</summary>
    public static float[] Celebration()
    {
        const float beat = 0.5f, length = 16 * beat, seam = 1;
        (int Note, int Beats)[] song = [(0, 2), (4, 1), (7, 1), (9, 2), (7, 2), (5, 1), (4, 1), (2, 2), (0, 4)];
        Wave crowd = Wash(length + seam, 800, 81).Add(Hands(length + seam), 0.5f);
        float at = 0;
        foreach ((int note, int beats) in song)
        {
            float pitch = 165 * MathF.Pow(2, note / 12f), lasts = beats * beat + 0.2f;
            crowd.Add(Throats(lasts, 22, pitch, pitch, beats > 1 ? o : a, 82 + note, octaves: 0.09f)
                .Shape(time => MathF.Sqrt(MathF.Max(Hill(time, lasts), 0))), 0.4f, at);
            at += beats * beat;
        }
        return crowd.Loop(seam).At(0.5f);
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

    private static Wave Wash(double seconds, float hertz, int seed)
    {
        var random = new Random(seed);
        float slow = random.NextSingle() * 6, quick = random.NextSingle() * 6;
        return Wave.Noise(seconds, seed).Band(hertz, 0.7f)
            .Shape(time => 1 + 0.16f * MathF.Sin(time * 0.9f + slow) + 0.1f * MathF.Sin(time * 2.3f + quick));
    }

    private static Wave Throats(float length, int people, float fromPitch, float toPitch, (float Low, float High) vowel, int seed,
        float octaves = 1.1f)
    {
        var random = new Random(seed);
        var all = new Wave(length);
        for (int i = 0; i < people; i++)
        {
            float own = MathF.Pow(2, (random.NextSingle() - 0.5f) * octaves), trill = 4
                + random.NextSingle() * 3, moment = random.NextSingle() * 6;
            float late = random.NextSingle() * 0.12f * length;
            all.AddReed(
                time =>
                    own * (fromPitch + (toPitch - fromPitch) * time / length) * (1 + 0.02f * MathF.Sin(time * trill + moment)),
                0.5f + random.NextSingle(), late);
        }
        return all.Copy().Band(vowel.Low, 2.2f).Add(all.Band(vowel.High, 3), 0.6f);
    }

    private static float Hill(float time, float length) => MathF.Sin(MathF.Min(time / length, 1) * MathF.PI);
}
