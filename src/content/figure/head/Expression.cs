using Assets.Character;
using Platform;

namespace Content;

public enum Mood { Calm, Cheering, Smiling, Downcast }

/// <summary>On a head: gives it the face of a mood, painted when first asked for.</summary>
public sealed class Expression(PersonLook look) : Component
{
    private readonly Picture?[] painted = new Picture?[Enum.GetValues<Mood>().Length];

    public Mood? Shown { get; private set; }

    /// <summary>He shouts, draws breath with a grin and shouts again; each of a group in his own time.</summary>
    public static Mood Joy(int man, float seconds) => (seconds + 1.3f * man) % 3.8f < 2.4f ? Mood.Cheering : Mood.Smiling;

    public void Show(Mood mood)
    {
        if (mood != Shown)
            Get<SkinnedModel>()!.Material!.Set(PlayerModelStaticData.KitTexId,
                painted[(int)mood] ??= Portrait.MakeFace(look, mood));
        Shown = mood;
    }
}
