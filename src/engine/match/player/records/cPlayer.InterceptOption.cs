namespace ME;

public partial class cPlayer
{
    /// <summary>Who may reach the ball, and how long before it he is there.</summary>
    public struct InterceptOption()
    {
        public bool intercepted;
        public bool assigned;
        public cPlayer? player;
        public float timeBeforeIntercept = 10000;

        public void Reset() => this = new InterceptOption();

        public void Copy(in InterceptOption other) => this = other;

        public void Set(cPlayer player, float time)
        {
            this.player = player;
            timeBeforeIntercept = time;
            assigned = true;
            if (time <= 0)
                intercepted = true;
        }
    }
}
