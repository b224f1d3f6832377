namespace ME.Data.ValidationAttributes;

/// <summary>What every kind of rule comes from.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property, AllowMultiple = true)]
public abstract class SingleAttribute : Attribute;
