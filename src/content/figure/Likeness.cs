using Assets.Character;
using Platform;

namespace Content;

/// <summary>Makes a body part one person's own, in whatever way its template says.</summary>
internal sealed class Likeness(Action<SkinnedModel, PersonLook> resemble) : Component, ILikeness
{
    public void Resemble(PlayerGenerationData person, CharacterPreset preset) =>
        resemble(Get<SkinnedModel>()!, PersonLook.Of(person) with { Skin = preset.GetBodyColour() });
}
