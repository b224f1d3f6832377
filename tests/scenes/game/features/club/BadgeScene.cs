using Platform;
using Zavo;

namespace Desktop;

/// <summary>A badge is kept as a picture of its own, and one that the game doesn't know is told in the log.</summary>
public sealed class BadgeScene : ClubScene
{
    public BadgeScene()
    {
        Step("keep the club's badge as a picture", static driver =>
        {
            string file = Path.Combine(Application.DataFolder, "Images", "ZavoSavedBadge.png");
            if (File.Exists(file))
                File.Delete(file);
            ZavoController.Instance.StartRoutine(ScreenShotHandler.StartScreenShot(256, 256, driver.Find<Image>("ClubBadge")));
            driver.Wait(0.1);
            driver.Expect(PictureReader.Read(File.ReadAllBytes(file)) is { Size: { X: 256, Y: 256 } }, "the file can be read");
        });
        Step("wear a badge that doesn't exist", static driver =>
        {
            driver.Expect(Errors.Count == 0, $"all went well so far, not {string.Join(", ", Errors)}");
            var badge = driver.Find<Image>("ClubBadge");
            Picture? own = badge.Picture;
            UIController.Instance.PopulateEmblem(badge, 9_999, ZavoConstants.CosmeticType.Badge);
            driver.Wait(0.5);
            driver.Expect(badge.Picture != null && badge.Picture != own, "a plain one stands in");
            driver.Expect(Errors is [var only] && only.Contains("badge9999"), "the log says it once");
            driver.Expect(File.ReadLines(RuntimeErrorHandler.OutputLogFilePath).Last() == "Error - " + Errors[0],
                "the problem log ends with it");
        });
    }

    public override void Build(Scene scene)
    {
        PictureFile.Save = InterfacePicture.Save;
        Directory.CreateDirectory(Application.DataFolder);
        base.Build(scene);
    }
}
