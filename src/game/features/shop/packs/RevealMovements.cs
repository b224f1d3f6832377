using static Zavo.AudioController;

namespace Zavo;

/// <summary>The words of which the clips are made that show something new. Moments are seconds into the clip.</summary>
public static class RevealMovements
{
    public const float FlipSeconds = 0.4f;

    /// <summary>Unseen until then; comes a little too large and settles.</summary>
    public static ObjectClip Pops(
        this ObjectClip clip, Widget widget, float at, SoundEffect sound = SoundEffect.PACK_SLOT_FILL) => clip
        .Keys(opacity => widget.Opacity = opacity, (at, 0), (at + 0.12f, 1))
        .Keys(scale => widget.Scale = scale, (at, 0.7f), (at + 0.16f, 1.08f), (at + 0.3f, 1))
        .Sounds(at, sound);

    /// <summary>Whichever card is in the holder shows its back until then, and turns over.</summary>
    public static ObjectClip Flips(this ObjectClip clip, Widget holder, float at) => clip
        .Keys(degrees => CardIn(holder)?.FlipDegrees = degrees, (at, 180), (at + FlipSeconds, 0))
        .Call(at, () => CardIn(holder)?.Get<PlayerCardBase>()?.PlayCardFlipSFX())
        .Call(at + FlipSeconds, () => CardIn(holder)?.Shine.Sweep());

    /// <summary>Ever harder, and still again at the end.</summary>
    public static ObjectClip Trembles(this ObjectClip clip, Widget widget, float from, float to) => clip.Change(
        0, clip.Length,
        time => widget.TurnDegrees = time > from && time < to ? 3 * (time - from) / (to - from) * MathF.Sin(time * 50) : 0,
        Ease.Line);

    /// <summary>Light breaks out then and turns slowly until the clip ends.</summary>
    public static ObjectClip Shines(this ObjectClip clip, Sunburst rays, float at) => clip
        .Keys(reach => rays.Reach = reach, (at, 0), (at + 0.3f, 1))
        .Change(0, clip.Length * 8, degrees => rays.SpinDegrees = degrees, Ease.Line);

    public static ObjectClip Sounds(this ObjectClip clip, float at, SoundEffect effect) =>
        clip.Call(at, () => AudioController.Instance.PlaySFX(effect));

    public static PlayerCardFace? CardIn(Widget holder) =>
        holder.Children.Count > 0 ? holder.Children[^1] as PlayerCardFace : null;
}
