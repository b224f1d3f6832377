/*
 * Carries no data; sent when an answer arrives while the connection counts as missing.
 */
namespace Zavo;

public sealed class InternetConnectionFound : EventBase;
