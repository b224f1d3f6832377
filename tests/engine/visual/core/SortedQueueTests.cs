using VisualEngine;

namespace Engine.Tests.Playback;

public class SortedQueueTests
{
    [Fact]
    public void It_agrees_with_a_stable_sort_however_the_ring_is_wrapped()
    {
        var chance = new Random(5);
        var queue = new SortedQueue<Ticket>(0);
        List<Ticket> model = [];
        for (int step = 0; step < 3000; step++)
        {
            var ticket = new Ticket(chance.Next(20), step);
            int few = Math.Min(chance.Next(3), model.Count);
            switch (chance.Next(8))
            {
                case 0:
                    queue.RemoveFirstElements(few);
                    model.RemoveRange(0, few);
                    break;
                case 1:
                    queue.RemoveLastElements(few);
                    model.RemoveRange(model.Count - few, few);
                    break;
                case 2 or 3 when model.Count > 0:
                    ticket = model[chance.Next(model.Count)];
                    Assert.Equal(model.Remove(ticket), queue.Remove(ticket));
                    break;
                default:
                    queue.Add(ticket);
                    model = [.. model.Append(ticket).OrderBy(held => held.Time)];
                    break;
            }
            Assert.Equal(model, queue.ToArray());
        }
    }

    [Theory]
    [InlineData(1, new int[0])]
    [InlineData(2, new[] { 1, 2, 2 })]
    [InlineData(9, new[] { 1, 2, 2, 3 })]
    public void Cutting_after_an_element_keeps_its_equals_unless_they_come_first(int cut, int[] kept)
    {
        SortedQueue<int> queue = [3, 2, 1, 2];
        queue.RemoveAfterElement(cut);
        Assert.Equal(kept, queue.ToArray());
    }

    private readonly record struct Ticket(int Time, int Number) : IComparable<Ticket>
    {
        public int CompareTo(Ticket other) => Time.CompareTo(other.Time);
    }
}
