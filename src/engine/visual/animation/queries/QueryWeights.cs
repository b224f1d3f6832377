/*
 * Carries the multipliers that QueryRunner puts on its scores. The plain fields serve RunQuery,
 * while Ball and Player serve the root motion query. A Ball group given to RunQuery also changes
 * how it judges height. In RunQuery a negative weight turns a score into a penalty.
 */
namespace VisualEngine;

/// <summary>How much each score counts in a query.</summary>
public sealed class QueryWeights(
    float inputBallDirection = 0, float inputBallSpeed = 0, float outputBallDirection = 0, float outputBallSpeed = 0,
    float heightDifference = 0, float unmatchedOptionalTags = 0, float playerVelocity = 0)
{
    public float InputBallDirection = inputBallDirection;
    public float InputBallSpeed = inputBallSpeed;
    public float OutputBallDirection = outputBallDirection;
    public float OutputBallSpeed = outputBallSpeed;
    public float HeightDifference = heightDifference;
    public float UnmatchedOptionalTags = unmatchedOptionalTags;
    public float PlayerVelocity = playerVelocity;

    /// <summary>A query with root motion needs both groups.</summary>
    public BallWeights? Ball;

    public PlayerWeights? Player;

    public sealed class BallWeights
    {
        /// <summary>
        /// Height alone starts at 1, so it counts unless it is switched off; the others must be
        /// switched on.
        /// </summary>
        public float Direction, Speed, Height = 1, DetailedHeight;
    }

    public sealed class PlayerWeights
    {
        public float Position, Rotation, Direction, Speed, StartDiff, ContactDiff;
    }

    /// <summary>What a perfect fit scores before its weight.</summary>
    public static class BaseValues
    {
        /// <summary>
        /// At equal weights, direction outweighs speed ten to one.
        /// </summary>
        public const float k_BallEntryDirection = 20, k_BallExitDirection = 20;
        public const float k_BallEntrySpeed = 2, k_BallExitSpeed = 2;
        public const float k_PlayerSpeed = 5;
    }
}
