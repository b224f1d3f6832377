using Platform;

public class SteadySceneTests
{
    /// <summary>Garbage in every frame would sooner or later stop the picture for a moment.</summary>
    [Theory]
    [InlineData("pitch")]
    [InlineData("crowd")]
    public void Most_frames_allocate_nothing(string name)
    {
        Showing.Open(TestScenes.Find(name)!);
        for (int i = 0; i < 60; i++)
            GameLoop.Step(1f / 60);

        long[] allocated = new long[61];
        for (int i = 0; i < allocated.Length; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            GameLoop.Step(1f / 60);
            allocated[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        GameLoop.Reset();
        Array.Sort(allocated);
        Assert.Equal(0, allocated[allocated.Length / 2]);
    }
}
