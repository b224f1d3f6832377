/*
 * Maps player numbers to players, as StreamedRecordReader.playerOf looks them up.
 */
namespace ME;

public sealed class PlayerDictionary : SerializableDictionary<int, cPlayer>;
