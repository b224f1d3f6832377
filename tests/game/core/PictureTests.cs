using ME;
using Platform;

namespace Zavo.Tests;

public sealed class PictureTests : MenusTest
{
    [Fact]
    public void A_picture_in_another_size_blends_what_is_seen_and_no_invisible_colour()
    {
        var picture = new PixelPicture(2, 1, [255, 0, 0, 255, 0, 0, 0, 0]);
        ImageController.ScaleTexture(picture, 4, 2);
        Assert.Equal((4, 2, 32), (picture.Width, picture.Height, picture.Pixels.Length));
        Assert.Equal([255, 0, 0, 255, 255, 0, 0, 191, 255, 0, 0, 64, 0, 0, 0, 0], picture.Pixels[..16]);

        ImageController.ScaleTexture(picture, 2, 1, ImageController.FilterMode.Point);
        Assert.Equal([255, 0, 0, 191, 0, 0, 0, 0], picture.Pixels);
    }

    [Fact]
    public void Every_continent_has_a_picture_of_its_own()
    {
        Picture?[] pictures = [.. Enumerable.Range(1, 7).Select(ContinentImageController.GetContinentImage)];
        Assert.Equal(7, pictures.Distinct().Count());
        Assert.Equal(Resources.Load<Picture>("defaultcountry"), pictures[^1]);
    }

    [Fact]
    public void Every_board_of_a_stadium_takes_the_picture()
    {
        Content.Hoardings.Register();
        var board = new MeshModel(new Mesh(), new Material("board"));
        HoardingLoader.LoadHoardingTexture([new StadiumPieceModel(), new StadiumPieceModel { ads = board }]);
        Assert.Equal(
            Resources.Load<Picture>("PitchHoardingQuon"),
            board.Material!.GetPicture(MatchBillboardController.TEXTURE_1_ID));
    }
}
