/*
 * Keeps running totals of success, tries and addons in formList and turns the current ones into a
 * rating. AddWin, AddLoss, AddWinOrLoss and updateAddons go through adjust, which appends an entry
 * with the new totals. get reads those totals, weights them by the time since the player's start
 * and adds the addons.
 */
namespace ME;

/// <summary>A player's tally of tries and successes in the match, and the rating from 3 to 10 that follows from it.</summary>
public class cForm
{
    private const float StartRating = 6f;
    private const float SecondsToFullWeight = 3000f;

    public readonly cMatchList formList;
    public readonly cPlayer player;

    public cForm(cPlayer player)
    {
        this.player = player;
        // 1.5 successes in 2.5 tries make 1.5 / 2.5 * 10 = 6, so the rating begins at StartRating
        // whatever the weight.
        formList = new cMatchList(new cFormSection(Match.SimTime, 1.5f, 2.5f, 0f));
    }

    /// <summary>The rating at a match time.</summary>
    public float get(float time)
    {
        cFormSection form = Current;
        float rating = StartRating;
        if (form.tries > 0f)
        {
            // The tally counts in full only 3000 seconds after the player's start: 4.5 successes
            // in 5 tries make 9, and at half weight 6 + 3 * 0.5 = 7.5.
            float weight = MathF.Min((time - player.startTime) / SecondsToFullWeight, 1f);
            rating += (form.success / form.tries * 10f - StartRating) * weight;
        }
        // Addons escape the weight, and the clamp limits the result, not the stored sum.
        return Math.Clamp(rating + form.addons, 3f, 10f);
    }

    public void adjust(float successAdj, float triesAdj, float addonsAdj)
    {
        cFormSection form = Current;
        formList.chopEnd(0f);
        formList.Add(new cFormSection(Match.SimTime, form.success + successAdj, form.tries + triesAdj, form.addons + addonsAdj));
    }

    public void AddWin(formPlayerTypes types, float confWeight, float formWeight)
    {
        if ((types & player.type) == 0)
            return;
        adjust(formWeight, formWeight, 0f);
        player.confidence.set(confWeight);
    }

    public void AddLoss(formPlayerTypes types, float confWeight, float formWeight)
    {
        if ((types & player.type) == 0)
            return;
        adjust(0f, formWeight, 0f);
        player.confidence.set(confWeight);
    }

    public void AddWinOrLoss(formPlayerTypes types, bool succeeded, float[]? confArr, float[] formArr)
    {
        if ((types & player.type) == 0)
            return;
        if (succeeded)
        {
            // Index 1 holds the success value and 0 the failure value; a gain of 0.8 turns 1.5 /
            // 2.5 into 2.3 / 3.3, about 6.97 at full weight.
            float gain = formArr[1] * 0.8f;
            adjust(gain, gain, 0f);
        }
        else
            adjust(0f, formArr[0], 0f);
        if (confArr != null)
            player.confidence.set(confArr[succeeded ? 1 : 0]);
    }

    public void updateAddons(formAddonTypes type)
    {
        switch (type)
        {
            case formAddonTypes.GOAL:
                adjust(0f, 0f, 1f);
                break;
            case formAddonTypes.OWN_GOAL:
                adjust(0f, 0f, -1f);
                break;
            case formAddonTypes.YELLOW_CARD:
                if (DeterministicRandoms.Match.Float() > 0.8f)
                    adjust(0f, 0f, -1f);
                break;
            case formAddonTypes.RED_CARD or formAddonTypes.LOSING:
                if (DeterministicRandoms.Match.Float() > 0.9f)
                    adjust(0f, 0f, -2f);
                break;
        }
    }

    private cFormSection Current => (cFormSection)formList.getSection(0f);
}
