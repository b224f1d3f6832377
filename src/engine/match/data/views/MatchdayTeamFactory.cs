namespace ME.Data;

/// <summary>Makes the view of a team from the engine's record of it.</summary>
public static class MatchdayTeamFactory
{
    public static void Fill(MatchdayTeam view, FixtureInformation.TeamData team)
    {
        view.Populate(team.name, team.nameShort, team.nameShort, team.logoFilename);
        // A team may be set again before kick-off.
        view.RemoveAllPlayers();
        foreach (PlayerData? player in team.players)
            if (player != null)
                view.AddPlayer(ViewOf(player));
    }

    private static MatchdayPlayer ViewOf(PlayerData player)
    {
        var view = new MatchdayPlayer
        {
            Forename = player.foreName,
            Surname = player.surName,
            Shortname = player.shortName,
            PlayerID = player.id,
            Weight = (byte)player.weight,
            Foot = player.foot,
            Pos = player.pos,
            Rating = player.rating,
            Number = player.number,
            PreferredPos = player.preferredPosition,
            SkinColour = (byte)player.skinColour,
            HairStyle = (byte)player.hairStyle,
            FacialHair = (byte)player.facialHair,
            LongSleeves = player.longSleeves,
            Fitness = player.fitness.value,
        };
        view.Attributes.AddOutfieldAttributes(
            player.aerialAbility.value, player.pace.value, player.strength.value, player.aggression.value,
            player.composure.value, player.concentration.value, player.creativity.value, player.leadership.value,
            player.movement.value, player.positioning.value, player.workRate.value, player.distribution.value,
            player.handling.value, player.flair.value, player.marking.value, player.tackling.value,
            player.finishing.value, player.dribbling.value, player.longshots.value, player.crossing.value,
            player.control.value, player.longPassing.value, player.passing.value, player.corners.value,
            player.freekicks.value, player.penalties.value, player.stamina.value, player.volleying.value,
            player.workrate.value);
        view.Attributes.AddKeeperAttributes(
            player.commandOfArea.value, player.oneOnOnes.value, player.shotStopping.value, player.savingPenalties.value);
        return view;
    }
}
