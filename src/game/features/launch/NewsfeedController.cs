namespace Zavo;

/// <summary>The news that came with the account.</summary>
public sealed class NewsfeedController(List<NewsfeedData> newsfeed)
{
    public IReadOnlyList<NewsfeedData> Newsfeed { get; } = newsfeed;
}
