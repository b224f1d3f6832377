/*
 * Two-way switch whose default value, zero, is Allow.
 */
namespace Zavo;

public enum AbilitiesState { Allow = 0, Prevent = 1 }
