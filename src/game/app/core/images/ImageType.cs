/*
 * Tells apart six kinds of picture by what they belong to.
 */
namespace Zavo;

public enum ImageType { Player, Club, Cup, League, ContiComp, Generic }
