namespace Content;

/// <summary>Foil that tears, cards in the air, and the chords that greet what came out.</summary>
public static class PackSounds
{
    public static float[] Tear() =>
        Wave.Noise(0.5, 31).Band(3400, 0.8f).Shape(static time => 0.6f + 0.4f * MathF.Sin(time * 420)).Fade(0.12f)
        .Add(Wave.Tone(0.5, static time => 50 + 90 * MathF.Exp(-time / 0.05f)).Fade(0.14f), 0.9f).At(0.4f);

    public static float[] Thud() =>
        Wave.Tone(0.5, static time => 58 + 130 * MathF.Exp(-time / 0.04f)).Fade(0.13f)
        .Add(Wave.Noise(0.08, 35).Band(900, 1).Fade(0.01f), 0.3f).At(0.4f);

    public static float[] Whoosh() => Wave.Noise(0.55, 32).Band(900, 0.7f)
        .Shape(static time => Forms.Rise(0, 0.2f, time) * Forms.Rise(0.55f, 0.2f, time)).At(0.2f);

    /// <summary>Bells one after the other, in half tones above a high C.</summary>
    public static float[] Chime(params int[] notes)
    {
        var chime = new Wave(1.8);
        foreach ((int i, int note) in notes.Index())
        {
            float pitch = 523.25f * MathF.Pow(2, note / 12f);
            chime.Add(Wave.Tone(1.4, _ => pitch, 3).Shape(static time => Forms.Rise(0, 0.005f, time)).Fade(0.28f), 1, i * 0.07);
        }
        return chime.At(0.25f);
    }
}
