using Platform;

namespace Content;

/// <summary>The sounds of the game by their resource names. Each is made once, when it is first wanted.</summary>
public static class Sounds
{
    public static void Register()
    {
        Add("kickBall", BallSounds.Kick);
        Add("PostHit", BallSounds.Post);
        Add("NetHit", BallSounds.Net);
        Add("Whistle", static () => BallSounds.Whistle(0.45f));
        Add("FinalWhistle", static () => BallSounds.Whistle(0.3f, 0.3f, 0.95f));

        Add("Crowd", CrowdSounds.Murmur);
        Add("Roar", CrowdSounds.Roar);
        Add("Goal1", static () => CrowdSounds.Goal(11), static () => CrowdSounds.Goal(16));
        Add("Goal2", static () => CrowdSounds.Goal(21), static () => CrowdSounds.Goal(26));
        Add("Miss", static () => CrowdSounds.Groan(2.4f, 0.6f, 31), static () => CrowdSounds.Groan(2.4f, 0.6f, 33));
        Add("FarMiss", static () => CrowdSounds.Groan(1.5f, 0.4f, 31), static () => CrowdSounds.Groan(1.5f, 0.4f, 33));
        Add("ShortCrowdGroan", static () => CrowdSounds.Groan(1.1f, 0.45f, 31), static () => CrowdSounds.Groan(1.1f, 0.45f, 33));
        Add("Boo", static () => CrowdSounds.Boo(41), static () => CrowdSounds.Boo(43));
        Add("Jeer", static () => CrowdSounds.Jeer(51), static () => CrowdSounds.Jeer(53));
        Add("Clapping", CrowdSounds.Clapping);
        Add("CrowdCelebrate", CrowdSounds.Celebration);
        Add("Touch", BallSounds.Touch);
        Resources.Register("MatchAudio", MakeMatchAudio);

        Add("cannon_shot", AbilitySounds.Cannon);
        Add("fire_burning", AbilitySounds.Fire);
        Add("super_speed", static () => AbilitySounds.Rush(1.1f, 220, 1500));
        Add("throwing_sound", static () => AbilitySounds.Rush(0.7f, 700, 300));
        Add("curled_shot", static () => AbilitySounds.Strike(0.9f, 1300, 450, 70));
        Add("Drill", static () => AbilitySounds.Strike(0.45f, 1800, 900, 90));
        Add("whip_sound", static () => AbilitySounds.Strike(0.4f, 500, 2400, 110));
        Add("acrobatpass", static () => AbilitySounds.Strike(0.6f, 400, 1200, 85));
        Add("acrobatshot", static () => AbilitySounds.Strike(0.8f, 350, 1700, 52));
        Add("super_tackle", static () => AbilitySounds.Strike(0.45f, 420, 140, 48));
        Add("CrunchingTackle", AbilitySounds.Crunch);
        Add("super_power_power_up", static () => AbilitySounds.Shimmer(-5, 0, 4, 7, 12));
        Add("HollywoodBall", static () => AbilitySounds.Shimmer(7, 12, 16, 19, 24));
        Add("SuperKeeper", static () => AbilitySounds.Shimmer(-12, -5, 0));

        Add("Click", static () => InterfaceSounds.Click(1150));
        Add("Drop", static () => InterfaceSounds.Click(620));
        Add("Open", InterfaceSounds.Open);
        Add("Tear", PackSounds.Tear);
        Add("Whoosh", PackSounds.Whoosh);
        Add("Chime", static () => PackSounds.Chime(0, 7, 12));
        Add("Fanfare", static () => PackSounds.Chime(-5, 0, 4, 7, 12, 16));
        Add("ResultWon", static () => PackSounds.Chime(0, 4, 7, 12, 7, 12, 16, 19, 24));
        Add("ResultDrawn", static () => PackSounds.Chime(0, 5, 0));
        Add("ResultLost", static () => PackSounds.Chime(-5, -9, -12, -17));
        Add("SlotAppear", static () => PackSounds.Chime(7));
        Add("SlotFill", static () => PackSounds.Chime(7, 12));
        Add("ReceiveCoins", static () => PackSounds.Coins(19, 24, 28));
        Add("ReceiveCash", static () => PackSounds.Coins(24, 19, 24, 28));
        Add("UpgradeCard", static () => PackSounds.Chime(0, 4, 7, 12, 16, 19));
        Add("UpgradeStat", static () => PackSounds.Chime(16));
        Add("UpgradeReady", static () => PackSounds.Chime(12, 19));
        Add("ReceiveCard", static () => PackSounds.Chime(4));
        Add("CardFlip", static () => InterfaceSounds.Swish(0.16f, 2600));
        Add("ShieldFalling", PackSounds.Thud);
        Add("SideBarSwipe", static () => InterfaceSounds.Swish(0.26f, 1500));
        Add("DropDownClick", static () => InterfaceSounds.Click(880));
        foreach (int track in (int[])[0, 1, 2, 3, 4, 5, 6, 8, 9])
            Add($"Sounds/Menu{track}", () => InterfaceSounds.Music(track));
    }

    private static SceneObject MakeMatchAudio()
    {
        string[] names =
        [
            "Whistle", "Touch", "Crowd", "Miss", "FarMiss", "Roar", "Jeer", "Boo", "Clapping", "FinalWhistle", "CrowdCelebrate",
            "Clapping",
        ];
        // Made while the match loads, or the first of each would come late.
        foreach (string name in names.Concat(VisualEngine.AudioManager.AudioClipNames.Values))
            Resources.Load<SoundClip>(name)!.Prepare();
        return new SceneObject()
            .Add(new ME.MatchAudio([.. names.Select(static name => Resources.Load<SoundClip>(name)!)])).Object;
    }

    private static void Add(string name, params Func<float[]>[] takes)
    {
        var clip = new SoundClip(name, Wave.Rate, takes);
        Resources.Register(name, () => clip);
    }
}
