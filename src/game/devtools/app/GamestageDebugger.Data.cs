/*
 * Supplies the invented data with which GamestageDebugger starts a flow or completes a step.
 * GetDummyDataForCurrentFlowStep picks it by the game state, the step number and whether a flow is
 * just starting; SimulateNewFlow turns the result into JSON, while CompleteStep hands the object
 * on in an event. Null means that there is nothing to supply.
 */
using static Zavo.GameStatePending;

namespace Zavo;

// What a flow would get from the server or from the step before.
public sealed partial class GamestageDebugger
{
    /// <summary>
    /// The same state and step can need different data: NewSeasonDraft at step 0 gives the season's
    /// end for a new flow but null when that step is completed, and at step 1 gives the cards in
    /// both cases.
    /// </summary>
    public object? GetDummyDataForCurrentFlowStep(bool isNewFlow)
    {
        if (Flow is not { playerGameStateData: var stage })
            return null;
        return (stage.gameState, stage.stepsInCurrentFlow) switch
        {
            (NewUser, 0) when !isNewFlow => AllCards(),
            (NewSeasonDraft, 0) when isNewFlow => SeasonEnd(),
            (NewSeasonDraft, 1) => AllCards(),
            (PostMatch, 0) when isNewFlow => MatchState(stage),
            (MatchEnded, _) => new MatchEndedData
            {
                MatchStatus = matchCompleted ? "COMPLETED" : MatchEndedData.Failed, isHome = true, Rewards = new ResultData(),
            },
            (MatchInProgress, _) => Ticket(),
            _ => null,
        };
    }

    /// <summary>
    /// Passes every player of the account off as new or updated, in a list of its own.
    /// </summary>
    private static RewardData AllCards() =>
        new() { UpdatedData = new PackUpdatedData { UpdatedOrNewPlayers = new(ZavoController.Zavoaccount.Players) } };

    private static SeasonEndData SeasonEnd()
    {
        // The shared season data is replaced by an empty record; the filled one below goes only to
        // the caller.
        CustomerDataController.Instance.seasonEndData = new SeasonEndData { SeasonalEndData = new EndSeasondata() };
        return new SeasonEndData
        {
            SeasonalEndData = new EndSeasondata
            {
                BattlePassLevel = 22,
                EndSeasonDivisionData = new EndOfSeasonDivision { HighestDivision = 6, CurrentDivision = 2 },
                EndSeasonStats = new EndOfSeasonStats { Wins = 22, Draws = 22, Losses = 22 },
                RewardedDraftPoints = 2222,
            },
        };
    }

    /// <summary>Of the last match, if there was one; that is handed on as it is.</summary>
    private static PostMatchReturnState? MatchState(PlayerGameStateData stage)
    {
        if (ZavoController.Instance.PostMatchController is { } match)
        {
            // Stored on the stage directly. The null returned next keeps SimulateNewFlow from
            // writing over it with serialised data.
            stage.data = PostMatchReturnState.SetupData(match);
            return null;
        }
        return new PostMatchReturnState
        {
            isHome = true, matchResult = ZavoConstants.MatchResult.Win, homeScore = 1, awayScore = 1,
            resultData = new ResultData(),
        };
    }

    /// <summary>Its addresses belong to nobody.</summary>
    private static MatchmakingTicketClass Ticket() => new()
    {
        TicketId = "a1b2c3d4",
        GameSessionConnectionInfo = new GameSessionConnectionInfoClass
        {
            DnsName = "match-host.brisvale.invalid",
            GameSessionArn = "session/fleet-00000000/gsess-00000000",
            IpAddress = "192.0.2.1",
            Port = 1600,
            MatchedPlayerSessions =
            [
                new()
                {
                    playerId = "placeholderUser0000000000001",
                    playerSessionId = "psess-00000000-0000-0000-0000-000000000000",
                },
            ],
        },
    };
}
