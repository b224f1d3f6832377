namespace Zavo;

public enum OverviewMenuOptions { Possession, Pass, Tackle, Shot, Dribbles, Ball, Players }
