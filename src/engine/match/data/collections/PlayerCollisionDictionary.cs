/*
 * Maps int keys to collision pairs, with all behaviour inherited from SerializableDictionary.
 */
namespace ME;

public sealed class PlayerCollisionDictionary : SerializableDictionary<int, cCollisionPair>;
