using System.Globalization;
using static Assets.Character.LicencedKitData;
using Tool = Assets.Character.KitImporterBackEnd;

namespace Assets.Character;

/// <summary>One line of the kit file, as texts.</summary>
public sealed class KitImporterKit
{
    private const int ShortLine = 25, FullLine = 34;

    public string ClubID = "", ClubName = "", KitTexturePath = "", KitNormalsPath = "", FontPath = "", IsHome = "", IsKeeper = "";
    public string NumberOutline = "", NameOutline = "", ShortsNumberOutline = "";
    public string ShirtPrimary = "", ShirtSecondary = "", ShirtNumberPrimary = "", ShirtNumberSecondary = "";
    public string ShirtNamePrimary = "", ShirtNameSecondary = "", ShortsNumberPrimary = "", ShortsNumberSecondary = "";
    public string ShortsPrimary = "", SocksPrimary = "", ShirtNumberWidth = "", ShirtNameWidth = "", ShortsNumberWidth = "";
    public string ShirtStyle = "", NameYOffset = "", NameXScale = "", NameYScale = "";
    public string NumberYOffset = "", NumberXScale = "", NumberYScale = "";
    public string NumberXOffsetShorts = "", NumberYOffsetShorts = "", NumberXScaleShorts = "", NumberYScaleShorts = "";

    /// <summary>Placements that a line lacks stay empty.</summary>
    public static KitImporterKit? Deserialize(string data)
    {
        string[] cell = data.Split(',');
        if (cell.Length < ShortLine)
        {
            Log.Error("ERROR DESERIALIZING KIT " + data);
            Log.Error($"The line has {cell.Length} fields; a kit needs {ShortLine} or {FullLine}.");
            return null;
        }
        cell = [.. cell, .. Enumerable.Repeat("", FullLine - ShortLine)];
        return new KitImporterKit
        {
            ClubID = cell[0], KitTexturePath = cell[1], KitNormalsPath = cell[2], FontPath = cell[3], IsHome = cell[4],
            IsKeeper = cell[5], NumberOutline = cell[6], NameOutline = cell[7], ShortsNumberOutline = cell[8],
            ShirtPrimary = cell[9], ShirtSecondary = cell[10], ShirtNumberPrimary = cell[11], ShirtNumberSecondary = cell[12],
            ShirtNamePrimary = cell[13], ShirtNameSecondary = cell[14], ShortsNumberPrimary = cell[15],
            ShortsNumberSecondary = cell[16], ShortsPrimary = cell[17], SocksPrimary = cell[18], ShirtNumberWidth = cell[19],
            ShirtNameWidth = cell[20], ShortsNumberWidth = cell[21], NameYOffset = cell[22], ClubName = cell[23],
            ShirtStyle = cell[24], NameXScale = cell[25], NameYScale = cell[26], NumberYOffset = cell[27],
            NumberXScale = cell[28],
            NumberYScale = cell[29], NumberXOffsetShorts = cell[30], NumberYOffsetShorts = cell[31],
            NumberXScaleShorts = cell[32],
            NumberYScaleShorts = cell[33],
        };
    }

    /// <summary>The file has no quoting, so a field that would shift all that follow it is refused.</summary>
    public string Serialize()
    {
        string[] cells =
        [
            ClubID, KitTexturePath, KitNormalsPath, FontPath, IsHome, IsKeeper, NumberOutline, NameOutline, ShortsNumberOutline,
            ShirtPrimary, ShirtSecondary, ShirtNumberPrimary, ShirtNumberSecondary, ShirtNamePrimary, ShirtNameSecondary,
            ShortsNumberPrimary, ShortsNumberSecondary, ShortsPrimary, SocksPrimary, ShirtNumberWidth, ShirtNameWidth,
            ShortsNumberWidth, NameYOffset, ClubName, ShirtStyle, NameXScale, NameYScale, NumberYOffset,
            NumberXScale, NumberYScale,
            NumberXOffsetShorts, NumberYOffsetShorts, NumberXScaleShorts, NumberYScaleShorts,
        ];
        if (Array.Find(cells, static cell => cell.AsSpan().ContainsAny(',', '\n')) is { } unfit)
            throw new FormatException(
                $"\"{unfit}\" in the kit of club {ClubID} holds a comma or a line break; nothing was written.");
        return string.Join(',', cells);
    }

    public LicencedKitData.KitData ConvertToKitData()
    {
        KitTextData name = Print(ShirtNamePrimary, ShirtNameSecondary, NameOutline, ShirtNameWidth);
        KitTextData number = Print(ShirtNumberPrimary, ShirtNumberSecondary, NumberOutline, ShirtNumberWidth);
        KitTextData shortsNumber = Print(ShortsNumberPrimary, ShortsNumberSecondary, ShortsNumberOutline, ShortsNumberWidth);
        Log.Info("LOADING KIT " + KitTexturePath);
        return new LicencedKitData.KitData(
            ShirtPrimary, ShirtSecondary, (ClubKitStyle)int.Parse(ShirtStyle), ShortsPrimary, SocksPrimary, name, number,
            shortsNumber, FontPath, Tool.MaterialNameOf(KitTexturePath));

        static KitTextData Print(string primary, string secondary, string outline, string width) =>
            new(Read(primary), Read(secondary), bool.Parse(outline), float.Parse(width, CultureInfo.InvariantCulture));

        static Colour Read(string hex) => hex.Length >= 6 && Colour.TryHex(hex[..6], out Colour colour) ? colour : Colour.White;
    }

    public static KitImporterKit CreateFromKitImporter()
    {
        return new KitImporterKit
        {
            ClubID = Text(Tool.ClubID), ClubName = Tool.ClubName, KitTexturePath = Tool.KitTexturePath,
            KitNormalsPath = Tool.KitNormalsPath, FontPath = Tool.FontPath, IsHome = Text(Tool.IsHome),
            IsKeeper = Text(Tool.IsKeeper),
            NumberOutline = Text(Tool.NumberOutline), NameOutline = Text(Tool.NameOutline),
            ShortsNumberOutline = Text(Tool.ShortsNumberOutline),
            ShirtPrimary = Hex(Tool.ShirtPrimary), ShirtSecondary = Hex(Tool.ShirtSecondary),
            ShirtNumberPrimary = Hex(Tool.ShirtNumberPrimary), ShirtNumberSecondary = Hex(Tool.ShirtNumberSecondary),
            ShirtNamePrimary = Hex(Tool.ShirtNamePrimary), ShirtNameSecondary = Hex(Tool.ShirtNameSecondary),
            ShortsNumberPrimary = Hex(Tool.ShortsNumberPrimary), ShortsNumberSecondary = Hex(Tool.ShortsNumberSecondary),
            ShortsPrimary = Hex(Tool.ShortsPrimary), SocksPrimary = Hex(Tool.SocksPrimary),
            ShirtNumberWidth = Text(Tool.ShirtNumberWidth), ShirtNameWidth = Text(Tool.ShirtNameWidth),
            ShortsNumberWidth = Text(Tool.ShortsNumberWidth), ShirtStyle = Text((int)Tool.ShirtStyle),
            NameYOffset = Text(Tool.NameYOffset), NameXScale = Text(Tool.NameXScale), NameYScale = Text(Tool.NameYScale),
            NumberYOffset = Text(Tool.NumberYOffset), NumberXScale = Text(Tool.NumberXScale),
            NumberYScale = Text(Tool.NumberYScale),
            NumberXOffsetShorts = Text(Tool.NumberXOffsetShorts), NumberYOffsetShorts = Text(Tool.NumberYOffsetShorts),
            NumberXScaleShorts = Text(Tool.NumberXScaleShorts), NumberYScaleShorts = Text(Tool.NumberYScaleShorts),
        };

        static string Text(IConvertible value) => value.ToString(CultureInfo.InvariantCulture);

        static string Hex(Colour colour) => colour.ToHex()[1..7];
    }
}
