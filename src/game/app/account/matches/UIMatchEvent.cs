namespace Zavo;

/// <summary>A goal or a card in the lists of a match.</summary>
public sealed class UIMatchEvent(TeamID team, string player, int time, bool isGoal, bool isRedCard, bool isOwnGoal)
{
    public TeamID team = team;
    public string player = player;
    public int time = time;

    /// <summary>His place in the side: players may have the same name.</summary>
    public int number;

    public UIMatchEventType myType = isGoal ? UIMatchEventType.Goal
        : isOwnGoal ? UIMatchEventType.OwnGoal
        : isRedCard ? UIMatchEventType.RedCard
        : UIMatchEventType.YellowCard;
}

public enum UIMatchEventType { Goal, YellowCard, RedCard, OwnGoal }
