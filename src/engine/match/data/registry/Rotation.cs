/*
 * An empty class that serves only as a type.
 */
namespace ME;

public sealed class Rotation;
