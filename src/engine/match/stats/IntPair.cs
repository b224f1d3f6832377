namespace ME;

public readonly record struct IntPair(int key, int value);
