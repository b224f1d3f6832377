namespace Engine.Tests.Scene;

/// <summary>A whole match of a scripted player against a clumsy opponent, and what was seen of it.</summary>
public sealed class ScriptedMatch
{
    public ScriptedMatch(int seed, int framesPerSecond, float minutes = 7)
    {
        using var log = new LoggedLines();
        Game = new HeadlessMatch(FixtureMaker.Make(seed), minutes);
        _ = new ClumsyOpponent();
        using var spectator = Seen = new Spectator(Game);
        Script = new ScriptedPlayer(Game, seed);
        // All those penalties would end the match early.
        MatchFeaturePlaceholder.UseGoalWinCount = false;
        try
        {
            Script.Play(framesPerSecond, Seen.Look);
        }
        finally
        {
            MatchFeaturePlaceholder.UseGoalWinCount = true;
        }
        Errors = [.. log.Errors];
        Verdicts = new Verdicts(Script, Seen);
    }

    public HeadlessMatch Game { get; }
    public ScriptedPlayer Script { get; }
    public Spectator Seen { get; }
    public Verdicts Verdicts { get; }
    public List<string> Errors { get; }
}
