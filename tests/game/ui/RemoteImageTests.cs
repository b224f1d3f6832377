using Platform;
using Zavo;

/// <summary>Photos and logos that are fetched by their addresses.</summary>
public sealed class RemoteImageTests : MenusTest
{
    private const string Face = "https://pictures.invalid/action/7.png";

    private readonly List<string> asked = [];
    private readonly Image image = new() { Picture = new PixelPicture(1, 1, new byte[4]) };
    private Picture? answer = new PixelPicture(2, 2, new byte[16]);

    public RemoteImageTests()
    {
        ImageController.Instance.Download = address =>
        {
            asked.Add(address.ToString());
            return Task.FromResult<Picture?>(answer);
        };
        Scenes.Persistent.Add(image);
    }

    [Fact]
    public void A_photo_is_fetched_once_and_again_after_the_cache_was_emptied()
    {
        int shown = 0;
        for (int i = 0; i < 2; i++)
            ImageController.Instance.ZavoLoadPlayerImage(Face, 7, image, () => shown++);
        Assert.Equal((1, 2, answer), (asked.Count, shown, image.Picture));

        ImageController.Instance.ClearCachedImages();
        ImageController.Instance.ZavoLoadPlayerImage(Face, 7, image);
        Assert.Equal(2, asked.Count);
    }

    [Theory]
    [InlineData(false, 7, 1)]
    [InlineData(true, 7, 0)]
    [InlineData(false, -1, 0)]
    public void Without_a_photo_a_silhouette_stands_in(bool savesData, int playerID, int requests)
    {
        Settings.Set("IMAGES", savesData ? 1 : 0);
        answer = null;
        ImageController.Instance.ZavoLoadPlayerActionImage(Face, playerID, image, () => Assert.Fail("nothing was shown"));
        Assert.Equal((requests, Resources.Load<Picture>("starplayersilhouette")), (asked.Count, image.Picture));
    }

    [Fact]
    public void A_photo_on_its_way_leaves_no_other_face_in_its_place()
    {
        var slow = new TaskCompletionSource<Picture?>();
        ImageController.Instance.Download = _ => slow.Task;
        ImageController.Instance.ZavoLoadPlayerImage(Face, 7, image);
        Assert.Null(image.Picture);

        slow.SetResult(answer);
        Step();
        Assert.Equal(answer, image.Picture);
    }

    /// <summary>A club without a logo of its own has only the address at which all logos are.</summary>
    [Fact]
    public void A_club_without_a_logo_is_black()
    {
        ImageController.Instance.ZavoLoadClubImage(ImageController.ClubImageUrl, 12, image);
        Assert.Equal((Resources.Load<Picture>("noimagefoundclub"), Colour.Black), (image.Picture, image.Colour));

        ImageController.Instance.ZavoLoadClubImage("https://pictures.invalid/12.png", 12, image);
        Assert.Equal((answer, Colour.White), (image.Picture, image.Colour));
    }
}
