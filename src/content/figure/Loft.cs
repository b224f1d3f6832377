/*
 * Passes Rise on to Forms, so both give the same blend.
 */
namespace Content;

public static class Loft
{
    public static float Rise(float from, float to, float value) => Forms.Rise(from, to, value);
}
