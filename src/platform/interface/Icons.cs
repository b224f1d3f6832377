namespace Platform;

/// <summary>The signs of the interface, on a field of 24 x 24, drawn as lines of equal width.</summary>
public static class Icons
{
    public static readonly Shape Check = new("M5 12.5 L10 17.5 L19.5 7");
    public static readonly Shape Close = new("M6 6 L18 18 M18 6 L6 18");
    public static readonly Shape Plus = new("M12 5 L12 19 M5 12 L19 12");
    public static readonly Shape Minus = new("M5 12 L19 12");
    public static readonly Shape Back = new("M20 12 L4.5 12 M11 5.5 L4.5 12 L11 18.5");
    public static readonly Shape Left = new("M15 5 L8 12 L15 19");
    public static readonly Shape Right = new("M9 5 L16 12 L9 19");
    public static readonly Shape Down = new("M5 9 L12 16 L19 9");
    public static readonly Shape Up = new("M5 15 L12 8 L19 15");
    public static readonly Shape Search = new("M10.5 4 A6.5 6.5 0 1 0 10.5 17 A6.5 6.5 0 1 0 10.5 4 Z M15.5 15.5 L20.5 20.5");
    public static readonly Shape Information = new("M12 3 A9 9 0 1 0 12 21 A9 9 0 1 0 12 3 Z M12 11 L12 16.5 M12 7.4 L12 7.6");
    public static readonly Shape Warning = new("M12 4 L21 19.5 L3 19.5 Z M12 10 L12 14 M12 16.7 L12 16.9");
    public static readonly Shape Lock = new("M6 11 L18 11 L18 20 L6 20 Z M8.5 11 L8.5 8 A3.5 3.5 0 0 1 15.5 8 L15.5 11");
    public static readonly Shape Clock = new("M12 3 A9 9 0 1 0 12 21 A9 9 0 1 0 12 3 Z M12 7 L12 12 L15.5 14");
    public static readonly Shape Star =
        new("M12 3.5 L14.6 9 L20.6 9.7 L16.2 13.8 L17.3 19.8 L12 16.8 L6.7 19.8 L7.8 13.8 L3.4 9.7 L9.4 9 Z");
    public static readonly Shape Play = new("M7 4.5 L19 12 L7 19.5 Z");
    public static readonly Shape Pause = new("M8 5 L8 19 M16 5 L16 19");
    public static readonly Shape Ball = new(
        "M12 3 A9 9 0 1 0 12 21 A9 9 0 1 0 12 3 Z M12 8 L15.8 10.8 L14.3 15.2 L9.7 15.2 L8.2 10.8 Z M12 8 L12 3 M15.8 10.8 L20.5 9.2 M14.3 15.2 L17.2 19.2 M9.7 15.2 L6.8 19.2 M8.2 10.8 L3.5 9.2");
    public static readonly Shape Shirt =
        new("M8.5 4 L4 6.5 L2.8 11 L6.5 12 L6.5 20 L17.5 20 L17.5 12 L21.2 11 L20 6.5 L15.5 4 A3.6 3.6 0 0 1 8.5 4 Z");
    public static readonly Shape Trophy = new(
        "M7.5 4 L16.5 4 L16.5 9 A4.5 4.5 0 0 1 7.5 9 Z M7.5 5.5 L4 5.5 A4 4 0 0 0 7.8 10 M16.5 5.5 L20 5.5 A4 4 0 0 1 16.2 10 M12 13.5 L12 17 M8 20 L16 20 M9.5 20 A2.5 3 0 0 1 14.5 20");
    public static readonly Shape People = new(
        "M9 5 A3.2 3.2 0 1 0 9 11.4 A3.2 3.2 0 1 0 9 5 Z M3 19 A6 5.4 0 0 1 15 19 M15.5 5.4 A3.2 3.2 0 0 1 15.5 11 M17.5 13.9 A6 5.4 0 0 1 21 19");
    public static readonly Shape Person =
        new("M12 4 A3.8 3.8 0 1 0 12 11.6 A3.8 3.8 0 1 0 12 4 Z M4.5 20 A7.5 6.2 0 0 1 19.5 20");
    public static readonly Shape Settings = new(
        "M4 7 L13 7 M18 7 L20 7 M15.5 4.6 A2.4 2.4 0 1 0 15.5 9.4 A2.4 2.4 0 1 0 15.5 4.6 Z M4 17 L6 17 M11 17 L20 17 M8.5 14.6 A2.4 2.4 0 1 0 8.5 19.4 A2.4 2.4 0 1 0 8.5 14.6 Z");
    public static readonly Shape Home = new("M4 11 L12 4.5 L20 11 M6 9.6 L6 19.5 L18 19.5 L18 9.6");
    public static readonly Shape Shop = new("M5 8 L19 8 L20 20 L4 20 Z M8.5 10.5 L8.5 7 A3.5 3.5 0 0 1 15.5 7 L15.5 10.5");
    public static readonly Shape Chart = new("M4 20 L20 20 M7 16.5 L7 12 M12 16.5 L12 5 M17 16.5 L17 9");
    public static readonly Shape Chat = new("M4 5 L20 5 L20 16 L11 16 L7 19.5 L7 16 L4 16 Z");
    public static readonly Shape Gift = new(
        "M4 9 L20 9 L20 13 L4 13 Z M5.5 13 L5.5 20 L18.5 20 L18.5 13 M12 9 L12 20 M12 9 C7 9 7 3.5 9.5 4 C11.5 4.4 12 9 12 9 C12 9 12.5 4.4 14.5 4 C17 3.5 17 9 12 9");
    public static readonly Shape Swap = new("M4 8 L19 8 M15 4 L19 8 L15 12 M20 16 L5 16 M9 12 L5 16 L9 20");
    public static readonly Shape Sound =
        new("M4 9.5 L8 9.5 L13 5 L13 19 L8 14.5 L4 14.5 Z M16.5 9 A4.5 4.5 0 0 1 16.5 15 M18.8 6.2 A8.5 8.5 0 0 1 18.8 17.8");
    public static readonly Shape Silence =
        new("M4 9.5 L7.5 9.5 L12 5.5 L12 18.5 L7.5 14.5 L4 14.5 Z M16 9.5 L21 14.5 M21 9.5 L16 14.5");
    public static readonly Shape Camera = new("M3 7 L15 7 L15 17 L3 17 Z M15 10.5 L21 7.5 L21 16.5 L15 13.5");
    public static readonly Shape Globe =
        new("M12 3 A9 9 0 1 0 12 21 A9 9 0 1 0 12 3 Z M3 12 L21 12 M12 3 A13 13 0 0 1 12 21 M12 3 A13 13 0 0 0 12 21");
    public static readonly Shape Pencil = new("M4.5 19.5 L5.5 15 L15.5 5 L19 8.5 L9 18.5 Z M13.3 7.2 L16.8 10.7");
    public static readonly Shape Bin = new("M4.5 7 L19.5 7 M9 7 L9.5 4 L14.5 4 L15 7 M6.5 7 L7.5 20 L16.5 20 L17.5 7");
    public static readonly Shape Bolt = new("M13 3 L5.5 13.5 L11.5 13.5 L10.5 21 L18.5 10 L12.5 10 Z");
    public static readonly Shape Heart =
        new("M12 19.5 C4 14 3.5 10 4.5 7.5 C6 4.3 10.3 4.3 12 7.8 C13.7 4.3 18 4.3 19.5 7.5 C20.5 10 20 14 12 19.5 Z");
    public static readonly Shape Flag = new("M6 21 L6 4 L18.5 4 L16 8.2 L18.5 12.5 L6 12.5");
}
