namespace ME;

/// <summary>Remembers each player's last won tackle.</summary>
public class TackleHistoryStore
{
    public const float MaxRangeForTackleToBeSame = 10.0f;

    public Dictionary<cPlayer, LastTackle> PlayersLastSuccessfulTackle = [];

    public void AddPlayerTackle(cPlayer playerTackling, cPlayer playerBeingTackled, float time) =>
        PlayersLastSuccessfulTackle[playerTackling] = new LastTackle(playerBeingTackled, time);

    public bool ShouldForceSuccessfulTackle(cPlayer playerTryingToTackle, cPlayer playerBeingTackled, float time) =>
        PlayersLastSuccessfulTackle.TryGetValue(playerTryingToTackle, out LastTackle? last)
        && last.playerTackled == playerBeingTackled
        && MathF.Abs(last.timeOfTackle - time) < MaxRangeForTackleToBeSame;
}
