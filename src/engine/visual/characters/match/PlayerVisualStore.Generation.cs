/*
 * Makes the figures of a match and hands them to the store. GenerateVisuals takes both squads from
 * the fixture, adds the officials, and then puts the card and flags into hands that exist by that
 * time. GenerateVisualsWithoutFixture pairs the players of a clip instead and registers them at
 * once. Both go through MakePlayer, which lets VisualMatchPlayer build the figure and then numbers
 * its marker.
 */
using Assets.Character;
using ME;

namespace VisualEngine;

public sealed partial class PlayerVisualStore
{
    /// <summary>Both squads and the five officials. The bridge registers them when the engine has made their persons.</summary>
    public static void GenerateVisuals()
    {
        FixtureInformation.FixtureData fixture = MatchdayData.instance.GetFixtureInfoData();
        PlayerVisualStore store = Instance;
        for (int i = 0; i < NUM_PLAYERS; i++)
        {
            // The squads are read from 1 to 16 while the store's arrays run from 0 to 15, so entry
            // 0 of a squad is left out.
            store.TempTeamHome[i] = MakeSquadPlayer(fixture.home.players[i + 1], TeamID.HOME, i);
            store.TempTeamAway[i] = MakeSquadPlayer(fixture.away.players[i + 1], TeamID.AWAY, i);
        }
        store.refVisual = MakeOfficial("Referee");
        store.linesman1Visual = MakeOfficial("Linesman1");
        store.linesman2Visual = MakeOfficial("Linesman2");
        store.medicVisual = MakeOfficial("Medic");
        store.physioVisual = MakeOfficial("Physio");

        PutInHand("RefCard", store.refVisual, new Vector3(-0.136f, -0.045f, 0.02f));
        // MakeOfficial already ran this for the referee, but before the card hung on his hand.
        RefereeCard.InitializeRefereeCard(store.refVisual.playerObject);
        store.linesman1Cloth = GiveFlag(store.linesman1Visual);
        store.linesman2Cloth = GiveFlag(store.linesman2Visual);
    }

    /// <summary>For a recorded clip, which has no engine: both sides with equally many players, at most 16.</summary>
    public static void GenerateVisualsWithoutFixture(
        Dictionary<EntityId, StandaloneVisualEngine_PlayerVisuals> homePlayerDataDict,
        Dictionary<EntityId, StandaloneVisualEngine_PlayerVisuals> awayPlayerDataDict)
    {
        // Zip pairs the players in the order the dictionaries give them and stops at the shorter
        // side. A 17th pair would run past the end of the arrays.
        foreach ((int index, var (home, away)) in homePlayerDataDict.Zip(awayPlayerDataDict).Index())
        {
            Instance.TempTeamHome[index] = MakePlayerOfClip(home.Key, home.Value, TeamID.HOME, index);
            Instance.TempTeamAway[index] = MakePlayerOfClip(away.Key, away.Value, TeamID.AWAY, index);
        }
    }

    private static PlayerVisuals MakePlayer(PlayerData data, TeamID team, int number)
    {
        var player = new VisualMatchPlayer(data, team);
        player.GenerateVisuals();
        // The marker exists only after GenerateVisuals, so the number is set last.
        player.PlayerVisual.playerCircle!.SetPlayer(number, (int)team);
        return player.PlayerVisual;
    }

    private static PlayerVisuals MakeSquadPlayer(PlayerData data, TeamID team, int index)
    {
        // Index 0 gets number 1 on the marker, while the object's name keeps the index, as in
        // HomePlayer0.
        PlayerVisuals visuals = MakePlayer(data, team, index + 1);
        visuals.playerObject.Name = $"{(team == TeamID.HOME ? "Home" : "Away")}Player{index} - {data.surName.ToUpperInvariant()}";
        return visuals;
    }

    private static PlayerVisuals MakePlayerOfClip(
        EntityId id, StandaloneVisualEngine_PlayerVisuals recorded, TeamID team, int index)
    {
        PlayerVisuals visuals = MakePlayer(recorded.ToPlayerData(), team, index);
        // Node and figure are registered under the same recorded id, so that the animation and the
        // store mean the same person.
        VisualEngineManager.instance!.AnimationPlayer.AddNode(id, visuals.animationPlayerNode);
        SetPlayerVisuals(new Person(id), visuals);
        return visuals;
    }

    private static PlayerVisuals MakeOfficial(string name)
    {
        // The linesmen and the medical staff are built as VisualMatchReferee too; the object's
        // name tells them apart.
        var official = new VisualMatchReferee();
        official.GenerateVisuals();
        official.PlayerVisual.playerObject.Name = $"{name} - PlayerObject";
        return official.PlayerVisual;
    }

    private static Cloth? GiveFlag(PlayerVisuals linesman)
    {
        SceneObject? flag = PutInHand("LinesmanFlag", linesman, new Vector3(-0.091f, -0.061f, 0.0167f));
        flag?.LocalEulerDegrees = new Vector3(63, 240, 252);
        // The cloth sits on the flag's first child. The result is null when the template gave no
        // flag.
        return flag?.Children[0].Get<Cloth>();
    }

    private static SceneObject? PutInHand(string template, PlayerVisuals holder, Vector3 place)
    {
        SceneObject? thing = Resources.Instantiate(template, holder.playerBones.RightHand);
        // Set once the thing hangs on the hand, so that scale and place count from the bone.
        thing?.LocalScale = Vector3.One;
        thing?.LocalPosition = place;
        return thing;
    }
}
