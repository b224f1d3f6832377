/*
 * Chooses a player's default role from his positions, and gives the translated name of a role.
 * Positions are a bit mask that may hold several at once, so the order of the tests decides:
 * keeper first, then defence, defensive midfield, attacking midfield, midfield and last the
 * forwards. The first group that matches settles the role. The naming half also knows roles that
 * are never given by default, such as the modern keeper or the finisher.
 */
using static ME.Data.PlayerPosition;

namespace ME.Data;

public static partial class MatchdayHelpers
{
    /// <summary>The role that a player with these positions takes by default.</summary>
    public static byte GetPlayerDescriptionFromPosition(int position)
    {
        // One shared bit is enough: Has(DL | DR) is true for a player with only DL.
        bool Has(PlayerPosition any) => (position & (int)any) != 0;

        // Tested first, so a keeper who also has outfield positions remains a keeper.
        if (Has(GK))
            return MatchdayConstants.CONST_POSITION_DESC_KEEPER;
        if (Has(Def))
        {
            // A centre back with any of the listed side positions is a general defender; without
            // them he is a stopper.
            if (Has(DC))
                return Has(DL | DR | DML | DMR)
                    ? MatchdayConstants.CONST_POSITION_DESC_GENERAL_DEF
                    : MatchdayConstants.CONST_POSITION_DESC_STOPPER;
            if (Has(DR | DMR))
                return MatchdayConstants.CONST_POSITION_DESC_GENERAL_DEF;
            return Has(DML) ? MatchdayConstants.CONST_POSITION_DESC_WINGBACK : MatchdayConstants.CONST_POSITION_DESC_FULLBACK;
        }
        // Reached only without a Def position. The centre makes a ball winner, the remaining DM
        // positions a wingback.
        if (Has(DM))
            return Has(DMC)
                ? MatchdayConstants.CONST_POSITION_DESC_BALL_WINNING_MID
                : MatchdayConstants.CONST_POSITION_DESC_WINGBACK;
        if (Has(AM))
        {
            // Without the central position he is an attacker on the side.
            if (!Has(AMC))
                return MatchdayConstants.CONST_POSITION_DESC_WINGER;
            // The centre combined with any forward position gives a deep forward: AMC with FC ends
            // here and never reaches the forward tests below.
            return Has(Fwd)
                ? MatchdayConstants.CONST_POSITION_DESC_DEEP_FWD
                : MatchdayConstants.CONST_POSITION_DESC_ADV_PLAYMAKER;
        }
        // MC decides between general and wide, even if side positions are set as well.
        if (Has(Mid))
            return Has(MC) ? MatchdayConstants.CONST_POSITION_DESC_GENERAL_MID : MatchdayConstants.CONST_POSITION_DESC_WIDE_MID;
        // From here on, none of the earlier groups matched, so only forward positions are left to
        // tell apart.
        if (Has(FL))
            return Has(FC) ? MatchdayConstants.CONST_POSITION_DESC_GENERAL_FWD : MatchdayConstants.CONST_POSITION_DESC_WIDE_FWD;
        if (Has(FR))
            return MatchdayConstants.CONST_POSITION_DESC_WIDE_FWD;
        // FC without FL or FR is a target man. A mask that matches no test, such as 0, gives 0.
        return Has(FC) ? MatchdayConstants.CONST_POSITION_DESC_TARGET_MAN : (byte)0;
    }

    /// <summary>
    /// Works in two steps: the role number selects a translation key, and the game's translation
    /// function turns that into text. A new role needs its own case here, or it shows as empty.
    /// </summary>
    public static string GetPlayerDescriptionString(int desc)
    {
        string? key = desc switch
        {
            MatchdayConstants.CONST_POSITION_DESC_KEEPER => "playerdesc-keeper",
            MatchdayConstants.CONST_POSITION_DESC_MODERN_KEEPER => "playerdesc-modernkeeper",
            MatchdayConstants.CONST_POSITION_DESC_STOPPER => "playerdesc-stopper",
            MatchdayConstants.CONST_POSITION_DESC_GENERAL_DEF => "playerdesc-generalDef",
            MatchdayConstants.CONST_POSITION_DESC_BALL_PLAYING_DEF => "playerdesc-ballPlayingDef",
            MatchdayConstants.CONST_POSITION_DESC_FULLBACK => "playerdesc-fullback",
            MatchdayConstants.CONST_POSITION_DESC_WINGBACK => "playerdesc-wingback",
            MatchdayConstants.CONST_POSITION_DESC_BALL_WINNING_MID => "playerdesc-ballWinningMid",
            MatchdayConstants.CONST_POSITION_DESC_DEEP_PLAYMAKER => "playerdesc-deepLyingPlaymaker",
            MatchdayConstants.CONST_POSITION_DESC_BOX_TO_BOX_MID => "playerdesc-boxToBoxMid",
            MatchdayConstants.CONST_POSITION_DESC_GENERAL_MID => "playerdesc-generalMid",
            MatchdayConstants.CONST_POSITION_DESC_PLAY_MAKER => "playerdesc-playmaker",
            MatchdayConstants.CONST_POSITION_DESC_WIDE_MID => "playerdesc-wideMid",
            MatchdayConstants.CONST_POSITION_DESC_WINGER => "playerdesc-winger",
            MatchdayConstants.CONST_POSITION_DESC_ADV_PLAYMAKER => "playerdesc-advancedPlaymaker",
            MatchdayConstants.CONST_POSITION_DESC_SUPPORT_STRIKER => "playerdesc-supportStriker",
            MatchdayConstants.CONST_POSITION_DESC_TARGET_MAN => "playerdesc-targetMan",
            MatchdayConstants.CONST_POSITION_DESC_FINISHER => "playerdesc-finisher",
            MatchdayConstants.CONST_POSITION_DESC_WIDE_FWD => "playerdesc-wideFwd",
            MatchdayConstants.CONST_POSITION_DESC_DEEP_FWD => "playerdesc-deepLyingFwd",
            MatchdayConstants.CONST_POSITION_DESC_GENERAL_FWD => "playerdesc-generalFwd",
            _ => null,
        };
        // An unknown number gives an empty string without calling the translation, so
        // MatchdayData.instance is needed only for known roles.
        return key == null ? "" : MatchdayData.instance.GetTranslation.Execute(key);
    }
}
