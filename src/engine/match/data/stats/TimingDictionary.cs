namespace ME.Data;

public sealed class TimingDictionary : SerializableDictionary<float, int>;
