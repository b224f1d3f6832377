namespace Assets.Character;

/// <summary>Marks where the physio carries his bag.</summary>
public sealed class PhysioBag : Component;
