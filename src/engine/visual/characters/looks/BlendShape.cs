namespace Assets.Character;

public record struct BlendShape(string Name, int Value);
