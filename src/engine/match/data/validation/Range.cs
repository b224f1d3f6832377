namespace ME.Data.ValidationAttributes;

public sealed class Range(int minimumLength) : StringLength(minimumLength);
