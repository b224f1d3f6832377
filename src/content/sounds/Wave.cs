using System.Numerics;
using System.Runtime.InteropServices;

namespace Content;

/// <summary>A piece of sound under work. Each step changes it and hands it on.</summary>
public sealed class Wave
{
    public const int Rate = 22_050;

    /// <summary>Loudness and pitch are worked out every so many samples, which nobody hears and takes half the time.</summary>
    private const int Steady = 16;

    public readonly float[] Samples;

    public Wave(double seconds) => Samples = new float[(int)(seconds * Rate)];

    public static Wave Noise(double seconds, int seed)
    {
        var random = new Random(seed);
        return new Wave(seconds).Fill(_ => random.NextSingle() * 2 - 1);
    }

    /// <summary>A tone whose pitch follows time; the strength of its overtones falls with their number.</summary>
    public static Wave Tone(double seconds, Func<float, float> pitch, int overtones = 1)
    {
        double angle = 0;
        return new Wave(seconds).Fill(time =>
        {
            angle += pitch(time) * Math.Tau / Rate;
            double value = 0;
            for (int n = 1; n <= overtones; n++)
                value += Math.Sin(angle * n) / n;
            return (float)value;
        });
    }

    public Wave Fill(Func<float, float> value)
    {
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] = value((float)i / Rate);
        return this;
    }

    public Wave Shape(Func<float, float> loudness)
    {
        float now = loudness(0);
        for (int start = 0; start < Samples.Length; start += Steady)
        {
            float next = loudness((float)(start + Steady) / Rate), step = (next - now) / Steady;
            foreach (ref float sample in Samples.AsSpan(start, Math.Min(Steady, Samples.Length - start)))
            {
                sample *= now;
                now += step;
            }
            now = next;
        }
        return this;
    }

    /// <summary>Dies away to a third in that time.</summary>
    public Wave Fade(float seconds) => Shape(time => MathF.Exp(-time / seconds));

    /// <summary>Lets a band through; a high sharpness rings.</summary>
    public Wave Band(float hertz, float sharpness)
    {
        float angle = MathF.Tau * hertz / Rate, alpha = MathF.Sin(angle) / (2 * sharpness), scale = 1 / (1 + alpha);
        float a1 = -2 * MathF.Cos(angle) * scale, a2 = (1 - alpha) * scale, b0 = alpha * scale;
        float x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        for (int i = 0; i < Samples.Length; i++)
        {
            float x = Samples[i], y = b0 * (x - x2) - a1 * y1 - a2 * y2;
            (x2, x1, y2, y1) = (x1, x, y1, y);
            Samples[i] = y;
        }
        return this;
    }

    public Wave Soften(float hertz)
    {
        float share = 1 - MathF.Exp(-MathF.Tau * hertz / Rate), value = 0;
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] = value += (Samples[i] - value) * share;
        return this;
    }

    /// <summary>Takes away a share of what lies below.</summary>
    public Wave Thin(float hertz, float share) => Add(Copy().Soften(hertz), -share);

    public Wave Add(Wave other, float loudness = 1, double atSeconds = 0)
    {
        int start = Math.Min((int)(atSeconds * Rate), Samples.Length);
        int length = Math.Min(other.Samples.Length, Samples.Length - start);
        // Several at a time: a stadium's echoes are a hundred million additions.
        Span<Vector<float>> sums = MemoryMarshal.Cast<float, Vector<float>>(Samples.AsSpan(start, length));
        ReadOnlySpan<Vector<float>> added = MemoryMarshal.Cast<float, Vector<float>>(other.Samples.AsSpan(0, length));
        for (int i = 0; i < sums.Length; i++)
            sums[i] += added[i] * loudness;
        for (int i = sums.Length * Vector<float>.Count; i < length; i++)
            Samples[start + i] += other.Samples[i] * loudness;
        return this;
    }

    /// <summary>
    /// From that moment to the end, a bright tone like a reed's or a throat's, all overtones at once. It needs no wave of its
    /// own, of which a crowd would leave hundreds behind.
    /// </summary>
    public Wave AddReed(Func<float, float> pitch, float loudness, double atSeconds)
    {
        float value = -loudness;
        int first = (int)(atSeconds * Rate);
        for (int start = first; start < Samples.Length; start += Steady)
        {
            float step = 2 * loudness * pitch((float)(start - first) / Rate) / Rate;
            foreach (ref float sample in Samples.AsSpan(start, Math.Min(Steady, Samples.Length - start)))
            {
                value += step;
                if (value > loudness)
                    value -= 2 * loudness;
                sample += value;
            }
        }
        return this;
    }

    /// <summary>The root of the mean square, by which sounds are set against each other.</summary>
    public float Loudness => MathF.Sqrt(Samples.Average(static sample => sample * sample));

    /// <summary>As it sounds between high stands, which throw it back many times, each time softer and duller.</summary>
    public Wave InStadium(float echo = 0.16f)
    {
        const float dullHertz = 3500, firstSeconds = 0.05f, lastSeconds = 1.15f, fadeSeconds = 0.35f;
        const int echoes = 40;
        var all = new Wave((double)Samples.Length / Rate + lastSeconds);
        Wave dull = Copy().Soften(dullHertz);
        var random = new Random(7);
        for (int i = 0; i < echoes; i++)
        {
            float late = float.Lerp(firstSeconds, lastSeconds, random.NextSingle());
            all.Add(dull, echo * MathF.Exp(-late / fadeSeconds), late);
        }
        return all.Add(this);
    }

    public Wave Copy()
    {
        var copy = new Wave((double)Samples.Length / Rate);
        Samples.AsSpan(0, copy.Samples.Length).CopyTo(copy.Samples);
        return copy;
    }

    /// <summary>Lays the end over the beginning, so that it runs on without a seam; shorter by that time.</summary>
    public Wave Loop(double seamSeconds)
    {
        int seam = (int)(seamSeconds * Rate), length = Samples.Length - seam;
        var loop = new Wave((double)length / Rate);
        for (int i = 0; i < loop.Samples.Length; i++)
        {
            float share = Math.Min((float)i / seam, 1);
            loop.Samples[i] = Samples[i] * MathF.Sqrt(share) + (i < seam ? Samples[length + i] * MathF.Sqrt(1 - share) : 0);
        }
        return loop;
    }

    public float[] At(float peak)
    {
        float highest = 0;
        foreach (float sample in Samples)
            highest = MathF.Max(highest, MathF.Abs(sample));
        return Shape(_ => peak / highest).Samples;
    }
}
