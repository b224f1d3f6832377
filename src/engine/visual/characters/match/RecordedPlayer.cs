namespace VisualEngine;

/// <summary>What a recorded clip keeps of a footballer, to make his figure again.</summary>
public sealed record RecordedPlayer(
    string Forename, string Surname, int Number, bool IsKeeper, bool IsHome, int SkinColour, int HairStyle, int HairColour,
    int FacialHair)
{
    public PlayerData ToPlayerData() => new()
    {
        foreName = Forename, surName = Surname, number = Number, pos = IsKeeper ? 1 : 0,
        skinColour = SkinColour, hairStyle = HairStyle, hairColour = HairColour, facialHair = FacialHair,
    };
}
