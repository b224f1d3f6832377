/*
 * Chooses whether the hoardings carry adverts in this match, then fetches and queues their
 * pictures one at a time. RequestAdverts runs once, from OnUpdate, and goes on only for the
 * Internal type. DisplayNextAdvert then downloads or reuses a picture and hands over to
 * StartTransition. nextAdRequested stays set until FinishTransition, so that two requests cannot
 * overlap.
 */
namespace ME;

public sealed partial class MatchBillboardController
{
    public const int NoAds = 0, Internal = 1, External = 2;

    public readonly List<BillboardAdvert> advertQueue = [];
    public int currentAdvertType, chanceToShowOurAd, totalAdsToRequest = 3, currentAdIndex;
    public bool loop = true;

    private string[] adImageURLs = [];
    private float timeBetweenAds = 30, secondsAdvertShownFor;
    private int nextAdIndex;
    private bool nextAdRequested, matchAdRequestFiredOff, defaultImageShown = true;

    public void MatchEnded()
    {
        if (currentAdvertType == External)
            Debug.LogError("EndAdvertSession() deprecated.");
    }

    private void RequestAdverts()
    {
        matchAdRequestFiredOff = true;
        MatchdayData hub = MatchdayData.instance;
        (currentAdvertType, chanceToShowOurAd) = (hub.matchAdvertType, hub.percentageOfMatchesToShowOurAds);
        if (currentAdvertType != NoAds && rng.Next(100) < chanceToShowOurAd)
            currentAdvertType = Internal;
        (timeBetweenAds, totalAdsToRequest) = (hub.matchAdvertLength, hub.matchAdsToRequest);
        if (currentAdvertType == External)
            Debug.LogError("StartAdvertSession() deprecated.");
        if (currentAdvertType != Internal)
            return;
        adImageURLs = hub.selfHostedAdvertURLs;
        if (SeController.highlightMode == SeController.HIGHLIGHT_NONE)
        {
            rng.Shuffle(adImageURLs);
            rng.Shuffle(adImageURLs);
        }
        if (adImageURLs.Length > 0)
            DisplayNextAdvert();
    }

    private void DisplayNextAdvert()
    {
        nextAdRequested = true;
        // With three addresses, nextAdIndex is 3 after the last one. It goes back to 0 if loop is
        // set and two pictures are queued; otherwise nextAdRequested stays true and the last
        // picture remains.
        if (nextAdIndex >= adImageURLs.Length)
        {
            if (!loop || advertQueue.Count < 2)
                return;
            (currentAdIndex, nextAdIndex) = (nextAdIndex - 1, 0);
        }
        // Once the queue holds a picture for each address, later rounds download nothing.
        if (advertQueue.Count < adImageURLs.Length)
            StartRoutine(Download(adImageURLs[nextAdIndex]));
        else
            StartTransition();
    }

    private IEnumerable<Wait> Download(string address)
    {
        Log.Info("Preparing request");
        var request = new PictureDownload(address);
        Log.Info("Request sent");
        while (!request.IsDone)
        {
            Log.Info($"Downloading advert {nextAdIndex}: {request.Percent}%");
            yield return Wait.EndOfFrame;
        }
        // A failed download still adds an entry, with the fallback picture, because the queue and
        // the addresses share one index.
        advertQueue.Add(new BillboardAdvert(request.Picture ?? fallbackImage, request.Picture != null));
        StartTransition();
    }
}
