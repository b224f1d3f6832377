namespace Zavo;

/// <summary>The points of the season on a line up to the title, with marks where one stays up and where one goes up.</summary>
public sealed partial class DivProgressLandingScreen : MenuPart
{
    private static readonly Fill RelegationSprite = Fill.Across(Look.Bad, Colour.Lerp(Look.Bad, Look.Premium, 0.5f));
    private static readonly Fill PromotionSprite = Fill.Across(Look.Good, Look.Accent);
    private static readonly Fill ChampionSprite = Fill.Across(Look.Premium, Colour.Lerp(Look.Premium, Colour.White, 0.4f));

    private DivisionDataObject criteria = new();

    private static UsersDivision Division => ZavoController.Zavoaccount.Division;

    private static bool IsTopDivision => Division.DivisionID + 1 == ZavoMetaData.MetaData.DivisionData.Divisions.Count;

    public void SetDivisionSlider()
    {
        if (InitDivisionValues())
            SetUICheckpointValues();
    }

    protected override void OnEnabled()
    {
        HearWhileShown<UpdateDivisionSlider>(OnUpdateSlider);
        HearWhileShown<UpdateDivisionInfo>(OnUpdateInfo);
        SetDivisionSlider();
    }

    private void OnUpdateSlider(UpdateDivisionSlider _) => SetDivisionSlider();

    private void OnUpdateInfo(UpdateDivisionInfo _) => SetDivisionSlider();

    /// <summary>Without rules for the division nothing is drawn anew.</summary>
    private bool InitDivisionValues()
    {
        if (ZavoMetaData.GetDivisionDataByID(Division.DivisionID) is not { } known)
            return false;
        criteria = known;
        return true;
    }

    private void SetUICheckpointValues()
    {
        long points = Division.TotalPoints;
        pointsSlider.Value = ShareOf(points);
        SetDivisionBarColour(points);
        relegationCheckPoint.Place(ShareOf(criteria.MidTableCriteria));
        promotionCheckPoint.Place(ShareOf(criteria.PromoCriteria));
        championCheckPoint.Place(1);
        pointsMark.Place(ShareOf(points));
        SetNumberOfPointsInCheckpoints(points);
        relegationCheckPoint.SetActive(criteria.MidTableCriteria != 0);
        promotionCheckPoint.SetActive(!IsTopDivision);
        pointsMark.SetActive(points != 0);
    }

    private void SetNumberOfPointsInCheckpoints(long points)
    {
        string unit = Translation.GetText("pts");
        relegationCheckPoint.Words = criteria.MidTableCriteria == 0 ? "-" : $"{criteria.MidTableCriteria} {unit}";
        promotionCheckPoint.Words = $"{criteria.PromoCriteria} {unit}";
        championCheckPoint.Words = $"{criteria.ChampionCriteria} {unit}";
        pointsMark.Words = $"{points}";
    }

    private float ShareOf(long points) => criteria.ChampionCriteria <= 0 ? 0 : (float)points / criteria.ChampionCriteria;

    private void SetDivisionBarColour(long points) => pointsSlider.Fill =
        points >= criteria.PromoCriteria ? ChampionSprite
        : points < criteria.MidTableCriteria ? RelegationSprite
        : IsTopDivision ? ChampionSprite
        : PromotionSprite;
}
