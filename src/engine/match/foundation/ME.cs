/*
 * Holds an empty static class with no state or behaviour.
 */
namespace ME;

internal static class AssemblyMark;
