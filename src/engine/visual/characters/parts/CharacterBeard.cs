namespace Assets.Character;

/// <summary>A beard is bound, shaped and coloured exactly as hair is.</summary>
public sealed class CharacterBeard : CharacterHair;
