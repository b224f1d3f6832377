/*
 * Ordered from worst to best, since InternetHandler uses the numbers as places in its table.
 */
namespace Zavo;

public enum ConnectionType { NoConnection, BadConnection, ModerateConnection, DecentConnection, GoodConnection }
