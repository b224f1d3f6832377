namespace Assets.Character;

/// <summary>
/// A component of a body part's resource that makes the part one person's own: his face, his haircut, his boots.
/// </summary>
public interface ILikeness
{
    /// <summary>Called once, when the part is bound and coloured.</summary>
    void Resemble(PlayerGenerationData person, CharacterPreset preset);
}
