using VisualEngine;
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

/// <summary>
/// What everybody wears in a fixture. The sides keep their colours, the referee is dressed by theirs, and then each keeper takes
/// what stands out most from all who were dressed before.
/// </summary>
public sealed class FixtureKits
{
    /// <summary>Colour differences: up to one two men look like team-mates, from the other on nobody mixes them up.</summary>
    private const float Alike = 40, Apart = 50;

    private const int BlackKit = 4, FirstBrightKit = 1;

    private readonly FixtureInformation.TeamData[] sides;
    private readonly Picture?[] outfield = new Picture?[2];

    public FixtureKits(FixtureInformation fixture)
    {
        sides = [fixture.Data.home, fixture.Data.away];
        List<Colour> worn = [.. sides.Select(KitLook.Of).SelectMany(static kit => kit.ShirtColours)];
        RefereeKit = KitData.GetRefereeKit(KitLook.Of(sides[0]).Shirt, KitLook.Of(sides[1]).Shirt);
        // It goes by the hue alone, by which black is like any red.
        if (Distance(Referee) <= Alike)
        {
            RefereeKit = Distance(KitData.RefereeKits[BlackKit]) >= Apart
                ? BlackKit
                : Array.IndexOf(KitData.RefereeKits, KitData.RefereeKits.Skip(FirstBrightKit).MaxBy(Distance));
        }
        worn.Add(Referee);
        Colour[] choice = [.. KitData.HomeKeepers, .. KitData.AwayKeepers];
        worn.Add(HomeKeeper = choice.MaxBy(Distance));
        AwayKeeper = choice.MaxBy(Distance);

        float Distance(Colour colour) => worn.Min(other => KitData.ColorDelta(colour, other));
    }

    public int RefereeKit { get; }
    public Colour Referee => KitData.RefereeKits[RefereeKit];
    public Colour HomeKeeper { get; }
    public Colour AwayKeeper { get; }

    /// <summary>Answers the hub's two kit slots, for the characters that are made from now on.</summary>
    public static void Register(FixtureInformation fixture)
    {
        var kits = new FixtureKits(fixture);
        MatchdayData.instance.GetTeamKitLogoHandler.Register(kits.DressPlayer);
        MatchdayData.instance.GetRefKitHandler.Register(kits.DressOfficial);
    }

    public void DressPlayer(DelegateStructs.PlayerMaterialAssignment player)
    {
        var material = (Material)player.Material;
        FixtureInformation.TeamData side = sides[(int)player.Team];
        if (side.logoFilename is { } badge && Resources.Has(badge))
            material.Set(UseBadgeFlagId, 1).Set(BadgeTexId, Resources.Load<Picture>(badge));
        if (player.ApplyKitTexture)
            material.Set(KitTexId, outfield[(int)player.Team] ??= Resources.Load<Makers.MakeKit>(Makers.Kit)!(KitLook.Of(side)));
        else
            SetFullKitColours(material, player.Team == TeamID.HOME ? HomeKeeper : AwayKeeper);
    }

    public void DressOfficial(DelegateStructs.RefMaterialAssignment official) =>
        ((Material)official.Material).Set(KitTexId, KitData.GetRefereeKitFromResources(RefereeKit));
}
