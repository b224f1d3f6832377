namespace Content;

/// <summary>Blasts, rushes and shimmers for the special abilities.</summary>
public static class AbilitySounds
{
    public static float[] Cannon() => Boom(0.9, 46).Add(Wave.Noise(0.9, 31).Soften(900).Fade(0.16f), 2.2f).At(0.45f);

    public static float[] Fire()
    {
        Wave roar = Wave.Noise(1.4, 32).Soften(520).Shape(static time => 1 + 0.35f * MathF.Sin(time * 47));
        for (int i = 0; i < 22; i++)
            roar.Add(Wave.Noise(0.02, 40 + i).Band(2400, 1).Fade(0.003f), 0.5f, i * i * 0.0713 % 1.2);
        return roar.Shape(Swell(0.06f, 1.4f)).At(0.225f);
    }

    /// <summary>Air that is cut, with a whistle that glides from one pitch to another.</summary>
    public static float[] Rush(float seconds, float fromHertz, float toHertz) =>
        Air(seconds, fromHertz, toHertz).At(0.275f);

    /// <summary>The same behind a kick or a clash.</summary>
    public static float[] Strike(float seconds, float fromHertz, float toHertz, float thudHertz) =>
        Air(seconds, fromHertz, toHertz).Add(Boom(0.4, thudHertz), 0.8f).At(0.35f);

    public static float[] Crunch() =>
        Boom(0.6, 58).Add(Wave.Noise(0.5, 34).Band(1100, 0.6f).Fade(0.09f), 1.6f)
            .Add(Wave.Noise(0.1, 35).Band(2600, 2).Fade(0.015f), 1.5f, 0.04).At(0.4f);

    /// <summary>Notes, in semitones above A, that climb and ring on.</summary>
    public static float[] Shimmer(params int[] notes)
    {
        var all = new Wave(1.2);
        for (int i = 0; i < notes.Length; i++)
        {
            float hertz = 440 * MathF.Pow(2, notes[i] / 12f);
            all.Add(Wave.Tone(0.9, _ => hertz, 3).Shape(Swell(0.01f, 0.9f)).Fade(0.25f), 1, 0.055 * i);
        }
        return all.Add(Air(0.6f, 400, 1600), 1.5f).At(0.225f);
    }

    private static Wave Air(float seconds, float fromHertz, float toHertz) =>
        Wave.Noise(seconds, 33).Band(fromHertz + toHertz, 0.9f)
            .Add(Wave.Tone(seconds, time => fromHertz * MathF.Pow(toHertz / fromHertz, time / seconds), 2), 0.16f)
            .Shape(Swell(0.15f * seconds, seconds));

    private static Wave Boom(double seconds, float hertz) =>
        Wave.Tone(seconds, time => hertz * (1 + 2.5f * MathF.Exp(-time / 0.03f)), 2).Fade((float)seconds / 5);

    private static Func<float, float> Swell(float loudestAt, float seconds) =>
        time => Shaping.Rise(0, loudestAt, time) * Shaping.Rise(seconds, loudestAt, time);
}
