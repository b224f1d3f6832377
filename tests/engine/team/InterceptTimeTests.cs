namespace Engine.Tests.TeamPlay;

public class InterceptTimeTests
{
    [Theory]
    [InlineData(10, 20, 0, 0, 0, 0)] // nobody moves: aim at him
    [InlineData(10, 20, 0, -10, 0, 1)] // he comes as fast as the ball
    [InlineData(10, 20, 0, 5, 0, 4)] // he runs away slower
    [InlineData(10, 20, 0, 12, 0, 0)] // he runs away faster: never
    [InlineData(5, 0, 12, 3, 0, 3)] // across the line of the shot
    public void A_shot_meets_a_runner(float speed, float x, float y, float vx, float vy, float seconds) =>
        Assert.Equal(seconds, cTeam.FirstOrderInterceptTime(speed, new v3d(x, y, 0), new v3d(vx, vy, 0)), 3);
}
