namespace Content;

/// <summary>Foil that tears, cards in the air, and the chords that greet what came out.</summary>
public static class PackSounds
{
    public static float[] Tear() =>
        Wave.Noise(0.5, 31).Band(3400, 0.8f).Shape(static time => 0.6f + 0.4f * MathF.Sin(time * 420)).Fade(0.12f)
        .Add(Wave.Tone(0.5, static time => 50 + 90 * MathF.Exp(-time / 0.05f)).Fade(0.14f), 0.9f).At(0.4f);

    public static float[] Thud() =>
        Wave.Tone(0.5, static time => 58 + 130 * MathF.Exp(-time / 0.04f)).Fade(0.13f)
        .Add(Wave.Noise(0.2, 35).Band(700, 0.8f).Fade(0.03f), 1.5f)
        .Add(Wave.Tone(0.5, static _ => 410, 3).Fade(0.07f), 0.15f).At(0.4f);

    public static float[] Whoosh() => Wave.Noise(0.55, 32).Band(900, 0.7f)
        .Shape(static time => Shaping.Rise(0, 0.2f, time) * Shaping.Rise(0.55f, 0.2f, time)).At(0.2f);

    /// <summary>Bells one after the other, in half tones above a high C.</summary>
    public static float[] Chime(params int[] notes) => Bells(notes).At(0.25f);

    /// <summary>The same on small round metal, which falls on a heap.</summary>
    public static float[] Coins(params int[] notes)
    {
        Wave coins = Bells(notes, ring: 0.35f);
        for (int i = 0; i < 2 * notes.Length; i++)
            coins.Add(Wave.Noise(0.06, 50 + i).Band(5200 + i % 3 * 900, 6).Fade(0.012f), 1.5f, i * 0.045);
        return coins.At(0.25f);
    }

    /// <param name="ring">How long it rings, as a share of a bell's time.</param>
    private static Wave Bells(int[] notes, float ring = 1)
    {
        (float Pitch, float Loudness, float Fade)[] partials = [(1, 1, 0.5f), (2.76f, 0.4f, 0.25f), (5.4f, 0.2f, 0.1f)];
        var bells = new Wave(2.4);
        foreach ((int i, int note) in notes.Index())
        {
            float pitch = 523.25f * MathF.Pow(2, note / 12f);
            foreach ((float partial, float loudness, float fade) in partials)
            {
                // Higher than this a loudspeaker would only hiss.
                if (pitch * partial > 9000)
                    continue;
                Wave bell = Wave.Tone(1.9, _ => pitch * partial).Shape(static time => Shaping.Rise(0, 0.004f, time));
                bells.Add(bell.Fade(fade * ring), loudness, i * 0.07);
            }
        }
        return bells.Shape(static time => Shaping.Rise(2.4f, 2.2f, time));
    }
}
