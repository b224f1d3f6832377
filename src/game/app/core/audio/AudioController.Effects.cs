/*
 * Plays the short sounds, on the same source as the music. Callers either name an effect, which
 * ClipOf turns into a clip, or call a method for one kind of press, which varies the pitch. Both
 * ways end in Play, which reads the setting anew each time, so a switch counts from the next sound
 * on. The source is set in OnCreated, which must have run first.
 */
namespace Zavo;

public sealed partial class AudioController
{
    public enum SoundEffect
    {
        PACK_OPENING, PACK_OPENING_WHOOSH, PLAYER_UPGRADE_CARD, PLAYER_UPGRADE_STAT, PACK_SLOT_APPEAR, PACK_SLOT_FILL,
        PACK_RECEIEVE_CARD, PACK_RECEIEVE_COINS, PACK_RECEIEVE_CASH, PACK_SUMMARY, PLAYER_CARD_FLIP, PLAYER_CARD_UPGRADE_READY,
        METAL_HIT_0, FIREWORKS, SHIELD_FALLING, CROWD_CHEER,
    }

    private const float CheerVolume = 0.5f;

    /// <summary>Here 0 means on, unlike the music's switch.</summary>
    public static bool AreEffectsOn => Settings.GetInt("SFX") == 0;

    public void PlaySFX(SoundEffect effect)
    {
        // An effect without a clip is passed over in silence. The cheer alone plays at half
        // volume.
        if (ClipOf(effect) is { } clip)
            Play(clip, effect == SoundEffect.CROWD_CHEER ? CheerVolume : 1);
    }

    /// <summary>
    /// A new member of SoundEffect needs a line here, or it falls to null and is never heard.
    /// </summary>
    public static string? ClipOf(SoundEffect effect) => effect switch
    {
        SoundEffect.METAL_HIT_0 => "PostHit",
        SoundEffect.CROWD_CHEER => "Goal1",
        SoundEffect.PACK_OPENING => "Tear",
        SoundEffect.PACK_OPENING_WHOOSH => "Whoosh",
        SoundEffect.PACK_SUMMARY => "Chime",
        SoundEffect.FIREWORKS => "Fanfare",
        SoundEffect.PACK_RECEIEVE_CARD => "ReceiveCard",
        SoundEffect.PLAYER_CARD_FLIP => "CardFlip",
        SoundEffect.SHIELD_FALLING => "ShieldFalling",
        SoundEffect.PACK_SLOT_APPEAR => "SlotAppear",
        SoundEffect.PACK_SLOT_FILL => "SlotFill",
        SoundEffect.PACK_RECEIEVE_COINS => "ReceiveCoins",
        SoundEffect.PACK_RECEIEVE_CASH => "ReceiveCash",
        SoundEffect.PLAYER_UPGRADE_CARD => "UpgradeCard",
        SoundEffect.PLAYER_UPGRADE_STAT => "UpgradeStat",
        SoundEffect.PLAYER_CARD_UPGRADE_READY => "UpgradeReady",
        _ => null,
    };

    public void PlayButtonOnclick() => PlayVaried("Click");

    public void PlayDropDownCLick() => PlayVaried("DropDownClick");

    public void PlayTacticsPlayerDrop() => PlayVaried("Drop");

    public void PlayModalShow() => PlayVaried("Open");

    public void PlaySideBarSwipe() => PlayVaried("SideBarSwipe");

    /// <summary>What is heard at every press never sounds twice alike.</summary>
    private void PlayVaried(string clip) => Play(clip, pitch: Chance.Range(0.96f, 1.04f));

    private void Play(string clip, float volume = 1, float pitch = 1)
    {
        // The switch is checked first, so no clip is loaded while effects are off; a clip that
        // can't be found is skipped.
        if (AreEffectsOn && Resources.Load<SoundClip>(clip) is { } sound)
            audioSource.PlayOnce(sound, volume, pitch);
    }
}
