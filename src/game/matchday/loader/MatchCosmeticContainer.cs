using Assets.Character;
using static Assets.Character.PlayerModelStaticData;
using Wearer = Assets.Character.CharacterData.Type;

namespace Zavo;

/// <summary>The badges and kits of one match, loaded before it so that every figure is dressed at once.</summary>
public sealed class MatchCosmeticContainer
{
    private readonly Dictionary<TeamID, Picture?> badgeTextures = [];
    private readonly Dictionary<Wearer, Picture?> kitTextures = [];
    private FixtureKits plainKits = null!;

    public async Task SetBadgeTexture(int key, TeamID teamID)
    {
        if (!badgeTextures.ContainsKey(teamID))
            badgeTextures[teamID] =
                await AddressablesController.Instance.GetAddressableSprite(AddressableData.AddressableSpriteType.Badge, key);
        if (AsyncImageController.Instance.Exists())
            AsyncImageController.Instance.SetBadge(teamID, badgeTextures[teamID]);
    }

    public async Task SetKitTexture(int key, Wearer type)
    {
        if (kitTextures.ContainsKey(type))
            return;
        AddressablesController pictures = AddressablesController.Instance;
        kitTextures[type] = await (type == Wearer.REFEREE ? pictures.LoadRefereeKitTexture(key) : pictures.LoadKitTexture(key));
    }

    public Picture? GetBadgeTexture(TeamID team) => badgeTextures[team];

    public Picture? GetKitTexture(Wearer type) => kitTextures[type];

    public void ClearTextures()
    {
        badgeTextures.Clear();
        kitTextures.Clear();
    }

    /// <summary>Answers the hub's two kit slots. Whoever has no texture here wears his side's plain colours.</summary>
    public void Register(FixtureInformation fixture)
    {
        plainKits = new FixtureKits(fixture);
        MatchdayData.instance.GetTeamKitLogoHandler.Register(DressPlayer);
        MatchdayData.instance.GetRefKitHandler.Register(DressOfficial);
    }

    /// <summary>What can't be loaded must not keep the match from starting.</summary>
    public async Task Load(MatchdayFixture fixture)
    {
        try
        {
            await SetBadgeTexture(fixture.awayTeam.badgeID, TeamID.AWAY);
            await SetBadgeTexture(fixture.homeTeam.badgeID, TeamID.HOME);
            await SetKitTexture(fixture.awayTeam.kit.KitID, Wearer.AWAY_PLAYER);
            await SetKitTexture(fixture.homeTeam.kit.KitID, Wearer.HOME_PLAYER);
            await SetKitTexture(plainKits.RefereeKit, Wearer.REFEREE);
        }
        catch (Exception failure)
        {
            Debug.LogError($"A badge or kit could not be loaded, so plain colours are worn: {failure.Message}");
        }
    }

    private void DressPlayer(DelegateStructs.PlayerMaterialAssignment player)
    {
        var material = (Material)player.Material;
        Wearer wearer = player.Team == TeamID.HOME ? Wearer.HOME_PLAYER : Wearer.AWAY_PLAYER;
        if (player.ApplyKitTexture && kitTextures.GetValueOrDefault(wearer) is { } kit)
            material.Set(KitTexId, kit);
        else
            plainKits.DressPlayer(player);
        if (badgeTextures.GetValueOrDefault(player.Team) is { } badge)
            material.Set(UseBadgeFlagId, 1).Set(BadgeTexId, badge);
    }

    private void DressOfficial(DelegateStructs.RefMaterialAssignment official)
    {
        if (MatchdayData.matchFixture == null)
            return;
        Material material = ((Material)official.Material).Set(UseKitTextFlagId, 0).Set(UseBadgeFlagId, 0);
        if (kitTextures.GetValueOrDefault(Wearer.REFEREE) is { } kit)
            material.Set(KitTexId, kit);
        else
            plainKits.DressOfficial(official);
    }
}
