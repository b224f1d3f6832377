using System.Numerics;
using Platform;
using Zavo;
using static Zavo.OnboardingPlayerModelController;

public sealed class EffectTests : MenusTest
{
    [Theory]
    [InlineData(10, 10)]
    [InlineData(11, 50)]
    [InlineData(100, 100)]
    [InlineData(101, 150)]
    [InlineData(-1, 150)]
    public void Gems_drift_for_two_seconds_and_then_all_end_in_their_counter(int earned, int count)
    {
        BeMainThread();
        ui.ChangeScreen(UIConstants.Screen.Landing);
        var gems = ParticlesController.Create(isCash: false);
        ui.ScreenContainer.AddChild(gems.Object);
        gems.InitialiseParticles(earned);
        Coin[] coins = [.. gems.Object.Children.OfType<Coin>()];
        Assert.Equal(count, coins.Length);

        Step(frames: 115, seconds: 1 / 60f);
        Vector2 counter =
            ui.TopBar.Find<Widget>("CurrencyBar/Credits")!.AreaOnCanvas.Centre - ui.ScreenContainer.AreaOnCanvas.Centre;
        Assert.All(coins, coin => Assert.True(coin.ActiveSelf && Vector2.Distance(coin.Offset, counter) > 50));
        Step(frames: 130, seconds: 1 / 60f);
        Assert.All(coins, coin => Assert.True(Vector2.Distance(coin.Offset, counter) < 10));
        Assert.False(gems.IsAlive);
    }

    [Theory]
    [InlineData(ScreenModeModelType.ClubCreation, "CutscenePlayerModular")]
    [InlineData(ScreenModeModelType.CaptainSelection, "CaptainSelectionPlayerModelLeft CaptainSelectionPlayerModelRight")]
    public void Each_first_page_has_its_own_figures(ScreenModeModelType mode, string shown)
    {
        BeMainThread();
        SceneObject holder = Scenes.Persistent.Add(new SceneObject("Models"));
        string[] names = ["CutscenePlayerModular", "CaptainSelectionPlayerModelLeft", "CaptainSelectionPlayerModelRight"];
        foreach (string name in names)
            holder.AddChild(new SceneObject(name));
        holder.Add<OnboardingPlayerModelController>();
        ZavoController.Instance.Events.Emit(new PlayerModelSceneLoaded(mode));
        Assert.Equal(
            shown, string.Join(' ', holder.Children.Where(static model => model.ActiveSelf).Select(static model => model.Name)));
    }

    [Fact]
    public void A_movement_from_a_template_starts_at_once_and_takes_its_object_away_at_its_end()
    {
        BeMainThread();
        var parent = Scenes.Persistent.Add(new SceneObject("Parent"));
        var wave = new Wave();
        Resources.Register("Wave", () =>
        {
            var made = new SceneObject("Wave");
            made.Add(new AnimationHolder(wave));
            return made;
        });
        AnimationController.Instance.InstantiateAnimation("Wave", parent);
        Step();
        Assert.True(wave.HasStarted);
        Assert.Single(parent.Children);

        wave.End();
        Step();
        Assert.Empty(parent.Children);
    }

    [Fact]
    public void A_card_is_heard_once_when_it_turns_over()
    {
        BeMainThread();
        Scenes.Persistent.Add(new SceneObject("Audio")).Add<AudioController>();
        int heard = 0;
        Resources.Register<SoundClip>("CardFlip", () =>
        {
            heard++;
            return null!;
        });
        var holder = new Widget { Content = [PlayerCardFace.Create(CardConstants.CardSize.Small)] };
        ui.ScreenContainer.AddChild(holder);
        holder.Add(new ObjectClipPlayer(new ObjectClip("Turn", 1).Flips(holder, 0.5f))).Play();
        Step(frames: 4, seconds: 0.1f);
        Assert.Equal(0, heard);
        Step(frames: 8, seconds: 0.1f);
        Assert.Equal(1, heard);
    }

    private sealed class Wave : AnimationBase
    {
        public bool HasStarted { get; private set; }

        public override void SetData() => HasStarted = true;

        public void End() => AnimationEnded();
    }
}
