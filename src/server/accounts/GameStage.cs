using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>How far the client has led the player; it saves and reads this, the server starts it.</summary>
public sealed class GameStage
{
    public const int Idle = 1, MajorSeasonEnded = 2, PostMatch = 3, MinorSeasonEnded = 11;

    public long State { get; set; }
    public long StateStep { get; set; }
    public JToken? Data { get; set; }
}
