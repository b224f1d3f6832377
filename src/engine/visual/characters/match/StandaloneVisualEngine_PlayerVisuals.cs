namespace VisualEngine;

/// <summary>A footballer of a recorded clip, as far as it takes to make a figure for him.</summary>
public sealed record StandaloneVisualEngine_PlayerVisuals(
    string Forename, string Surname, int PlayerNumber, bool IsKeeper, bool IsHome, int skinColour, int hairStyle, int hairColour,
    int facialHair)
{
    public PlayerData ToPlayerData() => new()
    {
        foreName = Forename, surName = Surname, number = PlayerNumber, pos = IsKeeper ? 1 : 0,
        skinColour = skinColour, hairStyle = hairStyle, hairColour = hairColour, facialHair = facialHair,
    };
}
