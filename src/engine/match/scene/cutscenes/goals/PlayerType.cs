namespace ME;

/// <summary>A role in a goal's celebration.</summary>
public enum PlayerType { Scorer, Assister, Goalie, Random, BackgroundPlayer, OutfieldPlayer_1, OutfieldPlayer_2 }
