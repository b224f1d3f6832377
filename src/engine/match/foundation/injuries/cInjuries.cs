namespace ME;

/// <summary>The injuries that a match can bring and what each asks of physio and medics.</summary>
public partial class cInjuries
{
    public delegate bool injuryFilterCallback(cInjuredPart part, object obj);

    /// <summary>Set by the engine right after it made this.</summary>
    public cSoccerEngine soccerEngine = null!;

    public readonly SerializableDictionary<string, int> causes = Numbered("ANY", "CHALLENGE", "RUN");
    public readonly SerializableDictionary<string, int> height = Numbered("NONE", "FOOT", "LOWLEG", "HIGHLEG", "BODY", "HEAD");
    public readonly SerializableDictionary<string, int> direction = Numbered("ANY", "FRONT", "BACK");
    public readonly SerializableDictionary<int, cInjuredPart> data = new();

    public cInjuries()
    {
        foreach (var part in Catalogue)
        {
            data.Add(part.key, new cInjuredPart(
                part.id, part.minDays, part.maxDays, part.severity, causes[part.cause], height[part.height],
                direction[part.direction]));
        }
    }

    private static SerializableDictionary<string, int> Numbered(params string[] names)
    {
        SerializableDictionary<string, int> numbers = new();
        for (int i = 0; i < names.Length; i++)
            numbers.Add(names[i], i);
        return numbers;
    }

    /// <summary>Days of absence.</summary>
    public int getDuration(cInjuredPart injData) => (int)soccerEngine.rand.minMax(injData.minDays, injData.maxDays);

    public bool needsPhysio(cInjuredPart part) => part.severity > 1;

    public bool needsMedics(cInjuredPart part) => part.severity > 3;

    public bool isMatchEnding(cInjuredPart part) => part.severity > 3;

    /// <summary>Whether the state puts an injury on record.</summary>
    public bool isInjuryRecordState(int engineState) =>
        engineState is engineStates.INJURY_NO_WITHDRAWAL or engineStates.INJURY_WITHDRAWAL or engineStates.INJURY_TEMP_WITHDRAWAL;

    public List<int> filter(injuryFilterCallback callback, object obj)
    {
        List<int> keys = [];
        foreach (KeyValuePair<int, cInjuredPart> entry in data)
        {
            if (callback(entry.Value, obj))
                keys.Add(entry.Key);
        }
        return keys;
    }

    public bool testInj(cInjuredPart inf, object obj) => inf.severity == (int)obj;

    public int getTestInjury(int severity) => soccerEngine.rand.list(filter(testInj, severity));

    public List<int> getInjuryIDsFromLength(int length) =>
        filter(static (part, days) => part.minDays <= (int)days && (int)days <= part.maxDays, length);

    /// <summary>Which part of a body a challenge at a height meets; the limits are shares of the player's height.</summary>
    public int heightToBodyArea(float challengeHeight, float playerHeight, Dictionary<string, float> humanDims)
    {
        if (challengeHeight < humanDims["ankle"] * playerHeight)
            return height["FOOT"];
        if (challengeHeight < humanDims["knee"] * playerHeight)
            return height["LOWLEG"];
        if (challengeHeight < humanDims["leg"] * playerHeight)
            return height["HIGHLEG"];
        if (challengeHeight < humanDims["headHeight"] * playerHeight)
            return height["BODY"];
        return challengeHeight < playerHeight ? height["HEAD"] : height["NONE"];
    }

    /// <summary>One injury: how long it keeps a player out, how grave it is, and how it comes about.</summary>
    public class cInjuredPart(string id, int minDays, int maxDays, int severity, int cause, int height, int direction)
    {
        public string id = id;
        public int minDays = minDays;
        public int maxDays = maxDays;
        public int severity = severity;
        public int cause = cause;
        public int height = height;
        public int direction = direction;
    }
}
