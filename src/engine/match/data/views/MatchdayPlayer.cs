namespace ME.Data;

public sealed class MatchdayPlayer
{
    public int PlayerID;
    public string? Forename;
    public string? Surname;
    public string? Shortname;
    public string? KitName;
    public byte Height;
    public byte Weight;
    public byte SkinColour;
    public byte HairStyle;
    public byte HairColour;
    public byte FacialHair;
    public bool LongSleeves;
    public int Number;
    public int Role;
    public int Pos;
    public int PreferredPos;
    public int Rating;
    public float Fitness;
    public float Morale;
    public string? Foot;
    public MatchdayPlayerAttributes Attributes = new();
    public int[]? Chemistry;
    public int CountryID;
    public string Nationality = "English";
    public string? Ethnicity;
    public bool IsInjured;
    public short timeStarted;
    public short timeFinished;
    public byte performance;
    public short GoalsScored;

    public string Fullname => Forename + " " + Surname;

    public int TimePlayed => timeFinished - timeStarted;
}
