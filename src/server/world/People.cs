namespace Server;

/// <summary>An entry of names.json.</summary>
public sealed record People(int[] Skins, int[] Hairs, string[] Forenames, string[] Surnames);
