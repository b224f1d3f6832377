namespace Server;

public enum ObjectiveTask { Play, Win, Goals, CleanSheets, Packs, Train, Sell, Exchange, Level }
